interface InterceptResult {
  passed: boolean;
  message: string;
}

export interface Surveys {
  /** The results are keyed by the project's intercepts. */
  initialize(
    brandId: string,
    projectId: string,
    externalReference: string,
    onFinished: (results: Record<string, InterceptResult>) => void,
  ): void;
  /** Asks whether the member qualifies for a survey now. */
  evaluate(interceptId: string, onResult: (result: { passed?: boolean }) => void): void;
  display(interceptId: string): Promise<void>;
}
