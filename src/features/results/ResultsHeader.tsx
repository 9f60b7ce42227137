import type { NavigationProp } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Animated } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BasketButton } from '@/features/planner/BasketButton';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { OysterCTA } from './banners/OysterCTA';
import { STRIP_HEIGHT, type useCollapse } from './useCollapse';

const TITLE_HEIGHT = 60;
const OFFER_HEIGHT = 75;

/** The height of the header before the list is scrolled. */
export const getBlockHeight = (hasOffer: boolean) =>
  TITLE_HEIGHT + STRIP_HEIGHT + (hasOffer ? OFFER_HEIGHT : 0);

interface ResultsHeaderProps {
  navigation: Pick<NavigationProp<PlanParameters>, 'navigate'>;
  isReturnList: boolean;
  onGoBack: () => void;
  /** Prices in pence, given only if paying as you go costs less than the tickets listed. */
  offer?: { oysterPrice: number; ticketPrice: number };
  collapse: ReturnType<typeof useCollapse>;
  /** The strip that stays visible while the list scrolls. */
  children: ReactNode;
}

/** Covers the top of the list and collapses as the list scrolls. */
export const ResultsHeader = ({
  navigation,
  isReturnList,
  onGoBack,
  offer,
  collapse,
  children,
}: ResultsHeaderProps) => {
  const formatMessage = useFormatMessage();
  const { ref: title, setFocus } = useAccessibilityFocus();
  useOnLoadFocus(title);
  // The return list replaces the outward list on the same screen, so a screen reader must be told.
  useEffect(() => {
    if (isReturnList) setFocus();
  }, [isReturnList, setFocus]);

  return (
    <Block style={collapse.blockStyle}>
      <Upper $hasOffer={offer !== undefined}>
        <Fading style={collapse.headerStyle}>
          <Title
            multiLine
            focusRef={title}
            title={formatMessage(
              isReturnList
                ? 'planScreen.results.main.return.title'
                : 'planScreen.results.main.title',
            )}
            titleSRLabel={
              isReturnList ? formatMessage('planScreen.results.main.return.sr.title') : undefined
            }
            onGoBackPressed={onGoBack}
            rightSection={<BasketButton />}
          />
          {offer && (
            <Offer>
              <OysterCTA navigation={navigation} {...offer} />
            </Offer>
          )}
        </Fading>
      </Upper>
      <Lower>
        <Fill $isRounded style={collapse.stripStyle} />
        <Fill style={collapse.cornersStyle} />
        {children}
      </Lower>
    </Block>
  );
};

const Block = styled(Animated.View)({
  position: 'absolute',
  zIndex: 1,
  top: 0,
  left: 0,
  right: 0,
  pointerEvents: 'box-none',
});

/** Opaque, so that the list does not show through. */
const Upper = styled.View<{ $hasOffer: boolean }>(({ theme, $hasOffer }) => ({
  height: getBlockHeight($hasOffer) - STRIP_HEIGHT,
  backgroundColor: theme.semantic.background.app,
}));

const Fading = styled(Animated.View)({ flex: 1 });

const Title = styled(NavigationHeader)({ flex: 1, paddingVertical: 0 });

const Offer = styled.View(({ theme }) => ({
  height: OFFER_HEIGHT,
  paddingHorizontal: theme.paddings.md,
}));

const Lower = styled.View({ height: STRIP_HEIGHT });

const Fill = styled(Animated.View)<{ $isRounded?: boolean }>(({ theme, $isRounded }) => ({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  borderRadius: $isRounded ? 8 : 0,
  backgroundColor: theme.semantic.background.brand,
}));
