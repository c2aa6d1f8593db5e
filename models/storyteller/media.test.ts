/*
 * Checks which pictures accompany a reply, by calling `selectReplyPictures` with small hand-made
 * turns. The first test uses a sample story from a store that is filled once when the module
 * loads; the others build their own stories. Results are compared by URL or id, in the order
 * background, then foreground.
 */
import { openStore } from '../../server/collections';
import * as world from '../../server/seed';
import { createSampleId } from '../../world/ids';
import { selectReplyPictures } from './media';

const store = openStore(null);
world.loadSampleRecords(store);

test('a reply shows the background of its scene, or the previous background if the scene is unknown', () => {
  const storylineId = createSampleId('storyline', 'ferrywoman');
  const storyline = store.storylines.need(storylineId);
  // Builds a history of one assistant message, with `last` as its background if given, and returns
  // the URL of the first picture, which is the background.
  const placeAfter = (last: string | undefined, text: string, scene?: string) => {
    const choices = [
      { _id: 'a', mediaSnapshots: last ? [{ _id: 'b', url: last, compositionType: 'background' }] : [] },
    ];
    const messages = [{ _id: 'm', role: 'assistant' as const, choices }];
    return selectReplyPictures({ storylineId, storyline, messages }, 'Morwenna Hale', text, 5, scene)[0]!.url;
  };
  const [steps, boat, bridge] = ['', '-boat', '-bridge'].map(name => `media://scenes/ferrywoman${name}.webp`);
  expect(placeAfter(undefined, 'Hello.')).toBe(steps);
  // A known scene wins over the background that was showing before.
  expect(placeAfter(steps, 'Hello.', 'gas')).toBe(boat);
  expect(placeAfter(steps, 'Hello.', 'sunday')).toBe(bridge);
  expect(placeAfter(bridge, 'Hello.', 'auditor')).toBe(steps);
  expect(placeAfter(bridge, 'Hello.')).toBe(bridge);
  // With no scene given, words that match a picture's description also win over the previous
  // background.
  expect(placeAfter(bridge, 'The bow of the ferry turns, in the middle of the river, and it is night.')).toBe(boat);
});

test('hidden pictures are shown only when the reply mentions what is on them', () => {
  const picture = (_id: string, compositionType: 'background' | 'foreground', description: string, hidden = false) => ({
    ...{ _id, url: `media://${_id}`, compositionType, description, hidden },
  });
  // Each kind has one open picture besides the hidden ones, so the result shows whether a hidden
  // one was let through.
  const storyline = {
    _id: 's',
    media: [picture('vault', 'background', 'The vault below the sea', true), picture('quay', 'background', 'The quay')],
    characterSnapshots: [
      {
        _id: 'c',
        name: 'Ilse',
        media: [
          picture('queen', 'foreground', 'The drowned queen', true),
          picture('ilse', 'foreground', 'Ilse'),
          picture('glad', 'foreground', 'Ilse, laugh', true),
        ],
      },
    ],
  };
  const after = (text: string, replies: number) =>
    selectReplyPictures({ storylineId: 's', storyline, messages: [] }, 'Ilse', text, replies).map(({ _id }) => _id);
  // Only the quay is open, so the change of background after four replies comes back to it: 1 % 1
  // is 0.
  expect([after('', 0), after('Ilse counts the boats.', 4)]).toEqual([
    ['quay', 'ilse'],
    ['quay', 'ilse'],
  ]);
  expect(after('Below the sea there is a vault, and the drowned queen sits in it.', 1)).toEqual(['vault', 'queen']);
  expect(after('Ilse laughs.', 1)).toEqual(['quay', 'glad']);
});

test('a reply shows its last speaker in the picture that fits their mood', () => {
  // Each person has a neutral, a laughing and an angry portrait, and only the laughing one is
  // hidden.
  const person = (name: string) => ({
    _id: name,
    name,
    media: ['', ', laugh', ', anger'].map(mood => ({
      hidden: mood === ', laugh',
      _id: `${name}${mood}`,
      url: `media://${name}${mood}`,
      compositionType: 'foreground' as const,
      description: `${name}${mood}`,
    })),
  });
  const storyline = { _id: 's', media: [], characterSnapshots: [person('Ilse'), person('Bram Vale')] };
  const seen = (text: string) =>
    selectReplyPictures({ storylineId: 's', storyline, messages: [] }, 'Ilse', text, 2).map(({ _id }) => _id);
  const quarrel = 'Ilse roars. Ilse stamps, and Ilse throws a cup.\n“Out!” roars Ilse.\n';
  expect(seen(quarrel)).toEqual(['Ilse, anger']);
  // The roaring belongs to an earlier passage, so Bram Vale stays neutral.
  expect(seen(`${quarrel}“You missed,” says Bram Vale.`)).toEqual(['Bram Vale']);
  // The numbered choices at the end mustn't hide who spoke last, and the short name "Bram" must be
  // enough to find him.
  expect(seen(`${quarrel}“You missed,” says Bram, laughing.\n\n1. Throw another\n2. Leave`)).toEqual([
    'Bram Vale, laugh',
  ]);
});
