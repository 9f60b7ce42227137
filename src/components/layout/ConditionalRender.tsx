import type { PropsWithChildren } from 'react';

/** Draws its children while the condition holds: true, a text, a number but 0, a record. */
export const ConditionalRender = ({
  condition,
  children,
}: PropsWithChildren<{ condition: unknown }>) => (condition ? children : null);
