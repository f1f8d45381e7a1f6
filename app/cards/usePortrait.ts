import { useEffect, useState } from 'react';

import { constantesLocales } from '@/core/constants';
import { documentNumberValue } from '@/services/labels';
import { getPortraits } from '@/services/portraits';

const { URL_PHOTO_DEFAULT } = constantesLocales;

/** The given photo, or the portrait that the insurer has; nothing until it has answered. */
export function usePortrait(photo: string | undefined, documentType: string, documentNumber: string | number) {
  const [portrait, setPortrait] = useState<string>();

  useEffect(() => {
    if (photo) return;
    let isShown = true;
    void getPortraits([{ documentType, documentNumber: documentNumberValue(documentNumber) }], (answer, isError) => {
      if (!isShown) return;
      const picture = answer?.data?.[0]?.urlPhoto;
      if (isError) setPortrait(URL_PHOTO_DEFAULT);
      else if (picture) setPortrait(`data:image/jpg;base64,${picture}`);
    });
    return () => {
      isShown = false;
    };
  }, [photo, documentType, documentNumber]);

  return photo ?? portrait;
}
