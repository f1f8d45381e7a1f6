/*
 * Lets content fill the parent's spare space and shrink for long text, which React Native doesn't
 * do by default.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, marginHorizontal: 10 },
  text: { color: '#FFFFFF' },
});
