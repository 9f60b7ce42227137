import axios, { AxiosError, type AxiosRequestTransformer, isAxiosError } from 'axios';

/**
 * By default, axios labels files and bytes as a web form, and sends the whole buffer for a view of
 * part of it.
 */
const prepareBytes: AxiosRequestTransformer = (data, headers) => {
  const body = ArrayBuffer.isView(data)
    ? data.buffer.slice(data.byteOffset, data.byteOffset + data.byteLength)
    : data;
  if (body instanceof Blob || body instanceof ArrayBuffer) {
    const type = body instanceof Blob && body.type;
    headers.setContentType(type || 'application/octet-stream', false);
  }
  return body;
};

/** Sends requests as they are: no customer, no refresh of tokens. */
export const httpClient = axios.create({
  // On Android, the toolkit's `fetch` treats a response that breaks off as complete.
  adapter: 'xhr',
  transformRequest: [prepareBytes, ...[axios.defaults.transformRequest ?? []].flat()],
});

// The app recognises a lost connection by its message, without a code, as codes mean other
// failures.
httpClient.interceptors.response.use(undefined, (failure: unknown) => {
  if (isAxiosError(failure) && failure.code === AxiosError.ERR_NETWORK) {
    delete failure.code;
  }
  throw failure;
});
