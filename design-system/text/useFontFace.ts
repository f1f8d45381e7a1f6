import { use } from 'react';
import { Platform } from 'react-native';

import { useFontFamily } from '@/platform/fonts';

import { OstrivanContext } from '../provider';
import { typographyWeights } from '../theme/typography';

type FontWeight = Exclude<keyof typeof typographyWeights, 'undefined'>;

/** On phones, each weight is a separate font. With `fontWeight` as well, Android would make the text even bolder. */
export function useFontFace(face: FontWeight, weight: FontWeight | 'regular' = face) {
  const { fontFamily } = use(OstrivanContext).theme.typography;
  const isWeb = Platform.OS === 'web';
  // Browsers ignore "regular" and would keep the inherited weight.
  const cssWeight = weight === 'regular' ? 'normal' : weight;
  return {
    fontFamily: useFontFamily(isWeb ? fontFamily.web : `${fontFamily.app}-${typographyWeights[face]}`),
    fontWeight: Platform.OS === 'android' ? 'normal' : cssWeight,
  } as const;
}
