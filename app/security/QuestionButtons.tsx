import { parameter, type ParameterName } from '@/core/store';

import { MessageButton } from '../buttons';

interface QuestionButtonsProps {
  /** Names of the parameters that hold the labels. */
  labels: readonly [deny: ParameterName, allow: ParameterName];
  onDeny?: () => void;
  onAllow?: () => void;
  /** The member has something to do before allowing. */
  isLocked?: boolean;
  /** What was allowed is under way, and can't be taken back. */
  isBusy?: boolean;
}

/** The two buttons of a dialog that asks for leave. */
export function QuestionButtons({ labels: [deny, allow], onDeny, onAllow, isLocked, isBusy }: QuestionButtonsProps) {
  return (
    <>
      <MessageButton label={parameter(deny)} isSecondary disabled={isBusy} onPress={onDeny} />
      <MessageButton label={parameter(allow)} disabled={isLocked} isBusy={isBusy} onPress={onAllow} />
    </>
  );
}
