export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** Shows a dialog that stays until one of its buttons is pressed. Without `buttons` it has "OK". */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
