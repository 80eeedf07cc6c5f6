import { useState } from 'react';

/** A one-time request from a screen to its chart. */
export interface ChartMutation {
  shown: 'newest' | 'none';
  /** Called by the chart once it has handled the request. */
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
