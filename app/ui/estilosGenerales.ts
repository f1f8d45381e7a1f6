/*
 * Collects styles that components share, from fonts and small spacing helpers to the radio button,
 * shadows and the header's title. Components combine them in style arrays, where later entries
 * win. Two entries are functions that take a color and return a style, so they have to be called.
 * The platform and window height are read once, when the module loads, so resizing the window
 * later doesn't change these styles.
 */
import { Dimensions, Platform, StyleSheet } from 'react-native';

import { colores } from './colores';

const { azulArvelia1, azulArvelia2, azulArvelia4 } = colores.coloresPrimarios;

/** iPhone X and later. */
const isNotchedPhone = Platform.OS === 'ios' && !Platform.isPad && Dimensions.get('window').height >= 812;

/**
 * Short names with a number give the side and the amount: `pb10` is a bottom padding of 10.
 * Circles have a radius of half their size, so change both together. The ring of `radioButton` is
 * 20 wide with a border of 2, which leaves 16 inside, and the dot of 10 has 3 around it. Android
 * draws shadows from `elevation`, and iOS from the `shadow` values, so shadow styles set both. On
 * notched phones `hAuto` is undefined, which style arrays ignore.
 */
export const estilosGenerales = {
  ...StyleSheet.create({
    robotoRegular: { fontFamily: 'Roboto-Regular' },
    robotoMedium: { fontFamily: 'Roboto-Medium' },
    RobotoBold: { fontFamily: 'Roboto-Bold' },
    RobotoLight: { fontFamily: 'Roboto-Light' },
    HindSemiBold: { fontFamily: 'Hind-SemiBold' },

    flex: { flex: 1 },
    fila: { flexDirection: 'row' },
    centroVertical: { alignItems: 'center' },
    espaciado: { justifyContent: 'space-around' },
    finalHorizontal: { justifyContent: 'flex-end' },

    p0: { padding: 0 },
    pl0: { paddingLeft: 0 },
    pr0: { paddingRight: 0 },
    pt0: { paddingTop: 0 },
    pb0: { paddingBottom: 0 },
    pb5: { paddingBottom: 5 },
    pb10: { paddingBottom: 10 },
    pr25: { paddingRight: 25 },
    mt0: { marginTop: 0 },
    mt5: { marginTop: 5 },
    mt15: { marginTop: 15 },
    mb5: { marginBottom: 5 },
    mb15: { marginBottom: 15 },

    alto50: { height: 50 },

    imgCirculoDatos: {
      width: 101,
      height: 101,
      borderRadius: 101 / 2,
      overflow: 'hidden',
      backgroundColor: '#f7f7f7',
      borderWidth: 5,
      borderColor: '#eeeeee',
      shadowColor: '#000',
      shadowOffset: { width: 0, height: 4 },
      shadowOpacity: 0.25,
      shadowRadius: 4,
      elevation: Platform.OS === 'android' ? 10 : 27,
    },
    btnCirculoDatos: {
      position: 'absolute',
      bottom: 9,
      right: -13,
      zIndex: 3,
      borderRadius: 40,
      backgroundColor: azulArvelia1,
    },

    radioButton: {
      width: 20,
      height: 20,
      borderRadius: 10,
      borderWidth: 2,
      borderColor: azulArvelia4,
      backgroundColor: '#fff',
      alignItems: 'center',
      justifyContent: 'center',
    },
    radioButtonInterno: { width: 10, height: 10, borderRadius: 5, backgroundColor: azulArvelia4 },

    fortalezaContrasenaMainContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-around',
      height: 50,
      marginTop: 17,
      marginBottom: 32,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: '#e1e1e1',
      backgroundColor: 'rgba(242, 242, 242, 0.5)',
    },
    fortalezaContLeftContainer: { flex: 3, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start' },
    fortalezaContrasenaText: {
      fontSize: 14,
      fontWeight: 'normal',
      textDecorationLine: 'underline',
      textDecorationColor: azulArvelia2,
      color: azulArvelia2,
    },

    boxTittle: { fontFamily: 'Hind-SemiBold', fontSize: 16, fontWeight: '600', lineHeight: 24, color: '#424f64' },
    boxButton: {
      fontFamily: 'Roboto-Regular',
      fontSize: 14,
      fontWeight: 'bold',
      lineHeight: 16,
      letterSpacing: 1,
      textAlign: 'center',
      color: azulArvelia4,
    },
    cardShadow: {
      shadowColor: '#000',
      shadowOffset: { width: Platform.OS === 'android' ? 10 : 0, height: 1 },
      shadowOpacity: 0.4,
      shadowRadius: 1,
      elevation: 1,
    },

    labelMisDatos: { fontFamily: 'Roboto-Bold', fontSize: 13, lineHeight: 16 },
    iconoMisdatos: { fontSize: 28, textAlign: 'right' },
    colorIconMisdatos1: { color: '#757575' },
    bordechangeDate: { borderBottomWidth: 2, borderBottomColor: azulArvelia4 },
    bordeB: { borderBottomWidth: 1, borderBottomColor: '#000' },

    btnLg: { justifyContent: 'center' },
    primaryBgColor: { backgroundColor: azulArvelia4, color: '#FFF' },
    SecondaryBgColor: { backgroundColor: '#FFF', color: azulArvelia4 },
    btnCenter: { marginHorizontal: 'auto' },

    titleHeader: { color: '#FFF', letterSpacing: 0, marginLeft: 60 },
  }),

  // Notched phones have no `hAuto`, so elements with this style keep their fixed height there.
  ...(isNotchedPhone ? {} : { hAuto: { height: 'auto' } as const }),

  // Rounds only its right corners, with the same radius of 4 as
  // `fortalezaContrasenaMainContainer`, so that its background follows the border there. Beside
  // `fortalezaContLeftContainer`, which has a `flex` of 3, it gets a quarter of the width: 80 of
  // 320.
  fortalezaContRightContainer: (backgroundColor: string) =>
    ({
      flex: 1,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopRightRadius: 4,
      borderBottomRightRadius: 4,
      backgroundColor,
    }) as const,

  // `as const` keeps values such as 'uppercase' as literal types. Without it they would widen to
  // `string`, which the style props don't accept. The entries above get this from
  // `StyleSheet.create`, which takes style objects but not functions like this one.
  textoFortalezaCont: (color: string) =>
    ({
      fontFamily: 'Roboto-Regular',
      fontSize: 13,
      letterSpacing: 1,
      textTransform: 'uppercase',
      textAlign: 'center',
      verticalAlign: 'middle',
      color,
    }) as const,
};
