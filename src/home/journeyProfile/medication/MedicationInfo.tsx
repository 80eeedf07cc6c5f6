/*
 * Pairs an icon button with the sheet that it opens, and is used both on the medication card and
 * in the header of the question.
 */
import { useState } from 'react';
import { i18nService } from '@/core/i18n/i18nService';
import { InfoIcon, PressableIcon } from '@/home/journeyProfile/journeyParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { InfoModal } from './InfoModal';

const ids = testIDs.journey.medication;

/** The info icon beside the question or the answer, and the explanation that it opens. */
export function MedicationInfo() {
  const { t } = i18nService.useTranslation();
  // Kept here rather than by the parent, so each use opens and closes its own sheet. InfoModal has
  // no state of its own and closes only when this turns false.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PressableIcon
        accessibilityLabel={t('journey.weightLoss')}
        hitSlopSize={8}
        onPress={() => setIsOpen(true)}
        {...accessibilityProps(ids.infoIcon)}
      >
        <InfoIcon />
      </PressableIcon>
      <InfoModal
        title={t('journey.weightLoss')}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        titleId={ids.weightLossModalTitle}
        closeButtonId={ids.weightLossModalCloseButton}
      />
    </>
  );
}
