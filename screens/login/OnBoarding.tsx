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

/** What a member sees while the app gets ready, and the slides when it is there for the first time. */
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
      // As the last start has left them: the slides don't change under the member's eyes.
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
    // The start waits for what is stored meanwhile.
    deleteOrphanedCopies();
  });

  async function leaveSlides() {
    // The slides are also there when the start has failed, which is made up for now.
    if (!isPrepared) {
      setShowSlider(false);
      await prepare();
    }
    navigation.replace('Login');
  }

  // Drawn in the screen: a window of its own would open after the splash screen has gone.
  if (!showSlider) return <Loading isInline />;
  return (
    <>
      <GeneralStatusBarColor onBoarding style="dark-content" />
      <Slides stringConstants={texts} onLeave={leaveSlides} />
      <ModalGeneral {...message} />
    </>
  );
}
