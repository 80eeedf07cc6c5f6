import styled from 'styled-components/native';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH2 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

export const HEADER_HEIGHT = 95;
export const HEADER_HEIGHT_WITHOUT_TITLE = 50;

interface PageHeaderProps {
  title?: string;
  onPress: () => void;
  testID?: string;
  /** Leaves room for a status bar above the header. */
  margin?: boolean;
}

/** Grows with its title. */
const Row = styled.View<{ $margin: boolean }>`
  flex-grow: 1;
  flex-direction: row;
  align-items: center;
  min-height: 60px;
  margin-top: ${({ $margin }) => ($margin ? 55 : 0)}px;
  background-color: ${colors.white};
`;

const Title = styled(TextH2).attrs({ role: 'heading' })`
  flex: 1;
  margin: 0 15px;
`;

export function PageHeader({
  title,
  onPress,
  testID = testIDs.screenTitle,
  margin = false,
}: PageHeaderProps) {
  return (
    <Row $margin={margin}>
      <NavBarButton
        icon="Chevron-Left"
        size={24}
        color={colors.blackDark}
        onPress={onPress}
        {...unspokenTestProps(testIDs.headerBack)}
      />
      {title ? <Title {...unspokenTestProps(testID)}>{title}</Title> : null}
    </Row>
  );
}
