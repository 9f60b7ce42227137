import { useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { Screen } from '@/components/layout/Screen';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BodyText, BoldText, SmallText, TitleText } from '@/components/text/presets';
import { type DRC_EXPIRATION_LENGTH, DRC_TYPE } from '@/config/digitalRailcards';
import { Routes } from '@/config/routes';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { openInMenu } from '@/services/openInMenu';
import { useFeatureFlags } from '@/services/settings/useFeatureFlags';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { useDispatch } from '@/store/hooks';
import { styled } from '@/theme/styled';
import { CloseRailcards } from '../CloseRailcards';
import { setSelectedRailcardToOrder } from '../digitalRailcardsSlice';
import { RailcardBand } from '../RailcardBand';
import type { DRCToBuy } from '../railcardRecords';
import { useDRCFromAPI } from '../useDRCFromAPI';
import { DiscountCode } from './DiscountCode';
import { applyDiscounts } from './discounts';
import { RailcardOrderingItem } from './RailcardOrderingItem';
import { RailcardQuestions } from './RailcardQuestions';
import { hasAnswers, type RailcardAnswers, recommendRailcards } from './recommendRailcards';
import { useDiscountCode } from './useDiscountCode';

/** The railcards on sale, with questions that lead to the right one. */
export const DRCOrdering = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const { sendDrcAddToCart } = useAnalytics();
  const { enableRailCardDiscounts } = useFeatureFlags();
  const { drcFromAPI, isLoading, isError, fetchDRC } = useDRCFromAPI();
  const [answers, setAnswers] = useState<RailcardAnswers>({});
  const { discount, ...discountCode } = useDiscountCode();
  const scroll = useRef<ScrollView>(null);
  const listPosition = useRef(0);

  const shown = useMemo(
    () =>
      applyDiscounts({ railcards: recommendRailcards(drcFromAPI, answers), discounts: discount }),
    [drcFromAPI, answers, discount],
  );
  const hasFailed = Boolean(isError) && !isLoading && drcFromAPI.length === 0;
  const isAnswered = hasAnswers(answers);

  const buy = (expiration: DRC_EXPIRATION_LENGTH, railcard: DRCToBuy) => {
    sendDrcAddToCart(ecommerceAnalytics.drcAddToCart({ railcard, expiration }));
    dispatch(setSelectedRailcardToOrder(railcard, expiration));
    navigate(Routes.DRC_FORM);
  };

  return (
    <Screen
      title={formatMessage('drc.ordering.title')}
      rightSection={<CloseRailcards onClose={openInMenu(Routes.MENU_MAIN)} />}
      refresh={fetchDRC}
      scrollRef={scroll}
      testID="DRC_ORDERING_CONTENT_SCROLL"
    >
      <RailcardBand />
      <TitleText role="heading">{formatMessage('drc.ordering.subTitle')}</TitleText>
      <BodyText>
        {formatMessage('drc.ordering.content1')}
        <Link
          role="link"
          onPress={() => scroll.current?.scrollTo({ y: listPosition.current, animated: true })}
        >
          {formatMessage('drc.ordering.markedText')}
        </Link>
        {formatMessage('drc.ordering.subTitl2')}
      </BodyText>
      <RailcardQuestions
        answers={answers}
        onAnswer={(answer) => setAnswers((before) => ({ ...before, ...answer }))}
      />
      {!enableRailCardDiscounts && <DiscountCode {...discountCode} />}
      <ListTitle
        role="heading"
        onLayout={({ nativeEvent }) => {
          listPosition.current = nativeEvent.layout.y || listPosition.current;
        }}
      >
        {formatMessage(
          isAnswered ? 'drc.ordering.recommendedRailcards' : 'drc.ordering.digitalRailcards',
        )}
      </ListTitle>
      {isLoading && <LoadingIndicator />}
      {hasFailed && (
        <>
          <BodyText role="alert">{formatMessage('errorScreen.defaultMessage')}</BodyText>
          <SecondaryButton onPress={fetchDRC}>{formatMessage('drc.main.tryAgain')}</SecondaryButton>
        </>
      )}
      {shown.map((railcard) => (
        <RailcardOrderingItem
          key={`railcard-${railcard.railcardCode}`}
          railcard={railcard}
          ageOptionSelected={answers.age}
          onRailcardOptionPress={buy}
        />
      ))}
      {shown.length === 0 && !isLoading && !hasFailed && (
        <>
          <BodyText>{formatMessage('drc.ordering.noResults')}</BodyText>
          {drcFromAPI
            .filter(({ railcardCode }) => railcardCode === DRC_TYPE['2TR'])
            .map((railcard) => (
              <RailcardOrderingItem
                key={railcard.id}
                railcard={railcard}
                onRailcardOptionPress={buy}
              />
            ))}
        </>
      )}
      {isAnswered && (
        <TransparentButton testID="ORDERING_SHOW_ALL_OPTIONS" onPress={() => setAnswers({})}>
          {formatMessage('drc.ordering.showAllOptions')}
        </TransparentButton>
      )}
      <SmallText>{formatMessage('drc.ordering.footerText')}</SmallText>
    </Screen>
  );
};

const Link = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));

const ListTitle = styled(BoldText)(({ theme }) => ({ fontSize: theme.fontSizes.md2 }));
