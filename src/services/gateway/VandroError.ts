import type { APIErrorMessage } from '@/config/apiErrors';
import { isRecord } from '@/model/build';
import type { GatewayError } from './gatewayError';

/** How request operations fail towards their screens; the message ends a message id under "api.error.". */
export class VandroError extends Error {
  override readonly name = 'VandroError';

  /** The response, for callers whose text depends on the back end's own code. */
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

/** Whether a body is the back end's list of errors. */
export const isVandroErrorResponse = (body: unknown): body is VandroErrorResponse =>
  isRecord(body) &&
  Array.isArray(body.errors) &&
  body.errors.every(
    (error: unknown) =>
      isRecord(error) && typeof error.code === 'number' && typeof error.message === 'string',
  );
