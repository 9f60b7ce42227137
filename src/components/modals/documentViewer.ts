import { Config } from '@/config/Config';

/** Shows a PDF as a web page, which screen readers can read. */
const DOCUMENT_VIEWER = `${Config.apiUrl}/web/document-viewer`;

const queryMarks: Record<string, string> = { '&': '%26', '#': '%23', '+': '%2B' };

/** Encodes only the characters that would cut the address off, so that it stays readable. */
export const documentViewerUrl = (pdfUrl: string) =>
  `${DOCUMENT_VIEWER}?embedded=true&url=${encodeURI(pdfUrl).replace(/[&#+]/g, (mark) => queryMarks[mark] ?? mark)}`;
