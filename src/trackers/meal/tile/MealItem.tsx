import { withSingleTap } from '@/ui/touch/withSingleTap';
import { CheckedMealItem, type CheckedMealItemProps } from './CheckedMealItem';
import { UncheckedMealItem } from './UncheckedMealItem';

interface MealItemProps extends Partial<CheckedMealItemProps> {
  onPress: () => void;
  /** Nothing is logged on the whole day. */
  empty?: boolean;
}

/** A row of a day's meals: one that is logged, or one still to come. */
export function MealItem({ onPress, types, empty, ...meal }: MealItemProps) {
  const open = withSingleTap(onPress);
  if (empty || !types) return <UncheckedMealItem time={meal.time} onPress={open} />;
  return <CheckedMealItem {...meal} types={types} onPress={open} />;
}
