import { mergeStoredPreferences } from './restorePreferences';
import setting, { initialSettings, setFontSize } from './settingSlice';

test('stored preferences win, and what they lack or hold in another kind reads as the default', () => {
  const restored = mergeStoredPreferences(initialSettings, {
    lowDataMode: true,
    targetAudienceFilter: ['male'],
    hiddenTags: null,
    watchedHeroVideoSnapshots: [],
    chat: { fontSize: 22, textColors: { dialogue: '#fff' }, hideChooseDestiny: true },
  });
  expect(restored).toEqual({
    ...initialSettings,
    lowDataMode: true,
    targetAudienceFilter: ['male'],
    chat: { ...initialSettings.chat, fontSize: 22, textColors: { dialogue: '#fff' }, hideChooseDestiny: true },
  });
});

test.each([undefined, null, 'gibberish', 7, []])('a record that is none (%j) restores the defaults', stored => {
  expect(mergeStoredPreferences(initialSettings, stored)).toEqual(initialSettings);
});

test('a record written before the chat preferences existed takes new ones', () => {
  const { chat: _chat, ...old } = initialSettings;
  expect(setting(mergeStoredPreferences(initialSettings, old), setFontSize(20)).chat).toEqual({
    ...initialSettings.chat,
    fontSize: 20,
  });
});
