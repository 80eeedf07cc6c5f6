import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { KitsDrawing } from '@/assets/drawings/KitsDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { Button } from '@/ui/buttons/Button';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { borderRadius } from '@/ui/theme/shape';
import { spacers } from '@/ui/theme/spacing';

const Card = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 156px;
  margin: 0 ${spacers.medium}px;
  border-radius: ${borderRadius.large}px;
  background-color: ${colors.white};
`;

const Offer = styled.View`
  flex: 1;
  row-gap: ${spacers.medium}px;
  padding: ${spacers.medium}px 0 ${spacers.medium}px ${spacers.medium}px;
`;

interface PurchaseKitCardProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PurchaseKitCard({ onPress, style }: PurchaseKitCardProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Card style={[shadows.subtle, style]}>
      <Offer>
        <TextH3>{t('profile.tiles.orderHistory.orderKit')}</TextH3>
        <Button.Primary
          title={t('profile.tiles.orderHistory.orderNow')}
          testID="PKC0"
          onPress={onPress}
        />
      </Offer>
      <KitsDrawing width="45%" />
    </Card>
  );
}
