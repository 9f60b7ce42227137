import type { PickedFile } from '@/platform/imagePicker';

export type FileRecord = PickedFile;

export const addFile = (files: readonly FileRecord[], file: FileRecord) => [...files, file];

/** Two files may have the same name, as photos of the camera often do. */
export const removeFile = (files: readonly FileRecord[], { name, uri }: FileRecord) =>
  files.filter((file) => file.name !== name || file.uri !== uri);

export const isDocument = ({ type }: FileRecord) => type === 'application/pdf';

const MAX_NAME_LENGTH = 35;

/** Cuts a long name, between two words if possible. */
export const shortenDocumentName = (name: string, maxLength = MAX_NAME_LENGTH) => {
  if (name.length <= maxLength) {
    return name;
  }
  const lastBlank = name.slice(0, maxLength + 1).lastIndexOf(' ');
  return `${name.slice(0, lastBlank > 0 ? lastBlank : maxLength)}.pdf`;
};
