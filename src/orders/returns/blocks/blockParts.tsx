import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { openPage } from '@/ui/leaveApp/openPage';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { HitSlop } from '@/ui/touch/HitSlop';

export const Panel = styled.View`
  border-radius: ${Radius.s}px;
  background-color: ${colors.lightGray2};
`;

export const PanelSection = styled.View`
  gap: ${Spacing.Two}px;
  padding: ${Spacing.Six}px;
`;

export const Rule = styled.View`
  height: 1px;
  background-color: ${colors.light20};
`;

export const PanelTitle = styled(TextH3).attrs({ role: 'heading' })``;

export const Paragraph = styled(SmallBodyText).attrs({ weight: 'regular' })``;

export const Link = styled(SmallBodyText).attrs({ color: 'primary3' })`
  flex-shrink: 1;
`;

const LinkRow = styled(FadingButton).attrs({ role: 'link' })`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 6px;
`;

interface PageLinkProps {
  address: string;
  /** Shows that the link leaves the app. */
  isMarked?: boolean;
  children: string;
}

export function PageLink({ address, isMarked = false, children }: PageLinkProps) {
  return (
    <LinkRow onPress={() => openPage(address)}>
      <HitSlop by={Spacing.Three} />
      <Link>{children}</Link>
      {isMarked && <Icon name="Open-Link" size={16} color={colors.primary3} />}
    </LinkRow>
  );
}

/** Props for a row with a value. Screen readers read it as one element; test automation reaches each text in it. */
export const readAsOne = (id: string, accessibilityLabel?: string) =>
  accessibilityProdOrQA(
    { testId: `${id}-row`, accessible: false },
    { accessible: true, accessibilityLabel },
  );
