import { generate } from 'lean-qr';
import { toPngBuffer } from 'lean-qr/extras/node_export';
import { trackingNumber } from './answers';
import { type Return, WAREHOUSE } from './Return';

const qrCodeOf = ({ number }: Return) => generate(trackingNumber(number));

export const qrPicture = (sent: Return) =>
  toPngBuffer(qrCodeOf(sent), { on: [0, 0, 0], off: [255, 255, 255], scale: 16 });

/** A document of one page, 4 by 6 inches. `drawing` counts in points from the lower left corner. */
function pdfOf(drawing: string): Buffer {
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 288 432] /Contents 4 0 R /Resources << /Font << /Sans 5 0 R >> >> >>',
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, 'latin1');
}

function drawLines(top: number, size: number, lines: string[]): string[] {
  return lines.map((line, index) => {
    // The font has Western letters only, and brackets would end the text.
    const text = line.replace(/[^ -ÿ]/g, '?').replace(/[\\()]/g, '\\$&');
    return `BT /Sans ${size} Tf 24 ${top - index * (size + 4)} Td (${text}) Tj ET`;
  });
}

function drawQrCode(sent: Return, left: number, top: number, width: number): string[] {
  const code = qrCodeOf(sent);
  const places = Array.from({ length: code.size }, (_, index) => index);
  const squares = places.flatMap((y) =>
    places.filter((x) => code.get(x, y)).map((x) => `${x} ${y} 1 1 re`),
  );
  const scale = (width / code.size).toFixed(3);
  return [`q ${scale} 0 0 -${scale} ${left} ${top} cm`, ...squares, 'f Q'];
}

export function printedLabel(sent: Return): Buffer {
  const from = sent.order.address;
  const to = WAREHOUSE.address;
  const place = ({ city, stateProvince, postalCode }: typeof from | typeof to) =>
    `${city} ${stateProvince} ${postalCode}`;
  const drawing = [
    '12 12 264 408 re 12 344 m 276 344 l 12 226 m 276 226 l 12 72 m 276 72 l S',
    ...drawLines(402, 9, [
      'FROM',
      `${from.firstName} ${from.lastName}`,
      from.addressLine1,
      place(from),
    ]),
    ...drawLines(324, 9, ['SHIP TO']),
    ...drawLines(302, 15, [WAREHOUSE.name, to.address1, to.address2, place(to)]),
    ...drawQrCode(sent, 92, 206, 104),
    ...drawLines(81, 9, [`Tracking # ${trackingNumber(sent.number)}`]),
    ...drawLines(54, 9, [
      sent.number,
      `Order # ${sent.order.number}`,
      'A sample: no carrier takes this label.',
    ]),
  ];
  return pdfOf(drawing.join('\n'));
}
