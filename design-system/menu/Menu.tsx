/*
 * Shows a button that opens and closes a list of entries. `isOpen` decides whether the panel is
 * mounted at all, and only the button changes it, so a press on an entry runs its handler and
 * leaves the panel open.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type GestureResponderEvent } from 'react-native';

import { BgColors, IconButton } from '../button';
import { SolidIcons } from '../icons';
import { useFontFace } from '../text/useFontFace';
import { IconSizes } from '../theme';

export interface MenuProps {
  /**
   * Entries are keyed by position, so titles may repeat.
   */
  items?: { title: string; onPress?: (event: GestureResponderEvent) => void }[];
}

export function Menu({ items = [] }: MenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  const face = useFontFace(400);
  // The wrapper is raised only while the menu is open, so that the panel can cover siblings that
  // come after it.
  return (
    <View style={isOpen && styles.inFront}>
      <IconButton
        name={SolidIcons.Close}
        size={IconSizes.ExtraSmall}
        bgColor={BgColors.neutral}
        aria-label="Menú"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View style={styles.panelArea}>
          <View style={styles.panel}>
            {items.map(({ title, onPress }, index) => (
              <TouchableOpacity key={index} accessibilityRole="button" onPress={onPress}>
                <Text style={[styles.entry, face]}>{title}</Text>
              </TouchableOpacity>
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

export default Menu;

/**
 * `box-none` lets presses through where the 240 wide area is wider than the panel, and `flex-end`
 * keeps the panel at the right edge. Android draws the shadow from `elevation`.
 */
const styles = StyleSheet.create({
  inFront: { zIndex: 1 },
  // Leaves room for the entries. Otherwise, the panel would be as narrow as the button.
  panelArea: { position: 'absolute', top: 30, right: 0, width: 240, alignItems: 'flex-end', pointerEvents: 'box-none' },
  panel: {
    padding: 10,
    borderRadius: 5,
    backgroundColor: '#fff',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  entry: { paddingVertical: 5, paddingHorizontal: 10, fontSize: 16, color: '#333' },
});
