import { SmallButton, type SmallButtonProps } from './SmallButton';

interface IconButtonProps extends SmallButtonProps {
  /** What a screen reader says: an icon has no words of its own. */
  accessibilityLabel: string;
}

/** Makes a button of the icon or drawing in it. */
export function IconButton(props: IconButtonProps) {
  return <SmallButton {...props} />;
}
