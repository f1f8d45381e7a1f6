import { use } from 'react';
import { Platform } from 'react-native';

import { useFontFamily } from '@/platform/fonts';

import { OstrivanContext } from '../provider';
import { typographyWeights } from '../theme/typography';

type FontWeight = Exclude<keyof typeof typographyWeights, 'undefined'>;

/**
 * Family and weight of one face of the kit's font. On phones each face is a font of its own, and Android must not make
 * it bolder still.
 */
export function useFontFace(face: FontWeight, weight: FontWeight | 'regular' = face) {
  const { fontFamily } = use(OstrivanContext).theme.typography;
  const isWeb = Platform.OS === 'web';
  // Browsers know no weight "regular" and would keep the one before.
  const drawnWeight = weight === 'regular' ? 'normal' : weight;
  return {
    fontFamily: useFontFamily(isWeb ? fontFamily.web : `${fontFamily.app}-${typographyWeights[face]}`),
    fontWeight: Platform.OS === 'android' ? 'normal' : drawnWeight,
  } as const;
}
