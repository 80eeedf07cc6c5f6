import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { PageNotLoaded } from '@/ui/failure/NotLoaded';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const EmptyListText = styled(Text).attrs({ weight: 'regular' })`
  margin: 16px 16px 0;
  text-align: center;
  color: ${colors.charcoal};
`;

interface EmptyListProps {
  hasFailed?: boolean;
  onRetry: () => void;
  /** Pass false until the entries have loaded: before that, it isn't known that there are none. */
  isEmpty: boolean;
}

/** Leaves room to centre a failure on the page: at the top, the banner would cover "Try again". */
export const emptyListRoom = { flexGrow: 1 };

/** Takes the place of the entries in a list whose content container has the style `emptyListRoom`. */
export function EmptyList({ hasFailed, onRetry, isEmpty }: EmptyListProps) {
  const { t } = i18nService.useTranslation();
  if (hasFailed) return <PageNotLoaded onRetry={onRetry} />;
  return isEmpty ? <EmptyListText>{t('trackers.motion.noEntries')}</EmptyListText> : null;
}
