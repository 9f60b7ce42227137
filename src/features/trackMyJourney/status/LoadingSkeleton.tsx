import { Shine } from '@/components/status/Shine';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

/** Stands in for a list of trains or stops. */
export const LoadingSkeleton = ({ numberOfItems = 1 }: { numberOfItems?: number }) => (
  <Box accessible role="progressbar" aria-label={useFormatMessage()('general.loading.sr')}>
    {Array.from({ length: numberOfItems }, (_, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
      <Item key={place}>
        <Bar $width="100%" />
        <Bar $width="80%" />
        <Bar $width="80%" />
      </Item>
    ))}
    <Shine />
  </Box>
);

const Box = styled.View(({ theme }) => ({
  rowGap: theme.margins.lg,
  padding: theme.paddings.md,
  overflow: 'hidden',
}));

const Item = styled.View(({ theme }) => ({ rowGap: theme.margins.sm }));

const Bar = styled.View<{ $width: `${number}%` }>(({ theme, $width }) => ({
  width: $width,
  height: 18,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.picker.primary,
}));
