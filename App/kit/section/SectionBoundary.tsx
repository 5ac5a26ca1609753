import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashReports';

/** If a section throws while it renders, its place stays empty, and the rest of the page works. */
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
