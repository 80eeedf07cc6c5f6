import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getCurrentUser, getMembershipStatus } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { qualtrics } from '@/core/telemetry/qualtrics';
import { tealium } from '@/core/telemetry/tealium';
import { LeaveFeedback } from '@/ui/lists/LeaveFeedback';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';

const Frame = styled.View<{ $isAtFoot: boolean }>`
  margin-top: ${({ $isAtFoot }) => ($isAtFoot ? 'auto' : 0)};
  padding: 32px 16px;
`;

interface FeedbackCardProps {
  surveyId: string;
  /** The screen's name in analytics. Without it, the press isn't reported. */
  screenName?: string;
  /** The link's name in analytics. */
  ctaText?: string;
  /** Replaces the default question, which asks what the member thinks of the feature. */
  question?: string;
  /** Puts the card at the bottom of the screen, if the settings above leave room. */
  isAtFoot?: boolean;
  testID?: string;
}

/** The card at the end of a page or a sheet. A press opens its survey. */
export function FeedbackCard({
  surveyId,
  screenName,
  ctaText = 'Leave Feedback',
  question,
  isAtFoot = false,
  testID = '',
}: FeedbackCardProps) {
  const auralisStatus = useSelector(getMembershipStatus);
  const userId = useSelector(getCurrentUser)?.userId;

  const leaveFeedback = () => {
    if (screenName) {
      tealium.trackEvent(
        'CTA_Click',
        withMembership({
          cta_text: ctaText,
          cta_type: 'link',
          screen_name: screenName,
          target_location: surveyId,
        }),
      );
    }
    if (userId) qualtrics.showFeedbackWebview(userId, auralisStatus, surveyId);
  };

  return (
    <Frame $isAtFoot={isAtFoot} {...accessibilityProdOrQA({ testId: testID, accessible: false })}>
      <LeaveFeedback description={question} onPress={leaveFeedback} />
    </Frame>
  );
}
