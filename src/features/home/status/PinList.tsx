import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { BaseText } from '@/components/text/BaseText';
import { Pin, PinFilled } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface PinListProps {
  readonly title: string;
  readonly srTitle: string;
  readonly srGoBack: string;
  readonly goBack: () => void;
  readonly children: ReactNode;
}

/** The screen on which the customer chooses what a widget shows. */
export const PinList = ({ title, srTitle, srGoBack, goBack, children }: PinListProps) => {
  const header = useRef<View>(null);
  useOnLoadFocus(header);
  return (
    <DefaultSafeAreaView edges={['top', 'left', 'right']}>
      <NavigationHeader
        title={title}
        titleSRLabel={srTitle}
        goBackSRLabel={srGoBack}
        onGoBackPressed={goBack}
        focusRef={header}
      />
      <Content>{children}</Content>
    </DefaultSafeAreaView>
  );
};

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

const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { gap: theme.margins.sm, padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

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
