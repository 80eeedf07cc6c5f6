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
  /** Not before the entries have come: until then nobody knows that there are none. */
  isEmpty: boolean;
}

/** Leaves the middle of the page to a failure: at the top the banner would cover "Try again". */
export const emptyListRoom = { flexGrow: 1 };

/** In the place of entries, in a list whose content has `emptyListRoom`. */
export function EmptyList({ hasFailed, onRetry, isEmpty }: EmptyListProps) {
  const { t } = i18nService.useTranslation();
  if (hasFailed) return <PageNotLoaded onRetry={onRetry} />;
  return isEmpty ? <EmptyListText>{t('trackers.motion.noEntries')}</EmptyListText> : null;
}
