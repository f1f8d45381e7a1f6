import { useState } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

import { isWebUrl } from '@/platform/isWebUrl';
import { WebPage } from '@/platform/webPage';

import { useOnMount, useTimers } from '../screen';
import { estilosGenerales, Loading } from '../ui';

/** A page that never says that it has loaded is shown as it is. */
const LOAD_TIMEOUT_MS = 15_000;

interface PageViewProps {
  url: string;
  /** The page can't be fetched, or may not be shown. Its place stays empty. */
  onFail?: () => void;
  /** A later page can't be loaded, and the current one stays. */
  onLaterFail?: () => void;
}

/** An outside page in the rest of a screen. It belongs right below the header, or the keyboard hides its fields. */
export function PageView({ url, onFail, onLaterFail }: PageViewProps) {
  const [hasPage, setHasPage] = useState(isWebUrl(url));
  const [isCovered, setCovered] = useState(true);
  const { after } = useTimers();

  const uncover = () => after(400, () => setCovered(false));
  const fail = () => {
    setHasPage(false);
    uncover();
    onFail?.();
  };

  useOnMount(() => {
    if (!hasPage) fail();
    after(LOAD_TIMEOUT_MS, () => setCovered(false));
  });

  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS !== 'ios'} style={estilosGenerales.flex}>
      {hasPage && <WebPage url={url} onReady={uncover} onFail={fail} onLaterFail={onLaterFail} />}
      {isCovered && <Loading isInline />}
    </KeyboardAvoidingView>
  );
}
