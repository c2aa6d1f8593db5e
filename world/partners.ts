/*
 * Provides sample offers and surveys for earning credits. Both lists are built once, when the
 * module loads, by small helpers that turn a short key into an id and copy the remaining fields as
 * they are. The key itself is not kept, so changing it changes what the id is made from.
 */
import type { Offer, Survey } from '@/types/earn';
import { createMediaRef } from '../kit/mediaRef';
import { createSampleId } from './ids';

/**
 * The picture is named apart from the key, as `lantern-match` uses `gifts/lantern.webp`. The type
 * of `about` leaves out the id, the image and the link, so an entry cannot replace the first two
 * through the spread, and no link is set. Where an offer has both a reward and goals, the goals
 * that are not optional add up to the reward: 50 + 250 + 1500 = 1800 for `lantern-match`, without
 * the optional 300.
 */
const offer = (key: string, picture: string, about: Omit<Offer, 'offerID' | 'image' | 'link'>): Offer => ({
  offerID: createSampleId('offer', key),
  image: createMediaRef(`gifts/${picture}.webp`),
  ...about,
});

/**
 * Offers that name this constant directly share one array, so changing it in place would change
 * them all; those that add desktop systems spread it into a new one.
 */
const phones: Offer['devices'] = ['android', 'iphone', 'ipad'];

/** Rewards are in credits as the user sees them. */
export const offers: Offer[] = [
  offer('lantern-match', 'lantern', {
    name: 'Lantern Match',
    description: 'Light three lanterns of a colour and wake the harbour.',
    devices: phones,
    reward: 1800,
    conversionRate: 0.34,
    disclaimer: 'New players only. Reach the last level within 21 days.',
    goals: [
      { description: 'Install the game and finish the first level', currencyReward: 50 },
      { description: 'Reach level 25', currencyReward: 250 },
      { description: 'Reach level 80', currencyReward: 1500 },
      { description: 'Buy any lantern oil', currencyReward: 300, isOptional: true },
    ],
  }),
  offer('dragon-nursery', 'egg', {
    name: 'Dragon Nursery',
    description: 'Hatch an egg, and find out what it eats.',
    devices: ['android'],
    reward: 640,
    conversionRate: 0.52,
    goals: [
      { description: 'Hatch your first egg', currencyReward: 40 },
      { description: 'Teach a dragon to land', currencyReward: 600 },
    ],
  }),
  offer('sleep', 'moon', {
    name: 'Pocket Moon: Sleep Sounds',
    description: 'Seven evenings with the sea, the rain or the last train home.',
    devices: phones,
    reward: 300,
    conversionRate: 0.61,
    events: ['Open the application', 'Create a free account', 'Listen on seven evenings'],
  }),
  offer('escape', 'key', {
    name: 'Spare Key: Escape Rooms',
    description: 'Forty rooms, and one key that fits none of them.',
    devices: ['windows', 'macos'],
    reward: 950,
    conversionRate: 0.28,
    goals: [
      { description: 'Leave the first room', currencyReward: 100 },
      { description: 'Leave room ten', currencyReward: 850 },
    ],
  }),
  offer('writing', 'quill', {
    name: 'Good Quill',
    description: 'A quiet place to write in. Try it with a letter to somebody.',
    devices: [...phones, 'windows', 'macos'],
    reward: 120,
    conversionRate: 0.74,
    events: ['Write and keep a page'],
  }),
  offer('solitaire', 'crown', {
    name: 'Borrowed Crown Solitaire',
    description: 'The cards are fair. The queen is not.',
    devices: ['iphone', 'ipad'],
    reward: 85,
    conversionRate: 0.81,
    goals: [{ description: 'Win three games', currencyReward: 85 }],
  }),
  offer('tea', 'tea', {
    name: 'Kettle & Leaf',
    description: 'A part of your first order comes back to you.',
    devices: [...phones, 'windows', 'macos'],
    conversionRate: 0.12,
    disclaimer: 'Counts once the parcel can no longer be returned.',
    goals: [
      { description: 'Order for 15 dollars or more', currencyReward: 400 },
      { description: 'Order for 60 dollars or more', currencyReward: 2100, isOptional: true },
    ],
  }),
];

/**
 * Leaves `href` out of the accepted fields, so these surveys have no address to open.
 */
const survey = (key: string, about: Omit<Survey, 'id' | 'href'>): Survey => ({
  id: createSampleId('survey', key),
  ...about,
});

/**
 * `conversionRate` is written here on a scale up to 100, such as 71, while the offers above use
 * fractions such as 0.34. Ratings and the rate can be absent, as in `shoes` and `anything`.
 */
export const surveys: Survey[] = [
  survey('trains', { mana: 45, minutes: 9, top: true, ratingAvg: 4.4, ratingCount: 212, conversionRate: 71 }),
  survey('breakfast', { mana: 12, minutes: 3, ratingAvg: 4, ratingCount: 38, conversionRate: 83.5 }),
  survey('games', { mana: 96, minutes: 20, top: true, ratingAvg: 3.6, ratingCount: 540, conversionRate: 44 }),
  survey('faces', { mana: 80, minutes: 14, webcam: true, ratingAvg: 3.1, ratingCount: 17, conversionRate: 29 }),
  survey('shoes', { mana: 24, minutes: 6, conversionRate: 62 }),
  survey('anything', { mana: 8, minutes: 0, ratingAvg: 2.8, ratingCount: 9 }),
];
