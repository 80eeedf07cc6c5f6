import { formatNumber } from '@/ui/format/numbers';

/** "12345" and "12,345" give "12,345", in every language. */
export function transformToLocaleString(text: string): string {
  return formatNumber(Number.parseInt(text.replaceAll(',', ''), 10));
}
