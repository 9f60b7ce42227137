import { ModalPage } from '@/components/modals/ModalPage';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

/** Covers the claims while they are sent: nothing can be changed or left until that has ended. */
export const SubmittingCover = ({ isVisible }: { isVisible: boolean }) => {
  const text = useFormatMessage()('drClaim.claimDetails.submitting');
  return (
    <ModalPage isVisible={isVisible} label={text} showDuration={0} hideDuration={0}>
      <Middle>
        <ScreenLoading fixedHeight />
        <Text role="status">{text}</Text>
      </Middle>
    </ModalPage>
  );
};

const Middle = styled.View(({ theme }) => ({
  flex: 1,
  justifyContent: 'center',
  padding: theme.paddings.lg,
}));

const Text = styled(BodyText)({ textAlign: 'center' });
