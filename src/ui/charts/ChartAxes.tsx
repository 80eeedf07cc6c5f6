import { G } from 'react-native-svg';
import { screenWidth } from '@/ui/theme/screenMetrics';
import { ChartText } from './ChartText';
import { plot } from './chartGeometry';

export interface AxisLabel {
  text: string;
  /** Along the axis, in the chart's pixels. */
  position: number;
}

const DATES_Y = plot.bottom + 11;
const VALUES_RIGHT = screenWidth - 12;
/** From the middle of a small text to its baseline. */
const HALF_TEXT = 3.5;

export function DateAxis({ labels }: { labels: AxisLabel[] }) {
  return (
    <G>
      {labels.map(({ text, position }) => (
        <ChartText key={position} x={position} y={DATES_Y} textAnchor="middle">
          {text}
        </ChartText>
      ))}
    </G>
  );
}

export function ValueAxis({ labels }: { labels: AxisLabel[] }) {
  return (
    <G>
      {labels.map(({ text, position }) => (
        <ChartText key={position} x={VALUES_RIGHT} y={position + HALF_TEXT} textAnchor="end">
          {text}
        </ChartText>
      ))}
    </G>
  );
}
