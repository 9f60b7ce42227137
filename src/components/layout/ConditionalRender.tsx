import type { PropsWithChildren } from 'react';

/** Unlike `&&`, renders nothing for a falsy condition such as 0 or an empty text. */
export const ConditionalRender = ({
  condition,
  children,
}: PropsWithChildren<{ condition: unknown }>) => (condition ? children : null);
