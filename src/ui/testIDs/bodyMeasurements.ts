/** The identifiers of one body part, such as "waist". */
export function bodyMeasurements(part: string) {
  return {
    bodyPart: `${part}-item`,
    difference: `${part}-difference`,
    value: `${part}-value`,
    history: {
      value: `${part}-historical-entry-value`,
      date: `${part}-historical-entry-date`,
    },
  };
}
