import type { ReturnRecord } from '@/app/member/profile/orderRecords';
import { NoLabelInfoBlock } from '@/orders/returns/blocks/instructions/NoLabelInfoBlock';
import { PrintLabelInfoBlock } from '@/orders/returns/blocks/instructions/PrintLabelInfoBlock';
import { QRReturnInfoBlock } from '@/orders/returns/blocks/instructions/QRReturnInfoBlock';
import { returnAddress } from '@/orders/returns/blocks/instructions/returnAddress';
import { PENDING_APPROVAL } from '@/orders/status/orderStatuses';

/** What a return that was just submitted and one that is looked up have in common. */
interface PlacedReturn
  extends Pick<
    ReturnRecord,
    | 'originalOrderNumber'
    | 'returnOrderTimestamp'
    | 'returnPrepaidLabel'
    | 'warehouseName'
    | 'shipTo'
  > {
  returnAuthorizationNumber?: string;
}

interface InformationBlockProps {
  /** The back end's status, or the `DisplayStatus` for it. */
  status?: string;
  /** `qr` and `label` tell what the return may be sent with. The code or label itself may still be missing. */
  qr: boolean;
  label: boolean;
  record: PlacedReturn;
}

/** How to send the items, while the return waits for them. Without a code or label, it shows the address. */
export function InformationBlock({ status, qr, label, record }: InformationBlockProps) {
  if (status !== 'APPROVAL_PENDING' && status !== PENDING_APPROVAL) return null;
  const { trackingNumber, qrCode, downloadUrl } = record.returnPrepaidLabel ?? {};
  const placementDate = record.returnOrderTimestamp;
  const carried = { trackingNumber, placementDate };
  if (qr && qrCode) return <QRReturnInfoBlock qrLink={qrCode} {...carried} />;
  if (label && downloadUrl) return <PrintLabelInfoBlock labelLink={downloadUrl} {...carried} />;
  return (
    <NoLabelInfoBlock
      orderNumber={record.originalOrderNumber}
      returnNumber={record.returnAuthorizationNumber}
      address={returnAddress(record)}
      placementDate={placementDate}
    />
  );
}
