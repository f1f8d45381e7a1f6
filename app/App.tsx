/*
 * Rendering does not wait for the fonts, and `hideSplash` runs after each render of `App`.
 */
import { useEffect } from 'react';

import { loadFonts } from '@/platform/fonts';
import { hideSplash, keepSplash } from '@/platform/splash';

import { MyStack } from './MyStack';

keepSplash();
void loadFonts();

export function App() {
  useEffect(hideSplash);
  return <MyStack />;
}
