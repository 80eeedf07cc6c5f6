import { colors } from '@/ui/theme/colors';
import { Icon } from './Icon';

interface ExpandIconProps {
  points: 'up' | 'down';
  color?: string;
  testID?: string;
}

/** The chevron beside a title that expands and collapses the content below it. */
export function ExpandIcon({ points, color = colors.lightGrey, testID }: ExpandIconProps) {
  const name = points === 'up' ? 'expand-less' : 'expand-more';
  return <Icon useMaterialIcon name={name} size={30} color={color} testID={testID} />;
}
