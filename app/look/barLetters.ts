import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

type Letters = 'dark' | 'light';

/** Those of the system's status bar over a screen, which iPhones know by its route: dark ones on white and grey. */
export function barLetters({ name, params }: { name: string; params?: object }): Letters {
  const isWhite = name === 'Login' || (name === 'OnBoarding' && !('comeFrom' in (params ?? {})));
  return isWhite ? 'dark' : 'light';
}

/** The letters over a window that reaches to the top of the screen. */
export function useBarLetters(letters: Letters, isOpen = true) {
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const lettersBeneath = route && barLetters(route);

  useEffect(() => {
    if (!isOpen || letters === lettersBeneath) return;
    navigation?.setOptions({ statusBarStyle: letters });
    return () => navigation?.setOptions({ statusBarStyle: lettersBeneath });
  }, [navigation, letters, lettersBeneath, isOpen]);
}
