export type AnalyticsValues = Record<string, unknown>;

// The analytics service has no JavaScript client for phones, so events are dropped there.
export const analytics = {
  logEvent(_name: string, _values: AnalyticsValues) {},
  logScreenView(_values: AnalyticsValues) {},
  setUserProperties(_values: AnalyticsValues) {},
};
