/** Returns whether it has handled the press; otherwise the navigator goes back. */
type Listener = () => boolean;

/** A dialog is asked before the screens that it covers. */
type Place = 'screen' | 'dialog';

/** Listens to the back button of the phone or the browser, and returns a function that stops. */
export type OnBackButton = (listener: Listener, place?: Place) => () => void;

/** A navigator's screen, which says when it is about to be closed. */
interface ClosingScreen {
  readonly addListener: (
    type: 'beforeRemove',
    listener: (event: { preventDefault: () => void }) => void,
  ) => () => void;
}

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

/** Browsers only tell that they have gone back; the navigator restores its place if a screen stays. */
export const holdScreen: HoldScreen = (screen) =>
  screen.addListener('beforeRemove', (removal) => {
    const { event } = window;
    // One press may close several screens, and a listener may go back by itself.
    if (event?.type === 'popstate' && event !== lastPress) {
      lastPress = event;
      if (pressBackButton()) {
        removal.preventDefault();
      }
    }
  });
