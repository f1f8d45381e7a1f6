/*
 * Shows the advice on passwords, with its wording taken from parameters: a bold heading, then the
 * content lines, then the recommendations.
 */
import { StyleSheet, View } from 'react-native';

import { parameter, type ParameterName, parsedParameter } from '@/core/store';

import { MessageText } from '../message';
import { estilosGenerales } from '../ui';

/**
 * The parameter has to parse to an array. Entries that aren't strings are converted by the
 * template.
 */
const lines = (name: ParameterName, mark: string): string[] =>
  parsedParameter(name).map((line: unknown) => `${mark} ${line}`);

export const PasswordRules = () => (
  <View style={styles.list}>
    <MessageText style={estilosGenerales.RobotoBold}>{parameter('MSG_PASSWORD_REMEMBER')}</MessageText>
    {[...lines('MSG_FORTALEZA_CONTENT_BODY', '·'), ...lines('MSG_PASSWORD_RECOMMENDATIONS', '-')].map((line, index) => (
      <MessageText key={index}>{line}</MessageText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 6 },
});
