import type { initiateReturn as english } from '@/core/i18n/translations/en/initiateReturn';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

export const initiateReturn: PartialTexts<typeof english> = {
  backToOrderDetails: 'Volver a los detalles del pedido',
  cancel: {
    accessibility: 'Cerrar ventana emergente',
    areYouSure: '¿Seguro que desea cancelar esta devolución?',
    cancelReturn: 'Cancelar devolución',
    keepWorking: 'Continuar con esta devolución',
    yesCancel: 'Sí, cancelar esta devolución',
  },
  contactUs: {
    happyToHelp:
      'Con gusto lo ayudaremos a devolver sus artículos elegibles y queremos seguir mejorando nuestros servicios. Comuníquese con nosotros para obtener un número de autorización de devolución.',
    header: 'Contáctenos',
    needYou: 'Al parecer necesitamos que contacte al Servicio de Atención al Cliente al:',
  },
  createdReturn: {
    confirmationEmail: 'Se envió un correo electrónico de confirmación a',
    header: '¡La devolución se creó correctamente!',
    ready: '¡Todo listo!',
    infoBlock: {
      noLabel: {
        orderNumber: 'N.° de pedido {{number}}',
        orderNumberAccessibility: 'Número de pedido {{number}}',
        packItems: 'Empaque los artículos en su caja original',
        packItemsInBox: ', empaque todos los artículos en su caja original.',
        postageFees:
          '. Todos los gastos de envío de la devolución son responsabilidad del Cliente.',
        prepare: 'Prepare su devolución siguiendo estos pasos:',
        return: 'Devolver antes del {{deadline}}',
        returnBy: 'Devuelva su paquete con el transportista que prefiera. Fecha límite:',
        rmaNumber: 'N.° de RMA {{number}}',
        rmaNumberAccessibility: 'Número de RMA {{number}}',
        shipTo: 'Enviar a:',
        trackStatus: 'Siga el estado de la devolución',
        usuallyHelpful: 'Por lo general, es más útil cerca de la etiqueta de envío.',
        whenPossible: 'Cuando sea posible',
        willUpdate:
          'Asegúrese de conservar toda la información de rastreo. Actualizaremos su “Estado de devolución” cuando se haya procesado su devolución',
        writeRma: 'Escriba su RMA en la parte exterior de la caja de envío',
      },
      print: {
        boxItems: 'Empaque los artículos y entregue el paquete',
        downloadLabel: 'Descargue la etiqueta, imprímala y péguela en la parte exterior de la caja',
        locatePoint: 'Encuentre un punto de entrega de UPS',
        packItems: 'Cuando sea posible, empaque todos los artículos en su caja original',
        prepare: 'Prepare su devolución siguiendo estos pasos:',
        printLabel: 'Imprimir etiqueta de devolución',
        returnToPoint: 'Entréguelo en cualquier punto de entrega de UPS. Fecha límite:',
        trackingNumber: 'Número de rastreo:',
        trackStatus: 'Siga el estado de la devolución',
        willUpdate:
          'Actualizaremos su “Estado de devolución” cuando se haya procesado su devolución',
      },
      qr: {
        bringItems: 'Lleve los artículos a The UPS Store',
        bringItemsBy: 'Lleve los artículos de su devolución a The UPS Store. Fecha límite:',
        information: 'Información para su devolución en The UPS Store:',
        locateStore: 'Encuentre The UPS Store',
        returnQr: 'Código QR de devolución',
        showQr: 'Muestre este código QR al empleado de The UPS Store para que lo escanee',
        trackingNumber: 'Número de rastreo:',
        trackStatus: 'Siga el estado de la devolución',
        willUpdate:
          'Actualizaremos su “Estado de devolución” cuando se haya procesado su devolución',
      },
    },
    note: {
      coach: 'Su Coach independiente de KELVORA:',
      expect:
        'Puede esperar el reembolso en un plazo de 2 a 4 días hábiles después de que recibamos los productos consumibles devueltos.',
      note: 'Nota:',
      proof: 'Comprobante de su devolución:',
      retainProof:
        'Conserve el comprobante de su devolución por si su paquete no llega a tiempo a un centro de distribución.',
      support:
        'está para apoyarlo y guiarlo durante este proceso; comuníquese con él o ella si tiene preguntas.',
    },
  },
  header: { backButtonAccessibility: 'Botón Atrás', cancelButtonAccessibility: 'Botón Cancelar' },
  item: {
    qty: 'Cantidad:',
    qtySelector: {
      accessibilityCloseButton: 'Botón Cerrar',
      accessibilitySaveButton: 'Botón Guardar',
      quantityOfItems: 'Cantidad de artículos',
    },
  },
  ourApologies: {
    canHelp: '¡Pero podemos ayudarlo!',
    clientExp: 'como Cliente.',
    contactUs:
      '¿Desea comunicarse con nosotros para obtener un número de autorización de devolución?',
    header: '¡Le pedimos disculpas!',
    headerAccessibility: 'Contáctenos',
    headerCloseAccessibility: 'Botón Cerrar',
    noAnswer:
      'No recibimos respuesta, así que no sabemos si se creó su devolución. Búsquela en “Devoluciones” antes de enviarla otra vez.',
    reachOut:
      'Comuníquese con el Servicio de Atención al Cliente para procesar sus devoluciones elegibles:',
    supportTeam:
      'Nuestro equipo de asistencia le dará un número de autorización de devolución para sus registros. Gracias por su paciencia mientras trabajamos para mejorar su experiencia',
    unableProcess:
      'No podemos procesar su devolución en este momento debido a un error del sistema.',
  },
  returnSummary: {
    header: '{{number}}. Resumen de devolución',
    return: 'Devolver {{count}} artículo',
    return_plural: 'Devolver {{count}} artículos',
    returnItems: 'Artículos de la devolución',
    finance: {
      earnedRewards: 'Las recompensas obtenidas con estos artículos ya no estarán disponibles',
      estimated: 'Reembolso estimado',
      estimatedHeaderAccessibility: 'Encabezado de reembolso estimado',
      fromTheseItems: 'De estos artículos',
      gst: 'GST',
      label: 'Etiqueta de envío de la devolución',
      promotions: 'Recompensas y promociones',
      rewards: 'Recompensas',
      rewardsHeaderAccessibility: 'Encabezado de recompensas',
      sentCoach: '(devueltos a su Coach)',
      subtotal: 'Subtotal ({{count}} artículo)',
      subtotal_plural: 'Subtotal ({{count}} artículos)',
      tax: 'Impuesto',
      totalEstimated: 'Reembolso total estimado',
      bonapoints: 'Bonapoints aplicados',
    },
    returnReason: {
      ending1: 'Finalizar mi programa',
      ending2: 'actual',
      reasonForReturn: 'Motivo de la devolución',
      upsMethod: 'Método de devolución de UPS',
      returnMethod: {
        BOX_LESS: 'Devolución sin caja con código QR',
        PREPAID_LABEL: 'Imprimir una etiqueta prepaga',
      },
    },
  },
  selectItem: {
    clearAll: 'Desmarcar todo',
    header: '1. Seleccione los artículos',
    selectAll: 'Seleccionar todo',
    selectToContinue: 'Seleccione artículos para continuar',
    otherItems: {
      otherItems: 'Otros artículos',
      theseItemsNotEligible:
        'Estos artículos no se pueden devolver. Es posible que hayan sido gratuitos, que ya se hayan devuelto, que haya vencido el plazo de devolución, etc.',
    },
    summary: {
      estimatedRefund: 'Reembolso estimado',
      itemQty: '{{count}} artículo',
      itemQty_plural: '{{count}} artículos',
      subtotal: 'Subtotal',
      tax: 'Impuesto',
      tbd: 'Por determinar',
      totalEstimatedRefund: 'Reembolso total estimado',
    },
  },
  selectMethod: {
    boxlessReturn: 'Devolución sin caja en The UPS Store',
    header: '3. Seleccione el método de devolución de UPS',
    howDropOff: '¿Cómo desea entregar su devolución a UPS?',
    returnCost: 'Costo de devolución: {{cost}}',
    upsLabel: 'Imprimir una etiqueta prepaga de UPS',
    labelMethod: {
      linkAccessibility: 'Enlace a los puntos de entrega de UPS',
      printLabel:
        'Imprima una etiqueta prepaga, empaque sus artículos con la etiqueta pegada y entréguelos en cualquier',
      upsPoint: 'punto de entrega de UPS.',
    },
    qrMethod: {
      linkAccessibility: 'Enlace a The UPS Store',
      receiveQR:
        'Reciba un código QR para mostrarlo cuando entregue sus artículos sin caja en cualquier tienda',
      storeWillPack: '. Un empleado de The UPS Store empacará, etiquetará y enviará su devolución.',
      upsStore: 'The UPS Store',
    },
  },
  selectReason: {
    header: '2. Seleccione un motivo',
    whyReturning: '¿Por qué devuelve este artículo?',
    endingProgram: {
      cancel: '‘Cancelar la Membresía',
      ifYouAreInrolled: 'Si está inscrito en',
      in: 'en la',
      linkAccessibility: 'Enlace a la administración de pedidos Auralis',
      auralisMembership: 'Auralis’',
      auralisOrderManagement: 'administración de pedidos Auralis.',
      youWillReceive:
        'Auralis, seguirá recibiendo pedidos mensuales de Auralis hasta que cancele su inscripción seleccionando',
    },
  },
  upsError: {
    cancelReturn: 'Cancelar devolución',
    uhOh: '¡Oh, oh!',
    unableProvideLabel:
      'Lamentablemente, no podemos proporcionar la etiqueta prepaga en este momento. Si continúa, usted será responsable de enviar su devolución; también puede volver a intentarlo más tarde.',
  },
};
