import { withSingleTap } from '@/ui/touch/withSingleTap';
import { CheckedMealItem, type CheckedMealItemProps } from './CheckedMealItem';
import { UncheckedMealItem } from './UncheckedMealItem';

interface MealItemProps extends Partial<CheckedMealItemProps> {
  onPress: () => void;
}

/** A row of a day's meals: one that is logged, or one still to come. */
export function MealItem({ onPress, types, ...meal }: MealItemProps) {
  const open = withSingleTap(onPress);
  if (!types) return <UncheckedMealItem time={meal.time} onPress={open} />;
  return <CheckedMealItem {...meal} types={types} onPress={open} />;
}
