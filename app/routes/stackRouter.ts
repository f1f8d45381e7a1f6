import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';

import type { RouteParams } from './RouteParams';
import { isSessionLocked, PublicRoutes } from './sessionGuard';

type State = StackNavigationState<RouteParams>;

export const stackRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    // A late response must not let an earlier screen navigate. Actions with a `target` come from the navigator itself.
    const isLate = action.source && !action.target && action.source !== state.routes[state.index]?.key;
    if (isLate) return state;

    const next = original.getStateForAction(state, action, options);
    const front = next?.routes.at(-1)?.name;
    if (front && isSessionLocked() && !PublicRoutes.includes(front)) {
      return { routes: [{ name: 'Login', params: { showMessage: true } }] };
    }
    // Going back must not lead from "Login" to the previous session, or from one family member's data to another's.
    const isAlone = front === 'Login' || action.type === 'REPLACE';
    return isAlone && next?.stale === false ? { ...next, index: 0, routes: next.routes.slice(-1) } : next;
  },
});
