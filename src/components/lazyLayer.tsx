import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';

const RETRY_MS = 5000;

/**
 * What lies over the screens and whose code is loaded when it is first shown:
 *
 *   const Reminder = lazyLayer(async () => (await import('./Reminder')).Reminder);
 *
 * In a browser that has lost the network the code does not come. It is asked for until it does, unless
 * `giveUp` ends what the layer was for.
 */
export const lazyLayer = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  giveUp?: (props: Props) => void,
) => {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, where a module is loaded.
  const LazyLayer = (props: Props) => {
    const [Layer, setLayer] = useState<ComponentType<Props>>();
    const fail = useEffectEvent(() => giveUp?.(props));

    useEffect(() => {
      let timer: ReturnType<typeof setTimeout>;
      const ask = () => {
        load().then(
          (loaded) => setLayer(() => loaded),
          () => {
            timer = setTimeout(ask, RETRY_MS);
            fail();
          },
        );
      };
      ask();
      return () => clearTimeout(timer);
    }, []);

    return Layer && <Layer {...props} />;
  };
  return LazyLayer;
};
