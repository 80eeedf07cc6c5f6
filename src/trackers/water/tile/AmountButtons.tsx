import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** In a narrower window, the glass icon is left out: the labels need its room. */
const WIDTH_FOR_GLASS = 360;

const ids = testIDs.waterTracker.buttons;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 4px;
  margin-top: ${({ theme }) => theme.spacer}px;
`;

/** On a narrow phone, all four buttons shrink together. */
const AmountButton = styled(InlineButton).attrs({ hitSlopSize: 4 })`
  flex-shrink: 1;
  align-items: center;
  justify-content: center;
  width: 65px;
  height: 37px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.white};
`;

const Label = styled(Text).attrs({ size: 'small', lineHeight: 'small' })``;

interface AmountButtonsProps {
  presets: { text: string; value: number }[];
  /** In English, as in the test IDs. */
  waterUnit: string;
  onPreset: (amount: number) => void;
  onOther: () => void;
}

export function AmountButtons({ presets, waterUnit, onPreset, onOther }: AmountButtonsProps) {
  const { t } = i18nService.useTranslation();
  const { width } = useWindowDimensions();
  return (
    <Row>
      {width >= WIDTH_FOR_GLASS && <Icon name="Glass" color={colors.sky} />}
      {presets.map(({ text, value }) => (
        <AmountButton
          key={value}
          onPress={() => onPreset(value)}
          {...accessibilityProps(ids[`${value} ${waterUnit}`])}
        >
          <Label>{text}</Label>
        </AmountButton>
      ))}
      <AmountButton onPress={onOther} {...accessibilityProps(ids.other)}>
        <Label>{t('trackers.hydration.other')}</Label>
      </AmountButton>
    </Row>
  );
}
