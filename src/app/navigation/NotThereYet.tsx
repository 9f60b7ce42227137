import { useNavigation, useRoute } from '@react-navigation/native';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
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
  const isFirstOfStack = navigation.getState()?.index === 0;

  return (
    <Screen title={getReadableTitle(getInnermost(params) ?? name)} hideBackButton={isFirstOfStack}>
      <Text>{formatMessage('notThereYet.text')}</Text>
      <SecondaryButton fullWidth onPress={goHome}>
        {formatMessage('notThereYet.homeButton')}
      </SecondaryButton>
    </Screen>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
