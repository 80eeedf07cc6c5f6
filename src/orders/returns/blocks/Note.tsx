/*
 * Shows a fixed set of remarks on a return, unless its status is completed or canceled. Each
 * remark is a lead and a text, both translated from keys under `TEXTS`.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { CANCELED, COMPLETED } from '@/orders/status/orderStatuses';
import { TextH4 } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { Panel } from './blockParts';

const TEXTS = 'initiateReturn.createdReturn.note';

/**
 * Pairs of translation keys, lead first, in the order of display. The lead is also the React key,
 * so it must be unique.
 */
const remarks = [
  ['note', 'expect'],
  ['proof', 'retainProof'],
  ['coach', 'support'],
] as const;

const NotePanel = styled(Panel)`
  gap: ${Spacing.Four}px;
  margin-bottom: ${Spacing.Eight}px;
  padding: ${Spacing.Six}px;
`;

/** What to know as long as a return is open. */
export function Note({ status }: { status?: string }) {
  const { t } = i18nService.useTranslation();
  if (status === COMPLETED || status === CANCELED) return null;
  return (
    <NotePanel>
      {remarks.map(([lead, text]) => (
        <View key={lead}>
          <TextH4>{t(`${TEXTS}.${lead}`)}</TextH4>
          {/* Some translations end in line breaks. */}
          <TextH4 weight="regular">{t(`${TEXTS}.${text}`).trimEnd()}</TextH4>
        </View>
      ))}
    </NotePanel>
  );
}
