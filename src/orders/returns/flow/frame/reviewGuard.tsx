import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getIsSubmitReturnLoading } from '@/orders/returns/flow/selectors';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useBackPress } from '@/ui/navigation/useBackPress';
import { useFinishReturn } from './useFinishReturn';

/** One step back is the review, whose button would send the return a second time. */
function NeverBackToReview({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const finish = useFinishReturn();
  const isLoading = useSelector(getIsSubmitReturnLoading);

  const goBack = useLatestHandler(() => {
    if (!isLoading) finish();
  });
  useBackPress(goBack);
  // The browser's button goes to the navigator directly, and so does that of a screen that can't be drawn.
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

/** The layout of the route that follows the review: it holds before the screen itself is drawn. */
export function neverBackToReview({ children }: PropsWithChildren) {
  return <NeverBackToReview>{children}</NeverBackToReview>;
}
