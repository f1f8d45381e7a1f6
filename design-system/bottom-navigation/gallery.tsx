/*
 * Shows a bar of four actions with the second one selected. The match is made on the value
 * `agenda`, not on the label `Citas`. The icons are given just a name because the action sets
 * their size and colours. The bar keeps its own selection, so the example also responds to taps.
 */
import { IconButton } from '../button';
import { Example, Section } from '../gallery/Section';
import { SolidIcons } from '../icons';
import { BottomNavigation, BottomNavigationAction } from '.';

export function BottomNavigationGallery() {
  return (
    <Section title="BottomNavigation">
      <Example name="second action selected" wide>
        <BottomNavigation selected="agenda">
          <BottomNavigationAction label="Inicio" value="home" icon={<IconButton name={SolidIcons.Home} />} />
          <BottomNavigationAction label="Citas" value="agenda" icon={<IconButton name={SolidIcons.Calendar} />} />
          <BottomNavigationAction label="Mi salud" value="health" icon={<IconButton name={SolidIcons.HeartPulse} />} />
          <BottomNavigationAction label="Ayuda" value="help" icon={<IconButton name={SolidIcons.Circleinfo} />} />
        </BottomNavigation>
      </Example>
    </Section>
  );
}
