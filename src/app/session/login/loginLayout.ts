import { screenHeight } from '@/ui/theme/screenMetrics';

/** Under the logo while no keyboard is open, and above the Login button. */
export const marginState = screenHeight * 0.01;

/** Above the logo while no keyboard is open. */
export const logoMarginState = screenHeight * 0.15;

export const logoBottomMargin = screenHeight * 0.05;
