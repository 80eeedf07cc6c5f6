/**
 * An iPhone then scrolls a form's focused field above the keyboard. The view of a closed form is used again, as for search
 * results, and React Native would leave the keyboard's room below them if they open before it is down. It clears the room
 * only where the new view has another inset: hence this one, which nobody sees. Not needed from 0.88 on.
 */
export const keyboardInsetProps = {
  automaticallyAdjustKeyboardInsets: true,
  contentInset: { bottom: 1 },
} as const;
