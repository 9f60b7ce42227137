import { createAction } from '@reduxjs/toolkit';

/**
 * The pending, fulfilled and rejected actions of an async operation. A slice can handle them
 * without importing the operation, which may itself import the slice. Pass the same `type` to
 * `createAsyncThunk`.
 */
export const operationSteps = <Result, Failure>(type: string) => ({
  type,
  pending: createAction(`${type}/pending`),
  fulfilled: createAction<Result>(`${type}/fulfilled`),
  rejected: createAction<Failure | undefined>(`${type}/rejected`),
});
