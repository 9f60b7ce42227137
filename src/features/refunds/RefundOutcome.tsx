import type { ReactNode } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { BannerPanel } from '@/components/status/BannerPanel';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { VariantText } from '@/components/text/VariantText';
import { BannerState } from '@/config/home';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { RefundCard } from './refundElements';

export const RefundInProgress = () => (
  <RefundCard role="status">
    <Title variant="headerSmall">
      {useFormatMessage()('menuScreen.refunds.summary.inProgress').trim()}
    </Title>
    <ScreenLoading fixedHeight />
  </RefundCard>
);

interface OutcomeProps {
  onClose: () => void;
}

export const RefundSucceeded = ({ onClose }: OutcomeProps) => (
  <Outcome kind="succeed" color={useTheme().semantic.text.positive}>
    <CloseButton onClose={onClose} />
  </Outcome>
);

export const RefundFailed = ({ onClose }: OutcomeProps) => (
  <Outcome kind="failed" color={useTheme().semantic.text.notice}>
    <CloseButton onClose={onClose} />
  </Outcome>
);

/** The refund may have been accepted: the customer has to find out before asking again. */
export const RefundUnknown = ({ onClose, onCheck }: OutcomeProps & { onCheck: () => void }) => (
  <Outcome kind="unknown" color={useTheme().semantic.text.notice}>
    <PrimaryButton onPress={onCheck}>
      {useFormatMessage()('menuScreen.refund.unknown.check')}
    </PrimaryButton>
    <CloseButton onClose={onClose} />
  </Outcome>
);

const CloseButton = ({ onClose }: OutcomeProps) => (
  <SecondaryButton onPress={onClose}>
    {useFormatMessage()('menuScreen.refund.closeButton.label')}
  </SecondaryButton>
);

interface FrameProps {
  kind: 'succeed' | 'failed' | 'unknown';
  color: string;
  children: ReactNode;
}

const Outcome = ({ kind, color, children }: FrameProps) => {
  const formatMessage = useFormatMessage();
  return (
    <RefundCard>
      <Title role="alert" variant="headerSmall" color={color}>
        {formatMessage(`menuScreen.refund.${kind}.label`)}
      </Title>
      <BannerPanel
        bannerState={BannerState.INFO_TRANSPARENT}
        title={formatMessage(`menuScreen.refund.${kind}.description`)}
      />
      {children}
    </RefundCard>
  );
};

const Title = styled(VariantText)({ textAlign: 'center' });
