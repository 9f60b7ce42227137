/*
 * Draws grey bars in the rough shape of service rows, with a shine over them, for as long as the
 * real rows are loading. The number of items sets how many rows are imitated. With more than one,
 * empty room is also kept below the box, so that the content that follows moves less.
 */
import { Shine } from '@/components/status/Shine';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

/** Stands in for the live services of a journey while they load. */
export const LoadingSkeleton = ({ numberOfItems = 1 }: { numberOfItems?: number }) => {
  const formatMessage = useFormatMessage();
  // `accessible` makes the box one element for a screen reader, which hears a single loading
  // message instead of a set of bars. With 3 items, places 0 and 1 get a dividing line and place
  // 2, the last, does not.
  return (
    <>
      <Box accessible role="progressbar" aria-label={formatMessage('general.loading.sr')}>
        {Array.from({ length: numberOfItems }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
          <Item key={place} $isLast={place === numberOfItems - 1}>
            <BarRow>
              <Bar $width="20%" />
              <Bar $width="20%" />
            </BarRow>
            <Bar $width="100%" />
            <Bar $width="20%" />
          </Item>
        ))}
        <Shine />
      </Box>
      {numberOfItems > 1 && <Rest />}
    </>
  );
};

/**
 * The hidden overflow clips the shine to the rounded corners.
 */
const Box = styled.View(({ theme }) => ({
  padding: theme.paddings.sm,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: theme.semantic.border.secondary,
  overflow: 'hidden',
}));

/**
 * The last item drops its margin and line, since the box's own border closes the list.
 */
const Item = styled.View<{ $isLast: boolean }>(({ theme, $isLast }) => ({
  rowGap: theme.margins.sm,
  paddingBottom: theme.paddings.sm,
  marginBottom: $isLast ? 0 : theme.margins.sm,
  borderBottomWidth: $isLast ? 0 : 1,
  borderColor: theme.semantic.line.primary,
}));

const BarRow = styled.View({ flexDirection: 'row', justifyContent: 'space-between' });

const Bar = styled.View<{ $width: `${number}%` }>(({ theme, $width }) => ({
  width: $width,
  height: 12.4,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.picker.primary,
}));

/** The room that the buttons below the services will take. */
const Rest = styled.View({ height: 88 });
