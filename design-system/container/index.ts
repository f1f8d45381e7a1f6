export { Container, type ContainerProps } from './Container';
export { IncrementalInput, type IncrementalInputProps } from './IncrementalInput';
