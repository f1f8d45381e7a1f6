import type { OwnPageProps } from './ownPage';

/** A frame that has no part in the app's own storage. */
export const OwnPage = ({ html, title }: OwnPageProps) => (
  <iframe srcDoc={html} title={title} sandbox="allow-scripts" style={{ flex: 1, border: 0 }} />
);
