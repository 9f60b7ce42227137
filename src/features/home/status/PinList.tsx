import type { ReactNode } from 'react';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { Pin, PinFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface PinListProps {
  readonly title: string;
  readonly srTitle: string;
  readonly srGoBack: string;
  readonly children: ReactNode;
}

/** The screen on which the customer chooses what a widget shows. */
export const PinList = ({ title, srTitle, srGoBack, children }: PinListProps) => (
  <Screen title={title} titleSRLabel={srTitle} goBackSRLabel={srGoBack} gap="sm">
    {children}
  </Screen>
);

interface PinRowProps {
  readonly mark: ReactNode;
  readonly name: string;
  readonly isPinned: boolean;
  readonly label: string;
  readonly onPress: () => void;
}

export const PinRow = ({ mark, name, isPinned, label, onPress }: PinRowProps) => {
  const { icon } = useTheme().semantic;
  return (
    <Row role="button" aria-label={label} onPress={onPress}>
      {mark}
      <Name $isPinned={isPinned}>{name}</Name>
      {isPinned ? (
        <PinFilled width={30} height={30} color={icon.primary} />
      ) : (
        <Pin width={30} height={30} color={icon.secondary} />
      )}
    </Row>
  );
};

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.margins.sm,
  minHeight: 50,
  paddingRight: theme.paddings.sm,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: theme.semantic.background.component,
  overflow: 'hidden',
}));

const Name = styled(BaseText)<{ $isPinned: boolean }>(({ theme, $isPinned }) => ({
  flex: 1,
  color: $isPinned ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: 16,
}));
