import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface LeaveFeedbackProps {
  onPress: () => void;
  isBeta?: boolean;
  description?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

const Card = styled(FadingButton)`
  flex-direction: row;
  padding: 16px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.selago};
`;

const Texts = styled.View`
  flex: 1;
  margin-left: 16px;
`;

const Link = styled(SmallBodyText).attrs({ color: 'blueDenim' })`
  padding-top: 8px;
`;

export function LeaveFeedback({
  onPress,
  isBeta = false,
  description,
  containerStyle,
}: LeaveFeedbackProps) {
  const { t } = i18nService.useTranslation();
  const question = t(
    isBeta ? 'trackers.feedback.howAreYouLiking' : 'trackers.feedback.whatDoYouThink',
  );
  return (
    <Card
      style={containerStyle}
      onPress={withSingleTap(onPress)}
      {...accessibilityProdOrQA({ testId: '', accessible: false })}
    >
      <Icon name="Question" color={colors.blueDenim} />
      <Texts>
        <SmallBodyText
          weight="regular"
          {...accessibilityProdOrQA({ testId: testIDs.feedbackDescription })}
        >
          {description ?? question}
        </SmallBodyText>
        <Link {...accessibilityProdOrQA({ testId: testIDs.leaveFeedback })}>
          {t('trackers.feedback.leaveFeedback')}
        </Link>
      </Texts>
    </Card>
  );
}
