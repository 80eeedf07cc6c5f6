import { Component, type PropsWithChildren } from 'react';
import { crashlytics } from '@/core/telemetry/crashlytics';
import { FailurePage } from './FailurePage';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** Leaves the screen. Passed only if there is a screen to go back to. */
  onBack?: () => void;
  onFailure?: () => void;
}

/** Keeps a render error from ending the app. "Try again" remounts the content. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  /** Logs the error here, as React Native doesn't pass render errors to the global error handler. */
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

/** For a navigator's `screenLayout`: when one screen fails to render, the tabs and the other screens stay. */
export function insideErrorBoundary({ children }: PropsWithChildren) {
  return <ErrorBoundary>{children}</ErrorBoundary>;
}
