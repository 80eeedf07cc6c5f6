/** Where members reach Client Support: as it is written, and as it is dialled. */
export const clientSupportPhone = { text: '1-800-555-0199', number: '18005550199' };
