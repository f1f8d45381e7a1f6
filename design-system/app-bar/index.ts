export { AppBar, type AppBarProps } from './AppBar';
export { AppBarSelector, type AppBarSelectorProps } from './AppBarSelector';
export { AppBarTitle } from './AppBarTitle';
