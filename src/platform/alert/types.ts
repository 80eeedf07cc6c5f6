export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

interface AlertOptions {
  /** Whether it can be closed without a button. */
  cancelable?: boolean;
  /** It was closed without a button. */
  onDismiss?: () => void;
}

export interface SystemAlert {
  /** Without buttons there is one, "OK". */
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
}
