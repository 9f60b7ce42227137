import { Config } from '@/config/Config';

/** The splash screen, which covers the app until it has something to show. */
export interface Splash {
  /** Call it as early as possible, or the splash screen hides with the first render. */
  readonly keep: () => void;
  /** Further calls do nothing. */
  readonly hide: () => void;
}

/** Faster starts show no splash screen, as it would only flicker. */
const DELAY_MS = 300;

const looks: Partial<CSSStyleDeclaration> = {
  position: 'fixed',
  inset: '0',
  display: 'grid',
  placeItems: 'center',
  colorScheme: 'light dark',
  background: 'Canvas',
  color: 'CanvasText',
  font: '600 32px system-ui, sans-serif',
};

let cover: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

export const splash: Splash = {
  keep: () => {
    timer ??= setTimeout(() => {
      cover = document.createElement('main');
      Object.assign(cover.style, looks);
      cover.textContent = Config.appDisplayName;
      document.body.append(cover);
    }, DELAY_MS);
  },
  hide: () => {
    clearTimeout(timer);
    cover?.remove();
  },
};
