import type { HtmlPageProps } from './htmlPage';

/** The `sandbox` attribute keeps the page out of the app's storage. */
export const HtmlPage = ({ html, title }: HtmlPageProps) => (
  <iframe srcDoc={html} title={title} sandbox="allow-scripts" style={{ flex: 1, border: 0 }} />
);
