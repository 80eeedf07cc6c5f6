/*
 * Lays out the day, value and source of an imported entry as plain text inside the shared entry
 * page, which receives the means of deletion.
 */
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { BODY_ENTRY_DATE_FORMAT } from '@/trackers/bodyLog/BodyEntryForm';
import { BodyEntryPage, type Deletion } from '@/trackers/bodyLog/BodyEntryPage';
import { Text } from '@/ui/text/Text';
import { margins, spacers } from '@/ui/theme/spacing';

const Row = styled.View`
  flex-direction: row;
  column-gap: ${spacers.xLarge}px;
  margin: ${margins.large}px ${margins.screen}px 0;
`;

/**
 * Being accessible as a whole, a box is read out as one item, the label together with its value.
 */
const Box = styled.View.attrs({ accessible: true })`
  row-gap: ${spacers.small}px;
`;

const CenteredBox = styled(Box)`
  align-items: center;
`;

interface SyncedEntryProps {
  /**
   * The whole object goes to the page as its deletion; day is used here alone, to format the date.
   */
  stored: Deletion & { day: string };
  label: string;
  /** With its unit. */
  value: string;
}

/** An entry that came from Apple Health can only be looked at and deleted. */
export function SyncedEntry({ stored, label, value }: SyncedEntryProps) {
  const { t } = i18nService.useTranslation();
  // The source is a fixed text and not read from the entry, so this may be rendered only for
  // entries that came from Apple Health.
  return (
    <BodyEntryPage deletion={stored}>
      <Row>
        <Box>
          <Text>{t('trackers.motion.dateInput')}</Text>
          <Text weight="regular">
            {timeProcessing.formatString(stored.day, BODY_ENTRY_DATE_FORMAT)}
          </Text>
        </Box>
        <CenteredBox>
          <Text>{label}</Text>
          <Text weight="regular">{value}</Text>
        </CenteredBox>
      </Row>
      <Row>
        <Box>
          <Text>{t('bodyComposition.source')}</Text>
          <Text weight="regular">{t('profile.tiles.settings.appsAndDevices.appleHealth')}</Text>
        </Box>
      </Row>
    </BodyEntryPage>
  );
}
