/*
 * Shows items as full-width slides that are turned by swiping or with arrows. Two things describe
 * the position: `offset` follows each scroll event and drives the dots, while `restingAt` changes
 * only when a page is reached or an arrow is pressed, and decides which slide can be focused and
 * read aloud. An arrow press sets `restingAt`, starts the scrolling and, after painting, moves the
 * accessibility focus to the new slide. Pressing a slide outside its arrows reports its item to
 * the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import type { Identifier } from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { Image } from '@/recipes/cards/Image';
import { slugOf } from '@/recipes/cards/slugOf';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { TextH2 } from '@/ui/text/textVariants';
import { backdropColor, colors } from '@/ui/theme/colors';
import { gradients } from '@/ui/theme/gradients';
import { useScreenWidth } from '@/ui/theme/screenMetrics';
import { Radius } from '@/ui/theme/shape';
import { margins, paddings } from '@/ui/theme/spacing';
import { afterPaint } from '@/ui/touch/afterPaint';
import { FadingButton } from '@/ui/touch/FadingButton';
import { CarouselDots } from './CarouselDots';

const HEIGHT = 220;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Item {
  id: Identifier;
  displayName: string;
  thumbnailUrl?: string;
}

/**
 * The keys are also the last part of the translation keys for the labels, so renaming one here
 * requires the same change in the texts.
 */
const ARROWS = {
  previous: { icon: 'Chevron-Left', id: testIDs.featuredCollectionsScrollLeft },
  next: { icon: 'Chevron-Right', id: testIDs.featuredCollectionsScrollRight },
};

interface ArrowProps {
  to: keyof typeof ARROWS;
  /**
   * The value -1 takes the arrow out of the tab order while its slide isn't the active one.
   */
  tabIndex: 0 | -1;
  onPress: () => void;
}

function Arrow({ to, ...rest }: ArrowProps) {
  const { t } = i18nService.useTranslation();
  const { icon, id } = ARROWS[to];
  return (
    <FadingButton
      {...rest}
      {...accessibilityProps(id, { accessibilityLabel: t(`verdalo.carousel.${to}`) })}
      style={styles.arrow}
    >
      <Icon name={icon} color={colors.white} style={styles.arrowGlyph} />
    </FadingButton>
  );
}

interface SlideProps {
  item: Item;
  index: number;
  count: number;
  activeIndex: number;
  /** How far the carousel is scrolled. */
  offset: Animated.Value;
  /**
   * Doesn't check the index. The slides keep it in range by leaving out the arrow before the first
   * slide and the one after the last.
   */
  scrollTo: (index: number) => void;
  /**
   * Receives the press area of the slide, which is where the focus goes after an arrow press.
   */
  linkRef: Ref<View>;
  onPress: () => void;
}

/**
 * One page of the carousel. All slides stay rendered side by side, so the inactive ones are hidden
 * from screen readers and their buttons are taken out of the tab order. Otherwise the keyboard
 * could reach a button that is scrolled out of view. The title is hidden from screen readers too,
 * as the label of the press area already contains the name.
 */
function Slide(props: SlideProps) {
  const { item, index, count, activeIndex, offset, scrollTo, linkRef, onPress } = props;
  const { t } = i18nService.useTranslation();
  const { displayName: name, thumbnailUrl: uri } = item;
  const width = useScreenWidth();
  const isActive = index === activeIndex;
  const tabIndex = isActive ? 0 : -1;
  // Places count from 1: index 2 of 5 slides is read as place 3 of 5.
  const accessibilityLabel = t('verdalo.carousel.slide', { name, place: index + 1, total: count });
  return (
    <View testID={`${slugOf(name)}-carousel`} aria-hidden={!isActive} style={{ width }}>
      <Image testID={uri} source={{ uri }} style={styles.picture}>
        <LinearGradient colors={gradients.blackMask} locations={[0.5, 1]} style={styles.caption}>
          <TextH2
            {...accessibilityProps(name, { 'aria-hidden': true })}
            color="white"
            style={styles.title}
          >
            {name}
          </TextH2>
          <CarouselDots count={count} activeIndex={activeIndex} offset={offset} />
        </LinearGradient>
        <View style={styles.controls}>
          {index > 0 && (
            <Arrow to="previous" tabIndex={tabIndex} onPress={() => scrollTo(index - 1)} />
          )}
          <FadingButton
            ref={linkRef}
            {...accessibilityProps(testIDs.featuredCollectionsItem, { accessibilityLabel })}
            tabIndex={tabIndex}
            style={styles.pressArea}
            onPress={onPress}
          />
          {index < count - 1 && (
            <Arrow to="next" tabIndex={tabIndex} onPress={() => scrollTo(index + 1)} />
          )}
        </View>
      </Image>
    </View>
  );
}

interface CarouselProps {
  items: Item[];
  testID: string;
  onItemPress: (item: Item) => void;
}

/**
 * The width of a page is the width of the screen, and the listener and scrollTo both rely on that
 * to convert between an index and a scroll position.
 */
export function Carousel({ items, testID, onItemPress }: CarouselProps) {
  const width = useScreenWidth();
  const scrollView = useRef<ScrollView>(null);
  // The press areas by slide index, filled by the `linkRef` of each slide and read by scrollTo.
  const links = useRef<(View | null)[]>([]);
  // Created once and kept, since the scroll event and the dots must share the same value through
  // all renders.
  const [offset] = useState(() => new Animated.Value(0));
  // The index of the slide where the carousel last came to rest, or to which an arrow is taking
  // it.
  const [restingAt, setRestingAt] = useState(0);

  // The previous scroll position, which tells an arrival at a page from a departure.
  const lastX = useRef(0);

  // Browsers report no momentum events. A swipe is over when the carousel is at a page and isn't just leaving it.
  const listener = useLatestHandler(({ nativeEvent }: ScrollEvent) => {
    const { x } = nativeEvent.contentOffset;
    const page = Math.round(x / width);
    const distance = Math.abs(x - page * width);
    // With a width of 400, moving from 380 to 399 is an arrival at page 1: the distance is 1 and
    // was 20 before. Moving from 400 to 401 is a departure: the distance is also 1 but was 0, so
    // nothing is set. The tolerance of 2 allows for positions that aren't whole pixels.
    if (distance < 2 && distance <= Math.abs(lastX.current - page * width)) setRestingAt(page);
    lastX.current = x;
  });
  // Built in the first render only, so the event keeps the `listener` of that render. The mapping
  // writes the horizontal position into `offset`, and the listener runs in addition to it.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: hasNativeDriver,
      listener,
    }),
  );

  const scrollTo = (index: number) => {
    // Set before the scrolling ends, so that the new slide is no longer hidden from screen readers
    // when it gets the focus.
    setRestingAt(index);
    scrollView.current?.scrollTo({ x: width * index, animated: true });
    // Move the focus to the new slide: the pressed arrow disappears with the old one.
    afterPaint(() => {
      // The entry is null or missing if the slide is gone by then, and the focus stays where it
      // is.
      const link = links.current[index];
      if (link) moveAccessibilityFocus(link);
    });
  };

  return (
    <Animated.ScrollView
      ref={scrollView}
      testID={testID}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={onScroll}
      style={[styles.carousel, { width }]}
    >
      {items.map((item, index) => (
        <Slide
          key={item.id}
          item={item}
          index={index}
          count={items.length}
          // After a reload there may be fewer slides than before.
          activeIndex={Math.min(restingAt, items.length - 1)}
          offset={offset}
          scrollTo={scrollTo}
          linkRef={(link) => {
            // React passes null when the slide is removed, which clears its entry.
            links.current[index] = link;
          }}
          onPress={() => onItemPress(item)}
        />
      ))}
    </Animated.ScrollView>
  );
}

/**
 * The controls lie over the whole picture, caption included. The press area fills what the arrows
 * leave free, so a press on the title opens the item as well.
 */
const styles = StyleSheet.create({
  carousel: { height: HEIGHT, marginBottom: margins.xLarge },
  picture: { height: HEIGHT, marginHorizontal: paddings.screen, borderRadius: 3 },
  caption: { flex: 1, justifyContent: 'flex-end' },
  // The title and the arrows have a dark background, since white is lost on a busy or a light picture.
  title: {
    alignSelf: 'center',
    textAlign: 'center',
    marginHorizontal: margins.screen,
    paddingHorizontal: paddings.screen,
    paddingVertical: paddings.xSmall,
    borderRadius: Radius.s,
    backgroundColor: backdropColor,
  },
  arrowGlyph: { padding: paddings.xSmall, borderRadius: Radius.l, backgroundColor: backdropColor },
  controls: { position: 'absolute', inset: 0, flexDirection: 'row' },
  arrow: { justifyContent: 'center', paddingHorizontal: paddings.screen },
  pressArea: { flex: 1 },
});
