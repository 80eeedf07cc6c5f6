import { InlineButton, type InlineButtonProps } from './InlineButton';

interface IconButtonProps extends InlineButtonProps {
  /** What a screen reader says: an icon has no words of its own. */
  accessibilityLabel: string;
}

/** A button whose content is an icon or a drawing. */
export function IconButton(props: IconButtonProps) {
  return <InlineButton {...props} />;
}
