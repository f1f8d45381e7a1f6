import { Alert } from 'react-native';

export const systemAlert = (text: string): void => Alert.alert(text);
