/*
 * Draws the card that the login pop-ups share: a close control, a heading, a body text and, below
 * them, the caller's children. The caller owns the visibility: it passes `isShown`, and the card
 * asks to be hidden through `setIsShown`. Since a back press does nothing, the close control is
 * the way out that the card itself offers.
 */
import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { NavBarButton } from '@/ui/buttons/NavBarButton';
import { DoubleSpacer } from '@/ui/buttons/spacers';
import { ModalWindow } from '@/ui/overlays/ModalWindow';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { mediumFont } from '@/ui/text/Text';
import { TextH3, TextH4 } from '@/ui/text/textVariants';
import { backdropColor, colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { paddings } from '@/ui/theme/spacing';

/**
 * What the user of a specific pop-up passes. `LockedModal` and `AppNotAssignedModal` spread it
 * onto the card and add their own texts.
 */
export interface AuthModalProps {
  isShown: boolean;
  setIsShown: (isShown: boolean) => void;
  /** Runs before the pop-up closes. */
  onClose?: () => void;
}

interface AuthBaseModalProps extends AuthModalProps {
  title: string;
  bodyText: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the body's own style in the array, so it wins where both set the same property,
   * such as the alignment.
   */
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** Ignores the back press: the member closes the pop-up with its close control. */
const ignore = () => {};

/**
 * With the "padding" behavior the keyboard's height becomes padding at the bottom, so the card is
 * centred in the room that is left.
 */
const Backdrop = styled(KeyboardAvoidingView)`
  flex: 1;
  background-color: ${backdropColor};
`;

/** Scrolls only where a small phone's keyboard leaves too little room. */
const Centre = styled.ScrollView.attrs({
  alwaysBounceVertical: false,
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { flexGrow: 1, justifyContent: 'center', padding: paddings.screen },
})``;

const Card = styled.View`
  width: 100%;
  align-items: center;
  padding: ${paddings.screen}px ${paddings.large}px ${paddings.xLarge}px;
  border-radius: ${Radius.l}px;
  background-color: ${colors.white};
`;

/**
 * The negative margin cancels the card's side padding, also `paddings.large`, so the close control
 * reaches the card's edge.
 */
const CloseBox = styled.View`
  align-self: flex-end;
  margin-right: -${paddings.large}px;
`;

/** A small card in the middle of the screen. */
export function AuthBaseModal({
  isShown,
  setIsShown,
  onClose,
  title,
  bodyText,
  containerStyle,
  textStyle,
  children,
}: AuthBaseModalProps) {
  const { t } = i18nService.useTranslation();
  const close = () => {
    // If `onClose` throws, the pop-up stays open, because the next line isn't reached.
    onClose?.();
    setIsShown(false);
  };

  return (
    <ModalWindow
      visible={isShown}
      animationType="fade"
      statusBarTranslucent
      onRequestClose={ignore}
    >
      <Backdrop behavior="padding">
        <Centre {...unspokenTestProps(testIDs.authBaseModal.modalWrapper)}>
          <Card style={containerStyle}>
            <CloseBox {...unspokenTestProps(testIDs.authBaseModal.modalBackButton)}>
              <NavBarButton
                icon="Close"
                accessibilityLabel={t('common.accessibility.closePopUp')}
                onPress={close}
              />
            </CloseBox>
            <TextH3 role="heading" {...unspokenTestProps(testIDs.authBaseModal.modalTitle)}>
              {title}
            </TextH3>
            <DoubleSpacer />
            <TextH4
              style={[styles.body, textStyle]}
              {...unspokenTestProps(testIDs.authBaseModal.modalBodyText)}
            >
              {bodyText}
            </TextH4>
            {children}
          </Card>
        </Centre>
      </Backdrop>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ body: { ...mediumFont, textAlign: 'center' } });
