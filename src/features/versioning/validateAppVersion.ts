import type { AppTenants } from '@/config/tenants';
import { isRecord } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { isApiGatewayError, isRefusedByBackEnd } from '@/services/gateway/gatewayError';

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
/** All that gateways and firewalls have to say. */
const bareRefusal = /^[\W\d]*forbidden\W*$/i;

/** What the back end says about the version; undefined if it has not judged it. */
const readRefusal = (failure: unknown) => {
  const response = isApiGatewayError(failure) ? failure.response : undefined;
  if (response?.status !== REFUSED) {
    return undefined;
  }
  const { data } = response;
  const answer = readAnswer(data);
  const hasReason = isRecord(data) && data.error && !bareRefusal.test(answer.error ?? '');
  return answer.errorCode || hasReason || isRefusedByBackEnd(failure) ? answer : undefined;
};

/** Any other failure than `ValidateAppError` says nothing about the version. */
export const validateAppVersion = async (
  installed: InstalledApp,
  timeout?: number,
): Promise<VersionAnswer> => {
  try {
    const { data } = await apiGateway.post('/app-config/config', installed, { timeout });
    return readAnswer(data);
  } catch (error) {
    const refusal = readRefusal(error);
    throw refusal ? new ValidateAppError(refusal) : error;
  }
};
