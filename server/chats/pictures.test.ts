import type { MessageChoice } from '@/types/message';
import { planPicture } from './pictures';
import type { Branch } from './records';
import { alsoIn } from './shown';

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
const choice = {
  content: 'Finn opens a red umbrella. An old man waits in the rain, like a cat.\n\n1. Ask for Morwenna.',
} as MessageChoice;

test('a reply is drawn with whoever and whatever is there, and not with what may come next', () => {
  const { order, picture, beside } = planPicture(branch, choice, {});
  expect(order).toMatchObject({ isTold: true, references: ['river', 'finn'] });
  expect(beside && alsoIn(...beside.about)).toBe('Also an old man. Also a red umbrella. rain');
  // Drawn anew by the same words, it is the same scene.
  expect(planPicture(branch, choice, { prompt: picture.imagePrompt }).order).toEqual(order);
});

test('words that are asked for are drawn, and not the scene', () => {
  const { order } = planPicture(branch, choice, { prompt: 'Morwenna with a cake' });
  expect(order).toMatchObject({ prompt: 'Morwenna with a cake', references: ['river', 'morwenna'] });
  expect(order).not.toHaveProperty('isTold');
});
