import { creators, readers } from '../../world/creators';
import { countGifts, gifts } from '../../world/gifts';
import { idOf } from '../../world/ids';
import { stories } from '../../world/stories';
import type { Story } from '../../world/story';
import { talkOf } from '../../world/threads';
import type { SentGift } from '../feeds/types';
import { hoursAgo, shareOf } from './chance';
import { userId } from './people';

/** Sample gifts to a story: cheap ones are frequent, expensive ones rare, and a few users send most of them. */
function giftsTo({ slug, by, fame, age }: Story): SentGift[] {
  const people = [...readers, ...creators.flatMap(({ name }) => (name === by ? [] : name))].sort(
    (a, b) => shareOf(`${slug}/${a}`) - shareOf(`${slug}/${b}`),
  );
  const sent = (name: string, _tipId: string, quantity: number, what: string): SentGift => ({
    _id: idOf('sent', `${slug}/${what}`),
    _userId: userId(name),
    _storylineId: idOf('storyline', slug),
    _tipId,
    quantity,
    anonymous: shareOf(`${slug}/${name}/shy`) < 0.12,
    createdAt: hoursAgo(24 * age * shareOf(`${slug}/${what}/when`)),
  });
  const quiet = gifts.flatMap(({ _id, price }) =>
    Array.from({ length: (fame * shareOf(`${slug}/${_id}`)) / (2 + price * 4) }, (_, i) => {
      const name = people[Math.floor(people.length * shareOf(`${slug}/${_id}/${i}`) ** 1.6)]!;
      return sent(name, _id, 1, `${_id}/${i}`);
    }),
  );
  const withWords = talkOf(slug).flatMap(({ by: name, gifts: given = [], ago }) =>
    given.map(([key, quantity]) => ({
      ...sent(name, idOf('gift', key), quantity, `${name}/${key}`),
      anonymous: false,
      createdAt: hoursAgo(ago),
    })),
  );
  return [...quiet, ...withWords];
}

const bySlug = new Map(stories.map(story => [story.slug, giftsTo(story)]));
export const giftRecords = [...bySlug.values()].flat();

/** Number of gifts by kind. */
export const giftsReceivedBy = (slug: string) =>
  countGifts(id => bySlug.get(slug)!.reduce((sum, { _tipId, quantity }) => sum + (_tipId === id ? quantity : 0), 0));
