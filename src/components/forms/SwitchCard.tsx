import type { ComponentType, ReactNode } from 'react';
import { Switch } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface SwitchCardProps {
  Icon: ComponentType<{ width: number; height: number; color: string }>;
  title: string;
  /** Shown before the switch. */
  note?: string;
  /** Replaces the title for screen readers. */
  accessibilityLabel?: string;
  isOn: boolean;
  onToggle: () => void;
  children?: ReactNode;
}

/** Something that can be asked for, with the choices that belong to it. */
export const SwitchCard = ({
  Icon,
  title,
  note,
  accessibilityLabel = title,
  isOn,
  onToggle,
  children,
}: SwitchCardProps) => (
  <Panel>
    <Row>
      {/* For fingers and mice; everybody else uses the switch. */}
      <Texts accessible={false} focusable={false} hitSlop={16} onPress={onToggle}>
        <Icon width={24} height={24} color={useTheme().semantic.icon.secondary} />
        <Title>{title}</Title>
        {note ? <SecondaryText>{note}</SecondaryText> : null}
      </Texts>
      <SmallSwitch value={isOn} onValueChange={onToggle} aria-label={accessibilityLabel} />
    </Row>
    {children}
  </Panel>
);

const Panel = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.sm2,
  padding: paddings.md,
  borderWidth: 2,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Texts = styled.Pressable(({ theme }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Title = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
}));

const SmallSwitch = styled(Switch)({ transform: [{ scale: 0.7 }] });
