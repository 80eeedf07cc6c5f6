import styled from 'styled-components/native';
import {
  WeightTileGraph,
  type WeightTileGraphProps,
} from '@/trackers/weight/progress/WeightTileGraph';
import { CaptionText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { lineHeights } from '@/ui/theme/typeScale';
import { BMIStatuses } from './bmiScale';

/** From left to right. The BMI scale has only the first three. */
const BAND_STATUSES = [
  BMIStatuses.low,
  BMIStatuses.normal,
  BMIStatuses.high,
  BMIStatuses.extraHigh,
];

const StatusRow = styled.View`
  flex-direction: row;
  height: ${lineHeights.xSmall}px;
  margin-top: ${Spacing.One}px;
`;

const StatusWord = styled(CaptionText).attrs({ letterSpacing: 0 })`
  flex: 1;
  text-align: center;
`;

interface GraphProps<Status> extends Omit<WeightTileGraphProps, 'labels' | 'pointerColor'> {
  labels: string[] | undefined;
  currentValueColor?: string;
  /** A word for each band. */
  descriptions: string[];
  currentStatus?: Status;
}

export function TileBMIGraph({ currentStatus, ...rest }: GraphProps<BMIStatuses>) {
  return <StatusGraph {...rest} currentStatus={currentStatus && [currentStatus]} />;
}

/**
 * A value that belongs to two bands has the status of both. If the member's sex or age is unknown, there are no labels,
 * and no scale is rendered.
 */
export function TileFatPercentageGraph(props: GraphProps<BMIStatuses[]>) {
  return <StatusGraph {...props} />;
}

function StatusGraph({
  labels,
  currentValueColor,
  descriptions,
  currentStatus = [],
  ...scale
}: GraphProps<BMIStatuses[]>) {
  if (!labels?.length) return null;
  return (
    <>
      <WeightTileGraph {...scale} labels={labels} pointerColor={currentValueColor} />
      <StatusRow>
        {BAND_STATUSES.slice(0, labels.length).map((status, band) => (
          <StatusWord key={status} style={{ color: scale.colorScale[band] }}>
            {currentStatus.includes(status) && descriptions[band]}
          </StatusWord>
        ))}
      </StatusRow>
    </>
  );
}
