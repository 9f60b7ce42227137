/*
 * Draws a previous and a next button that hand the neighbouring page's index to onNavigate. It
 * keeps no state: the parent passes in the place and the total, and does the moving. At either end
 * the button that would lead out of range is still drawn, but disabled and hidden from the screen
 * reader.
 */
import { Pressable } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface ETicketA11yNavigationProps {
  currentIndex: number;
  totalTickets: number;
  onNavigate: (index: number) => void;
}

/** In place of swiping, which a screen reader uses for itself. */
export const ETicketA11yNavigation = ({
  currentIndex,
  totalTickets,
  onNavigate,
}: ETicketA11yNavigationProps) => {
  const formatMessage = useFormatMessage();
  const buttons = [
    { id: 'previous', index: currentIndex - 1 },
    { id: 'next', index: currentIndex + 1 },
  ] as const;
  return (
    <Row>
      {buttons.map(({ id, index }) => {
        // With 3 tickets at index 0, previous gives -1 and is disabled while next gives 1; at
        // index 2, next gives 3, which equals the total, and is disabled.
        const isDisabled = index < 0 || index >= totalTickets;
        return (
          <Button
            key={id}
            role="button"
            accessible={!isDisabled}
            aria-hidden={isDisabled}
            aria-label={formatMessage(`tickets.eticket.sr.${id}`)}
            disabled={isDisabled}
            $isDisabled={isDisabled}
            onPress={() => onNavigate(index)}
          >
            <Label $isDisabled={isDisabled}>
              {formatMessage(`tickets.eticket.sr.${id}.button`)}
            </Label>
          </Button>
        );
      })}
    </Row>
  );
};

/**
 * Puts the buttons at opposite edges, which relies on both being drawn even when one is disabled.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  paddingVertical: theme.paddings.sm,
}));

const Button = styled(Pressable)<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  minWidth: 100,
  alignItems: 'center',
  padding: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  opacity: $isDisabled ? 0.7 : 1,
  backgroundColor: theme.semantic.background[$isDisabled ? 'disabled' : 'primary'],
}));

const Label = styled(BaseText)<{ $isDisabled: boolean }>(({ theme, $isDisabled }) => ({
  color: theme.semantic.text[$isDisabled ? 'disabled' : 'white'],
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
