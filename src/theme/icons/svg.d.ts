/**
 * Types an import of any .svg file as a component that takes react-native-svg props. The imports
 * stay inside the block, since one at the top level would make this file a module and the wildcard
 * declaration an augmentation.
 */
declare module '*.svg' {
  import type { ReactElement } from 'react';
  import type { SvgProps } from 'react-native-svg';

  const Drawing: (props: SvgProps) => ReactElement<SvgProps>;
  export default Drawing;
}
