/*
 * Lays out the page that closes a return with an apology or a warning, and offers the pieces for
 * its text, among them a link that calls Client Support. The page brings the header and two ways
 * out, which share one handler; its caller brings the sentences as children.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { clientSupportPhone } from '@/core/configuration/clientSupportPhone';
import { i18nService } from '@/core/i18n/i18nService';
import { ClosingHeader } from '@/orders/returns/flow/frame/ClosingHeader';
import { ScreenWrapper } from '@/orders/returns/flow/frame/ScreenWrapper';
import { useLeaveFlow } from '@/orders/returns/flow/frame/useLeaveFlow';
import { WordButton } from '@/orders/returns/flow/frame/WordButton';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { callOrSMSPopUp } from '@/ui/leaveApp/calls';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text, type TextProps } from '@/ui/text/Text';
import { Spacing } from '@/ui/theme/spacing';

const Body = styled.View`
  align-items: flex-start;
  gap: ${Spacing.Ten}px;
  margin: ${Spacing.Two}px ${Spacing.Two}px 0;
`;

/** Sentences that belong together. */
export const Passage = styled.View`
  align-items: flex-start;
  gap: ${Spacing.Two}px;
  width: 100%;
`;

const ids = testIDs.initiateReturn;

interface SupportPageProps {
  title: string;
  spokenTitle?: string;
  /** Without it, closing the page only leaves the flow. */
  onClose?: () => void;
  children: ReactNode;
}

/** Ends a return that the app can't make, or whose outcome is unknown. Mostly the member has to call Client Support. */
export function SupportPage({ title, spokenTitle, onClose, children }: SupportPageProps) {
  const { t } = i18nService.useTranslation();
  // Called even when `onClose` is given, since a hook may not depend on a condition.
  const leaveFlow = useLeaveFlow();
  // A given `onClose` replaces leaving the flow rather than adding to it, so it has to leave the
  // flow itself where that is wanted.
  const close = onClose ?? leaveFlow;
  return (
    <ScreenWrapper>
      <ClosingHeader
        title={title}
        spokenTitle={spokenTitle}
        wayOut={t('common.close')}
        onPress={close}
        {...accessibilityProps(ids.closeButton, {
          accessibilityLabel: t('initiateReturn.ourApologies.headerCloseAccessibility'),
        })}
      />
      <Body>
        {children}
        <WordButton
          onPress={close}
          {...accessibilityProps(ids.backButton, {
            accessibilityLabel: t('initiateReturn.header.backButtonAccessibility'),
          })}
        >
          {t('initiateReturn.backToOrderDetails')}
        </WordButton>
      </Body>
    </ScreenWrapper>
  );
}

export function ContactUsText(props: TextProps) {
  // The order of the spreads matters: a caller can change the weight, but the accessibility props
  // come last and win over props of the same name.
  return <Text weight="regular" {...props} {...accessibilityProps(ids.contactUsText)} />;
}

function callClientSupport() {
  const address = phoneFormatters.getPhoneUri(clientSupportPhone.number);
  // If the number yields no URI, the press does nothing.
  if (address) callOrSMSPopUp(address);
}

/**
 * The text shown and the number called are separate fields of `clientSupportPhone`, so they have
 * to be changed together.
 */
export function SupportPhoneLine() {
  return (
    <InlineButton role="link" onPress={callClientSupport} {...accessibilityProps(ids.phoneNumber)}>
      <Text color="blueDenim">{clientSupportPhone.text}</Text>
    </InlineButton>
  );
}
