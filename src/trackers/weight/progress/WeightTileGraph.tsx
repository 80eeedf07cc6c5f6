import Svg, { Path } from 'react-native-svg';
import styled from 'styled-components/native';
import { CaptionText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { POINTER_HALF, SCALE_WIDTH } from './healthyRangeScale';

const POINTER =
  'M.524 3.912C-.264 2.6.74.928 2.317.928h7.354c1.554 0 2.503 1.627 1.714 2.94l-3.677 6.12c-.789 1.313-2.73 1.338-3.507.044L.524 3.912z';

const POINTER_HEIGHT = 11;

/** Takes up its space even if the pointer is hidden, so that the tile is as high as its placeholder. */
const Pointer = styled.View`
  width: ${2 * POINTER_HALF}px;
  height: ${POINTER_HEIGHT}px;
  margin-left: -${POINTER_HALF}px;
`;

const Bar = styled.View`
  flex-direction: row;
  height: 15px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  overflow: hidden;
`;

const Band = styled.View<{ $color: string }>`
  flex: 1;
  background-color: ${({ $color }) => $color};
`;

const Labels = styled.View`
  flex-direction: row;
  margin-top: 8px;
`;

/** The negative margin lets the middle text be wider than its band. */
const WeightTileGraphLabel = styled(CaptionText).attrs({ color: 'charcoal', letterSpacing: 0 })`
  flex: 1;
  margin: 0 -12px;
  text-align: center;
`;

export interface WeightTileGraphProps {
  /** One for each band, from the left. */
  colorScale: string[];
  labels: string[];
  /** The pointer's left edge on a scale that is `SCALE_WIDTH` wide. A narrower scale keeps the proportion. */
  pointerLocation?: number;
  hidePointer?: boolean;
  pointerColor?: string;
}

/** A scale of equally wide bands, with a pointer at the member's value. */
export function WeightTileGraph({
  colorScale,
  labels,
  pointerLocation = 0,
  hidePointer = false,
  pointerColor = colors.lightGray,
}: WeightTileGraphProps) {
  const share = (pointerLocation + POINTER_HALF) / SCALE_WIDTH;
  return (
    <>
      <Pointer style={{ left: `${100 * share}%` }}>
        {!hidePointer && (
          <Svg width={2 * POINTER_HALF} height={POINTER_HEIGHT}>
            <Path d={POINTER} fill={pointerColor} />
          </Svg>
        )}
      </Pointer>
      <Bar>
        {colorScale.map((color, index) => (
          <Band key={labels[index]} $color={color} />
        ))}
      </Bar>
      <Labels>
        {labels.map((label) => (
          <WeightTileGraphLabel key={label}>{label}</WeightTileGraphLabel>
        ))}
      </Labels>
    </>
  );
}
