import { screenWidth } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';

/** Of one page of the carousel. */
export const WRAPPER_WIDTH = screenWidth;
/** Of the picture on it. */
export const WIDTH = WRAPPER_WIDTH - 2 * paddings.screen;
export const HEIGHT = 220;
export const DOT_ROW_HEIGHT = 36;
