/*
 * Invents the gifts each sample story has received and counts them. Both the gift records and the
 * counts come from one map built once at load, so they agree. The numbers depend on hashes of
 * names, so a restart changes only the dates.
 */
import { creators, samplePlayers } from '../../world/creators';
import { gifts, listReceivedGifts } from '../../world/gifts';
import { createSampleId } from '../../world/ids';
import { stories } from '../../world/stories';
import type { Story } from '../../world/story';
import { listSampleCommentsOn } from '../../world/threads';
import type { SentGift } from '../feeds/types';
import { userId } from './people';
import { getPseudoRandomOfName, isoTimeHoursAgo } from './sampleValues';

function createSampleGifts({ slug, by, fame, age }: Story): SentGift[] {
  const people = [...samplePlayers, ...creators.flatMap(({ name }) => (name === by ? [] : name))].sort(
    (a, b) => getPseudoRandomOfName(`${slug}/${a}`) - getPseudoRandomOfName(`${slug}/${b}`),
  );
  // Both sources of gifts use this shape; gifts that come with a comment then override the hashed
  // anonymity and time.
  const sent = (name: string, _tipId: string, quantity: number, what: string): SentGift => ({
    _id: createSampleId('sent', `${slug}/${what}`),
    _userId: userId(name),
    _storylineId: createSampleId('storyline', slug),
    _tipId,
    quantity,
    anonymous: getPseudoRandomOfName(`${slug}/${name}/shy`) < 0.12,
    createdAt: isoTimeHoursAgo(24 * age * getPseudoRandomOfName(`${slug}/${what}/when`)),
  });
  // Array.from drops the fraction of the length: fame 80, a hash of 0.5 and price 1 give 40 / 6 =
  // 6.67, so 6 gifts.
  const quiet = gifts.flatMap(({ _id, price }) =>
    Array.from({ length: (fame * getPseudoRandomOfName(`${slug}/${_id}`)) / (2 + price * 4) }, (_, i) => {
      // The exponent favours people near the front of the shuffled list: a hash of 0.5 becomes
      // about 0.33. The hash stays below 1, so the index stays in range.
      const name = people[Math.floor(people.length * getPseudoRandomOfName(`${slug}/${_id}/${i}`) ** 1.6)]!;
      return sent(name, _id, 1, `${_id}/${i}`);
    }),
  );
  const withWords = listSampleCommentsOn(slug).flatMap(({ by: name, gifts: given = [], ago }) =>
    given.map(([key, quantity]) => ({
      ...sent(name, createSampleId('gift', key), quantity, `${name}/${key}`),
      anonymous: false,
      createdAt: isoTimeHoursAgo(ago),
    })),
  );
  return [...quiet, ...withWords];
}

const bySlug = new Map(stories.map(story => [story.slug, createSampleGifts(story)]));
export const sampleGiftRecords = [...bySlug.values()].flat();

export const countSampleGifts = (slug: string) =>
  listReceivedGifts(id =>
    bySlug.get(slug)!.reduce((sum, { _tipId, quantity }) => sum + (_tipId === id ? quantity : 0), 0),
  );
