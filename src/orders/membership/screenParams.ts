import type { RouteName } from '@/ui/navigation/structuredScreens';

export interface Origin {
  /** The screen in another tab to which the back button returns. */
  parentScreen?: RouteName;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    Auralis: Origin | undefined;
    'Cancelled Auralis': (Origin & { scrollTop?: boolean }) | undefined;
    /** "2026-02-14" */
    'Renew Auralis': { nextDate: string };
  }
}
