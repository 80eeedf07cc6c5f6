/*
 * Draws a small payment card with the mark of one brand: lettering for three of them, two
 * overlapping discs for Mastercard.
 */
import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';
import { Lettering } from './Lettering';

export interface CardBrandDrawingProps extends SvgProps {
  brand: 'visa' | 'amex' | 'discover' | 'mastercard';
}

export function CardBrandDrawing({ brand, ...props }: CardBrandDrawingProps) {
  // The lettering is centred on the card's height of 28: each `y` plus half the `height` makes 14,
  // such as 9.75 + 4.25 for Visa. The yellow disc is slightly transparent, so the red one shows
  // through where they overlap, from x 18 to 24.
  return (
    <Svg width={42} height={28} viewBox="0 0 42 28" {...props}>
      <Rect
        x={0.5}
        y={0.5}
        width={41}
        height={27}
        rx={3.5}
        fill={brand === 'amex' ? '#1D5BBF' : '#ffffff'}
        stroke="#d8d8d8"
      />
      {brand === 'visa' && (
        <Lettering text={['V', 'I', 'S', 'A']} x={8} y={9.75} height={8.5} color="#2F2E78" />
      )}
      {brand === 'amex' && (
        <Lettering text={['A', 'M', 'E', 'X']} x={6.75} y={10.25} height={7.5} color="#ffffff" />
      )}
      {brand === 'discover' && (
        <Lettering
          text={['D', 'I', 'S', 'C', 'O', 'V', 'E', 'R']}
          x={5.25}
          y={11.75}
          height={4.5}
          color="#3D3D3D"
        />
      )}
      {brand === 'mastercard' && (
        <>
          <Circle cx={16.5} cy={14} r={7.5} fill="#BB0D0D" />
          <Circle cx={25.5} cy={14} r={7.5} fill="#f0c01a" fillOpacity={0.85} />
        </>
      )}
    </Svg>
  );
}
