import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { ColorSchemas } from '@/config/appearance';
import { HeldSmartcard } from '@/features/delivery/smartcard/smartcardSections';
import { useSmartcard } from '@/features/smartcards/useSmartcard';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { DeliveryOrder } from '@/model/order/DeliveryOrder';
import { VexoCircleColored, VexoCircleColoredDark } from '@/theme/icons/smartcard';
import { CollectFromStation, ETicketDelivery, QorbWidgetItem } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Price, SummaryText } from '../summary/summaryElements';
import { IconRow, Section } from './confirmationElements';

const ICON_SIZE = 32;

interface CollectionSummaryProps {
  collectionReference?: string;
  delivery: DeliveryOrder;
  /** Whether to stop waiting for the collection reference. */
  failed: boolean;
}

/** How the customer gets the tickets. Empty for tickets that come by post or are printed at home. */
export const CollectionSummary = ({ delivery, ...collection }: CollectionSummaryProps) => {
  const formatMessage = useFormatMessage();
  const stationName = delivery.collectionLocation?.name;
  const showMethod = () => {
    if (delivery.isStationCollection()) {
      return <StationCollection {...collection} stationName={stationName} />;
    }
    if (delivery.isETicket()) {
      return <ETicketCollection price={delivery.price} />;
    }
    if (delivery.isSmartcard()) {
      return <SmartcardCollection stationName={stationName} />;
    }
    return delivery.isQorb() ? <QorbCollection /> : null;
  };
  const method = showMethod();
  return (
    method && (
      <Section>
        <SummaryText role="heading" $isStrong>
          {formatMessage('plan.delivery.collectionMethod')}
        </SummaryText>
        {method}
      </Section>
    )
  );
};

interface StationCollectionProps extends Omit<CollectionSummaryProps, 'delivery'> {
  stationName?: string;
}

const StationCollection = ({
  collectionReference,
  failed,
  stationName,
}: StationCollectionProps) => {
  const formatMessage = useFormatMessage();
  const { primary } = useTheme().semantic.icon;
  return (
    <>
      <IconRow
        icon={<CollectFromStation width={ICON_SIZE} height={ICON_SIZE} color={primary} />}
        title={formatMessage('plan.delivery.station.title')}
      >
        <SummaryText>
          {formatMessage('plan.delivery.method.collectFromStation.station')}
          <SummaryText $isStrong>{stationName}</SummaryText>
        </SummaryText>
      </IconRow>
      <SummaryText>
        {formatMessage('planScreen.paymentConfirmation.collectionReference')}
      </SummaryText>
      <Shade aria-live="polite">
        {collectionReference ? (
          <Reference selectable>{collectionReference}</Reference>
        ) : failed ? (
          <Centred>{formatMessage('plan.delivery.cantBeLoaded')}</Centred>
        ) : (
          <LoadingIndicator showMargin={false} />
        )}
      </Shade>
    </>
  );
};

const ETicketCollection = ({ price }: Pick<DeliveryOrder, 'price'>) => {
  const formatMessage = useFormatMessage();
  const { primary } = useTheme().semantic.icon;
  return (
    <IconRow
      icon={<ETicketDelivery width={ICON_SIZE} height={ICON_SIZE} color={primary} />}
      title={formatMessage('plan.delivery.eticket.title')}
      end={<Price pence={price} />}
    />
  );
};

const SmartcardCollection = ({ stationName }: Pick<StationCollectionProps, 'stationName'>) => {
  const formatMessage = useFormatMessage();
  const { smartcard } = useSmartcard();
  const isDark = useTheme().colorSchema === ColorSchemas.DARK;
  const Icon = isDark ? VexoCircleColoredDark : VexoCircleColored;
  return (
    <>
      <IconRow
        icon={<Icon width={ICON_SIZE} height={ICON_SIZE} />}
        title={formatMessage('planScreen.fulfilment.smartcard')}
      >
        <SummaryText>{formatMessage('plan.delivery.smart.info')}</SummaryText>
        {stationName && (
          <SummaryText>
            {formatMessage('plan.delivery.method.collectFromStation.smartcard', { stationName })}
          </SummaryText>
        )}
      </IconRow>
      <HeldSmartcard isrn={smartcard?.isrn} isLast />
    </>
  );
};

const QorbCollection = () => {
  const formatMessage = useFormatMessage();
  return (
    <IconRow
      icon={
        <Disc>
          <QorbWidgetItem width={20} height={20} color={useTheme().semantic.icon.white} />
        </Disc>
      }
      title={formatMessage('plan.delivery.qorb.title.available')}
    />
  );
};

const Shade = styled.View(({ theme }) => ({
  alignItems: 'center',
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.s,
  backgroundColor: theme.semantic.background.banner.info,
}));

const Reference = styled(BaseText).attrs(() => ({ maxFontSizeMultiplier: 1.5 }))(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.xl,
  fontWeight: 700,
  letterSpacing: 4,
}));

const Centred = styled(SummaryText)({ textAlign: 'center' });

const Disc = styled.View(({ theme }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: ICON_SIZE,
  height: ICON_SIZE,
  borderRadius: ICON_SIZE / 2,
  backgroundColor: theme.tickets.widgetItemBlue,
}));
