/*
 * Holds the readings for what people do together or alone and for what happens to things, and
 * lends some of them to other verb lists. A reading tries its special cases first, from the most
 * particular to the plainest, and the first that fits gives the deed or deeds. Some readings also
 * write to the roles of the clause before they answer, to put somebody on a seat, asleep, hidden
 * or resized, so the scene starts out right for the deed. An undefined answer means that nothing
 * can be shown, while an empty array means that the verb is understood and needs no deed.
 */
import type { Feeling } from '../../../../assets/src/world/feelings';
import { table } from '../../../kit/table';
import { isAlive } from '../../doers';
import { hasWindows, isBuilding } from '../buildings';
import { resized } from '../furnishing';
import {
  at,
  type Doing,
  isAlone,
  landAt,
  nameOf,
  object,
  type Reading,
  type Row,
  rolesAt,
  type Told,
  underneath,
  VEHICLE,
  WATER,
  weaponOf,
} from './told';

/** Verbs for what people do with each other and by themselves, and for what happens to things. */

const feel =
  (feeling: Feeling): Reading =>
  told => ({ deed: 'feel', feel: feeling, to: rolesAt(told, 'at', 'with', 'to', 'over', 'about', 'of') });
/**
 * The target is whatever stands after one of these prepositions. A direct object isn't looked at,
 * so a row that needs one has to build its pose by itself.
 */
const pose =
  (name: string): Reading =>
  told => ({
    deed: 'pose',
    pose: name,
    to: rolesAt(told, 'before', 'to', 'at', 'beside', 'by', 'on', 'in', 'near', 'next to'),
  });
/**
 * A direct object comes before anything after a preposition: "paints a fence in the garden" works
 * on the fence. Without either, the target is undefined and the deed is still given. The tool key
 * is left out where there is no tool, so it can't overwrite one by being spread.
 */
export const work =
  (tool?: string): Reading =>
  told => ({
    deed: 'work',
    ...(tool && { tool }),
    to: object(told) ?? rolesAt(told, 'up', 'out', 'off', 'on', 'in', 'at'),
  });
/** Whoever does this sits at a desk. */
const desk =
  (tool?: string): Reading =>
  told => ({ ...(work(tool)(told) as Doing), pose: 'play' });
/** Hands are held to whatever burns there. */
const warmth = (told: Told) => {
  // The whole cast is searched, and not just what this clause names, so a campfire from earlier in
  // the telling is found too. Of several fires the last one counts. An index of 0 is a real fire,
  // which is why the test is for less than zero.
  const fire = told.roles.findLastIndex(({ name }) => /^(?:campfire|fireplace|candle|torch|oven|dragon)$/.test(name));
  return fire < 0 ? (object(told) ?? rolesAt(told, 'at', 'by', 'over')) : [fire];
};
/** In what colour eyes light up, where they don't do so in red. */
export const brightIn = ({ rest }: Told) =>
  /\b(?:blue|green|yellow|gold(?:en)?|white|purple|violet|pink|orange)\b/.exec(rest.split(/[.,;]| and /)[0]!)?.[0];
/**
 * Three readings share this list: who stands up from one of these had been sitting, who is tucked
 * into one lies on it, and who reads in one isn't reading the furniture.
 */
const SEAT = /^(?:armchair|chair|rockingchair|sofa|bed|throne|bench|hammock|bathtub)$/;
/**
 * The clause is ignored: sitting, standing or lying that merely goes on changes nothing, so the
 * doers stay as they are.
 */
export const rest: Reading = () => ({ deed: 'stay' });

/** "Sits up in her bed": that is where they lay. */
function risen(told: Told): Doing {
  // Without a bed the loop has nobody to go through, so no role is changed, and the doers wake
  // wherever they are.
  const bed = rolesAt(told, 'up in', 'up on', 'in', 'on')?.[0];
  // The role has to be asleep and on the bed beforehand, or there would be nothing to wake from.
  for (const id of bed === undefined ? [] : told.by) Object.assign(told.roles[id]!, { on: bed, isAsleep: true });
  return { deed: 'wake' };
}

/** "Stands up from his throne": that is where he sat, if he hasn't been anywhere else. */
export function offSeat(told: Told): Doing | undefined {
  // Gives nothing unless it is a person getting up from a known seat. Callers rely on that
  // undefined to go on to their own reading, as the row for "stand" does.
  const [seat] = rolesAt(told, 'up from', 'from', 'up off', 'off', 'up out of', 'out of') ?? [];
  if (seat === undefined || !SEAT.test(told.roles[seat]!.name) || nameOf(told, told.by) !== 'person') return undefined;
  // Somebody who is already on something keeps that place. Only a doer without one is put on the
  // seat, and sitting, so that standing up can be seen.
  for (const id of told.by)
    if (told.roles[id]!.on === undefined) Object.assign(told.roles[id]!, { on: seat, isSitting: true });
  return { deed: 'stand' };
}

/** "A lantern swings on a branch": below it. */
export function hung(told: Told) {
  // The first thing named is the one to hang from, and it has to be at least 1 high. A lower one
  // gives false and leaves the roles untouched. With a branch at 3, the doers are fixed to it as
  // hung, and whoever held them lets go.
  const base = rolesAt(told, 'from', 'on', 'off', 'in', 'down from', 'outside', 'before', 'beside');
  if (!base || told.roles[base[0]!]!.high < 1) return false;
  for (const id of told.by) Object.assign(told.roles[id]!, { on: base[0], isHung: true, heldBy: undefined });
  return true;
}

/** What goes without saying. */
const PLAYERS = table<Readonly<Record<string, string>>>({
  pianist: 'piano',
  organist: 'piano',
  violinist: 'violin',
  guitarist: 'guitar',
  cellist: 'cello',
  harpist: 'harp',
  drummer: 'drum',
  musician: 'guitar',
  busker: 'guitar',
  flautist: 'flute',
  flutist: 'flute',
  trumpeter: 'trumpet',
  saxophonist: 'saxophone',
});

/**
 * Only the start of the name is fixed, so longer names that begin with one of these count as well:
 * "harpsichord" passes by its "harp".
 */
const INSTRUMENT =
  /^(?:guitar|violin|piano|drums?|flute|harp|trumpet|accordion|saxophone|cello|lute|horn|banjo|bagpipes|keyboard|harmonica|ukulele|tambourine|clarinet|trombone|musicbox|organ|synthesizer|mandolin)/;

/** These shoot it out at what they eat. */
const TONGUED = /^(?:frog|toad|chameleon|lizard|anteater|gecko)$/;
/**
 * The eater is told by its noun and the prey by its name. A clause without a doer looks up index
 * -1, gets an empty noun and fails. A frog that eats a fly passes, and a frog that eats a carrot
 * doesn't.
 */
export const isTongued = (told: Told, what: readonly number[] | undefined) =>
  TONGUED.test(told.roles[told.by[0] ?? -1]?.noun ?? '') &&
  /^(?:fly|bee|dragonfly|butterfly|beetle|ladybug|ant|spider|mosquito)$/.test(nameOf(told, what));

/** Nobody cuts anything with a frying pan. */
const bladeOf = (told: Told) => {
  // Gives undefined for these four as well as for no weapon at all, so that the callers' own
  // default after ?? takes over. Cutting a tomato with a frying pan ends up with a knife.
  const weapon = weaponOf(told);
  return weapon && /^(?:fryingpan|magicwand|gun|bowandarrow)$/.test(weapon) ? undefined : weapon;
};

/**
 * The verbs of a row are split at single spaces, so they have to be written just so. Where a verb
 * is repeated, the later row holds. Readings that hand back a falsy value let the verb count as
 * one that can't be shown.
 */
export const others: readonly Row[] = [
  ['wag', told => ({ deed: 'shake', ...(/^(?:person)?$/.test(nameOf(told, told.by)) ? {} : { pose: 'tail' }) })],
  ['ring buzz beep honk hoot', told => (nameOf(told, told.by) === 'person' ? work()(told) : { deed: 'shake' })],
  [
    'poke prod tickle pinch',
    told => {
      // The second deed belongs to whoever is touched, so its doer is given outright, and its
      // target is the one who did the touching. Tickling is asked for first, since it ends in
      // laughter even where the other one sleeps.
      const whom = object(told);
      if (whom && told.verb === 'tickle')
        return [
          { deed: 'work', to: whom, pose: 'hug' },
          { deed: 'feel', by: whom, feel: 'laugh', to: told.by, isMeanwhile: true } as Doing,
        ];
      // A sleeper is poked without being surprised, so that part is left out. Only the first of
      // those touched is asked whether they sleep.
      if (whom && told.roles[whom[0]!]!.isAsleep) return { deed: 'work', to: whom, pose: 'punch' };
      return (
        whom && [
          { deed: 'work', to: whom, pose: 'punch' },
          { deed: 'feel', by: whom, feel: 'surprise', to: told.by, isMeanwhile: true } as Doing,
        ]
      );
    },
  ],
  [
    'bend stoop hunch',
    told =>
      object(told)
        ? { deed: 'work', to: object(told) }
        : { deed: 'pose', pose: 'work', to: rolesAt(told, 'over', 'down over', 'down to', 'to', 'towards') },
  ],
  [
    'cover wrap',
    told => {
      // A cloth settles which reading is used. "Covers the sofa with a sheet" has one and places
      // it, while "covers her eyes" has none and is about the face.
      const cloth = rolesAt(told, 'with', 'in')?.[0];
      // Their own face, or the eyes of whoever is before them.
      const face = told.named.find(
        ({ lead, meant }) => lead === '' && /^(?:eyes?|face|mouth|ears?)$/.test(meant.part ?? ''),
      );
      // Whose face it is decides the scene. Doers are taken out of the list, so an empty one means
      // that they cover their own.
      const other = face?.meant.roles.filter(id => !told.by.includes(id)) ?? [];
      // For another's face, hands reach out and the other one is surprised at the same time. For
      // their own, the doers take the weeping pose in fear.
      if (face && cloth === undefined)
        return other.length
          ? [
              { deed: 'work', pose: 'reach', to: other },
              { deed: 'feel', by: other, feel: 'surprise', isMeanwhile: true } as Doing,
            ]
          : { deed: 'pose', pose: 'weep', feel: 'fear' };
      const whom = object(told);
      if (cloth === undefined || !whom) return undefined;
      // The sheet has to be in the first doer's hand before it can be laid over anything, and it
      // stops being a mere tool, since it is the thing that is placed.
      Object.assign(told.roles[cloth]!, { isTool: undefined, heldBy: told.by[0] });
      return { deed: 'place', what: cloth, to: whom };
    },
  ],
  [
    'jam',
    told => {
      const to = rolesAt(told, 'in', 'into', 'inside', 'between', 'under');
      // Either may be missing. Index -1 then gives undefined, and the resizing below is skipped.
      const [trap, own] = [told.roles[to?.[0] ?? -1], told.roles[told.by[0] ?? -1]];
      // A house is around them like a coat that is too small.
      if (trap && own && isBuilding(trap.name)) {
        // The house comes down to 0.72 of the doer's height, whatever it was before. For a doer of
        // 1.8 and a house of 6 the factor is 0.72 * 1.8 / 6 = 0.216, and the house ends up 6 *
        // 0.216 = 1.296 high. Reading the clause again would give a factor of 1 and change
        // nothing.
        const size = (0.72 * own.high) / trap.high;
        const { scale = 1, wide, high } = trap;
        // Scale, width and height are multiplied by the same factor so that they go on agreeing
        // with each other. As the house is what holds the doer now, it can't stay a backdrop.
        Object.assign(trap, { isBackdrop: undefined, scale: scale * size, wide: wide * size, high: high * size });
      }
      // Needs something to be stuck in, or else nothing is shown. The pose is the first body part
      // named, as the head in "jams his head in a bucket", and undefined if there is none.
      return to && { deed: 'jam', to, pose: told.named.find(({ meant }) => meant.part)?.meant.part };
    },
  ],
  [
    'meet',
    told => {
      // "A knight meets a dragon" has one side going up to the other. In "two friends meet" nobody
      // else is named, so all doers but the first become the ones who are met.
      const other = object(told) ?? rolesAt(told, 'with');
      return other ? { deed: 'approach', to: other } : { deed: 'approach', pose: 'meet', to: told.by.slice(1) };
    },
  ],
  [
    'hug embrace kiss cuddle marry',
    told => ({
      deed: 'hug',
      to: object(told) ?? rolesAt(told, 'with'),
      ...(/^(?:kiss|marry)$/.test(told.verb) && { pose: 'kiss' }),
    }),
  ],
  [
    'dance waltz tango twirl spin pirouette whirl rotate',
    told => {
      // "Spins his gun": that is shown, and not danced with.
      const [thing] = object(told) ?? [];
      // Small lifeless things are sorted out before the wheel is, since both come with "spin".
      // Below 0.6 the thing is wielded in the hand. From 0.6 up it turns by itself while somebody
      // works at it.
      if (thing !== undefined && told.roles[thing]!.high < 0.6 && !isAlive(told.roles[thing]!.name))
        return { deed: 'wield', what: thing };
      // "Spins the wheel": it turns, and they don't.
      if (thing !== undefined && !isAlive(told.roles[thing]!.name) && told.verb === 'spin')
        return [
          { deed: 'work', to: [thing] },
          { deed: 'turn', by: [thing], pose: 'spin', isMeanwhile: true },
        ];
      // "A space station rotates above a planet"
      if (told.by.length && told.by.every(id => !isAlive(told.roles[id]!.name)) && told.verb !== 'dance')
        return { deed: 'turn', pose: 'spin' };
      // Company makes it a dance: anybody or anything named that isn't just a body part. "She
      // twirls" alone is a turn, and "she waltzes" is a dance even alone. After "with", only
      // persons are kept as partners, so nobody dances with a hat.
      return {
        deed:
          told.named.some(({ meant }) => meant.roles.length && !meant.part) || /^(?:dance|waltz|tango)$/.test(told.verb)
            ? 'dance'
            : 'turn',
        pose: 'spin',
        ...(/ with /.test(` ${told.rest} `) && {
          to: rolesAt(told, 'with')?.filter(id => told.roles[id]!.name === 'person'),
        }),
      };
    },
  ],
  [
    'play',
    told => {
      // "On" may name a place as well as an instrument. "Plays on the piano" is played, but "plays
      // on the beach" must not make the beach into something to perform with.
      const on = rolesAt(told, 'on');
      const isPlayed =
        on && (INSTRUMENT.test(nameOf(told, on)) || /^(?:phone|laptop|computer)$/.test(nameOf(told, on)));
      const what = object(told) ?? rolesAt(told, 'with') ?? (isPlayed ? on : undefined);
      // What somebody is called stands in for an instrument that isn't named: a pianist without
      // any gets a piano.
      const own = PLAYERS[told.roles[told.by[0] ?? -1]?.noun ?? ''];
      // An instrument anywhere in the cast comes before the one that goes with the name. A pianist
      // in a scene with a guitar plays that guitar. If there is neither, "plays" is shown as
      // dancing.
      const there = told.roles.findLastIndex(({ name }) => INSTRUMENT.test(name));
      if (!what && there >= 0) return { deed: 'perform', what: there };
      if (!what && own) return { deed: 'perform', tool: own };
      if (!what) return { deed: 'dance' };
      const [one, other] = told.by;
      // Nobody makes music with these.
      if (/^(?:chess|card|dice|domino|puzzle|videogame|gamepad)/.test(nameOf(told, what)))
        return { deed: 'work', to: what };
      // Two doers are needed to pass it. One alone with a football goes on to the next test, which
      // fits too, as the name ends in "ball", and juggles it.
      if (/^(?:football|soccerball)$/.test(nameOf(told, what)) && other !== undefined) {
        // Between two players the ball is in nobody's hand, so it is let go before it is passed.
        told.roles[what[0]!]!.heldBy = undefined;
        return { deed: 'pass', what: what[0]! };
      }
      // Two throws, there and back, between the first two doers. Further doers take no part in
      // them, and a single one juggles instead.
      if (/ball$/.test(nameOf(told, what)))
        return one !== undefined && other !== undefined
          ? [
              { deed: 'throw', by: [one], what: what[0]!, to: [other] },
              { deed: 'throw', by: [other], what: what[0]!, to: [one] },
            ]
          : { deed: 'juggle', to: what };
      // Whatever is left is played like an instrument. If it isn't one, as with a phone, a smile
      // shows that it is a game.
      return {
        deed: 'perform',
        what: what[0]!,
        ...(!INSTRUMENT.test(nameOf(told, what)) && { feel: 'smile' as const }),
      };
    },
  ],
  ['sing hum', told => (/^(?:person)?$/.test(nameOf(told, told.by)) ? feel('sing')(told) : { deed: 'howl' })],
  [
    'order speak talk gossip whisper chat say tell ask answer call argue',
    told => ({
      deed: 'speak',
      to:
        object(told) ??
        rolesAt(told, 'to', 'with', 'into') ??
        told.named.find(({ meant }) => /^ears?$/.test(meant.part ?? ''))?.meant.roles,
      ...(told.verb === 'whisper' && { pose: 'whisper' }),
      ...(told.verb === 'argue' && { feel: 'anger' as const }),
    }),
  ],
  ['smile', feel('smile')],
  ['grin', feel('grin')],
  ['laugh giggle chuckle', feel('laugh')],
  ['cry weep sob', feel('crying')],
  // At somebody it is anger, and else it is fear.
  ['scream', told => feel(rolesAt(told, 'at') || weaponOf(told) ? 'shout' : 'fear')(told)],
  ['yell shout', feel('shout')],
  ['frown scowl', feel('anger')],
  ['gasp panic tremble shiver sweat', feel('fear')],
  ['blink wink', told => (nameOf(told, told.by) === 'person' ? feel('wink')(told) : { deed: 'glow', pose: 'blink' })],
  ['think wonder ponder', feel('thinking')],
  [
    'look stare gaze glance peek peer watch see notice spot admire observe search',
    told => {
      // Before their eye, wherever they are.
      const glass = rolesAt(told, 'through', 'with', 'into');
      // This goes by the noun, so the words used in the telling count here and not the name of the
      // thing that is drawn.
      if (glass && /^(?:spyglass|binoculars|fieldglass)$/.test(told.roles[glass[0]!]!.noun)) {
        // The pose brings a spyglass of its own. The one in the cast is hidden and let go, or
        // there would be two.
        for (const id of glass) Object.assign(told.roles[id]!, { isHidden: true, heldBy: undefined });
        return { deed: 'pose', pose: 'spy', tool: 'spyglass' };
      }
      // "Looks back" has no target and is a turn. "Looks back at the house" has one, so it goes on
      // to the readings that need a target.
      if (/\b(?:back|around|over (?:his|her|its) shoulder)\b/.test(told.rest) && !rolesAt(told, 'at'))
        return { deed: 'turn' };
      const below = underneath(told);
      if (below) return { deed: 'look', to: below, way: 'down' };
      // "Looks at her phone": it is in her hand.
      const own = told.named.find(
        ({ article, meant }) => /^(?:his|her|their)$/.test(article) && meant.roles.length === 1,
      );
      // "Looks at her hand" names a part of her body and nothing that she holds, so a part empties
      // the list.
      const [held] = own?.meant.part ? [] : (own?.meant.roles ?? []);
      // Taken to be in the hand if it is lower than 0.35 and lifeless. "Her phone" passes, and
      // "her cat" and "her house" don't.
      const isHeld = held !== undefined && told.roles[held]!.high < 0.35 && !isAlive(told.roles[held]!.name);
      // Something that already lies on something else isn't in the hand, and only a person is
      // shown holding it. The others just look at it.
      if (isHeld && told.roles[held]!.on === undefined && nameOf(told, told.by) === 'person')
        return { deed: 'perform', what: held, feel: 'thinking' };
      // Eyes in the dark, and nobody who has them.
      if (told.named.some(({ lead, meant }) => lead === '' && meant.part === 'eyes' && !meant.roles.length))
        return [{ deed: 'lurk', by: [] }, { deed: 'look', isMeanwhile: true } as Doing];
      // An object that includes a doer is dropped, since nobody can look towards where they stand
      // themselves. The words after prepositions are tried in its place.
      return {
        deed: 'look',
        to:
          (object(told)?.some(id => told.by.includes(id)) ? undefined : object(told)) ??
          rolesAt(told, 'at', 'into', 'in', 'for', 'out at', 'up at', 'over', 'through'),
        ...(/\bup\b/.test(told.rest) && { way: 'up' as const }),
      };
    },
  ],
  // At whoever sees the film.
  ['regard', told => ({ deed: 'look', ...(object(told) ? { to: object(told) } : { pose: 'camera' }) })],
  [
    'turn switch flip',
    told => {
      // Both leads are fetched, but only "into" makes a change of shape further down. "Turns to
      // the door" must leave the doer as they are.
      const into = at(told, 'into', 'to');
      // The colour has to come right after the verb, or after "completely" or "suddenly". In
      // "turns the green key" the article stands between them, so no colour is found.
      const [, colour] =
        /^ (?:completely |suddenly )?(green|blue|red|pink|purple|white|grey|gray|black|blond|orange)\b/.exec(
          told.rest,
        ) ?? [];
      // "His hair turns green" becomes the pose "with green hair". The doer has to be a person and
      // the part that does it has to be the hair.
      if (colour && told.part === 'hair' && nameOf(told, told.by) === 'person')
        return { deed: 'become', pose: `with ${colour} hair` };
      if (into?.meant.roles.length && into.lead === 'into') return { deed: 'become', to: into.meant.roles };
      // "Flips the sign on his door": that is where it hangs.
      if (/^ on\b|^ [\w ]{1,24} on(?=$|[,.;]| (?:and|while|as|then|again|in|at)\b)/.test(told.rest))
        return { deed: 'kindle', to: object(told) ?? rolesAt(told, 'on') ?? [] };
      // Asked after "on", and looser than it: up to 24 letters or spaces may stand before "off".
      // So "turns off the lamp" and "turns the lamp off" both snuff the lamp, and without a target
      // the list is empty.
      if (/^ (?:[\w ]{0,24} )?off\b/.test(told.rest))
        return { deed: 'snuff', to: object(told) ?? rolesAt(told, 'off') ?? [] };
      // Only flipping wields the object. "Turns the key" is shown by the doer turning, with the
      // key left out.
      const what = told.verb === 'flip' ? object(told) : undefined;
      return what ? { deed: 'wield', what: what[0] } : { deed: 'turn' };
    },
  ],
  [
    'become transform change morph hatch',
    told => {
      // "Turns into" and "becomes" are the same here, one with a preposition and one with an
      // object.
      const into = object(told) ?? rolesAt(told, 'into', 'to');
      const egg = told.verb === 'hatch' ? rolesAt(told, 'from', 'out of') : undefined;
      // With an egg named, what hatches climbs out of it.
      if (egg) return { deed: 'exit', to: egg, way: 'up' };
      // With neither an egg nor a new shape, it is the doer that breaks open. The deed has nobody
      // behind it, so its doers are an empty list.
      if (told.verb === 'hatch' && !into) return { deed: 'break', by: [], to: told.by };
      // By the moon, and into what everybody knows.
      return into || told.verb !== 'hatch' ? { deed: 'become', to: into } : undefined;
    },
  ],
  [
    'rub scratch',
    told =>
      // "Scratches his back on a tree": there they stand and sway.
      told.named.some(({ meant }) => meant.part) && rolesAt(told, 'on', 'against')
        ? { deed: 'work', pose: 'lean', to: rolesAt(told, 'on', 'against') }
        : told.named.some(({ meant }) => meant.part)
          ? { deed: 'pose', pose: 'ponder', feel: 'thinking' }
          : work()(told),
  ],
  // With a hand held out, and a step back.
  [
    'refuse reject decline spurn ignore',
    told => {
      // Only somebody alive can be stepped back from. For a thing, or for nothing at all, anger
      // has to do.
      const whom = object(told);
      return whom && isAlive(nameOf(told, whom))
        ? { deed: 'approach', pose: 'apart', to: whom }
        : { deed: 'feel', feel: 'anger' };
    },
  ],
  ['choose', told => (object(told) ? { deed: 'greet', to: object(told), feel: 'smile' } : undefined)],
  ['kneel', pose('kneel')],
  ['pray', pose('pray')],
  ['propose', told => ({ ...(pose('kneel')(told) as Doing), tool: 'ringbox' })],
  [
    'highfive',
    told => ({ deed: 'greet', pose: 'five', to: object(told) ?? rolesAt(told, 'with') ?? told.by.slice(1) }),
  ],
  ['bow curtsy', pose('bow')],
  ['nod', pose('nod')],
  ['deny', pose('deny')],
  ['armfold', pose('folded')],
  ['ideate', pose('idea')],
  ['crouch duck cower', pose('rest')],
  [
    'sit',
    told =>
      isAlone(told, 'up') || /^ up in\b/.test(told.rest)
        ? risen(told)
        : /^ down\b/.test(told.rest)
          ? {
              deed: 'pose',
              pose: 'sit',
              to: rolesAt(
                told,
                'on',
                'down on',
                'beside',
                'down beside',
                'down by',
                'down near',
                'before',
                'down at',
                'at',
              ),
            }
          : rest(told),
  ],
  [
    'stand wait guard',
    told =>
      offSeat(told) ??
      (/^ up\b(?! (?:to|for|against)\b)/.test(told.rest)
        ? { deed: 'stand' }
        : isAlone(told, 'inside', 'outside', 'behind')
          ? { deed: 'appear' }
          : rest(told)),
  ],
  [
    'lie sleep nap rest snore doze lean',
    told =>
      /^ down\b/.test(told.rest)
        ? { deed: 'pose', pose: 'lie', to: rolesAt(told, 'down on', 'on', 'down in', 'in') }
        : rest(told),
  ],
  [
    'tuck',
    told => {
      // "Tucks in the child" has the child after "in", where a bed may stand as well. That is why
      // a bed has to be one of the seats.
      const whom = object(told) ?? rolesAt(told, 'in');
      const bed = rolesAt(told, 'into', 'in')?.find(id => SEAT.test(told.roles[id]!.name));
      if (!whom || !isAlive(nameOf(told, whom))) return undefined;
      // They are asleep from the start. Where no bed is named the key is left out, so that a place
      // they already have isn't wiped.
      for (const id of whom) Object.assign(told.roles[id]!, { isAsleep: true, ...(bed !== undefined && { on: bed }) });
      return { deed: 'hug', pose: 'kiss', to: whom };
    },
  ],
  ['wind', told => (told.nature ? [] : work()(told))],
  [
    'wake awake awaken',
    told => {
      // Object and "up" both name somebody else: "wakes her son" and "wakes up her son" are the
      // same.
      const sleeper = object(told) ?? rolesAt(told, 'up');
      // Whoever is to wake has to sleep first, whatever was said of them before.
      for (const id of sleeper ?? []) told.roles[id]!.isAsleep = true;
      // With nobody to wake them, they do it by themselves. Otherwise somebody kneels down by them
      // first, and the waking follows.
      if (sleeper && !told.by.length) return { deed: 'wake', by: sleeper };
      if (sleeper)
        return [
          { deed: 'pose', pose: 'kneel', to: sleeper },
          { deed: 'wake', by: sleeper },
        ];
      const bed = rolesAt(told, 'in', 'on', 'up in', 'up on')?.[0];
      for (const id of told.by) {
        told.roles[id]!.isAsleep = true;
        // A place they already have is kept, and the bed named here only fills a gap.
        if (bed !== undefined) told.roles[id]!.on ??= bed;
      }
      return told.by.length ? { deed: 'wake' } : undefined;
    },
  ],
  ['salute', pose('salute')],
  [
    'wave greet',
    told =>
      // It does so in any wind.
      /^(?:flag|banner)$/.test(nameOf(told, told.by))
        ? []
        : object(told) && told.roles[object(told)![0]!]!.high < 0.5
          ? { deed: 'wield', what: object(told)![0] }
          : { deed: 'pose', pose: 'wave', to: object(told) ?? rolesAt(told, 'at', 'to') },
  ],
  ['point', told => ({ deed: 'pose', pose: 'point', to: rolesAt(told, 'at', 'to') })],
  ['clap applaud', () => ({ deed: 'pose', pose: 'clap', feel: 'laugh' })],
  ['cheer celebrate rejoice win', () => ({ deed: 'pose', pose: 'up', feel: 'laugh' })],
  [
    'howl roar bark meow growl hiss neigh screech caw chirp hoot croak squawk tweet bleat moo quack cluck',
    told => ({ deed: 'howl', to: rolesAt(told, 'at') }),
  ],
  [
    'eat drink lick sip devour taste smell sniff',
    told => {
      const what = object(told) ?? rolesAt(told, 'from', 'at');
      // Both may be missing, as in "drinks", so everything asked of them has to bear undefined.
      const [eater, eaten] = [told.roles[told.by[0] ?? -1], told.roles[what?.[0] ?? -1]];
      // "The plant eats him": he is gone after that.
      if (eater && eaten && isAlive(eaten.name) && eaten.high > 0.5 && /^(?:eat|devour)$/.test(told.verb))
        return [...(eater.high > 1 ? [] : [{ deed: 'grow' } as Doing]), { deed: 'hug', pose: 'devour', to: what }];
      // "Drinks wine": out of something.
      const glass = /\b(?:wine|champagne)\b/.test(told.rest) ? 'wine' : 'cup';
      // A glass or cup is added only when a person drinks and nothing is named as the drink. The
      // tongue comes last in the object, so it would win over another tool.
      return {
        deed: 'eat',
        what: what?.[0],
        ...(!what && /^(?:drink|sip)$/.test(told.verb) && eater?.name === 'person' && { tool: glass }),
        ...(isTongued(told, what) && { tool: 'tongue' }),
      };
    },
  ],
  [
    'read',
    told => {
      const page = object(told) ?? rolesAt(told, 'from', 'in', 'through');
      // "Reads in an armchair" finds the chair where a page would be. It is thrown out, and the
      // tool is what is read from instead.
      const what = SEAT.test(nameOf(told, page)) ? undefined : page?.[0];
      // Something that floats can't be held up to the eyes, so it is looked at from where the
      // reader is.
      return what !== undefined && told.roles[what]!.isFloating
        ? { deed: 'look', to: [what] }
        : { deed: 'perform', what, tool: 'logbook', feel: 'thinking' };
    },
  ],
  [
    'beam abduct',
    told => {
      // Only "beam" has a second meaning. "Abduct" gives the ray even if nobody is named as its
      // target.
      const to = object(told) ?? rolesAt(told, 'up');
      // Whoever beams at somebody smiles.
      return to || told.verb === 'abduct' ? { deed: 'beam', to } : feel('grin')(told);
    },
  ],
  [
    'feed',
    told => {
      // The thing comes first in "feeds a carrot to a snowman", and here both are known: below 0.5
      // it can be handed over. Anything larger goes on to the reading below.
      const [what] = object(told) ?? [];
      const guest = rolesAt(told, 'to');
      // "Feeds a carrot to a snowman"
      if (guest && what !== undefined && told.roles[what]!.high < 0.5) return { deed: 'give', what, to: guest };
      // "Feeds her cat a fish", "feeds him with a spoon"
      const food = told.named.find(
        ({ lead, meant }) => /^(?:|with)$/.test(lead) && meant.roles.length > 0 && !isAlive(nameOf(told, meant.roles)),
      )?.meant.roles;
      // The food appears again as the tool in the hand, by its name. The one in the cast is hidden
      // so that it isn't seen twice. With no food named it is bread.
      for (const id of food ?? []) told.roles[id]!.isHidden = true;
      return { deed: 'work', pose: 'offer', tool: food ? nameOf(told, food) : 'bread', to: object(told) };
    },
  ],
  ['build make assemble', told => ({ deed: 'work', to: object(told), way: 'up' })],
  [
    'write sign sketch',
    told => {
      // Words that are themselves in the cast are written out as such. After them comes the place:
      // something upright is written on where it is, and anything else needs a desk.
      const text = object(told);
      if (nameOf(told, text) === 'writing') return { deed: 'write', to: text };
      if (/\b(?:classroom|wall|window|tree|sand|snow|ground)\b/.test(landAt(told, 'on', 'in') ?? ''))
        return { deed: 'work', tool: 'pen', way: 'back' };
      const to = rolesAt(told, 'on', 'in', 'onto');
      // "Writes on a mirror" goes to the mirror with a pen. "Writes a letter" has no such surface,
      // so the doer sits at a desk with it.
      return /^(?:mirror|door|window|wall|rock|blackboard|tree|oak)$/.test(nameOf(told, to))
        ? { deed: 'work', tool: 'pen', to }
        : desk('pen')(told);
    },
  ],
  ['type', desk()],
  ['study', told => (rolesAt(told, 'at') ? desk()(told) : work()(told))],
  [
    'knit sew embroider crochet',
    told => {
      // There is no scarf yet.
      for (const id of object(told) ?? []) told.roles[id]!.isHidden = true;
      // The target that desk took from the object is cleared again, because that object has just
      // been hidden.
      return { ...(desk('knitting')(told) as Doing), way: 'ground', to: undefined };
    },
  ],
  ['paint', work('paintbrush')],
  ['stir mix brew cook whisk bake knead', work('spoon')],
  [
    'dig',
    told => {
      // "Digs up a chest" and "digs a hole" differ in what happens to the thing: the chest comes
      // out of the ground after the digging, while the hole is what the shovel works at.
      const found = rolesAt(told, 'up', 'out') ?? object(told);
      if (found && nameOf(told, found) === 'hole') return { deed: 'work', tool: 'shovel', to: found, way: 'up' };
      return found
        ? [
            { deed: 'work', tool: 'shovel' },
            { deed: 'emerge', by: found, way: 'ground' },
          ]
        : { deed: 'work', tool: 'shovel' };
    },
  ],
  [
    'plant',
    told =>
      object(told) && told.roles[object(told)![0]!]!.high < 0.76
        ? { deed: 'place', what: object(told)![0]! }
        : work('shovel')(told),
  ],
  ['fish', work('fishingrod')],
  ['photograph film record', told => ({ deed: 'work', tool: 'camera', to: object(told) ?? rolesAt(told, 'of') })],
  [
    'arrest handcuff capture',
    told => {
      // Two deeds with different doers: one side rushes up, and then those who were caught hold
      // out their hands in cuffs. With nobody to catch, the verb gives nothing.
      const whom = object(told);
      return (
        whom && [
          { deed: 'approach', to: whom, isFast: true },
          { deed: 'pose', pose: 'hold', tool: 'cuffs', by: whom, feel: 'sorrow' },
        ]
      );
    },
  ],
  ['milk', told => ({ ...(work()(told) as Doing), pose: 'work' })],
  ['meditate', told => ({ deed: 'pose', pose: 'lotus', feel: 'asleep', to: rolesAt(told, 'on') })],
  [
    'toast clink',
    told => {
      // The first drink in the whole cast is raised, and its name serves as the tool. Without one
      // they still toast, and no tool is set.
      const drink = told.roles.find(({ name }) => /^(?:beer|cocktail|cup|milk|juice|goblet|whisky|bottle)$/.test(name));
      return { deed: 'toast', ...(drink && { tool: drink.name }) };
    },
  ],
  ['smooch', told => ({ deed: 'blow', tool: 'kiss', to: rolesAt(told, 'to', 'at') })],
  [
    'splash spray squirt drench',
    told => {
      // What gets wet may follow a preposition or be the object. An empty list is kept, and not
      // undefined, because its length is asked next.
      const wet = rolesAt(told, 'on', 'at', 'over', 'onto') ?? object(told) ?? [];
      // "Splashes in the river": there they are, up to their knees.
      const isBathing = !wet.length && told.by.length && !VEHICLE.test(nameOf(told, told.by));
      // Three things make it a bath: nothing that gets wet, a doer that is no vehicle, and water
      // named as the place. Living company after "with" goes in too, so a towel stays on the
      // shore.
      if (isBathing && told.named.some(({ meant }) => WATER.test(meant.land ?? '')))
        return {
          deed: 'go',
          way: 'water',
          pose: 'bathe',
          by: [...told.by, ...(rolesAt(told, 'with') ?? []).filter(id => isAlive(told.roles[id]!.name))],
        };
      // A vehicle splashes by driving past. The spray comes at the same time and has no doer of
      // its own.
      return VEHICLE.test(nameOf(told, told.by))
        ? [{ deed: 'go', way: 'past', isFast: true }, { deed: 'spray', by: [], to: wet, isMeanwhile: true } as Doing]
        : { deed: 'spray', to: wet };
    },
  ],
  [
    'smoke steam',
    told =>
      nameOf(told, told.by) === 'person'
        ? {
            deed: 'work',
            pose: 'eat',
            tool: /pipe|cigar/.test(nameOf(told, object(told))) ? nameOf(told, object(told)) : 'cigarette',
            to: [],
          }
        : { deed: 'fume', by: told.by },
  ],
  [
    'listen hear',
    told => {
      // Listening to a heart, chest or belly needs a stethoscope, and its target is whoever the
      // part belongs to. Otherwise listening is shown by looking that way.
      const heart = told.named.find(({ meant }) => /^(?:heart|chest|belly)$/.test(meant.part ?? ''))?.meant.roles;
      return heart?.length
        ? { deed: 'work', tool: 'stethoscope', to: heart }
        : { deed: 'look', to: rolesAt(told, 'to') ?? object(told) };
    },
  ],
  ['juggle', told => object(told) && { deed: 'juggle', to: object(told) }],
  ['lurk', ({ rest }) => ({ deed: 'lurk', by: [], ...(/^ alone\b/.test(rest) && { pose: 'alone' }) })],
  [
    'fill flood',
    told =>
      told.nature
        ? { deed: 'glow', by: told.roles.flatMap(({ name }, id) => (/^(?:curtain|window)$/.test(name) ? id : [])) }
        : work()(told),
  ],
  ['warm', told => ({ deed: 'work', pose: 'offer', to: warmth(told) })],
  ['ennoble', told => ({ deed: 'work', pose: 'reach', tool: 'sword', to: object(told) })],
  [
    'sweep mop',
    told =>
      /^(?:lighthouse|flashlight)$/.test(nameOf(told, told.by)) ? { deed: 'glow', pose: 'beam' } : work('broom')(told),
  ],
  ['hammer forge', work('hammer')],
  [
    'chop cut slice',
    told => {
      // "Chops down a tree" and "cuts through a door" name the thing after a preposition, so these
      // count as its object.
      const what = object(told) ?? rolesAt(told, 'down', 'up', 'through');
      const part = told.named.find(({ lead, meant }) => /^(?:|off)$/.test(lead) && meant.part)?.meant;
      const isOwn = part?.part === 'hair' && nameOf(told, told.by) === 'person';
      // Cutting one's own hair changes the look of the doer. It is asked for while there is no
      // other object, with scissors unless a weapon is named.
      if (!what && isOwn) return { deed: 'become', pose: 'with short hair', tool: weaponOf(told) ?? 'scissors' };
      // Any other body part without an object is not shown.
      if (!what && part) return undefined;
      // Words for coming apart. "Down" isn't among them, so a tree that is cut down falls whole.
      const isApart = /\b(?:in (?:two|half|pieces|halves)|through|apart|off|open)\b/.test(told.rest);
      // Whatever is as small as a tomato is in two by that.
      const isSmall =
        what && told.roles[what[0]!]!.high < 0.5 && !isAlive(nameOf(told, what)) && !/\bdown\b/.test(told.rest);
      // Nobody is seen in two pieces.
      if (what && isApart && nameOf(told, what) === 'person')
        return [
          { deed: 'strike', to: what, tool: bladeOf(told) ?? 'sword' },
          { deed: 'fall', by: what, way: 'down', feel: 'asleep' },
        ];
      // The box for sawing somebody in half comes in two whatever words are used, and by a saw.
      if (nameOf(told, what) === 'sawbox') return { deed: 'break', pose: 'halves', to: what, tool: 'saw' };
      if (what && (isApart || isSmall)) {
        // Below 0.5 it takes a knife and from there up an axe, unless a fitting blade is named. A
        // tomato of 0.1 is halved with a knife, and a door of 2 that is cut through is halved with
        // an axe.
        const blade = told.roles[what[0]!]!.high < 0.5 ? 'knife' : 'axe';
        return { deed: 'break', pose: 'halves', to: what, tool: bladeOf(told) ?? blade };
      }
      // What is cut down falls.
      if (what && /\bdown\b/.test(told.rest))
        return [
          { deed: 'work', tool: 'axe', to: what },
          { deed: 'fall', by: what, way: 'down' },
        ];
      // What is neither small, nor cut apart, nor cut down is just worked at. With nothing named
      // the tool is the axe.
      return work(what && told.roles[what[0]!]!.high < 0.5 ? 'knife' : 'axe')(told);
    },
  ],
  [
    'tie untie',
    told => {
      // The last word is the one that counts, so "his old brown boots" is found by "boots".
      const shoes = told.named.find(({ words }) =>
        /^(?:shoes?|laces?|shoelaces?|boots?|sneakers?)$/.test(words.at(-1) ?? ''),
      );
      if (!shoes) return work()(told);
      // The pose stands for the whole scene, so the shoes in the cast are put out of sight and out
      // of hand.
      for (const id of shoes.meant.roles) Object.assign(told.roles[id]!, { isHidden: true, heldBy: undefined });
      return { deed: 'pose', pose: 'lace' };
    },
  ],
  ['tap fix repair clean wash polish examine decorate pet stroke press sharpen mend count', work()],
  [
    'comb brush braid plait',
    told => {
      // Hair is looked for as a body part, and what is found is whoever it belongs to.
      const hair = told.named.find(({ lead, meant }) => lead === '' && meant.part === 'hair')?.meant.roles;
      if (
        told.named.some(({ meant }) => /^(?:teeth|tooth)$/.test(meant.part ?? '')) ||
        /^ (?:his|her) teeth\b/.test(told.rest)
      )
        return { deed: 'pose', pose: 'eat', tool: 'toothbrush' };
      // "Each other" needs two doers. The first one combs the second, and not the other way round.
      const [one, other] = told.by;
      if (/\beach other\b/.test(told.rest) && other !== undefined)
        return { deed: 'work', tool: 'comb', by: [one!], to: [other] };
      // Hair that belongs to nobody in particular counts as the doer's own, because a test on each
      // of an empty list holds. With no hair named at all it is false.
      const isOwn = hair?.every(id => told.by.includes(id)) ?? false;
      // Three cases in this order: their own hair before a mirror or the like, a single other
      // person whose hair is plaited, and then plain combing of the object or of whoever has the
      // hair.
      return isOwn
        ? { deed: 'pose', pose: 'muse', tool: 'comb', to: rolesAt(told, 'before', 'at', 'beside') }
        : hair?.length === 1 && /^(?:braid|plait)$/.test(told.verb) && nameOf(told, hair) === 'person'
          ? { deed: 'pair', pose: 'plaited', to: hair }
          : { ...(work('comb')(told) as Doing), to: object(told) ?? hair };
    },
  ],
  ['inject vaccinate', work('syringe')],
  [
    'bandage',
    told => ({
      deed: 'work',
      tool: 'bandage',
      to: object(told) ?? told.named.find(({ meant }) => meant.part)?.meant.roles,
    }),
  ],
  [
    'appear materialise materialize',
    told => {
      // "Appears in the bed", "in the steam above a pot"
      const above = rolesAt(told, 'over', 'above', 'in', 'on');
      // More than beds are meant: whatever something can appear on top of. For any other place the
      // roles are left alone, and the doers just appear.
      const isBed = /^(?:bed|sofa|bench|throne|chair|armchair|table|rock|cauldron)$/.test(nameOf(told, above));
      for (const id of isBed ? told.by : []) {
        const role = told.roles[id]!;
        // Only a bed settles whether somebody sits, and there persons do and other things don't.
        // On a table or a rock that is left as it was.
        Object.assign(role, {
          on: above![0],
          ...(nameOf(told, above) === 'bed' && { isSitting: role.name === 'person' }),
        });
        // A face in the steam is as large as the pot.
        if (role.isFloating) resized(role, 0.7 / role.high);
      }
      // They come nearer.
      if (nameOf(told, told.by) === 'headlights') return { deed: 'arrive', way: 'back' };
      return { deed: 'appear' };
    },
  ],
  [
    'vanish disappear fade dissolve evaporate',
    told => {
      // Only a hole swallows anybody. "Disappears in the fog" is a plain vanishing.
      const hole = rolesAt(told, 'in', 'into', 'down', 'inside');
      return nameOf(told, hole) === 'hole' ? { deed: 'sink', to: hole } : { deed: 'vanish' };
    },
  ],
  ['melt', told => ({ deed: 'vanish', ...(nameOf(told, told.by) !== 'person' && { pose: 'melt' }) })],
  [
    'bloom blossom',
    told => ({
      deed: 'grow',
      ...(/^(?:bare|dead)?tree$|^(?:oak|birch|willow|appletree)$/.test(nameOf(told, told.by)) && { pose: 'bloom' }),
    }),
  ],
  [
    'grow sprout expand',
    told => {
      // "Grows into a giant" is a change of shape and not of size, so it is settled before any pot
      // is looked for.
      const into = rolesAt(told, 'into', 'to');
      if (into) return { deed: 'become', to: into };
      // "A tree grows out of a book": no larger than can stand on it.
      const pot = rolesAt(told, 'out of', 'from', 'from inside', 'on', 'in', 'through')?.[0];
      // Only something lower than 0.76 counts as a pot. With a taller one, or none, the loop is
      // empty and the doers keep their size.
      for (const id of pot !== undefined && told.roles[pot]!.high < 0.76 ? told.by : []) {
        const role = told.roles[id]!;
        // At most 1.1 high, and nothing is made larger. A tree of 4.4 gets 1.1 / 4.4 = 0.25 and
        // ends up at 1.1, while a flower of 0.3 would get 3.67 and is held at 1.
        const size = Math.min(1, 1.1 / role.high);
        Object.assign(role, { on: pot, scale: size, wide: role.wide * size, high: role.high * size });
      }
      return { deed: 'grow' };
    },
  ],
  ['shrink', () => ({ deed: 'grow', way: 'down' })],
  [
    'shake vibrate quake',
    told =>
      told.named.some(({ meant }) => meant.part === 'hands')
        ? { deed: 'greet', to: rolesAt(told, 'with') ?? told.by.slice(1) }
        : { deed: 'shake' },
  ],
  [
    'glow shine flicker twinkle flash sparkle glitter glimmer',
    told => {
      // "Shines a flashlight at him"
      const lamp = nameOf(told, told.by) === 'person' ? object(told) : undefined;
      // A lamp in a person's hand is lower than 0.5. The light goes where "at", "on", "into",
      // "onto" or "over" says.
      if (lamp && told.roles[lamp[0]!]!.high < 0.5)
        return { deed: 'glow', what: lamp[0]!, to: rolesAt(told, 'at', 'on', 'into', 'onto', 'over') };
      // "A helicopter shines its light on him"
      const lit = rolesAt(told, 'on', 'onto', 'at');
      // A ray needs a target that isn't the doer, and a word such as "light" or "beam". "The moon
      // shines on the lake" has no such word and is a plain glow.
      if (
        lit &&
        told.by.length &&
        !told.by.includes(lit[0]!) &&
        /\b(?:lights?|beams?|spotlights?|searchlights?)\b/.test(told.rest)
      )
        return { deed: 'glow', pose: 'ray', to: lit };
      // Here the eyes are what does the glowing. The colour stays undefined when none is named.
      if (/^eyes?$/.test(told.part ?? '') && told.by.length)
        return {
          deed: 'glow',
          pose: 'eyes',
          colour: brightIn(told),
        };
      // Its lamp is seen among the others.
      const { noun } = told.roles[told.by[0] ?? -1] ?? {};
      // All others in the cast that go by the same noun, as the rest of a row of houses. Only a
      // lit window needs them.
      const others = told.roles.flatMap((role, id) => (role.noun === noun && !told.by.includes(id) ? id : []));
      if (told.verb === 'glimmer' && hasWindows(nameOf(told, told.by)))
        return { deed: 'glow', pose: 'window', to: others };
      // Flickering and flashing go on and off, and the other verbs give a steady light.
      return { deed: 'glow', ...(/^(?:flicker|flash)$/.test(told.verb) && { pose: 'blink' }) };
    },
  ],
  ['rock cradle', told => (object(told) ? { deed: 'cradle', what: object(told)![0] } : { deed: 'shake' })],
  [
    'swing sway dangle',
    told => {
      // "From tree to tree"
      if (
        told.by.length &&
        /\b(?:tree|branch|vine|liana|rope)s? to (?:tree|branch|vine|liana|rope)s?\b/.test(told.rest)
      )
        return { deed: 'go', pose: 'swing', isFast: true };
      // On a rope, and there they are.
      if (nameOf(told, told.by) === 'person' && at(told, 'into', 'through', 'in'))
        return { deed: 'arrive', isFast: true };
      // Called for what it does to the roles: whether something hangs or not, it is shown swinging
      // all the same.
      hung(told);
      return object(told) ? { deed: 'wield', what: object(told)![0] } : { deed: 'shake' };
    },
  ],
  // "Has no face": that would have to be seen.
  [
    'use have be',
    told => {
      // "Has no reflection" is noted on the doers, and the deed itself is only to stay. A missing
      // face or shadow has no such mark, so it gives nothing.
      if (/^ no reflection\b/.test(told.rest)) for (const id of told.by) told.roles[id]!.isUnreflected = true;
      return /^ no (?:face|eyes|mouth|head|shadow)\b/.test(told.rest) ? undefined : { deed: 'stay' };
    },
  ],
  [
    'stop halt pause',
    told => {
      // "Stops under a lamp": up to that.
      const goal = rolesAt(told, 'under', 'at', 'by', 'beside', 'near', 'before', 'below');
      // A place to stop at comes before everything else, so even a vehicle goes up to it.
      if (goal) return { deed: 'approach', to: goal };
      // "Stops the rain": somebody has to be seen doing so.
      if (/^ (?:an?|the|his|her) /.test(told.rest)) return undefined;
      // A vehicle has to come in before it can stop, while anybody else simply stays.
      return VEHICLE.test(nameOf(told, told.by)) ? { deed: 'arrive', pose: 'stop' } : { deed: 'stay' };
    },
  ],
];
