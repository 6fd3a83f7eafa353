export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** Android and browser: may be left without choosing a button. Off by default. */
  cancelable?: boolean;
  onDismiss?: () => void;
  userInterfaceStyle?: 'light' | 'dark';
}

export interface AlertRequest {
  id: number;
  title: string;
  message: string;
  buttons: AlertButton[];
  options: AlertOptions;
}
