/*
 * Opens a search panel over the screen and leads from there to the results. One animated value,
 * `opening`, runs from 0 to 1 and drives the frame here, the bar and the recent searches together,
 * while `clearLink` fades the "Clear" link on its own. The text and the recent searches live here
 * and go down as props. `Storage` resolves with the current list after each read or change, and
 * that list replaces the one on display.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { focusField } from '@/ui/forms/focusField';
import { screens } from '@/ui/navigation/screens';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { colors } from '@/ui/theme/colors';
import { standardEase } from '@/ui/theme/easing';
import { searchHeight, statusBarHeight } from '@/ui/theme/screenMetrics';
import { shadows } from '@/ui/theme/shadows';
import { borderRadius } from '@/ui/theme/shape';
import { margins } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { RecentSearches } from './RecentSearches';
import { SearchBar } from './SearchBar';
import { Storage } from './Storage';

/** The gap between the status bar and the closed search bar. */
const TOP_PADDING = 8;

/** The panel changes its place and size, which the native driver can't animate. */
const OPENING = { duration: 300, easing: standardEase, useNativeDriver: false };

/**
 * An empty field leaves the link visible but dimmed, since there is nothing to clear.
 */
const clearOpacity = (text: string) => (text ? 1 : 0.5);

function track(name: string, event_name: string, more?: { search_value: string }) {
  tealium.trackEvent(name, { event_name, ...more, screen_name: screens.Search });
}

/** A bar that grows into a panel with the recent searches. */
export function Search() {
  const { t } = i18nService.useTranslation();
  const navigation = useNavigation(true);
  const { height } = useWindowDimensions();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [recentItems, setRecentItems] = useState<string[]>([]);
  // The initializer runs once, so the same value lasts through all renders. A new one for each
  // render would throw the animation back to 0.
  const [opening] = useState(() => new Animated.Value(0));
  const [clearLink] = useState(() => new Animated.Value(0));
  useBaseViewSetup();

  const openSearch = useLatestHandler(() => {
    // Don't combine the two in `Animated.parallel`: typing interrupts the animation of "Clear", and the panel would
    // stop half open with it.
    Animated.timing(clearLink, { ...OPENING, toValue: clearOpacity(text) }).start();
    Animated.timing(opening, { ...OPENING, toValue: 1 }).start(({ finished }) => {
      // Focus brings up the keyboard, so it waits for the full panel. A run that is cut short, for
      // instance by a second press on the bar, ends with `finished` false and leaves the focus to
      // the run that replaced it.
      if (finished) focusField(field.current);
    });
    track('open_search', 'recipe_search_open');
  });

  // The bar starts to open as soon as the screen mounts. The stored searches load alongside and
  // appear when they are ready.
  useEffect(() => {
    openSearch();
    Storage.getSearch().then(setRecentItems);
  }, []);

  const onChangeText = (next: string) => {
    setText(next);
    const toValue = clearOpacity(next);
    // Compares with the text of the last render. From "" to "s" the opacity goes from 0.5 to 1 and
    // the link animates; from "s" to "so" it stays 1, and a new spring would be wasted.
    if (toValue === clearOpacity(text)) return;
    // `openSearch` runs this value without the native driver too. React Native doesn't let
    // JavaScript animate a value once it has been handed to the native side.
    Animated.spring(clearLink, { toValue, useNativeDriver: false }).start();
  };

  const search = (query: string) => {
    // The keyboard's search key also works on an empty field, which must neither open results nor
    // be stored.
    if (!query) return;
    navigation.navigate(structuredScreens.main.search.nested.searchResults, { query });
    // Runs after the navigation, so the results don't wait for the storage. If storing fails, the
    // error is logged and the list on display stays.
    Storage.setSearch(query).then(setRecentItems, Logger.error);
    track('search', 'recipe_search', { search_value: query });
  };

  const onClearPress = () => {
    // Goes through `onChangeText` and not `setText`, so that the link dims along with the emptied
    // field.
    onChangeText('');
    track('clear_click', 'clear');
  };

  const closeSearch = () => {
    onChangeText('');
    track('close_search', 'recipe_search_close');
    navigation.pop();
  };

  const clearRecentSearches = () => {
    // The list on display changes only when the storage has been cleared. After a failure it still
    // shows what is stored.
    Storage.clearSearch().then(setRecentItems, Logger.error);
    track('clear_recent_search', 'clear_all');
  };

  const between = (closed: number, open: number) =>
    opening.interpolate({ inputRange: [0, 1], outputRange: [closed, open] });
  // At 0 this is a bar with margins below the status bar, at 1 it fills the window. With a bar of
  // 60 in a window of 800, the height is 430 halfway. `top` can end at 0 because the bar inside
  // gains the height of the status bar as its margin.
  const panel = {
    left: between(margins.screen, 0),
    right: between(margins.screen, 0),
    top: between(statusBarHeight + TOP_PADDING, 0),
    height: between(searchHeight, height),
    borderRadius: between(borderRadius.normal, 0),
  };

  return (
    <View style={styles.searchBackground}>
      <Animated.View style={[styles.searchWrapper, panel]}>
        <SearchBar
          ref={field}
          value={text}
          placeholder={t('verdalo.whatDoYou')}
          animation={opening}
          clearAnimation={clearLink}
          onChangeText={onChangeText}
          search={search}
          onClearPress={onClearPress}
          onPress={openSearch}
          onBack={withSingleTap(navigation.pop)}
          onClose={withSingleTap(closeSearch)}
        />
        <RecentSearches
          animation={opening}
          recentItems={recentItems}
          search={search}
          clearRecentSearches={clearRecentSearches}
        />
      </Animated.View>
    </View>
  );
}

/**
 * `box-none` lets touches beside the panel pass through the background, while the panel itself
 * still gets its own. The hidden overflow cuts off the recent searches as long as the panel is
 * only as high as the bar.
 */
const styles = StyleSheet.create({
  searchBackground: { flex: 1, pointerEvents: 'box-none' },
  searchWrapper: {
    ...shadows.subtle,
    position: 'absolute',
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
