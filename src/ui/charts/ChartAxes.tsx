import { G } from 'react-native-svg';
import { useScreenWidth } from '@/ui/theme/screenMetrics';
import { ChartText } from './ChartText';
import { plot } from './chartGeometry';

export interface AxisLabel {
  text: string;
  /** Along the axis, in the chart's pixels. */
  position: number;
}

interface AxisProps {
  labels: AxisLabel[];
  fontSize: number;
}

const VALUES_FROM_RIGHT = 12;
/** Distance from the middle of a text to its baseline, as a fraction of the font size. */
const HALF_TEXT = 0.35;

export function DateAxis({ labels, fontSize, isAbove }: AxisProps & { isAbove: boolean }) {
  const y = (isAbove ? 0 : plot.bottom) + fontSize + 1;
  return (
    <G>
      {labels.map(({ text, position }) => (
        <ChartText key={position} x={position} y={y} fontSize={fontSize} textAnchor="middle">
          {text}
        </ChartText>
      ))}
    </G>
  );
}

export function ValueAxis({ labels, fontSize }: AxisProps) {
  const x = useScreenWidth() - VALUES_FROM_RIGHT;
  return (
    <G>
      {labels.map(({ text, position }) => (
        <ChartText
          key={position}
          x={x}
          y={position + HALF_TEXT * fontSize}
          fontSize={fontSize}
          textAnchor="end"
        >
          {text}
        </ChartText>
      ))}
    </G>
  );
}
