/*
 * Lays out the entry screen around the fields it gets as children, and holds no state of its own.
 * Two optional props steer it: `deletion` marks a stored entry and brings the Delete button, and
 * `onSave` enables Save. The busy flags come from the caller, which runs the requests, and keep
 * saving and deleting from being started during one another.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { entryTitleSize } from '@/trackers/entry/entryHeader';
import { NewEntryWrapper } from '@/trackers/entry/NewEntryWrapper';
import { IconButton } from '@/ui/buttons/IconButton';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { CenteredContainer, HeaderContainer, HeaderTitle } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { colors } from '@/ui/theme/colors';
import { margins } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { DeleteEntryButton } from '@/ui/trackerForm/DeleteEntryButton';
import { SaveButton } from '@/ui/trackerForm/SaveButton';

/** Save brings its own margin. */
const Header = styled(HeaderContainer)`
  padding-right: 0;
`;

/** The margins keep the title clear of the Save button. */
const Title = styled(HeaderTitle).attrs({ size: entryTitleSize })`
  margin-right: ${margins.xLarge + margins.small}px;
  margin-left: ${margins.xLarge + margins.small}px;
  text-align: center;
`;

/**
 * `BodyEntryForm` passes its whole `stored` prop as this, so one object says both that the entry
 * exists and how to delete it.
 */
export interface Deletion {
  onDelete: () => void;
  /**
   * Shows the spinner on Delete, and disables Save as well.
   */
  isDeleting: boolean;
  buttonId?: string;
}

interface BodyEntryPageProps {
  /** Absent for a new entry. */
  deletion?: Deletion;
  /** Absent while there is nothing to be saved. */
  onSave?: () => void;
  /**
   * Shows Save as busy and disables Close and Delete, so the member can't leave by the button
   * before the outcome is known.
   */
  isSaving?: boolean;
  children: ReactNode;
}

/** The frame of the screen for one day's measure of the body: Close, the title, Save and Delete. */
export function BodyEntryPage({ deletion, onSave, isSaving, children }: BodyEntryPageProps) {
  const { t } = i18nService.useTranslation();
  const close = useCloseScreen();
  // True during either request, and undefined or false otherwise. Close looks at `isSaving` alone,
  // so it still works during a deletion.
  const isBusy = isSaving || deletion?.isDeleting;
  // The presence of `deletion` also picks the title: entry details for a stored entry, new entry
  // without it.
  return (
    <SafeScreenContainer>
      <Header>
        <CenteredContainer>
          <Title>{t(deletion ? 'common.entryDetails' : 'trackers.journal.newEntry')}</Title>
        </CenteredContainer>
        <IconButton
          accessibilityLabel={t('common.close')}
          disabled={isSaving}
          onPress={withSingleTap(close)}
        >
          <CloseIcon />
        </IconButton>
        <SaveButton
          title={t('common.save')}
          disabled={isBusy || !onSave}
          isBusy={isSaving}
          onPress={onSave}
        />
      </Header>
      <NewEntryWrapper>{children}</NewEntryWrapper>
      {deletion && (
        <DeleteEntryButton
          title={t('trackers.motion.deleteEntry')}
          disabled={isBusy}
          loading={deletion.isDeleting}
          activityIndicatorColor={colors.milanoRed}
          onPress={deletion.onDelete}
          testID={deletion.buttonId}
        />
      )}
    </SafeScreenContainer>
  );
}
