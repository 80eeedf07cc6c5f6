/*
 * Draws a row of chips for the lean protein, with the chosen one in green. The choice lives with
 * the caller: a press on another chip replaces it, and a press on the chosen one hands back
 * `LeanType.Unselected` instead of undefined.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { getLeanTypes, LeanType } from '@/trackers/meal/mealTypes';
import { Text } from '@/ui/text/Text';
import { Chip, Controls, ControlsRow, greenChip, plainChip } from './editorParts';

interface LeanTypeOptionProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The selection is told twice, by the chip's colours and by `aria-checked`, because a screen
 * reader can't convey the colours.
 */
function LeanTypeOption({ title, isSelected, onPress }: LeanTypeOptionProps) {
  return (
    <Chip
      {...(isSelected ? greenChip : plainChip)}
      accessibilityLabel={title}
      aria-checked={isSelected}
      onPress={onPress}
    >
      <Text weight="regular" size="small">
        {title}
      </Text>
    </Chip>
  );
}

interface LeanValueProps {
  /**
   * While this is undefined, no chip is marked.
   */
  value?: LeanType;
  setValue: (value: LeanType) => void;
}

/** The lean protein of a Verdalo meal. A second press takes the choice back. */
export function LeanValue({ value, setValue }: LeanValueProps) {
  const { t } = i18nService.useTranslation();
  return (
    <ControlsRow>
      <Text weight="regular">{t('trackers.meal.leans')}</Text>
      <Controls>
        {getLeanTypes().map((option) => (
          <LeanTypeOption
            key={option.value}
            title={option.title}
            isSelected={option.value === value}
            onPress={() => setValue(option.value === value ? LeanType.Unselected : option.value)}
          />
        ))}
      </Controls>
    </ControlsRow>
  );
}
