/*
 * Tests how the language is chosen, stored and loaded, and how texts are formatted. Each test
 * calls initTranslations, which prepares the storage and device language, loads a fresh copy of
 * the i18n module and waits until it is initialized. The module and the tests share one storage
 * mock, so the tests can check what was saved. The browser group additionally swaps the platform
 * constant and the source of the English texts, and lets downloads fail on demand.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Localization from 'expo-localization';
import type i18nModule from './i18n';

jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => [{ languageTag: 'en-GB' }]) }));
jest.mock('@/locales/es.json', () => ({ __esModule: true, default: { common: { cancel: 'Cancelar' } } }));
// Has a text for "save" that the Brazilian table lacks, so a test can tell whether European
// Portuguese is wrongly used as a fallback.
jest.mock('@/locales/pt.json', () => ({
  __esModule: true,
  default: { common: { cancel: 'Cancelar PT', save: 'Guardar' } },
}));
jest.mock('@/locales/pt-BR.json', () => ({ __esModule: true, default: { common: { cancel: 'Cancelar BR' } } }));

const storage = jest.mocked(AsyncStorage);

async function initTranslations({ device, stored }: { device?: string; stored?: string } = {}) {
  // The storage mock outlives a single test, so a language saved by the previous one must go
  // first.
  await storage.clear();
  if (stored) await storage.setItem('@app_language', stored);
  jest.mocked(Localization.getLocales).mockReturnValue((device ? [{ languageTag: device }] : []) as never);
  let module!: typeof import('./i18n') & { default: typeof i18nModule };
  // The module keeps state such as hasEnglish and loadingTables at its top level and starts
  // detection on import. A separate registry gives each test its own copy.
  jest.isolateModules(() => {
    // Gives the isolated module the same storage object that the test inspects. Unlike jest.mock,
    // doMock isn't hoisted, so its factory can use a local variable.
    jest.doMock('@react-native-async-storage/async-storage', () => storage);
    module = require('./i18n');
  });
  // Detection reads the storage asynchronously, so the language isn't known right after the
  // import. The check comes first because the event is not repeated for a late listener.
  if (!module.i18n.isInitialized) await new Promise<void>(done => module.i18n.on('initialized', () => done()));
  return module;
}

// Columns are device language, stored language and expected result. A script subtag beats the
// region, so zh-Hans-HK gives zh-Hans; an unsupported stored value such as "klingon" is replaced
// by the device's language; Dutch has no table and becomes English.
it.each([
  ['zh-TW', undefined, 'zh-Hant'],
  ['zh-SG', undefined, 'zh-Hans'],
  ['zh-Hans-HK', undefined, 'zh-Hans'],
  ['zh', undefined, 'zh-Hans'],
  ['pt-BR', undefined, 'pt-BR'],
  ['pt-AO', undefined, 'pt'],
  ['es-419', undefined, 'es'],
  ['nl-NL', undefined, 'en'],
  ['pt-PT', 'es', 'es'],
  ['es-ES', 'klingon', 'es'],
])(
  'selects and stores the language for device language %s and stored language %s: %s',
  async (device, stored, expected) => {
    const { i18n } = await initTranslations({ device, stored });
    expect(i18n.language).toBe(expected);
    expect(await storage.getItem('@app_language')).toBe(expected);
  },
);

it('uses English without storing it when the stored language cannot be read', async () => {
  // Only the module's own read fails. The read at the end of the test works again and shows that
  // English was not saved.
  storage.getItem.mockRejectedValueOnce(new Error('locked'));
  const { i18n } = await initTranslations({ device: 'es-ES' });
  expect(i18n.language).toBe('en');
  expect(await storage.getItem('@app_language')).toBeNull();
});

it('loads only the selected language, and shows English where a text is missing', async () => {
  const { i18n, isLocaleLoaded } = await initTranslations({ device: 'pt-BR' });
  // "cancel" comes from the Brazilian table; "save" comes from English although the pt table has
  // "Guardar".
  expect(['cancel', 'save', 'ok'].map(key => i18n.t(`common.${key}`))).toEqual(['Cancelar BR', 'Save', 'OK']);
  expect(isLocaleLoaded('pt')).toBe(false);
});

it('groups the digits of counts from 1,000 on, but not of other four-digit numbers', async () => {
  const { i18n } = await initTranslations({ device: 'en-GB' });
  // The key "none" doesn't exist, so the given text is used as the default and its values are
  // formatted.
  const say = (text: string, values: Record<string, number>) => i18n.t('none', text, values);
  expect(say('{{count}} followers', { count: 9733 })).toBe('9,733 followers');
  expect(say('At most {{max}}', { max: 4096 })).toBe('At most 4096');
  expect(say('At most {{max}}', { max: 20_000 })).toBe('At most 20,000');
});

describe('in a browser', () => {
  let isOffline: boolean;
  // Throws while offline, so the import of the table rejects; the factory runs again on the next
  // import, which makes retries testable.
  const fetched = (cancel: string) => () => {
    if (isOffline) throw new Error('offline');
    return { __esModule: true, default: { common: { cancel } } };
  };
  beforeEach(() => {
    isOffline = true;
    jest.doMock('@/locales/ru.json', fetched('Отмена'));
    jest.doMock('@/locales/it.json', fetched('Annulla'));
    jest.doMock('@/constants/platform', () => ({ IS_WEB: true }));
    jest.doMock('./allTexts', () => jest.requireActual('./allTexts.web'));
  });
  // Later tests outside this group expect the normal platform and English texts again.
  afterEach(() => {
    jest.dontMock('@/constants/platform');
    jest.dontMock('./allTexts');
  });

  it('loads the English texts only when the selected language lacks a text', async () => {
    const { areAllTextsLoaded: hasAllTexts, i18n, loadAllTexts } = await initTranslations({ device: 'es-ES' });
    await loadAllTexts();
    // One Spanish text is enough to count as loaded, even though this key is missing.
    expect([hasAllTexts(), i18n.exists('balanceInfo.manaNeeded')]).toEqual([true, false]);
    // This first lookup returns an empty text and starts loading English; the "added" event tells
    // when it has arrived.
    expect(i18n.t('balanceInfo.manaNeeded', { amount: 12 })).toBe('');
    await new Promise(resolve => i18n.store.on('added', resolve));
    expect(i18n.t('balanceInfo.manaNeeded', { amount: 12 })).toBe('Dova needed: 12');
  });

  it('loads the English texts for a language that has no texts yet', async () => {
    jest.doMock('@/locales/th.json', () => ({ __esModule: true, default: {} }));
    const { i18n, loadAllTexts } = await initTranslations({ device: 'th-TH' });
    // The Thai table is empty, so this also waits for English, and the lookup below succeeds at
    // once.
    await loadAllTexts();
    expect([i18n.language, i18n.t('balanceInfo.manaNeeded', { amount: 12 })]).toEqual(['th', 'Dova needed: 12']);
  });

  it('keeps the current language when another one fails to load, and can retry', async () => {
    const { changeLanguage, i18n } = await initTranslations({ device: 'en-US' });
    await expect(changeLanguage('ru')).rejects.toThrow('offline');
    // The table is loaded before the switch, so a failure leaves both the active and the stored
    // language alone.
    expect([i18n.language, await storage.getItem('@app_language')]).toEqual(['en', 'en']);
    isOffline = false;
    await changeLanguage('ru');
    expect([i18n.t('common.cancel'), await storage.getItem('@app_language')]).toEqual(['Отмена', 'ru']);
  });

  it('loads the texts on a retry after the first attempt failed', async () => {
    const { i18n, loadAllTexts } = await initTranslations({ device: 'it-IT' });
    await expect(loadAllTexts()).rejects.toThrow('offline');
    isOffline = false;
    await loadAllTexts();
    expect(i18n.t('common.cancel')).toBe('Annulla');
  });
});

it('uses the terms of this edition in texts unless a call opts out', async () => {
  const { i18n } = await initTranslations({ device: 'en-US' });
  expect(i18n.t('balanceInfo.manaNeeded', { amount: 12 })).toBe('Dova needed: 12');
  // An empty postProcess list skips the replacement of names and shows the text as written in the
  // table.
  expect(i18n.t('balanceInfo.manaNeeded', { amount: 12, postProcess: [] })).toBe('Zuzu needed: 12');
  expect(i18n.t('common.loadMoreReplies', { count: 1 })).toBe('Load 1 more reply');
  expect(i18n.t('common.loadMoreReplies', { count: 0 })).toBe('Load 0 more replies');
});

it('loads the texts of another language once, and emits an event when they are available', async () => {
  const { ensureLocaleLoaded, i18n } = await initTranslations({ device: 'en-US' });
  const added = jest.fn();
  i18n.store.on('added', added);
  // An unsupported code starts no load, and the second request for Spanish joins the first, hence
  // the single event below.
  expect([ensureLocaleLoaded('tlh'), ensureLocaleLoaded('es'), ensureLocaleLoaded('es')]).toEqual([
    false,
    false,
    false,
  ]);
  await new Promise(resolve => setTimeout(resolve));
  expect(ensureLocaleLoaded('es')).toBe(true);
  expect(i18n.t('common.cancel', { lng: 'es' })).toBe('Cancelar');
  expect(added).toHaveBeenCalledTimes(1);
});
