import { CaretButton } from '@/components/buttons/CaretButton';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { styled } from '@/theme/styled';
import { TicketsHeader } from './TicketsHeader';

/** Stands in the place of the wallet until the customer has signed in. */
export const Guest = () => {
  const formatMessage = useFormatMessage();
  return (
    <DefaultSafeAreaView edges={['top']}>
      <TicketsHeader />
      <Content>
        <Information>
          <Text>{formatMessage('ticketsScreen.guest.description')}</Text>
        </Information>
        <CaretButton
          variant={CaretButtonVariants.PRIMARY}
          isCentered
          caretIconVisible={false}
          label={formatMessage('screens.login.loginButton.title')}
          aria-label={formatMessage('screens.login.loginButton.title.sr')}
          onPress={() => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN })}
        />
        <CaretButton
          isCentered
          caretIconVisible={false}
          label={formatMessage('screens.login.registerButton.title')}
          onPress={() =>
            navigate(Routes.AUTH_NAVIGATION, { screen: Routes.REGISTER_STEP_1, initial: true })
          }
        />
      </Content>
    </DefaultSafeAreaView>
  );
};

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.md, padding: theme.paddings.md },
}))({ flex: 1 });

const Information = styled.View(({ theme }) => ({
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.banner.info,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
