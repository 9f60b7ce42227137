import { createAction } from '@reduxjs/toolkit';

/**
 * How an asynchronous operation of the given type tells that it started, succeeded or failed. A slice
 * follows the steps without importing the operation, which may need the slice; `createAsyncThunk`
 * is then given the `type`.
 */
export const operationSteps = <Result, Failure>(type: string) => ({
  type,
  pending: createAction(`${type}/pending`),
  fulfilled: createAction<Result>(`${type}/fulfilled`),
  rejected: createAction<Failure | undefined>(`${type}/rejected`),
});
