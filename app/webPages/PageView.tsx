import { useState } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

import { isWebUrl } from '@/platform/isWebUrl';
import { WebPage } from '@/platform/webPage';

import { useOnMount, useTimers } from '../screen';
import { estilosGenerales, Loading } from '../ui';

/** After this time, the page is shown even if it has not reported that it has loaded. */
const LOAD_TIMEOUT_MS = 15_000;

interface PageViewProps {
  url: string;
  /** Called if the page can't be loaded or its URL is not allowed. */
  onFail?: () => void;
  /** Called if a later page, for example from a link, can't be loaded. */
  onLaterFail?: () => void;
}

/** Render it directly below the header, or the keyboard covers its fields. */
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
