import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import type { WidgetListProps } from './Home';

/** Higher up, the widget can be seen without scrolling. */
const LEAST_POSITION = 100;

/**
 * Scrolls to the widget that another screen asks for. The common journeys widget may come, or move down,
 * after that: give it the returned `ref`, and call `scrollToJourneys` after each layout.
 */
export const useScrollRequests = ({ navigation, route, scrollView, content }: WidgetListProps) => {
  const isFocused = useIsFocused();
  const { scrollToCommonJourneys = false, scrollToTMJWidget = false } = route.params ?? {};
  const journeysWidget = useRef<View>(null);

  const scrollToJourneys = () => {
    if (!scrollToCommonJourneys || !isFocused || !content.current) {
      return;
    }
    // Where a layout event puts it may be out of date: a browser sends one only for a new size.
    journeysWidget.current?.measureLayout(content.current, (_x, y) => {
      if (y > LEAST_POSITION) {
        navigation.setParams({ scrollToCommonJourneys: false });
        scrollView.current?.scrollTo({ y, animated: true });
      }
    });
  };
  const scrollIfAsked = useEffectEvent(scrollToJourneys);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the event reads both.
  useEffect(() => scrollIfAsked(), [isFocused, scrollToCommonJourneys]);

  useEffect(() => {
    if (isFocused && scrollToTMJWidget) {
      navigation.setParams({ scrollToTMJWidget: false });
      scrollView.current?.scrollTo({ y: 0, animated: true });
    }
  }, [isFocused, scrollToTMJWidget, navigation, scrollView]);

  return { journeysWidget, scrollToJourneys };
};
