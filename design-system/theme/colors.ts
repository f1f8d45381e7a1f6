/**
 * Defines the colours of the theme. The two base pairs come first, because the larger palette
 * reuses them.
 */
const primaryColors = { main: '#002F87', supplementary: '#008767' };
const secondaryColors = { main: '#0071CE', supplementary: '#4E9D2D' };

/**
 * Changing a base colour changes its other uses as well: `primaryColors.main` is also
 * `tonalitys.main[600]`, and `primaryColors.supplementary` also colours the status bar. The scales
 * have gaps, such as no 300 in `tonalitys.main`, so check that a shade exists before using it.
 */
export const colors = {
  primaryColors,
  secondaryColors,
  tonalitys: {
    main: {
      100: '#00B4E3',
      200: secondaryColors.main,
      400: '#0071A3',
      600: primaryColors.main,
      800: '#002E58',
    },
    supplementary: {
      100: '#49C3B1',
      200: '#00B18A',
      300: primaryColors.supplementary,
      400: '#8CC63F',
      500: secondaryColors.supplementary,
      600: '#2E7300',
      900: '#00615C',
    },
  },
  neutralColors: {
    100: '#E4E4E4',
    200: '#FAFAFA',
    300: '#DBDBDB',
    400: '#B4B4B4',
    500: '#757575',
    600: '#212121',
  },
  semanticColors: { error: '#B50303', success: '#407F06', warning: '#E7A304', notification: '#006AF5' },
  backgroundColors: { paper: '#fff', default: '#F1F1F1' },
  commonColors: { black: '#000', white: '#fff' },
  otherColors: { statusBar: primaryColors.supplementary },
};
