import styled from 'styled-components/native';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import type { ColorName } from '@/ui/theme/colors';

const BULLET = '•';

interface ListItemProps {
  title: string;
  color?: ColorName;
  testId?: string;
}

const Row = styled.View`
  flex-direction: row;
  margin: ${({ theme }) => theme.spacer / 2}px ${({ theme }) => theme.spacer}px 0;
`;

const Bullet = styled(SmallBodyText).attrs({ accessible: false })`
  margin-top: 2px;
`;

const Title = styled(SmallBodyText)`
  flex: 1;
  margin-left: 8px;
`;

export function ListItem({ title, color = 'seaGreen2', testId = '' }: ListItemProps) {
  return (
    <Row>
      <Bullet color={color}>{BULLET}</Bullet>
      <Title color={color} {...accessibilityProdOrQA({ testId })}>
        {title}
      </Title>
    </Row>
  );
}
