import { Screen } from '@/components/layout/Screen';
import { SecondaryText, TitleText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { CloseButton } from '@/features/account/CloseButton';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { TickCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface ApplicationSentProps {
  /** The card's message ids. */
  texts: 'jamCardScreen.result' | 'sunflowerCardScreen.result' | 'prioritySeatCardScreen.complete';
  /** For the cross, and for every other way out. */
  onClose: () => void;
}

/** The last screen of an application. */
export const ApplicationSent = ({ texts, onClose }: ApplicationSentProps) => {
  const formatMessage = useFormatMessage();
  const { appDisplayName } = useConfig();
  const { positive } = useTheme().semantic.icon;
  return (
    <Screen
      isText
      title={formatMessage(`${texts}.title`, { brand: appDisplayName })}
      titleSRLabel={formatMessage(`${texts}.sr.title`)}
      hideBackButton
      onGoBack={onClose}
      rightSection={<CloseButton label={formatMessage(`${texts}.sr.close`)} onPress={onClose} />}
    >
      <Sign>
        <TickCircle width={58} height={58} color={positive} />
      </Sign>
      <Outcome role="heading">{formatMessage(`${texts}.heading.1`)}</Outcome>
      <TitleText role="heading">{formatMessage(`${texts}.heading.2`)}</TitleText>
      <SecondaryText>{formatMessage(`${texts}.text.2`)}</SecondaryText>
    </Screen>
  );
};

const Sign = styled.View({ alignSelf: 'center', marginTop: 60 });

const Outcome = styled(TitleText)({ textAlign: 'center' });
