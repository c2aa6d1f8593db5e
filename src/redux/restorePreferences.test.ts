/*
 * Checks that preferences from storage, whatever their shape, produce settings that the slice can
 * work with. The real initial settings serve as defaults, so a change to them is covered too.
 */
import { mergeStoredPreferences } from './restorePreferences';
import setting, { initialSettings, setFontSize } from './settingSlice';

test('stored preferences are restored, with defaults for missing or invalid values', () => {
  const restored = mergeStoredPreferences(initialSettings, {
    lowDataMode: true,
    targetAudienceFilter: ['male'],
    hiddenTags: null,
    watchedHeroVideoSnapshots: [],
    chat: { fontSize: 22, textColors: { dialogue: '#fff' }, hideChooseDestiny: true },
  });
  // `chat` is merged member by member, so those that were not stored keep their default.
  expect(restored).toEqual({
    ...initialSettings,
    lowDataMode: true,
    targetAudienceFilter: ['male'],
    chat: { ...initialSettings.chat, fontSize: 22, textColors: { dialogue: '#fff' }, hideChooseDestiny: true },
  });
});

// An array is an object to `typeof`, yet must be rejected like the plain values.
test.each([undefined, null, 'gibberish', 7, []])('invalid stored preferences (%j) restore the defaults', stored => {
  expect(mergeStoredPreferences(initialSettings, stored)).toEqual(initialSettings);
});

test('chat preferences can be changed after restoring older preferences without them', () => {
  // Simulates preferences stored without the `chat` group, which the reducer then has to update.
  const { chat: _chat, ...old } = initialSettings;
  expect(setting(mergeStoredPreferences(initialSettings, old), setFontSize(20)).chat).toEqual({
    ...initialSettings.chat,
    fontSize: 20,
  });
});
