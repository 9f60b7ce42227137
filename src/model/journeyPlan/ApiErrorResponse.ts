import { construct, fields, Model, resolveAllWith } from '../build';

export class ApiError extends Model {
  /** The back end sends a number; it becomes a text. */
  readonly code?: string;
  readonly fields?: unknown;
  readonly message?: string;

  constructor(record?: object) {
    super();
    construct<ApiError>(this, record, {
      code: fields.string,
      fields: fields.identity,
      message: fields.string,
    });
  }
}

/** The body of a response to a refused request. */
export class ApiErrorResponse extends Model {
  readonly errors?: readonly ApiError[];

  constructor(body?: object | null) {
    super();
    construct<ApiErrorResponse>(this, body, { errors: resolveAllWith(ApiError) });
  }

  hasCode(code: string) {
    return this.errors?.some((error) => error.code === code) ?? false;
  }
}
