/*
 * Turns one resolved event of a sentence into a pose movement for a portrait. The table pairs verb
 * patterns with builders, which read the sentence text or the resolved roles and return undefined
 * when the verb fits but the rest of the sentence doesn't. Verbs such as "go", "turn" and "catch"
 * stand in several rows, so these refusals tell their meanings apart. Many builders spread a pose
 * from the shared movement helpers and add `around`, a function that lists the effects drawn at
 * each moment. Glasses, patches and headwear are handled apart from the table, by a chain of early
 * returns whose order decides the result.
 */
import type { PortraitAddition } from '../../../art/covers/posters/portraitAdditions';
import { findPaintColour } from './eventMovements';
import {
  joinMovements,
  moveAndHold,
  moveAndReturn,
  oscillate,
  type PoseMovement,
  PUSH_GLASSES_UP,
} from './poseMovements';
import type { ResolvedEvent } from './roles';

/**
 * The pattern sees only the verb, so a builder that depends on an object or a phrase must check it
 * itself and return undefined if it's absent.
 */
type Row = readonly [verbs: RegExp, does: (one: ResolvedEvent) => PoseMovement | undefined];

/**
 * Builds an `around` function for an effect that starts after `from` and keeps its own clock,
 * which begins at zero then. The size grows with that clock up to 1, but is never below `way`
 * times `size`. With `from` 0.6, `since` 0.8 and `way` 0.1, the effect is drawn at size 0.2 and
 * age 0.2.
 */
const lasting =
  (air: PortraitAddition['air'], by: PortraitAddition['by'], size = 1, from = 0): PoseMovement['around'] =>
  (since, way) =>
    since > from ? [{ air, by, size: size * Math.max(way, Math.min(1, since - from)), since: since - from }] : [];

/**
 * Half the time of an eye roll, in the units of `s`: the eyes are highest at 0.8 and arrive at the
 * other side at 1.6.
 */
const EYE_ROLL_SHARE = 0.8;

export const movementsForVerbsWithoutObject: readonly Row[] = [
  [
    /^(?:cry|weep|sob|bawl|wail)$/,
    () => ({
      ...moveAndHold(s => ({ feel: 'crying', up: -8 + 5 * oscillate(s, 0.7), tilt: 5 }), 0.24),
      around: lasting('tears', 'eyes', 1, 0.6),
      isLasting: true,
    }),
  ],
  [
    /^(?:sweat|perspire)$/,
    () => ({
      ...moveAndHold(s => ({ feel: 'worry', across: 3 * oscillate(s, 0.3) }), 0.2),
      around: lasting('sweat', 'eyes'),
      isLasting: true,
    }),
  ],
  [
    /^(?:sneeze|cough|burp|hiccup)$/,
    () => ({
      ...joinMovements(
        [0, 0.34, { up: 34, tilt: -7, feel: 'asleep', mien: { lips: 'round' } }],
        [0.38, 0.48, { up: -70, tilt: 2, near: 1.07, feel: 'shout', mien: { lids: 'shut' } }],
        [0.62, 0.9, { up: 0, tilt: 0, near: 1, feel: 'tired' }],
      ),
      // The breath bursts out at 0.42, inside the second step, where the head jerks forward. The
      // factor turns `since` into the time after that moment, provided both run evenly: at `part`
      // 0.84, half of `since` remains. The condition also keeps the division away from a `part` of
      // zero.
      around: (since, _, part) =>
        part > 0.42 ? [{ air: 'breath', by: 'mouth', size: 1, since: since * (1 - 0.42 / part) }] : [],
    }),
  ],
  [
    /^(?:sleep|snore|doze|nap)$/,
    () => ({
      ...moveAndHold(s => ({ mien: { open: 0 }, tilt: 12, up: -14 + 5 * oscillate(s, 2.8) }), 0.3),
      around: lasting('zzz', 'eyes', 1, 0.8),
      isLasting: true,
    }),
  ],
  [
    /^(?:disappear|vanish|fade|dissolve|evaporate|melt)$/,
    ({ event }) => ({
      ...moveAndHold({ opacity: 0, thing: { opacity: 0 }, up: 60 }, 0.8),
      // Someone who vanishes behind or into something gets no smoke. Otherwise the cloud swells
      // and shrinks again, with its peak near `way` 0.48. The cap at 1 matters: past it the sine
      // would turn negative, and a negative number to the power 0.6 is NaN. Adding 1 to `since`
      // lets the smoke start as if it had already been rising.
      around: (since, way) =>
        /\b(?:behind|under|in|into)\b/i.test(event.told)
          ? []
          : [
              {
                air: 'smoke',
                by: 'chest',
                y: -420,
                size: Math.sin(Math.min(1, way * 1.05) * Math.PI) ** 0.6,
                since: since + 1,
              },
            ],
      isLasting: true,
    }),
  ],
  [
    /^(?:sing|hum)$/,
    () => ({
      ...moveAndHold(s => ({ feel: 'sing', tilt: 6 * oscillate(s, 1.6), up: 6 * oscillate(s, 0.8) }), 0.2),
      around: lasting('notes', 'mouth', 1, 0.3),
      isLasting: true,
    }),
  ],
  [
    /^(?:shout|scream|yell|roar|howl|shriek)$/,
    () => ({
      ...moveAndReturn(s => ({ feel: 'shout', near: 1.08, across: 4 * oscillate(s, 0.16) }), [0.12, 0.9]),
      // The noise is present from the start but takes its size from `way`, so it grows and shrinks
      // together with the shouting pose.
      around: (since, way) => [{ air: 'noise', by: 'mouth', size: way, since }],
    }),
  ],
  [
    /^(?:laugh|giggle|chuckle|cackle)$/,
    ({ event }) => ({
      ...moveAndHold(s => {
        // Words for heavy laughter double all three swings, so the bounce rises from 12 to 24 and
        // the lean from 1.6 to 3.2, while the rhythm stays the same.
        const hard = /\b(?:hard|loud\w*|stop|cry\w*|tears|hyster\w*|crazy|madly)\b/i.test(event.told) ? 2 : 1;
        return {
          feel: 'laugh',
          up: 12 * hard * Math.abs(oscillate(s, 0.6)),
          tilt: 4 * hard * oscillate(s, 1.2),
          lean: 1.6 * hard * oscillate(s, 1.2),
        };
      }, 0.2),
      isLasting: true,
    }),
  ],
  [
    /^(?:bow|curtsy|kneel)$/,
    () => moveAndReturn({ up: -330, near: 1.1, tilt: 3, gaze: [0, 1], mien: { open: 0.1 }, act: 'heart' }, [0.3, 0.7]),
  ],
  [
    /^(?:fight|box|punch)$/,
    ({ event }) =>
      /\bpose|stance|position|fists?|ready|air\b/i.test(event.told)
        ? moveAndHold(
            s => ({
              act: 'guard',
              isBoth: true,
              feel: 'anger',
              near: 1.03,
              up: 10 * Math.abs(oscillate(s, 0.7)),
              across: 12 * oscillate(s, 1.4),
            }),
            0.4,
          )
        : undefined,
  ],
  [
    /^(?:breathe|spit|spew|exhale|blow|puff|vomit|shoot)$/,
    ({ event }) =>
      /\b(?:fire|flames?)\b/i.test(event.told)
        ? {
            ...moveAndReturn(s => ({ feel: 'shout', near: 1.04, across: 5 * oscillate(s, 0.2), up: -10 }), [0.2, 0.85]),
            // The mouth opens first and the blaze follows after 0.5, with its age counted from
            // there.
            around: (since, way) => (since > 0.5 ? [{ air: 'blaze', by: 'mouth', size: way, since: since - 0.5 }] : []),
          }
        : /\b(?:smoke|steam|vapou?r|smoke rings?)\b/i.test(event.told)
          ? {
              ...moveAndReturn({ mien: { lips: 'round', open: 0.5 } }, [0.2, 0.85]),
              // Fire is tested before smoke and smoke before bubbles, so "breathes fire and smoke"
              // gives a blaze and not this grey breath.
              around: (since, way) => [{ air: 'breath', by: 'mouth', size: way, since, colour: '#D8D4E0' }],
            }
          : /\bbubbles?\b/i.test(event.told)
            ? {
                ...moveAndReturn({ mien: { lips: 'round' } }, [0.2, 0.85]),
                around: lasting('bubbles', 'mouth', 1, 0.4),
                isLasting: true,
              }
            : undefined,
  ],
  [
    /^(?:stick|poke|put|show)$/,
    ({ event }) =>
      /\btongue\b/i.test(event.told)
        ? {
            ...moveAndReturn({ feel: 'grin', tilt: 6 }, [0.2, 0.85]),
            around: (_, way) => [{ air: 'tongue', by: 'mouth', y: 14, size: way }],
          }
        : undefined,
  ],
  [
    /^(?:catch|chase|call|feed|pet|stroke|cuddle|tickle|scratch|greet|kiss|hug|love|comfort|train|tame|admire|meet)$/,
    ({ what }) =>
      what?.is === 'other' || what?.is === 'viewer'
        ? moveAndHold(
            s => ({ feel: 'grin', gaze: [0.8, 0.4], tilt: 7 + 2 * oscillate(s, 1.8), up: 5 * oscillate(s, 2.2) }),
            0.25,
          )
        : undefined,
  ],
  [
    /^(?:turn|become|go|get|blush)$/,
    ({ event }) => {
      // Paleness goes first, because the colour search would otherwise decide the tint of a
      // sentence that also names another colour.
      const pale = /\b(?:pale|white as)\b/i.test(event.told) ? '#F4F4F0' : undefined;
      // Only blushing has a colour of its own; with the other verbs, a sentence without a colour
      // yields undefined and the row declines.
      const colour = pale ?? findPaintColour(event.told) ?? (event.verb === 'blush' ? '#E8483E' : undefined);
      // A colour alone isn't enough: "her eyes turn blue" or "turns into a red dragon" isn't about
      // a tint of the whole figure, so these words refuse it. Blushing tints with 0.3 instead of
      // 0.5.
      return colour && !/\b(?:eyes?|hair|into|to)\b/i.test(event.told)
        ? {
            ...moveAndHold({ tinted: [colour, event.verb === 'blush' ? 0.3 : 0.5], feel: 'worry' }, 0.6),
            isLasting: true,
          }
        : undefined;
    },
  ],
  [/^(?:hear|listen)$/, () => moveAndReturn({ feel: 'surprise', tilt: -6, gaze: [-0.9, -0.1] }, [0.2, 0.8])],
  [
    /^(?:see|notice|spot|discover|realise|realize|witness)$/,
    () => moveAndHold({ feel: 'surprise', up: 18, near: 1.03, gaze: [0.4, -0.2] }, 0.2),
  ],
  [
    /^open$/,
    ({ what }) =>
      what?.is === 'part' && /eye/.test(what.noun)
        ? {
            // The eyes stay shut until `s` is 0.7, are half open at 1 and fully open at 1.3; the
            // clamp holds both ends.
            to: s => ({ mien: { lids: 'open', open: Math.max(0, Math.min(1, (s - 0.7) / 0.6)) } }),
            // The pose applies in full as soon as the movement begins. A gradual `way` would blend
            // the shut lids with the resting ones, and the eyes would not start closed.
            way: part => (part > 0 ? 1 : 0),
          }
        : undefined,
  ],
  [
    /^(?:dance|groove|party|boogie|twerk)$/,
    () => ({
      ...moveAndHold(
        s => ({
          lean: 9 * oscillate(s, 1.2),
          tilt: -11 * oscillate(s, 1.2),
          up: 46 * Math.abs(oscillate(s, 1.2)),
          across: 74 * oscillate(s, 1.2),
          turn: 20 * oscillate(s, 2.4),
          thing: { x: 60 * oscillate(s, 1.2), y: -50 * Math.abs(oscillate(s, 1.2)), turn: 10 * oscillate(s, 1.2) },
        }),
        0.16,
      ),
      around: lasting('notes', 'mouth', 0.9),
      isLasting: true,
    }),
  ],
  [
    /^(?:look|glance|peer|turn|stare)$/,
    ({ event }) =>
      /\bbehind\b|\b(?:over|around) (?:his|her|their|its) shoulder|\b(?:around|round)$/i.test(event.told)
        ? moveAndReturn(
            s => ({ turn: -60, tilt: -8, across: -26, gaze: [-1, 0.1], lean: -3 + oscillate(s, 2) }),
            [0.3, 0.8],
          )
        : undefined,
  ],
  [
    /^roll$/,
    ({ what }) =>
      what?.is === 'part' && /eye/.test(what.noun)
        ? moveAndReturn(
            s => {
              // Maps time to a half circle from 0 to π and stops there. The gaze goes from -1.3 at
              // one side over the top, [0, -1.7] at `s` 0.8, to 1.3 at the other side, while the
              // brows rise by 16 and sink again.
              const turn = Math.min(1, s / (2 * EYE_ROLL_SHARE)) * Math.PI;
              return {
                gaze: [-1.3 * Math.cos(turn), -1.5 * Math.sin(turn) - 0.2],
                mien: { lids: 'half', brow: [0, 16 * Math.sin(turn)] },
                tilt: 6 * Math.cos(turn),
                up: 8 * Math.sin(turn),
              };
            },
            [0.12, 0.8],
          )
        : undefined,
  ],
  [
    /^(?:sink|dive|submerge|duck|hide)$/,
    ({ event }) =>
      moveAndHold(
        s => ({
          sunk: /\b(?:until|only|eyes|nose|half|water|sea|bath|tub)\b/i.test(event.told) ? 1 : 1.8,
          tilt: 2 * oscillate(s, 2),
        }),
        0.7,
      ),
  ],
  [
    /^(?:walk|go|step|wander|march|disappear|vanish|fade|run|retreat)$/,
    ({ event }) =>
      /\b(?:into|in|through) (?:the )?(?:dark\w*|shadows?|night|fog|mist|distance|black\w*|light|smoke)\b/i.test(
        event.told,
      )
        ? {
            ...moveAndHold(
              s => ({ near: 0.5, up: 60 - 12 * Math.abs(oscillate(s, 0.8)), lean: 1.4 * oscillate(s, 1.6) }),
              0.95,
            ),
            // Two layers close in on the figure: the one behind it grows evenly, the one in front
            // with the square. At `way` 0.5 they have sizes 0.5 and 0.225, so the figure stays
            // visible at first and is covered late. Walking into light swaps the colour of both.
            around: (_, way) => [
              {
                air: 'dusk',
                by: 'picture',
                size: way,
                isBehind: true,
                ...(/light/.test(event.told) && { colour: '#FFF4D0' }),
              },
              {
                air: 'dusk',
                by: 'picture',
                size: 0.9 * way ** 2,
                ...(/light/.test(event.told) && { colour: '#FFF4D0' }),
              },
            ],
            isLasting: true,
          }
        : undefined,
  ],
  [
    /^(?:come|peek|peep|emerge|step|lean|appear|creep|look|pop)$/,
    ({ event }) =>
      /\b(?:from|out|behind|around|round)\b[^.,;]*\b(?:behind|door|corner|wall|curtain|tree)\b/i.test(event.told)
        ? joinMovements([0, 0.26, { across: -620, tilt: 0 }], [0.36, 1, { across: 30, tilt: 9, near: 1.03 }])
        : undefined,
  ],
  [
    /^(?:burn|ignite|combust|catch|set|light|explode)$/,
    ({ event, what, where }) => {
      // "Catch", "set" and "light" also have harmless meanings, so "sets the table" must fail
      // here; the text has to speak of fire.
      const isFire = /\b(?:on|catch\w*) fire\b|\bburn|\bignit|\bflames?\b|\bexplod/i.test(event.told);
      if (!isFire) return undefined;
      // The object is preferred to the places, and the first role that is a thing, a part or
      // something atop wins. If there is none, the flames fall back to the chest.
      const one = [what, ...where.map(({ role }) => role)].find(
        role => role?.is === 'thing' || role?.is === 'part' || role?.is === 'atop',
      );
      // Hair and head burn at the crown, like anything worn atop; other parts share the chest. The
      // gaze below depends on this choice and turns towards the flames.
      const by =
        one?.is === 'thing'
          ? 'thing'
          : one?.is === 'atop' || (one?.is === 'part' && /hair|head/.test(one.noun))
            ? 'crown'
            : 'chest';
      return {
        ...moveAndHold(
          s => ({
            feel: s > 0.7 ? 'surprise' : undefined,
            gaze: [0, by === 'crown' ? -1 : 1],
            up: 8 * Math.abs(oscillate(s, 0.4)),
          }),
          0.3,
        ),
        // The fire ignores `way` and grows by time alone: flames are full after 1.25, and the
        // fainter smoke reaches its 0.4 after 2.
        around: since => [
          { air: 'flames', by, size: Math.min(1, since * 0.8), since },
          { air: 'smoke', by, y: -160, size: 0.4 * Math.min(1, since * 0.5), since },
        ],
        isLasting: true,
      };
    },
  ],
];

/**
 * First come glasses or a patch that move by themselves, then what the portrayed person takes off.
 * Returns undefined for everything else.
 */
export function clothingRemovalMovement({ event, by, what }: ResolvedEvent): PoseMovement | undefined {
  const { verb, particle = '', told: text } = event;
  // Verbs such as "remove" imply taking off by themselves; others need a direction word, so "takes
  // off the hat" counts and "takes a photo" doesn't.
  const isOff = /^(?:remove|doff|lose|shed)$/.test(verb) || /\b(?:off|away|down|up)\b/.test(`${particle} ${text}`);
  const isTaken = /^(?:take|pull|remove|lift|tip|doff|throw|push|lower|rip|tear|lose|shed|raise)$/.test(verb) && isOff;
  // Must precede the next check, which shares "fall", "drop" and "go": for rims these verbs mean
  // sliding down the nose, and only the remaining ones, such as "fly" or "vanish", make them
  // leave.
  if (by.is === 'rims' && /^(?:slide|fall|slip|drop|move|go)$/.test(verb))
    return moveAndHold(s => ({ slid: 96 + 4 * oscillate(s, 1), gaze: [0.1, -0.1] }), 0.45);
  if ((by.is === 'patch' || by.is === 'rims') && /^(?:come|fall|fly|go|drop|disappear|vanish)$/.test(verb))
    return {
      ...moveAndReturn({ feel: 'surprise' }, [0.3, 0.7]),
      leaves: by.is === 'patch' ? { isUnpatched: true } : { isUnglazed: true },
    };
  if (!isTaken || by.is !== 'self') return undefined;
  // Must stay ahead of the removal of rims below. "Pushes up the glasses" also passes `isTaken`,
  // because "up" counts as a direction, and would otherwise take them off.
  if (what?.is === 'rims' && /\bup\b/.test(`${particle} ${text}`) && /^(?:push|pull|move|lift|raise)$/.test(verb))
    return PUSH_GLASSES_UP;
  if (what?.is === 'patch')
    return { ...moveAndReturn({ act: 'spectacles' }, [0.4, 0.6]), leaves: { isUnpatched: true } };
  if (what?.is === 'rims') return { ...moveAndReturn({ act: 'spectacles' }, [0.4, 0.6]), leaves: { isUnglazed: true } };
  // These glasses were not resolved as rims, so the movement brings its own starting state: dark
  // lenses for "sunglasses" or "shades", clear ones otherwise. `leaves` then clears them.
  if (what?.is === 'other' && /^(?:sunglasses|glasses|glass|spectacles?|shades|goggles)$/.test(what.noun))
    return {
      ...moveAndReturn({ act: 'spectacles' }, [0.4, 0.6]),
      begins: { glazed: /^(?:sun|shade)/.test(what.noun) ? 'dark' : 'clear' },
      leaves: { glazed: undefined },
    };
  // Only something worn atop is left. The hand lifts it by 40 until `s` is 1, then the target
  // becomes a place beside the head, where it stays in a gentle sway.
  if (what?.is !== 'atop') return undefined;
  return {
    ...moveAndHold(
      s =>
        s < 1
          ? { act: 'salute', atop: { y: -40 } }
          : { act: 'salute', atop: { y: -260, x: 420, turn: 24, opacity: 1 }, up: 4 * oscillate(s, 1) },
      0.5,
    ),
  };
}
