import { G, Rect } from 'react-native-svg';
import { type ColorName, colors } from '@/ui/theme/colors';
import { borderRadius } from '@/ui/theme/shape';
import { ChartText } from './ChartText';

const LEFT = 50;
const TOP = 374;
const GAP = 10;

export interface LegendEntry {
  text: string;
  color: ColorName;
  width: number;
}

export function ChartLegend({ entries }: { entries: LegendEntry[] }) {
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
              y={TOP}
              width={width}
              height={20}
              rx={borderRadius.normal}
              fill={colors[color]}
            />
            <ChartText
              x={left + width / 2}
              y={TOP + 14}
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
