export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface AlertOptions {
  /** Whether it can be closed without a button. */
  cancelable?: boolean;
  /** Called when the alert is closed without a button. */
  onDismiss?: () => void;
}

export interface SystemAlert {
  /** Shows a single button, "OK", if `buttons` is missing. */
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
}
