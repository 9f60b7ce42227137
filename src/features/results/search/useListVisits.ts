import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { onReturnToForeground } from '@/platform/appState';
import { onReconnect } from '@/platform/networkState';
import { PointToPointContext } from './PointToPointContext';

/** Tells the search when the customer sees its results again, and when they are in another tab. */
export const useListVisits = () => {
  const { pointToPointService } = useContext(PointToPointContext);
  const navigation = useNavigation();

  useEffect(() => {
    const show = () => {
      if (navigation.isFocused()) {
        pointToPointService?.send({ type: 'LIST_SHOWN' });
      }
    };
    const leave = () => pointToPointService?.send({ type: 'LIST_LEFT' });
    const stops = [
      navigation.addListener('focus', show),
      navigation.getParent()?.addListener('blur', leave),
      onReturnToForeground(show),
      // A phone that wakes up may still be without a connection.
      onReconnect(show),
    ];
    show();
    return () => {
      for (const stop of stops) {
        stop?.();
      }
      leave();
    };
  }, [navigation, pointToPointService]);
};
