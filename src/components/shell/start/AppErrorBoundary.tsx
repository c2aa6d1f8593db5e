/*
 * Catches errors thrown while the components below it render, shows the crash screen in their
 * place and reports the error with the current route.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { crashReporter, crashWatcher } from '@/helpers/device/crashes/crashes';
import { CrashScreen } from './CrashScreen';

interface Props {
  children: ReactNode;
}

export class AppErrorBoundary extends Component<Props, { error: unknown }> {
  override state = { error: null };

  static getDerivedStateFromError(error: unknown) {
    // A thrown null or undefined is replaced by an Error, because null in the state means that
    // nothing has failed.
    return { error: error ?? new Error('') };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReporter.captureException(error, {
      tags: { fatal: true, boundary: true, route: crashWatcher.route() },
      extra: { componentStack },
    });
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return <CrashScreen error={error} route={crashWatcher.route()} />;
  }
}
