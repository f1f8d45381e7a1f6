/**
 * Defines the font families, the size and line height of each text variant, and the suffix that
 * names the font of each weight. A text takes its variant from here and then one size and one line
 * height, depending on the device. In the apps, family and suffix are joined with a hyphen, as in
 * `ProximaNova-Bold`.
 */
export interface TextVariant {
  /**
   * `normal` applies to text without `bold`. It is split because the web uses the word `regular`,
   * which is not a key of `typographyWeights`.
   */
  fontWeight: { bold: 'bold'; normal: { web: 'regular' | 'bold'; app: 'normal' | 'bold' } };
  /**
   * `sizeTablet` applies to windows wider than 720, `sizeMovil` to all others.
   */
  fontSize: { sizeMovil: number; sizeTablet: number };
  lineHeight: { lineHeightMovil: number; lineHeightTablet: number };
  letterSpacing?: number;
}

/**
 * One object shared by all variants except `button`, so a change here reaches six of them.
 */
const fontWeight: TextVariant['fontWeight'] = { bold: 'bold', normal: { web: 'regular', app: 'normal' } };

/**
 * `satisfies` checks the entries but keeps their exact keys, so a misspelled variant is still a
 * compile error where it is used. The second half of its union is there for `fontFamily`, which is
 * not a variant.
 */
export const typography = {
  fontFamily: { web: 'Proxima Nova', app: 'ProximaNova' },
  h1: {
    fontWeight,
    fontSize: { sizeMovil: 26, sizeTablet: 35 },
    lineHeight: { lineHeightMovil: 31, lineHeightTablet: 42 },
  },
  h2: {
    fontWeight,
    fontSize: { sizeMovil: 24, sizeTablet: 32 },
    lineHeight: { lineHeightMovil: 29, lineHeightTablet: 38 },
  },
  h3: {
    fontWeight,
    fontSize: { sizeMovil: 20, sizeTablet: 28 },
    lineHeight: { lineHeightMovil: 24, lineHeightTablet: 33 },
  },
  h4: {
    fontWeight,
    fontSize: { sizeMovil: 16, sizeTablet: 18 },
    lineHeight: { lineHeightMovil: 19, lineHeightTablet: 21 },
  },
  subtitle: {
    fontWeight,
    fontSize: { sizeMovil: 14, sizeTablet: 16 },
    lineHeight: { lineHeightMovil: 16, lineHeightTablet: 19 },
  },
  body: {
    fontWeight,
    fontSize: { sizeMovil: 14, sizeTablet: 16 },
    lineHeight: { lineHeightMovil: 16, lineHeightTablet: 19 },
  },
  button: {
    fontWeight: { bold: 'bold', normal: { web: 'bold', app: 'bold' } },
    fontSize: { sizeMovil: 16, sizeTablet: 16 },
    lineHeight: { lineHeightMovil: 16, lineHeightTablet: 16 },
    letterSpacing: 0.48,
  },
} satisfies Record<string, TextVariant | Record<'web' | 'app', string>>;

/** The suffix of the font name for each weight. */
export const typographyWeights = {
  100: 'Thin',
  300: 'Light',
  400: 'Regular',
  normal: 'Regular',
  600: 'SemiBold',
  700: 'Bold',
  bold: 'Bold',
  800: 'ExtraBld',
  900: 'Black',
  undefined: 'Regular',
};
