/*
 * Adapts the shared value field to step counts: `read` strips the commas from the text and `show`
 * groups the digits again, so "1,2345" is read as 12345 and shown as "12,345".
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { FormField as ValueField } from '@/trackers/entry/fields/FormField';
import type { ValueFieldProps } from '@/trackers/entry/TrackerDetailsData';
import { removeCommas } from '@/ui/format/numbers';
import { transformToLocaleString } from './transformToLocaleString';

const Steps = styled(ValueField)`
  flex: none;
  width: 42%;
`;

/** The form field for a number of steps, shown with a thousands separator: "12,345". */
export function FormField(props: ValueFieldProps) {
  const { t } = i18nService.useTranslation();
  // `props` is spread first, so a caller can't replace the label or the converters.
  return (
    <Steps
      {...props}
      label={t('trackers.motion.stepsInput')}
      read={removeCommas}
      show={transformToLocaleString}
    />
  );
}
