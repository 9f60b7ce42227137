import { useEffect, useState } from 'react';
import { Image } from 'react-native';

interface FullWidthImageProps {
  /** A data URL. */
  readonly source: string;
  readonly width: number;
  readonly accessibilityLabel?: string;
}

/** An image with a given width that keeps its aspect ratio. */
export const FullWidthImage = ({ source, width, accessibilityLabel }: FullWidthImageProps) => {
  // Height divided by width; 0 until the image has loaded.
  const [ratio, setRatio] = useState(0);

  useEffect(() => {
    let isWanted = true;
    Image.getSize(
      source,
      (naturalWidth, naturalHeight) => {
        if (isWanted) {
          setRatio(naturalWidth ? naturalHeight / naturalWidth : 0);
        }
      },
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  return (
    <Image
      source={{ uri: source }}
      resizeMode="contain"
      style={{ width: ratio ? width : 0, height: width * ratio }}
      accessible={!!accessibilityLabel}
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
    />
  );
};
