import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type PointerEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { fontSizes } from '@/ui/theme/typeScale';
import { keyHandlerProps } from './keyHandlerProps';
import { itemHeight, type WheelItem } from './wheelOptions';

const ROWS_BESIDE_MIDDLE = 2;
const REST_MS = 150;

interface WheelPickerProps<Item extends WheelItem> extends ViewProps {
  items: readonly Item[];
  /** Where the wheel stands when it is first shown. */
  initialIndex?: number;
  /** Controls the wheel: if it comes to rest on another row, it scrolls back to this one. */
  index?: number;
  /** Gets the item in the middle each time another one arrives there. */
  onItemChange: (item: Item) => void;
}

/** Shows five rows and snaps to one. A finger, a mouse (wheel, drag or click) and the arrow keys turn it. */
export function WheelPicker<Item extends WheelItem>({
  items,
  initialIndex = 0,
  index,
  onItemChange,
  style,
  ...rest
}: WheelPickerProps<Item>) {
  const last = items.length - 1;
  const [middle, setMiddle, newest] = useStateWithRef(() => clamp(index ?? initialIndex, last));
  const [firstOffset] = useState({ x: 0, y: middle * itemHeight });
  const scroller = useRef<ScrollView>(null);
  const drag = useRef<{ y: number; row: number; hasMoved: boolean } | null>(null);

  const rollTo = useCallback((row: number, animated: boolean) => {
    scroller.current?.scrollTo({ y: row * itemHeight, animated });
  }, []);

  // Browsers don't know `contentOffset`.
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ ...firstOffset, animated: false });
  }, [firstOffset]);

  useEffect(() => {
    if (index === undefined || index === middle) return;
    const timer = setTimeout(() => rollTo(index, true), REST_MS);
    return () => clearTimeout(timer);
  }, [index, middle, rollTo]);

  const arriveAt = (row: number) => {
    const item = items[row];
    if (row === newest.current || !item) return;
    setMiddle(row);
    onItemChange(item);
  };

  const step = (rows: number) => {
    const row = clamp(newest.current + rows, last);
    rollTo(row, false);
    arriveAt(row);
  };

  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    arriveAt(clamp(Math.round(nativeEvent.contentOffset.y / itemHeight), last));

  /** For a mouse only: a finger scrolls the wheel without it. */
  const startDrag = ({ nativeEvent: { pointerType, clientY: y } }: PointerEvent) => {
    drag.current = pointerType === 'mouse' ? { y, row: newest.current, hasMoved: false } : null;
  };

  const moveDrag = ({ nativeEvent }: PointerEvent) => {
    if (!drag.current || nativeEvent.buttons === 0) return;
    const rows = Math.round((drag.current.y - nativeEvent.clientY) / itemHeight);
    if (rows !== 0) drag.current.hasMoved = true;
    if (drag.current.hasMoved) rollTo(clamp(drag.current.row + rows, last), true);
  };

  const tap = useCallback(
    (row: number) => {
      if (!drag.current?.hasMoved) rollTo(row, true);
    },
    [rollTo],
  );

  return (
    <View
      accessible
      // iOS doesn't know the role "slider": with it, VoiceOver couldn't turn the wheel.
      accessibilityRole="adjustable"
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={middle}
      aria-valuetext={items[middle]?.title}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onPointerDown={startDrag}
      onPointerMove={moveDrag}
      {...keyHandlerProps({ ArrowDown: () => step(1), ArrowUp: () => step(-1) })}
      {...rest}
      style={[styles.wheel, style]}
    >
      <ScrollView
        ref={scroller}
        tabIndex={-1}
        // Otherwise TalkBack would stop at each row on its way to Save, and turn the wheel as it scrolls.
        importantForAccessibility="no-hide-descendants"
        contentOffset={firstOffset}
        // Not `snapToInterval`: Android cuts it to whole pixels. That adds up, and later rows would stop off-centre.
        snapToOffsets={items.map((_, row) => row * itemHeight)}
        // Browsers ignore `snapToOffsets`: there, `pagingEnabled` snaps to the top edge of each child.
        pagingEnabled
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        nestedScrollEnabled
        onScroll={scroll}
      >
        <EmptyRow />
        <EmptyRow />
        {items.map(({ title, value }, row) => (
          <Row key={value} row={row} title={title} isMiddle={row === middle} onPress={tap} />
        ))}
        <EmptyRow />
        <EmptyRow />
      </ScrollView>
    </View>
  );
}

function clamp(row: number, last: number): number {
  return Math.max(0, Math.min(row, last));
}

const takeTouch = () => true;

/** Takes the touch itself: on a phone, a touch that the dialog's card takes doesn't turn the wheel. */
function EmptyRow() {
  return <View collapsable={false} onStartShouldSetResponder={takeTouch} style={styles.row} />;
}

interface RowProps {
  row: number;
  title: string;
  isMiddle: boolean;
  onPress: (row: number) => void;
}

const Row = memo(function Row({ row, title, isMiddle, onPress }: RowProps) {
  return (
    <Text
      weight="regular"
      onPress={() => onPress(row)}
      selectable={false}
      numberOfLines={1}
      style={[styles.row, styles.text, !isMiddle && styles.beside]}
    >
      {title}
    </Text>
  );
});

const styles = StyleSheet.create({
  wheel: {
    height: itemHeight * (2 * ROWS_BESIDE_MIDDLE + 1),
    borderRadius: Radius.s,
    outlineColor: colors.skyBlue,
  },
  row: { height: itemHeight },
  text: {
    paddingHorizontal: 12,
    fontSize: fontSizes.large,
    lineHeight: itemHeight,
    textAlign: 'center',
    color: colors.black,
  },
  beside: { color: colors.lightGrey },
});
