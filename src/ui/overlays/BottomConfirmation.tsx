/*
 * Fills a `BottomSheetContainer` with a question and two buttons, whose texts and handlers come
 * from the route's parameters. The two answers close the sheet in different ways: confirming
 * removes the screen here and calls `onConfirm` after a delay, while cancelling only calls
 * `onCancel`, which has to navigate by itself. The container deals with the back button and with
 * taps on the backdrop, and closes the sheet then without calling either handler.
 */
import styled from 'styled-components/native';
import { Button } from '@/ui/buttons/Button';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, testID } from '@/ui/testIDs/testProps';
import { mediumFont } from '@/ui/text/Text';
import { SmallBodyText, TextH2 } from '@/ui/text/textVariants';
import { backdropColor } from '@/ui/theme/colors';
import { BottomSheetContainer } from './BottomSheetContainer';

const Body = styled.View`
  min-height: 250px;
  padding: 30px 20px 15px;
`;

const Question = styled(SmallBodyText)`
  margin-top: 10px;
`;

const Answers = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: 20px;
  margin-top: auto;
  padding-top: 20px;
`;

export interface BottomConfirmationParams {
  title: string;
  content: string;
  confirmText: string;
  cancelText: string;
  /** Runs when the sheet has gone. */
  onConfirm?: () => void;
  /** Has to close the sheet itself, by going back one screen. */
  onCancel: () => void;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    BottomConfirmation: BottomConfirmationParams;
  }
}

/** A confirmation dialog: a bottom sheet over the current screen. */
export function BottomConfirmation({ route }: ScreenProps<'BottomConfirmation'>) {
  const { title, content, confirmText, cancelText, onConfirm, onCancel } = route.params;
  const closeScreen = useCloseScreen();

  // Removes the screen directly instead of through the container's `dismiss`, so the container's
  // closing spring doesn't run first.
  const confirm = () => {
    closeScreen();
    // The timer isn't tied to the component, so it still fires after the screen has been
    // unmounted. If `onConfirm` opens another screen, that happens 150 ms after the pop was
    // dispatched, not in the middle of it. Without `onConfirm`, the button just closes the sheet.
    if (onConfirm) setTimeout(onConfirm, 150);
  };

  return (
    <BottomSheetContainer backgroundColor={backdropColor} borderRadius={10}>
      <Body>
        <TextH2
          role="heading"
          weight="medium"
          {...accessibilityProdOrQA({ testId: testIDs.dialogTitle }, { accessible: true })}
        >
          {title}
        </TextH2>
        <Question
          lineHeight="regular"
          letterSpacing={0.15}
          style={mediumFont}
          {...accessibilityProdOrQA({ testId: testIDs.dialogContent }, { accessible: true })}
        >
          {content}
        </Question>
        <Answers>
          <Button.Ordinary
            title={cancelText}
            style={answerStyle}
            onPress={onCancel}
            {...testID(testIDs.dialogCancelButton)}
          />
          <Button.OrdinaryBlack
            title={confirmText}
            style={answerStyle}
            onPress={confirm}
            {...testID(testIDs.dialogConfirmButton)}
          />
        </Answers>
      </Body>
    </BottomSheetContainer>
  );
}

/**
 * The width is a minimum, so a long text can widen its button. In a row 300 wide, each button gets
 * at least 90, however short its text is.
 */
const answerStyle = { minWidth: '30%', height: 48, paddingHorizontal: 8 } as const;
