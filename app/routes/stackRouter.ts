import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';

import type { RouteParams } from './RouteParams';
import { isSessionLocked, PublicRoutes } from './sessionGuard';

type State = StackNavigationState<RouteParams>;

/** The rules of the stack that hold whichever screen moves, and however. */
export const stackRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    // A late answer or timer of a screen that has left would move whoever is in front now.
    // The navigator's own actions name their target besides.
    const isLate = action.source && !action.target && action.source !== state.routes[state.index]?.key;
    if (isLate) return state;

    const next = original.getStateForAction(state, action, options);
    const front = next?.routes.at(-1)?.name;
    if (front && isSessionLocked() && !PublicRoutes.includes(front)) {
      return { routes: [{ name: 'Login', params: { showMessage: true } }] };
    }
    // Back leads neither from "Login" to the session before, nor from one family member's data to another's.
    const isAlone = front === 'Login' || action.type === 'REPLACE';
    return isAlone && next?.stale === false ? { ...next, index: 0, routes: next.routes.slice(-1) } : next;
  },
});
