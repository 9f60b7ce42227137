import { useNavigation, usePreventRemove } from '@react-navigation/native';

/**
 * Keeps the step open while its answers are sent: from an earlier one the customer could change them, or send them
 * again. Closing the form is no danger.
 */
export const useNoWayBack = (isSending: boolean) => {
  const navigation = useNavigation();
  usePreventRemove(isSending, ({ data: { action } }) => {
    if (action.type !== 'GO_BACK' && action.type !== 'POP') {
      navigation.dispatch(action);
    }
  });
};
