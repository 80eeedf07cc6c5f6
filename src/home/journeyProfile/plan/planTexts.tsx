/*
 * Turns the plan marker in back-end texts into the letters that the member reads, as a plain
 * string for names and as styled text for descriptions.
 */
import type { ComponentProps } from 'react';
import { PLAN_LETTERS, PLAN_MARKER } from '@/app/member/journeyProfile/planIds';
import { XSmallText } from '@/home/journeyProfile/journeyParts';
import { transformSubstringStyle } from '@/home/journeyProfile/transformSubstringStyle';

/**
 * Replaces every marker in the name, not just the first. A name without one comes back unchanged,
 * and an empty name stays empty, which PlanTile relies on for its fallback.
 */
export const planName = (name: string) => name.replaceAll(PLAN_MARKER, PLAN_LETTERS);

/**
 * children is left out because the component builds its content from text; the other text props
 * are passed on.
 */
interface PlanDescriptionProps extends Omit<ComponentProps<typeof XSmallText>, 'children'> {
  text: string;
}

/** Renders each plan marker in the text as the product's letters, in a heavier weight. */
export function PlanDescription({ text, ...rest }: PlanDescriptionProps) {
  return (
    <XSmallText {...rest}>
      {transformSubstringStyle(
        text,
        PLAN_MARKER,
        (plain) => plain,
        () => (
          <XSmallText weight="medium">{PLAN_LETTERS}</XSmallText>
        ),
      )}
    </XSmallText>
  );
}
