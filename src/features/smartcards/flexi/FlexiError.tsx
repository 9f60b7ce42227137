import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

export const FlexiError = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NativeStackNavigationProp<TicketsParameters>>();
  const { semantic } = useTheme();

  const title = formatMessage('ticketsScreen.flexiError.title');
  const handleTryAgain = () => navigation.navigate(Routes.TICKETS_MAIN, undefined, { pop: true });

  return (
    <Screen
      titleSRLabel={title}
      onGoBack={handleTryAgain}
      rightSection={
        <TransparentButton onPress={() => navigation.navigate(Routes.PART_11_HELP)}>
          {formatMessage('ticketsScreen.help')}
        </TransparentButton>
      }
    >
      <WarningIcon width={48} height={48} color={semantic.icon.notice} />
      <Title>{title}</Title>
      <Instructions>{formatMessage('ticketsScreen.flexiError.instructions')}</Instructions>
      <PrimaryButton onPress={handleTryAgain}>
        {formatMessage('ticketsScreen.flexiError.button')}
      </PrimaryButton>
    </Screen>
  );
};

const WarningIcon = styled(Warning)({ alignSelf: 'center' });

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const Instructions = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'justify',
}));
