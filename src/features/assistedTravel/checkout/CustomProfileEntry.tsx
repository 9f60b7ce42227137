import { Badge } from '@/components/layout/Badge';
import { BaseText } from '@/components/text/BaseText';
import { SmallText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { useSelector } from '@/store/hooks';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Message, MessageType } from './Message';
import { getCustomA11yProfile, getHasUserTriedToProceed } from './passengerAssistSlice';

/** Leads to the questions about the needs for this order alone. */
export const CustomProfileEntry = () => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const profile = useSelector(getCustomA11yProfile);
  const hasUserTriedToProceed = useSelector(getHasUserTriedToProceed);

  const title = profile
    ? `${profile.firstNames} ${profile.surname}`
    : formatMessage('passengerAssist.profile.customProfile.title');
  const state = formatMessage(
    `passengerAssist.profile.customProfile.subtitle.${profile ? 'complete' : 'incomplete'}`,
  );

  const openQuestions = () =>
    navigate(Routes.PROFILE_CREATION_NAVIGATION, {
      screen: Routes.CREATE_A11Y_PROFILE_CUSTOMER_DETAILS,
      params: {
        a11yProfile: profile ?? {},
        heading: formatMessage('passengerAssist.profile.customProfile.heading'),
        isCustomProfile: true,
      },
    });

  return (
    <>
      <Row role="button" aria-label={`${title}, ${state}`} onPress={openQuestions}>
        <Texts>
          <Title>{title}</Title>
          {profile && <SmallText>{state}</SmallText>}
          {!profile && !hasUserTriedToProceed && (
            <LeftBadge variant="notice" label={state} fontSize={12} />
          )}
        </Texts>
        <Caret width={18} height={18} color={icon.secondary} />
      </Row>
      {!profile && hasUserTriedToProceed && (
        <Message
          type={MessageType.WARNING}
          message={formatMessage('passengerAssist.profile.errors.completeCustomProfile')}
          topMargin
          bottomMargin={false}
        />
      )}
    </>
  );
};

const Row = styled.Pressable(({ theme: { semantic, margins, paddings } }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: margins.sm,
  padding: paddings.sm2,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.s,
}));

const Texts = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));

const LeftBadge = styled(Badge)({ alignSelf: 'flex-start' });
