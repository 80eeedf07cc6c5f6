import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface HomeCTAProps {
  title: string;
  onPress: () => void;
  onClose: () => void;
  testId: string;
}

const Wrapper = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${paddings.screen}px;
  padding-right: ${paddings.screen}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.selago};
`;

/** Stands next to the close button, not around it: a screen reader doesn't reach a button inside another. */
const Suggestion = styled(FadingButton)`
  flex: 1;
  padding: ${paddings.screen}px;
`;

const Title = styled(SmallBodyText).attrs({ lineHeight: 'medium', color: 'blueDenim' })``;

/** A row of the Today screen that suggests a step and can be dismissed. */
export function HomeCTA({ title, onPress, onClose, testId }: HomeCTAProps) {
  const { t } = i18nService.useTranslation();
  // A row can disappear when pressed. A quick second tap would then hit the row that has moved up into its place.
  const follow = withSingleTap(onPress);
  const close = withSingleTap(onClose);

  return (
    <Wrapper>
      <Suggestion onPress={follow} {...accessibilityProdOrQA({ testId: '', accessible: false })}>
        <Title {...accessibilityProdOrQA({ testId })}>{title}</Title>
      </Suggestion>
      <IconButton
        accessibilityLabel={`${t('common.close')}: ${title}`}
        hitSlopSize={10}
        onPress={close}
      >
        <Icon name="Close" color={colors.iconGray} size={20} />
      </IconButton>
    </Wrapper>
  );
}
