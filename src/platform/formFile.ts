import type { PickedFile } from './imagePicker';

/** Adds a picked file to a form that is sent to the back end. */
export const appendFile = async (
  form: FormData,
  part: string,
  { name, type, uri }: Pick<PickedFile, 'name' | 'type' | 'uri'>,
) => {
  const bytes = await (await fetch(uri)).arrayBuffer();
  form.append(part, new Blob([bytes], { type }), name);
};
