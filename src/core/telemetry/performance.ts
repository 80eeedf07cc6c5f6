import { performanceMetrics } from '@/platform/performanceMetrics/performanceMetrics';
import type { HttpMethod, HttpMetric } from '@/platform/performanceMetrics/types';
import { Logger } from './Logger';

class Performance {
  setPerformanceCollectionEnabled(isEnabled: boolean): void {
    performanceMetrics.setCollectionEnabled(isEnabled).catch(Logger.error);
  }

  enable(): void {
    this.setPerformanceCollectionEnabled(true);
  }

  disable(): void {
    this.setPerformanceCollectionEnabled(false);
  }

  newHttpMetric(url: string, method: HttpMethod): HttpMetric {
    return performanceMetrics.newHttpMetric(url, method);
  }
}

export const performance = new Performance();
