import { ChoiceTiles } from '@/components/forms/ChoiceTile';
import { Shine } from '@/components/status/Shine';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

const tiles = Array.from({ length: 7 }, (_, place) => place);

/** Stands in for the places of a station while they load. */
export const LoadingPlaceholder = () => (
  <Room accessible role="progressbar" aria-label={useFormatMessage()('general.loading.sr')}>
    {tiles.map((place) => (
      <Tile key={place} />
    ))}
    <Shine />
  </Room>
);

const Room = styled(ChoiceTiles)({ overflow: 'hidden' });

const Tile = styled.View(({ theme }) => ({
  width: '31%',
  height: 105,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.picker.primary,
}));
