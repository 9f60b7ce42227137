import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { styled } from '@/theme/styled';
import type { TrainPosition } from '../detection/useTrains';
import { GeneralText } from '../trainTexts';

interface DeveloperPanelProps {
  position: TrainPosition | null;
  onSetCoordinates: () => void;
}

/** Shows the position of the search, and searches on a known railway instead. */
export const DeveloperPanel = ({ position, onSetCoordinates }: DeveloperPanelProps) => {
  const [latitude, longitude] = [`Latitude ${position?.lat}`, `Longtitude ${position?.lon}`];
  const choose = 'Set coordinates';
  return (
    <Panel>
      <GeneralText>{latitude}</GeneralText>
      <GeneralText>{longitude}</GeneralText>
      <PrimaryButton onPress={onSetCoordinates}>{choose}</PrimaryButton>
    </Panel>
  );
};

const Panel = styled.View(({ theme }) => ({
  rowGap: theme.margins.sm,
  padding: theme.paddings.md,
}));
