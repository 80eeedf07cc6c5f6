import { screenWidth } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';

const infoPopupPadding = paddings.screen * 4;

/** The width of the popup and of each page in it: a paged list stops at multiples of its own width. */
export const infoPopupWidth = screenWidth - infoPopupPadding;
