import type { DRC_TYPE } from '@/config/digitalRailcards';
import {
  setCardholderInfo,
  setDocumentInfo,
  setOrderDRCDetailsPhoto,
  setSelectedRailcardToOrder,
} from '@/features/digitalRailcards/digitalRailcardsSlice';
import { dispatch } from '@/store/handle';
import { railcardOnSale } from '../../../backend/world/railcardCatalogue';

/** A picture begins like this. */
const photo = 'data:image/jpeg;base64,/9j/';

/** Fills in the form for a new railcard of a year, ready to be paid. */
export const orderRailcard = (code: DRC_TYPE) => {
  const railcard = railcardOnSale(code);
  if (!railcard) {
    throw new Error(`The railcard "${code}" is not on sale.`);
  }
  const isForTwo = railcard.secondCardHolderRequired;
  dispatch(setSelectedRailcardToOrder(railcard, '1Y'));
  dispatch(
    setCardholderInfo({
      primaryTitle: 'Mx',
      primaryFirstName: 'Robin',
      primaryLastName: 'Railton',
      firstCardholderBirthDate: railcard.dobRequired ? '2004-02-01' : undefined,
      secondaryTitle: isForTwo ? 'Ms' : '',
      secondaryFirstName: isForTwo ? 'Ada' : '',
      secondaryLastName: isForTwo ? 'Archer' : '',
    }),
  );
  dispatch(setDocumentInfo({ documentType: 'Passport', documentNumber: '123456789' }));
  dispatch(
    setOrderDRCDetailsPhoto({
      primaryPhotoUri: photo,
      secondaryPhotoUri: isForTwo ? photo : undefined,
    }),
  );
};
