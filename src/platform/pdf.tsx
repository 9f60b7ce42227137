import { useEffect, useEffectEvent, useState } from 'react';

export type PdfViewProps = {
  url: string;
  title?: string;
  onLoaded: (pages: number) => void;
  onPageChanged: (page: number) => void;
  onFailed: () => void;
};

/** Whether the viewer shows page numbers itself. */
export const showsPageNumbers: boolean = true;

/**
 * Browsers' own viewers do not report errors, so the document is loaded first to see whether it
 * exists.
 */
export const PdfView = ({ url, title, onFailed }: PdfViewProps) => {
  const [address, setAddress] = useState<string>();
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    let isWanted = true;
    let shown: string | undefined;
    const load = async () => {
      const answer = await fetch(url);
      if (!answer.ok) throw new Error(`The document answered ${answer.status}.`);
      const document = await answer.blob();
      if (!isWanted) return;
      // Always typed as a PDF: an HTML response could run scripts with the app's rights.
      shown = URL.createObjectURL(document.slice(0, document.size, 'application/pdf'));
      setAddress(shown);
    };
    load().catch(() => isWanted && fail());
    return () => {
      isWanted = false;
      if (shown) URL.revokeObjectURL(shown);
    };
  }, [url]);

  return address ? <iframe src={address} title={title} style={{ flex: 1, border: 0 }} /> : null;
};
