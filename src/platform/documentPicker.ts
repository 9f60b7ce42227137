import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from './imagePicker';

const PDF = 'application/pdf';

/** Resolves with undefined if the customer cancels. */
export const choosePdf = async (): Promise<PickedFile | undefined> => {
  const { assets } = await getDocumentAsync({ type: PDF });
  const [document] = assets ?? [];
  return document?.uri
    ? { name: document.name, type: document.mimeType ?? PDF, uri: document.uri }
    : undefined;
};
