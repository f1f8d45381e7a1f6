export { BottomNavigation, type BottomNavigationProps } from './BottomNavigation';
export { BottomNavigationAction, type BottomNavigationActionProps } from './BottomNavigationAction';
