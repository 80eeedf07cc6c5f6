import type { Ref } from 'react';
import { Animated, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { Button } from '@/ui/buttons/Button';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { withCursorColor } from '@/ui/forms/withCursorColor';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { mediumFont } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { searchHeight, statusBarHeight } from '@/ui/theme/screenMetrics';
import { fontSizes } from '@/ui/theme/typeScale';

const BACK_SIZE = 20;

interface SearchBarProps {
  ref: Ref<TextInput>;
  value: string;
  placeholder: string;
  /** From 0, the closed bar, to 1, the top of the open panel. */
  animation: Animated.Value;
  /** The opacity of the link that empties the field. */
  clearAnimation: Animated.Value;
  onChangeText: (text: string) => void;
  search: (query: string) => void;
  onClearPress: () => void;
  /** A press on the bar, beside its controls. */
  onPress: () => void;
  /** A press on the chevron. */
  onBack: () => void;
  /** A press on the area around the chevron. */
  onClose: () => void;
}

/** For areas that only act as hit slop of the controls on them. Screen readers and keyboards use the controls. */
const forFingersOnly = { accessible: false, tabIndex: -1 } as const;

export function SearchBar({
  ref,
  value,
  placeholder,
  animation,
  clearAnimation,
  onChangeText,
  search,
  onClearPress,
  onPress,
  onBack,
  onClose,
}: SearchBarProps) {
  const { t } = i18nService.useTranslation();
  const between = (closed: number, open: number) =>
    animation.interpolate({ inputRange: [0, 1], outputRange: [closed, open] });

  return (
    <Animated.View
      testID="RS0"
      style={[styles.bar, { marginTop: between(0, statusBarHeight), borderBottomWidth: animation }]}
    >
      <Pressable {...forFingersOnly} testID="S2" onPress={onPress} style={styles.behind} />
      <View style={styles.leading}>
        <Animated.View style={{ opacity: between(1, 0) }}>
          <Icon name="Search" size={BACK_SIZE} />
        </Animated.View>
        <Animated.View style={[styles.behind, styles.back, { opacity: animation }]}>
          <Pressable
            {...forFingersOnly}
            testID={testIDs.recipeSearchBackButton}
            onPress={onClose}
            style={styles.behind}
          />
          <NavBarButton
            icon="Chevron-Left"
            size={28}
            large
            color={colors.blackMineShaft}
            onPress={onBack}
            style={styles.chevron}
          />
        </Animated.View>
      </View>
      <View testID={testIDs.recipeSearch} style={styles.holder}>
        <TextInput
          ref={ref}
          accessibilityLabel={placeholder}
          {...unspokenTestProps(testIDs.verdalo.searchInput)}
          // The bar has a fixed height.
          allowFontScaling={false}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={colors.blackMedium}
          {...withCursorColor(colors.primaryLight)}
          returnKeyType="search"
          // Browsers support only `blurOnSubmit`, the older of the two props.
          submitBehavior="submit"
          blurOnSubmit={false}
          onChangeText={onChangeText}
          // Not `value`: it may lack the last letter, which a busy phone delivers together with this event.
          onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
          style={styles.field}
        />
      </View>
      <Animated.View testID={testIDs.verdalo.searchClearButton} style={{ opacity: clearAnimation }}>
        <Button.SecondaryLink
          testID={testIDs.recipeSearchClearButton}
          title={t('verdalo.clear')}
          onPress={onClearPress}
        />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: searchHeight,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomColor: colors.smoke,
  },
  behind: { position: 'absolute', inset: 0 },
  leading: {
    width: searchHeight,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  chevron: { marginHorizontal: 0 },
  holder: { flex: 1 },
  field: {
    ...mediumFont,
    height: 40,
    padding: 0,
    fontSize: fontSizes.regular,
    color: colors.blackDark,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
