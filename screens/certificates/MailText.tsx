/*
 * Shows a text followed by an address in bold, with one space between them even if the text ends
 * in spaces.
 */
import { MessageText } from '@/app/message';
import { estilosGenerales } from '@/app/ui';

interface MailTextProps {
  text: string;
  address: string;
}

export const MailText = ({ text, address }: MailTextProps) => (
  <MessageText>
    {text.trimEnd()} <MessageText style={estilosGenerales.RobotoBold}>{address}</MessageText>
  </MessageText>
);
