import { useState } from 'react';

/** What a screen asks of its chart, once. */
export interface ChartMutation {
  shown: 'newest' | 'none';
  /** The chart calls it when it has obeyed. */
  removeMutation: () => void;
}

/** Lets a screen open and close the flyouts of its chart. A request waits until there is a chart. */
export function useTooltips() {
  const [externalMutations, setExternalMutations] = useState<ChartMutation>();
  const [show] = useState(() => {
    const removeMutation = () => setExternalMutations(undefined);
    const request = (shown: ChartMutation['shown']) => () =>
      setExternalMutations({ shown, removeMutation });
    return { showTooltip: request('newest'), clearTooltips: request('none') };
  });
  return { externalMutations, ...show };
}
