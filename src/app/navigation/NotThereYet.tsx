import { useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useGoBack } from '@/services/useGoBack';
import { styled } from '@/theme/styled';
import { getReadableTitle } from './readableTitle';

const goHome = () => navigate(Routes.HOME, { screen: Routes.HOME_MAIN });

/** The screen that was asked for, where a whole flow is still to be built. */
const getInnermost = (params?: object): string | undefined =>
  params && 'screen' in params && typeof params.screen === 'string'
    ? (getInnermost('params' in params ? (params.params as object) : undefined) ?? params.screen)
    : undefined;

/** Stands in for every screen that is still to be built. */
export const NotThereYet = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  const isFirstOfStack = navigation.getState()?.index === 0;
  const goBack = useGoBack();

  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <NavigationHeader
        focusRef={header}
        title={getReadableTitle(getInnermost(params) ?? name)}
        hideBackButton={isFirstOfStack}
        onGoBackPressed={isFirstOfStack ? undefined : goBack}
      />
      <Content>
        <Text>{formatMessage('notThereYet.text')}</Text>
        <SecondaryButton fullWidth onPress={goHome}>
          {formatMessage('notThereYet.homeButton')}
        </SecondaryButton>
      </Content>
    </DefaultSafeAreaView>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.lg, padding: theme.paddings.md },
}))({ flex: 1 });

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
