import { MessageText } from '@/app/message';
import { estilosGenerales } from '@/app/ui';

interface MailTextProps {
  text: string;
  address: string;
}

/** A paragraph in a message that ends in an e-mail address. */
export const MailText = ({ text, address }: MailTextProps) => (
  <MessageText>
    {text.trimEnd()} <MessageText style={estilosGenerales.RobotoBold}>{address}</MessageText>
  </MessageText>
);
