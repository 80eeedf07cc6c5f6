import { type Action, createAction, type PayloadActionCreator } from '@reduxjs/toolkit';
import type { ApiError } from '@/core/http/API';

interface Stage<Payload> {
  word: string | undefined;
  /** Exists in the type only. */
  payload?: Payload;
}

/** A stage with a payload. Pass `word` if the text in the action's type doesn't follow from the stage's name. */
export function payload<Payload>(word?: string): Stage<Payload> {
  return { word };
}

/** A stage without a payload. */
export const none: Stage<void> = { word: undefined };

/** The stages of a plain request. Its family adds TRIGGER, and may give COMPLETED a payload. */
export const stages = { STARTED: none, COMPLETED: none, FAILED: payload<ApiError | undefined>() };

type Family<Stages> = {
  [Name in keyof Stages]: Stages[Name] extends Stage<infer Payload>
    ? PayloadActionCreator<Payload, string>
    : never;
};

/** POP_UP_TRIGGERED becomes "Pop Up Triggered". */
function stageWord(name: string): string {
  return name
    .split('_')
    .map((word) => word.charAt(0) + word.slice(1).toLowerCase())
    .join(' ');
}

const withoutPayload = () => ({ payload: undefined });

/** The actions of one operation: `actionFamily('Get Weight Entries', {TRIGGER: none})` has the type "[Get Weight Entries] Trigger". */
export function actionFamily<Stages extends Record<string, Stage<unknown>>>(
  operation: string,
  stagesByName: Stages,
): Family<Stages> {
  const creators = Object.entries(stagesByName).map(([name, stage]) => {
    const type = `[${operation}] ${stage.word ?? stageWord(name)}`;
    // `request` passes the data to COMPLETED and the error to FAILED, even if the stage has no payload.
    return [name, stage === none ? createAction(type, withoutPayload) : createAction(type)];
  });
  return Object.fromEntries(creators) as Family<Stages>;
}

interface Ending {
  type: string;
  match: (action: unknown) => action is Action;
}

/** Includes FAILED: the back end may have processed the request; only the response was lost. */
export function endingsOf(families: readonly { COMPLETED: Ending; FAILED: Ending }[]): Ending[] {
  return families.flatMap(({ COMPLETED, FAILED }) => [COMPLETED, FAILED]);
}
