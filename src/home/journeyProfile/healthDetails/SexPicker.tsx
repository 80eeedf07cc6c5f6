/*
 * Shows the possible answers as a radio group on a sheet and hands each press to its owner. It
 * keeps no state: the checked row follows the `sex` prop, so a press becomes visible only once the
 * owner passes the new value back. Closing is likewise left to `onClose`.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Sex } from '@/app/member/sexVocabulary';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { BodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Pressable } from '@/ui/touch/Pressable';
import { HalfSheet } from './HalfSheet';
import { sexName } from './sexName';

/**
 * The rows appear in this order, and each value also serves as its row's React key, so no value
 * may occur twice.
 */
const CHOICES = [Sex.male, Sex.female, Sex.preferNotToSay];

const PickerItem = styled(Pressable).attrs({ role: 'radio' })`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 52px;
  padding: 0 4px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.primaryBorder};
`;

interface SexPickerProps {
  /**
   * While undefined, no row is checked, because no choice equals it.
   */
  sex: Sex | undefined;
  isVisible: boolean;
  /** Called on every press of a row; the sheet stays open. */
  onSave: (sex: Sex) => void;
  onClose: () => void;
}

export function SexPicker({ sex, isVisible, onSave, onClose }: SexPickerProps) {
  const { t } = i18nService.useTranslation();
  const title = t('journey.healthDetails.sex');
  return (
    <HalfSheet visible={isVisible} title={title} onClose={onClose}>
      <View role="radiogroup" aria-label={title}>
        {CHOICES.map((choice) => (
          <PickerItem key={choice} aria-checked={choice === sex} onPress={() => onSave(choice)}>
            <BodyText weight="regular">{sexName(choice)}</BodyText>
            {choice === sex && <Icon name="Check" size={20} color={colors.blueDenim} />}
          </PickerItem>
        ))}
      </View>
    </HalfSheet>
  );
}
