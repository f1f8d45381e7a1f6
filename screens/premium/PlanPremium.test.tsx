import { screen } from '@testing-library/react-native';

import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import * as network from '@/platform/network';

import { PlanPremium } from './PlanPremium';
import * as access from './premiumAccess';

const isOnline = jest.spyOn(network, 'isOnline');
const find = jest.spyOn(access, 'findPremiumAccess');

async function open() {
  renderScreen('PlanPremium', PlanPremium);
  await advanceTimers(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  isOnline.mockResolvedValue(true);
});

test('if the request fails, a message leads to "Home"', async () => {
  find.mockRejectedValue(new Error());
  await open();
  await press('CERRAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});

test('offline, the screen stays open without entries, and the back button leads to "Home"', async () => {
  isOnline.mockResolvedValue(false);
  await open();
  await press('CERRAR');
  await advanceTimers(400);
  expect(screen.getByRole('heading', { name: 'Plan Premium' })).toBeTruthy();
  expect(screen.queryByText(/Conoce/)).toBeNull();
  pressBack();
  expect(routeInFront().name).toBe('Home');
});
