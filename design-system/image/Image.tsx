import { useState } from 'react';
import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'react-native';

export interface ImageProps extends Omit<PlatformImageProps, 'source' | 'src' | 'width' | 'height'> {
  src?: PlatformImageProps['source'];
  width?: number;
  height?: number;
  onErrorSource?: PlatformImageProps['source'];
}

export function Image({ src, alt, width, height, onError, onErrorSource, style, ...others }: ImageProps) {
  const [failed, setFailed] = useState(false);
  return (
    <PlatformImage
      source={failed && onErrorSource ? onErrorSource : src}
      alt={alt}
      // Without `resizeMethod`, Android keeps photos from data URIs in memory at full size, even for a small picture.
      resizeMethod="resize"
      // In browsers, the alternative text comes from `aria-label`.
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
