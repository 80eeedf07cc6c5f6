export const CARDTYPES = [
  { label: 'Visa', value: '001' },
  { label: 'Master', value: '002' },
  { label: 'Amex', value: '003' },
  { label: 'Discover', value: '004' },
] as const;

export function getCardTypeNumber(label: string): string | undefined {
  return CARDTYPES.find((type) => type.label === label)?.value;
}

export function getCardType(value: string): string | undefined {
  return CARDTYPES.find((type) => type.value === value)?.label;
}

interface Brand {
  name: string;
  /** Ranges of the card number's first digits, as [from, to]. */
  ranges: [number, number][];
  length?: number;
}

/** The first match wins, so a brand within another brand's range has to stand before it. */
const brands: Brand[] = [
  {
    name: 'Visa Electron',
    ranges: [
      [4026, 4026],
      [417500, 417500],
      [4508, 4508],
      [4844, 4844],
      [4913, 4913],
      [4917, 4917],
    ],
  },
  { name: 'Visa', ranges: [[4, 4]] },
  {
    name: 'Master',
    ranges: [
      [51, 55],
      [2221, 2720],
    ],
    length: 16,
  },
  {
    name: 'Amex',
    ranges: [
      [34, 34],
      [37, 37],
    ],
  },
  {
    name: 'Discover',
    ranges: [
      [6011, 6011],
      [622126, 622925],
      [644, 649],
      [65, 65],
    ],
  },
  { name: 'Diners', ranges: [[36, 36]] },
  { name: 'Diners - Carte Blanche', ranges: [[300, 305]] },
  { name: 'JCB', ranges: [[3528, 3589]] },
];

/** Returns the brand for a card number, or an empty string. */
export function GetCardType(number: string): string {
  const brand = brands.find(
    ({ ranges, length }) =>
      (length === undefined || (number.length === length && /^\d+$/.test(number))) &&
      ranges.some(([from, to]) => {
        const start = Number(number.slice(0, String(from).length));
        return from <= start && start <= to;
      }),
  );
  return brand?.name ?? '';
}
