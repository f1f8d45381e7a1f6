/** The logo of the authority that supervises the insurer. */
export const supersaludUpdate = `<svg xmlns="http://www.w3.org/2000/svg" width="174" height="108" viewBox="0 0 174 108">
  <path fill="none" stroke="#01569C" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" d="M87 8l22 7v13c0 12-8 20-22 26c-14-6-22-14-22-26V15z"/>
  <path fill="none" stroke="#0098DA" stroke-width="5" stroke-linecap="round" d="M87 21v19M77.5 30.5h19"/>
  <text x="87" y="80" text-anchor="middle" font-family="Roboto, Helvetica, Arial, sans-serif" font-size="24" font-weight="bold" fill="#01569C">Supersalud</text>
  <text x="87" y="99" text-anchor="middle" font-family="Roboto, Helvetica, Arial, sans-serif" font-size="12" letter-spacing="4" fill="#4F4F4F">VIGILADO</text>
</svg>`;
