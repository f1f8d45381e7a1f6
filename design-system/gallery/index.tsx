/*
 * Starts the gallery in a browser, in the element with the id root.
 */
import { AppRegistry } from 'react-native';

import { loadFonts } from '@/platform/fonts';

import { Gallery } from './Gallery';

// Not awaited, so the first render does not wait for the fonts.
void loadFonts();
AppRegistry.registerComponent('gallery', () => Gallery);
AppRegistry.runApplication('gallery', { rootTag: document.getElementById('root') });
