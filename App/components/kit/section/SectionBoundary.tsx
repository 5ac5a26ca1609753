import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashReports';

/** A section that fails takes nothing else away: it leaves its place empty. */
export default class SectionBoundary extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReports.report(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
