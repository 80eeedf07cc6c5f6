import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { paddings } from '@/ui/theme/spacing';

interface ScreenWrapperProps {
  children: ReactNode;
  /** Stays at the bottom of the screen, and has to add the safe area's inset itself. */
  footer?: ReactNode;
}

/** The white page of every screen of a return. Numbered steps use `ReturnStep`, which is built on it. */
export function ScreenWrapper({ children, footer }: ScreenWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = paddings.large + (footer ? 0 : bottom);
  return (
    <SafeScreenContainer edges={['top', 'left', 'right']}>
      <ScrollView contentContainerStyle={{ paddingHorizontal: paddings.screen, paddingBottom }}>
        {children}
      </ScrollView>
      {footer}
    </SafeScreenContainer>
  );
}
