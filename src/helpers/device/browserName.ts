/** Browsers also name the ones that they descend from: the first match counts, in both tables. */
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

/** A browser as people call it, such as "Chrome on macOS"; what is not known of it is left out. */
export const nameBrowser = (userAgent: string) =>
  [BROWSERS, SYSTEMS].flatMap(table => table.find(([sign]) => sign.test(userAgent))?.[1] ?? []).join(' on ');
