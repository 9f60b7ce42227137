import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { Pressable } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { OverflowMenu } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface WidgetCardProps extends Pick<ViewProps, 'onLayout'> {
  readonly title: string;
  /** What a screen reader says in place of the title. */
  readonly srTitle?: string;
  readonly titleTestId?: string;
  /** At the end of the title's row. */
  readonly end?: ReactNode;
  /** Whether a line parts the title from what is below. */
  readonly isDivided?: boolean;
  readonly testId?: string;
  readonly children?: ReactNode;
}

/** The frame and the title that the widgets have in common. */
export const WidgetCard = ({
  title,
  srTitle = title,
  titleTestId,
  end,
  isDivided = true,
  testId,
  onLayout,
  children,
}: WidgetCardProps) => (
  <Card testID={testId} onLayout={onLayout}>
    <Header $isDivided={isDivided}>
      <Title role="heading" aria-label={srTitle} testID={titleTestId}>
        {title}
      </Title>
      {end}
    </Header>
    {children}
  </Card>
);

interface ConfigureLinkProps {
  readonly label: string;
  readonly onPress: () => void;
}

/** Leads from a widget to the choice of what it shows. */
export const ConfigureLink = ({ label, onPress }: ConfigureLinkProps) => (
  <Pressable role="link" aria-label={label} hitSlop={15} onPress={onPress}>
    <OverflowMenu width={20} height={20} />
  </Pressable>
);

export const Card = styled.View(({ theme }) => ({
  rowGap: theme.margins.sm,
  padding: theme.paddings.sm2,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Header = styled.View<{ $isDivided: boolean }>(({ theme, $isDivided }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: theme.margins.sm,
  paddingBottom: $isDivided ? theme.paddings.sm : 0,
  borderBottomWidth: $isDivided ? 1 : 0,
  borderColor: theme.semantic.line.primary,
}));

const Title = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.primary,
  fontSize: 24,
}));
