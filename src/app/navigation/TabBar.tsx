import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAndroid } from '@/platform/system';
import { styled } from '@/theme/styled';
import { Tab } from './Tab';
import type { TabDescriptor } from './tabs';

type TabBarProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  routesArray: readonly TabDescriptor[];
};

/** Android's keyboard pushes the bar up, where it would only take room. */
const useIsShown = () => {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    if (!isAndroid()) {
      return;
    }
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(false)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(true)),
    ];
    return () => {
      for (const subscription of subscriptions) {
        subscription.remove();
      }
    };
  }, []);
  return isShown;
};

export const TabBar = ({ routesArray, state, navigation }: TabBarProps) => {
  const [prevRoute, setPrevRoute] = useState('');
  if (!useIsShown()) {
    return null;
  }
  return (
    <Bar role="menu">
      {routesArray.map((route, index) => (
        <Tab
          key={route.key}
          route={route}
          active={state.index === index}
          navigation={navigation}
          prevRoute={prevRoute}
          setPrevRoute={setPrevRoute}
          tabCount={routesArray.length}
          tabIndex={index + 1}
        />
      ))}
    </Bar>
  );
};

const Bar = styled.View(({ theme }) => ({
  // The outer labels may reach past the edge.
  overflow: 'hidden',
  flexDirection: 'row',
  backgroundColor: theme.semantic.background.app,
  borderTopWidth: 1,
  borderTopColor: theme.semantic.border.primary,
}));
