import { parameter, type ParameterName } from '@/core/store';

import { MessageButton } from '../buttons';

interface QuestionButtonsProps {
  labels: readonly [deny: ParameterName, allow: ParameterName];
  onDeny?: () => void;
  onAllow?: () => void;
  /** Disables the allow button, for example until the member accepts the terms. */
  isLocked?: boolean;
  /** Set this while the allowed action runs. It also disables the deny button. */
  isBusy?: boolean;
}

/** The two buttons of a dialog that asks for permission. */
export function QuestionButtons({ labels: [deny, allow], onDeny, onAllow, isLocked, isBusy }: QuestionButtonsProps) {
  return (
    <>
      <MessageButton label={parameter(deny)} isSecondary disabled={isBusy} onPress={onDeny} />
      <MessageButton label={parameter(allow)} disabled={isLocked} isBusy={isBusy} onPress={onAllow} />
    </>
  );
}
