import { Observable } from './Observable';

class ObservableRoute extends Observable<[route: string]> {
  /** The route at the bottom of the stack. */
  route = '';

  notify(route: string): void {
    this.route = route;
    this.announce(route);
  }
}

export const ObserverRoute = new ObservableRoute();
