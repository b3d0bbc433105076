import { Component, type ReactNode } from 'react';
import { reportCrash } from '../faults';

type Props = {
  /** Stands in the screen's place after it threw; `retry` draws the screen anew. */
  fallback: (retry: () => void) => ReactNode;
  /** Whatever the screen shows, such as its route's parameters: something else gets a try of its own. */
  subject?: unknown;
  children: ReactNode;
};

/** Keeps what a screen throws while it draws to that screen, so that the rest of the app lives on. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error): void {
    reportCrash(error);
  }
  componentDidUpdate({ subject }: Props): void {
    if (this.state.hasFailed && subject !== this.props.subject) this.retry();
  }

  retry = () => this.setState({ hasFailed: false });

  render(): ReactNode {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
