import { InlineButton, type InlineButtonProps } from './InlineButton';

interface IconButtonProps extends InlineButtonProps {
  /** What a screen reader says: an icon has no words of its own. */
  accessibilityLabel: string;
}

/** Makes a button of the icon or drawing in it. */
export function IconButton(props: IconButtonProps) {
  return <InlineButton {...props} />;
}
