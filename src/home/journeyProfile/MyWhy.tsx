/*
 * Shows the member's text with an Edit button, or a prompt to add one, and edits it in a modal.
 * The stored text lives in Redux, while the draft and the modal's visibility are local state.
 * Mounting triggers the load; saving dispatches the draft and closes the modal at once, so the
 * card shows the draft until the save ends and then returns to the stored text. Until a record is
 * known, a placeholder of the same minimum height takes the card's place.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { ADD_MY_WHY, GET_MY_WHY } from '@/app/member/journeyProfile/actions';
import {
  getHasMyWhyLoadFailed,
  getIsAddMyWhyLoading,
  getIsGetMyWhyLoading,
  getMyWhy,
} from '@/app/member/journeyProfile/selectors';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { EditTextModal } from '@/ui/forms/EditTextModal';
import { Icon } from '@/ui/icons/Icon';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { ChangeButton } from './ChangeButton';
import { BlueText, HorizontalContainer } from './journeyParts';

const ids = testIDs.journey.myWhy;
/** Fits the "Add" prompt or two lines of text, so that loading causes no layout shift. */
const CARD_HEIGHT = 113;

/**
 * Repeats the card's top margin, so that the placeholder starts where the card will.
 */
const Place = styled.View`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

/**
 * The height is a minimum, so a longer text makes the card grow instead of being cut off.
 */
const GrayContainer = styled.View`
  min-height: ${CARD_HEIGHT}px;
  margin: ${({ theme }) => theme.spacer}px 0;
  padding: ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.spacer / 2}px;
  background-color: ${colors.lightGray2};
`;

const MyWhyGrayText = styled(SmallBodyText).attrs({
  role: 'heading',
  size: 'regular',
  lineHeight: 'regular',
  color: 'charcoal',
})`
  flex: 1;
`;

/**
 * Grows to fill what the title row leaves of the minimum height, which keeps a short text
 * vertically centred.
 */
const MyWhyContainer = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
  margin-top: ${({ theme }) => theme.spacer / 2}px;
`;

const MediumTextMyWhy = styled(TextH3).attrs({ size: 'small', weight: 'regular' })`
  max-width: 100%;
  text-align: center;
`;

const AddMyWhyButton = styled(ChangeButton)`
  flex-direction: row;
  align-items: center;
  column-gap: 4px;
  margin-top: ${({ theme }) => theme.spacer / 4}px;
`;

/**
 * The date is in UTC, so its day can differ from the member's: 20:00 on the 4th at UTC-5 is sent
 * as 01:00 on the 5th.
 */
function reportNote(action: 'add' | 'edit' | 'abandon') {
  tealium.trackEvent(
    'note_entry',
    withMembership({
      action,
      screen_name: 'journey_profile',
      entry_date: new Date().toISOString(),
      note_type: 'my_why',
    }),
  );
}

/** The member's own words on why they follow the programme. */
export function MyWhy() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const customerId = useSelector(getCurrentUser)?.userId;
  const record = useSelector(getMyWhy);
  const isLoading = useSelector(getIsGetMyWhyLoading);
  const hasFailed = useSelector(getHasMyWhyLoadFailed);
  const isSaving = useSelector(getIsAddMyWhyLoading);
  const [isOpen, setIsOpen] = useState(false);
  // What the member typed. It is kept when a load brings another text, and when a save fails.
  const [draft, setDraft] = useState<string>();
  // A missing record and a record without text both become '', which the code below treats as
  // "nothing to edit".
  const stored = record?.myWhy ?? '';
  // With 'A' stored and 'B' being saved, the card shows 'B'; if the save fails it shows 'A' again,
  // while the draft still holds 'B' for the modal. The ?? lets an emptied draft show as empty,
  // where || would bring back the stored text.
  const shown = isSaving ? (draft ?? stored) : stored;

  useEffect(() => {
    dispatch(GET_MY_WHY.TRIGGER());
  }, [dispatch]);

  const open = () => setIsOpen(true);

  // Leaves the draft in place, because the card shows it during the save and the modal needs it
  // again after a failure.
  const save = (myWhy: string) => {
    // Without a user the modal stays open and the typed text is kept.
    if (!customerId) return;
    // Compares with the text from before this save, so the first text counts as 'add' and a later
    // one as 'edit'.
    reportNote(stored ? 'edit' : 'add');
    dispatch(ADD_MY_WHY.TRIGGER({ customerId, myWhy }));
    setIsOpen(false);
  };

  // Closing without saving is the one path that drops the draft, so the next opening starts from
  // the stored text.
  const leave = () => {
    reportNote('abandon');
    setDraft(undefined);
    setIsOpen(false);
  };

  // Don't offer to add a text while the stored one is unknown: it might be replaced.
  if (!record && draft === undefined && (isLoading || hasFailed)) {
    // Dispatches the same action as the load on mount; the selectors then switch the placeholder
    // between loading and failed.
    const retry = () => dispatch(GET_MY_WHY.TRIGGER());
    return (
      <Place>
        <MissingBlock
          title={t('journey.myWhy')}
          height={CARD_HEIGHT}
          hasFailed={hasFailed}
          onRetry={retry}
        />
      </Place>
    );
  }
  // Edit depends on the stored text but the body on the shown one. During a first save the new
  // text is therefore visible without an Edit button, which appears once the text is stored.
  return (
    <GrayContainer>
      <HorizontalContainer>
        <MyWhyGrayText {...accessibilityProps(ids.title)}>{`${t('journey.myWhy')}:`}</MyWhyGrayText>
        {isSaving && <SavingIndicator />}
        {stored !== '' && (
          <ChangeButton isSaving={isSaving} onPress={open} {...accessibilityProps(ids.editButton)}>
            <BlueText>{t('trackers.motion.edit')}</BlueText>
          </ChangeButton>
        )}
      </HorizontalContainer>
      <MyWhyContainer>
        {shown ? (
          <MediumTextMyWhy {...accessibilityProps(ids.text)}>{shown}</MediumTextMyWhy>
        ) : (
          <>
            <MediumTextMyWhy {...accessibilityProps(ids.whatInspiresYou)}>
              {t('journey.whatInspiresYou')}
            </MediumTextMyWhy>
            <AddMyWhyButton
              isSaving={isSaving}
              onPress={open}
              {...accessibilityProps(ids.addMyWhyButton)}
            >
              <Icon name="Add" size={16} color={colors.blueDenim} />
              <BlueText>{t('journey.addMyWhy')}</BlueText>
            </AddMyWhyButton>
          </>
        )}
      </MyWhyContainer>
      <EditTextModal
        visible={isOpen}
        title={t('journey.myWhy')}
        buttonName={t('common.save')}
        value={stored}
        draft={draft}
        onChangeText={setDraft}
        onSave={save}
        onClose={leave}
        titleId={ids.editForm.title}
        inputId={ids.editForm.input}
        saveButtonId={ids.editForm.saveButton}
        closeButtonId={ids.editForm.closeButton}
        charactersCounterId={ids.editForm.charactersCounter}
      />
    </GrayContainer>
  );
}
