import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { AutoshipTemplate } from '@/app/member/profile/orderRecords';
import { getAuralisDetails, getCurrentUser } from '@/app/member/profile/selectors';
import { OrderDetailsComponent } from '@/orders/body/OrderDetailsComponent';
import { OrderItems } from '@/orders/body/OrderItems';
import { auralisDetailsToOrderDetails } from '@/orders/body/orderBody';
import { Spacing } from '@/ui/theme/spacing';
import { isExpired } from './expiry';

/** While it is dimmed, what it holds is only to be looked at. */
export const Dimmable = styled.View<{ $isDimmed: boolean }>`
  gap: ${Spacing.Six}px;
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.3 : 1)};
  pointer-events: ${({ $isDimmed }) => ($isDimmed ? 'none' : 'auto')};
`;

interface TemplateLinesProps {
  template: AutoshipTemplate;
  /** Both stand there only if the order has lines. */
  heading?: ReactNode;
  button?: ReactNode;
}

export function TemplateLines({ template, heading, button }: TemplateLinesProps) {
  const currency = useSelector(getAuralisDetails)?.currency ?? template.currency;
  if (!template.orderLines?.length) return null;
  return (
    <View>
      {heading}
      <OrderItems lines={template.orderLines} currency={currency} />
      {button}
    </View>
  );
}

export function TemplateBody({ template }: { template: AutoshipTemplate }) {
  return (
    <OrderDetailsComponent
      auralis
      orderDetails={auralisDetailsToOrderDetails(template)}
      currentUser={useSelector(getCurrentUser)}
      isExpire={isExpired(template)}
    />
  );
}
