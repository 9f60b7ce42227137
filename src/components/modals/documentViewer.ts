import { Config } from '@/config/Config';

const queryMarks: Record<string, string> = { '&': '%26', '#': '%23', '+': '%2B' };

/**
 * The page that shows a PDF to screen readers. Encodes only the characters that would cut the
 * address off, so that it stays readable.
 */
export const documentViewerUrl = (pdfUrl: string) =>
  `${Config.documentViewerUrl}?embedded=true&url=${encodeURI(pdfUrl).replace(/[&#+]/g, (mark) => queryMarks[mark] ?? mark)}`;
