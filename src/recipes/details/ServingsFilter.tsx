import { useState } from 'react';
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { Icon } from '@/ui/icons/Icon';
import { SelectPicker } from '@/ui/pickers/SelectPicker';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

const MOST_SERVINGS = 10;

const Field = styled(SelectPicker)`
  flex-direction: row;
  align-items: center;
  column-gap: ${Spacing.Two}px;
  height: ${Spacing.Eleven}px;
  padding: 0 ${Spacing.Three}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${Radius.s}px;
`;

function labelOf(servings: number): string {
  return `${servings}  ${i18nService.t(servings === 1 ? 'verdalo.serving' : 'verdalo.servings')}`;
}

function getPickerItems() {
  return Array.from({ length: MOST_SERVINGS }, (_, index) => ({
    title: labelOf(index + 1),
    value: index + 1,
  }));
}

interface ServingsFilterProps {
  /** The number that the amounts on the screen are for. */
  numberOfServings: number;
  /** The recipe's name, for analytics. */
  displayName: string;
  /** Resolves once the amounts are rescaled, or the request for it has failed. */
  onDone: (servings: number) => Promise<unknown>;
}

/** Shows the chosen number as an optimistic update, and takes it back if the amounts fail to be rescaled. */
export function ServingsFilter({ numberOfServings, displayName, onDone }: ServingsFilterProps) {
  const { t } = i18nService.useTranslation();
  const [awaited, setAwaited] = useState<number>();
  const itemKey = awaited ?? numberOfServings;

  const apply = async (servings: number) => {
    tealium.trackEvent(
      'recipe_serving_adjustment',
      withMembership({
        original_value: String(itemKey),
        set_value: String(servings),
        adjustment_type: itemKey > servings ? 'decrease' : 'increase',
        recipe_name: displayName,
      }),
    );
    setAwaited(servings);
    await onDone(servings);
    setAwaited(undefined);
  };

  return (
    <Field
      title={t('verdalo.servingSize')}
      items={getPickerItems()}
      value={itemKey}
      onSelect={apply}
      {...accessibilityProps(testIDs.recipeDetailsServingsDropdown, {
        accessibilityLabel: labelOf(itemKey),
      })}
    >
      <Text size="small">{labelOf(itemKey)}</Text>
      <Icon name="Chevron-Down" size={18} color={colors.charcoal} />
    </Field>
  );
}
