import { memo } from 'react';
import { type Role, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { descenderPadding } from '@/ui/text/descenderPadding';
import { SmallBodyText } from '@/ui/text/textVariants';
import type { ColorName } from '@/ui/theme/colors';
import { Touchable, type TouchableType } from '@/ui/touch/Touchable';

export const HEIGHT = 48;

/** The look that a tab bar gives to all of its tabs. */
export interface TabConfig {
  activeTextColor: ColorName;
  inactiveTextColor: ColorName;
  touchableType: TouchableType;
}

interface TabProps {
  title: string;
  onPress: () => void;
  width: number;
  active: boolean;
  config: TabConfig;
  /** The tab's position, counted from 1, and the number of tabs. Screen readers speak both. */
  number: number;
  count?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityRole?: Role;
}

export const Tab = memo(function Tab({
  title,
  onPress,
  width,
  active,
  config,
  number,
  count = 2,
  style,
  testID = title,
  accessibilityRole = 'button',
}: TabProps) {
  const testId = `${testID.toLowerCase()}${active ? '-selected-tab' : '-tab'}`;
  return (
    <Touchable
      type={config.touchableType}
      onPress={onPress}
      style={[styles.tab, style, { width }]}
      role={accessibilityRole}
      aria-selected={active}
      // In browsers, `aria-selected` has no effect on a button.
      aria-current={active}
      accessibilityLabel={`${title}, tab, ${number} of ${count}`}
      {...accessibilityProdOrQA({ testId })}
    >
      <SmallBodyText
        testID="T1"
        weight="medium"
        lineHeight="xSmall"
        color={active ? config.activeTextColor : config.inactiveTextColor}
        style={styles.title}
      >
        {title}
      </SmallBodyText>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  tab: {
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  /** On a small phone the longest titles take two lines. */
  title: { ...descenderPadding, textAlign: 'center' },
});
