import { G, Line, Rect } from 'react-native-svg';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { ChartText } from './ChartText';
import { plot } from './chartGeometry';

const HEIGHT = 45;
const GAP = 10;
const LOWER_HALF = 180;

export interface FlyoutPlace {
  /** The dot's position, in the chart's pixels. */
  x: number;
  y: number;
}

interface ChartFlyoutProps extends FlyoutPlace {
  width: number;
  /** Dots at this x, or further right, have their flyout on the left. */
  turningPoint: number;
  title: string;
  value: string;
  isValueAbove?: boolean;
  /** Without the dashed line through the dot, and nothing in bold. */
  isPlain?: boolean;
}

/** A tooltip for one dot. It opens next to the dot, towards the middle of the chart. */
export function ChartFlyout({
  x,
  y,
  width,
  turningPoint,
  title,
  value,
  isValueAbove,
  isPlain,
}: ChartFlyoutProps) {
  const left = x < turningPoint ? x + GAP : x - GAP - width;
  const top = y < LOWER_HALF ? y + GAP : y - 15 - HEIGHT;
  const [upperLine, lowerLine] = [top + 17, top + 37];
  return (
    <G>
      {!isPlain && (
        <Line
          x1={x}
          x2={x}
          y1={plot.top}
          y2={plot.bottom}
          stroke={colors.black}
          strokeWidth={0.5}
          strokeDasharray={[3, 3]}
        />
      )}
      <Rect x={left} y={top} width={width} height={HEIGHT} rx={Radius.s} fill={colors.selago} />
      <ChartText x={left + GAP} y={isValueAbove ? lowerLine : upperLine} color="black">
        {title}
      </ChartText>
      <ChartText
        x={left + GAP}
        y={isValueAbove ? upperLine : lowerLine}
        fontSize={12}
        color="black"
        weight={isPlain ? 'regular' : 'bold'}
      >
        {value}
      </ChartText>
    </G>
  );
}
