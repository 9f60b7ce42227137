import { Timeouts } from '@/config/timeouts';
import { appendFile, type FormFile } from '@/platform/formFile';
import { apiGateway, type GatewayOptions } from '@/services/gateway/apiGateway';

type FormValue = string | number | boolean | FormFile | null | undefined;

/** Parts without a value are left out; a list gives several parts of the same name. */
export type FormFields = Readonly<Record<string, FormValue | readonly FormValue[]>>;

const isFile = (value: FormValue): value is FormFile => typeof value === 'object' && value !== null;

const listParts = (fields: FormFields) =>
  Object.entries(fields).flatMap(([part, content]) =>
    [content].flat().map((value) => [part, value as FormValue] as const),
  );

/** The parts keep the order of the fields. Rejects with `UnreadableFile` if a file has gone. */
export const createForm = async (fields: FormFields) => {
  const form = new FormData();
  for (const [part, value] of listParts(fields)) {
    if (isFile(value)) {
      await appendFile(form, part, value);
    } else if (value !== null && value !== undefined) {
      form.append(part, String(value));
    }
  }
  return form;
};

/** Posts a form and returns the answer's body. Files get the extended time-out. */
export const postFiles = async (path: string, fields: FormFields, options: GatewayOptions = {}) => {
  const hasFiles = listParts(fields).some(([, value]) => isFile(value));
  const { data } = await apiGateway.post(path, await createForm(fields), {
    ...(hasFiles && { timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT }),
    ...options,
    headers: { ...options.headers, 'Content-Type': 'multipart/form-data' },
  });
  return data;
};
