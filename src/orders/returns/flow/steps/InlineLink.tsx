/*
 * Renders blue text inside a paragraph that acts as a link, with a label of its own for screen
 * readers.
 */
import { BlueText } from '@/orders/returns/flow/frame/frameParts';
import { openPage } from '@/ui/leaveApp/openPage';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';

interface InlineLinkProps {
  /**
   * Null is passed on to `openPage` as it is; the link is shown all the same.
   */
  address: string | null;
  /**
   * The accessibility label, given apart from the visible words.
   */
  spoken: string;
  children: string;
}

/** Some words of a paragraph that open a page. */
export function InlineLink({ address, spoken, children }: InlineLinkProps) {
  return (
    <BlueText
      role="link"
      onPress={() => openPage(address)}
      {...accessibilityProdOrQA(
        { testId: testIDs.initiateReturn.managementLinkText },
        { accessibilityLabel: spoken },
      )}
    >
      {children}
    </BlueText>
  );
}
