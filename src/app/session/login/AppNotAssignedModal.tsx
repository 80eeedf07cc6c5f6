import styled from 'styled-components/native';
import { clientSupportPhone } from '@/core/configuration/clientSupportPhone';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { DoubleSpacer } from '@/ui/buttons/spacers';
import { callPopUp } from '@/ui/leaveApp/calls';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { mediumFont } from '@/ui/text/Text';
import { TextH4 } from '@/ui/text/textVariants';
import { AuthBaseModal, type AuthModalProps } from './AuthBaseModal';

const PhoneLink = styled(InlineButton)`
  align-self: center;
`;

const PhoneNumber = styled(TextH4)`
  text-align: center;
  text-decoration-line: underline;
`;

async function callClientSupport() {
  // Imported on demand: it is too large for the login screen. A browser has fetched its chunk with the sign-in that led
  // here.
  const { phoneFormatters } = await import('@/ui/format/phoneFormatters');
  const address = phoneFormatters.getPhoneUri(clientSupportPhone.number);
  if (address) callPopUp(address);
}

/** Shown after a sign-in with an account that has no access to this app. In English for every member. */
export function AppNotAssignedModal(props: AuthModalProps) {
  return (
    <AuthBaseModal
      {...props}
      title="We couldn’t find your account"
      bodyText="Please contact Client Support"
    >
      <DoubleSpacer />
      <PhoneLink
        role="link"
        onPress={callClientSupport}
        {...unspokenTestProps(testIDs.appNotAssignedModal.modalPhoneNumber)}
      >
        <PhoneNumber style={mediumFont}>{clientSupportPhone.text}</PhoneNumber>
      </PhoneLink>
    </AuthBaseModal>
  );
}
