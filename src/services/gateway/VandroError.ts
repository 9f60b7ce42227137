import type { APIErrorMessage } from '@/config/apiErrors';
import { isRecord } from '@/model/build';
import type { GatewayError } from './gatewayError';

/**
 * The error that screens get from failed requests. Its message is the end of a message id after
 * "api.error.".
 */
export class VandroError extends Error {
  override readonly name = 'VandroError';

  /** `response` is for callers whose text depends on the back end's error code. */
  constructor(
    code: APIErrorMessage,
    readonly response?: GatewayError['response'],
  ) {
    super(code);
  }
}

export interface VandroErrorResponse {
  readonly errors: readonly { readonly code: number; readonly message: string }[];
}

export const isVandroErrorResponse = (body: unknown): body is VandroErrorResponse =>
  isRecord(body) &&
  Array.isArray(body.errors) &&
  body.errors.every(
    (error: unknown) =>
      isRecord(error) && typeof error.code === 'number' && typeof error.message === 'string',
  );
