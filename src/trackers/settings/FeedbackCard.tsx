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
  /** As analytics knows the screen; without it the press isn't reported. */
  screenName?: string;
  /** As analytics knows the link. */
  ctaText?: string;
  /** In place of the question what the member thinks of the feature. */
  question?: string;
  /** At the foot of the screen, where the settings leave room. */
  isAtFoot?: boolean;
  testID?: string;
}

/** Ends a page or a sheet, and opens its survey. */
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
