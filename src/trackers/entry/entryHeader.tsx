import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { screenWidth, statusBarHeight } from '@/ui/theme/screenMetrics';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { SaveButton } from '@/ui/trackerForm/SaveButton';
import type { TrackerDetailsData } from './TrackerDetailsData';
import { trackerWord } from './trackerWord';
import type { EntryFormHeaderParams } from './useFormHeader';

type Params = Partial<EntryFormHeaderParams> & { details?: Pick<TrackerDetailsData, 'kind'> };

/** On the narrowest phones the Spanish title would touch the button. */
export const entryTitleSize = screenWidth < 360 ? 'small' : 'regular';

interface HeaderLook {
  title: string;
  /** Without the status bar. */
  height: number;
  closeSize: 24 | 28;
}

/** The header renders before the form. Until the form has published `onCancel`, a press only closes the screen. */
function CloseButton({ size, onCancel }: { size: HeaderLook['closeSize']; onCancel?: () => void }) {
  const close = useCloseScreen();
  return (
    <NavBarButton
      icon="Close"
      size={size}
      large={size > 24}
      accessibilityLabel={i18nService.t('common.close')}
      onPress={withSingleTap(onCancel ?? close)}
    />
  );
}

/** The header of an entry form. Its Close and Save buttons call what the form publishes with `useFormHeader`. */
export function entryHeader(
  { params }: { params?: object },
  { title, height, closeSize }: HeaderLook,
): StackNavigationOptions {
  const { onSubmit, onCancel, disabled, isSaving, details } = (params ?? {}) as Params;
  return {
    headerShown: true,
    headerShadowVisible: false,
    headerStyle: { height: statusBarHeight + height, backgroundColor: colors.white },
    headerTitleAlign: 'center',
    headerTitle: () => <HeaderTitle title={title} size={entryTitleSize} />,
    headerLeft: () => <CloseButton size={closeSize} onCancel={onCancel} />,
    headerRight: () => (
      <SaveButton
        title={i18nService.t('common.save')}
        disabled={disabled || !onSubmit}
        isBusy={isSaving}
        onPress={onSubmit}
        {...(details &&
          unspokenTestProps(testIDs.healthyHabitsLog(trackerWord(details)).saveButton))}
      />
    ),
  };
}
