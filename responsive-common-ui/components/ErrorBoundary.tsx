import { Component, type ReactNode } from 'react';

export interface ErrorBoundaryProps {
  /** Stands in place of what could not be drawn; `retry` draws it again. */
  Failure: (props: { retry: () => void }) => ReactNode;
  children: ReactNode;
}

/** Keeps what cannot be drawn from taking the rest of the page along. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    const { Failure, children } = this.props;
    return this.state.hasFailed ? <Failure retry={() => this.setState({ hasFailed: false })} /> : children;
  }
}
