/*
 * Holds the headings, texts and links that the parts of the screen share, so that they look the
 * same everywhere.
 */
import styled from 'styled-components/native';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing, spacers } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * The role lets screen readers announce the title as a heading.
 */
export const PageTitle = styled(Text).attrs({ role: 'heading' })`
  margin-bottom: ${spacers.small}px;
`;

export const PageText = styled(SmallBodyText).attrs({
  weight: 'regular',
  color: 'blackMineShaft',
})``;

/** Keeps its height without a link in it. */
export const LinkRow = styled.View`
  align-items: center;
  height: ${Spacing.Eleven}px;
  margin: ${spacers.small}px 0;
`;

/**
 * Grows to the full height of the `LinkRow`, so the area to press is taller than the text.
 */
const LinkButton = styled(FadingButton).attrs({ role: 'link' })`
  flex: 1;
  justify-content: center;
  padding: 0 ${spacers.medium}px;
`;

/**
 * Applies `withSingleTap` itself, so callers pass a plain handler.
 */
export function CenteredLink({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <LinkRow>
      <LinkButton onPress={withSingleTap(onPress)}>
        <SmallBodyText color="blueDenim">{title}</SmallBodyText>
      </LinkButton>
    </LinkRow>
  );
}
