/*
 * Catches what its children throw while rendering, reports it and draws the fallback with the
 * error and a way to try again.
 */
import {Component, type ComponentType, type ReactNode} from 'react';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

export type CrashScreenProps = {error: unknown; resetErrorBoundary: () => void};

type Props = {fallback: ComponentType<CrashScreenProps>; children: ReactNode};
/**
 * The error sits in an object of its own, so that even a thrown `undefined` or `null` counts as a
 * crash.
 */
type State = {crash?: {error: unknown}};

/** Shows another screen in place of children that can't be drawn. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: unknown): State => ({crash: {error}});

  override componentDidCatch(error: unknown) {
    crashReporter.recordError(error, ErrorIds.handleErrorBoundary);
  }

  override render() {
    const {fallback: Fallback, children} = this.props;
    const {crash} = this.state;
    if (!crash) return children;
    // Resetting draws the children again; if the cause remains, they throw and the fallback
    // returns.
    return <Fallback error={crash.error} resetErrorBoundary={() => this.setState({crash: undefined})} />;
  }
}
