import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native';

import { Button, ButtonVariants } from '../button';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { PressArea } from '../PressArea';
import { OstrivanContext } from '../provider';

interface DropDownProps {
  /** What is chosen in the panel. */
  label: string;
  text: string;
  open: boolean;
  setOpen: (open: boolean) => void;
  panelStyle?: ViewStyle;
  children: ReactNode;
}

/** A button, and the panel that it opens under itself. */
export function DropDown({ label, text, open, setOpen, panelStyle, children }: DropDownProps) {
  const { backgroundColors } = use(OstrivanContext).theme.colors;
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<{ x: number; y: number; width: number }>();

  const findPlace = () => anchor.current?.measureInWindow((x, y, width) => setPlace({ x, y, width }));

  useEffect(() => {
    // Not at once, because the screen around the calendar may still be moving in.
    const timer = setTimeout(findPlace, 100);
    return () => clearTimeout(timer);
  }, []);

  const toggle = () => {
    // The calendar may have been scrolled since.
    if (place) findPlace();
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
      {place && (
        <Modal aria-label={label} transparent animationType="none" visible={open} onRequestClose={() => setOpen(false)}>
          <View style={styles.window}>
            {/* Gives way when the panel would not fit between its place and the end of the window. */}
            <View style={{ flexBasis: place.y, flexShrink: 1 }} />
            <View
              style={[
                styles.panel,
                { marginLeft: place.x, width: place.width, backgroundColor: backgroundColors.paper },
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

const styles = StyleSheet.create({
  anchor: { flexGrow: 1, borderWidth: 0.1, borderColor: '#FFFFFF' },
  window: { flex: 1 },
  panel: { zIndex: 1, padding: 8, borderRadius: 8 },
});
