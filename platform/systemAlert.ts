import { Alert, type AlertButton } from 'react-native';

/**
 * Shows a dialog of the system's own. Without buttons it has one, which only closes it.
 * There are three at the most, and the last one is where people look for consent.
 */
export const systemAlert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  Alert.alert(title, message, buttons);
