import { table } from '../../../kit/table';

/** Of whom a group is made, as far as one sees them. */

/** Of a crowd so many are seen. */
export const CROWD = 5;
/** Those of whom a group is made. */
export const GROUPS = table<Readonly<Record<string, readonly string[]>>>({
  family: ['a man', 'a woman', 'a little girl', 'a little boy'],
  couple: ['a woman', 'a man'],
  parent: ['a mother', 'a father'],
  lover: ['a young woman', 'a young man'],
  newlywed: ['a bride', 'a groom'],
  twin: ['a girl', 'a girl'],
  jury: ['a man', 'a woman', 'an old man', 'a young woman', 'a young man'],
  crowd: ['a man', 'a woman', 'an old man', 'a young woman', 'a boy'],
  everyone: ['a man', 'a woman', 'an old man', 'a young woman', 'a young man'],
});
/** Those whose many are called that. */
export const MEMBERS = table<Readonly<Record<string, string>>>({
  legion: 'roman soldier',
  army: 'soldier',
  troop: 'soldier',
  regiment: 'soldier',
  crew: 'worker',
  team: 'footballer',
  band: 'musician',
  orchestra: 'musician',
  choir: 'singer',
  gang: 'gangster',
  court: 'courtier',
  tribe: 'warrior',
  village: 'villager',
  hall: 'courtier',
  class: 'schoolgirl',
  caravan: 'merchant',
});
/** Several of a kind are of different ages. */
export const AGES = ['', 'young ', 'old ', '', 'young '];
/** … and whose age is told have other hair. */
export const HAIRS = [' with black hair', ' with blond hair', ' with red hair', ' with brown hair', ' with curly hair'];
export const CLASS = ['a schoolgirl', 'a schoolboy', 'a girl', 'a boy', 'a schoolgirl'];
export const ALIKE = table<Readonly<Record<string, string>>>({
  everybody: 'everyone',
  people: 'everyone',
  person: 'everyone',
  others: 'everyone',
  audience: 'crowd',
  friend: 'everyone',
  stranger: 'everyone',
  neighbour: 'everyone',
  neighbor: 'everyone',
  guest: 'everyone',
  passenger: 'everyone',
  tourist: 'everyone',
  visitor: 'everyone',
  traveller: 'everyone',
  customer: 'everyone',
  tenant: 'everyone',
  villagers: 'crowd',
});
