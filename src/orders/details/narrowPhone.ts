import { screenWidth } from '@/ui/theme/screenMetrics';

export const isNarrowPhone = screenWidth < 375;

/** On a narrow phone, removes a text's own line breaks, which would leave single words on a line there. */
export function reflow(text: string): string {
  return isNarrowPhone ? text.replaceAll('\n', ' ') : text;
}
