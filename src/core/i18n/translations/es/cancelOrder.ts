import type { cancelOrder as english } from '@/core/i18n/translations/en/cancelOrder';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

export const cancelOrder: PartialTexts<typeof english> = {
  cancelOrderRequest: 'Solicitud de cancelación del pedido',
  cancelRequested: {
    cancelationRequested: 'Cancelación solicitada',
    weDoOurBest:
      'Hacemos todo lo posible por atender las solicitudes de cancelación. Le enviaremos un correo electrónico, normalmente en un plazo de 48 horas, para informarle si su pedido fue cancelado.',
  },
  errorScreen: {
    tryAgain:
      'Vuelva a intentarlo más tarde o comuníquese con el Servicio de Atención al Cliente al',
    wentWrong: 'Oh, algo salió mal',
  },
  selectReason: {
    letUsKnowWhy: 'Cuéntenos por qué solicita cancelar este pedido',
    requestCancelation: 'Solicitar la cancelación del pedido',
    cancelReason: {
      'Not ready for more zestlets at this time': 'No está listo para más Zestlets en este momento',
      'Did not modify Auralis order before it processed':
        'No se modificó el pedido Auralis antes de ser procesado',
      'Accidental order / duplicate order / program misunderstanding':
        'Pedido accidental/pedido duplicado/mala comprensión del programa',
      'Leaving the KELVORA Program': 'Dejando el Programa KELVORA',
      "Wasn't aware of my Auralis Membership enrollment":
        'No estaba al tanto de mi inscripción en la Membresía Auralis',
      'Program is too expensive': 'El programa es demasiado caro',
      Other: 'Otro',
    },
  },
};
