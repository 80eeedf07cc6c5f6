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
import { Pressable } from '@/ui/touch/Pressable';

interface GenericButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  title: string;
  isLoading?: boolean;
  /** The minimum height: a title of two lines can make the button taller. */
  height?: number;
  /** For a `containerStyle` with a light background: the default spinner is white. */
  spinnerColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const GenericButtonWrapper = styled(Pressable)<{
  disabled?: boolean | null;
  $height: number;
}>`
  min-height: ${({ $height }) => $height}px;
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
  height = 40,
  spinnerColor = styledTheme.colors.primaryLight,
  disabled = false,
  containerStyle,
  textStyle,
  ...rest
}: GenericButtonProps) {
  return (
    <GenericButtonWrapper
      role="button"
      accessibilityLabel={title}
      aria-busy={isLoading}
      $height={height}
      disabled={isLoading || disabled}
      style={containerStyle}
      {...rest}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={spinnerColor} />
      ) : (
        <GenericButtonText style={textStyle}>{title}</GenericButtonText>
      )}
    </GenericButtonWrapper>
  );
}
