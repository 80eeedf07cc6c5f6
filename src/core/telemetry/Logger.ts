/*
 * Routes what the app logs to the console, the crash reporter, the session recorder and the log
 * collector. Once `configure` has run, the console's own warnings and errors pass through here
 * too: known warnings are dropped, and errors leave a breadcrumb before they are printed. The
 * logger itself prints through the console that it kept, so its output doesn't come back to it.
 * Records for the collector leave production builds only.
 */
import { LogBox } from 'react-native';
import { environmentConfig } from '@/core/configuration/environmentConfig';
import { isProd } from '@/core/configuration/isProd';
import { deviceInfo } from '@/platform/device/device';
import { getOperatingSystem } from '@/platform/operatingSystem/operatingSystem';
import { crashlytics } from './crashlytics';
import { fullStory } from './fullStory';
import {
  type CollectorAddress,
  type ManualRecord,
  manualLog,
  type RequestRecord,
  requestLog,
} from './logCollector';
import { toJsonText } from './texts';
import { withoutRequest, withoutSecrets } from './withoutSecrets';

/**
 * `as const` keeps the literal texts, so that `LoggerEvent` admits these names only and not any
 * string.
 */
export const LoggerEvents = {
  CheckForUpdates: 'check_for_updates',
  FetchingRemoteConfig: 'fetching_remote_config',
  UpdateAppVersion: 'update_app_version',
  GetBiometricsStatus: 'get_biometrics_status',
  RefreshTokensIteration: 'refresh_tokens_iteration',
  InitialAuthorization: 'initial_authorization',
  ApplicationCrash: 'application_crash',
  KeychainInit: 'keychain_init',
  KeychainCrash: 'keychain_crash',
} as const;

type LoggerEvent = (typeof LoggerEvents)[keyof typeof LoggerEvents];

/** The methods are arrow functions, so that they can be passed to a promise's `catch` without losing `this`. */
class ApplicationLogger {
  /** Warnings of React Native and of libraries that are known and harmless here. */
  private static readonly patterns = [
    'Require cycle: node_modules/expo-file-system',
    'Non-serializable values were found',
    'marginTop was given a value of 0, this has no effect on headerStyle',
    'marginTop was given a value of 24, this has no effect on headerStyle',
    'The prop `title` is marked as required in `Title`',
    'firebase.crashlytics().recordError',
    'A firebase.perf.HttpMetric',
    'React.createFactory() is deprecated',
    'VirtualizedLists should never be nested',
  ];

  /**
   * Undefined until `configure` has run; until then the logger prints through the global console.
   */
  private keptConsole: Console | undefined;

  /** Takes over the console's warnings and errors; to be called once, when the app starts. */
  readonly configure = (): void => {
    const kept = console;
    // A second call would keep the replacement instead, and each `Logger.error` would then leave a
    // breadcrumb as well.
    this.keptConsole = kept;
    const replaced: Pick<Console, 'warn' | 'error'> = {
      warn: (...values) => {
        const [notice] = values;
        const isKnown =
          typeof notice === 'string' &&
          ApplicationLogger.patterns.some((pattern) => notice.includes(pattern));
        // Only the first value decides; a warning that starts with anything but a string is
        // printed.
        if (!isKnown) kept.warn(...values.map(withoutRequest));
      },
      error: (...values) => {
        this.fullAnalyticsLog(LoggerEvents.ApplicationCrash, values.map(withoutSecrets));
        kept.error(...values.map(withoutRequest));
      },
    };
    // The kept console is the prototype, so `log` and the other methods still work, and the kept
    // object itself stays unchanged for the closures above.
    globalThis.console = Object.assign(Object.create(kept), replaced);
    LogBox.ignoreAllLogs(true);
  };

  readonly log = (...values: unknown[]): void => {
    this.platformConsole.log(...values.map(withoutRequest));
  };

  readonly error = (value: unknown): void => {
    this.platformConsole.error(withoutRequest(value));
    crashlytics.logError(value);
  };

  readonly fullAnalyticsLog = (event: LoggerEvent, ...data: unknown[]): void => {
    const record = { data };
    // The crash reporter gets one line of text, such as keychain_init: {"data":["OK"]}, while the
    // session recorder gets the record as an object.
    crashlytics.log(`${event}: ${toJsonText(record)}`);
    fullStory.log(event, record);
  };

  readonly requestSplunkLog = (record: RequestRecord): void => {
    // The address is spread last, so its fields win over fields of the same name in the record.
    if (isProd()) requestLog({ ...record, ...this.collectorAddress() });
  };

  readonly manualSplunkLog = (record: ManualRecord): void => {
    if (isProd()) manualLog({ ...record, ...this.collectorAddress() });
  };

  /** The original console: `Logger.error` makes its own report, and the replaced `console.error` would add another. */
  private get platformConsole(): Console {
    return this.keptConsole ?? console;
  }

  /**
   * Built anew for each record, so the settings are read at the time of sending.
   */
  private collectorAddress(): CollectorAddress {
    return {
      authorizationKey: environmentConfig.getVariable('SPLUNK_KEY'),
      deviceInfo: {
        OS: getOperatingSystem(),
        uniqueId: deviceInfo.uniqueId,
        version: deviceInfo.version,
      },
      source: 'kelvora_app',
      sourceType: 'kelvora:app:events',
    };
  }
}

/**
 * The app shares one instance, since the kept console belongs to the instance that was configured.
 */
export const Logger = new ApplicationLogger();
export const logger = Logger;

export function useLogger(): typeof Logger {
  return Logger;
}
