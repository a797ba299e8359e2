import { Component, type ReactNode } from 'react';

/** Stands in for a wizard that cannot be drawn. */
export class RootErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    return this.state.hasFailed ? (
      <div>This renders when a catastrophic error occurs</div>
    ) : (
      this.props.children
    );
  }
}
