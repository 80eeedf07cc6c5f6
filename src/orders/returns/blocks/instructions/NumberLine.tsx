import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { INFO_TEXTS } from './stepParts';

const TEXTS = `${INFO_TEXTS}.noLabel`;

interface NumberLineProps {
  kind: 'orderNumber' | 'rmaNumber';
  number?: string;
}

/** Renders "RMA # 70001234"; a screen reader says "number" for the "#". */
export function NumberLine({ kind, number }: NumberLineProps) {
  const { t } = i18nService.useTranslation();
  if (!number) return null;
  return (
    <SmallBodyText
      {...accessibilityProdOrQA(
        { testId: testIDs.orderReturn[kind] },
        { accessibilityLabel: t(`${TEXTS}.${kind}Accessibility`, { number }) },
      )}
    >
      {t(`${TEXTS}.${kind}`, { number })}
    </SmallBodyText>
  );
}
