import type { ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { removeSpecialCharacters } from '@/ui/format/texts';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

export const ProductRow = styled.View`
  flex-direction: row;
  gap: ${Spacing.Four}px;
`;

export const ProductTexts = styled.View`
  flex: 1;
  gap: ${Spacing.Half}px;
`;

const Picture = styled.Image.attrs({
  accessibilityIgnoresInvertColors: true,
  // Android would keep the shop's picture in memory at its full size.
  resizeMethod: 'resize',
})`
  width: ${Spacing.Sixteen}px;
  height: ${Spacing.Sixteen}px;
  border-radius: ${Radius.xs}px;
  background-color: ${colors.mist};
`;

export function ProductPicture({ url, ...rest }: { url?: string } & Pick<ViewProps, 'testID'>) {
  return url ? <Picture source={{ uri: url }} {...rest} /> : null;
}

export function productName({ name, description }: { name?: string; description?: string }) {
  return removeSpecialCharacters(name || description) ?? '';
}
