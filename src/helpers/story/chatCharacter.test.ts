/*
 * Checks how a chat's characters are found and merged, which of their pictures are listed, and
 * which model draws them. One character with a visible picture, an outfit and a hidden picture
 * serves nearly all cases. Several tests differ just in whether locked counts, a default look or
 * an active look are set.
 */
import type { ChatCharacter, ChatInfo } from '@/types/chat';
import {
  chooseCharacterPictureModel,
  findCharacterPicture,
  findChatCharacter,
  findNewCharacterPicture,
  listCharacterPictures,
  mergeChatCharacter,
} from './chatCharacter';

const media = [
  { _id: 'face', url: 'face', compositionType: 'foreground' as const },
  { _id: 'coat', url: 'coat', compositionType: 'appearance' as const },
  { _id: 'scar', url: 'scar', compositionType: 'foreground' as const, hidden: true },
];
const mo: ChatCharacter = { _id: 'mo', name: 'Mo', media, cover: { _id: 'face', url: 'face' } };
/**
 * Reduces a listing to its IDs, outside the loadout unless `view` says otherwise.
 */
const ids = (character: ChatCharacter, view: Partial<Parameters<typeof listCharacterPictures>[1]> = {}) =>
  listCharacterPictures(character, { isLoadout: false, ...view }).pictures.map(({ _id }) => _id);

test('player’s persona is found by the ID of its original character', () => {
  // The persona's snapshot has an ID of its own, so a search by `copy` would not match; `nora` is
  // the original's ID.
  const chat = {
    players: [{ _userId: 'me', character: { _id: 'nora' }, characterSnapshot: { _id: 'copy' } }],
    storylineSnapshot: { characterSnapshots: [mo] },
  } as unknown as ChatInfo;
  expect(findChatCharacter(chat, 'player', 'nora')?._id).toBe('copy');
  expect(findChatCharacter(chat, 'character', 'mo')).toBe(mo);
  expect(findChatCharacter(chat, 'story', 'mo')).toBeUndefined();
  expect(findChatCharacter(null, 'character', 'mo')).toBeUndefined();
});

test('merging a chat’s copy of a character updates its texts and keeps its pictures', () => {
  const shown = { ...mo, lockedMediaCounts: { foreground: 2 }, voices: [{ _id: 'low' }] };
  // The copy's empty `media` must not replace the pictures already shown, while its new name wins.
  expect(mergeChatCharacter(shown, { _id: 'mo', name: 'Rosa', cover: mo.cover, media: [] })).toMatchObject({
    ...shown,
    name: 'Rosa',
  });
});

test('hidden pictures are listed only when the counts of locked pictures are known', () => {
  expect(ids(mo)).toEqual(['face']);
  expect(ids({ ...mo, lockedMediaCounts: { foreground: 3 } })).toEqual(['face', 'scar']);
  // The outfit count is ignored outside the loadout, so the sum is 3 and not 4.
  expect(
    listCharacterPictures({ ...mo, lockedMediaCounts: { foreground: 3, appearance: 1 } }, { isLoadout: false }).locked,
  ).toBe(3);
});

test('loadout lists the cover as the default look unless another default is set', () => {
  const bare = listCharacterPictures({ ...mo, media: [media[0]!] }, { isLoadout: true });
  // With no outfits the cover is the single entry. It is the default, yet not marked as current.
  expect(bare).toMatchObject({ hasOutfits: false, pictures: [{ _id: 'face', isDefault: true, isCurrent: false }] });
  // Without an active or default look, the last outfit is current.
  expect(listCharacterPictures(mo, { isLoadout: true }).currentId).toBe('coat');
  // An active ID is reported even though the picture is not an outfit.
  expect(listCharacterPictures(mo, { isLoadout: true, activeId: 'face' }).currentId).toBe('face');
  // Once a default look is set, the cover is no longer added.
  expect(ids({ ...mo, _defaultAppearanceMediaId: 'coat' }, { isLoadout: true })).toEqual(['coat']);
});

test('new or changed picture is found after an edit, and a missing picture is replaced by the cover', () => {
  // Same ID with a new URL, which has to count as a new picture.
  const edited = { ...mo, media: [media[0]!, { ...media[1]!, url: 'red coat' }] };
  expect(findNewCharacterPicture(mo, edited)?._id).toBe('coat');
  expect(findNewCharacterPicture(mo, mo)).toBeUndefined();
  expect(findCharacterPicture(mo, 'gone')?._id).toBe('face');
});

test('character picture uses the selected model, otherwise the one in the chat settings', () => {
  const models = ['first', 'second', 'editor'].map(_id => ({ _id, name: _id, model: _id }));
  // Recognised by its `model` value, not its ID. It stands last in the list, so it cannot win by
  // position.
  const usual = { _id: 'usual', name: 'usual', model: 'grok-imagine-image' };
  const settings = { _mediaEditModelId: 'second', _autoCreateCharacterModelId: 'editor' };
  const chosen = (
    ...[options, all = [...models, usual]]: [Parameters<typeof chooseCharacterPictureModel>[1], typeof models?]
  ) => chooseCharacterPictureModel(all, options)?._id;
  // The steps run from strongest to weakest: picked model, the setting for editing or creating,
  // the usual editor for edits, then the first in the list.
  expect(chosen({ isEdit: true, settings, pickedId: 'first' })).toBe('first');
  expect(chosen({ isEdit: true, settings })).toBe('second');
  expect(chosen({ isEdit: false, settings })).toBe('editor');
  expect(chosen({ isEdit: true })).toBe('usual');
  expect(chosen({ isEdit: false })).toBe('first');
  expect(chosen({ isEdit: true }, [])).toBeUndefined();
});
