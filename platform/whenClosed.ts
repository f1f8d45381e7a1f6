import { Platform } from 'react-native';

/** Longer than iOS takes to close a picker, in milliseconds. */
const CLOSING = 500;

/** iOS answers when a picker begins to close. No window of the app's own would open before it has gone. */
export const whenClosed = <Answer>(answer: Promise<Answer>): Promise<Answer> =>
  answer.finally(() => Platform.OS === 'ios' && new Promise((resolve) => setTimeout(resolve, CLOSING)));
