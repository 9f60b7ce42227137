import { ChoiceTiles } from '@/components/forms/ChoiceTile';
import { DRJourneyType } from '@/config/delayRepay';
import {
  DRFlexiTicketTypes,
  DRSeasonTicketTypes,
  DRSingleReturnTicketTypes,
  QorbType,
  SmartcardTicketType,
  TicketType,
} from '@/config/delayRepayTickets';
import { Routes } from '@/config/routes';
import { useSmartcard } from '@/features/smartcards/useSmartcard';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch } from '@/store/hooks';
import { dropTicketType } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { TicketTypeItem } from './TicketTypeItem';

const { SINGLE_RETURN, SEASON, FLEXI } = DRJourneyType;

const offered: Readonly<Record<DRJourneyType, readonly TicketType[]>> = {
  [SINGLE_RETURN]: DRSingleReturnTicketTypes,
  [SEASON]: DRSeasonTicketTypes,
  [FLEXI]: DRFlexiTicketTypes,
};

const smartcardTypes: Readonly<Record<DRJourneyType, SmartcardTicketType>> = {
  [SINGLE_RETURN]: SmartcardTicketType.SMARTCARD_SINGLE_RETURN,
  [SEASON]: SmartcardTicketType.SMARTCARD_SEASON,
  [FLEXI]: SmartcardTicketType.SMARTCARD_FLEXI,
};

type TicketTypeSelectionProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_TICKET_TYPE_SELECTION>;

/** Asks what the ticket is stored on. */
export const TicketTypeSelection = ({ navigation, route }: TicketTypeSelectionProps) => {
  const { selectedJourneyType } = route.params;
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { smartcard } = useSmartcard();

  const openSmartcard = () =>
    navigation.navigate(Routes.DELAY_REPAY_SMARTCARD_DETAILS, {
      smartcard: smartcard?.isrn ?? '',
      selectedTicketType: smartcardTypes[selectedJourneyType],
    });
  const openNext: Readonly<Record<TicketType, () => void>> = {
    [TicketType.VEXO_SMARTCARD]: openSmartcard,
    [TicketType.SMARTCARD_OTHER]: openSmartcard,
    [TicketType.PAPER_TICKET]: () =>
      navigation.navigate(
        selectedJourneyType === SINGLE_RETURN
          ? Routes.DELAY_REPAY_TICKET_PAPER_MANUAL_INPUT
          : Routes.DELAY_REPAY_PAPER_SEASON_TICKET_LOOKUP,
      ),
    [TicketType.E_TICKET]: () => navigation.navigate(Routes.DELAY_REPAY_ETICKET_TYPE_SELECTION),
    [TicketType.OYSTER_CONTACTLESS]: () =>
      navigation.navigate(Routes.DELAY_REPAY_OYSTER_IMAGE_UPLOAD, { selectedJourneyType }),
    [TicketType.QORB]: () =>
      selectedJourneyType === FLEXI
        ? navigation.navigate(Routes.DELAY_REPAY_QORB_DETAILS, {
            selectedQorbType: QorbType.QORB_FLEXI,
          })
        : navigation.navigate(Routes.DELAY_REPAY_QORB_TYPE_SELECTION, { selectedJourneyType }),
  };
  const select = (type: TicketType) => {
    dispatch(dropTicketType());
    openNext[type]();
  };

  return (
    <ClaimStep
      title={formatMessage('drClaim.ticketTypeSelection.title')}
      heading={formatMessage('drClaim.ticketTypeSelection.subtitle')}
    >
      <ChoiceTiles>
        {offered[selectedJourneyType].map((type) => (
          <TicketTypeItem
            key={type}
            type={type}
            journeyType={selectedJourneyType}
            onPress={select}
          />
        ))}
      </ChoiceTiles>
    </ClaimStep>
  );
};
