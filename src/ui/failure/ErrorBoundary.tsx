import { Component, type PropsWithChildren } from 'react';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { FailurePage } from './FailurePage';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** Leaves the screen, where there is one beneath it. */
  onBack?: () => void;
  onFailure?: () => void;
}

/** Keeps a fault in drawing from ending the app. Trying again begins its content anew. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /** React Native hands errors of drawing past the global handler. */
  override componentDidCatch(error: unknown) {
    crashlytics.logError(error);
    this.props.onFailure?.();
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    const { children, onBack } = this.props;
    if (!this.state.hasFailed) return children;
    return <FailurePage reason="fault" onRetry={this.retry} onBack={onBack} />;
  }
}

/** As a navigator's `screenLayout`: a screen that fails leaves the tabs and its neighbours standing. */
export function insideErrorBoundary({ children }: PropsWithChildren) {
  return <ErrorBoundary>{children}</ErrorBoundary>;
}
