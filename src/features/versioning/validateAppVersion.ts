import type { AppTenants } from '@/config/tenants';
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

/** Without a valid response, the app can be used with its defaults. */
export const validateAppVersion = async (
  installed: InstalledApp,
  timeout?: number,
): Promise<VersionAnswer> => {
  try {
    const { data } = await apiGateway.post<VersionAnswer>('/app-config/config', installed, {
      timeout,
    });
    return { isValid: !data.warnings?.length, couldBeSkipped: true, ...data };
  } catch (error) {
    if (isApiGatewayError(error) && error.response?.status === REFUSED) {
      throw new ValidateAppError(error.response.data || {});
    }
    return { isValid: true, couldBeSkipped: true, warnings: [], features: {}, config: {} };
  }
};
