import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { CaretButton } from '@/components/buttons/CaretButton';
import { MyAccountSections } from '@/config/account';
import { useConfig } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openInMenu } from '@/services/openInMenu';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import {
  VexoCircleColored,
  VexoHistory,
  VexoLinked,
  VexoReplacement,
} from '@/theme/icons/smartcard';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface Row {
  readonly label: MessageId;
  readonly icon: Icon;
  readonly open: () => void;
}

interface HubRowsProps {
  hasCard: boolean;
  navigation: NativeStackNavigationProp<TicketsParameters>;
}

/** What can be done with a smartcard; most of it only by its owner. */
export const HubRows = ({ hasCard, navigation }: HubRowsProps) => {
  const formatMessage = useFormatMessage();
  const { enableLinkedAccounts } = useConfig();
  const { enableSmartcardJourneyHistory } = useFeatureFlags();
  const { secondary } = useTheme().semantic.icon;

  const loading: Row = {
    label: 'ticketsScreen.main.viewAndLoadTickets',
    icon: VexoCircleColored,
    open: () =>
      navigation.navigate(Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS, {
        fallbackScreen: Routes.VEXO_TICKETS,
      }),
  };
  const history: Row = {
    label: 'ticketsScreen.main.journeyHistory',
    icon: VexoHistory,
    open: enableSmartcardJourneyHistory
      ? () => navigation.navigate(Routes.JOURNEY_HISTORY)
      : openInMenu(Routes.MY_ACCOUNT, { section: MyAccountSections.JOURNEY_HISTORY_VEXOGO }),
  };
  const linked: Row = {
    label: 'ticketsScreen.main.linkedAccounts',
    icon: VexoLinked,
    open: openInMenu(Routes.MY_ACCOUNT, { section: MyAccountSections.LINKED_ACCOUNTS }),
  };
  const replacement: Row = {
    label: 'ticketsScreen.main.cancelAndReplace',
    icon: VexoReplacement,
    open: openInMenu(MenuRoutes.REQUEST_NEW_VEXO_CARD),
  };
  const ownersRows = enableLinkedAccounts ? [history, linked, replacement] : [history, replacement];

  return (
    <Rows>
      {[loading, ...(hasCard ? ownersRows : [])].map(({ label, icon: RowIcon, open }) => (
        <CaretButton
          key={label}
          icon={<RowIcon width={24} height={24} color={secondary} />}
          label={formatMessage(label)}
          onPress={open}
        />
      ))}
    </Rows>
  );
};

const Rows = styled.View(({ theme }) => ({ gap: theme.margins.sm }));
