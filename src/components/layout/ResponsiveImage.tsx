import { type ComponentType, useState } from 'react';
import type { PictureProps } from '@/theme/ThemeImage';

interface ResponsiveImageProps {
  imageComponent: ComponentType<PictureProps>;
  style?: PictureProps['style'];
}

/** Fills the width in the picture's own proportions, which are known once it has loaded. */
export const ResponsiveImage = ({ imageComponent: Picture, style }: ResponsiveImageProps) => {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <Picture
      resizeMode="cover"
      onLoad={({ nativeEvent: { source } }) => setAspectRatio(source.width / source.height)}
      style={[{ width: '100%', height: 'auto', aspectRatio }, style]}
    />
  );
};
