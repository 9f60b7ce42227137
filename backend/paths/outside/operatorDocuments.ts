import type { Family } from '../../http';

const PATH = '/outside/operator-documents';

/** The operator's PDFs, by their names in the app's configuration. */
export const operatorDocuments = (origin: string) =>
  Object.fromEntries(
    [
      ['accessibleDocumentLeafletPdfUrl', 'Accessible travel leaflet'],
      ['accessibleDocumentLeafletPdfEasyReadUrl', 'Accessible travel leaflet, easy read'],
      ['accessibleDocumentPolicyPdfUrl', 'Accessible travel policy'],
      ['accessibleDocumentPolicyPdfEasyReadUrl', 'Accessible travel policy, easy read'],
      ['accessibleDocumentRollingStockUrl', 'Accessibility on our trains'],
      ['prioritySeatMoreInfoUrl', 'Priority seat card'],
    ].map(([name, title = '']) => [name, `${origin}${PATH}/${encodeURIComponent(title)}.pdf`]),
  );

/** A PDF of one page with one line of text. */
const makePdf = (text: string) => {
  const line = `BT /F1 20 Tf 40 780 Td (${text.replace(/[\\()]/g, '\\$&')}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${line.length}>>stream\n${line}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((content, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${content}endobj\n`;
    return `${`${place}`.padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
};

export const operatorDocumentPages: Family = (api) => {
  api.get(`${PATH}/:file`, (c) =>
    c.body(makePdf(c.req.param('file').replace(/\.pdf$/, '')), 200, {
      'content-type': 'application/pdf',
    }),
  );
};
