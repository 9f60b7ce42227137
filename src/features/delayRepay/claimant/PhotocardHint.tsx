import { PhotocardExample } from '@/theme/pictures/pictures';
import { ExampleHint } from '../wizard/ExampleHint';

/** Shows, on request, where the number stands on a photocard. */
export const PhotocardHint = () => (
  <ExampleHint question="drClaim.customerDetails.form.photocardSubtitle">
    <PhotocardExample resizeMode="contain" style={{ width: '100%', height: 210 }} />
  </ExampleHint>
);
