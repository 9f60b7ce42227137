import { Image } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ArrowShort } from '@/theme/icons/controls';
import { Time } from '@/theme/icons/time';
import { Logo } from '@/theme/Logo';
import { styled } from '@/theme/styled';
import { readJourneyTime } from './journeyTime';
import type { BestFare } from './requests';

interface BestFareItemProps extends BestFare {
  readonly destinationName?: string;
  readonly handleBuyNowPress: (origin: string, destination: string) => void;
}

const PENCE_PER_POUND = 100;

export const BestFareCollapsibleItem = ({
  origin,
  destination,
  destinationName,
  price,
  destinationImageUrl,
  averageDuration,
  handleBuyNowPress,
}: BestFareItemProps) => {
  const formatMessage = useFormatMessage();
  const { hours, minutes } = readJourneyTime(averageDuration);
  return (
    <Row>
      <PictureArea>
        {destinationImageUrl ? (
          <Picture source={{ uri: destinationImageUrl }} resizeMode="cover" />
        ) : (
          <LogoSquare />
        )}
      </PictureArea>
      <Details>
        <Line>
          <ArrowShort width={20} height={20} />
          <Name>{destinationName}</Name>
        </Line>
        {(hours > 0 || minutes > 0) && (
          <Line>
            <Time width={20} height={20} />
            <Duration>
              {formatMessage('bestFareFinderWidget.journeyTime', {
                journeyLengthHours: hours > 0 ? hours : '',
                journeyLengthHoursEnabled: hours > 0,
                journeyLengthMinutes: minutes,
                journeyLengthMinutesEnabled: minutes > 0,
              })}
            </Duration>
          </Line>
        )}
        <PrimaryButton onPress={() => handleBuyNowPress(origin, destination)}>
          <Price allowFontScaling={false}>
            {formatMessage('bestFareFinderWidget.bookNow', {
              price: (price / PENCE_PER_POUND).toFixed(2),
            })}
          </Price>
        </PrimaryButton>
      </Details>
    </Row>
  );
};

/** Stands in for a missing picture. */
const LogoSquare = () => <Logo width={90} height={40} />;

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.s,
  overflow: 'hidden',
}));

const PictureArea = styled.View({ width: 110, alignItems: 'center', justifyContent: 'center' });

const Picture = styled(Image)({ width: '100%', height: '100%' });

const Details = styled.View(({ theme }) => ({
  flex: 1,
  rowGap: theme.margins.sm,
  padding: theme.paddings.sm,
}));

const Line = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.xs,
}));

const Name = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
}));

const Duration = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.sm4,
}));

const Price = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.white,
  fontSize: theme.fontSizes.md,
  fontWeight: 600,
  textAlign: 'center',
}));
