import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { WidgetCard } from '@/components/layout/WidgetCard';
import { BaseText } from '@/components/text/BaseText';
import { useIsCramped } from '@/components/text/useIsCramped';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useDispatch } from '@/store/hooks';
import { Hide } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import type { HomeNavigationProp } from '../homeParameters';
import { hideMessages } from '../messagesWidgetSlice';
import { isMessageHidden } from '../serviceMessages';
import { FeedNote } from '../status/FeedNote';
import { BannerItem } from './BannerItem';
import { useBannerMessages } from './useBannerMessages';

const MOST_SHOWN = 3;

/** The first messages that the customer has not hidden. */
export const BannersWidget = () => {
  const formatMessage = useFormatMessage();
  const dispatch = useDispatch();
  const isCramped = useIsCramped();
  const { data = [], hiddenMessages, loading } = useBannerMessages();
  const shown = data.filter(({ id }) => !isMessageHidden(id, hiddenMessages));
  // Whoever has hidden messages has probably hidden them all.
  const isExpected = loading && hiddenMessages.length === 0;
  if (shown.length === 0 && !isExpected) {
    return null;
  }
  return (
    <WidgetCard
      title={formatMessage('homeScreen.widgets.messages.title')}
      srTitle={formatMessage('homeScreen.widgets.messages.sr.title')}
      titleTestId="bannersWidgetTitle"
      isDivided={false}
      end={!loading && !isCramped && <MoreLink total={data.length} />}
    >
      {loading ? (
        <FeedNote loading isHeld={false} rows={MOST_SHOWN + 1} />
      ) : (
        <>
          {isCramped && <MoreLink total={data.length} />}
          {shown.slice(0, MOST_SHOWN).map((banner) => (
            <BannerItem key={banner.id} banner={banner} />
          ))}
          <SecondaryButton
            icon={Hide}
            aria-label={formatMessage('homeScreen.widgets.messages.sr.hideAll')}
            testId="bannersWidgetHideAllButton"
            onPress={() => dispatch(hideMessages(data))}
          >
            {formatMessage('homeScreen.widgets.messages.hideAll')}
          </SecondaryButton>
        </>
      )}
    </WidgetCard>
  );
};

const MoreLink = ({ total }: { total: number }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<HomeNavigationProp>();
  return (
    <Pressable
      role="link"
      aria-label={formatMessage('homeScreen.widgets.messages.sr.more', { total })}
      testID="bannersWidgetMoreButton"
      hitSlop={15}
      onPress={() => navigation.navigate(Routes.MESSAGES)}
    >
      <LinkText>{formatMessage('homeScreen.widgets.messages.more', { total })}</LinkText>
    </Pressable>
  );
};

const LinkText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));
