import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { Button } from '@/ui/buttons/Button';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { margins, paddings } from '@/ui/theme/spacing';

const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${paddings.screen}px;
`;

const Title = styled(Text)`
  margin: ${margins.screen}px 0 ${margins.small}px;
  text-align: center;
`;

const Subtitle = styled(SmallBodyText)`
  text-align: center;
`;

const buttonStyle: ViewStyle = { width: 220, alignSelf: 'center', marginTop: margins.large };

interface EmptyPageProps {
  title: string;
  subtitle: string;
  buttonTitle?: string;
  buttonAction?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function EmptyPage({ title, subtitle, buttonTitle, buttonAction, style }: EmptyPageProps) {
  return (
    <Page style={style}>
      <Icon name="Verdalo" size={64} color={colors.silver} />
      <Title testID="EP0" role="heading" weight="medium">
        {title}
      </Title>
      <Subtitle testID="EP1" color="blackMedium">
        {subtitle}
      </Subtitle>
      {buttonTitle && buttonAction ? (
        <Button.Secondary
          testID="EP2"
          large
          title={buttonTitle}
          onPress={buttonAction}
          style={buttonStyle}
        />
      ) : null}
    </Page>
  );
}
