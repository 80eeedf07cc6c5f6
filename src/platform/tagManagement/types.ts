export type ConsentStatus = 'consented' | 'notConsented' | 'unknown';
export type DataLayer = Record<string, unknown>;

interface TagManagementSettings {
  account: string;
  profile: string;
  environment: 'prod' | 'dev';
  dispatchers: ('Collect' | 'TagManagement' | 'RemoteCommands')[];
  collectors: ('AppData' | 'DeviceData' | 'Lifecycle' | 'Connectivity')[];
  consentPolicy: 'gdpr';
  useRemoteLibrarySettings: boolean;
  consentLoggingEnabled: boolean;
}

export type TagManagementReport =
  | { type: 'event'; eventName: string; dataLayer: DataLayer }
  | { type: 'view'; viewName: string; dataLayer: DataLayer };

export interface TagManagement {
  start(settings: TagManagementSettings, onFinished: (hasStarted: boolean) => void): void;
  track(report: TagManagementReport): void;
  setConsentStatus(status: ConsentStatus): void;
  /** The tag configuration calls the app back through a command, with a payload of its own making. */
  addRemoteCommand(id: string, onCommand: (payload: Record<string, unknown>) => void): void;
  removeRemoteCommand(id: string): void;
}
