import {
  type ComponentType,
  createContext,
  type ReactNode,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { SafePage } from '@/ui/screen/pages';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { styledTheme } from '@/ui/theme/styledTheme';
import { keyboardInsetProps } from './keyboardInsetProps';

const Scroller = styled.ScrollView.attrs(({ theme }) => ({
  ...keyboardInsetProps,
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { paddingBottom: theme.spacer },
}))`
  flex: 1;
  padding: 0 ${({ theme }) => theme.spacer}px;
  background-color: ${({ theme }) => theme.colors.primaryLight};
`;

/** A dropdown passes its open panel, to have the whole of it scrolled into view, and null when it closes. */
export const RevealPanelContext = createContext<(panel: View | null) => void>(() => {});

/** The form's scroll view, which keeps the focused field above the keyboard. */
export function FormContainer({ children }: { children: ReactNode }) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const sight = useRef({ top: 0, height: 0 });
  // A dropdown's panel is positioned absolutely, and may end below the last line: the content then grows to contain it.
  const [room, setRoom] = useState<{ minHeight: number }>();
  const [panelPlace, setPanelPlace] = useState<ViewStyle>();

  const revealPanel = useCallback((panel: View | null) => {
    setPanelPlace(undefined);
    if (!content.current) return;
    panel?.measureLayout(content.current, (left, top, width, height) => {
      setRoom({ minHeight: top + height });
      setPanelPlace({ left, top, width, height });
    });
  }, []);

  useEffect(() => {
    if (!room) return;
    const y = room.minHeight + styledTheme.spacer - sight.current.height;
    if (y > sight.current.top) scroller.current?.scrollTo({ y });
  }, [room]);

  return (
    <SafePage>
      <Scroller
        ref={scroller}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          sight.current.top = nativeEvent.contentOffset.y;
        }}
        onLayout={({ nativeEvent }) => {
          sight.current.height = nativeEvent.layout.height;
        }}
      >
        <View ref={content} collapsable={false} style={room}>
          <RevealPanelContext value={revealPanel}>{children}</RevealPanelContext>
          {/* Android looks for a touch's target within each view's bounds, and an open panel overflows its line.
              Without this view, a field under the panel would get the touch. */}
          {panelPlace && <View collapsable={false} style={[styles.underPanel, panelPlace]} />}
        </View>
      </Scroller>
    </SafePage>
  );
}

interface LineProps {
  /** How many theme spacers lie above the line. */
  marginMultiplier?: number;
  children: ReactNode;
}

/** Lets an open dropdown raise its line's `zIndex`: the lines below render later, and would cover its panel. */
export const RaiseLineContext = createContext<(isRaised: boolean) => void>(() => {});

const Line = styled.View<{ $marginMultiplier: number }>`
  flex-direction: row;
  column-gap: ${({ theme }) => theme.spacer}px;
  margin-top: ${({ theme, $marginMultiplier }) => theme.spacer * $marginMultiplier}px;
  overflow: visible;
`;

export function FormLineContainer({ marginMultiplier = 1, children }: LineProps) {
  const [isRaised, setIsRaised] = useState(false);
  return (
    <RaiseLineContext value={setIsRaised}>
      <Line $marginMultiplier={marginMultiplier} style={isRaised && styles.raised}>
        {children}
      </Line>
    </RaiseLineContext>
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  underPanel: { position: 'absolute' },
});

/** Holds a form's own button, such as the one that deletes an address. */
export const AbsoluteButtonWrapper = styled.View<{ $marginMultiplier?: number }>`
  align-self: center;
  width: 90%;
  height: 37px;
  margin-top: ${({ theme, $marginMultiplier = 1 }) => theme.spacer * $marginMultiplier}px;
`;

interface DropdownTextProps {
  $disabled?: boolean;
}

/** The chosen value in a dropdown's field. */
export const SelectedDropdownText = styled(SmallBodyText)<DropdownTextProps>`
  margin: 2px 0;
  ${({ $disabled }) => $disabled && `color: ${colors.charcoal};`}
`;

export const DropdownText = styled(SelectedDropdownText).attrs({ weight: 'regular' })``;

export const HorizontalContainer = styled.View`
  flex-direction: row;
  align-items: center;
`;

/** One row of a dropdown's list. */
export const ExtendedHorizontalContainer = styled(HorizontalContainer)<{ $isSelected?: boolean }>`
  width: 100%;
  height: 40px;
  padding: 0 ${({ theme }) => theme.spacer}px;
  background-color: ${({ theme, $isSelected }) =>
    $isSelected ? theme.colors.primaryBorder : theme.colors.primaryLight};
`;

/** A country's flag before its calling code. */
export function DropdownIcon({
  flag: Flag,
}: {
  flag: ComponentType<{ width: number; height: number }>;
}) {
  return <Flag width={22} height={16} />;
}

/** Pushes what follows to the end of the row. */
export const Spacer = styled.View`
  flex: 1;
`;
