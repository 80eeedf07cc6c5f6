/*
 * Supplies the Spanish wording for an order's details, from its header and status to its packages,
 * rewards, shipping charge and totals. The type-only imports tie the keys to the English table,
 * while `sellerTaxAccount` is imported as a value, because it becomes part of the Alabama tax
 * notice. The texts therefore have two kinds of gap: `${...}` is filled once, when the module
 * loads, and `{{...}}` stays in the text until the translation library puts in a value. The
 * placeholders of a text have to match those of its English twin, or the translations test fails.
 */
import { sellerTaxAccount } from '@/core/configuration/sellerTaxAccount';
import type { orderDetails as english } from '@/core/i18n/translations/en/orderDetails';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

/**
 * The keys under `orderStatusName`, `packageDetails.status` and `missingPackageStatus` are values
 * that screens append to a path at run time, so spelling, spaces and capitals count: 'in process'
 * is the status of an order, 'In Process' that of a package. Several order statuses share a
 * wording: 'open', 'processing' and 'in process' all read as "En proceso", and 'error' reads as
 * "Cancelado", like both spellings of cancelled. Texts with numbered keys, such as `shipping1` to
 * `shipping3`, are pieces of one sentence, so a change to one has to be read together with its
 * neighbours.
 */
export const orderDetails: PartialTexts<typeof english> = {
  alabamaTax: `A partir del 1 de agosto de 2021, el Vendedor cobrará el impuesto simplificado sobre el uso para vendedores en las transacciones gravables de Alabama y lo remitirá a Alabama en nombre del cliente. El n.° de cuenta del Vendedor es ${sellerTaxAccount}.`,
  billedTo: 'Facturado a',
  editShippingAddress: 'Editar dirección de envío',
  expires: 'vence',
  orderDetails: 'Detalles del pedido',
  shippedTo: 'Enviado a',
  accessibility: {
    packageNumber:
      'Barra de Progreso. {{step}} de 3 pasos. El estado actual del pedido es {{status}}',
  },
  header: {
    orderDate: 'Fecha del pedido:',
    orderNumber: 'Pedido n.° {{number}}  •  {{type}}',
    cancelOrder: {
      cancelationRequested: 'Cancelación solicitada',
      cancelationRequestedInfo:
        'Hacemos todo lo posible por atender las solicitudes de cancelación. Le enviaremos un correo electrónico, normalmente en un plazo de 48 horas, para informarle si su pedido fue cancelado.',
      cancelOrder: 'Solicitar la cancelación del pedido',
      cancelOrderInfo:
        'Solo se puede solicitar la cancelación de pedidos que aún se están procesando.',
      notAbleToCancel: 'Este pedido ya no se puede cancelar.',
    },
    initiateReturn: {
      canNotBeReturned: 'Los artículos de este pedido no se pueden devolver.',
      eligibleForReturns: 'Devoluciones hasta',
      startReturn: 'Iniciar una devolución',
    },
  },
  orderStatusName: {
    canceled: 'Cancelado',
    cancelled: 'Cancelado',
    completed: 'Completado',
    delivered: 'Entregado',
    error: 'Cancelado',
    'in process': 'En proceso',
    open: 'En proceso',
    'partially shipped': 'Enviado parcialmente',
    processing: 'En proceso',
    shipped: 'Enviado',
  },
  packageDetails: {
    itemsInOrder: 'Artículos del pedido',
    noPackagesMessage1:
      'Los detalles del pedido se actualizarán cuando estén disponibles, o visite',
    noPackagesMessage2: 'para obtener más información',
    packageNumber: 'Paquete {{number}} de {{amount}}',
    tracking: 'N.° de rastreo',
    trackingInfoUpdateMessage: 'La información de rastreo se actualizará cuando esté disponible',
    orderItem: {
      accessibilityLabel:
        'Artículo de pedido Auralis. {{name}}. Precio unitario: {{unitPrice}}. Cantidad: {{qty}}. Precio: {{price}}',
      accessibilityLabelWithSku:
        'Artículo de pedido Auralis. {{name}}. Número de SKU: {{sku}}. Precio unitario: {{unitPrice}}. Cantidad: {{qty}}. Precio: {{price}}',
      hideKitItems: 'Ocultar los artículos del kit',
      qty: 'Cantidad: {{qty}}',
      showKitItems: 'Mostrar los artículos del kit',
      sku: 'N.° de SKU: {{number}}',
      unitPrice: 'Precio unitario: {{unitPrice}}',
    },
    reportProblem: {
      missingPackage: 'Falta un paquete',
      reportProblem: 'Informar problema',
      missingPackageStatus: {
        REFUNDREQUESTED: 'Reembolso solicitado',
        REPLACEMENTREQUESTED: 'Reemplazo solicitado',
      },
    },
    status: {
      Arrives: 'Llega',
      Delivered: 'Entregado',
      'In Process': 'En proceso',
      Ordered: 'Pedido',
      Rescheduled: 'Reprogramado',
      Scheduled: 'Programado',
      Shipped: 'Enviado',
      EstDelivery: 'Entrega estimada',
    },
  },
  rewards: {
    earned: 'Obtenidas con este pedido',
    earning: 'Obtendrá con este pedido',
    eligible: 'Elegible para recompensas',
    estRewards: 'Recompensas estimadas',
    summary: 'Resumen de recompensas',
    towardsNextOrder: '{{percentage}} Recompensas para su próximo pedido.',
  },
  shippingBlock: {
    shipping1: 'Usted califica para la tarifa fija de',
    shipping2: 'de envío por ser Cliente de',
    shipping3: 'Auralis.',
    shippingIsFree1: 'El envío es',
    shippingIsFree2: 'por ser Cliente de',
    shippingIsFree3: 'Auralis.',
  },
  summary: {
    appliedRewards: 'Recompensas aplicadas',
    appliedBonapoints: 'Bonapoints aplicados',
    deliveryCharge: 'Cargo por entrega',
    discount: 'Descuento',
    estimatedTax: 'Impuesto estimado',
    gst: 'GST',
    orderSummary: 'Resumen del pedido',
    subtotal: 'Subtotal',
    tax: 'Impuesto',
    total: 'Total',
  },
};
