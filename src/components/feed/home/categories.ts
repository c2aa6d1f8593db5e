import { STORYLINE_CATEGORIES, type StorylineCategory } from '@/constants/explore';
import { shuffleItems } from '../shelves/shuffle';

const CATEGORY_GROUPS: readonly (readonly StorylineCategory[])[] = [
  ['academy', 'fantasy', 'sciFi'],
  ['action', 'thriller', 'horror'],
  ['romance', 'romantasy', 'drama', 'psychological'],
  ['mystery', 'adventure', 'betrayal'],
  ['martialArts', 'cultivation', 'mecha'],
  ['comedy', 'supernatural', 'sliceOfLife'],
  ['historical', 'sports', 'academy'],
];

const DAY = 86_400_000;

export const getRandomCategories = (count = 3): StorylineCategory[] =>
  shuffleItems(STORYLINE_CATEGORIES).slice(0, count);

/** The result is the same for all users. Each group is shown once a week, in an order that changes weekly. */
export function getDailyRotatingCategories(date = Date.now()) {
  const day = Math.floor(date / DAY);
  return CATEGORY_GROUPS[weeklyGroupOrder(Math.floor(day / 7))[((day % 7) + 7) % 7]!]!;
}

function weeklyGroupOrder(week: number) {
  const order = CATEGORY_GROUPS.map((_, i) => i);
  let seed = splitmix32(week + 1);
  for (let i = order.length - 1; i > 0; i--) {
    seed = splitmix32(seed + i);
    const j = seed % (i + 1);
    [order[i], order[j]] = [order[j]!, order[i]!];
  }
  return order;
}

/** Hash that spreads consecutive numbers over 32 bits. */
function splitmix32(x: number) {
  let z = (x + 0x9e3779b9) | 0;
  z = Math.imul(z ^ (z >>> 16), 0x21f0aaad);
  z = Math.imul(z ^ (z >>> 15), 0x735a2d97);
  return (z ^ (z >>> 15)) >>> 0;
}
