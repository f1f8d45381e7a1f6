/*
 * A button that opens a panel below itself, inside a transparent modal. The caller owns the open
 * state, while this component keeps only the measured position of an anchor view placed right
 * after the button. The modal covers the window, so the anchor is measured in window coordinates.
 * It is measured once shortly after mounting and again on later presses.
 */
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native';

import { Button, ButtonVariants } from '../button';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { PressArea } from '../PressArea';
import { OstrivanContext } from '../provider';

interface DropDownProps {
  /** The accessible name of the panel. */
  label: string;
  text: string;
  /**
   * Controlled by the caller. The button, a press outside the panel and the modal's close request
   * only ask for a change through setOpen.
   */
  open: boolean;
  setOpen: (open: boolean) => void;
  /**
   * Comes last in the style list, so it can override the measured margin and width as well as the
   * background.
   */
  panelStyle?: ViewStyle;
  children: ReactNode;
}

export function DropDown({ label, text, open, setOpen, panelStyle, children }: DropDownProps) {
  const { backgroundColors } = use(OstrivanContext).theme.colors;
  const anchor = useRef<View>(null);
  // Undefined until the first measurement arrives. The modal is not rendered before that, even if
  // open is already true.
  const [position, setPosition] = useState<{ x: number; y: number; width: number }>();

  // The result arrives later, through the callback. With the anchor at y = 200, the spacer in the
  // modal gets a basis of 200 and the panel starts there.
  const measurePosition = () => anchor.current?.measureInWindow((x, y, width) => setPosition({ x, y, width }));

  useEffect(() => {
    // Wait, because the screen around the calendar may still be sliding in.
    const timer = setTimeout(measurePosition, 100);
    // Without this, the measurement could still run after the component has gone.
    return () => clearTimeout(timer);
  }, []);

  // Runs for opening and for closing. Before the first measurement it takes none of its own,
  // because the timer above is still due to deliver one.
  const toggle = () => {
    // The calendar may have been scrolled.
    if (position) measurePosition();
    setOpen(!open);
  };

  return (
    <View>
      <Button
        variant={ButtonVariants.outlined}
        size="Little"
        text={text}
        endIcon={<Icon type={IconTypes.regular} name={open ? RegularIcons.ChevronUp : RegularIcons.ChevronDown} />}
        aria-expanded={open}
        onPress={toggle}
      />
      <View ref={anchor} style={styles.anchor} />
      {position && (
        <Modal aria-label={label} transparent animationType="none" visible={open} onRequestClose={() => setOpen(false)}>
          <View style={styles.window}>
            {/* Moves the panel below the button, and shrinks if the panel would not fit there. */}
            <View style={{ flexBasis: position.y, flexShrink: 1 }} />
            <View
              style={[
                styles.panel,
                { marginLeft: position.x, width: position.width, backgroundColor: backgroundColors.paper },
                panelStyle,
              ]}
            >
              {children}
            </View>
            <PressArea name="Cerrar" onPress={() => setOpen(false)} style={StyleSheet.absoluteFill} />
          </View>
        </Modal>
      )}
    </View>
  );
}

/**
 * The panel's zIndex keeps it above the press area, which comes later and fills the window.
 * Without it, presses meant for the panel's content would close it.
 */
const styles = StyleSheet.create({
  anchor: { flexGrow: 1, borderWidth: 0.1, borderColor: '#FFFFFF' },
  window: { flex: 1 },
  panel: { zIndex: 1, padding: 8, borderRadius: 8 },
});
