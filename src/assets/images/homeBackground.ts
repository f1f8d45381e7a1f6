/*
 * Draws the home screen's background as an SVG string: a sky with a sun, three butterflies and
 * four layers of hills.
 */
import { butterfly } from './mariposa';

/**
 * SVG applies the transforms from right to left, so the butterfly is scaled and turned around its
 * own centre before it is moved to a place in the 800 × 1200 picture. The opacity is set on the
 * group, so the overlapping wings do not show through each other.
 */
const flying = (place: string, opacity: number) =>
  `<g transform="${place}" opacity="${opacity}">${butterfly('#1B9AD8', '#7CCBEE', '#2F80BF')}</g>`;

/**
 * "slice" fills the screen and crops the rest, keeping the top: on 400 × 800 the scale is 0.67,
 * and about 67 is lost at each side. Later shapes cover earlier ones, so the order runs from sky
 * to front hill. The far, middle and near hills end in a straight edge at 700, 900 and 1100, which
 * the next layer must hide. The sun fades out at 250 + 340 = 590, before its rectangle ends at
 * 700, so no edge shows.
 */
export const background_1 = `<svg xmlns="http://www.w3.org/2000/svg" width="100%" height="100%" viewBox="0 0 800 1200" preserveAspectRatio="xMidYMin slice">
  <defs>
    <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
      <stop offset="0" stop-color="#A6DBF5"/>
      <stop offset="0.3" stop-color="#E4F5FD"/>
      <stop offset="1" stop-color="#F4FBFE"/>
    </linearGradient>
    <radialGradient id="sun" gradientUnits="userSpaceOnUse" cx="250" cy="250" r="340">
      <stop offset="0" stop-color="#ffffff"/>
      <stop offset="0.13" stop-color="#ffffff" stop-opacity="0.85"/>
      <stop offset="0.5" stop-color="#ffffff" stop-opacity="0.3"/>
      <stop offset="1" stop-color="#ffffff" stop-opacity="0"/>
    </radialGradient>
    <linearGradient id="far" gradientUnits="userSpaceOnUse" x1="0" y1="250" x2="0" y2="500">
      <stop offset="0" stop-color="#B5DFF4"/>
      <stop offset="1" stop-color="#EEF8FD"/>
    </linearGradient>
    <linearGradient id="middle" gradientUnits="userSpaceOnUse" x1="0" y1="370" x2="0" y2="640">
      <stop offset="0" stop-color="#9BD4F1"/>
      <stop offset="1" stop-color="#EAF7FD"/>
    </linearGradient>
    <linearGradient id="near" gradientUnits="userSpaceOnUse" x1="0" y1="520" x2="0" y2="860">
      <stop offset="0" stop-color="#A2D8F2"/>
      <stop offset="1" stop-color="#E4F4FC"/>
    </linearGradient>
    <linearGradient id="front" gradientUnits="userSpaceOnUse" x1="0" y1="840" x2="0" y2="1200">
      <stop offset="0" stop-color="#A9DBF4"/>
      <stop offset="1" stop-color="#67BAE6"/>
    </linearGradient>
  </defs>
  <path fill="url(#sky)" d="M0 0h800v1200H0z"/>
  <path fill="url(#sun)" d="M0 0h800v700H0z"/>
  ${flying('translate(552 128) rotate(24) scale(0.36)', 0.85)}
  ${flying('translate(446 72) rotate(-18) scale(0.2)', 0.55)}
  ${flying('translate(640 66) rotate(38) scale(0.13)', 0.4)}
  <path fill="url(#far)" d="M0 378Q50 338 75 320Q100 302 125 307Q150 312 175 322Q200 331 225 318Q250 305 275 287Q300 269 325 282Q350 296 375 308Q400 321 425 302Q450 283 475 260Q500 238 525 256Q550 275 575 294Q600 314 625 310Q650 305 675 302Q700 298 725 323Q750 348 775 367L800 386V700H0z"/>
  <path fill="url(#middle)" d="M0 392Q50 406 75 416Q100 427 125 443Q150 459 175 470Q200 481 225 474Q250 466 275 456Q300 446 325 426Q350 405 375 380Q400 355 425 372Q450 389 475 410Q500 430 525 442Q550 453 575 466Q600 480 625 466Q650 453 675 434Q700 416 725 404Q750 391 775 384L800 376V900H0z"/>
  <path fill="url(#near)" d="M0 614Q100 570 150 547Q200 524 250 540Q300 556 350 576Q400 595 450 608Q500 621 550 604Q600 587 650 568Q700 548 750 562L800 575V1100H0z"/>
  <path fill="url(#front)" d="M0 900C130 850 250 866 380 905C520 946 660 940 800 885V1200H0z"/>
</svg>`;
