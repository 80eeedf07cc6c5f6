import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { paddings } from '@/ui/theme/spacing';

interface HomeCTAProps {
  title: string;
  onPress: () => void;
  onClose: () => void;
  testId: string;
}

const Wrapper = styled.TouchableOpacity`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: ${paddings.screen}px;
  padding: ${paddings.screen}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.selago};
`;

const Title = styled(SmallBodyText).attrs({ lineHeight: 'medium', color: 'blueDenim' })`
  max-width: 90%;
`;

const CloseButton = styled.TouchableOpacity.attrs({ hitSlop: 10 })``;

const CloseIcon = () => <Icon name="Close" color={colors.iconGray} size={20} accessible={false} />;

/** A row of the Today screen that suggests a step and can be waved away. */
export function HomeCTA({ title, onPress, onClose, testId }: HomeCTAProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Wrapper
      onPress={onPress}
      {...accessibilityProdOrQA({ testId: '', accessible: false }, { accessible: true })}
    >
      <Title {...accessibilityProdOrQA({ testId })}>{title}</Title>
      <CloseButton role="button" accessibilityLabel={t('common.close')} onPress={onClose}>
        <CloseIcon />
      </CloseButton>
    </Wrapper>
  );
}
