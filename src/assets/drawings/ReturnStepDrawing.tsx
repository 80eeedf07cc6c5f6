/*
 * Draws the icon of one step as a line drawing on a pale disc. The step picks a path from a table,
 * and the other props go to the Svg, where they override the default size.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/**
 * The paths are drawn on a grid of 24 units. The component shifts them by 12 each way, which
 * centres them in its box of 48. A new key here at once becomes a valid value of the step prop.
 */
const steps = {
  bring:
    'M4.5 10.5v8a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2v-8M5.2 3.5h13.6l1.95 5.25a2.9 2.9 0 0 1-5.8 0 2.9 2.9 0 0 1-5.9 0 2.9 2.9 0 0 1-5.8 0zM9.5 20.5v-5h5v5',
  scan: 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5v2.5M20 14v2M14 20h2.5M20 19.5v.5',
  print:
    'M7 8.25v-5h10v5M7 17.25H5.25a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2h13.5a2 2 0 0 1 2 2v5a2 2 0 0 1-2 2H17M7 13.75h10v7H7z',
  pack: 'M3.75 7.75L12 3.5l8.25 4.25v8.5L12 20.5l-8.25-4.25zM3.75 7.75L12 12l8.25-4.25M12 12v8.5M8 5.6l8.25 4.25',
  write:
    'M12.5 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-6.5M10 14l.6-2.9 7.3-7.3a1.6 1.6 0 0 1 2.3 2.3l-7.3 7.3z',
  ship: 'M5 16.75H2.25V5.25h12v11.5h-4.5M14.25 9h3.75l3.75 4.25v3.5h-2.5M9.7 17a2.3 2.3 0 1 1-4.6 0 2.3 2.3 0 0 1 4.6 0zM19.2 17a2.3 2.3 0 1 1-4.6 0 2.3 2.3 0 0 1 4.6 0z',
  track:
    'M12 20.75c-.5 0-7-5.5-7-10.75a7 7 0 0 1 14 0c0 5.25-6.5 10.75-7 10.75zM9 10.25l2.25 2.15L15.25 8.25',
} as const;

export interface ReturnStepDrawingProps extends SvgProps {
  step: keyof typeof steps;
}

export function ReturnStepDrawing({ step, ...props }: ReturnStepDrawingProps) {
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48" {...props}>
      <Circle cx={24} cy={24} r={24} fill="#EEF4FC" />
      <Path
        d={steps[step]}
        transform="translate(12 12)"
        fill="none"
        stroke="#1D5BBF"
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
