/*
 * Builds the general tab of a station from one `StationInformation`, which is handed whole to four
 * parts: alerts, address, facts and ticket office. Each part picks its own fields and settles what
 * appears when they are empty. Alerts and facts fall back to a message, while the ticket office
 * leaves blocks out.
 */
import { CaretButton } from '@/components/buttons/CaretButton';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { ActionModal } from '@/components/modals/ActionModal';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { Location } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import type { StationInformation } from './information/StationInformation';
import { Heading, Section, Title } from './texts';

interface GeneralTabProps {
  station: StationInformation;
}

/** Alerts, address and tickets. */
export const GeneralTab = ({ station }: GeneralTabProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Section>
      <Heading>{formatMessage('stationDetailsScreen.tab.general.stationAlertsHeading')}</Heading>
      <Alerts station={station} />
      <Heading>{formatMessage('stationDetailsScreen.tab.general.stationAddressHeading')}</Heading>
      <Address station={station} />
      <Facts station={station} />
      <TicketOffice station={station} />
    </Section>
  );
};

/**
 * True when either text contains the other, so a notice still matches if one source wraps it in
 * more markup. Empty text is contained in everything and would match any notice, so callers have
 * to drop it first.
 */
const isSameNotice = (a: string, b: string) => a.includes(b) || b.includes(a);

const Alerts = ({ station: { serviceAlertHtml, disruptions } }: GeneralTabProps) => {
  const formatMessage = useFormatMessage();
  // `flatMap` removes an empty array from the result, so disruptions without a message vanish here
  // and no empty notice reaches `isSameNotice`.
  const notices = (disruptions ?? []).flatMap(({ htmlMessage }) => htmlMessage || []);
  // Only when both sources are empty is the station said to have no alerts.
  if (!serviceAlertHtml && notices.length === 0) {
    return <BodyText>{formatMessage('stationDetailsScreen.tab.general.noStationAlerts')}</BodyText>;
  }
  // Drops what the service alert already says: with the alert "<p>Lift closed</p>" the notice
  // "Lift closed" is left out. Notices are compared with the alert only, not with each other.
  const others = notices.filter(
    (notice) => !serviceAlertHtml || !isSameNotice(notice, serviceAlertHtml),
  );
  return (
    <>
      {Boolean(serviceAlertHtml) && <HTMLRenderer source={serviceAlertHtml} />}
      {others.map((notice, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: notices have no id, and two may be equal
        <HTMLRenderer key={place} source={notice} />
      ))}
    </>
  );
};

/**
 * The name is encoded so that spaces or an ampersand cannot break the query: "New Parkway" gives
 * "New%20Parkway%20station".
 */
const getMapUrl = (name: string) =>
  `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(`${name} station`)}`;

const Address = ({ station: { name, address } }: GeneralTabProps) => {
  const formatMessage = useFormatMessage();
  const label = formatMessage('stationDetailsScreen.tab.general.stationAddress', { address });
  // The search goes by the station's name, not by the address shown. The same URL serves as the
  // accessibility hint and as the link opened once the customer agrees.
  const url = getMapUrl(name);
  return (
    <ActionModal
      accessibilityLabel={label}
      accessibilityHintDestination={formatMessage(
        'stationDetailsScreen.tab.general.stationAddress.sr.hintDestination',
      )}
      accessibilityHintUrl={url}
      onAgree={() => openUrl(url)}
    >
      <CaretButton
        label={label}
        labelFontSize={16}
        icon={<Location width={24} height={24} />}
        caretIconVisible={false}
      />
    </ActionModal>
  );
};

/**
 * Shows one line per fact. The Oyster and smartcard values are each joined from several yes-or-no
 * fields.
 */
const Facts = ({ station: { operator, crs, general } }: GeneralTabProps) => {
  const formatMessage = useFormatMessage();
  const { oysterData, smartcardData, ticketData } = general;
  // Gives empty text for false and for missing data alike, so a joined value is empty exactly when
  // none of its messages applies or has text, and the "no info" message takes over.
  const say = (id: Parameters<typeof formatMessage>[0], isTrue?: boolean) =>
    isTrue ? formatMessage(id) : '';
  // The messages are joined without a separator, so any space between them has to come from the
  // messages themselves.
  const oyster =
    say('stationDetailsScreen.tab.general.oysterPrePay', oysterData?.oysterPrePay) +
    say('stationDetailsScreen.tab.general.oysterValidator', oysterData?.oysterValidator) +
    say('stationDetailsScreen.tab.general.oysterTopup', oysterData?.oysterTopup);
  const smartcard =
    say(
      'stationDetailsScreen.tab.general.smartCardDataSmartcardIssued',
      smartcardData?.smartcardIssued,
    ) +
    say(
      'stationDetailsScreen.tab.general.smartCardDataSmartcardTopup',
      smartcardData?.smartcardTopup,
    ) +
    say(
      'stationDetailsScreen.tab.general.smartCardDataSmartcardValidator',
      smartcardData?.smartcardValidator,
    );
  return (
    <>
      <Fact
        label={formatMessage('stationDetailsScreen.tab.general.stationOpHeading')}
        value={formatMessage('stationDetailsScreen.tab.general.stationOperator', { operator })}
      />
      <Fact
        label={formatMessage('stationDetailsScreen.tab.general.stationCrsHeading')}
        value={formatMessage('stationDetailsScreen.tab.general.stationCrs', { crs })}
      />
      <Fact
        label={formatMessage('stationDetailsScreen.tab.general.oysterData')}
        value={oyster || formatMessage('stationDetailsScreen.tab.general.oysterDataNoInfo')}
      />
      <Fact
        label={formatMessage('stationDetailsScreen.tab.general.smartCardData')}
        value={smartcard || formatMessage('stationDetailsScreen.tab.general.smartCardDataNoInfo')}
      />
      <Fact
        label={formatMessage('stationDetailsScreen.tab.general.ticketMachine')}
        value={formatMessage(
          ticketData?.ticketMachine
            ? 'stationDetailsScreen.tab.general.ticketMachineYes'
            : 'stationDetailsScreen.tab.general.ticketMachineNo',
        )}
      />
    </>
  );
};

/**
 * Trims the value, since a joined one may begin or end with a space from its messages.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <Row>
    <Label>{label}</Label>
    <Value>{value.trim()}</Value>
  </Row>
);

/**
 * Two independent blocks: the note needs some text, and the opening times are left out only when
 * they are exactly the empty string.
 */
const TicketOffice = ({ station: { general } }: GeneralTabProps) => {
  const formatMessage = useFormatMessage();
  const { ticketData, ticketOfficeOpenings } = general;
  const ticketOfficeNote = ticketData?.ticketOfficeNote;
  return (
    <>
      {Boolean(ticketOfficeNote) && (
        <>
          <Title>{formatMessage('stationDetailsScreen.tab.general.ticketMachineNotesTitle')}</Title>
          <BodyText>
            {formatMessage('stationDetailsScreen.tab.general.ticketMachineNotes', {
              ticketOfficeNote,
            })}
          </BodyText>
        </>
      )}
      {ticketOfficeOpenings !== '' && (
        <>
          <Title>
            {formatMessage('stationDetailsScreen.tab.general.ticketOfficeOpeningsTitle')}
          </Title>
          <BodyText>
            {formatMessage('stationDetailsScreen.tab.general.ticketOfficeOpenings', {
              ticketOfficeOpenings,
            })}
          </BodyText>
        </>
      )}
    </>
  );
};

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

/**
 * The same `flex` as on `Value` splits the row into two equal columns, so the values line up from
 * row to row.
 */
const Label = styled(Title)({ flex: 1 });

const Value = styled(BodyText)({ flex: 1 });
