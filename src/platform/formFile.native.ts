import type { appendFile as AppendFile } from './formFile';

/** The phone reads the file while it sends the form. */
export const appendFile: typeof AppendFile = async (form, part, { name, type, uri }) => {
  form.append(part, { name, type, uri } as unknown as Blob);
};
