/*
 * Shows the stored searches in the part of the open panel that the keyboard leaves free. The
 * parent owns the list and the opening animation; a tap on a row hands its text back through
 * `search`, and clearing goes through a confirmation first. The only state kept here is the height
 * of the keyboard, from which each render works out the height of the panel's content.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Keyboard,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { Alert } from '@/platform/alert/Alert';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { ListRow } from '@/ui/lists/ListRow';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { bottomInset, searchHeight, statusBarHeight } from '@/ui/theme/screenMetrics';
import { paddings } from '@/ui/theme/spacing';

function useKeyboardHeight(): number {
  // 0 stands for a closed keyboard. That fits the first render, as `Search` focuses its field only
  // after the panel has opened.
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setHeight(endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    // Both listeners outlive a render, so they have to be removed on unmount, or they would go on
    // setting the state of a component that is gone.
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}

interface RecentSearchesProps {
  /** How far the panel has opened. */
  animation: Animated.Value;
  /**
   * Shown in the given order. The texts also serve as React keys, so they must not repeat.
   */
  recentItems: string[];
  search: (query: string) => void;
  clearRecentSearches: () => void;
}

/** The recent searches, between the search bar and the keyboard. */
export function RecentSearches({
  animation,
  recentItems,
  search,
  clearRecentSearches,
}: RecentSearchesProps) {
  const { t } = i18nService.useTranslation();
  const keyboardHeight = useKeyboardHeight();
  // The status bar counts because the open search bar moves down by its height. In a window of
  // 800, with 40 for the status bar, 60 for the search bar and 300 for the keyboard, 400 are left.
  const height = useWindowDimensions().height - statusBarHeight - searchHeight - keyboardHeight;

  // Only the destructive button calls `clearRecentSearches`; cancelling has no handler and leaves
  // the list as it is.
  const onClear = () =>
    Alert.alert(t('common.confirm'), t('verdalo.wouldYou'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('verdalo.clearHistory'), style: 'destructive', onPress: clearRecentSearches },
    ]);

  return (
    <Animated.View style={{ height, opacity: animation }}>
      {recentItems.length > 0 && (
        <View style={styles.header}>
          <Text
            role="heading"
            weight="medium"
            style={styles.title}
            {...unspokenTestProps(testIDs.recipeRecentSearchLabel)}
          >
            {t('verdalo.recentSearch')}
          </Text>
          <Button.SecondaryLink
            testID={testIDs.recipeRecentSearchClearAllButton}
            title={t('verdalo.clearAll')}
            onPress={onClear}
            style={styles.clearAll}
          />
        </View>
      )}
      <View
        accessible
        accessibilityLabel={`${t('verdalo.listCount')} ${recentItems.length}`}
        style={styles.onlySpoken}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.searches}>
        {recentItems.map((query, index) => (
          <ListRow
            key={query}
            before={<Icon name="Access-Time" />}
            spacing="large"
            noUnderline={index === recentItems.length - 1}
            onPress={() => search(query)}
            style={styles.row}
            {...unspokenTestProps(testIDs.recipeRecentSearchItem)}
          >
            <SmallBodyText color="blackMedium" style={styles.query}>
              {query}
            </SmallBodyText>
          </ListRow>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * The title takes at most 75% of the row, so that a long translation wraps instead of pushing the
 * link out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: paddings.small,
    paddingLeft: paddings.screen,
  },
  title: { maxWidth: '75%', flexShrink: 1 },
  clearAll: { alignSelf: 'center' },
  // Screen readers pass over what has no size.
  onlySpoken: { height: 1 },
  // On Android, the keyboard's height doesn't include the navigation bar below it, which would hide the last search.
  searches: { paddingBottom: bottomInset },
  row: { flexGrow: 0 },
  query: { paddingVertical: paddings.screen, paddingRight: paddings.screen },
});
