import { useRef } from 'react';
import type { View } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { focusScreenReader } from '@/platform/screenReader';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface MoveButtonsProps {
  readonly label: MessageId;
  readonly isFirst: boolean;
  readonly isLast: boolean;
  /** By -1 or 1. */
  readonly onMove: (by: number) => void;
}

/** Change the order without dragging. */
export const MoveButtons = ({ label, isFirst, isLast, onMove }: MoveButtonsProps) => {
  const formatMessage = useFormatMessage();
  const widgetName = formatMessage(label);
  return (
    <>
      <MoveButton
        label={formatMessage('configureHomeScreen.sr.moveUp', { widgetName })}
        rotation="-90deg"
        isOff={isFirst}
        onPress={() => onMove(-1)}
      />
      <MoveButton
        label={formatMessage('configureHomeScreen.sr.moveDown', { widgetName })}
        rotation="90deg"
        isOff={isLast}
        onPress={() => onMove(1)}
      />
    </>
  );
};

interface MoveButtonProps {
  readonly label: string;
  readonly rotation: string;
  readonly isOff: boolean;
  readonly onPress: () => void;
}

const MoveButton = ({ label, rotation, isOff, onPress }: MoveButtonProps) => {
  const button = useRef<View>(null);
  const press = () => {
    if (isOff) {
      return;
    }
    onPress();
    // A browser drops the focus of what moves.
    setTimeout(() => button.current && focusScreenReader(button.current));
  };
  return (
    <Button
      ref={button}
      role="button"
      aria-label={label}
      aria-disabled={isOff}
      $isOff={isOff}
      onPress={press}
    >
      <Turned $rotation={rotation}>
        <Caret width={22} height={22} />
      </Turned>
    </Button>
  );
};

const Button = styled.Pressable<{ $isOff: boolean }>(({ $isOff }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: 40,
  minHeight: 44,
  opacity: $isOff ? 0.3 : 1,
}));

const Turned = styled.View<{ $rotation: string }>(({ $rotation }) => ({
  transform: [{ rotate: $rotation }],
}));
