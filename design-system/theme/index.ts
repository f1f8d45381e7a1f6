/*
 * Joins the parts of the theme into one object and derives the type from it, so the two cannot
 * drift apart.
 */
import { colors } from './colors';
import { opacities } from './opacities';
import { sizes } from './sizes';
import { spacing } from './spacing';
import { typography } from './typography';

export const theme = { colors, opacities, typography, spacing, sizes };
export type Theme = typeof theme;

export { IconSizes } from './sizes';
