/*
 * Lists the items of a return, separated by rules, and ends with the reason unless the return is
 * canceled. Lines can come from an order or from a return that is looked up, so their fields are
 * optional and have fallbacks. Prices are worked out here and passed to `OrderItem` as text.
 */
import { Fragment } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { DO_NOT_REFUND } from '@/orders/returns/refundTypes';
import { CANCELED } from '@/orders/status/orderStatuses';
import { currencyFormatters } from '@/ui/format/currencyFormatters';
import { Spacing } from '@/ui/theme/spacing';
import { PanelTitle, Rule } from './blockParts';
import { OrderItem } from './OrderItem';
import { ReturnReason } from './ReturnReason';

const Section = styled.View`
  gap: ${Spacing.Four}px;
  margin: 0 ${Spacing.Two}px ${Spacing.Six}px;
`;

const LineRule = styled(Rule)`
  margin: 0 ${Spacing.Four}px;
`;

const ClosingRule = styled(Rule)`
  margin: ${Spacing.Two}px 0;
`;

interface ReturnLine {
  /** Lines of an order have a `seqNumber`; those of a return that is looked up have a `code`. */
  seqNumber?: number;
  code?: string;
  imageUrl?: string;
  description?: string;
  name?: string;
  listPrice?: number;
  qty?: number;
}

interface OrderListProps {
  items?: ReturnLine[];
  currencyIso?: string;
  returnReason: string;
  returnMethod?: string;
  /** The back end's status, or the `DisplayStatus` for it. */
  status?: string;
  refundType?: string;
}

/** The items that are returned, with the reason and the return method. */
export function OrderList({
  items = [],
  currencyIso,
  returnReason,
  returnMethod,
  status,
  refundType,
}: OrderListProps) {
  const { t } = i18nService.useTranslation();
  // Case is ignored because the status can come in the back end's spelling or in the display one.
  // A missing status counts as not canceled.
  const isCanceled = status?.toUpperCase() === CANCELED.toUpperCase();
  // The price of the whole line: 3 pieces at 12.50 give 37.50. It is undefined, and so not shown,
  // if nothing is refunded or if the line lacks a price or quantity.
  const priceOf = ({ listPrice, qty }: ReturnLine) =>
    refundType === DO_NOT_REFUND || listPrice === undefined || qty === undefined
      ? undefined
      : currencyFormatters.formatCurrency(listPrice * qty, currencyIso);

  // The key falls back to the position for lines with neither number nor code, and `??` keeps a
  // `seqNumber` of 0. A rule comes before each item but the first, so three items have two between
  // them.
  return (
    <Section>
      <PanelTitle>{t('initiateReturn.returnSummary.returnItems')}</PanelTitle>
      {items.map((line, index) => (
        <Fragment key={line.seqNumber ?? line.code ?? `place ${index}`}>
          {index > 0 && <LineRule />}
          <OrderItem
            imageUrl={line.imageUrl}
            title={line.description ?? line.name}
            quantity={line.qty}
            price={priceOf(line)}
          />
        </Fragment>
      ))}
      <ClosingRule />
      {!isCanceled && <ReturnReason reason={returnReason} method={returnMethod} />}
    </Section>
  );
}
