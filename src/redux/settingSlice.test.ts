/*
 * Runs the real setting reducer on short series of actions and compares the resulting state,
 * without a store. The series start from the defaults, and show how entries are kept unique,
 * removed and reset.
 */
import setting, * as actions from './settingSlice';

type Action = Parameters<typeof setting>[1];
/**
 * The unknown action makes the reducer return its initial state, and the steps are then applied
 * from left to right; with no steps the result is the defaults.
 */
const after = (...steps: Action[]) => steps.reduce(setting, setting(undefined, { type: 'start' }));

test('hidden storylines are listed once with title and cover, and can be shown again', () => {
  const { addHiddenStoryline, removeHiddenStoryline } = actions;
  const hidden = after(
    addHiddenStoryline('a'),
    addHiddenStoryline({ _id: 'b', title: 'B' }),
    addHiddenStoryline({ _id: 'a', title: 'A', coverUrl: 'a.png' }),
    addHiddenStoryline({ _id: '' }),
  );
  // The second 'a' adds no id but fills in the title and cover, and the empty id is ignored.
  expect(hidden.hiddenStorylineIds).toEqual(['a', 'b']);
  expect(hidden.hiddenStorylineSnapshots).toEqual({
    a: { _id: 'a', title: 'A', coverUrl: 'a.png' },
    b: { _id: 'b', title: 'B', coverUrl: '' },
  });
  expect(setting(hidden, removeHiddenStoryline('a'))).toMatchObject({ hiddenStorylineIds: ['b'] });
  expect(setting(hidden, actions.clearAllHidden()).hiddenStorylineSnapshots).toEqual({});
});

test('audience filter is null by default, and empty after its last entry is removed', () => {
  const { setGenderPreference, toggleTargetAudienceFilter: toggle } = actions;
  const filters = [
    after(),
    after(toggle('male')),
    after(toggle('male'), toggle('all')),
    after(toggle('male'), toggle('male')),
    after(toggle('male'), setGenderPreference('female')),
    after(setGenderPreference(null)),
  ].map(({ targetAudienceFilter }) => targetAudienceFilter);
  // Null appears just in the first result: removing the last entry or choosing no gender leaves an
  // empty list.
  expect(filters).toEqual([null, ['male'], ['male', 'all'], [], ['female'], []]);
});

test('chat text colours and disabled automatic modes can be reset one by one', () => {
  const { setAutoGenModeDisabled, setChatTextColor } = actions;
  const { chat } = after(
    setChatTextColor({ key: 'dialogue', color: '#fff' }),
    setChatTextColor({ key: 'thought', color: '#aaa' }),
    setChatTextColor({ key: 'thought', color: '' }),
    setAutoGenModeDisabled({ mode: 'music', disabled: true }),
    setAutoGenModeDisabled({ mode: 'manga', disabled: true }),
    setAutoGenModeDisabled({ mode: 'music', disabled: false }),
  );
  expect(chat).toMatchObject({ textColors: { dialogue: '#fff' }, disabledAutoGenModes: ['manga'] });
});
