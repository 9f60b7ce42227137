import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';

export interface PageState {
  /** Whether the page's own history has an earlier entry. */
  readonly canGoBack: boolean;
}

export interface PageHandle {
  /** Returns whether there is an earlier page. */
  readonly goBack: () => boolean;
  /**
   * First removes `forgottenEntries` from the current page's local storage, where the platform
   * allows it.
   */
  readonly load: (address: string, forgottenEntries?: readonly string[]) => void;
}

export interface PageViewProps {
  readonly ref?: Ref<PageHandle>;
  readonly address: string;
  /** Shown as the page of the address, in place of what is there. */
  readonly html?: string;
  readonly geolocationEnabled?: boolean;
  /** Called before each load, on platforms that support it. */
  readonly shouldLoad: (address: string, navigationType?: string) => boolean;
  /** Called with the text of a page's message and the page's address. */
  readonly onMessage: (text: string, pageAddress: string) => void;
  readonly onNavigationStateChange?: (state: PageState) => void;
  readonly onLoadProgress?: (state: PageState) => void;
  /** Rendered over a page that could not be loaded. */
  readonly renderError: () => ReactElement;
  readonly testID?: string;
}

/**
 * Shows a web page inside the app. Browsers use a frame, which cannot control what its page loads
 * and only passes on its messages.
 */
export const PageView = ({
  ref,
  address,
  html,
  geolocationEnabled,
  onMessage,
  onNavigationStateChange,
  onLoadProgress,
  testID,
}: PageViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const depth = useRef(0);
  // How much the next load adds to the length of the frame's history.
  const step = useRef(0);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        const canGoBack = depth.current > 0;
        if (canGoBack) {
          step.current = -1;
          window.history.back();
        }
        return canGoBack;
      },
      load: (target) => {
        step.current = 0;
        frame.current?.contentWindow?.location.replace(target);
      },
    }),
    [],
  );

  // The browser's own back button goes through the frame's pages first, and the frame cannot tell.
  useEffect(() => {
    const forget = () => {
      depth.current = 0;
    };
    window.addEventListener('popstate', forget, true);
    return () => window.removeEventListener('popstate', forget, true);
  }, []);

  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') {
        onMessage(data, origin);
      }
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  const reportState = () => {
    depth.current += step.current;
    step.current = 1;
    const state = { canGoBack: depth.current > 0 };
    onNavigationStateChange?.(state);
    onLoadProgress?.(state);
  };

  return (
    <iframe
      ref={frame}
      {...(html === undefined ? { src: address } : { srcDoc: html })}
      title="Web page"
      allow={geolocationEnabled ? 'geolocation' : undefined}
      onLoad={reportState}
      data-testid={testID}
      // Pages that name no background of their own are written for white.
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#fff' }}
    />
  );
};
