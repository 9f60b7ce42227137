import { Routes } from '@/config/routes';
import { openInMenu } from '@/services/openInMenu';
import { ApplicationSent } from '../application/ApplicationSent';
import { CardConfirmation, type CardConfirmationProps } from './CardConfirmation';
import { CardCustomerDetails, type CardCustomerDetailsProps } from './CardCustomerDetails';
import type { CardFlow } from './CardFlow';

const sunflowerCard: CardFlow = {
  texts: 'sunflowerCardScreen',
  details: Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS,
  confirmation: Routes.SUNFLOWER_CARD_CONFIRMATION,
  result: Routes.SUNFLOWER_CARD_RESULT,
  getCardDetails: () => ({ cardType: 'hidden-disabilities-sunflower-lanyard' }),
};

export const SunflowerCardCustomerDetails = (props: CardCustomerDetailsProps) => (
  <CardCustomerDetails {...props} card={sunflowerCard} />
);

export const SunflowerCardConfirmation = (props: CardConfirmationProps) => (
  <CardConfirmation {...props} card={sunflowerCard} />
);

export const SunflowerCardResult = () => (
  <ApplicationSent
    texts="sunflowerCardScreen.result"
    onClose={openInMenu(Routes.DISABILITY_CARD_SCHEMES)}
  />
);
