/*
 * Supplies the Spanish wording for a return's details: its status, its tracking number and the
 * payment method that gets the credit.
 */
import type { returnDetails as english } from '@/core/i18n/translations/en/returnDetails';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

/**
 * Screens append the status to `headerTile.orderStatusName.` at run time, so these keys must keep
 * their capitals: 'Canceled' is found here, whereas the order statuses in `orderDetails` use
 * 'canceled'.
 */
export const returnDetails: PartialTexts<typeof english> = {
  notRefundedAccessebility: 'Texto de reembolso estimado',
  returnDetails: 'Detalles de la devolución',
  returnNotRefunded:
    'Esta devolución no se reembolsará porque los artículos se reemplazaron o estaban duplicados.',
  card: {
    headerAccessibility: 'Encabezado del método de pago',
    lastDigitsAccessibility: 'Últimos dígitos del método de pago: {{brand}} {{number}}',
    paymentMethod: 'Método de pago que recibirá el crédito',
  },
  headerTile: {
    lastUpdated: 'Última actualización',
    orderNumber: 'N.° de pedido',
    returnStatusAccessibility: 'Estado de devolución: {{status}}',
    returnTrackingAccessibility: 'Rastreo de la devolución: {{number}}',
    returnTrackingNumber: 'N.° de rastreo de la devolución',
    orderStatusName: {
      Canceled: 'Cancelado',
      Completed: 'Completado',
      Initiated: 'Iniciado',
      Received: 'Recibido',
    },
  },
};
