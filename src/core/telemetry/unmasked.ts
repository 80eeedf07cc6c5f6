/** For elements without the member's data, such as an icon or a heading: journey recordings may show them. */
export const unmasked: object = { fsClass: 'fs-unmask' };
