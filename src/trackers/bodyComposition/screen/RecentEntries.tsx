/*
 * Lists the start of a part's history under its title and ends with a link to the complete
 * history. The entries come in as a prop, already loaded, and pressing the link first tracks the
 * click and then opens the history of the same part.
 */
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import type { BodyCompositionRecord } from '@/trackers/bodyComposition/api';
import { BodyCompositionHistoryEntryTile } from '@/trackers/bodyComposition/history/BodyCompositionHistoryEntryTile';
import {
  type BodyCompositionModel,
  getBodyCompositionLogTitle,
  getBodyCompositionTealiumHistory,
  getBodyCompositionTealiumScreen,
} from '@/trackers/bodyComposition/parts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { spacers } from '@/ui/theme/spacing';
import { CenteredLink, PageTitle } from './pageParts';

/**
 * Of five entries the first three are shown; if there are only two, `slice` returns both.
 */
const RECENT_COUNT = 3;

const Rows = styled.View`
  row-gap: ${spacers.small}px;
`;

interface RecentEntriesProps {
  part: BodyCompositionModel;
  /**
   * Shown in the order given, so the caller must put the newest first. The rows are keyed by
   * `log_date`, so no two entries may share one.
   */
  entries: BodyCompositionRecord[];
}

/** The first of a part's entries, and a link to all of them. */
export function RecentEntries({ part, entries }: RecentEntriesProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);

  // `part` gives the names of both ends of the event: the screen the member is on and the history
  // that opens.
  const openHistory = () => {
    tealium.trackEvent(
      'navigation_click',
      withMembership({
        screen_name: getBodyCompositionTealiumScreen(part),
        cta_text: 'view_all',
        cta_type: 'link',
        target_location: getBodyCompositionTealiumHistory(part),
      }),
    );
    navigate(screens.BodyCompositionHistory, { bodyCompositionPart: part });
  };

  return (
    <>
      <PageTitle>{getBodyCompositionLogTitle(part)}</PageTitle>
      <Rows>
        {entries.slice(0, RECENT_COUNT).map((entry) => (
          <BodyCompositionHistoryEntryTile
            key={entry.log_date}
            bodyCompositionPart={part}
            value={entry}
          />
        ))}
      </Rows>
      <CenteredLink title={t('bodyComposition.viewAll')} onPress={openHistory} />
    </>
  );
}
