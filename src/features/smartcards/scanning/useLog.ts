import { Config } from '@/config/Config';
import { REMOTE_LOGGING_ENABLED } from '@/config/crashReporting';
import { operatingSystem, operatingSystemVersion } from '@/platform/deviceModel';
import { httpClient } from '@/platform/httpClient';
import { applicationVersion, buildNumber } from '@/platform/installation';

interface LogEntry {
  readonly message?: string;
  readonly extra?: unknown;
}

const version = `android-${Config.bundleIdentifier}@${applicationVersion}+${buildNumber}${operatingSystem}@${operatingSystemVersion}`;
/** One for each run of the app. */
let sessionId: string | undefined;

/** Sends an entry to the log of the smartcard service. */
export const postLog = async ({ message = '', extra = '' }: LogEntry) => {
  sessionId ??= crypto.randomUUID();
  await httpClient.post(`${Config.rtdApiUrl}/log`, { message, extra, version, sessionId });
};

/** Never fails its caller, and does nothing while the remote log is switched off. */
const log = async (entry: LogEntry) => {
  if (REMOTE_LOGGING_ENABLED) {
    await postLog(entry).catch(() => {});
  }
};

export const useLog = () => ({ log });
