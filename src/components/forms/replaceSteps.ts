import { CommonActions, type NavigationState } from '@react-navigation/native';

/**
 * Opens the last screen of a form in place of its steps, so that no way back leads to what was sent:
 *
 *   navigation.dispatch(replaceSteps(Routes.REPORT_FAULT_RESULT));
 *
 * In a stack that holds other screens, too, `isStep` tells which ones go.
 */
export const replaceSteps =
  (last: string, isStep: (name: string) => boolean = () => true) =>
  // Browsers forget the steps only if the stack keeps its key.
  (state: NavigationState) => {
    const routes = [...state.routes.filter(({ name }) => !isStep(name)), { name: last }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  };
