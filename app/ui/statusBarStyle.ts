import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

type Letters = 'dark' | 'light';

/** Those of the system's status bar over a screen, which iPhones know by its route: dark ones on white and grey. */
export function getStatusBarStyle({ name, params }: { name: string; params?: object }): Letters {
  const isWhite = name === 'Login' || (name === 'OnBoarding' && !('comeFrom' in (params ?? {})));
  return isWhite ? 'dark' : 'light';
}

/** Those of the windows that reach to the top of the screen. The last one lies over the others. */
const covers: { letters: Letters }[] = [];

/** To be called by such a window, or with whether it is open. */
export function useStatusBarStyle(letters: Letters, isOpen = true) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  useEffect(() => {
    if (!isOpen || !navigation || !route) return;
    const show = () => navigation.setOptions({ statusBarStyle: covers.at(-1)?.letters ?? getStatusBarStyle(route) });
    const cover = { letters };
    covers.push(cover);
    show();
    return () => {
      covers.splice(covers.indexOf(cover), 1);
      show();
    };
  }, [navigation, route, letters, isOpen]);
}
