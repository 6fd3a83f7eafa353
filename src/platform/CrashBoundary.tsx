/*
 * Once a child throws, React calls `getDerivedStateFromError`, which switches `render` to the
 * fallback, and then `componentDidCatch`, which reports the error and stores the id of the report.
 * The fallback therefore renders first with an empty `eventId` and then again with the reported
 * one.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { crashReporting } from './crashReporting';

export interface CrashFallbackProps {
  error: unknown;
  eventId: string;
  /** Renders the children again. */
  resetError: () => void;
}

interface Props {
  children: ReactNode;
  fallback: (props: CrashFallbackProps) => ReactNode;
}

interface State {
  /**
   * The object around the error lets even a thrown `null` or `undefined` count as a crash.
   */
  crash: { error: unknown } | null;
  eventId: string;
}

/** Reports an error thrown while its children render, and shows the fallback instead of them. */
export class CrashBoundary extends Component<Props, State> {
  override state: State = { crash: null, eventId: '' };

  static getDerivedStateFromError(error: unknown): Partial<State> {
    return { crash: { error } };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo): void {
    this.setState({ eventId: crashReporting.captureException(error, componentStack ?? undefined) });
  }

  private reset = (): void => this.setState({ crash: null, eventId: '' });

  override render(): ReactNode {
    const { crash, eventId } = this.state;
    if (!crash) return this.props.children;
    return this.props.fallback({ error: crash.error, eventId, resetError: this.reset });
  }
}
