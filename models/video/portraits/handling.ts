/*
 * Turns an event about a thing, such as drinking tea, throwing a ball or putting on a hat, into a
 * movement of the person and that thing. `handled` first settles which verb and thing are meant,
 * and wraps the thing in a function that applies a shift to it. That function, the event's text
 * and the noun then travel together as one `Handling`, which is tried on headwear and glasses and
 * after that on the table of rows, from top to bottom. The first result that isn't undefined wins,
 * so the order of the rows is part of the behaviour. If nothing fits, the caller gets undefined
 * and can look for a movement elsewhere.
 */
import type { PortraitAddition } from '../../../art/covers/posters/portraitAdditions';
import type { ItemShift, PersonMovement } from '../../../art/heads/personMovementTypes';
import type { ThingName } from '../../../art/things/drawings';
import { isDrinkThing } from '../../../art/things/holding';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { joinMovements, moveAndHold, moveAndReturn, oscillate, type PoseMovement } from './poseMovements';
import type { EntityRoleInPortrait, PortraitPerson, ResolvedEvent } from './roles';
import { findDrawableThing } from './things';

/**
 * What a row receives: the event, with `what` replaced by the thing that really moves, and the
 * texts that the row's patterns are tested against.
 */
interface Handling extends ResolvedEvent {
  /** Returns a pose in which the used thing has moved. */
  with: (shift: ItemShift) => PersonMovement;
  /**
   * The event's own words. Rows search them for details such as "big", "whole" or "in the air",
   * which change the movement but not the choice of row.
   */
  told: string;
  /**
   * For a thing that the person already has, this is the name of their first belonging, not the
   * word in the text, so patterns such as `WIND` see what is drawn. It is empty if the role has no
   * noun.
   */
  noun: string;
  /**
   * Copied from the person's belongings. It selects smaller movements or lower positions for a few
   * verbs, because more of the body is visible.
   */
  isFar?: boolean;
}

/** Minimum and maximum size of a thing in a hand, in thousandths of the picture's width. */
const LONG = { least: 460, most: 980, perPerson: 3400 } as const;
/**
 * Scales a height relative to an adult and clamps the result: 0.1 gives 340 and becomes 460, 0.2
 * gives 680 and stays, 0.3 gives 1020 and becomes 980.
 */
const longOf = (high: number) => Math.min(LONG.most, Math.max(LONG.least, high * LONG.perPerson));

/** Matches things that are raised beside the head, because they would hide the face. */
const RAISED =
  /^(?:sword|dagger|knife|blade|sabre|saber|rapier|spear|lance|trident|axe|hammer|mace|club|staff|wand|sceptre|scepter|torch|stick|bat|broom|oar|rake|shovel|scythe|flag|banner|umbrella|baguette|katana|weapon)$/;

/** Maximum height of a thing that a hand can hold, relative to an adult. */
const HELD_HIGH = 0.8;

/**
 * Makes a role for a thing that the text doesn't name, so that it can be brought into the picture.
 * The lookup must succeed: callers pass fixed nouns, and a noun added to them needs a drawable
 * thing.
 */
const bring = (noun: string): EntityRoleInPortrait => {
  const found = findDrawableThing(noun)!;
  return { is: 'other', noun, thing: found.thing, high: found.high, isAlive: false, isMany: false };
};

/**
 * Decides which field of the pose carries the shift: `thing` for one the person has, `atop` for
 * one on the head, `brought` for one that comes into the picture. Living beings and things above
 * `HELD_HIGH` give undefined, so callers also use this function as a test of whether something can
 * be moved.
 */
export function findMovementFunctionForThing(role: EntityRoleInPortrait | undefined): Handling['with'] | undefined {
  if (role?.is === 'thing') return shift => ({ thing: shift });
  // What sits on the head is moved in place, so the hand and mouth settings that most rows add are
  // cleared here instead of in each row.
  if (role?.is === 'atop') return shift => ({ atop: { ...shift, held: undefined, atMouth: undefined } });
  if (role?.is !== 'other' || role.isAlive) return undefined;
  const { thing, high } = role;
  if (high > HELD_HIGH) return undefined;
  return shift => ({ brought: { thing, long: longOf(high), shift } });
}

/**
 * Spread into a shift to put the thing in the hand. Rows leave it out where the thing flies, falls
 * or rests.
 */
const HELD = { held: 1 } as const;
const LOUD = /^(?:whistle|trumpet|horn|tuba|trombone|megaphone|bugle|vuvuzela|saxophone)$/;
const WIND = /^(?:flute|recorder|clarinet|oboe|harmonica|panpipes|ocarina|bagpipes|didgeridoo)$/;

const note = (since: number, way: number): readonly PortraitAddition[] => [
  { air: 'notes', by: 'mouth', size: 0.8 + 0.2 * way, since },
];
/**
 * The sign of the oscillation switches between two lip shapes, so the mouth jumps from one to the
 * other instead of blending.
 */
const chewing = (s: number): PersonMovement => ({ mien: { lips: oscillate(s, 0.5) > 0 ? 'small' : 'pout' } });
/**
 * Crumbs appear a second after the start, when the food has reached the mouth, and stop at 2.6
 * seconds. Their own clock starts at zero: at 1.5 seconds they are 0.5 seconds old.
 */
const crumbs = (since: number): readonly PortraitAddition[] =>
  since > 1 && since < 2.6 ? [{ air: 'crumbs', by: 'mouth', size: 1, since: since - 1 }] : [];

/**
 * A matching verb isn't a promise: `does` may return undefined, and the search then goes on.
 * "Light" with a cigar stops at the smoking row, but with a candle it falls through to the later
 * row with sparks.
 */
type Row = readonly [verbs: RegExp, does: (one: Handling) => PoseMovement | undefined];

/** Matches nouns such as "sip", after which "of" introduces the actual thing. */
const SWALLOWED = /^(?:sip|gulp|swig|drink|mouthful|swallow)$/;
const BITTEN = /^(?:bite|nibble|taste)$/;
const LICKED = /^(?:lick)$/;
const SNIFFED = /^(?:sniff|whiff|smell)$/;

/**
 * Verbs may occur in several rows, and an earlier row that returns a movement hides the later
 * ones. Before adding a verb, check the rows above for the same word and whether they can return
 * undefined.
 */
const rows: readonly Row[] = [
  [
    /^(?:drink|sip|slurp|gulp|down|quaff)$/,
    one => ({
      ...moveAndReturn(
        s => ({
          ...one.with({ ...HELD, atMouth: 1, turn: -26 - 5 * oscillate(s, 1.4) }),
          mien: { open: 0.1 },
          tilt: -5,
        }),
        [0.34, 0.8],
      ),
    }),
  ],
  [
    /^(?:lick)$/,
    one =>
      moveAndReturn(
        s => ({ ...one.with({ ...HELD, atMouth: 1, y: 26 * oscillate(s, 0.9), turn: -8 }), up: 8 * oscillate(s, 0.9) }),
        [0.25, 0.85],
      ),
  ],
  [
    /^(?:eat|bite|nibble|munch|devour|chew|taste|swallow|gobble|crunch|finish|snack)$/,
    one => ({
      ...moveAndReturn(s => ({ ...one.with({ ...HELD, atMouth: 1, turn: -8 }), ...chewing(s) }), [0.3, 0.8]),
      leaves: /\b(?:all|whole|up|one (?:bite|go)|entire)\b/i.test(one.told)
        ? one.with({ opacity: 0 })
        : one.with({ bites: /\bbig\b/i.test(one.told) ? 2 : 1 }),
      around: crumbs,
    }),
  ],
  [
    /^(?:smell|sniff|inhale)$/,
    one =>
      moveAndReturn(
        s => ({
          ...one.with({ ...HELD, atMouth: 0.86, y: 6 * oscillate(s, 1.2) }),
          mien: { open: 0 },
          up: 6 * oscillate(s, 1.6),
        }),
        [0.3, 0.8],
      ),
  ],
  [
    /^(?:kiss)$/,
    one => ({
      ...moveAndReturn({ ...one.with({ ...HELD, atMouth: 0.95 }), mien: { open: 0, lips: 'small' } }, [0.3, 0.8]),
      // Hearts wait for a second, so that the thing is at the lips first, and they grow and shrink
      // with the strength of the movement.
      around: (since, way) => (since > 1 ? [{ air: 'hearts', by: 'crown', size: way, since: since - 1 }] : []),
    }),
  ],
  [
    /^(?:blow|puff|toot|sound)$/,
    one =>
      LOUD.test(one.noun) || WIND.test(one.noun)
        ? {
            ...moveAndReturn(
              s => ({
                ...one.with({ ...HELD, atMouth: 1 }),
                mien: { lips: 'round' },
                near: 1.02 + 0.02 * oscillate(s, 0.5),
              }),
              [0.25, 0.85],
            ),
            // Wind instruments give notes from the start, while loud ones give noise after 0.8
            // seconds, with its clock reset to zero at that moment.
            around: (since, way) =>
              WIND.test(one.noun)
                ? note(since, way)
                : since > 0.8
                  ? [{ air: 'noise', by: 'mouth', size: way, since: since - 0.8 }]
                  : [],
          }
        : undefined,
  ],
  [
    /^(?:play|strum|bow|perform)$/,
    one => ({
      ...(WIND.test(one.noun) || LOUD.test(one.noun)
        ? moveAndHold(s => ({ ...one.with({ ...HELD, atMouth: 1 }), lean: 3 * oscillate(s, 1.6) }), 0.25)
        : moveAndHold(
            s => ({
              ...one.with({ ...HELD, y: -60, x: -230 + 14 * oscillate(s, 0.9), turn: 48 + 5 * oscillate(s, 0.9) }),
              lean: 3 * oscillate(s, 1.8),
              tilt: 5 * oscillate(s, 1.8),
            }),
            0.25,
          )),
      around: note,
      isLasting: true,
    }),
  ],
  [
    /^(?:pour)$/,
    one => ({
      ...moveAndReturn({ ...one.with({ ...HELD, y: -330, x: -150, turn: -34 }), gaze: [0.4, 0.9] }, [0.25, 0.85]),
      // The cup slides in from below as the movement gains strength: `way` 0.5 puts it at y 910
      // and `way` 1 at y 560. The stream waits until `way` exceeds 0.97, because before that the
      // cup isn't under it yet.
      around: (since, way) =>
        way > 0.05
          ? [
              { thing: { name: 'cup' }, by: 'picture', x: 0, y: 560 + 700 * (1 - way), size: 420 },
              ...(way > 0.97 ? ([{ air: 'stream', by: 'picture', x: 0, y: 180, size: 1, since }] as const) : []),
            ]
          : [],
    }),
  ],
  [
    /^(?:juggle|throw|toss|hurl|fling|cast|chuck|splash|empty|launch|lob|pelt)$/,
    one => {
      // Either a parsed role or a word in the text is enough, since phrases such as "at the
      // camera" may not be resolved to the viewer.
      const isAtUs =
        one.where.some(({ role }) => role.is === 'viewer') || /\b(?:camera|screen|viewer|me|us|you)\b/i.test(one.told);
      // Tested on the whole text, not on the noun, so that both "throws water at us" and "empties
      // a bucket on the camera" count as wet.
      const isWet = /\b(?:water|bucket|soup|paint|drink|tea|coffee|beer|wine|milk|juice)\b/i.test(one.told);
      // Juggling goes up and down even without a word such as "air".
      const isUp = one.event.verb === 'juggle' || /\b(?:up|air|high|catch\w*)\b/i.test(one.told);
      // Being aimed at the viewer takes precedence: "throws the ball up at the camera" skips this
      // branch and flies towards us.
      if (isUp && !isAtUs)
        return moveAndReturn(
          s => ({
            ...one.with({ y: -560 * Math.abs(oscillate(s, 2)), turn: 60 * oscillate(s, 2) }),
            gaze: [0.5, -Math.abs(oscillate(s, 2))],
            up: 12 * Math.abs(oscillate(s, 2)),
          }),
          [0.05, 0.95],
        );
      // A thing thrown at the viewer grows to 4.4 times its size and fades out, as if it passed
      // the camera. Otherwise it spins away upwards.
      const gone: ItemShift = isAtUs
        ? { x: -260, y: -460, size: 4.4, turn: -40, opacity: 0 }
        : { x: 900, y: -900, turn: 240 };
      // A liquid leaves its container, so the hand keeps the thing and tips it over, while a
      // splash covers the picture in place of a thing that flies.
      const isPoured = isWet && isAtUs;
      return {
        ...joinMovements(
          [0, 0.32, { ...one.with({ ...HELD, x: 90, y: -200, turn: 26 }), near: 0.96, lean: 4 }],
          [
            0.36,
            0.5,
            {
              ...one.with(isPoured ? { ...HELD, x: -160, y: -330, turn: -100, size: 1.2 } : gone),
              near: 1.07,
              lean: -3,
              feel: 'grin',
            },
            true,
          ],
        ),
        isLasting: isPoured,
        // `since` counts from the start of the whole movement, but the splash begins at 0.46 of
        // it. The factor removes the time before that: 4 seconds at part 0.8 become 4 × (1 −
        // 0.575) = 1.7. At 0.46 the result is zero, so the splash starts from its beginning.
        around: (since, _, part) =>
          isPoured && part > 0.46
            ? [{ air: 'splash', by: 'picture', size: 1, since: since * (1 - 0.46 / Math.max(part, 0.46)) }]
            : [],
      };
    },
  ],
  [
    /^(?:drop|lose|release|fumble|discard|abandon)$/,
    one =>
      joinMovements(
        [0, 0.24, one.with({ ...HELD, y: -190 })],
        [0.3, 0.52, one.with({ y: 1500, turn: 70, x: 60 }), true],
      ),
  ],
  [
    /^(?:clink|toast|raise|lift|hoist|hold|show|present|offer|give|hand|heave|display|wave|brandish|carry|have|get|take|grab|pick|pull|draw|bring|find|swing|shake|rattle|ring|use|wield|catch|receive|clutch|grip|reach)$/,
    one => {
      // Three positions compete here. A position above the head that the text asks for wins, then
      // things in `RAISED` go beside the head unless they are offered, and the rest is held in
      // front: "raises a sword" goes aloft, while "shows a sword" brings it closer at size 1.16.
      const { event, what } = one;
      const { verb, particle = '' } = event;
      // Taking something off or away is the opposite of holding it up. No later row has this verb,
      // so `handled` ends without a movement.
      if (verb === 'take' && /off|away/.test(particle)) return undefined;
      const isShaken = /^(?:wave|brandish|swing|shake|rattle|ring|use|wield)$/.test(verb);
      const isHigh = /\b(?:over|above)\b[^.,;]*\bhead\b|\bhigh\b|\b(?:in|into|to) the (?:air|sky)\b/i.test(one.told);
      const isNear = /^(?:show|present|offer|give|hand)$/.test(verb);
      // The person already holds the thing.
      if (one.isFar && what?.is === 'thing' && particle !== 'up' && /^(?:hold|carry|have|clutch|grip)$/.test(verb))
        return moveAndHold(s => one.with({ ...HELD, y: 8 * oscillate(s, 2.4) }), 0.1);
      // The smile belongs to showing or receiving something. It is left out for things in
      // `RAISED`, even if the verb is in this list.
      const glad = /^(?:raise|lift|hoist|show|present|offer|give|get|find|receive)$/.test(verb);
      return moveAndHold(
        s => ({
          ...one.with({
            ...HELD,
            ...(RAISED.test(one.noun) && !isNear && !isHigh
              ? { aloft: 1 }
              : isHigh
                ? { atCrown: 1, y: 40 + 16 * oscillate(s, 1.2) }
                : { y: isNear ? -210 : -170, x: -40 }),
            size: isHigh ? 0.86 : isNear ? 1.16 : 1,
            turn: isShaken ? 30 * oscillate(s, 0.8) : 3 * oscillate(s, 1.6),
          }),
          ...(glad && !RAISED.test(one.noun) && { feel: 'grin' }),
          gaze: isHigh ? [0, -0.8] : undefined,
        }),
        0.36,
      );
    },
  ],
  [
    /^(?:spin|twirl|turn|rotate|twist|whirl|flip|roll)$/,
    one => moveAndHold(s => one.with({ ...HELD, y: -150, x: -30, turn: Math.min(s, 4) * 300 }), 0.2),
  ],
  [
    /^fan$/,
    one =>
      moveAndHold(
        s => ({
          ...one.with({ ...HELD, atMouth: 0.4, turn: 16 * oscillate(s, 0.5) }),
          blown: [0.2 * oscillate(s, 0.5), s * 5],
        }),
        0.24,
      ),
  ],
  [
    /^(?:read|study|examine|inspect|check|write|draw|sketch|scribble|knit|sew|polish|clean|wipe|repair|fix|mend|stir|type|count|browse|scroll|peel|carve|cut|mix|rub|pet|stroke|wash|dust|tie|wrap|unwrap|fold|wind)$/,
    one =>
      moveAndHold(
        s => ({
          ...one.with({
            ...HELD,
            y: -210 + 10 * oscillate(s, 0.7),
            x: -70 + 16 * oscillate(s, 1.1),
            turn: 7 * oscillate(s, 0.7),
          }),
          gaze: [0.4 + 0.2 * oscillate(s, 1.8), 0.9],
          up: -12,
          lean: 2,
        }),
        0.3,
      ),
  ],
  [
    /^(?:hug|cuddle|squeeze|cradle|embrace|snuggle|press)$/,
    one => moveAndReturn({ ...one.with({ ...HELD, atMouth: 0.5 }), tilt: 10, mien: { open: 0 } }, [0.3, 0.85]),
  ],
  [
    /^(?:smoke|light|puff|suck)$/,
    one =>
      /^(?:cigar\w*|pipe|joint|lollipop)$/.test(one.noun)
        ? {
            ...moveAndHold(
              s => ({ ...one.with({ ...HELD, atMouth: 1, turn: 8 + 3 * oscillate(s, 2) }), mien: { open: 0.6 } }),
              0.3,
            ),
            // Breath follows 1.4 seconds after the start, and `isLasting` lets it continue when
            // the step of this movement is over.
            around: since => (since > 1.4 ? [{ air: 'breath', by: 'mouth', size: 0.7, since: since - 1.4 }] : []),
            isLasting: true,
          }
        : undefined,
  ],
  [
    /^(?:look|peer|spy|gaze|watch|see|search|observe|squint)$/,
    one =>
      /\b(?:through|with|into)\b/i.test(one.told) &&
      /^(?:binoculars|spyglass|telescope|lens|camera|microscope|opera|magnifyingglass)$/.test(one.noun)
        ? moveAndHold(
            s => ({
              ...one.with({ ...HELD, atEyes: 1 }),
              turn: 10 * oscillate(s, 3.4),
              across: 14 * oscillate(s, 3.4),
            }),
            0.3,
          )
        : undefined,
  ],
  [
    /^(?:light|ignite|kindle|switch)$/,
    one => ({
      ...moveAndHold({ ...one.with({ glow: 1, y: -50 }), gaze: [0.6, 0.6] }),
      around: (since, way) => [{ air: 'sparks', by: 'thing', size: 0.5 * way, since }],
    }),
  ],
  [
    /^(?:open|unfold|unlock)$/,
    one => ({
      ...moveAndReturn(
        { ...one.with({ ...HELD, size: 1.12, y: -130 }), gaze: [0.5, 0.8], feel: 'surprise' },
        [0.2, 0.7],
      ),
      // Sparks start after a second, once the thing is held up and has begun to open.
      around: (since, way) => (since > 1 ? [{ air: 'sparks', by: 'thing', size: 0.8 * way, since: since - 1 }] : []),
    }),
  ],
  [
    /^(?:put|lay|set|lower|place|hide|store|leave)$/,
    one =>
      /\bon (?:fire|(?:his|her|their) (?:own )?head)\b|\bhead\b/i.test(one.told) || one.event.particle === 'on'
        ? undefined
        : // A portrait ends above the table. Where more of the person is visible, the thing stays in the lowered hand.
          moveAndHold({ ...one.with({ y: one.isFar ? 120 : 1100 }), gaze: [0.5, 0.9] }, 0.5),
  ],
];

const GLAZED = /^(?:sunglasses|glasses|glass|spectacles?|shades|goggles)$/;
const WORN = /^(?:hat|cap|crown|helmet|tiara|beanie|wig|headgear|headdress|tophat)$/;
/**
 * Accepts kinds of headwear that `WORN` doesn't list, by looking for a listed word among the
 * noun's hypernyms.
 */
const isWorn = (noun: string) => WORN.test(noun) || hypernymsOfNoun(noun, 2).some(one => WORN.test(one));

/**
 * Runs before the rows because "put", "get" and "receive" also occur there, and those rows would
 * hold the hat in the hand or lay it down. Glasses are tested first, since their verbs need no
 * "on".
 */
const putOnHeadOrNose = ({ with: moves, told: text, event, noun, what }: Handling): PoseMovement | undefined => {
  if (GLAZED.test(noun) && /^(?:put|wear|try|get)$/.test(event.verb)) {
    // A word that begins with "sun", "dark", "cool" or similar anywhere in the text makes the
    // lenses dark, so "puts on cool glasses" gives dark ones and "puts on her glasses" clear ones.
    const glazed =
      /^(?:sun|shade|dark)/.test(noun) || /\b(?:sun|dark|shades|cool|black)/i.test(text) ? 'dark' : 'clear';
    // The hand gesture returns to rest, and `leaves` keeps the glasses on the face afterwards.
    return { ...moveAndReturn({ act: 'spectacles', feel: 'smirk' }, [0.35, 0.6]), leaves: { glazed } };
  }
  // Wearing needs no particle, the other verbs need "on", and a phrase such as "on her head"
  // suffices with whatever verb.
  const isOn =
    (/^(?:put|wear|set|place|try|get|receive)$/.test(event.verb) &&
      (event.particle === 'on' || event.verb === 'wear')) ||
    /\b(?:on|onto) (?:his|her|their|its|the) (?:own )?head\b/i.test(text);
  // If the text mentions a head, the thing needn't be headwear: "puts a teapot on her head" is
  // shown as told. Without a head, only headwear passes.
  if (!isOn || !(isWorn(noun) || /\bhead\b/i.test(text))) return undefined;
  // A hat that is already on the head can't be put on again, so the person touches it and it dips
  // slightly.
  if (what?.is === 'atop') return moveAndReturn({ act: 'salute', atop: { y: 14 } }, [0.3, 0.8]);
  return {
    ...moveAndHold(
      s => ({ ...moves({ atCrown: 1, size: 1.5, y: 70 }), ...(s < 3 && { act: 'salute' }), feel: 'smile' }),
      0.45,
    ),
    // The person no longer wears their old hat, because the new one replaces it.
    leaves: { isBare: true },
  };
};

/**
 * Matches parts of words, so "teapot" and "jug" both pass. "Can" must end the word, which keeps
 * out "candle".
 */
const POTS = /pot|jug|bottle|pitcher|can$|carafe|kettle|bucket|milk/;

/**
 * Finds a verb or thing that differs from the grammatical one, and returns undefined if the parsed
 * ones should stand. In "takes a sip of tea" the object is "sip", so the verb becomes "drink" and
 * the thing comes from the "of" phrase. "Takes a bite" without further words uses the person's own
 * thing or an apple.
 */
function findActualVerbAndThing(
  one: ResolvedEvent,
  { had }: PortraitPerson,
): { verb: string; role: EntityRoleInPortrait } | undefined {
  const { what, where, event } = one;
  const noun = what && 'noun' in what ? what.noun : '';
  const verb = SWALLOWED.test(noun)
    ? 'drink'
    : BITTEN.test(noun)
      ? 'eat'
      : LICKED.test(noun)
        ? 'lick'
        : SNIFFED.test(noun)
          ? 'smell'
          : '';
  const own = had.things[0];
  const mine: EntityRoleInPortrait | undefined = own ? { is: 'thing', noun: own } : undefined;
  const isDrink = (verb || event.verb) === 'drink' || /^(?:sip|slurp|gulp|quaff)$/.test(event.verb);
  // A drink needs a vessel: a person who holds a book gets a cup instead of drinking from the
  // book.
  const usual = isDrink ? (own && isDrinkThing(own as ThingName) ? mine : bring('cup')) : mine;
  // Comes before the search for a named thing, so a distant person with a drink uses that one,
  // even if the text names another.
  if (had.isFar && isDrink && own && isDrinkThing(own as ThingName)) return { verb: 'drink', role: mine! };
  if (verb && /^(?:take|have|give|get)$/.test(event.verb)) {
    const of = where.find(({ role }) => role.is === 'thing' || role.is === 'other')?.role;
    const role = of ?? usual ?? bring('apple');
    return { verb, role };
  }
  const isAlone =
    (!what || what.is === 'self') &&
    /^(?:drink|sip|slurp|gulp|eat|bite|munch|chew|lick|smell|sniff|knit|read|write|paint|draw|fan)$/.test(event.verb);
  // Reached when the person has nothing and the verb isn't drinking, because `usual` takes
  // precedence. That is why drinking verbs have no entry.
  const tools: Partial<Record<string, string>> = {
    knit: 'yarn',
    read: 'book',
    write: 'pencil',
    draw: 'pencil',
    paint: 'paintbrush',
    eat: 'apple',
    bite: 'apple',
    fan: 'handfan',
    munch: 'apple',
  };
  // The object of pouring is usually the liquid, so it is ignored, and a vessel is moved instead:
  // the person's own if its name fits, otherwise a teapot.
  if (event.verb === 'pour') return { verb: 'pour', role: own && POTS.test(own) ? mine! : bring('teapot') };
  const role = isAlone ? (usual ?? (tools[event.verb] ? bring(tools[event.verb]!) : undefined)) : undefined;
  return role && { verb: event.verb, role };
}

const VERBS_WITH_PREPOSITION =
  /^(?:drink|sip|slurp|eat|bite|nibble|lick|chew|munch|smell|sniff|blow|play|strum|read|write|draw|paint|knit|stir|pull|tug|hold|work|fiddle|knock|tap|ring|cling|clutch|puff|suck|look|peer|spy|gaze|watch|search)$/;

/** Returns the movement for an action with a thing; undefined if a portrait can't show it. */
export function handled(one: ResolvedEvent, sitter: PortraitPerson): PoseMovement | undefined {
  // An object that can't be moved ends the search, and the thing after a preposition counts only
  // if there is no object. "Looks through binoculars" has none, so the binoculars are used.
  const { event, where } = one;
  const of = findActualVerbAndThing(one, sitter);
  const isReaching = VERBS_WITH_PREPOSITION.test(event.verb);
  const reached = !isReaching
    ? undefined
    : where.find(
        ({ how, role }) =>
          /^(?:into|in|on|at|from|with|of|out of|through)$/.test(how) && findMovementFunctionForThing(role),
      )?.role;
  const role = of?.role ?? (findMovementFunctionForThing(one.what) ? one.what : one.what ? undefined : reached);
  const moves = findMovementFunctionForThing(role);
  if (!role || !moves) return undefined;
  const noun = 'noun' in role ? role.noun : '';
  // `event` keeps the parsed verb, while the rows are chosen by the replaced one. For "takes a
  // sip", the verb "drink" picks the row, but `event.verb` is still "take" inside it.
  const handling: Handling = {
    ...one,
    what: role,
    with: moves,
    told: event.told,
    isFar: sitter.had.isFar,
    noun: role.is === 'thing' ? (sitter.had.things[0] ?? noun) : noun,
  };
  const verb = of?.verb ?? event.verb;
  const dressed = putOnHeadOrNose(handling);
  if (dressed) return dressed;
  for (const [verbs, does] of rows) {
    const course = verbs.test(verb) ? does(handling) : undefined;
    if (course) return course;
  }
  return undefined;
}
