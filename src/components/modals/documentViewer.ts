import { Config } from '@/config/Config';

/** The online viewer, which makes a web page of a PDF. */
const DOCUMENT_VIEWER = `${Config.apiUrl}/web/document-viewer`;

const queryMarks: Record<string, string> = { '&': '%26', '#': '%23', '+': '%2B' };

/** The page that shows the document. The address stays readable but for what would cut it off. */
export const documentViewerUrl = (pdfUrl: string) =>
  `${DOCUMENT_VIEWER}?embedded=true&url=${encodeURI(pdfUrl).replace(/[&#+]/g, (mark) => queryMarks[mark] ?? mark)}`;
