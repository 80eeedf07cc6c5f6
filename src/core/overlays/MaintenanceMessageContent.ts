interface MaintenanceOverlay {
  show(text: string): void;
}

/** Shows the overlay that blocks the app during maintenance. Until the overlay is mounted, calls are dropped. */
export const MaintenanceMessageContent = {
  /** Set by the overlay when it mounts. */
  myComponentInstance: undefined as MaintenanceOverlay | undefined,

  show(text?: string): void {
    if (text) MaintenanceMessageContent.myComponentInstance?.show(text);
  },
};
