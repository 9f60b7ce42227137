/*
 * Covers the app with a logo, a progress bar and a title while an update is fetched. Progress
 * comes from the shared update status, and one rounded percentage sets both the width of the bar
 * and the value given to screen readers, so the two agree.
 */
import { Spacer } from '@/components/layout/Spacer';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useUpdateStatus } from '@/platform/updates';
import { Logo } from '@/theme/Logo';
import { styled } from '@/theme/styled';
import { UpdateCover } from './UpdateCover';

/** Shown from when an update is found until the app restarts with it. */
export const UpdateScreen = () => {
  const formatMessage = useFormatMessage();
  // Without a reported progress the bar is empty; undefined would make the percentage NaN.
  const { downloadProgress = 0 } = useUpdateStatus();
  // Progress is a fraction: 0.426 becomes 43 and a width of "43%".
  const percent = Math.round(downloadProgress * 100);
  return (
    <UpdateCover>
      <Logo width={240} height={50} />
      <Track
        role="progressbar"
        aria-label={formatMessage('easUpdate.title')}
        aria-valuenow={percent}
      >
        <Fill $percent={percent} />
      </Track>
      <Spacer height={20} />
      <Title role="status">{formatMessage('easUpdate.title')}</Title>
    </UpdateCover>
  );
};

const Track = styled.View(({ theme }) => ({
  ...theme.shadow,
  width: '100%',
  height: 5,
  marginTop: theme.margins.sm,
  backgroundColor: theme.semantic.background.secondary,
}));

const Fill = styled.View<{ $percent: number }>(({ theme, $percent }) => ({
  width: `${$percent}%`,
  height: '100%',
  backgroundColor: theme.semantic.background.primary,
}));

const Title = styled(BaseText)(({ theme }) => ({ color: theme.semantic.text.primary }));
