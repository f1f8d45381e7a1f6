/*
 * Shows three steps with none active, with the second active and with all completed, and then a
 * single step.
 */
import { Example, Section } from '../gallery/Section';
import { Stepper } from '.';

/**
 * The single step is also the last one, so it is drawn without a connector.
 */
export function StepperGallery() {
  const steps = ['Datos del paciente', 'Archivos', 'Envío'].map((label) => ({ label }));
  return (
    <Section title="Stepper">
      {[0, 2, 4].map((activeStep) => (
        <Example key={activeStep} name={`active step ${activeStep} of 3`} wide>
          <Stepper steps={steps} activeStep={activeStep} />
        </Example>
      ))}
      <Example name="one step" wide>
        <Stepper steps={[{ label: 'Confirmación' }]} activeStep={1} />
      </Example>
    </Section>
  );
}
