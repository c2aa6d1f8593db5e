/*
 * Checks how a picture is planned from a reply and how appearance, place and time are taken from
 * text, all without a server. The two planning tests share one branch with a background and two
 * characters with covers.
 */
import type { MessageChoice } from '@/types/message';
import { appearanceOfCharacter } from '../../models/passages/cast';
import { describeOtherVisibleDetails, describePlaceAndTimeOfReply } from '../../models/passages/visibleDetails';
import { planReplyPicture } from './pictures';
import type { Branch } from './types';

/**
 * The address doubles as the id, so the expected `references` can be read as plain words.
 */
const picture = (url: string) => ({ _id: url, url, type: 'image', compositionType: 'background' });
const branch = {
  play: {
    settings: {},
    storylineSnapshot: {
      media: [picture('river')],
      characterSnapshots: [
        { _id: 'f', name: 'Finn', cover: picture('finn') },
        { _id: 'm', name: 'Morwenna', cover: picture('morwenna') },
      ],
    },
  },
} as unknown as Branch;
/**
 * Morwenna has a cover but is named only in the numbered option, so her cover must not be used for
 * the scene.
 */
const choice = {
  content: 'Finn opens a red umbrella. An old man waits in the rain, like a cat.\n\n1. Ask for Morwenna.',
} as MessageChoice;

test('the picture of a reply shows people and things from its text, not from the suggested options', () => {
  const { order, picture, beside } = planReplyPicture(branch, choice, {});
  expect(order).toMatchObject({ isTold: true, references: ['river', 'finn'] });
  expect(beside && describeOtherVisibleDetails(...beside.about)).toBe('Also an old man. Also a red umbrella. rain');
  // Sending the default prompt back must count as asking for the scene again, not as a prompt of
  // the user's own.
  expect(planReplyPicture(branch, choice, { prompt: picture.imagePrompt }).order).toEqual(order);
});

test('a picture with its own prompt shows what the prompt describes, not the scene of the reply', () => {
  const { order } = planReplyPicture(branch, choice, { prompt: 'Morwenna with a cake' });
  expect(order).toMatchObject({ prompt: 'Morwenna with a cake', references: ['river', 'morwenna'] });
  expect(order).not.toHaveProperty('isTold');
});

test('a picture uses only the beginning of a very long character description', () => {
  // 28 characters repeated 4000 times make 112,000, far above the 10,000 checked below.
  const description = 'She runs, jumps and kisses. '.repeat(4000);
  const about = appearanceOfCharacter({ _id: 'v', name: 'Vera', description });
  expect(about).toMatch(/^Vera\. She runs/);
  expect(about.length).toBeLessThan(10_000);
});

test.each([
  ['the reply itself', 'You sit down in the kitchen at dawn.', 'kitchen. dawn'],
  ['the newest earlier reply that names them', '“Good evening,” says the bottle. Tilda laughs.', 'office. night'],
  ['the reply for the time, an earlier reply for the place', 'The sunlight falls on the bottle.', 'office. day'],
])('the place and time of a reply are taken from: %s', (_, reply, setting) => {
  // The newest reply comes first. The beach is named only in speech and doesn't count, and the
  // office is found before the older mountains.
  const before = [
    'She puts the cork back. “I once lived on a beach.”',
    'The bell over the door of the Lost Voice Office rings at ten past midnight.',
    'Lost voices are handed in on the mountains, in the morning.',
  ];
  expect(describePlaceAndTimeOfReply(reply, before)).toBe(setting);
});
