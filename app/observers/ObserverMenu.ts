/*
 * Holds whether the drawer is open and tells subscribers when that changes. Subscribers get no
 * value, so they read `isOpen`.
 */
import { Observable } from './Observable';

class ObservableMenuDrawer extends Observable<[]> {
  isOpen = false;

  setOpenMenu(): void {
    this.change(true);
  }

  setCloeMenu(): void {
    this.change(false);
  }

  notify(): void {
    this.announce();
  }

  private change(isOpen: boolean) {
    if (this.isOpen === isOpen) return;
    this.isOpen = isOpen;
    this.notify();
  }
}

export const ObserverMenu = new ObservableMenuDrawer();
