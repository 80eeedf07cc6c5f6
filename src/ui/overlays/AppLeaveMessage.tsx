/*
 * Shows a question card over a dimmed backdrop and reports the answer through callbacks from the
 * route's parameters. An answer doesn't act at once: it is stored in state, which makes
 * `usePresence` close the card, and only `onGone` calls `onConfirm` or `onCancel` and then removes
 * the screen. The backdrop, the back button and both buttons set that same state, and one
 * `progress` value drives the backdrop and the card together.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Button } from '@/ui/buttons/Button';
import type { AppLeaveMessageParams } from '@/ui/leaveApp/deepLinks';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { TextH2 } from '@/ui/text/textVariants';
import { backdropColor, colors } from '@/ui/theme/colors';
import { shadows } from '@/ui/theme/shadows';
import { ScreenBackdrop } from './ScreenBackdrop';
import { useOpeningFocus } from './useOpeningFocus';
import { cardEntrance, usePresence } from './usePresence';

const Screen = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

const Card = styled(Animated.View)`
  min-height: 250px;
  margin: 0 5px;
  padding: 32px 24px ${({ theme }) => theme.spacer}px;
  border-radius: 4px;
  background-color: ${colors.white};
`;

const Explanation = styled(Text.Body)`
  margin-top: 16px;
`;

/**
 * The automatic margin pushes the buttons to the lower edge of the card while the text is shorter
 * than the card's minimum height. With a longer text that margin is zero, and the padding still
 * keeps a distance of 16.
 */
const Answers = styled.View`
  flex-direction: row;
  justify-content: flex-end;
  margin-top: auto;
  padding-top: 16px;
`;

/**
 * Adds this screen's name and parameters to the shared interface, from which
 * `ScreenProps<'AppLeaveMessage'>` gets the type of `route.params`.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    AppLeaveMessage: AppLeaveMessageParams;
  }
}

/** Asks before a link is opened in the web browser. The back button and a tap outside the card count as "stay". */
export function AppLeaveMessage({ route }: ScreenProps<'AppLeaveMessage'>) {
  const { title, content, confirmText, cancelText, onConfirm, onCancel } = route.params;
  // Undefined while the question is open. Either value starts the closing, and the value decides
  // which callback `onGone` runs.
  const [answer, setAnswer] = useState<'stay' | 'leave'>();
  const card = useOpeningFocus();
  const closeScreen = useCloseScreen();
  // An inset above 0 replaces the lower padding of the card; with an inset of 0, the padding from
  // the theme stays.
  const { bottom } = useSafeAreaInsets();
  const { progress } = usePresence(answer === undefined, {
    durationMs: 150,
    onGone: () => {
      // The callback runs while this screen is still in the stack. `closeScreen` looks the screen
      // up by its key, so if the callback has already removed it, no other screen is popped in its
      // place.
      if (answer === 'leave') onConfirm();
      else onCancel();
      closeScreen();
    },
  });

  // The first answer counts, because the card can still be pressed while it fades. After "stay", a
  // press on "leave" evaluates `'stay' ?? 'leave'`, so the state doesn't change and `onCancel` is
  // the one that runs.
  const stay = () => setAnswer((first) => first ?? 'stay');
  const leave = () => setAnswer((first) => first ?? 'leave');
  useBackPress(stay);

  return (
    <Screen>
      <ScreenBackdrop
        onPress={stay}
        style={{ backgroundColor: backdropColor, opacity: progress }}
      />
      <Card
        ref={card}
        {...unspokenTestProps(testIDs.deeplinkWindow)}
        style={[
          shadows.subtle,
          bottom > 0 && { paddingBottom: bottom },
          { opacity: progress, transform: cardEntrance(progress) },
        ]}
      >
        <TextH2 role="heading" weight="medium" {...unspokenTestProps(testIDs.deeplinkTitle)}>
          {title}
        </TextH2>
        <Explanation color="blackMedium" {...unspokenTestProps(testIDs.deeplinkContent)}>
          {content}
        </Explanation>
        <Answers>
          <Button.Secondary
            title={cancelText}
            style={[styles.answer, styles.stay]}
            textStyle={styles.stayTitle}
            testID={testIDs.deeplinkCancelButton}
            onPress={stay}
          />
          <Button.Primary
            title={confirmText}
            style={[styles.answer, styles.leave]}
            testID={testIDs.deeplinkConfirmButton}
            onPress={leave}
          />
        </Answers>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  answer: { height: 58, marginHorizontal: 16, marginBottom: 8, borderRadius: 1 },
  stay: { borderColor: colors.blackDark },
  stayTitle: { color: colors.blackDark },
  leave: { backgroundColor: colors.black },
});
