export { PageScreen } from './PageScreen';
export { PageView } from './PageView';
