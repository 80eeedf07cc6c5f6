import { screenWidth } from '@/ui/theme/screenMetrics';

/** Width of the login form's fields, and of the label row above every field. */
export const fieldWidth = screenWidth - 80;
