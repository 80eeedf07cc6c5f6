/** For what holds nothing of the member, such as a pictogram or a heading: journey recordings may show it. */
export const unmasked: object = { fsClass: 'fs-unmask' };
