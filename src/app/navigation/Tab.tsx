import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { TabDescriptor } from './tabs';
import { useTabPress } from './useTabPress';

export type TabProps = {
  route: TabDescriptor;
  active: boolean;
  navigation: BottomTabBarProps['navigation'];
  /** The tab last pressed. */
  prevRoute: string;
  setPrevRoute: (route: string) => void;
  tabCount: number;
  /** From 1. */
  tabIndex: number;
};

export const Tab = (props: TabProps) => {
  const { route, active, tabCount, tabIndex } = props;
  const formatMessage = useFormatMessage();
  const { bottomNavigation, semantic } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const press = useTabPress(props);

  const Icon = route.navIcon[active ? 'active' : 'default'];
  const color = active ? semantic.icon.primary : semantic.icon.secondary;
  const { iconSize } = bottomNavigation;

  return (
    <Item
      role="menuitem"
      aria-label={formatMessage('bottomNavigation.sr.tab', {
        tabLabel: formatMessage(`bottomNavigation.sr.${route.key}`),
        tabIndex,
        tabCount,
        active,
      })}
      onPress={press}
      onLongPress={press}
    >
      <Column $inset={bottom}>
        {active && <Marker />}
        <IconArea>
          <Icon color={color} fill={color} width={iconSize} height={iconSize} />
        </IconArea>
        <Label $active={active} allowFontScaling={false}>
          {formatMessage(`bottomNavigation.${route.key}`)}
        </Label>
      </Column>
    </Item>
  );
};

const Item = styled.Pressable({ flex: 1 });

const Column = styled.View<{ $inset: number }>(({ theme, $inset }) => {
  const { iconSectionSize, labelSectionSize } = theme.bottomNavigation;
  return {
    height: iconSectionSize + labelSectionSize + ($inset ? $inset * 0.5 : 3),
    paddingBottom: $inset,
  };
});

const Marker = styled.View(({ theme }) => ({
  position: 'absolute',
  top: -2,
  left: 10,
  right: 10,
  height: 3,
  borderRadius: theme.radius.sm,
  backgroundColor: theme.semantic.icon.primary,
}));

const IconArea = styled.View(({ theme }) => ({
  top: 3,
  alignItems: 'center',
  justifyContent: 'center',
  height: theme.bottomNavigation.iconSectionSize,
}));

const Label = styled(BaseText)<{ $active: boolean }>(({ theme, $active }) => ({
  height: theme.bottomNavigation.labelSectionSize,
  // On a narrow phone the long labels need a little of their short neighbours' room.
  marginHorizontal: -8,
  color: $active ? theme.semantic.text.primary : theme.semantic.text.secondary,
  fontSize: theme.bottomNavigation.labelFontSize,
  fontWeight: $active ? '500' : undefined,
  textAlign: 'center',
}));
