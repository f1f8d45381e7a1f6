/*
 * Shows the two answers to a question, deny first, with labels that are looked up as parameters on
 * each render.
 */
import { parameter, type ParameterName } from '@/core/store';

import { MessageButton } from '../buttons';

interface QuestionButtonsProps {
  labels: readonly [deny: ParameterName, allow: ParameterName];
  onDeny?: () => void;
  onAllow?: () => void;
  /**
   * Disables only the allow button, so the member can still deny. `isBusy` disables the deny
   * button too.
   */
  isLocked?: boolean;
  isBusy?: boolean;
}

export function QuestionButtons({ labels: [deny, allow], onDeny, onAllow, isLocked, isBusy }: QuestionButtonsProps) {
  return (
    <>
      <MessageButton label={parameter(deny)} isSecondary disabled={isBusy} onPress={onDeny} />
      <MessageButton label={parameter(allow)} disabled={isLocked} isBusy={isBusy} onPress={onAllow} />
    </>
  );
}
