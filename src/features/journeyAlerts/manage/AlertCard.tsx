import type { ReactNode } from 'react';
import { Card } from '@/components/layout/Card';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { AlertStations, type AlertStationsProps } from './AlertStations';

interface AlertCardProps extends AlertStationsProps {
  srLabel: string;
  isOpen: boolean;
  onToggle: () => void;
  /** Shown while the card is open. */
  children: ReactNode;
}

/** An alert by its stations; a press opens and closes the rest. */
export const AlertCard = ({ srLabel, isOpen, onToggle, children, ...journey }: AlertCardProps) => {
  const { icon } = useTheme().semantic;
  return (
    <Card>
      <Header role="button" aria-expanded={isOpen} aria-label={srLabel} onPress={onToggle}>
        <AlertStations {...journey} />
        <Turned $isUp={isOpen}>
          <Caret width={24} height={24} color={icon.secondary} />
        </Turned>
      </Header>
      {isOpen && children}
    </Card>
  );
};

const Header = styled.Pressable({ flexDirection: 'row', alignItems: 'center' });

const Turned = styled.View<{ $isUp: boolean }>(({ $isUp }) => ({
  transform: [{ rotate: $isUp ? '-90deg' : '90deg' }],
}));
