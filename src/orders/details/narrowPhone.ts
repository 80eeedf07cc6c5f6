import { screenWidth } from '@/ui/theme/screenMetrics';

export const isNarrowPhone = screenWidth < 375;

/** Some texts bring their own line breaks, which on a narrow phone leave single words standing. */
export function reflow(text: string): string {
  return isNarrowPhone ? text.replaceAll('\n', ' ') : text;
}
