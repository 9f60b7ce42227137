import type { AppTenants } from '@/config/tenants';
import { isRecord } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { isApiGatewayError } from '@/services/gateway/gatewayError';

/** The back end's response about the installed version. */
export interface VersionAnswer {
  readonly isValid?: boolean | null;
  /** Whether the customer can skip the update. */
  readonly couldBeSkipped?: boolean | null;
  readonly warnings?: readonly string[];
  readonly error?: string;
  /** See `AppVersioningErrorCodes`. */
  readonly errorCode?: string;
  /** Only what differs from the tenant's defaults, like `config`. */
  readonly features?: object;
  readonly config?: object;
}

/** The texts may come as records with a message, like the errors of the other paths. */
const readText = (value: unknown) => {
  const text = isRecord(value) ? value.message : value;
  return typeof text === 'string' && text ? text : undefined;
};

const readAnswer = (body: unknown): VersionAnswer => {
  const answer = isRecord(body) ? body : {};
  const warnings = Array.isArray(answer.warnings) ? answer.warnings : [];
  return {
    isValid: warnings.length === 0,
    couldBeSkipped: true,
    ...answer,
    error: readText(answer.error),
    warnings: warnings.flatMap((warning) => readText(warning) ?? []),
  };
};

/** The installed version is no longer supported. */
export class ValidateAppError extends Error {
  readonly isValid = false;
  readonly couldBeSkipped = false;
  readonly error?: string;
  readonly errorCode?: string;
  readonly features?: object;
  readonly config?: object;

  constructor({ error, errorCode, features, config }: VersionAnswer) {
    super(error ?? 'This version of the app may no longer be used.');
    this.error = error;
    this.errorCode = errorCode;
    this.features = features;
    this.config = config;
  }
}

export interface InstalledApp {
  readonly brand: AppTenants;
  readonly version: string;
  readonly platform: 'android';
}

const REFUSED = 403;

/** Any other failure than `ValidateAppError` says nothing about the version. */
export const validateAppVersion = async (
  installed: InstalledApp,
  timeout?: number,
): Promise<VersionAnswer> => {
  try {
    const { data } = await apiGateway.post('/app-config/config', installed, { timeout });
    return readAnswer(data);
  } catch (error) {
    if (isApiGatewayError(error) && error.response?.status === REFUSED) {
      throw new ValidateAppError(readAnswer(error.response.data));
    }
    throw error;
  }
};
