import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { colors } from '@/ui/theme/colors';

const TURN_MS = 200;

interface ExpandedChevronProps {
  isExpanded: boolean;
  /** Names the section for the screen reader: "Show specialty plans". */
  section?: string;
}

/** Only shows the state: the row around it takes the press. */
export function ExpandedChevron({ isExpanded, section = '' }: ExpandedChevronProps) {
  const { t } = i18nService.useTranslation();
  // Starts at the other state's angle, so that the chevron turns into place when it mounts.
  const [turn] = useState(() => new Animated.Value(isExpanded ? 1 : 0));

  useEffect(() => {
    const turning = Animated.timing(turn, {
      toValue: isExpanded ? 0 : 1,
      duration: TURN_MS,
      useNativeDriver: false,
    });
    turning.start();
    return () => turning.stop();
  }, [isExpanded, turn]);

  const rotate = turn.interpolate({
    inputRange: [0, 1],
    outputRange: ['90deg', '-90deg'],
    extrapolate: 'clamp',
  });
  const action = t(isExpanded ? 'common.hide' : 'common.show');
  return (
    <View accessible aria-expanded={isExpanded} accessibilityLabel={`${action} ${section}`.trim()}>
      <NavBarButton
        icon="Chevron-Left"
        color={colors.lightGrey}
        style={[styles.chevron, { transform: [{ rotate }] }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ chevron: { marginTop: 2, marginHorizontal: 0 } });
