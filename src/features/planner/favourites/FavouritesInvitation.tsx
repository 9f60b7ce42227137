import { useNavigation, useRoute } from '@react-navigation/native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

/** Shown while there are no favourite tickets; explains how to add some. */
export const FavouritesInvitation = ({ isGuest }: { isGuest: boolean }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { params } = useRoute();

  const logIn = () =>
    navigation.navigate(Routes.AUTH_NAVIGATION, {
      screen: Routes.LOGIN,
      params: { redirectData: [Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER, params }] },
    });

  return (
    <Place>
      <Title>
        {formatMessage(
          isGuest ? 'planScreen.favourites.loginToAdd' : 'planScreen.favourites.noFavourites',
        )}
      </Title>
      {isGuest && (
        <PrimaryButton onPress={logIn}>
          {formatMessage('planScreen.favourites.loginButton')}
        </PrimaryButton>
      )}
      <Hint>{formatMessage('planScreen.favourites.hint')}</Hint>
    </Place>
  );
};

const Place = styled.View(({ theme }) => ({ gap: theme.margins.md, padding: theme.paddings.md }));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md2,
  fontWeight: 600,
  textAlign: 'center',
}));

const Hint = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
