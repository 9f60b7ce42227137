import { MenuItem } from '@/components/lists/MenuItem';
import { useMenuOptionEvent } from '@/components/lists/useMenuOptionEvent';
import { ActionModal } from '@/components/modals/ActionModal';
import { AnalyticsContentTypes, type EventsAnalytics } from '@/config/analyticsNames';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { useTheme } from '@/theme/ThemeProvider';

/** A page that opens outside the app once the customer agrees to leave. */
interface WebPage {
  readonly address: string | undefined;
  /** What a screen reader calls the page; with it, it also reads out the address. */
  readonly destination?: MessageId;
}

export interface MenuRow {
  readonly label: MessageId;
  /** What a screen reader says in place of the label of a web page's row. */
  readonly srLabel?: MessageId;
  readonly icon: Icon;
  readonly isShown?: boolean;
  readonly showBorder?: boolean;
  readonly event?: EventsAnalytics;
  readonly opens: (() => void) | WebPage;
}

type SectionColor =
  | 'accountSectionColor'
  | 'delayRepaySectionColor'
  | 'accessibilitySectionColor'
  | 'supportSectionColor';

type MenuRowsProps = {
  color: SectionColor;
  rows: readonly MenuRow[];
};

const send = (event: EventsAnalytics | undefined) => {
  if (event) {
    sendEvent(AnalyticsContentTypes.NATIVE_MENU, event);
  }
};

export const MenuRows = ({ color, rows }: MenuRowsProps) =>
  rows
    .filter(({ isShown = true }) => isShown)
    .map((row) => <OneRow key={row.label} color={color} row={row} />);

const OneRow = ({ color, row }: { color: SectionColor; row: MenuRow }) => {
  const formatMessage = useFormatMessage();
  const sendMenuOptionEvent = useMenuOptionEvent();
  const iconSectionColor = useTheme().menuScreen[color];
  const { opens, event, srLabel = row.label, icon, showBorder } = row;
  const label = formatMessage(row.label);
  const item = { label, icon, iconSectionColor, showBorder };

  if (typeof opens === 'function') {
    const press = () => {
      send(event);
      opens();
    };
    return <MenuItem {...item} onPress={press} />;
  }

  const { address, destination } = opens;
  const leave = () => {
    sendMenuOptionEvent(label);
    send(event);
    openUrl(address);
  };
  return (
    <ActionModal
      accessibilityLabel={formatMessage(srLabel)}
      accessibilityHintDestination={destination && formatMessage(destination)}
      accessibilityHintUrl={destination && address}
      onAgree={leave}
    >
      <MenuItem {...item} />
    </ActionModal>
  );
};

export const SectionTitle = ({ title }: { title: MessageId }) => (
  <MenuItem label={useFormatMessage()(title)} isSectionTitle showBorder={false} />
);
