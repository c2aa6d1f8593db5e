export type AnalyticsValues = Record<string, unknown>;

// The analytics service has no client for phones without native code of its own: there the events end here.
export const analytics = {
  logEvent(_name: string, _values: AnalyticsValues) {},
  logScreenView(_values: AnalyticsValues) {},
  setUserProperties(_values: AnalyticsValues) {},
};
