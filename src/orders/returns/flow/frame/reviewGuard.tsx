import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getIsSubmitReturnLoading } from '@/orders/returns/flow/selectors';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useFinishReturn } from './useFinishReturn';

/** Going back one screen would lead to the review, whose button would submit the return a second time. */
function NeverBackToReview({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const finish = useFinishReturn();
  const isLoading = useSelector(getIsSubmitReturnLoading);

  const goBack = useLatestHandler(() => {
    if (!isLoading) finish();
  });
  useBackPress(goBack);
  // `useBackPress` misses two buttons that go to the navigator directly: the browser's Back, and "Go back" on the page
  // that replaces a screen that failed to render.
  useEffect(() => {
    const isStepBack = ({ type, source }: NavigationAction) =>
      type === 'GO_BACK' || (type === 'POP' && source === key);
    return navigation.addListener('beforeRemove', (event) => {
      if (!isStepBack(event.data.action)) return;
      event.preventDefault();
      goBack();
    });
  }, [navigation, key]);

  return children;
}

/** The layout of the route that follows the review: the guard works before the screen itself is rendered. */
export function neverBackToReview({ children }: PropsWithChildren) {
  return <NeverBackToReview>{children}</NeverBackToReview>;
}
