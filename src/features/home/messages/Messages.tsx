import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BannerComponent } from '@/components/status/BannerComponent';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useGoBack } from '@/services/useGoBack';
import { styled } from '@/theme/styled';
import { FeedNote } from '../status/FeedNote';
import { BannerItem } from './BannerItem';
import { useBannerMessages } from './useBannerMessages';

/** All messages, also those that are hidden on Home. */
export const Messages = () => {
  const formatMessage = useFormatMessage();
  const { data, loading } = useBannerMessages();
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  const goBack = useGoBack();

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']} onAccessibilityEscape={goBack}>
      <NavigationHeader
        title={formatMessage('messagesScreen.title')}
        titleSRLabel={formatMessage('messagesScreen.sr.title')}
        goBackSRLabel={formatMessage('messagesScreen.sr.goBack')}
        onGoBackPressed={goBack}
        focusRef={header}
      />
      <Content>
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
      </Content>
    </DefaultSafeAreaView>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.sm, padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });
