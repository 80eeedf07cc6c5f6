/** In whole years, from a day such as "1985-04-12". */
export function ageOf(birthDate: string): number {
  const lived = new Date(Date.now() - new Date(birthDate).getTime());
  // East of Greenwich the phone's today begins before the same day of UTC does.
  return Math.max(0, lived.getUTCFullYear() - 1970);
}
