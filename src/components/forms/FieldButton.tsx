import type { ComponentPropsWithRef } from 'react';
import { Pressable } from 'react-native';

type FieldButtonProps = Omit<ComponentPropsWithRef<typeof Pressable>, 'style'> & {
  'aria-label': string;
};

export const FieldButton = (props: FieldButtonProps) => (
  <Pressable
    role="button"
    hitSlop={10}
    {...props}
    style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })}
  />
);
