import type { ReturnRecord } from '@/app/member/profile/orderRecords';

const joined = (parts: (string | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** Returns the postal address for a return without a label, with line breaks. */
export function returnAddress({
  warehouseName,
  shipTo = {},
}: Pick<ReturnRecord, 'warehouseName' | 'shipTo'>): string {
  const { formattedAddress, address1, address2, districtCounty, city, stateProvince, postalCode } =
    shipTo;
  const street = joined([address2, address1], ' ');
  const place = joined([districtCounty, city, stateProvince, postalCode], ' ');
  return formattedAddress || joined([warehouseName, street, place], '\n');
}
