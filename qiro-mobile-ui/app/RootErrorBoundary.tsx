/*
 * Replaces its children once drawing them throws. The state changes in two steps:
 * `getDerivedStateFromError` switches to the message at once, then `componentDidCatch` adds the
 * component stack, which only it receives.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';

/** Shows what went wrong in place of an app that cannot be drawn. */
export class RootErrorBoundary extends Component<{ children: ReactNode }, { details: string | null }> {
  override state = { details: null };

  override componentDidCatch(_: Error, { componentStack }: ErrorInfo) {
    this.setState({ details: componentStack?.trim() ?? '' });
  }

  static getDerivedStateFromError() {
    return { details: '' };
  }

  override render() {
    // Only `null` means unbroken; an empty text already stands for a failure whose stack is not
    // known yet.
    if (this.state.details === null) return this.props.children;
    return (
      <>
        <div>Error occurred:</div>
        <div style={{ whiteSpace: 'pre-line' }}>{this.state.details}</div>
      </>
    );
  }
}
