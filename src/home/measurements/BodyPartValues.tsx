import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { spacers } from '@/ui/theme/spacing';
import { getBodyPartTestIDs, type MeasuredPart } from './bodyParts';
import { useLengths } from './useLengths';

const Line = styled.View`
  flex-grow: 1;
  flex-shrink: 1;
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.small}px;
`;

const BodyPartText = styled(TextH3).attrs({ weight: 'regular' })`
  flex-grow: 1;
  flex-shrink: 0;
`;

const DifferenceText = styled(SmallBodyText).attrs({ weight: 'regular', color: 'greenPea' })`
  flex-shrink: 1;
  text-align: right;
`;

/** Wide enough for "104.1 cm", so that the losses of all rows end at one edge. */
const ValueText = styled(TextH3)`
  flex-shrink: 0;
  min-width: 72px;
  text-align: right;
`;

/** A part's title, what it has lost and its latest value, as far as there are any. */
export function BodyPartValues({ title, bodyPart, value = {} }: MeasuredPart & { title: string }) {
  const { t } = i18nService.useTranslation();
  const { texts, valueField, lossField } = useLengths();
  const ids = getBodyPartTestIDs(bodyPart);
  // Check the loss in inches for both units, so that it neither appears nor disappears when the units change.
  const hasLost = (value.diff_imperial ?? 0) > 0 && value[lossField] !== undefined;

  return (
    <Line>
      <BodyPartText {...accessibilityProdOrQA({ testId: ids.bodyPart })}>{title}</BodyPartText>
      {hasLost && (
        <DifferenceText {...accessibilityProdOrQA({ testId: ids.difference })}>
          {t(texts.loss, { number: value[lossField] })}
        </DifferenceText>
      )}
      {value[valueField] ? (
        <ValueText {...accessibilityProdOrQA({ testId: ids.value })}>
          {t(texts.value, { number: value[valueField] })}
        </ValueText>
      ) : null}
    </Line>
  );
}
