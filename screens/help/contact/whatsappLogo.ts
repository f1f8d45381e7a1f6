/**
 * Markup with its own fill colours. The white path has to come second, because SVG paints later
 * elements over earlier ones.
 */
export const whatsappLogo = `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">
  <path fill="#25D366" d="M12 1.5a10.5 10.5 0 0 0-9.1 15.7L1.5 22.5l5.4-1.4A10.5 10.5 0 1 0 12 1.5z"/>
  <path fill="#fff" d="M13.1 13.9a.5.5 0 0 0 .6-.15l.2-.25a1 1 0 0 1 .8-.4h1.5a1 1 0 0 1 1 1v1.5a1 1 0 0 1-1 1 9 9 0 0 1-9-9 1 1 0 0 1 1-1h1.5a1 1 0 0 1 1 1v1.5a1 1 0 0 1-.4.8l-.23.18a.5.5 0 0 0-.15.62 7 7 0 0 0 3.2 3.2z"/>
</svg>`;
