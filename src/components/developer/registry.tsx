/*
 * Wraps each developer page in a component that fetches its module when first needed and shows a
 * spinner until then. Routes can import these wrappers without pulling in the pages themselves.
 */
import { type ComponentType, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { lazyComponent } from '@/components/kit/lazyComponent';
import { Spinner } from '@/components/kit/Spinner';

/** Loaded on demand, so that the code is not part of what players download. */
function screen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  // Created once per wrapper, outside the render function. A lazy component made during rendering
  // would be a new type each time, and the page would remount and lose its state.
  const Screen = lazyComponent(load) as ComponentType<Props>;
  return (props: Props) => (
    <Suspense fallback={<Spinner alone style={styles.waiting} />}>
      <Screen {...props} />
    </Suspense>
  );
}

/**
 * The loader picks the named export, because lazyComponent is given a promise of the component
 * itself and not of the module.
 */
export const TestHubRoute = screen(async () => (await import('./TestHub')).TestHub);
export const TemplateRoute = screen(async () => (await import('./Template')).Template);
export const DiceTestRoute = screen(async () => (await import('./dice/DiceTest')).DiceTest);
export const DiceRollerRoute = screen(async () => (await import('./dice/DiceRoller')).DiceRoller);
export const DiceCalibrationRoute = screen(async () => (await import('./dice/DiceCalibration')).DiceCalibration);
export const NotificationSenderRoute = screen(async () => (await import('./NotificationSender')).NotificationSender);
export const CrashTestRoute = screen(async () => (await import('./crash/CrashTestPage')).CrashTestPage);
export const TestLibrariesRoute = screen(async () => (await import('./selfTest/TestLibraries')).TestLibraries);
export const TestDeviceMediaRoute = screen(async () => (await import('./device/TestDeviceMedia')).TestDeviceMedia);
export const AdsTestRoute = screen(async () => (await import('./AdsTest')).AdsTest);

const styles = StyleSheet.create({ waiting: { flex: 1 } });
