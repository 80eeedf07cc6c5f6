/** The phone's build carries the fonts: app.config.ts names them. */
export function installFonts(): void {}
