/*
 * Shows the input in each combination of variant, background and state: 2 variants, 2 backgrounds
 * and 7 states give 28 examples. Each example keeps its own text, so it can be edited and cleared
 * independently.
 */
import { useState } from 'react';

import { Example, Section } from '../gallery/Section';
import { Icon, RegularIcons } from '../icons';
import { InputModeOptions } from '../text';
import { Input, type InputProps, InputVariants } from '.';

/**
 * `value` only sets the first text, and typing changes the state from then on. `others` comes
 * last, so the password example can replace the label.
 */
function Field({ value: firstValue = '', ...others }: InputProps) {
  const [value, setValue] = useState(firstValue);
  return (
    <Input
      label="Correo electrónico"
      value={value}
      onChangeText={setValue}
      onPressDecorators={(_event, part) => {
        // The input doesn't empty itself, so the text is cleared here.
        if (part === 'clearValue') setValue('');
      }}
      {...others}
    />
  );
}

/**
 * The standard variant leaves out the start icon, so only the end icon appears there.
 */
const icons: InputProps = {
  startIcon: <Icon name={RegularIcons.Envelope} aria-label="Escribir un correo" />,
  endIcon: <Icon name={RegularIcons.Circlecheck} aria-label="Comprobar" />,
};

const states: Record<string, InputProps> = {
  empty: {},
  filled: { value: 'ana@correo.co', required: true },
  'with placeholder and help': { placeholder: 'nombre@correo.co', helperText: 'Allí recibirás tus certificados.' },
  'with icons': { value: 'ana@correo.co', ...icons },
  'with error': { value: 'ana@', errorText: 'Revisa el correo electrónico.', ...icons },
  disabled: { value: 'ana@correo.co', disabled: true, ...icons },
  password: { label: 'Contraseña', value: 'Clave-Segura1', inputMode: InputModeOptions.password },
};

export function InputGallery() {
  return (
    <Section title="Input">
      {Object.values(InputVariants).flatMap((variant) =>
        ['default', 'dark'].flatMap((inputStyle) =>
          Object.entries(states).map(([state, properties]) => {
            // Gives, for example, 'outlined, dark, with error', which is also unique as a key.
            const name = [variant, inputStyle, state].join(', ');
            return (
              <Example key={name} name={name} wide dark={inputStyle === 'dark'}>
                <Field variant={variant} inputStyle={inputStyle} {...properties} />
              </Example>
            );
          }),
        ),
      )}
    </Section>
  );
}
