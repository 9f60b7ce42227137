import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  Bulb,
  Kettle,
  Microwave,
  PhoneWithBattery,
  TV,
  WashingMachine,
} from '@/theme/icons/carbon';
import { styled } from '@/theme/styled';
import type { CarbonFigures } from './carbonFigures';

/** The ids are part of message ids. */
const equivalents = [
  { id: 1, figure: 'phone', Icon: PhoneWithBattery },
  { id: 2, figure: 'washingMachine', Icon: WashingMachine },
  { id: 3, figure: 'tv', Icon: TV },
  { id: 4, figure: 'kettle', Icon: Kettle },
  { id: 5, figure: 'bulb', Icon: Bulb },
  { id: 6, figure: 'microwave', Icon: Microwave },
] as const;

type CarbonCarouselProps = Pick<CarbonFigures, (typeof equivalents)[number]['figure']>;

const CARD_WIDTH = 300;

const formatCount = (count: string) =>
  Number(count) > 10 ? String(Math.round(Number(count))) : count;

/** Cards to swipe through that show what else the saved energy could power. */
export const CarbonCarousel = (figures: CarbonCarouselProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Cards>
      {equivalents
        .filter(({ figure }) => Number(figures[figure]) >= 1)
        .map(({ id, figure, Icon }) => (
          <Page key={id}>
            <Card accessible>
              <Texts>
                <Title>{formatMessage(`planScreen.carbonInfo.similar.${id}.title`)}</Title>
                <Subtitle>
                  {formatMessage(`planScreen.carbonInfo.similar.${id}.subtitle`, {
                    num: formatCount(figures[figure]),
                  })}
                </Subtitle>
              </Texts>
              <Icon width={72} height={72} />
            </Card>
          </Page>
        ))}
    </Cards>
  );
};

const Cards = styled.ScrollView.attrs(() => ({
  horizontal: true,
  // Lets the arrow keys scroll the cards in a browser.
  tabIndex: 0 as const,
  pagingEnabled: true,
  snapToOffsets: equivalents.map((_, index) => index * CARD_WIDTH),
  snapToAlignment: 'center' as const,
  decelerationRate: 'fast' as const,
  disableIntervalMomentum: true,
  showsHorizontalScrollIndicator: false,
}))({ flexGrow: 0 });

const Page = styled.View(({ theme }) => ({ width: CARD_WIDTH, paddingRight: theme.paddings.sm }));

const Card = styled.View(({ theme }) => ({
  minHeight: 192,
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'space-evenly',
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.secondary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Texts = styled.View({ alignItems: 'center' });

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));

const Subtitle = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.positive,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
  textAlign: 'center',
}));
