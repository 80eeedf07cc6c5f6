interface MaintenanceOverlay {
  show(text: string): void;
}

/** Raises the overlay that closes the app during maintenance; until it is mounted, calls are dropped. */
export const MaintenanceMessageContent = {
  /** The overlay puts itself here when it is made. */
  myComponentInstance: undefined as MaintenanceOverlay | undefined,

  show(text?: string): void {
    if (text) MaintenanceMessageContent.myComponentInstance?.show(text);
  },
};
