import type { PickedFile } from './imagePicker';
import { UnreadableFile } from './UnreadableFile';

/** A file that the customer picked for a form. */
export type FormFile = Pick<PickedFile, 'name' | 'type' | 'uri'>;

/** Rejects with `UnreadableFile`. */
export const readFile = async ({ uri }: Pick<FormFile, 'uri'>) => {
  try {
    return new Uint8Array(await (await fetch(uri)).arrayBuffer());
  } catch (cause) {
    throw new UnreadableFile(uri, { cause });
  }
};

/** Adds a picked file to a form that is sent to the back end. Rejects with `UnreadableFile`. */
export const appendFile = async (form: FormData, part: string, file: FormFile) => {
  const { name, type } = file;
  form.append(part, new Blob([await readFile(file)], { type }), name);
};

/** Deletes the app's copy of a picked file, if there is one: browsers make none. */
export const deleteFile = (_file: Pick<FormFile, 'uri'>): void => {};

/** Puts a picked file where `deleteHiddenFiles` finds it. */
export const hideFile = async <File extends FormFile>(file: File): Promise<File> => file;

/** For the start of the app: deletes what a form that was never sent has left behind. */
export const deleteHiddenFiles = (): void => {};
