/**
 * Loads a fresh copy of the platform module under the given settings, because the edition and its
 * addresses are computed once, on import. The environment is restored even if loading fails, so
 * the tests don't affect each other.
 */
function loadEditionWithSettings(settings: Record<string, string>) {
  const before = process.env;
  process.env = { ...before, ...settings };
  try {
    let module!: typeof import('./platform');
    jest.isolateModules(() => {
      module = require('./platform');
    });
    return module;
  } finally {
    process.env = before;
  }
}

// "Zuzu" and "マナ" are words that the text converter replaces for another edition, so they show
// that nothing is rewritten here.
it('does not change texts, links or routes in the other edition', () => {
  const nuvo = loadEditionWithSettings({ EXPO_PUBLIC_EDITION: 'nuvo' });
  expect(nuvo.SITE_NAME).toBe('VELMORA NUVO');
  expect(nuvo.withSiteName('Zuzu マナ', 'ja')).toBe('Zuzu マナ');
  expect(nuvo.linkOnSite('https://www.velmoranuvo.example/')).toBe('https://www.velmoranuvo.example/');
  expect(nuvo.isClosedOnSite('/ads')).toBe(false);
});

// The empty docs address counts as not set and falls back to the base URL.
it('reads site addresses from the settings, with or without a scheme and trailing slash', () => {
  const site = loadEditionWithSettings({
    EXPO_PUBLIC_SITE_URL: 'https://www.veskara.example/',
    EXPO_PUBLIC_MEDIA_HOST: 'media.veskara.example',
    EXPO_PUBLIC_DOCS_URL: '',
    EXPO_PUBLIC_BASE_URL: 'http://localhost:9000',
  });
  expect(site.siteLink('download')).toBe('https://www.veskara.example/download');
  expect(site.mediaUrl('a.png')).toBe('https://media.veskara.example/a.png');
  expect(site.SITE.apk?.manifestUrl).toBe('https://media.veskara.example/app/android.json');
  expect(site.SITE.docsUrl).toBe('http://localhost:9000/');
});
