import { Screen } from '@/components/layout/Screen';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FeedNote } from '../status/FeedNote';
import { BannerItem } from './BannerItem';
import { useBannerMessages } from './useBannerMessages';

/** All messages, also those that are hidden on Home. */
export const Messages = () => {
  const formatMessage = useFormatMessage();
  const { data, loading } = useBannerMessages();

  return (
    <Screen
      title={formatMessage('messagesScreen.title')}
      titleSRLabel={formatMessage('messagesScreen.sr.title')}
      goBackSRLabel={formatMessage('messagesScreen.sr.goBack')}
      gap="sm"
    >
      <FeedNote loading={loading} isHeld={data !== undefined} />
      {data?.map((banner) => (
        <BannerItem key={banner.id} banner={banner} />
      ))}
      {data?.length === 0 && (
        <BannerComponent
          state={BannerState.SUCCESS}
          title={formatMessage('messagesScreen.goodService')}
        />
      )}
    </Screen>
  );
};
