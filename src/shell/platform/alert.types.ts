export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** Shows a message that waits for an answer; without buttons of its own it has "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
