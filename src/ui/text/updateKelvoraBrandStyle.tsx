import { Fragment, type ReactNode } from 'react';
import { BrandWordmark } from './BrandWordmark';

/** Renders the product's name in its own style wherever the text has it in capitals. */
export function updateKelvoraBrandStyle(text: unknown): ReactNode {
  if (typeof text !== 'string') return null;
  const [start, ...rest] = text.split('KELVORA');
  if (rest.length === 0) return text;
  return (
    <>
      {start}
      {rest.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places
        <Fragment key={index}>
          <BrandWordmark />
          {piece}
        </Fragment>
      ))}
    </>
  );
}
