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
  /** Without an offset, the list starts from the first page. */
  loadList: (page?: { offset: number }) => UnknownAction;
  loadGraph: () => UnknownAction;
  /** The tracker's part of the analytics event that reports a change of period. */
  getEventProperties: (state: State) => DataLayer;
}
