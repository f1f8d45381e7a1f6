import type { HtmlPageProps } from './htmlPage';

/** A frame that has no part in the app's own storage. */
export const HtmlPage = ({ html, title }: HtmlPageProps) => (
  <iframe srcDoc={html} title={title} sandbox="allow-scripts" style={{ flex: 1, border: 0 }} />
);
