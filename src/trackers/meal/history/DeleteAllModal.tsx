/*
 * Asks the member to confirm before all meals of a day are deleted. It keeps no state: the parent
 * owns `isShown` and does the deleting in `onConfirm`. Both buttons close the dialog through
 * `setIsShown`, but only the confirming one calls `onConfirm`.
 */
import styled from 'styled-components/native';
import { AuthBaseModal, type AuthModalProps } from '@/app/session/login/AuthBaseModal';
import { i18nService } from '@/core/i18n/i18nService';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { fontSizes } from '@/ui/theme/typeScale';

const ids = testIDs.mealTracker.deleteMeals;

/**
 * These styles stand outside the component, so they remain the same objects from one render to the
 * next.
 */
const cardStyle = { alignItems: 'flex-start' } as const;
const questionStyle = { fontSize: fontSizes.regular, textAlign: 'left' } as const;
const keepButtonStyle = { backgroundColor: colors.white };
const keepTextStyle = { color: colors.blueDenim };

/**
 * `stretch` overrides the `flex-start` of `cardStyle` for this block. Without it the buttons would
 * be only as wide as their content.
 */
const Buttons = styled.View`
  align-self: stretch;
  row-gap: 16px;
  margin-top: 32px;
`;

export function DeleteAllModal({
  isShown,
  setIsShown,
  onConfirm,
}: AuthModalProps & { onConfirm: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <AuthBaseModal
      isShown={isShown}
      setIsShown={setIsShown}
      title={t('trackers.meal.deleteAll')}
      bodyText={t('trackers.meal.areYouSure')}
      containerStyle={cardStyle}
      textStyle={questionStyle}
    >
      <Buttons>
        <GenericButton
          title={t('trackers.meal.yes')}
          onPress={() => {
            // `onConfirm` returns nothing to wait for, so the dialog closes at once, whatever
            // becomes of the deletion.
            onConfirm();
            setIsShown(false);
          }}
          {...accessibilityProdOrQA({ testId: ids.deleteAllButton })}
        />
        <GenericButton
          title={t('trackers.meal.keep')}
          containerStyle={keepButtonStyle}
          textStyle={keepTextStyle}
          onPress={() => setIsShown(false)}
          {...accessibilityProdOrQA({ testId: ids.keepAllButton })}
        />
      </Buttons>
    </AuthBaseModal>
  );
}
