/*
 * Draws a transfer leg as an icon with its duration and, where both ends are known by name, a
 * transfer item between the two stations. The duration goes into two messages, one for display and
 * one as the label for screen readers. The transfer item receives the leg's id with the names and
 * codes of both stations, and is left out when either name is missing.
 */
import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { ICON_SIZES } from '@/config/appearance';
import { TransferLegItem } from '@/features/commonJourneys/legs/TransferLegItem';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { LegStop } from '@/model/journeyPlan/Leg';
import { Transfer } from '@/theme/icons/travel';
import { styled } from '@/theme/styled';

interface OtherLegItemProps {
  /**
   * Ready for display: it is put into both messages as it stands.
   */
  duration: string;
  /**
   * A station without a name counts as unknown, so that the icon and the duration stand alone.
   */
  departingStation?: LegStop['station'];
  arrivalStation?: LegStop['station'];
  legId?: string;
}

/** A leg of a kind that the planner does not describe. */
export const OtherLegItem = ({
  duration,
  departingStation,
  arrivalStation,
  legId,
}: OtherLegItemProps) => {
  const formatMessage = useFormatMessage();
  return (
    <View>
      <Wrapper>
        <Transfer width={ICON_SIZES.GENERAL.WIDTH} height={ICON_SIZES.GENERAL.HEIGHT} />
        <TextBlockRow>
          <TextSubText
            bold
            aria-label={formatMessage('commonJourneyDetails.transportLeg.sr.duration', {
              duration,
            })}
          >
            {formatMessage('commonJourneyDetails.leg.transfer', { duration })}
          </TextSubText>
        </TextBlockRow>
      </Wrapper>
      {departingStation?.name && arrivalStation?.name && (
        <TransferLegItem
          legId={legId}
          stationNameFrom={departingStation.name}
          stationNameFromCrs={departingStation.crs}
          stationNameTo={arrivalStation.name}
          stationNameToCrs={arrivalStation.crs}
        />
      )}
    </View>
  );
};

const Wrapper = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  marginBottom: theme.margins.sm,
}));

const TextBlockRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  marginLeft: theme.margins.xs,
}));

/**
 * Without `bold` the weight falls back to 400.
 */
const TextSubText = styled(BaseText)<{ bold?: boolean }>(({ theme, bold }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  fontWeight: bold ? 700 : 400,
}));
