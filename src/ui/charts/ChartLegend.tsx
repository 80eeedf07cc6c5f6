/*
 * Draws a chart's legend as a row of coloured boxes, each with its text centred inside.
 */
import { G, Rect } from 'react-native-svg';
import { type ColorName, colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';
import { ChartText } from './ChartText';

const LEFT = 50;
const GAP = 10;

export interface LegendEntry {
  /**
   * Also the React key, so it has to be unique within a legend.
   */
  text: string;
  color: ColorName;
  /**
   * The text isn't measured: the caller has to choose a width that holds it.
   */
  width: number;
}

export function ChartLegend({ entries, top }: { entries: LegendEntry[]; top: number }) {
  // Starts one gap early, so that the first box begins at 50. After a box of width 60, the next
  // begins at 110 + 10 = 120.
  let right = LEFT - GAP;
  return (
    <G>
      {entries.map(({ text, color, width }) => {
        const left = right + GAP;
        right = left + width;
        return (
          <G key={text}>
            <Rect
              x={left}
              y={top}
              width={width}
              height={20}
              rx={borderRadius.normal}
              fill={colors[color]}
            />
            <ChartText
              x={left + width / 2}
              y={top + 14}
              fontSize={12}
              textAnchor="middle"
              color="white"
            >
              {text}
            </ChartText>
          </G>
        );
      })}
    </G>
  );
}
