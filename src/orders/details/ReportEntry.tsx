/*
 * Decides what a package offers about a missing delivery: nothing, the state of an open case, or a
 * button that starts a report. The remote config flag is checked first and hides both. After it,
 * an existing missingPackageStatus wins over displayReportProblem, so a reported package shows its
 * case and not the button. Both lead to the same report screen: an open case names the step to
 * start at, while a new report dispatches the data of the package.
 */
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { OrderPackage, OrderRecord } from '@/app/member/profile/orderRecords';
import { getRemoteConfigAllowMissingPackage } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { SET_MISSING_PACKAGE_DETAILS } from '@/orders/details/report/actions';
import { UnderlinedText } from '@/orders/linkParts';
import {
  ReportProblemButton,
  ReportProblemText,
  ReportProblemWrapper,
} from '@/orders/status/trackingParts';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';

const TEXTS = 'orderDetails.packageDetails.reportProblem';
const { orderDetails, reportProblem } = structuredScreens.main;
const ids = testIDs.reportProblem;

const MissingPackageStatus = {
  REPLACEMENTREQUESTED: 'REPLACEMENTREQUESTED',
  REFUNDREQUESTED: 'REFUNDREQUESTED',
} as const;

/**
 * Lets the button move to a second row when a long translation leaves no room beside the label.
 */
const CaseRow = styled(ReportProblemWrapper)`
  flex-wrap: wrap;
  column-gap: ${Spacing.Two}px;
`;

const CaseLabel = styled(ReportProblemText)`
  flex-grow: 1;
`;

function OpenCase({ status }: { status: string }) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { REFUNDREQUESTED, REPLACEMENTREQUESTED } = MissingPackageStatus;
  const { refundState, replacementState } = reportProblem.missingPackage;
  // Only the exact refund value counts as a refund. Any other status, such as 'INVESTIGATING',
  // gets the replacement step and text, so the translation key below is one of two known ones and
  // never contains an unknown status.
  const isRefund = status === REFUNDREQUESTED;
  const initialRouteName = isRefund ? refundState : replacementState;
  return (
    <CaseRow>
      <CaseLabel>{t(`${TEXTS}.missingPackage`)}</CaseLabel>
      <InlineButton
        hitSlopSize={Spacing.Two}
        onPress={() => navigate(orderDetails.reportProblem, { initialRouteName })}
        {...unspokenTestProps(ids.statusButton)}
      >
        <UnderlinedText {...unspokenTestProps(ids.statusButtonTitle)}>
          {t(`${TEXTS}.missingPackageStatus.${isRefund ? REFUNDREQUESTED : REPLACEMENTREQUESTED}`)}
        </UnderlinedText>
      </InlineButton>
    </CaseRow>
  );
}

interface ReportEntryProps {
  order: OrderRecord;
  parcel: OrderPackage;
  /** Counted from 1. */
  position: number;
}

/** The button to report a problem with a package, or the status of an earlier report. */
export function ReportEntry({ order, parcel, position }: ReportEntryProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  const isAllowed = useSelector(getRemoteConfigAllowMissingPackage);
  // The early returns stand below the hooks because React needs the same hooks in the same order
  // on every render.
  if (!isAllowed) return null;
  if (parcel.missingPackageStatus) return <OpenCase status={parcel.missingPackageStatus} />;
  if (!parcel.displayReportProblem) return null;

  // The amounts are those of the whole order, while the ID and tracking number belong to this
  // package. The position goes out as packageIndex and counts from 1, and numberOfPackages
  // includes packages without items: the third of three is reported as 3 of 3 even if the second
  // is empty and not drawn.
  const report = () => {
    navigate(orderDetails.reportProblem);
    dispatch(
      SET_MISSING_PACKAGE_DETAILS.COMPLETED({
        packageId: parcel.packageId,
        trackingNumber: parcel.trackingNumber,
        shippingInvoiceSubtotal: order.subtotal,
        shippingCharges: order.shippingCharges,
        numberOfPackages: order.packages?.length ?? 0,
        packageIndex: position,
      }),
    );
  };
  return (
    <ReportProblemWrapper>
      <ReportProblemButton onPress={report} {...unspokenTestProps(ids.initialButton)}>
        <ReportProblemText>{t(`${TEXTS}.reportProblem`)}</ReportProblemText>
      </ReportProblemButton>
    </ReportProblemWrapper>
  );
}
