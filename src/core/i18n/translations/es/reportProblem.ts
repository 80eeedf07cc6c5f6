/*
 * Supplies the Spanish wording for reporting a problem with an order, above all a missing package.
 * The groups follow the customer's way through the report: choosing the problem, checking the
 * address and the places around the house, confirming a phone number, and ending with a
 * replacement, a refund or a call to support. The table holds texts only; the English table fixes
 * which keys may appear, and the order of the groups has no effect.
 */
import type { reportProblem as english } from '@/core/i18n/translations/en/reportProblem';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

/**
 * Some texts are unfinished sentences: the outer `callSupport` starts in lower case and ends in
 * "al", as does the end of `errorScreen.tryAgain`, so a phone number has to follow them.
 * `missingPackageWithNumber` takes the package's position first and the total second: index 2 and
 * number 3 give "paquete 2 de 3". The keys 'not received' and 'other' under `orderProblem` are
 * appended to the path at run time, so renaming one leaves its choice without a text.
 */
export const reportProblem: PartialTexts<typeof english> = {
  callSupport: 'llame al Servicio de Atención al Cliente al',
  confirmNumber:
    'Para presentar un reclamo, confirme el número de teléfono al que desea que UPS lo llame por el paquete que falta.',
  locatePackage: 'Si encuentra su paquete',
  missingPackage: 'Falta un paquete',
  missingPackageWithNumber: 'Falta el paquete (paquete {{index}} de {{number}})',
  phoneNumber: 'Número de teléfono',
  refundRequested: 'Reembolso solicitado',
  replacementRequested: 'Reemplazo solicitado',
  reportProblemForOrder: 'Informar problema para la orden n.°\n{{number}}',
  checkAddress: {
    confirmAddress: 'Confirme que tenemos la dirección correcta para su pedido:',
    thatIsRight: 'Sí, es correcta',
    wrongAddress: 'Dirección incorrecta',
  },
  checkArea: {
    anyoneRetrieved: 'También pregunte a cualquier persona que pueda haber recogido el paquete',
    doors: 'Todas las puertas exteriores',
    foundPackage: 'Encontré el paquete',
    garage: 'Al frente o al costado del garaje',
    nextCheck: 'Ahora busque su paquete en estos lugares:',
    noPackage: 'Sigue sin aparecer',
    otherLocations: 'Otros lugares donde podrían haber dejado el paquete',
    patio: 'Patio trasero',
    porch: 'Alrededor del porche',
    weatherHazards: 'Cualquier lugar protegido del mal tiempo',
  },
  confirmPhoneNumber: {
    confirm: 'Confirmar y enviar reclamo',
    meanwhile: 'Mientras tanto, trabajaremos en su reclamo de reemplazo.',
    noLongerNeed: '¿Ya no necesita estos artículos?',
    requestRefund: 'Solicitar un reembolso',
  },
  contactSupport: {
    correctAddress:
      'Para corregir su dirección para este paquete, llame al Servicio de Atención al Cliente',
  },
  errorScreen: {
    tryAgain:
      'Vuelva a intentarlo más tarde o comuníquese con el Servicio de Atención al Cliente al',
    wentWrong: 'Oh, algo salió mal',
  },
  foundPackage: {
    great: '¡Excelente!',
    weAreGlad: '¡Nos alegra mucho que haya encontrado su paquete!',
  },
  otherProblem: {
    callSupport: 'Para ayudarlo con su orden, llame al Servicio de Atención al Cliente',
  },
  refundRequest: {
    byChoosingRefund:
      'Al elegir un reembolso, renuncia al reemplazo de su pedido. Procesar su reclamo y emitir el reembolso puede tardar 30 días o más.',
    getReplacement: 'Obtener un reemplazo',
    refundRequest: 'Solicitud de reembolso',
    submitRefund: 'Enviar solicitud de reembolso',
  },
  refundState: {
    thankYou: '¡Gracias!',
    upsWillCall30:
      'UPS lo llamará para finalizar su reclamo. Procesar su reclamo y emitir el reembolso puede tardar 30 días o más.',
    willEmailUpdates: 'Le enviaremos por correo electrónico las novedades de su reclamo.',
  },
  replacementState: {
    upsWillCall: 'UPS lo llamará para finalizar el reclamo por el paquete que falta.',
    willReceiveEmail:
      'Recibirá un correo electrónico cuando se haya hecho su pedido de reemplazo, normalmente en un plazo de 2 días hábiles.',
    workingOnYourOrder: '¡Estamos trabajando en su pedido!',
  },
  selectProblem: {
    whatIsWrong: '¿Qué problema tiene con su pedido?',
    orderProblem: { 'not received': 'No he recibido mi paquete', other: 'Otro' },
  },
  validationErrors: { validPhoneNumber: 'Debe ser un número de teléfono válido' },
};
