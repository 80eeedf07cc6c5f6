/** In whole years, from a day such as "1985-04-12". */
export function ageOf(birthDate: string): number {
  const lived = new Date(Date.now() - new Date(birthDate).getTime());
  // East of Greenwich, a birth date of today can still lie in the future in UTC: the age would be -1.
  return Math.max(0, lived.getUTCFullYear() - 1970);
}
