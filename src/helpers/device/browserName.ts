/**
 * A user agent also names browsers and systems that it is compatible with, so the order of these tables matters: the
 * first match counts.
 */
const BROWSERS: readonly [RegExp, string][] = [
  [/Edg\//, 'Edge'],
  [/OPR\//, 'Opera'],
  [/SamsungBrowser\//, 'Samsung Internet'],
  [/Firefox\/|FxiOS\//, 'Firefox'],
  [/Chrome\/|CriOS\//, 'Chrome'],
  [/Safari\//, 'Safari'],
];
const SYSTEMS: readonly [RegExp, string][] = [
  [/Windows/, 'Windows'],
  [/Android/, 'Android'],
  [/iPhone|iPad|iPod/, 'iOS'],
  [/Mac OS/, 'macOS'],
  [/CrOS/, 'Chrome OS'],
  [/Linux/, 'Linux'],
];

/** Readable browser name, such as "Chrome on macOS"; unknown parts are left out. */
export const formatBrowserName = (userAgent: string) =>
  [BROWSERS, SYSTEMS].flatMap(table => table.find(([sign]) => sign.test(userAgent))?.[1] ?? []).join(' on ');
