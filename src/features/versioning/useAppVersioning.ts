import { useCallback, useEffect, useState } from 'react';
import { Config } from '@/config/Config';
import { applicationVersion } from '@/platform/installation';
import { isUpdateSkipped, skipUpdate } from './skippedUpdate';
import { ValidateAppError, type VersionAnswer, validateAppVersion } from './validateAppVersion';

export interface AppValidationInfo {
  readonly isLoading: boolean;
  /** Null while unknown; false if the app must be updated. */
  readonly isValid: boolean | null;
  /** The back end could not be asked, and `extraInfo` is that of an earlier answer. */
  readonly hasFailed?: boolean;
  readonly extraInfo: {
    /** The customer can skip the update only if this is true. */
    readonly couldBeSkipped: boolean | null;
    readonly warnings: readonly string[];
    readonly error?: string;
    readonly errorCode?: string;
    readonly features: object;
    readonly config: object;
  };
}

export interface AppVersioningOptions {
  readonly isLoadingByDefault?: boolean;
  /** Waits for a call of `validate` instead of validating immediately. */
  readonly manualTrigger?: boolean;
}

const installed = {
  brand: Config.appTenant,
  version: applicationVersion,
  platform: 'android',
} as const;

const toInfo = ({
  isValid = null,
  couldBeSkipped = null,
  warnings,
  error,
  errorCode,
  features,
  config,
}: VersionAnswer): AppValidationInfo => ({
  isLoading: false,
  isValid,
  extraInfo: {
    couldBeSkipped,
    warnings: warnings ?? [],
    error,
    errorCode,
    features: features ?? {},
    config: config ?? {},
  },
});

const findOut = async (timeout?: number) => {
  try {
    const [wasSkipped, answer] = await Promise.all([
      isUpdateSkipped(),
      validateAppVersion(installed, timeout),
    ]);
    const couldBeSkipped = answer.couldBeSkipped === true;
    return {
      isSkipped: wasSkipped && couldBeSkipped,
      info: toInfo({ ...answer, couldBeSkipped: couldBeSkipped || null }),
    };
  } catch (failure) {
    if (failure instanceof ValidateAppError) {
      return { isSkipped: false, info: toInfo(failure) };
    }
    throw failure;
  }
};

/** Stands in `extraInfo` until the back end has answered for the first time. */
export const unanswered: AppValidationInfo['extraInfo'] = {
  couldBeSkipped: null,
  warnings: [],
  features: {},
  config: {},
};

/** Checks whether the back end still supports the installed version. */
export const useAppVersioning = ({
  isLoadingByDefault = false,
  manualTrigger = false,
}: AppVersioningOptions = {}) => {
  const [isSkipped, setIsSkipped] = useState(false);
  const [appValidationInfo, setInfo] = useState<AppValidationInfo>({
    isLoading: isLoadingByDefault,
    isValid: null,
    extraInfo: unanswered,
  });

  const validate = useCallback(async (timeout?: number) => {
    setInfo((info) => ({ ...info, isLoading: true, isValid: null, hasFailed: false }));
    setIsSkipped(false);
    try {
      const found = await findOut(timeout);
      setIsSkipped(found.isSkipped);
      setInfo(found.info);
    } catch {
      setInfo((info) => ({ ...info, isLoading: false, isValid: true, hasFailed: true }));
    }
  }, []);

  const skip = useCallback(async () => {
    await skipUpdate();
    setIsSkipped(true);
  }, []);

  useEffect(() => {
    if (!manualTrigger) {
      validate();
    }
  }, [manualTrigger, validate]);

  return { appVersion: applicationVersion, validate, appValidationInfo, isSkipped, skip };
};

export type AppVersioning = ReturnType<typeof useAppVersioning>;

export const isUpdateDue = ({
  appValidationInfo: { isLoading, isValid },
  isSkipped,
}: Pick<AppVersioning, 'appValidationInfo' | 'isSkipped'>) =>
  !isLoading && isValid === false && !isSkipped;
