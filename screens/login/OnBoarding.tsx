import { useState } from 'react';

import { ModalGeneral } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useMessage, useOnMount, useTimers } from '@/app/screen';
import { GeneralStatusBarColor, Loading } from '@/app/ui';
import { clearAllAsyncStorage, clearSomeAsyncStorage, getStringConstants, type StringConstants } from '@/core/store';
import { deleteOrphanedCopies } from '@/platform/localFileCopy';

import { findNextScreen, type NextScreen } from './start/nextScreen';
import { Slides } from './start/Slides';
import { runStartServices } from './start/startServices';
import { UsageGuide } from './start/UsageGuide';

type OnBoardingProps = ScreenProps<'OnBoarding'>;

export const OnBoarding = ({ navigation, route }: OnBoardingProps) =>
  route.params?.comeFrom ? <UsageGuide navigation={navigation} /> : <Start navigation={navigation} />;

function Start({ navigation }: Pick<OnBoardingProps, 'navigation'>) {
  const { message, showMessage } = useMessage();
  const { after } = useTimers();
  const [isPrepared, setPrepared] = useState(false);
  const [showSlider, setShowSlider] = useState(false);
  const [texts, setTexts] = useState<StringConstants>({});

  async function prepare(next?: NextScreen) {
    await clearSomeAsyncStorage(next?.name === 'Home');
    const loaded = await runStartServices(next !== undefined);
    setPrepared(true);
    if (loaded && !loaded.isSaved) showMessage('error_interno');
    return loaded;
  }

  async function start() {
    const next = await findNextScreen();
    if (next?.name === 'Home') {
      await Promise.all([prepare(next), ObserverContracts.getStateContracts()]);
      navigation.replace('Home');
    } else if (next) {
      await prepare(next);
      navigation.replace(next.name, next.params);
    } else {
      // The slides use the saved text, so that it doesn't change while the member is reading.
      setTexts(await getStringConstants());
      const loaded = await prepare();
      const show = () => setShowSlider(true);
      if (loaded?.isSaved) after(1200, show);
      else show();
    }
  }

  useOnMount(() => {
    start().catch(() => {
      showMessage('error_interno', clearAllAsyncStorage);
      setShowSlider(true);
    });
    // This blocks the app, but costs no time here, because `start()` has to wait for the storage anyway.
    deleteOrphanedCopies();
  });

  async function leaveSlides() {
    // The slides also appear if the start has failed. Prepare again in that case.
    if (!isPrepared) {
      setShowSlider(false);
      await prepare();
    }
    navigation.replace('Login');
  }

  // Inline, because a modal would only open after the splash screen has disappeared.
  if (!showSlider) return <Loading isInline />;
  return (
    <>
      <GeneralStatusBarColor onBoarding style="dark-content" />
      <Slides stringConstants={texts} onLeave={leaveSlides} />
      <ModalGeneral {...message} />
    </>
  );
}
