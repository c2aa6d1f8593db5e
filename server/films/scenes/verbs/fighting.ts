/*
 * Turns what is told with a verb of fighting, shooting, scaring, breaking or pushing into the
 * doings that a scene plays. A row goes from narrow cases to broad ones and the first return wins,
 * so moving a test up or down changes what later ones get to see. A list of doings is in order: a
 * blow comes before the fall. Some cases also change the shared roles, hiding a thing or moving it
 * to another owner, and do so only once they are sure to answer. Undefined says that the row has
 * nothing to show for these words.
 */
import { isAlive } from '../../doers';
import { BRITTLE } from '../deeds/grasp';
import { isWorn } from '../looks';
import { canFly } from '../world';
import { go } from './going';
import { fetchedFrom } from './origins';
import { rest } from './others';
import {
  at,
  type Doing,
  isAlone,
  landAt,
  nameOf,
  object,
  type Row,
  rolesAt,
  SKY,
  type Told,
  VEHICLE,
  WATER,
  weaponOf,
} from './told';

/** Verbs for blows, shots and spells, and for what breaks. */

export const isSomebody = (told: Told, ids: readonly number[]) => isAlive(nameOf(told, ids));
/** "A fireball": nobody has it in their hand before. */
export function boltIn(told: Told): Doing | undefined {
  // "Fireball", "fire ball" and "lightning bolt" all match, and the first word becomes the pose:
  // "shoots a fireball at a troll" gives "fire". Without a match the empty list leaves the kind
  // undefined.
  const [, kind] =
    /\b(fire|ice|energy|light(?:ning)?|snow|frost|plasma|magic) ?(?:balls?|bolts?)\b/.exec(told.rest) ?? [];
  // A snowball is no spell, so it is left to the cases that come after this one.
  if (!kind || kind === 'snow') return undefined;
  for (const id of object(told) ?? []) told.roles[id]!.isHidden = true;
  return { deed: 'cast', pose: kind, to: rolesAt(told, 'at', 'into', 'towards', 'against', 'on', 'to') };
}

/** "Fires its cannons at a castle": these are on board. */
function cannonade(told: Told): Doing | undefined {
  const what = object(told);
  // Only an object that is a cannon counts as guns. Without one, the doer has to be a vehicle, or
  // this is no cannonade.
  const guns = nameOf(told, what) === 'cannon' ? what! : [];
  if (!guns.length && !VEHICLE.test(nameOf(told, told.by))) return undefined;
  for (const id of guns) told.roles[id]!.isHidden = true;
  // A target with a little word before it comes first. If there is none, cannons that were named
  // must not become their own target, so the list is empty. A vehicle that simply shoots something
  // has that as its target.
  const to = rolesAt(told, 'at', 'against', 'on', 'into', 'towards') ?? (guns.length ? [] : what);
  return { deed: 'cast', pose: 'cannon', to };
}

/** "Shoots the hat off the other": off their head. */
function hatOff(told: Told): Doing | undefined {
  // Compared with undefined further down, and not just tested for truth, because 0 is a good id.
  // This is tried before the other ways to shoot, as the hat is the target here and not its owner.
  const [hat, owner] = [object(told)?.[0], rolesAt(told, 'off', 'off from')?.[0]];
  if (
    hat === undefined ||
    owner === undefined ||
    told.roles[owner]!.name !== 'person' ||
    !isWorn(told.roles[hat]!.noun)
  )
    return undefined;
  // The hat goes onto the owner's head before the shot. What held or carried it until then is
  // cleared, or it would belong in two places.
  Object.assign(told.roles[hat]!, { wornBy: owner, heldBy: undefined, on: undefined });
  return { deed: 'shoot', to: [hat], tool: weaponOf(told) ?? 'gun' };
}

/** "Shoots a gun": with it, and not at it. */
const FIREARM = /^(?:gun|rifle|bow|bowandarrow)$/;

/**
 * Each row has its verbs in one string with spaces between them, and many ask for the verb again
 * inside. A verb that moves to another row loses its own cases.
 */
export const fighting: readonly Row[] = [
  // "Five knights battle five others"
  [
    'battle',
    told => {
      const foes = object(told) ?? rolesAt(told, 'with', 'against') ?? [];
      // It takes at least four on both sides. Five against five become ten roles of a crowd, while
      // three against five still fight one by one.
      if (told.by.length < 4 || foes.length < 4) return { deed: 'fight', to: foes, tool: weaponOf(told) };
      for (const id of [...told.by, ...foes]) told.roles[id]!.isCrowd = true;
      return { deed: 'battle', to: foes };
    },
  ],
  [
    'strike hit punch slap kick stab slash swat headbutt butt ram',
    told => {
      // "Punches at the wall" and "kicks in a door" have no plain object, so what follows the
      // little word is taken.
      const what = object(told) ?? rolesAt(told, 'at', 'into', 'on', 'down', 'in', 'open');
      // A ball that is kicked gets a goal instead of a blow: "kicks a ball into a net" has the
      // ball as what, and the net as to.
      if (told.verb === 'kick' && /ball$|^(?:tincan|stone|shoe|pumpkin)$/.test(nameOf(told, what)))
        return { deed: 'kick', what: what![0]!, to: rolesAt(told, 'at', 'into', 'to', 'through', 'against', 'over') };
      // A meteor hits a village.
      if (!what && told.named.some(({ meant }) => meant.land) && nameOf(told, told.by) !== 'person')
        return { deed: 'crash' };
      // Lightning is nature and has no body to strike with, so whoever is hit is both the doer and
      // the target.
      if (told.nature === 'lightning') return { deed: 'struck', by: what ?? [], to: what ?? [] };
      // "Kicks the tire": that of a car.
      const whole = told.named.find(({ lead, meant }) => lead === '' && meant.part && meant.roles.length)?.meant.roles;
      // The blow goes to the whole that the part belongs to, unless that is the doer: nobody
      // strikes themselves by using their own foot.
      if (!what && whole && !whole.some(id => told.by.includes(id))) return { deed: 'strike', to: whole };
      if (!what) return undefined;
      // From here on there is something to hit. A vehicle has no fists, so it crashes into that.
      if (VEHICLE.test(nameOf(told, told.by))) return { deed: 'crash', to: what };
      // "Bangs his hammer": with it.
      const isOwn = told.named.some(
        ({ meant, article }) => meant.roles === what && /^(?:his|her|their)$/.test(article),
      );
      // Only a lifeless thing lower than 0.5 is wielded. Something of one's own that is taller, or
      // alive, is hit like anything else.
      if (isOwn && !isSomebody(told, what) && told.roles[what[0]!]!.high < 0.5)
        return { deed: 'wield', what: what[0]!, ...(told.verb === 'slash' && { pose: 'drill' }) };
      // A window breaks at any blow, but a door, gate or wall only with one of these words: "kicks
      // the door down" breaks it, and "kicks the door" goes on to the cases below.
      const isOpened = /\b(?:open|down|in|through)\b/.test(told.rest);
      if (/^(?:door|gate|window|wall)$/.test(nameOf(told, what)) && (isOpened || nameOf(told, what) === 'window'))
        return { deed: 'break', to: what };
      const blow: Doing = { deed: 'strike', to: what };
      // Other blows ignore a weapon. It may be undefined here, and stabbing somebody then falls
      // back on a knife.
      if (/^(?:stab|slash|strike)$/.test(told.verb)) blow.tool = weaponOf(told);
      if (/^(?:slap|kick)$/.test(told.verb)) blow.pose = told.verb;
      // Nobody is stabbed and stands there.
      if (told.verb === 'stab' && isSomebody(told, what))
        return [
          { ...blow, tool: blow.tool ?? 'knife' },
          { deed: 'fall', by: what, way: 'down', feel: 'asleep' },
        ];
      // Small things tip over instead of taking the blow: one of 0.3 does, and so does one of
      // exactly 0.45.
      return told.roles[what[0]!]!.name === 'person' || told.roles[what[0]!]!.high > 0.45
        ? blow
        : { deed: 'tip', to: what };
    },
  ],
  [
    'kill slay murder defeat behead execute',
    told => {
      const foe = object(told) ?? rolesAt(told, 'at', 'to');
      // Only the living can be killed. "Kills time" gives nothing here.
      return foe && isAlive(nameOf(told, foe))
        ? [
            { deed: 'strike', to: foe, tool: weaponOf(told) },
            { deed: 'fall', by: foe, way: 'down', feel: 'asleep' },
          ]
        : undefined;
    },
  ],
  [
    'bite',
    told => {
      const what = object(told) ?? rolesAt(told, 'into', 'in');
      if (what && !isSomebody(told, what) && /\bapart\b/.test(told.rest)) return { deed: 'break', to: what };
      // Whatever isn't alive is food, unless it was bitten apart just above. Somebody alive is
      // never eaten, but held close as in a hug.
      if (what && !isSomebody(told, what)) return { deed: 'eat', what: what[0] };
      return what && { deed: 'hug', to: what, way: 'into' };
    },
  ],
  [
    'fight clash duel spar wrestle attack box',
    told => {
      // "Fights with a sword" would make the sword a foe, so tools are taken out, which may leave
      // nobody. The weapon is looked up on its own below.
      const to = (object(told) ?? rolesAt(told, 'with', 'against', 'off') ?? []).filter(id => !told.roles[id]!.isTool);
      // "Over a teddy bear": both have it in their hands.
      const [prize] = rolesAt(told, 'over', 'for', 'about') ?? [];
      // A tug needs exactly two, on whichever side they are told: "two boys fight over a kite"
      // counts 2 and 0, "a boy fights a girl over a kite" 1 and 1. The prize has to be lower than
      // 0.6.
      if (prize !== undefined && told.roles[prize]!.high < 0.6 && told.by.length + to.length === 2) {
        // The prize is between both of them, so it may be no one's tool, in no one's hand and on
        // nothing.
        Object.assign(told.roles[prize]!, { isTool: undefined, heldBy: undefined, on: undefined });
        return { deed: 'tug', to, what: prize };
      }
      const isPlace = told.named.some(({ lead, meant }) => lead === '' && meant.land) && !to.length;
      // Those who attack a castle run towards it, and don't fight each other.
      if (told.verb === 'attack' && isPlace) return { deed: 'go', isFast: true };
      // Wrestling and boxing are done with bare hands, even if a weapon is told.
      return { deed: 'fight', to, ...(!/^(?:wrestle|box)$/.test(told.verb) && { tool: weaponOf(told) }) };
    },
  ],
  [
    'shoot fire aim',
    told =>
      hatOff(told) ??
      boltIn(told) ??
      cannonade(told) ??
      (/\b(?:lightning|magic|spells?)\b/.test(told.rest)
        ? { deed: 'cast', to: rolesAt(told, 'at', 'into', 'towards') }
        : {
            deed: 'shoot',
            // "Shoots an arrow at a wolf": at the wolf.
            to: [object(told), rolesAt(told, 'at', 'into')]
              .map(ids => (ids ?? []).filter(id => !told.roles[id]!.isTool && !FIREARM.test(told.roles[id]!.name)))
              .find(ids => ids.length),
            ...(SKY.test(landAt(told, 'into', 'at', 'in', 'up into', 'towards') ?? '') && { way: 'up' as const }),
            ...(/\b(?:burning|flaming|fiery|fire) arrows?\b/.test(told.rest) && { pose: 'fire' }),
            tool: /\barrows?\b|\bbow\b/.test(told.rest) ? 'bowandarrow' : weaponOf(told)?.replace('sword', 'gun'),
          }),
  ],
  [
    'breathe spit spew burp belch sneeze vomit',
    told =>
      /\b(?:fire|flames?)\b/.test(told.rest)
        ? /(?:roofs?|rooftops?|village|town|city|castle|forest|field|ship)s?$/.test(
            landAt(told, 'on', 'at', 'onto', 'over') ?? '',
          )
          ? [{ deed: 'blaze', to: [] }, { deed: 'burn', by: [], way: 'ground', isMeanwhile: true } as Doing]
          : { deed: 'blaze', to: rolesAt(told, 'at', 'on', 'onto', 'over') }
        : /\b(?:smoke|steam)\b/.test(told.rest)
          ? { deed: 'fume', by: told.by }
          : told.verb === 'breathe'
            ? rest(told)
            : nameOf(told, told.by) === 'person' && /^(?:spit|spew)$/.test(told.verb)
              ? { deed: 'blow', tool: 'spit' }
              : nameOf(told, told.by) === 'person' && /^(?:burp|belch)$/.test(told.verb)
                ? { deed: 'feel', feel: 'surprise' }
                : { deed: 'howl' },
  ],
  [
    'scare frighten startle surprise',
    told => {
      const whom = object(told);
      // "Scares the crows away": they are gone then.
      if (whom && /\b(?:away|off)\b/.test(told.rest))
        return [
          { deed: 'approach', to: whom },
          { deed: 'howl', to: whom },
          { deed: whom.every(id => canFly(told.roles[id]!)) ? 'soar' : 'leave', by: whom, isFast: true },
        ];
      // Without "away" or "off" they stay where they are, and show their fear of whoever scared
      // them. If nobody is scared, there is nothing to show.
      return (
        whom && [
          { deed: 'approach', to: whom },
          { deed: 'howl', to: whom },
          { deed: 'feel', by: whom, feel: 'fear', to: told.by, isMeanwhile: true } as Doing,
        ]
      );
    },
  ],
  ['conjure summon enchant curse', told => ({ deed: 'cast', to: object(told) ?? rolesAt(told, 'on', 'at') })],
  [
    'tear rip shred',
    told => {
      const what = object(told) ?? rolesAt(told, 'up', 'apart');
      // "It rips": in the hands of those who had it.
      if (!what && told.by.length && (!isSomebody(told, told.by) || nameOf(told, told.by) === 'teddybear')) {
        // Everybody who can be seen counts, not just those in this clause. The first two tear what
        // is lower than 0.5. If it is larger, or nobody is there, it breaks on its own.
        const hands = told.roles.flatMap(({ name, isHidden }, id) => (name === 'person' && !isHidden ? id : []));
        return told.roles[told.by[0]!]!.high < 0.5 && hands.length
          ? { deed: 'tear', by: hands.slice(0, 2), what: told.by[0] }
          : { deed: 'break', by: [], to: told.by };
      }
      // The same limit holds for what somebody tears: paper of 0.2 is torn, and a thing of 0.5 or
      // more breaks.
      return what && told.roles[what[0]!]!.high < 0.5
        ? { deed: 'tear', what: what[0] }
        : what && { deed: 'break', to: what };
    },
  ],
  [
    'break snap shatter crack smash destroy crush',
    told => {
      // "The car breaks down": it stops, and smokes.
      if (told.verb === 'break' && isAlone(told, 'down') && VEHICLE.test(nameOf(told, told.by)))
        return [{ deed: 'arrive', pose: 'stop' }, { deed: 'fume' }];
      // "Breaks into a bank" is a way to get there. This has to come before the next case, which
      // would have the burglar in tears.
      if (!object(told) && landAt(told, 'into', 'in') && isSomebody(told, told.by)) return { deed: 'arrive' };
      // Whoever breaks out or breaks free stays whole.
      const isOut = at(told, 'out of', 'out', 'free') !== undefined;
      // A living doer without an object doesn't break. With a word such as "out" or "through" they
      // go, and "she breaks down" ends in crying.
      if (!object(told) && told.by.length && (isOut || isSomebody(told, told.by)))
        return at(told, 'out of', 'out', 'from', 'through', 'away') ? go(true)(told) : { deed: 'feel', feel: 'crying' };
      const way = rolesAt(told, 'down', 'through', 'in', 'open');
      // Living doers without an object have left above. The door breaks before anybody goes
      // through it, or they would walk through a whole one.
      if (way && /^(?:door|window|wall)$/.test(nameOf(told, way)) && told.by.length)
        return [
          { deed: 'break', by: [], to: way },
          { deed: 'exit', to: way, isFast: true },
        ];
      const what = object(told);
      // "A storm destroys the town": nobody sees that here.
      if (!what && landAt(told, '')) return undefined;
      // "The vase shatters": the one told as the doer is what breaks, and nobody does it.
      if (!what) return { deed: 'break', by: [], to: told.by };
      // Nobody falls to pieces.
      if (isSomebody(told, what))
        return told.verb === 'break'
          ? undefined
          : [
              { deed: 'strike', to: what, tool: weaponOf(told) },
              { deed: 'fall', by: what, way: 'down', feel: 'asleep' },
            ];
      // Whoever breaks a bottle has it in their hand, unless they have something else there.
      const isThrown =
        BRITTLE.test(nameOf(told, what)) && told.roles[what[0]!]!.high < 0.5 && nameOf(told, told.by) === 'person';
      const goal = rolesAt(told, 'on', 'against', 'over');
      // "Smashes a bottle against a wall" throws it there, and "breaks a bottle" just drops it.
      // Something told with "with" is the tool, so the bottle is then broken where it is. So are a
      // window, a mirror and a crystalball, which are brittle but not thrown.
      if (isThrown && !rolesAt(told, 'with') && !/^(?:window|mirror|crystalball)$/.test(nameOf(told, what)))
        return goal ? { deed: 'throw', what: what[0]!, to: goal, isAimed: true } : { deed: 'drop', what: what[0]! };
      return { deed: 'break', to: what };
    },
  ],
  [
    'knock tip spill upset push shove nudge heave pour dump',
    told => {
      // "A teapot pours tea into a cup"
      const cup = told.verb === 'pour' && !isAlive(nameOf(told, told.by)) ? rolesAt(told, 'into', 'in') : undefined;
      if (cup && told.by.length) {
        // The tea is shown by the pouring, so it must not stand there as a thing of its own.
        for (const id of object(told) ?? []) told.roles[id]!.isHidden = true;
        return { deed: 'pour', to: cup };
      }
      // Only for pouring verbs with a doer. If that is no person, the thing goes on to the cases
      // for pushing and tipping.
      const drink = told.by.length && /^(?:spill|pour|dump)$/.test(told.verb) ? object(told) : undefined;
      if (drink && nameOf(told, told.by) === 'person')
        return {
          deed: 'pour',
          what: drink[0],
          to:
            rolesAt(told, 'on', 'over', 'into', 'onto', 'in', 'for') ??
            // "On the other's head"
            told.named.find(({ lead, meant }) => /^(?:on|over|onto|in|into)$/.test(lead) && meant.part)?.meant.roles,
        };
      const what = object(told) ?? rolesAt(told, 'over', 'off', 'down', 'out');
      if (what && told.verb === 'knock' && isSomebody(told, what) && /\b(?:out|down|over)\b/.test(told.rest))
        return [
          { deed: 'strike', to: what },
          { deed: 'fall', by: what, way: 'down', feel: 'asleep' },
        ];
      // "Knocks on a door" has nothing to knock over, so it is work at the door. The other verbs
      // need something to move.
      if (!what) return told.verb === 'knock' ? { deed: 'work', to: rolesAt(told, 'on', 'at') } : undefined;
      // The first of them stands for all where size is asked.
      const role = told.roles[what[0]!]!;
      // "Pushes the ring back": over the table on which it lies.
      const table = told.roles.findLastIndex(({ name }) => /^(?:table|desk|counter)$/.test(name));
      // The last table counts if there are several. Without one the index is -1, and the thing is
      // pushed or tipped like any other.
      if (/\b(?:back|across|over to)\b/.test(told.rest) && role.high < 0.4 && !isSomebody(told, what) && table >= 0)
        return { deed: 'slide', what: what[0]!, to: [table], way: 'back' };
      // "Pushes a wheelchair down a corridor": along with it.
      const isAlong =
        /\b(?:down|along|through|across|up) (?:an?|the) (?:[\w-]{1,16} ){0,2}(?:corridor|hallway|hall|street|road|path|aisle|alley|hill|snow|park|city|forest|desert|beach)\b/;
      // A cliff or stairs are not in this list, as people go down those by falling, which is
      // tested next.
      if (/^(?:push|shove|heave)$/.test(told.verb) && isAlong.test(told.rest)) return { deed: 'push', to: what };
      // "Off the balcony": and down they go.
      const edge = landAt(told, 'off', 'over', 'into', 'down', 'from', 'in') ?? '';
      const isWater = WATER.test(edge);
      // The edge may be land, such as a cliff, or a role of its own, such as a tower. Both are
      // asked for, because each has its own case below.
      const high = nameOf(told, rolesAt(told, 'off', 'from', 'off from') ?? []);
      if (isSomebody(told, what) && /^(?:castletower|tower|lighthouse|wall|castle|house|skyscraper)$/.test(high))
        return [
          { deed: 'strike', pose: 'push', to: what },
          { deed: 'fall', by: what, way: 'off' },
        ];
      // Somebody falls from an edge at any of its little words, but a thing needs "off" or "into":
      // "pushes a rock off a cliff" is work at the rock, and then its fall. Into a river the way
      // is "water", from a cliff it is "off".
      if (
        (isSomebody(told, what) || /\boff\b|\binto\b/.test(told.rest)) &&
        (isWater || /^(?:balcony|cliff|roof|rooftop|bridge|ledge|stairs|shipdeck)$/.test(edge))
      )
        return [
          isSomebody(told, what) ? { deed: 'strike', pose: 'push', to: what } : { deed: 'work', to: what },
          { deed: 'fall', by: what, way: isWater ? 'water' : 'off' },
        ];
      // Into an oven, a car or a hole.
      const box = rolesAt(told, 'into');
      // Small things are put into such a vessel without a push. This comes before the last case,
      // which would only tip them over.
      if (
        box &&
        !isSomebody(told, what) &&
        role.high < 0.5 &&
        /^(?:fishbowl|bathtub|toilet|bucket|cauldron|trashcan|sink|well|box|carton)$/.test(nameOf(told, box))
      )
        return { deed: 'place', what: what[0]!, to: box, way: 'into' };
      // Whoever is pushed into a hole sinks, and into anything else is hidden inside. Nobody can
      // be pushed into themselves, so the two lists must not overlap.
      if (
        box &&
        isSomebody(told, what) &&
        !box.some(id => what.includes(id)) &&
        /^(?:push|shove|knock)$/.test(told.verb)
      )
        return [
          { deed: 'push', to: what },
          nameOf(told, box) === 'hole'
            ? { deed: 'sink', by: what, to: box }
            : { deed: 'hide', by: what, to: box, way: 'into' },
        ];
      // People are pushed and never tipped. For things, "over", "off" or "down" means tipping;
      // without these, one of 0.8 is pushed along and one of 0.3 tips. Knocking tips even the tall
      // one, and heaving pushes even the small one.
      return role.name === 'person' ||
        (told.verb === 'heave' && !/over|off|down/.test(told.rest)) ||
        (!/over|off|down/.test(told.rest) && role.high > 0.6 && told.verb !== 'knock')
        ? { deed: 'push', to: what }
        : { deed: 'tip', to: what };
    },
  ],
  [
    'rescue save protect defend',
    told => {
      const foe = rolesAt(told, 'from', 'of', 'against');
      const whom = object(told);
      // "Rescues a cat from a fire" carries the cat off, since nobody can fight a fire. From a
      // dragon, the dragon is fought instead.
      if (whom && !(foe && isSomebody(told, foe))) return { deed: 'haul', to: whom };
      return foe && { deed: 'fight', to: foe, tool: weaponOf(told) };
    },
  ],
  ['drag tow haul', told => fetchedFrom(told, object(told) ?? []) ?? { deed: 'push', to: object(told), way: 'back' }],
  [
    'crash collide',
    told => {
      // "Through a wall": and that breaks.
      const wall = told.nature ? undefined : rolesAt(told, 'through');
      // The wall breaks with no doer of its own, as the crash already has one.
      if (wall) return [{ deed: 'crash', to: wall }, { deed: 'break', by: [], to: wall, isMeanwhile: true } as Doing];
      // Nature that crashes gives an empty list, which is an answer with nothing to do in it,
      // unlike undefined.
      return told.nature
        ? []
        : {
            deed: 'crash',
            to: rolesAt(told, 'into', 'against', 'with', 'onto'),
            ...(WATER.test(landAt(told, 'into', 'in') ?? '') && { way: 'water' as const }),
          };
    },
  ],
];
