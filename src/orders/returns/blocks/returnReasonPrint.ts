export const ENDING_THE_PROGRAM = 'Ending the KELVORA Program';
const UNWANTED_ORDER = "Didn't want this Auralis order";

const reasons = new Map([
  ['AUTOSHIPCANCEL', ENDING_THE_PROGRAM],
  ['LEAVINGPROGRAM', ENDING_THE_PROGRAM],
  ['LATECANCELLATION', UNWANTED_ORDER],
  ['BUYERSREMORSE', UNWANTED_ORDER],
]);

export function returnReasonPrint(code = '', displayText = ''): string {
  return reasons.get(code.toUpperCase()) ?? displayText;
}
