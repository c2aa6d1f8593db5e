export type AnalyticsProperties = Record<string, unknown>;

// The analytics service has no JavaScript client for phones, so events are dropped there.
export const analytics = {
  logEvent(_name: string, _values: AnalyticsProperties) {},
  logScreenView(_values: AnalyticsProperties) {},
  setUserProperties(_values: AnalyticsProperties) {},
};
