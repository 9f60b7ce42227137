import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { RefreshControl, type View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface AlertsPageProps {
  title: string;
  /** What a screen reader says in place of the title. */
  srTitle?: string;
  /** Reads the page's data again when the customer pulls it down. */
  refresh?: () => Promise<unknown>;
  children: ReactNode;
}

/** The frame of the screens about alerts that are not forms. */
export const AlertsPage = ({ title, srTitle, refresh, children }: AlertsPageProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const header = useRef<View>(null);
  useOnLoadFocus(header);

  const pull = async () => {
    setIsRefreshing(true);
    await refresh?.();
    setIsRefreshing(false);
  };
  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader
        focusRef={header}
        title={title}
        titleSRLabel={srTitle ?? formatMessage('journeyAlerts.sr.title')}
        goBackSRLabel={formatMessage('journeyAlerts.sr.goBack')}
        onGoBackPressed={navigation.goBack}
      />
      <Page
        refreshControl={refresh && <RefreshControl refreshing={isRefreshing} onRefresh={pull} />}
      >
        {children}
      </Page>
    </DefaultSafeAreaView>
  );
};

const Page = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: {
    gap: theme.margins.md,
    padding: theme.paddings.md,
    paddingTop: 0,
  },
}))({ flex: 1 });
