/*
 * Frames a set of options in a bottom sheet with a header and an optional footer, and tells the
 * owner how the member left. The close button doesn't call `onClose` itself: it dismisses the
 * sheet through the ref, and the sheet's own close callback then reports "dismiss".
 */
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { BottomSheetContainer, type BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { backdropColor } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { CloseButton, CloseIcon, GroupContainer, HeaderWrapper, TitleText } from './sheetParts';

interface ChoiceSheetProps {
  title: string;
  /** "dismiss" after the close button, "abandon" after a tap outside the sheet; not called after the back button. */
  onClose: (way: 'dismiss' | 'abandon') => void;
  /**
   * Rows with the radio role, since they are wrapped in a `radiogroup`.
   */
  children: ReactNode;
  /**
   * Stays outside the `radiogroup`, so its content doesn't count as an option.
   */
  footer?: ReactNode;
}

/** A sheet on which the member chooses one of several. It stays open after the choice. */
export function ChoiceSheet({ title, onClose, children, footer }: ChoiceSheetProps) {
  const { t } = i18nService.useTranslation();
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <BottomSheetContainer
      ref={sheet}
      withoutSpacer
      backgroundColor={backdropColor}
      borderRadius={Radius.xl}
      onClose={() => onClose('dismiss')}
      onCloseClickingOutside={() => {
        // A tap outside has a callback of its own, so that it can be told from the close button.
        // It leads to "abandon" alone, without a "dismiss" after it.
        onClose('abandon');
        return true;
      }}
      onCloseGoingBack={() => true}
    >
      <GroupContainer>
        <HeaderWrapper>
          <CloseButton
            accessibilityLabel={t('common.close')}
            {...unspokenTestProps(testIDs.settings.closeButton)}
            onPress={withSingleTap(() => sheet.current?.dismiss(), 1000)}
          >
            <CloseIcon />
          </CloseButton>
          <TitleText {...unspokenTestProps(testIDs.screenTitle)}>{title}</TitleText>
        </HeaderWrapper>
        <View role="radiogroup">{children}</View>
        {footer}
      </GroupContainer>
    </BottomSheetContainer>
  );
}
