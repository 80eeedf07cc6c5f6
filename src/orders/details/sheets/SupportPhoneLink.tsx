import { clientSupportPhone } from '@/core/configuration/clientSupportPhone';
import { phoneFormatters } from '@/ui/format/phoneFormatters';
import { openPage } from '@/ui/leaveApp/openPage';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { BoldLinkText } from './stepParts';

/** Inside a paragraph, or as a line of its own. */
export function SupportPhoneLink({ testId, isCentered }: { testId: string; isCentered?: boolean }) {
  return (
    <BoldLinkText
      $isCentered={isCentered}
      // A browser would break the number at a hyphen.
      numberOfLines={1}
      onPress={() => openPage(phoneFormatters.getPhoneUri(clientSupportPhone.number))}
      {...accessibilityProdOrQA({ testId })}
    >
      {clientSupportPhone.text}
    </BoldLinkText>
  );
}
