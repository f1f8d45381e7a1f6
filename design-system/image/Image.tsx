import { useState } from 'react';
import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'react-native';

export interface ImageProps extends Omit<PlatformImageProps, 'source' | 'src' | 'width' | 'height'> {
  src?: PlatformImageProps['source'];
  width?: number;
  height?: number;
  /** Drawn in place of a picture that failed to load. */
  onErrorSource?: PlatformImageProps['source'];
}

export function Image({ src, alt, width, height, onError, onErrorSource, style, ...others }: ImageProps) {
  const [failed, setFailed] = useState(false);
  return (
    <PlatformImage
      source={failed && onErrorSource ? onErrorSource : src}
      alt={alt}
      // Android would keep a photo that comes as text at its full size, however small it is drawn.
      resizeMethod="resize"
      // The browser reads the alternative text from here.
      {...(alt && { role: 'img', 'aria-label': alt })}
      style={[{ width, height }, style]}
      onError={(event) => {
        setFailed(true);
        onError?.(event);
      }}
      {...others}
    />
  );
}
