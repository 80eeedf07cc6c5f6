import { memo } from 'react';
import {
  type ActivityIndicatorProps,
  ActivityIndicator as PlatformIndicator,
  StyleSheet,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { isIos } from '@/core/configuration/operatingSystem';
import { colors } from '@/ui/theme/colors';

/** For screens that line other content up with the spinner of `Grow`. */
export const GROW_MARGIN_TOP = 160;

interface LoadingIndicatorProps extends Pick<ActivityIndicatorProps, 'color' | 'size' | 'style'> {
  white?: boolean;
}

function Spinner({
  white = false,
  color = white ? colors.white : colors.smoke,
  size = isIos() ? 'large' : 44,
  style,
}: LoadingIndicatorProps) {
  return <PlatformIndicator testID="LI1" color={color} size={size} style={style} />;
}

const styles = StyleSheet.create({
  inline: { marginTop: 24, marginBottom: 40 },
  grow: { flex: 1, marginTop: GROW_MARGIN_TOP },
});

export const LoadingIndicator = Object.assign(memo(Spinner), {
  /** Between other content. */
  Inline: memo(({ style, ...rest }: LoadingIndicatorProps) => (
    <Spinner {...rest} style={[styles.inline, style]} />
  )),
  /** Takes the rest of the page. */
  Grow: memo(({ style, ...rest }: LoadingIndicatorProps) => (
    <Spinner {...rest} style={[styles.grow, style]} />
  )),
  Static: memo(Spinner),
});

export const ActivityIndicator = styled(LoadingIndicator)``;

export const ActivityIndicatorWrapper = styled(SafeAreaView)`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${colors.white};
`;
