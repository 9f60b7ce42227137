import { ColorSchemas } from '@/config/appearance';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openOneClickDelayRepay } from '@/services/openOneClickDelayRepay';
import { useSession } from '@/services/session/useSession';
import { Caret } from '@/theme/icons/controls';
import { OcdrClaimLight, OcdrHistoryDark } from '@/theme/icons/delayRepay';
import { Gift } from '@/theme/icons/payment';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { SummaryLine, SummaryText } from '../summary/summaryElements';
import { Frame, IconRow, Section } from './confirmationElements';

export const RewardEarn = () => {
  const formatMessage = useFormatMessage();
  const { primary } = useTheme().semantic.icon;
  return (
    <Frame>
      <Section>
        <IconRow
          icon={<Gift width={24} height={24} color={primary} />}
          title={formatMessage('planScreen.paymentConfirmation.promo.title')}
        />
      </Section>
      <SummaryLine />
      <Section>
        <SummaryText>{formatMessage('planScreen.paymentConfirmation.promo.info')}</SummaryText>
      </Section>
    </Frame>
  );
};

/** Leads to One Click Delay Repay, or to its sign-up. */
export const OCDRItem = () => {
  const formatMessage = useFormatMessage();
  const { autoDrOptedIn } = useSession();
  const { colorSchema, semantic } = useTheme();
  const texts = autoDrOptedIn
    ? 'planScreen.paymentConfirmation.ocdrRegistered'
    : 'planScreen.paymentConfirmation.ocdrRegister';
  const Icon = colorSchema === ColorSchemas.LIGHT ? OcdrClaimLight : OcdrHistoryDark;
  return (
    <Offer>
      <SummaryText>{formatMessage(`${texts}.title`)}</SummaryText>
      <Link role="button" onPress={openOneClickDelayRepay}>
        <Icon width={30} height={30} />
        <LinkText $isStrong>{formatMessage(`${texts}.buttonTitle`)}</LinkText>
        <Caret width={18} height={18} color={semantic.icon.secondary} />
      </Link>
    </Offer>
  );
};

const Offer = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const Link = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  width: '100%',
  minHeight: 54,
  paddingHorizontal: theme.paddings.sm2,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const LinkText = styled(SummaryText)({ flex: 1 });
