/*
 * Turns one event of a prompt into a movement: `to` gives the pose at a moment, `way` how far it
 * applies, and `around` the things and particles drawn with it. The exported movement functions
 * each handle one kind of subject, such as a particle, the weather, a new arrival or a belonging,
 * and return undefined for an event they don't recognise. Within a function, the first matching
 * case wins, so special cases stand before general ones. No state is kept between calls; each
 * picture follows from the time passed in.
 */
import type { ParticleEffectName, PortraitAddition } from '../../../art/covers/posters/portraitAdditions';
import { table } from '../../../kit/table';
import { findBelongingMovement } from './belongings';
import { findMovementFunctionForThing } from './handling';
import { joinMovements, moveAndHold, moveAndReturn, oscillate, type PoseMovement } from './poseMovements';
import type { BelongingRole, NewArrivalRole, ResolvedEvent } from './roles';

/**
 * Spread first into movements that consist of additions alone: the pose stays as it is, and the
 * properties after it supply what is drawn.
 */
const NO_MOVEMENT: Pick<PoseMovement, 'to' | 'way'> = { to: () => ({}), way: () => 0 };

/**
 * The patterns match whole nouns, and the first matching row wins. The last column is the place
 * where the particles start if the text names no part of the head.
 */
const EFFECTS_BY_NOUN: readonly (readonly [RegExp, ParticleEffectName, PortraitAddition['by']])[] = [
  [/^(?:steam|vapou?r)$/, 'steam', 'thing'],
  [/^(?:smoke|fumes|dust|fog|mist)$/, 'smoke', 'chest'],
  [/^(?:flames?|fire|blaze)$/, 'flames', 'chest'],
  [/^(?:music|notes?|melody|song|tune)$/, 'notes', 'mouth'],
  [/^(?:hearts?|love)$/, 'hearts', 'crown'],
  [/^(?:bubbles?|soap)$/, 'bubbles', 'chest'],
  [/^(?:sparks?|sparkles?|glitter|magic|stardust|spell)$/, 'sparks', 'chest'],
  [/^(?:confetti|streamers|balloons)$/, 'confetti', 'picture'],
  [/^(?:tears?)$/, 'tears', 'eyes'],
  [/^(?:sweat)$/, 'sweat', 'eyes'],
];

/**
 * For "steam comes out of his ears", the row for steam says `thing`, but "ears" moves the steam to
 * the crown. The head is tested before the mouth and the mouth before the eyes, so a text with
 * "head" and "eyes" also gives the crown.
 */
export function airEffectMovement(noun: string, text = ''): PoseMovement | undefined {
  const [, air, by] = EFFECTS_BY_NOUN.find(([said]) => said.test(noun)) ?? [];
  if (!air || !by) return undefined;
  const at = /\b(?:ears?|head|hair|hat)\b/i.test(text)
    ? 'crown'
    : /\b(?:mouth|nose|lips)\b/i.test(text)
      ? 'mouth'
      : /\beyes?\b/i.test(text)
        ? 'eyes'
        : by;
  return {
    ...NO_MOVEMENT,
    isLasting: true,
    // The size reaches 1 after two thirds of a time unit. At exactly 0, the product is 0, and
    // `way` is used instead.
    around: (since, way) => [{ air, by: at, size: Math.min(1, since * 1.5) || way, since }],
  };
}

export function weatherMovement(
  noun: string,
  { event: { verb, told: text } }: ResolvedEvent,
): PoseMovement | undefined {
  if (/^(?:wind|breeze|gust|storm|hurricane|gale)$/.test(noun)) {
    const strong = /\b(?:strong|storm|hurricane|gale|wild\w*|hard|heavy)\b/i.test(text) ? 1.2 : 0.8;
    // Covers both word orders, "blows his hat off" and "takes his hat". The gap between the words
    // may not contain a full stop, comma or semicolon, so that a hat in another clause doesn't
    // count.
    if (
      /\b(?:hat|cap|crown|hood|boat|helmet)\b[^.,;]*\b(?:off|away)\b|\b(?:off|takes?|steals?|catch\w*|grabs?)\b[^.,;]*\b(?:hat|cap|crown)\b/i.test(
        text,
      )
    )
      return {
        ...moveAndHold(s => ({ atop: { x: 900, y: -500, turn: 120 }, blown: [strong, s * 5], feel: 'surprise' }), 0.5),
        isLasting: true,
      };
    return {
      ...moveAndHold(
        s => ({
          blown: [strong * (0.8 + 0.3 * oscillate(s, 1.9)), s * 5.4],
          tilt: 3 * oscillate(s, 1.7),
          lean: 1.6 * oscillate(s, 2.1),
          mien: { open: 0.7 },
        }),
        0.16,
      ),
      isLasting: true,
    };
  }
  if (/^shadow$/.test(noun))
    return {
      ...moveAndHold(
        s => ({
          shade: {
            x: 330 + 90 * oscillate(s, 2.6),
            y: -240 - 60 * Math.abs(oscillate(s, 1.7)),
            size: 1.3 + 0.1 * oscillate(s, 2.1),
          },
        }),
        0.4,
      ),
      isLasting: true,
    };
  // These nouns are recognised but leave the person still. Returning undefined here would say that
  // the event is unknown.
  if (/^(?:snow|rain|hail|thunder|lightning|night|day|morning|evening|dusk|dawn|dark|darkness)$/.test(noun))
    return NO_MOVEMENT;
  if (/^(?:light|sunlight|moonlight|daylight|sunshine)$/.test(noun) && !/^(?:go|fade|die)$/.test(verb))
    return {
      ...NO_MOVEMENT,
      isLasting: true,
      // The light grows evenly until 1.5 and then stays: at 0.75, its size is 0.55, and from 1.5
      // on 1.1.
      around: since => [
        { air: 'daylight', by: 'picture', x: 250, y: -60, size: 1.1 * Math.min(1, since / 1.5), isBehind: true },
      ],
    };
  return undefined;
}

const RISES = /^(?:fly|rise|soar|float|drift|flutter|ascend|hover)$/;
const FALLS = /^(?:fall|drop|rain|tumble|land|crash|descend|sink)$/;
const HOPS = /^(?:jump|hop|leap|bounce|skip)$/;
const COMES =
  /^(?:come|appear|enter|arrive|land|sit|approach|pop|peek|join|emerge|show|climb|crawl|sneak|stand|perch|settle|wait|look|stare|watch|grow|rest|lie)$/;
const GOES =
  /^(?:swim|run|walk|pass|cross|go|gallop|drive|ride|sail|roll|slide|race|rush|chase|march|move|trot|waddle|dance|circle|spin|float|drift|fly|flutter|swirl|whirl|travel|zoom|speed|hover|orbit|jump|hop|leap|bounce|soar|follow|wander|dash|glide)$/;
const ONTO = /\bon(?:to)? (?:his|her|their|its|the|top of)\b[^.,;]*\b(?:head|hair|hat|shoulder|hand|finger|nose)\b/i;

/**
 * Copies the thing to recolour it, so that the role passed in stays unchanged.
 */
const seenAs = (thing: NewArrivalRole['thing']) => (thing.name === 'tomcat' ? { ...thing, colour: '#2E2A3A' } : thing);

/**
 * Living things are scaled by 900 and others by 1500, then kept within limits. A living thing of
 * 0.5 gets 450 and a lifeless one 750; at 0.6, the lifeless one would get 900 and is cut to 820.
 */
const high = ({ high: own, isAlive }: NewArrivalRole) =>
  Math.min(820, Math.max(isAlive ? 330 : 260, own * (isAlive ? 900 : 1500)));

/**
 * Tries the cases from special to general: sun or moon, a thief, something that settles on the
 * person, falling, arriving and finally passing by or circling.
 */
export function entranceMovement(
  role: NewArrivalRole,
  { event, where, what }: ResolvedEvent,
): PoseMovement | undefined {
  const { verb, told: text, particle = '' } = event;
  const { isMany } = role;
  const thing = seenAs(role.thing);
  const long = high(role) * (isMany ? 0.62 : 1);
  const seconds = 3.4;
  const isBehind = /\bbehind\b|\bbackground\b|\bwindow\b|\bsky\b/i.test(text);
  if (/^(?:sun|moon)$/.test(thing.name)) {
    // "Set" and "sink" are enough by themselves, but "go" needs a particle such as "down";
    // otherwise the sun or moon rises.
    const isDown = /^(?:set|sink|fall|go)$/.test(verb) && /\b(?:set|sink|down)/.test(`${verb} ${particle}`);
    return {
      ...NO_MOVEMENT,
      isLasting: true,
      around: since => {
        // The exponent makes the movement quick at first and slow towards its end at 3. A rising
        // sun goes from y = 540 to -560, a setting one the opposite way, and its light grows or
        // shrinks with it.
        const up = Math.min(1, since / 3) ** 0.7;
        const y = -560 + 1100 * (isDown ? up : 1 - up);
        return [
          {
            air: thing.name === 'sun' ? 'daylight' : 'dusk',
            by: 'picture',
            x: 250,
            y,
            size: isDown ? 1 - up : up,
            isBehind: true,
          },
          { thing, by: 'picture', x: 250, y, size: 380, isBehind: true },
        ];
      },
    };
  }
  const isFlying =
    RISES.test(verb) ||
    /\b(?:bird|butterfly|bee|bat|dove|gull|owl|raven|balloon|kite|plane|fairy|ghost|fish|leaf|feather|petal|paper)/.test(
      thing.name,
    );
  // Despite its name, this holds the function that moves the taken thing, or undefined if the verb
  // takes nothing or no such function is found.
  const isTakingThing = /^(?:steal|take|grab|snatch|pinch|nick|catch|get|eat|carry)$/.test(verb)
    ? findMovementFunctionForThing(what)
    : undefined;
  if (isTakingThing && (what?.is === 'thing' || what?.is === 'other')) {
    const [arrived, left] = [0.8, 1.1];
    // The thief comes in from 620, waits at 0 between 0.8 and 1.1, and leaves again; at 2.1, it is
    // 560 away. The taken thing uses the same function after 1.1, so that both leave together.
    const across = (since: number) =>
      since < arrived ? 620 * (1 - since / arrived) ** 1.6 : since < left ? 0 : 560 * (since - left) ** 1.5;
    return {
      to: s => ({
        ...isTakingThing({ x: s > left ? across(s) : 0, y: s > left ? -40 * Math.abs(oscillate(s, 0.5)) : 0 }),
        feel: s > left - 0.3 ? 'surprise' : undefined,
        gaze: s > 0.8 ? [0.8, 0.6] : undefined,
      }),
      // Applies in full from the start, because the thing's offset must keep up with the thief's,
      // which is not scaled.
      way: part => (part > 0 ? 1 : 0),
      around: since => [
        {
          thing,
          by: what.is === 'thing' ? 'thing' : 'side',
          x: 150 + across(since),
          y: 70 - 26 * Math.abs(oscillate(since, 0.5)),
          size: long * 1.8,
          isMirrored: since < left,
        },
      ],
    };
  }
  const onto = where.find(({ role }) => role.is === 'part' || role.is === 'atop' || role.is === 'self');
  if (ONTO.test(text) || (onto && /^on/.test(onto.how)) || /\bhead\b/i.test(text)) {
    const by = /\bnose\b/i.test(text) ? 'eyes' : /\b(?:shoulder|hand|finger)\b/i.test(text) ? 'side' : 'crown';
    // The height at which the thing comes to rest. On the crown, it depends on the thing's own
    // size: one of 500 rests at -170.
    const down = by === 'side' ? -330 : by === 'eyes' ? 80 : -long * 0.34;
    return {
      ...moveAndReturn(
        s => (s > 1.4 ? { gaze: [by === 'side' ? 0.8 : 0, by === 'crown' ? -1 : 0.3], feel: 'surprise', up: -14 } : {}),
        [0.5, 0.95],
      ),
      isLasting: true,
      around: since => {
        // Falls from 1 to 0 by 1.6, quickly at first. At 0.8 it is 0.25, so the thing is still 225
        // above its place. The wobble grows as this shrinks, so it begins only on the way in.
        const far = (1 - Math.min(1, since / 1.6)) ** 2;
        return [
          {
            thing,
            by,
            x: (isFlying ? 700 : 30) * far,
            y: down - 900 * far,
            size: long * (by === 'eyes' ? 0.6 : by === 'side' ? 1.5 : 1),
            turn: 4 * oscillate(since, 1.7) * (1 - far),
          },
        ];
      },
    };
  }
  const count = isMany ? 6 : 1;
  // Words such as "past" or "across" turn an arrival into a passage, so a bird that "flies" or
  // "hops" by doesn't stop beside the person.
  const isComing = COMES.test(verb) && !/\b(?:past|by|away|through|across|around)\b/.test(`${particle} ${text}`);
  if (!isComing && !GOES.test(verb) && !FALLS.test(verb) && !HOPS.test(verb)) return undefined;
  if (FALLS.test(verb))
    return {
      ...NO_MOVEMENT,
      isLasting: true,
      // Draws two copies for a single thing and twelve for many, so that another one follows while
      // the first is on its way.
      around: since =>
        Array.from({ length: count * 2 }, (_, i) => {
          // Each copy falls from -1000 to 1000 in 2.6 and starts again at the top; `i * 0.37`
          // staggers them.
          const part = (since / 2.6 + i * 0.37) % 1;
          // Hides a copy that would first appear in mid-air. The second one starts at 0.37, which
          // is y = -260, so it has size 0 until its next fall begins at about 1.64.
          const isOut = since / 2.6 + i * 0.37 < 1 && i > 0;
          return {
            thing,
            by: 'picture',
            x: ((i * 311) % 900) - 450,
            y: -1000 + part * 2000,
            size: isOut ? 0 : long * 0.8,
            turn: part * 160 * (i % 2 ? 1 : -1),
          } satisfies PortraitAddition;
        }),
    };
  if (isComing)
    return {
      ...moveAndHold(s => (s > 1 ? { gaze: [0.8, 0.5] } : {}), 0.5),
      isLasting: true,
      around: since => {
        // Brings the thing from x = 600 to 40 by 1.5, after which it stays beside the person; at
        // 0.75, it is at 180.
        const far = (1 - Math.min(1, since / 1.5)) ** 2;
        return [
          {
            thing,
            by: 'side',
            x: 40 + 560 * far,
            y: -20 + 260 * far - 8 * Math.abs(oscillate(since, 1.2)),
            size: long * 1.25,
            isBehind,
            isMirrored: true,
          },
        ];
      },
    };
  const isFlyingAround = /^(?:circle|orbit|swirl|whirl)$/.test(verb) || /\baround\b/i.test(text);
  const placeOf = (since: number, i: number): PortraitAddition => {
    // Progress of one copy across the picture: 0 is the left end at -780 and 1 the right end at
    // 780. Later copies start below 0 and have no size until -0.05, so the third appears at about
    // 0.71.
    const own = since / seconds - i * 0.13;
    // Several things are scattered over heights from -500 to 399. A single one passes high up if
    // it flies and low down if it doesn't.
    const lane = isMany ? ((i * 277) % 900) - 500 : isFlying ? -330 : 470;
    if (isFlyingAround) {
      // One round takes 3.4 / 0.8 = 4.25. The delay in `own` takes back part of the 1.05, so
      // neighbours are about 0.4 radians apart. A positive sine means the near side: larger, lower
      // and in front of the person; a negative one puts the thing behind.
      const turn = own * 2 * Math.PI * 0.8 + i * 1.05;
      return {
        thing,
        by: 'eyes',
        x: 520 * Math.cos(turn),
        y: 130 * Math.sin(turn) - 60 * (i % 3),
        size: long * (1 + 0.2 * Math.sin(turn)),
        isBehind: Math.sin(turn) < 0,
        isMirrored: Math.sin(turn) > 0,
      };
    }
    // The absolute value, subtracted from y, lifts the thing above its lane but never below it.
    const hop = HOPS.test(verb) || !isFlying ? 34 * Math.abs(oscillate(since + i * 0.2, 0.7)) : 0;
    return {
      thing,
      by: 'picture',
      x: -780 + 1560 * own,
      y: lane + (isFlying ? 60 * oscillate(since + i * 0.7, 2.2) : 0) - hop,
      size: own < -0.05 ? 0 : long,
      isBehind: isBehind || i % 2 === 1,
      turn: 4 * oscillate(since + i, 1.3),
    };
  };
  // The eyes follow a single passing thing from left to right: the gaze is -1 at 0, 0 at 1.7 and 1
  // from 3.4 on.
  return {
    ...moveAndReturn(s => ({ gaze: [Math.min(1, -1 + (2 * s) / seconds), isFlying ? -0.3 : 0.5] }), [0.1, 0.9]),
    isLasting: true,
    around: since => Array.from({ length: count }, (_, i) => placeOf(since, i)),
  };
}

const FALLS_OFF = /^(?:fall|drop|come|float|drift|fly|blow|flutter)$/;
const ATTACKS = /^(?:bite|peck|hit|slap|kick|attack|pinch|scratch|poke|nibble|punch|lick|kiss|bonk|sting|tickle|nip)$/;

/**
 * The role decides which slot of the pose moves, so most cases serve things in the hand and on the
 * head alike.
 */
export function belongingMovementForEvent(
  role: BelongingRole,
  { event, what, where }: ResolvedEvent,
): PoseMovement | undefined {
  const slot = role.is;
  const { verb, told: text } = event;
  if (ATTACKS.test(verb) && (what?.is === 'self' || what?.is === 'part')) {
    const isKind = /^(?:lick|kiss|nibble|tickle)$/.test(verb);
    // Cutting off the negative half leaves a pause between two strikes. The person's head and body
    // use the same value, so they recoil exactly when struck.
    const peck = (s: number) => Math.max(0, oscillate(s, 1.3));
    return moveAndReturn(
      s => ({
        [slot]:
          slot === 'atop'
            ? { x: 150 * peck(s), y: 130 * peck(s), turn: 62 * peck(s) }
            : { atMouth: 0.5 * peck(s), turn: -20 * peck(s) },
        feel: isKind ? 'laugh' : s > 0.5 ? 'shout' : 'surprise',
        tilt: -7 * peck(s),
        across: -10 * peck(s),
      }),
      [0.1, 0.92],
    );
  }
  if (/^(?:door|gate|window|book|box|chest|gift|letter|suitcase)$/.test(role.noun) && /^open/.test(verb))
    return {
      ...moveAndHold({ [slot]: { narrow: 0.46, x: 60 } }, 0.6),
      isLasting: true,
      around: (_, way) => [{ air: 'daylight', by: 'thing', x: -40, y: 200, size: 0.34 * way, colour: '#FFF6D2' }],
    };
  // The cosine takes the width from 1 through 0 to -1 and back, which looks like a spin.
  if (verb === 'turn' && /\binto\b/i.test(text))
    return {
      ...moveAndReturn(
        s => ({ [slot]: { y: -60 * Math.abs(oscillate(s, 0.9)), narrow: Math.cos(s * 5) } }),
        [0.1, 0.9],
      ),
      around: since => [{ air: 'sparks', by: slot === 'atop' ? 'crown' : 'thing', size: 0.9, since }],
    };
  // "Leave" with an optional s is needed for the plural "leaves", which doesn't begin with "leaf".
  if (/^(?:petal|blossom|leaf|leave)s?$/.test(role.noun) && FALLS_OFF.test(verb))
    return {
      ...moveAndHold(s => ({ shed: Math.min(1, s / 1.7), gaze: [0.5, 0.9] }), 0.12),
      isLasting: true,
      around: since => [{ air: 'petals', by: 'thing', size: 1, since }],
    };
  if (role.isPiece && /^(?:fall|drop|come|break|slide|slip|melt|fly|tumble|snap)$/.test(verb))
    return {
      to: () => ({ thing: { split: 1 }, feel: 'surprise', gaze: [0.5, 0.9] }),
      // Complete after about a third of the time and never reduced again, so what is broken stays
      // broken.
      way: part => Math.min(1, part / 0.34),
    };
  const isHeadwearTaken =
    where.some(({ how, role: one }) => how === 'with' && one.is === 'atop') ||
    (what?.is === 'atop' && slot === 'thing');
  // First the thing reaches the crown, then it and the headwear get the same offset, so that they
  // fly off as one.
  if (isHeadwearTaken)
    return joinMovements(
      [0, 0.34, { thing: { atCrown: 1 }, feel: 'surprise' }],
      [0.4, 0.8, { thing: { atCrown: 1, x: 500, y: -1100 }, atop: { x: 500, y: -1100 }, gaze: [0.4, -1] }, true],
    );
  // May be undefined; the sparks and beams below are added only to a movement that was found.
  const own = findBelongingMovement(text, slot === 'atop');
  if (own && /^(?:glow|sparkle|glitter|shine|twinkle|gleam)$/.test(verb))
    return {
      ...own,
      isLasting: true,
      around: (since, way) => [
        { air: 'sparks', by: slot === 'atop' ? 'crown' : 'thing', y: slot === 'atop' ? 0 : 140, size: way, since },
      ],
    };
  const isBright = /\b(?:light|glow|shin|gleam|flash|turns? on)\w*/i.test(text);
  return own && isBright && /^(?:lighthouse|lantern|lamp|torch|flashlight|beacon|spotlight|headlight)$/.test(role.noun)
    ? { ...own, isLasting: true, around: (since, way) => [{ air: 'beams', by: 'thing', size: way, since }] }
    : own;
}

export function hairAndGlassesMovement(
  noun: string,
  { event: { verb, told: text } }: ResolvedEvent,
): PoseMovement | undefined {
  // "Tears" asks for crying, but "a tear" only for a single one.
  if (noun === 'tear' && !/\btears\b/i.test(text))
    return {
      ...moveAndHold({ feel: 'sorrow', tilt: 3 }, 0.3),
      isLasting: true,
      around: since => [{ air: 'tear', by: 'eyes', size: 1, since }],
    };
  if (/^(?:fangs?|teeth|tooth)$/.test(noun) && /^(?:show|shine|flash|appear|glint|sparkle)$/.test(verb))
    return moveAndHold({ feel: 'grin' });
  const isHair = /^(?:hair|beard|moustache|mustache|braid|braids|plait|plaits|ponytail|curls?|locks?)$/.test(noun);
  if (isHair && /^(?:move|blow|wave|flow|float|flutter|fly|sway|drift|dance|swirl|swing|stir)$/.test(verb)) {
    // In water, the hair swings around 0, to both sides, and bubbles rise; in air, it swings
    // around 0.5, so it leans one way.
    const isWater = /\b(?:water|underwater|sea|river)\b/i.test(text);
    return {
      ...moveAndHold(
        s => ({
          blown: [isWater ? 0.5 * oscillate(s, 4) : 0.5 + 0.3 * oscillate(s, 2.3), s * 4],
          tilt: 2.4 * oscillate(s, 2.6),
        }),
        0.2,
      ),
      isLasting: true,
      around: since => (isWater ? [{ air: 'bubbles', by: 'chest', size: 0.7, since }] : []),
    };
  }
  if (isHair && /^(?:shake|tremble|twitch|quiver|wobble|bristle|wiggle|vibrate|bounce|jiggle)$/.test(verb))
    return {
      ...moveAndHold(s => ({ blown: [0.44 * oscillate(s, 0.3), s * 9], up: 4 * oscillate(s, 0.3) }), 0.2),
      isLasting: true,
    };
  // Lets "his eyes turn red" glow like "his eyes shine". Without a colour in the text, the verb
  // alone decides.
  const isColoured =
    /^(?:turn|become|go|get)$/.test(verb) && /\b(?:red|white|black|green|blue|yellow|gold|purple)\b/i.test(text);
  if (/^eyes?$/.test(noun) && (isColoured || /^(?:light|glow|shine|flash|gleam|burn|sparkle|blaze)$/.test(verb)))
    return {
      ...NO_MOVEMENT,
      isLasting: true,
      around: since => [
        {
          air: 'glow',
          by: 'eyes',
          size: Math.min(1, since) * (0.86 + 0.14 * oscillate(since, 1)),
          colour: findPaintColour(text),
        },
      ],
    };
  return undefined;
}

const COLOURS = table<Readonly<Record<string, string>>>({
  red: '#D8202E',
  blue: '#2A62C8',
  green: '#2E9A50',
  yellow: '#F2C62A',
  orange: '#F0802A',
  pink: '#F07AB0',
  purple: '#7A3AB0',
  black: '#16121E',
  white: '#FBF8F2',
  gold: '#E0AE3A',
  golden: '#E0AE3A',
});

/**
 * Takes the first colour in the order of the text, so "blue and red" gives blue. Only whole words
 * count, which is why "gold" and "golden" both have an entry.
 */
export const findPaintColour = (text: string) =>
  COLOURS[
    text
      .toLowerCase()
      .match(/\p{L}+/gu)
      ?.find(word => word in COLOURS) ?? ''
  ];

export function movementForPaintingOverScreen({ event }: ResolvedEvent): PoseMovement | undefined {
  const { verb, told: text } = event;
  if (
    !/^(?:paint|spray|colou?r|cover|smear|brush)$/.test(verb) ||
    !/\b(?:screen|camera|everything|picture|lens|glass|wall|whole)\b/i.test(text)
  )
    return undefined;
  const colour = findPaintColour(text) ?? COLOURS.red;
  const [rows, from, long] = [6, 0.5, 3.4];
  // Stays 0 until 0.5 and reaches 1 at 3.9. The hand and the paint share this value, so the paint
  // never runs ahead of the hand.
  const done = (since: number) => Math.max(0, Math.min(1, (since - from) / long));
  return {
    to: s => {
      // The whole part is the row and the rest the way along it. Even rows run from x = -520 to
      // 260 and odd ones back, so the hand doesn't jump between rows. At 1.35, `part` is 1.5:
      // halfway through the second row, at x = -130 and y = -815.
      const part = done(s) * rows;
      const far = part % 1;
      return {
        thing: {
          held: 1,
          x: 260 * (Math.floor(part) % 2 ? 1 - far : far) - 520 * (Math.floor(part) % 2 ? far : 1 - far),
          y: -1250 + 290 * Math.min(rows - 1, part),
          size: 0.9,
        },
        feel: 'grin',
      };
    },
    way: part => Math.min(1, part / 0.1),
    isLasting: true,
    around: since => [{ air: 'paint', by: 'picture', size: done(since), colour }],
  };
}
