/*
 * Renders one row of the history: an icon for the entry's source, its value and its day. Pressing
 * the row opens the entry screen with the record as the initial value. The unit setting comes from
 * the store, not from the props, so changing it re-renders the row in spite of `memo`.
 */
import { memo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getIsImperial } from '@/app/member/units/selectors';
import { HealthAppDrawing } from '@/assets/drawings/HealthAppDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import type { BodyCompositionRecord } from '@/trackers/bodyComposition/api';
import type { BodyCompositionModel } from '@/trackers/bodyComposition/parts';
import { getValueText } from '@/trackers/bodyComposition/values';
import { BodyLogRow } from '@/trackers/bodyLog/BodyLogRow';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';

/**
 * The fixed size keeps the icon's place when a source has no icon, so the values stay aligned.
 */
const SourceBox = styled.View`
  align-items: center;
  justify-content: center;
  width: 24px;
  height: 24px;
`;

/**
 * A source that isn't listed gives undefined, which React renders as nothing.
 */
const sourceIcons: Partial<Record<string, ReactNode>> = {
  [EntrySourceModel.manual]: <Icon name="Edit" size={20} testID="manual-source" />,
  [EntrySourceModel.appleHealth]: <HealthAppDrawing testID="apple-health-source" />,
};

interface TileProps {
  bodyCompositionPart: BodyCompositionModel;
  value: BodyCompositionRecord;
}

/**
 * When another page is appended, the reducer keeps the earlier record objects, so `memo` can skip
 * their rows.
 */
export const BodyCompositionHistoryEntryTile = memo(function BodyCompositionHistoryEntryTile({
  bodyCompositionPart,
  value,
}: TileProps) {
  // Re-renders on a language change: the unit and the month's name are translated.
  i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  const isImperial = useSelector(getIsImperial);
  const open = () =>
    navigate(screens.BodyCompositionEntry, {
      bodyCompositionPart,
      initialValue: value,
      isNewEntry: false,
    });

  return (
    <BodyLogRow
      icon={<SourceBox>{sourceIcons[value.source]}</SourceBox>}
      value={getValueText(bodyCompositionPart, value, isImperial)}
      day={value.log_date}
      onPress={open}
    />
  );
});
