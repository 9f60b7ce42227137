import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useConfig } from '@/config/Config';
import { navigateToDRClaim } from '@/features/delayRepay/wizard/useDelayRepayClaimNavigation';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';

/** The way into a claim for a delay. */
export const ClaimCompensation = () => {
  const formatMessage = useFormatMessage();
  const { enableNativeDR, ocdrClaimUrl } = useConfig();
  const label = formatMessage('ticketsScreen.product.delayRepay');
  return (
    <Block>
      <Text>{formatMessage('ticketsScreen.product.delayedInfo')}</Text>
      {enableNativeDR ? (
        <PrimaryButton onPress={navigateToDRClaim}>{label}</PrimaryButton>
      ) : (
        <ActionModal
          accessibilityLabel={label}
          accessibilityHintUrl={ocdrClaimUrl}
          onAgree={() => openUrl(ocdrClaimUrl)}
        >
          <PrimaryButton>{label}</PrimaryButton>
        </ActionModal>
      )}
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  textAlign: 'center',
}));
