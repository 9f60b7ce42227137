import type { NavigationProp, ParamListBase } from '@react-navigation/native';

/** Returns whether it has handled the press; otherwise the navigator goes back. */
type Listener = () => boolean;

/** A dialog is asked before the screens that it covers. */
type Place = 'screen' | 'dialog';

/** Listens to the back button of the phone or the browser, and returns a function that stops. */
export type OnBackButton = (listener: Listener, place?: Place) => () => void;

/** A navigator's screen, which says when it is about to be closed, and when it is left. */
type ClosingScreen = Pick<NavigationProp<ParamListBase>, 'addListener'>;

/** Lets the listeners decide before the browser's back button closes a screen. */
export type HoldScreen = (screen: ClosingScreen) => () => void;

const listeners: Readonly<Record<Place, Set<Listener>>> = { screen: new Set(), dialog: new Set() };

export const onBackButton: OnBackButton = (listener, place = 'screen') => {
  // The same function may listen twice.
  const own = () => listener();
  listeners[place].add(own);
  return () => {
    listeners[place].delete(own);
  };
};

/** Asks the listeners, the latest first, and returns whether one of them has handled the press. */
export const pressBackButton = () =>
  [...listeners.screen, ...listeners.dialog].reverse().some((listener) => listener());

let lastPress: Event | undefined;

/** Returns whether the browser goes back or forward right now, and nobody has answered yet. */
const isNewPress = () => {
  const { event } = window;
  // One press may close several screens, and a listener may go back by itself.
  const isNew = event?.type === 'popstate' && event !== lastPress;
  if (isNew) {
    lastPress = event;
  }
  return isNew;
};

/** Browsers only tell that they have gone back; the navigator restores its place if a screen stays. */
export const holdScreen: HoldScreen = (screen) => {
  const stops = [
    screen.addListener('beforeRemove', (removal) => {
      if (isNewPress() && pressBackButton()) {
        removal.preventDefault();
      }
    }),
    // Going back to another tab closes no screen, but a dialog must not stay over that tab.
    screen.addListener('blur', () => {
      if (isNewPress()) {
        for (const close of [...listeners.dialog].reverse()) {
          close();
        }
      }
    }),
  ];
  return () => {
    for (const stop of stops) {
      stop();
    }
  };
};
