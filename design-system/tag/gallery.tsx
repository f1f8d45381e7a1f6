/*
 * Shows a tag with its default look, with its own colours and with a long text.
 */
import { Example, Section } from '../gallery/Section';
import { Tag } from '.';

/**
 * In the green tag, `color` affects the text and `borderColor` the box, although both come from
 * the same style.
 */
export function TagGallery() {
  return (
    <Section title="Tag">
      <Example name="default" wide>
        <Tag text="En trámite" />
      </Example>
      <Example name="with a style" wide>
        <Tag text="Aprobada" style={{ color: '#fff', backgroundColor: '#407F06', borderColor: '#407F06' }} />
      </Example>
      <Example name="long text" wide>
        <Tag text="Pendiente de la respuesta de la institución prestadora de servicios de salud" />
      </Example>
    </Section>
  );
}
