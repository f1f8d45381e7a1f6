import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

type IconColor = 'dark' | 'light';

/** The colour of the status bar icons on iOS. */
export function getStatusBarStyle({ name, params }: { name: string; params?: object }): IconColor {
  const isWhite = name === 'Login' || (name === 'OnBoarding' && !('comeFrom' in (params ?? {})));
  return isWhite ? 'dark' : 'light';
}

const covers: { iconColor: IconColor }[] = [];

/** Sets the colour of the status bar icons while a modal or a drawer covers the status bar. */
export function useStatusBarStyle(iconColor: IconColor, isOpen = true) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  useEffect(() => {
    if (!isOpen || !navigation || !route) return;
    const show = () => navigation.setOptions({ statusBarStyle: covers.at(-1)?.iconColor ?? getStatusBarStyle(route) });
    const cover = { iconColor };
    covers.push(cover);
    show();
    return () => {
      covers.splice(covers.indexOf(cover), 1);
      show();
    };
  }, [navigation, route, iconColor, isOpen]);
}
