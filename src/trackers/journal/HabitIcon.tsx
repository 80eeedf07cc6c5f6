import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import type { HabitTag } from './habits';

const { habitTagIcons } = testIDs.journaling;

interface HabitIconProps {
  habit: HabitTag;
  size?: number;
  isFaint?: boolean;
}

export function HabitIcon({ habit: { title }, size = 20, isFaint = false }: HabitIconProps) {
  const testId = habitTagIcons[title.toLowerCase() as Lowercase<typeof title>];
  return (
    <Icon
      name={title}
      size={size}
      color={colors.darkBlue}
      style={{ opacity: isFaint ? 0.5 : 1 }}
      {...accessibilityProdOrQA({ testId, accessible: true })}
    />
  );
}
