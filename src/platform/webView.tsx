import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';

export interface PageState {
  /** In the page's own history. */
  readonly canGoBack: boolean;
}

export interface PageHandle {
  readonly goBack: () => void;
  /** First removes the entries from the local storage of the page that is shown, where the platform can. */
  readonly load: (address: string, forgottenEntries?: readonly string[]) => void;
}

export interface PageViewProps {
  readonly ref?: Ref<PageHandle>;
  readonly address: string;
  readonly geolocationEnabled?: boolean;
  /** Asked before each load where the platform tells of it. */
  readonly shouldLoad: (address: string, navigationType?: string) => boolean;
  /** A text from a page, and the address of that page. */
  readonly onMessage: (text: string, pageAddress: string) => void;
  readonly onNavigationStateChange?: (state: PageState) => void;
  readonly onLoadProgress?: (state: PageState) => void;
  /** Shown over a page that could not be loaded. */
  readonly renderError: () => ReactElement;
  readonly testID?: string;
}

/**
 * A web page inside the app. A browser shows it in a frame, whose pages it keeps to themselves: they load
 * unasked and tell nothing but their messages.
 */
export const PageView = ({
  ref,
  address,
  geolocationEnabled,
  onMessage,
  onNavigationStateChange,
  onLoadProgress,
  testID,
}: PageViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const depth = useRef(0);
  /** What the next load adds to the depth of the frame's history. */
  const step = useRef(0);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        if (depth.current > 0) {
          step.current = -1;
          window.history.back();
        }
      },
      load: (target) => {
        step.current = 0;
        frame.current?.contentWindow?.location.replace(target);
      },
    }),
    [],
  );

  useEffect(() => {
    const receive = ({ source, data, origin }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') {
        onMessage(data, origin);
      }
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  const tellState = () => {
    depth.current += step.current;
    step.current = 1;
    const state = { canGoBack: depth.current > 0 };
    onNavigationStateChange?.(state);
    onLoadProgress?.(state);
  };

  return (
    <iframe
      ref={frame}
      src={address}
      title="Web page"
      allow={geolocationEnabled ? 'geolocation' : undefined}
      onLoad={tellState}
      data-testid={testID}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
};
