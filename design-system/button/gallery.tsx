/*
 * Shows the text buttons and the icon buttons in their variants, states and sizes, for comparison
 * by eye. The examples are generated from the enumerations, so a newly added variant or colour
 * appears without a change here. States that normally need a touch are forced through props, which
 * makes them visible in a still picture.
 */
import { StyleSheet, View } from 'react-native';

import { Example, Section } from '../gallery/Section';
import { Icon, RegularIcons, SolidIcons } from '../icons';
import { CaseTypes } from '../text';
import { IconSizes } from '../theme';
import { BgColors, Button, ButtonVariants, IconButton, IconButtonVariants } from '.';

/**
 * `Pressable` has this prop for tests and renders as if held down. It gets there because both
 * buttons pass on props they don't know.
 */
const pressed = { testOnly_pressed: true };

/**
 * Each of the three variants yields four examples, whose keys carry the state as a suffix to stay
 * unique among siblings. The pressed example needs `enablePressed` too, because without it the
 * button ignores the pressed state. The disabled one has an icon to show that its fill follows the
 * label.
 */
export function ButtonGallery() {
  return (
    <Section title="Button">
      {Object.values(ButtonVariants).flatMap((variant) => [
        <Example key={variant} name={variant}>
          <Button variant={variant} text="Continuar" />
        </Example>,
        <Example key={`${variant} pressed`} name={`${variant}, pressed`}>
          <Button variant={variant} text="Continuar" enablePressed {...pressed} />
        </Example>,
        <Example key={`${variant} disabled`} name={`${variant}, disabled`}>
          <Button variant={variant} text="Continuar" startIcon={<Icon name={SolidIcons.Heart} />} disabled />
        </Example>,
        <Example key={`${variant} icons`} name={`${variant}, with icons`}>
          <Button
            variant={variant}
            text="Continuar"
            startIcon={<Icon name={SolidIcons.Heart} />}
            endIcon={<Icon name={RegularIcons.Arrowright} />}
          />
        </Example>,
      ])}
      {(['Little', 'Medium', 'Big'] as const).map((size) => (
        <Example key={size} name={size}>
          <Button size={size} text="Aceptar" caseType={CaseTypes.UpperCase} />
        </Example>
      ))}
      <Example name="long text" wide>
        <Button text="Descargar el certificado de afiliación de todos mis beneficiarios" />
      </Example>
    </Section>
  );
}

/**
 * Maps the name of each state to the props that produce it. The name also becomes part of the
 * button's label.
 */
const states = { 'at rest': {}, pressed, disabled: { disabled: true } };

/**
 * Eight colours, two variants and three states give 48 buttons before the sizes. Each has its own
 * `aria-label`, since they all use the same icon and would otherwise share its name. The
 * transparent set asks for the dark example because its icon has the same light neutral as the
 * fill on coloured buttons.
 */
export function IconButtonGallery() {
  return (
    <Section title="IconButton">
      {Object.values(BgColors).map((bgColor) => (
        <Example key={bgColor} name={`${bgColor}: at rest, pressed, disabled`} dark={bgColor === BgColors.transparent}>
          {Object.values(IconButtonVariants).map((variant) => (
            <View key={variant} style={styles.row}>
              {Object.entries(states).map(([state, properties]) => (
                <IconButton
                  key={state}
                  name={SolidIcons.Heart}
                  aria-label={`${bgColor}, ${variant}, ${state}`}
                  variant={variant}
                  bgColor={bgColor}
                  {...properties}
                />
              ))}
            </View>
          ))}
        </Example>
      ))}
      {Object.values(IconSizes).map((size) => (
        <Example key={size} name={size}>
          <IconButton name={SolidIcons.Home} aria-label={size} size={size} />
        </Example>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } });
