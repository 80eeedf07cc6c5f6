import { screenHeight } from '@/ui/theme/screenMetrics';

/** The margin below the logo while no keyboard is open, and above the Login button. */
export const marginState = screenHeight * 0.01;

/** The margin above the logo while no keyboard is open. The shortest phones need the room for the legal links. */
export const logoMarginState = screenHeight < 640 ? 40 : screenHeight * 0.15;

export const logoBottomMargin = screenHeight * 0.05;

/** Fits the label, the field and one line for its error message, so that the message causes no layout shift. */
export const FIELD_PLACE_HEIGHT = 104;
