import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { Reach } from '@/ui/touch/Reach';

export interface SmallButtonProps extends TouchableOpacityProps {
  /** How far beside the button a press still counts. */
  reach?: number;
}

/** A word or a mark to press, which is smaller than a fingertip. */
export function SmallButton({ reach = 12, children, ...rest }: SmallButtonProps) {
  return (
    <TouchableOpacity role="button" {...rest}>
      <Reach by={reach} />
      {children}
    </TouchableOpacity>
  );
}
