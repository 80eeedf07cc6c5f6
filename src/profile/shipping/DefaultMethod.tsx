import type { AccessibilityProps } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

const DefaultText = styled(SmallBodyText).attrs({ weight: 'regular' })``;

const DefaultWrapper = styled.View<{ $isCentered?: boolean }>`
  width: 100%;
  flex-direction: ${({ $isCentered }) => ($isCentered ? 'row-reverse' : 'row')};
  align-items: center;
  justify-content: ${({ $isCentered }) => ($isCentered ? 'center' : 'space-between')};
  column-gap: 10px;
  margin-top: ${({ theme }) => theme.spacer}px;
`;

interface DefaultMethodProps extends AccessibilityProps {
  /** The form's layout: centred, with the check mark before the text. */
  editMode?: boolean;
  /** Set on the check mark. */
  testID?: string;
}

/** The badge of the default address. */
export function DefaultMethod({ editMode = false, ...rest }: DefaultMethodProps) {
  const { t } = i18nService.useTranslation();
  return (
    <DefaultWrapper $isCentered={editMode}>
      <DefaultText>{t('profile.tiles.shippingAddresses.default')}</DefaultText>
      <Icon name="Check" size={12} color={colors.darkGray} aria-hidden {...rest} />
    </DefaultWrapper>
  );
}
