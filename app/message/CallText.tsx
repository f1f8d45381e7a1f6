import { CallLink, type CallLinkProps } from './CallLink';
import { MessageText } from './MessageText';

interface CallTextProps extends CallLinkProps {
  text: string;
}

/** A paragraph with a line of the insurer, as a link where the text names it, and else at the end. */
export function CallText({ text, ...link }: CallTextProps) {
  const [before = '', ...after] = text.split(link.line);
  return (
    <MessageText>
      {before.replace(/\S$/, '$& ')}
      <CallLink {...link} />
      {after.join(link.line)}
    </MessageText>
  );
}
