import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Button, type TitledButtonProps } from '@/ui/buttons/Button';
import { colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';
import { margins } from '@/ui/theme/spacing';

/** An entry's form at the top of the screen, its delete button at the foot. */
export const Wrapper = styled.View`
  flex: 1;
  justify-content: space-between;
  padding-bottom: 32px;
  background-color: ${colors.white};
`;

const outline = {
  margin: margins.screen,
  borderWidth: 1,
  borderColor: colors.geraldine,
  borderRadius: borderRadius.large,
  backgroundColor: colors.white,
};

/** Stays in the language in which the app was started. */
const deleteEntry = i18nService.t('trackers.hydration.deleteEntry');

export function DeleteEntryButton({
  title = deleteEntry,
  style,
  ...rest
}: Partial<TitledButtonProps> & Pick<TitledButtonProps, 'onPress'>) {
  return <Button.Primary fullWidth title={title} style={[outline, style]} {...rest} />;
}
