import type { UnknownAction } from '@reduxjs/toolkit';
import type { Range } from '@/core/dates/timeProcessing';
import type { TranslationKey } from '@/core/i18n/TranslationKey';
import type { DataLayer } from '@/platform/tagManagement/types';
import type { PeriodActions } from './periodCases';
import type { PeriodSelectors } from './periodSelectors';

export interface RangeTab {
  range: Range;
  title: TranslationKey;
}

/** What the bar above a chart and the list below it need to know of their tracker. */
export interface TrackerPeriods<State> extends PeriodActions {
  tabs: readonly RangeTab[];
  selectors: PeriodSelectors<State>;
  /** Without an offset the list begins anew. */
  loadList: (page?: { offset: number }) => UnknownAction;
  loadGraph: () => UnknownAction;
  /** What analytics hears of the tracker when another period is shown. */
  getEventProperties: (state: State) => DataLayer;
}
