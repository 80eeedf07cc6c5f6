/*
 * Lays out the title of a card row with an optional link to view all of it.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Button, HEIGHT } from '@/ui/buttons/Button';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { TextH2 } from '@/ui/text/textVariants';

/**
 * The minimum height is that of a button, so a header is no lower without its link. A spacer of 16
 * gives 8 below and 16 on the left.
 */
const Row = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: ${HEIGHT}px;
  margin: 0 0 ${({ theme }) => theme.spacer / 2}px ${({ theme }) => theme.spacer}px;
`;

/**
 * Takes the width that the link leaves, which pushes the link to the right edge.
 */
const Title = styled(TextH2)`
  flex: 1;
`;

interface RowHeaderProps {
  title: string;
  /** The start of the test IDs of the title and the link. */
  slug: string;
  /** Without it there is no link. */
  onViewAll?: () => void;
}

/**
 * The link's label includes the title, because the visible text is the same in each row. The slug
 * `soups` gives the test IDs `soups-title` and `soups-view-all`.
 */
export function RowHeader({ title, slug, onViewAll }: RowHeaderProps) {
  const { t } = i18nService.useTranslation();
  return (
    <Row>
      <Title role="heading" {...unspokenTestProps(`${slug}-title`)}>
        {title}
      </Title>
      {onViewAll && (
        <Button.SecondaryLink
          title={t('verdalo.viewAll')}
          accessibilityLabel={`${t('verdalo.viewAll')}, ${title}`}
          testID={`${slug}-view-all`}
          onPress={onViewAll}
        />
      )}
    </Row>
  );
}
