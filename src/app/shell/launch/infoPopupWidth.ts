import { screenWidth } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';

const infoPopupPadding = paddings.screen * 4;

/** Each page of the release notes is exactly as wide. */
export const infoPopupWidth = screenWidth - infoPopupPadding;
