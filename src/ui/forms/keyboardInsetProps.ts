/**
 * Makes iOS scroll a form's focused field above the keyboard. React Native reuses the scroll view of a closed form, for
 * example for search results. If they open before the keyboard is down, its inset would stay below them: React Native
 * resets it only if the new view has a different `contentInset`. Hence the invisible 1. Not needed from 0.88 on.
 */
export const keyboardInsetProps = {
  automaticallyAdjustKeyboardInsets: true,
  contentInset: { bottom: 1 },
} as const;
