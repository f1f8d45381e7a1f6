/*
 * Checks the spoken name of each step, such as `Paso 2 de 3, actual: Archivos`, for different
 * active steps.
 */
import { render, screen } from '@testing-library/react-native';

import { Stepper } from './Stepper';

const steps = ['Datos', 'Archivos', 'Envío'].map((label) => ({ label }));

// An undefined step falls back to 0, which leaves all steps pending; 4 is past the last of three,
// which completes them all.
test.each([
  [undefined, ['pendiente', 'pendiente', 'pendiente']],
  [2, ['completado', 'actual', 'pendiente']],
  [4, ['completado', 'completado', 'completado']],
])('with the active step %s, the states are %s', (activeStep, states) => {
  render(<Stepper steps={steps} activeStep={activeStep} />);
  const names = states.map((state, index) => `Paso ${index + 1} de 3, ${state}: ${steps[index]?.label}`);
  names.forEach((name) => expect(screen.getByLabelText(name)).toBeOnTheScreen());
});
