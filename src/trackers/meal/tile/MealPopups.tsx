import { useState } from 'react';
import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import {
  getNewMealTrackerIsShowDeleteConfirmation,
  getNewMealTrackerIsShowErrorPopup,
} from '@/trackers/meal/selectors';
import { AnimatedPopUp } from '@/ui/overlays/AnimatedPopUp';
import { colors } from '@/ui/theme/colors';

const times = { durationTime: 2000, appearanceTime: 500 };

function DeleteMealEntryPopup() {
  const { t } = i18nService.useTranslation();
  const isShow = useSelector(getNewMealTrackerIsShowDeleteConfirmation);
  return (
    <AnimatedPopUp
      {...times}
      notification={{ isShow, title: t('trackers.meal.entryDeleted') }}
      style={{ backgroundColor: colors.selago }}
      activeColor={colors.blueDenim}
    />
  );
}

export function AddMealEntryErrorPopup() {
  const { t } = i18nService.useTranslation();
  const hasFailed = useSelector(getNewMealTrackerIsShowErrorPopup);
  // The flag stays raised until the next attempt. A screen that opens in between must not report the old failure.
  const [isOldFailure, setIsOldFailure] = useState(hasFailed);
  if (isOldFailure && !hasFailed) setIsOldFailure(false);
  return (
    <AnimatedPopUp
      {...times}
      notification={{ isShow: hasFailed && !isOldFailure, title: t('trackers.meal.errorPopup') }}
      style={{ backgroundColor: colors.backgroundRed }}
      activeColor={colors.milanoRed}
    />
  );
}

/**
 * Report that a meal was deleted, or that adding or deleting one failed. Place them at the top of each screen with the
 * tile.
 */
export function MealPopups() {
  return (
    <>
      <DeleteMealEntryPopup />
      <AddMealEntryErrorPopup />
    </>
  );
}
