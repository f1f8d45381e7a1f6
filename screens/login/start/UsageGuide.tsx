/*
 * Shows the slides again as a guide that returns to "Ayuda". The slides are drawn at once with an
 * empty set of texts and get the stored ones when these have been read.
 */
import { useState } from 'react';

import { ModalGeneral } from '@/app/message';
import type { Navigation } from '@/app/routes';
import { useBackButton, useOnMount } from '@/app/screen';
import { GeneralStatusBarColor, HeaderGeneral } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { getStringConstants, type StringConstants } from '@/core/store';

import { Slides } from './Slides';
import { runStartServices } from './startServices';

export function UsageGuide({ navigation }: { navigation: Navigation }) {
  const [texts, setTexts] = useState<StringConstants>({});

  useOnMount(async () => {
    void ReportEvent.reportarFirebase(29);
    setTexts(await getStringConstants());
  });

  const back = () => navigation.replace('Ayuda');
  useBackButton(back);

  // The start services run on in the background while the screen changes. The header and the back
  // button call `back` alone, without these services.
  function leaveSlides() {
    void runStartServices();
    back();
  }

  return (
    <>
      <GeneralStatusBarColor gradient />
      <HeaderGeneral title="Guía de uso" isVisibleBack isVisibleClose onPressClose={back} />
      <Slides stringConstants={texts} onLeave={leaveSlides} />
      <ModalGeneral error="" />
    </>
  );
}
