/*
 * Checks which screen follows a start, given what is in storage. Each row lists the stored entries
 * and the expected result, where undefined stands for the slides. The entries are written as raw
 * JSON text, and the clock is fixed so that the time limits can be tested to the second.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { findNextScreen } from './nextScreen';

const NOW = Date.parse('2027-01-01T10:00:00-05:00');
/**
 * The empty list still counts as stored contracts, because an empty array is truthy.
 */
const known = { persona: '{"a":1}', contratosLogin: '[]' };
const entered = { KEY_HAS_ENTERED_BEFORE: 'true' };
const inactive = { name: 'Login', params: { showMessage: true } };
const signedOut = { name: 'Login', params: { showMessage: false } };
const home = { name: 'Home' };
/**
 * A negative number gives a time in the future.
 */
const secondsAgo = (seconds: number) => ({ lastTime: JSON.stringify(new Date(NOW - seconds * 1000)) });

// The age must be below 300000 ms, so 299 seconds lead to "Home" and 300 don't. A time ahead of
// the clock is accepted up to 60 seconds.
test.each([
  ['nothing is stored', {}, undefined],
  ['the portrait is missing', { ...known, ...secondsAgo(60) }, undefined],
  ['the slides were never closed, but a member has signed in', { ...known, foto_user: '"x"', ...secondsAgo(60) }, home],
  ['no member is stored', { ...entered, ...secondsAgo(60) }, inactive],
  ['the contracts are missing', { ...entered, persona: known.persona, ...secondsAgo(60) }, inactive],
  ['the sign-in was 4:59 ago', { ...entered, ...known, ...secondsAgo(299) }, home],
  ['the sign-in was 5:00 ago', { ...entered, ...known, ...secondsAgo(300) }, inactive],
  ['the sign-in is 1:00 in the future', { ...entered, ...known, ...secondsAgo(-60) }, home],
  ['the sign-in is 1:01 in the future', { ...entered, ...known, ...secondsAgo(-61) }, inactive],
  ['the last use is in the future', { ...entered, ...known, ...secondsAgo(60), lastUse: `${NOW + 61000}` }, inactive],
  ['the member has signed out', { ...entered, ...known }, signedOut],
  ['the time is unreadable', { ...entered, ...known, lastTime: '"ayer"' }, inactive],
])('the start leads to the right screen if %s', async (_case, stored, next) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  // Entries of the previous row, such as `foto_user`, would change the result.
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  expect(await findNextScreen()).toEqual(next);
});
