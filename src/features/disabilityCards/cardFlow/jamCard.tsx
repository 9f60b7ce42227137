import { JamCardTypes } from '@/config/disabilityCards';
import { Routes } from '@/config/routes';
import { openInMenu } from '@/services/openInMenu';
import { ApplicationSent } from '../application/ApplicationSent';
import { CardConfirmation, type CardConfirmationProps } from './CardConfirmation';
import { CardCustomerDetails, type CardCustomerDetailsProps } from './CardCustomerDetails';
import type { CardFlow } from './CardFlow';

const statements: Readonly<Record<string, string>> = JamCardTypes;

const jamCard: CardFlow = {
  texts: 'jamCardScreen',
  isJAMCard: true,
  details: Routes.JAM_CARD_CUSTOMER_DETAILS,
  confirmation: Routes.JAM_CARD_CONFIRMATION,
  result: Routes.JAM_CARD_RESULT,
  getCardDetails: ({ jamCardType = '' }) => ({
    cardType: 'jam-card',
    jamCardType: statements[jamCardType],
  }),
};

export const JamCardCustomerDetails = (props: CardCustomerDetailsProps) => (
  <CardCustomerDetails {...props} card={jamCard} />
);

export const JamCardConfirmation = (props: CardConfirmationProps) => (
  <CardConfirmation {...props} card={jamCard} />
);

export const JamCardResult = () => (
  <ApplicationSent
    texts="jamCardScreen.result"
    onClose={openInMenu(Routes.DISABILITY_CARD_SCHEMES)}
  />
);
