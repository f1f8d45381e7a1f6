export const systemAlert = (text: string): void => window.alert(text);
