export { Text, type TextProps } from './Text';
export * from './options';
export { useDeviceResolution, useMediaQuery } from './resolution';
