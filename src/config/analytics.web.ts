/*
 * Sends analytics events through Firebase, whose code is imported on first use. Calls share one
 * loading promise, so events sent while it is pending wait for the same service.
 */
import type { AnalyticsProperties } from './analytics';
import envConfig from './env';

async function open() {
  const [sdk, { firebaseApp }] = await Promise.all([import('firebase/analytics'), import('./firebaseApp')]);
  return { sdk, service: sdk.getAnalytics(firebaseApp) };
}

/**
 * Cleared after a failure, so that the next event tries to load again. The failed event itself is
 * lost.
 */
let opening: ReturnType<typeof open> | undefined;

/** Loads the analytics service when the first event is sent. Deployments without this service drop their events. */
function withService(use: (opened: Awaited<ReturnType<typeof open>>) => void) {
  if (!envConfig.firebase.measurementId) return;
  opening ??= open();
  opening.then(use).catch(() => {
    opening = undefined;
  });
}

export const analytics = {
  logEvent: (name: string, values: AnalyticsProperties) =>
    withService(({ sdk, service }) => sdk.logEvent(service, name, values)),
  // Screen views are sent as ordinary `screen_view` events, with the two screen fields renamed and
  // turned into strings.
  logScreenView: ({ screen_name, screen_class, ...values }: AnalyticsProperties) =>
    withService(({ sdk, service }) =>
      sdk.logEvent(service, 'screen_view', {
        ...values,
        firebase_screen: String(screen_name),
        firebase_screen_class: String(screen_class),
      }),
    ),
  setUserProperties: (values: AnalyticsProperties) =>
    withService(({ sdk, service }) => sdk.setUserProperties(service, values)),
};
