/** "12345" and "12,345" give "12,345", in every language. */
export function transformToLocaleString(text: string): string {
  return Number.parseInt(text.replaceAll(',', ''), 10).toLocaleString('en-US');
}
