import { CallLink, type CallLinkProps } from './CallLink';
import { MessageText } from './MessageText';

interface CallTextProps extends CallLinkProps {
  text: string;
}

/** Turns `line` into a link, or adds the link at the end if the text doesn't contain it. */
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
