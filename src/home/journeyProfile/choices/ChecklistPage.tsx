/*
 * Provides the frame shared by the dietary and health condition pages: header, body and Save
 * button. It keeps no state; the page that uses it owns the ticks, decides when saving is allowed
 * and reports to analytics.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { ActiveButton } from '@/home/journeyProfile/ActiveButton';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { ActivityIndicator } from '@/ui/loading/LoadingIndicator';
import { spacers } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

export const Separator = styled.View`
  height: ${({ theme }) => theme.spacer * 1.5}px;
`;

/**
 * Takes all the height left over, which pins the button to the bottom and centres the spinner. A
 * long list must scroll by itself.
 */
const Body = styled.View`
  flex: 1;
  justify-content: center;
`;

const Footer = styled.View`
  height: ${({ theme }) => theme.spacer * 2}px;
`;

interface ChecklistPageProps {
  title: string;
  isLoading: boolean;
  /**
   * The only thing that disables the button, even during loading, so callers must keep it false
   * until there is something to save.
   */
  canSave: boolean;
  /**
   * Left out by a page that closes as soon as Save is pressed.
   */
  isSaving?: boolean;
  onSave: () => void;
  onBackPress: () => void;
  /** The list, once it is loaded. */
  children: ReactNode;
}

/** A list of checkboxes, above a Save button that stays in view. */
export function ChecklistPage({
  title,
  isLoading,
  canSave,
  isSaving,
  onSave,
  onBackPress,
  children,
}: ChecklistPageProps) {
  const { t } = i18nService.useTranslation();
  // The children aren't mounted while loading, but the caller has already built their elements, so
  // its expressions must cope with empty data.
  return (
    <SafeScreenContainer>
      <Header title={title} onBackPress={onBackPress} />
      <Body>{isLoading ? <ActivityIndicator /> : children}</Body>
      <ActiveButton
        title={t('common.save')}
        disabled={!canSave}
        isLoading={isSaving}
        onPress={withSingleTap(onSave)}
        containerStyle={styles.saveButton}
      />
      <Footer />
    </SafeScreenContainer>
  );
}

const styles = StyleSheet.create({
  saveButton: { marginTop: spacers.medium, marginHorizontal: spacers.medium },
});
