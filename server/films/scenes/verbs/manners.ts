/*
 * Turns finer verbs into plainer deeds, with a pose, feeling, tool or helper added where the verb
 * asks for one. A row pairs a string of verbs with a reading, which gets the clause and picks its
 * deed by the object, the words after prepositions and the size or name of what is meant. Walking
 * and handiwork are handed on to go and work. The readings written out here assign nothing to the
 * roles, and a falsy answer means that the verb can't be shown this way.
 */
import type { Feeling } from '../../../../assets/src/world/feelings';
import { go } from './going';
import { work } from './others';
import { type Doing, nameOf, object, type Reading, type Row, rolesAt, weaponOf } from './told';

/** Finer words for what people do: each is one of the plainer deeds, in the way that belongs to it. */

const whom = (told: Parameters<Reading>[0]) =>
  object(told) ?? rolesAt(told, 'at', 'to', 'with', 'against', 'on', 'over');
/**
 * Takes a target after "at", "to" or "over" and no direct object, so "groans at the bill" has one
 * and a bare "groans" leaves it undefined.
 */
const feel =
  (feeling: Feeling): Reading =>
  told => ({ deed: 'feel', feel: feeling, to: rolesAt(told, 'at', 'to', 'over') });
/**
 * The feeling is spread in only when one is given, so a pose without it carries no feel key at
 * all.
 */
const pose =
  (name: string, feeling?: Feeling): Reading =>
  told => ({ deed: 'pose', pose: name, to: whom(told), ...(feeling && { feel: feeling }) });

export const manners: readonly Row[] = [
  [
    'stomp lumber saunter strut stagger waddle shuffle plod trample totter teeter meander amble wobble linger toddle parade',
    go(false),
  ],
  ['dart scramble swerve scamper scuttle hasten thunder careen zip', go(true)],
  ['scatter', told => (object(told) ? { deed: 'cast', to: rolesAt(told, 'on', 'over') } : { deed: 'leave' })],
  ['retreat withdraw', () => ({ deed: 'leave' })],
  ['surround encircle corner', told => object(told) && { deed: 'approach', pose: 'around', to: object(told) }],
  [
    'slither wriggle',
    told => {
      // What go gives may also be an array or nothing. Neither has a deed of "go", so both pass
      // through unchanged, and only a person's plain walk gets the crawl.
      const plain = go(false)(told) as Doing | undefined;
      return plain?.deed === 'go' && nameOf(told, told.by) === 'person' ? { ...plain, pose: 'crawl' } : plain;
    },
  ],
  [
    'escort lead guide accompany',
    told => {
      // The guests join the doers in one shared deed, so they set off together. With nobody to
      // lead, "leads" is a walk like any other.
      const guest = object(told);
      return guest ? [{ deed: 'go', by: [...told.by, ...guest] }] : go(false)(told);
    },
  ],
  ['lunge', told => ({ deed: 'strike', to: whom(told), tool: weaponOf(told) })],
  ['strangle choke', told => whom(told) && { deed: 'hug', pose: 'grab', to: whom(told) }],
  [
    'help',
    told => {
      // "Helps him up" needs three things: an object, the word "up", and a person. Then he is
      // approached and stands while a hand is offered. "Helps with the dishes" fails the test and
      // shows nothing.
      const weak = object(told);
      return weak && / up\b/.test(told.rest) && nameOf(told, weak) === 'person'
        ? [
            { deed: 'approach', to: weak },
            { deed: 'stand', by: weak },
            { deed: 'pose', pose: 'offer', to: weak, isMeanwhile: true } as Doing,
          ]
        : undefined;
    },
  ],
  ['tackle maul', told => ({ deed: 'fight', to: whom(told) ?? [] })],
  ['thrust pinch peck', told => whom(told) && { deed: 'strike', to: whom(told), tool: weaponOf(told) }],
  ['comfort console cling huddle snuggle', told => ({ deed: 'hug', to: whom(told) ?? told.by.slice(1) })],
  // "Two girls share an umbrella"
  [
    'share',
    told => {
      // Sharing takes two: the doers and whoever comes after "with" are counted together, and
      // fewer than two give nothing. The umbrella and the instruments are asked for by name before
      // the height is, since a violin lower than 0.4 would otherwise be eaten.
      const [what] = object(told) ?? [];
      const friend = rolesAt(told, 'with');
      const isRoof = what !== undefined && told.roles[what]!.name === 'umbrella';
      const both = [...told.by, ...(friend ?? [])];
      if (what === undefined || both.length < 2) return undefined;
      if (isRoof) return { deed: 'shelter', to: friend, what };
      // One of them plays, and the other one is as near as that.
      if (/violin|cello|guitar|piano|harp/.test(told.roles[what]!.name))
        return [
          { deed: 'perform', what, by: both.slice(0, 1) },
          { deed: 'hug', by: both.slice(1, 2), to: both.slice(0, 1), isMeanwhile: true } as Doing,
        ];
      // Both eat of it, or both have a hand on it.
      return told.roles[what]!.high < 0.4 ? { deed: 'eat', by: both, what } : undefined;
    },
  ],
  ['seize yank pluck grasp retrieve swipe', told => object(told) && { deed: 'take', what: object(told)![0] }],
  [
    'remove',
    told => {
      // What somebody wears is doffed, and what nobody wears is taken: "removes his hat" depends
      // on whether the hat's wornBy is set.
      const [what] = object(told) ?? [];
      return what === undefined ? undefined : { deed: told.roles[what]!.wornBy === undefined ? 'take' : 'doff', what };
    },
  ],
  ['unfold unroll unlatch', told => object(told) && { deed: 'open', to: object(told) }],
  ['tug strain', told => object(told) && { deed: 'push', to: object(told), way: 'back' }],
  [
    'munch chew gnaw gulp dine feast nibble slurp swallow',
    told =>
      // "A black hole swallows a planet": that goes in there, and is gone.
      object(told) && /^(?:portal|hole|whirlpool)$/.test(nameOf(told, told.by))
        ? { deed: 'enter', by: object(told)!, to: told.by }
        : { deed: 'eat', what: object(told)?.[0] ?? rolesAt(told, 'on')?.[0] },
  ],
  [
    'count scrub wipe massage shave groom weave braid carve pat tickle poke inspect operate adjust tinker harvest',
    work(),
  ],
  [
    'bury',
    told => {
      // With an object there are two deeds in turn, first the digging and then the thing sinking
      // by itself. Without one only the shovel work is left.
      const what = object(told);
      return what
        ? [
            { deed: 'work', tool: 'shovel' },
            { deed: 'sink', by: what },
          ]
        : work('shovel')(told);
    },
  ],
  ['strum', told => ({ deed: 'perform', what: object(told)?.[0], tool: 'guitar' })],
  ['whistle chant', feel('sing')],
  ['scan survey glimpse behold', told => ({ deed: 'look', to: whom(told) })],
  ['sigh groan mourn grieve sulk', feel('worry')],
  ['smirk chortle snicker', feel('grin')],
  ['snarl sneer scoff seethe', feel('anger')],
  ['recoil cringe shudder wince flinch quiver hesitate', feel('fear')],
  ['yawn', feel('tired')],
  // "Freezes a lake": that isn't done by standing still.
  ['freeze', told => (told.named.some(({ lead }) => lead === '') ? undefined : feel('surprise')(told))],
  ['cough hiccup', () => ({ deed: 'work', pose: 'eat', to: [] })],
  ['shrug gesture beckon', pose('offer')],
  ['signal hitchhike', pose('wave')],
  ['surrender', pose('up', 'fear')],
  ['flex stretch', pose('up')],
  ['beg plead curtsy squat stoop', pose('kneel')],
  ['bless heal sprinkle strew hypnotize hypnotise bewitch', told => ({ deed: 'cast', to: whom(told) })],
  ['writhe flail struggle convulse thrash', () => ({ deed: 'shake' })],
  ['practise practice', told => ({ deed: 'fight', to: [], tool: weaponOf(told) })],
];
