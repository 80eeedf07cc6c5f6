import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { getAuralisDetails, getCurrentUser } from '@/app/member/profile/selectors';
import { OrderDetailsComponent } from '@/orders/body/OrderDetailsComponent';
import { OrderItems } from '@/orders/body/OrderItems';
import { auralisDetailsToOrderDetails } from '@/orders/body/orderBody';
import { isExpired } from './expiry';

const Dimmable = styled.View<{ $isDimmed?: boolean }>`
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.3 : 1)};
`;

interface TemplateProps {
  template: AutoshipTemplate;
  isDimmed?: boolean;
}

interface TemplateLinesProps extends TemplateProps {
  /** Like `button`, rendered only if the order has lines. */
  heading?: ReactNode;
  button?: ReactNode;
}

export function TemplateLines({ template, isDimmed, heading, button }: TemplateLinesProps) {
  const currency = useSelector(getAuralisDetails)?.currency ?? template.currency;
  if (!template.orderLines?.length) return null;
  return (
    <Dimmable $isDimmed={isDimmed}>
      {heading}
      <OrderItems lines={template.orderLines} currency={currency} />
      {button}
    </Dimmable>
  );
}

export function TemplateBody({ template, isDimmed }: TemplateProps) {
  return (
    <Dimmable $isDimmed={isDimmed}>
      <OrderDetailsComponent
        auralis
        orderDetails={auralisDetailsToOrderDetails(template)}
        currentUser={useSelector(getCurrentUser)}
        isLocked={isDimmed}
        isExpire={isExpired(template)}
      />
    </Dimmable>
  );
}
