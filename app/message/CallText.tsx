import { CallLink, type CallLinkProps } from './CallLink';
import { MessageText } from './MessageText';

interface CallTextProps extends CallLinkProps {
  text: string;
}

/** The link replaces `line` in the text, or follows the text. */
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
