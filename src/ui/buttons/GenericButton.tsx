import {
  ActivityIndicator,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { TextH4 } from '@/ui/text/textVariants';
import { styledTheme } from '@/ui/theme/styledTheme';

interface GenericButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  title: string;
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const GenericButtonWrapper = styled.Pressable<{ disabled?: boolean | null }>`
  flex: 1;
  min-height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ theme }) => theme.colors.primaryBlue};
  opacity: ${({ disabled }) => (disabled ? 0.5 : 1)};
`;

export const GenericButtonText = styled(TextH4)`
  margin: 10px 0;
  line-height: 20px;
  color: ${({ theme }) => theme.colors.primaryLight};
`;

/** The filled button of forms and dialogs. */
export function GenericButton({
  title,
  isLoading = false,
  disabled,
  containerStyle,
  textStyle,
  ...rest
}: GenericButtonProps) {
  return (
    <GenericButtonWrapper
      role="button"
      disabled={isLoading || disabled}
      style={containerStyle}
      {...rest}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={styledTheme.colors.primaryLight} />
      ) : (
        <GenericButtonText style={textStyle}>{title}</GenericButtonText>
      )}
    </GenericButtonWrapper>
  );
}
