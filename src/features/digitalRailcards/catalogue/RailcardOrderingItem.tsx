import { BodyText } from '@/components/text/presets';
import { DRC_AGE_OPTIONS, DRC_EXPIRATION_LENGTH, DRC_TYPE } from '@/config/digitalRailcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { DrcInfo, RailcardCircle } from '@/theme/icons/tickets';
import { styled } from '@/theme/styled';
import { InfoModal } from '../InfoModal';
import type { DRCToBuy } from '../railcardRecords';
import { getOffers, type Offer } from './offers';
import type { AgeOption } from './recommendRailcards';

const BULLET = '●';

interface RailcardOrderingItemProps {
  railcard: DRCToBuy;
  ageOptionSelected?: AgeOption;
  onRailcardOptionPress: (expiration: DRC_EXPIRATION_LENGTH, railcard: DRCToBuy) => void;
}

/** A railcard on sale, with a row for each time that it can be bought for. */
export const RailcardOrderingItem = ({
  railcard,
  ageOptionSelected,
  onRailcardOptionPress,
}: RailcardOrderingItemProps) => {
  const { railcardCode, railcardName, titleBgColor, titleFontColor, info } = railcard;
  const isBestForAge =
    railcardCode === DRC_TYPE.TSU && ageOptionSelected?.name === DRC_AGE_OPTIONS[0].name;
  return (
    <Card testID={railcardCode}>
      <Header style={{ backgroundColor: titleBgColor }}>
        <RailcardCircle width={24} height={24} color={titleFontColor} />
        <Name role="heading" style={{ color: titleFontColor }}>
          {railcardName}
        </Name>
        <InfoModal
          railcard={{ railcardCode, railcardName, info }}
          titleTestId={`DRC_INFO_MODAL_TITLE_${railcardCode}`}
        >
          <DrcInfo width={30} height={30} color={titleFontColor} />
        </InfoModal>
      </Header>
      <Points>
        {railcard.uniqueSellingPoints.map((point) => (
          <Point key={point}>
            <BodyText aria-hidden>{BULLET}</BodyText>
            <PointText>{point}</PointText>
          </Point>
        ))}
      </Points>
      {getOffers(railcard).map((offer) => (
        <OfferRow
          key={offer.expiration}
          offer={offer}
          railcard={railcard}
          isBest={isBestForAge && offer.expiration === DRC_EXPIRATION_LENGTH.YEAR_1}
          onPress={() => onRailcardOptionPress(offer.expiration, railcard)}
        />
      ))}
    </Card>
  );
};

interface OfferRowProps {
  offer: Offer;
  railcard: DRCToBuy;
  isBest: boolean;
  onPress: () => void;
}

const OfferRow = ({ offer, railcard, isBest, onPress }: OfferRowProps) => {
  const formatMessage = useFormatMessage();
  const { railcardName, titleBgColor, titleFontColor } = railcard;
  const { expiration, price, originalPrice, save } = offer;
  const message =
    expiration === DRC_EXPIRATION_LENGTH.YEAR_1
      ? 'drc.ordering.oneYearPrice'
      : 'drc.ordering.threeYearPrice';
  return (
    <Row
      role="button"
      aria-label={formatMessage(`${message}.sr`, { price, originalPrice, save, railcardName })}
      onPress={onPress}
    >
      <Prices>
        <Price>{formatMessage(message, { price, save })}</Price>
        {originalPrice && (
          <OldPrice aria-hidden>
            {formatMessage(`${message}.original`, { price: originalPrice })}
          </OldPrice>
        )}
        {isBest && (
          <Badge style={{ backgroundColor: titleBgColor }}>
            <BadgeText style={{ color: titleFontColor }}>
              {formatMessage('drc.ordering.bestValue')}
            </BadgeText>
          </Badge>
        )}
      </Prices>
      <Caret width={15} height={15} />
    </Row>
  );
};

const Card = styled.View(({ theme }) => ({
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Header = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  padding: theme.paddings.sm,
}));

const Name = styled(BodyText)(({ theme }) => ({
  flex: 1,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));

const Points = styled.View(({ theme }) => ({
  gap: theme.margins.xs,
  padding: theme.paddings.md,
}));

const Point = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const PointText = styled(BodyText)({ flex: 1 });

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 50,
  paddingVertical: theme.paddings.sm,
  paddingHorizontal: theme.paddings.md,
  borderTopWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Prices = styled.View(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: theme.margins.sm,
}));

const Price = styled(BodyText)({ flexShrink: 1, fontWeight: 700 });

const OldPrice = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  textDecorationLine: 'line-through',
}));

const Badge = styled.View(({ theme }) => ({
  paddingVertical: theme.paddings.xxs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.s,
}));

const BadgeText = styled(BodyText)(({ theme }) => ({
  fontSize: theme.fontSizes.sm4,
  fontWeight: 700,
}));
