import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { useNativeDriver } from '@/platform/animation';
import { whenIdle } from '@/platform/idle';
import { styled } from '@/theme/styled';
import { Tab, type TabProps } from './Tab';
import { TabButton } from './TabButton';

export type TabsHandle = {
  /** Does not call `tabSelect` or `onTabPressCallback`. */
  setActiveTab: (index: number) => void;
  /** Does the same as a press on the tab. */
  onTabPress: (index: number, label: string) => void;
};

type TabsProps = {
  ref?: Ref<TabsHandle>;
  children?: ReactNode;
  initialActiveTab?: number;
  /** Gets the label of each pressed tab and, when the component mounts, that of the first tab. */
  tabSelect?: (label: string) => void;
  onTabPressCallback?: (index: number, label: string) => void;
  /** The tab bar's style. */
  style?: StyleProp<ViewStyle>;
  justifyContent?: ViewStyle['justifyContent'];
  hasBorder?: boolean;
  withBackground?: boolean;
  horizontalPadding?: number;
  bodyHorizontalPadding?: number;
  tabLabelPaddingHorizontal?: number;
  tabHeaderPaddingVertical?: number;
  iconSize?: number;
};

const isTab = (child: ReactNode): child is ReactElement<TabProps> =>
  isValidElement(child) && child.type === Tab;

/**
 * A tab bar and the content of the active tab; the other tabs are not mounted:
 *
 *   <Tabs>
 *     <Tab label="General">...</Tab>
 *     <Tab label="Parking" icon={Parking}>...</Tab>
 *   </Tabs>
 */
export const Tabs = ({
  ref,
  children,
  initialActiveTab = 0,
  tabSelect,
  onTabPressCallback,
  style,
  justifyContent,
  hasBorder = true,
  withBackground = false,
  horizontalPadding = 0,
  bodyHorizontalPadding = 0,
  tabLabelPaddingHorizontal,
  tabHeaderPaddingVertical,
  iconSize = 30,
}: TabsProps) => {
  const tabs = Children.toArray(children).filter(isTab);
  const [active, setActiveTab] = useState(initialActiveTab);
  const [rowWidth, setRowWidth] = useState(0);
  const tabWidth = rowWidth / (tabs.length || 1);
  const underline = useUnderline(active * tabWidth, rowWidth > 0);

  const onTabPress = (index: number, label: string) => {
    setActiveTab(index);
    tabSelect?.(label);
    onTabPressCallback?.(index, label);
  };
  useImperativeHandle(ref, () => ({ setActiveTab, onTabPress }));

  const selectFirst = useEffectEvent(() => {
    if (tabs[0]) tabSelect?.(tabs[0].props.label);
  });
  useEffect(() => selectFirst(), []);

  const hasRoomAround = justifyContent !== undefined && justifyContent !== 'space-between';
  return (
    <>
      <Row
        accessibilityRole="tablist"
        onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
        $justifyContent={justifyContent}
        $hasBorder={hasBorder}
        $withBackground={withBackground}
        $paddingHorizontal={horizontalPadding}
        style={style}
      >
        {tabs.map(({ key, props }, index) => (
          <TabButton
            key={key}
            tab={props}
            position={index + 1}
            count={tabs.length}
            isActive={index === active}
            onPress={() => onTabPress(index, props.label)}
            iconSize={iconSize}
            labelPadding={tabLabelPaddingHorizontal}
            verticalPadding={tabHeaderPaddingVertical}
            hasRoomAround={hasRoomAround}
          />
        ))}
        <Underline
          testID="TABS_UNDERLINE"
          style={{ width: tabWidth, transform: [{ translateX: underline }] }}
        />
      </Row>
      {/* The key resets the state of the content, even if the next tab has the same components. */}
      <Body key={active} $paddingHorizontal={bodyHorizontalPadding}>
        {tabs[active]?.props.children}
      </Body>
    </>
  );
};

/** Moves the underline to the active tab, once the app has finished handling the press. */
const useUnderline = (position: number, isMeasured: boolean) => {
  const [underline] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isMeasured) return;
    const movement = Animated.timing(underline, {
      toValue: position,
      duration: 150,
      easing: Easing.ease,
      useNativeDriver,
    });
    let isLatest = true;
    whenIdle(() => {
      if (isLatest) movement.start();
    });
    return () => {
      isLatest = false;
      movement.stop();
    };
  }, [underline, position, isMeasured]);

  return underline;
};

const Row = styled.View<{
  $justifyContent?: ViewStyle['justifyContent'];
  $hasBorder: boolean;
  $withBackground: boolean;
  $paddingHorizontal: number;
}>(({ theme, $justifyContent, $hasBorder, $withBackground, $paddingHorizontal }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: $justifyContent ?? 'space-between',
  paddingHorizontal: $paddingHorizontal,
  borderBottomWidth: $hasBorder ? 1 : 0,
  borderBottomColor: theme.semantic.border.primary,
  backgroundColor: $withBackground ? theme.semantic.background.component : 'transparent',
}));

const Underline = styled(Animated.View)(({ theme }) => ({
  position: 'absolute',
  left: 0,
  bottom: -2,
  height: 3,
  borderRadius: 3,
  backgroundColor: theme.semantic.icon.primary,
}));

const Body = styled.View<{ $paddingHorizontal: number }>(({ $paddingHorizontal }) => ({
  paddingHorizontal: $paddingHorizontal,
}));
