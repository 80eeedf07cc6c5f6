/*
 * Holds the layout of an entry's form and the outlined button that deletes the entry. A press goes
 * through the lock that the whole app shares, so it does nothing within 600 ms of another guarded
 * tap, and the action gets no press event.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Button, type TitledButtonProps } from '@/ui/buttons/Button';
import { colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';
import { margins } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/** An entry's form at the top of the screen, its delete button at the foot. */
export const Wrapper = styled.View`
  flex: 1;
  justify-content: space-between;
  padding-bottom: 32px;
  background-color: ${colors.white};
`;

/**
 * Stands before the caller's `style` in the array, so the caller's values win.
 */
const outline = {
  margin: margins.screen,
  borderWidth: 1,
  borderColor: colors.geraldine,
  borderRadius: borderRadius.large,
  backgroundColor: colors.white,
};

interface DeleteEntryButtonProps extends Omit<TitledButtonProps, 'title' | 'textStyle'> {
  /** "Delete entry", unless given. */
  title?: string;
}

export function DeleteEntryButton({
  title,
  disabled,
  onPress,
  style,
  ...rest
}: DeleteEntryButtonProps) {
  const { t } = i18nService.useTranslation();
  // `rest` comes last and can override `fullWidth`, but not the guarded `onPress`, which was taken
  // out of it above.
  return (
    <Button.Primary
      fullWidth
      title={title ?? t('trackers.hydration.deleteEntry')}
      disabled={disabled}
      onPress={withSingleTap(onPress)}
      style={[outline, style]}
      textStyle={{ color: colors.milanoRed, opacity: disabled ? 0.5 : 1 }}
      {...rest}
    />
  );
}
