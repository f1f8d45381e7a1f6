/*
 * Shows app bars holding either a title or a selector, each as a wide example. The title appears
 * once short and once long, so that its shrinking and wrapping can be judged by eye.
 */
import { Example, Section } from '../gallery/Section';
import { AppBar, AppBarSelector, AppBarTitle } from '.';

export function AppBarGallery() {
  // Shared by the three selector examples, so that they differ only in the chevron and the text
  // below.
  const selector = { title: 'Ana María Restrepo', subtitle: 'Plan de beneficios en salud' };
  return (
    <Section title="AppBar">
      <Example name="title" wide>
        <AppBar>
          <AppBarTitle title="Mis autorizaciones" />
        </AppBar>
      </Example>
      <Example name="long title" wide>
        <AppBar>
          <AppBarTitle title="Certificados de afiliación y de pagos para la declaración de renta del año anterior" />
        </AppBar>
      </Example>
      <Example name="selector" wide>
        <AppBar>
          <AppBarSelector {...selector} />
        </AppBar>
      </Example>
      <Example name="selector, with chevron" wide>
        <AppBar>
          <AppBarSelector {...selector} withIconMenu />
        </AppBar>
      </Example>
      <Example name="selector, with room for a text below" wide>
        <AppBar>
          <AppBarSelector {...selector} withIconMenu informativeText="Contrato activo" />
        </AppBar>
      </Example>
    </Section>
  );
}
