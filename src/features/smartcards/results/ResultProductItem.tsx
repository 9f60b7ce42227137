import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable } from 'react-native';
import { Routes } from '@/config/routes';
import type { TicketsParameters } from '@/features/tickets/ticketsParameters';
import { useNativeDriver } from '@/platform/animation';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { ProductItem } from '../product/ProductItem';

/** How far above its place a card begins to fall. */
const HEIGHT = 30;
const FALL_MS = 200;
const NEXT_CARD_MS = 75;

/** Starts whenever the screen comes to the front. */
const useFall = (index: number) => {
  const [offset] = useState(() => new Animated.Value(-HEIGHT));
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself starts the animation
  useEffect(() => {
    offset.setValue(-HEIGHT);
    const fall = Animated.timing(offset, {
      toValue: 0,
      duration: FALL_MS,
      delay: 1 + index * NEXT_CARD_MS,
      easing: Easing.elastic(1.1),
      useNativeDriver,
    });
    fall.start();
    return () => fall.stop();
  }, [isFocused, index, offset]);
  return {
    transform: [{ translateY: offset }],
    opacity: offset.interpolate({ inputRange: [-HEIGHT, 0], outputRange: [0, 1] }),
  };
};

interface ResultProductItemProps {
  /** The place in the list, from 0. */
  index: number;
  isrn: string;
  navigation: NativeStackNavigationProp<TicketsParameters>;
  product: SmartcardProduct;
  withoutPaddingBottom: boolean;
}

/** A ticket in a list, which falls into its place and leads to more information. */
export const ResultProductItem = ({ index, ...item }: ResultProductItemProps) => {
  const openInformation = () =>
    item.navigation.navigate(Routes.PRODUCT_INFO, { product: item.product });
  return (
    <Animated.View style={useFall(index)}>
      {/* The whole card can be touched; screen readers and keyboards use the button inside. */}
      <Pressable accessible={false} tabIndex={-1} hitSlop={10} onPress={openInformation}>
        <ProductItem {...item} onPress={openInformation} />
      </Pressable>
    </Animated.View>
  );
};
