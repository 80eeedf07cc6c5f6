import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { moveAccessibilityFocus } from '@/platform/accessibilityFocus/accessibilityFocus';
import { StepSheetContext } from './stepSheetContext';

interface SheetStepProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  /** Stays visible below the scrolling content. */
  footer?: ReactNode;
}

/** Wraps the content of one step of a `StepSheet`. The sheet takes the content's height; what doesn't fit scrolls. */
export function SheetStep({ style, children, footer }: SheetStepProps) {
  const sheet = use(StepSheetContext);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const content = useRef<View>(null);
  const [height, setHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const isShown = isFocused && height > 0;

  useEffect(() => {
    if (isShown) sheet?.setStepHeight(height + footerHeight);
  }, [sheet, isShown, height, footerHeight]);

  useEffect(() => {
    if (isShown && !sheet?.isLoading && content.current) moveAccessibilityFocus(content.current);
  }, [sheet, isShown]);

  // Prevent going back with the phone's or the browser's back button: the previous step would offer to send a request
  // again.
  useEffect(() => {
    if (!sheet) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (event.data.action.type === 'GO_BACK') event.preventDefault();
    });
  }, [sheet, navigation]);

  const measured = (
    <View
      ref={content}
      // React Native may flatten away a view that shows nothing, and the screen reader couldn't be moved to it.
      collapsable={false}
      style={style}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </View>
  );

  return (
    <>
      {/* Automation can't reach what lies in a scroll view of a sheet. */}
      {isSwitchOn('QA_AUTOMATION_BUILD') ? (
        measured
      ) : (
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
          {measured}
        </ScrollView>
      )}
      {footer && (
        <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
          {footer}
        </View>
      )}
    </>
  );
}
