import type { auralis as english } from '@/core/i18n/translations/en/auralis';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

export const auralis: PartialTexts<typeof english> = {
  canceledAuralis: {
    accessToRewards: '¡Acceda a recompensas y más!',
    getAccess:
      '¡Acceda a recompensas y más! Se renueva automáticamente; omita un pedido o cancele cuando quiera.',
    membershipCanceled: 'Membresía Auralis cancelada',
    auralisIsCanceled: '¡Su Auralis está cancelado!',
    renewAuralis: 'Renovar Auralis',
    renewAuralisMembership: 'Renovar la Membresía Auralis',
    skipOrCancel: 'Se renueva automáticamente; omita un pedido o cancele cuando quiera.',
  },
  nonAuralisUser: {
    autoRenews: 'Se renueva automáticamente; omita un pedido o cancele cuando quiera',
    delivery: 'Entrega cada 30 días',
    freeShipping: '¡envío gratis!',
    get: 'Obtenga',
    rewards: 'recompensas',
    setUpAuralis: 'Activar Auralis vale la pena',
    signUp: 'Inscríbase en la Membresía Auralis',
    termsConditions: 'Ver Términos y Condiciones',
  },
  auralisUser: {
    areYouSure: '¿Seguro que desea cancelar?',
    cancellingWillStop:
      'Si cancela, se detendrán sus pedidos de envío automático y perderá sus recompensas y beneficios',
    cancelMembership: 'Cancelar la Membresía KELVORA Auralis',
    cancelAuralis: 'Cancelar Auralis',
    changeDate: 'CAMBIAR FECHA',
    confirmDate: 'Confirmar la nueva fecha',
    dateIsOut: 'Su fecha de procesamiento queda 60 días o más después de su último pedido Auralis',
    daysLeft: 'Días restantes',
    discountText:
      'Los descuentos, las tarifas de envío, los impuestos y las recompensas son solo estimaciones. Los descuentos y cargos reales se aplicarán cuando se procese el pedido, según los descuentos y las tarifas vigentes.',
    editAuralisContents: 'Editar el contenido de Auralis',
    keepAuralis: 'Conservar Auralis',
    manageAuralis: 'Administrar Auralis',
    nextDate: 'Próxima fecha de procesamiento',
    nextOrder: 'Su próximo pedido',
    auralisItems: 'Artículos del pedido Auralis',
    returnToAuralis: 'Volver a la pantalla de Auralis',
    willLose: 'Perderá sus recompensas y los beneficios de sus pedidos Auralis.',
    willProcessNow: 'Su pedido Auralis ahora se procesará el',
    yourNextOrder: 'Su próximo pedido Auralis',
  },
  renewAuralis: {
    byChecking:
      'Al marcar esta casilla, se inscribe en un programa continuo de envío automático sin costo adicional. Cada mes, su pedido se cobrará por el mismo importe, menos las recompensas aplicables, a su método de pago predeterminado hasta que usted cancele. Puede cancelar en cualquier momento hasta el día anterior a su fecha mensual de procesamiento. Para hacerlo, visite la página de su cuenta y',
    cancelMembership: 'cancele su Membresía KELVORA Auralis',
    canEdit: 'Podrá editar su Auralis después de renovar su Membresía.',
    joinAuralis: 'Únase a KELVORA Auralis',
    manage: 'Administrar',
    auralis: 'AURALIS',
    auralisTerms: 'Términos y Condiciones de KELVORA Auralis.',
    processingDate: 'Fecha de procesamiento',
    reviewOrder: 'Revisar pedido',
    startMyOrder: 'Comenzar mi pedido Auralis',
    viewAll: 'Ver todos los',
  },
};
