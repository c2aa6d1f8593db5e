/*
 * Translates the words of a prompt into movements of a drawn person. An ordered table pairs text
 * patterns with functions that build a PoseMovement. Many use moveAndHold, where the person stays
 * in the target pose, or moveAndReturn, where the pose fades out again; pushing up glasses is a
 * ready-made chain of steps, and opening the eyes has its own curve. A target is either a fixed
 * pose or a function of the elapsed seconds, which `oscillate` turns into waving, nodding or
 * trembling. Nothing here keeps state between calls, so the same text and time give the same pose.
 */
import type { PersonMovement } from '../../../art/heads/personMovementTypes';
import { moveAndHold, moveAndReturn, oscillate, type PoseMovement, PUSH_GLASSES_UP } from './poseMovements';

/** In `portraitActions`, more specific words come first. */

const sided = (text: string) => (/\bleft\b/i.test(text) ? -1 : 1);
/**
 * Strong words are tested before mild ones, so "slightly too far" gives 2.6, and a text with
 * neither gives 1. The head tilt multiplies its 15 degrees of strength by this factor: "way too
 * far" gives 39 and "slightly" gives 9. Its limit of 46 changes neither, but would cut off a
 * factor above about 3.07. The sideways shift next to it has no limit and becomes 6 × 2.6 = 15.6.
 * For a tilt to the left, `sided` makes both values negative.
 */
const getMovementFactor = (text: string) =>
  /\b(?:too|very|far|all the way|completely|horribly|unnaturally)\b/i.test(text)
    ? 2.6
    : /\b(?:slightly|a (?:little|bit)|softly|gently)\b/i.test(text)
      ? 0.6
      : 1;

/**
 * Neutral values must be written out because interpolatePoses leaves a field as it was if the
 * target does not mention it. After a held look to the side with `turn: 34`, a target of just
 * `near: 1.05` would keep the head turned; with these zeros the turn goes through 17 at half way
 * and ends at 0. `near` is a factor, so its neutral value is 1. Gesture and facial expression are
 * not listed here and therefore survive a look at the viewer.
 */
const ORIGINAL_POSE: PersonMovement = { tilt: 0, turn: 0, lean: 0, across: 0, up: 0, near: 1, gaze: [0, 0] };
/**
 * The order is the order of display, and the sequence repeats. It starts and ends with the same
 * shape, so at each repetition that shape stays for two steps, a third of a second at the speed
 * used below.
 */
const LIPS = ['small', 'grin', 'line', 'round', 'smile', 'grin', 'small'] as const;
/**
 * Shows six shapes per second, so the seven entries take about 1.17 seconds. At 0.5 seconds the
 * index is 3, "round"; at 1.25 seconds it is 7 % 7 = 0, "small" again. The time must not be
 * negative: the remainder would be negative too, and the lips would be undefined in spite of the
 * assertion. No `feel` is set, so interpolatePoses keeps the current expression and replaces the
 * lips in it. Whispering adds its own tilt and nearness to this pose.
 */
const talking = (seconds: number): PersonMovement => ({ mien: { lips: LIPS[Math.floor(seconds * 6) % LIPS.length]! } });

/**
 * The second item is a function because some movements depend on more than the match: the text can
 * give the side, the strength of a tilt, whether hearts appear, or whether a jump ends in the air.
 * "Jumps up" holds `up: 130`, while a plain "jumps" bounces and comes back. Functions that need
 * none of this ignore the argument. The patterns have no g flag, so testing one leaves no
 * lastIndex behind and it can be used for any number of texts.
 */
type Row = readonly [said: RegExp, does: (text: string) => PoseMovement];
/**
 * This is a string because it is inserted into patterns built with `new RegExp`, where the
 * backslashes around it have to be doubled. It requires a possessive or an article: "shakes her
 * head" matches the row for shaking the head, with a turn of up to 26 to each side. "Shakes head"
 * does not, and matches just the later row for shivering, which moves the person sideways by 7.
 */
const HEAD = '(?:his|her|their|its|the) head';

/**
 * A text can match several rows: "blows a kiss" also fits the later row for blowing, which would
 * round the lips instead of raising the hand. Check a new pattern against the rows below it before
 * choosing its place. The numbers after a pose are shares of the movement, not seconds. For
 * moveAndReturn, [0.2, 0.85] means that the pose is reached after a fifth, stays until 0.85 and is
 * gone at the end. For moveAndHold, the single number is the share at which the pose is reached,
 * 0.4 by default.
 */
export const portraitActions: readonly Row[] = [
  [/\b(?:bubble ?gum|chewing gum|gum bubble)\b/i, () => moveAndReturn({ feel: 'gum', gaze: [0, 0.3] }, [0.4, 0.8])],
  [
    /\b(?:wind|breeze|storm|gust)\b|\bhair (?:\w+ ){0,3}(?:moves?|blows?|sways?|flutters?|waves)/i,
    () => ({
      ...moveAndHold(
        s => ({
          blown: [0.7 + 0.2 * oscillate(s, 1.9), s * 5],
          tilt: 2.6 * oscillate(s, 1.7),
          lean: 1.4 * oscillate(s, 2.1),
        }),
        0.16,
      ),
      isLasting: true,
    }),
  ],
  [
    /\beyes?\b[^.,;]*\b(?:follow|mov(?:e|ing)|dart|wander|shift|go from|flick)/i,
    () => moveAndReturn(s => ({ gaze: [oscillate(s, 2.4), 0.1], turn: 10 * oscillate(s, 2.4) }), [0.1, 0.92]),
  ],
  [
    /\bwav(?:e|es|ing)\b/i,
    () => moveAndReturn(s => ({ act: 'stop', sway: 9 * oscillate(s, 0.7), feel: 'smile' }), [0.2, 0.85]),
  ],
  [/\bstops? (?:it|the|an?|him|her|them|me|us)\b/i, () => moveAndHold({ act: 'stop', near: 1.04 }, 0.24)],
  [/\bsalut/i, () => moveAndReturn({ act: 'salute', lean: -2 }, [0.2, 0.85])],
  [/\bthumbs? up\b/i, () => moveAndHold({ act: 'thumb', feel: 'grin' })],
  [
    /\b(?:finger|hand) (?:to|on|before|over) (?:his|her|their|the) (?:lips|mouth)|\b(?:shush|hush|secret|psst)/i,
    () => moveAndHold({ act: 'psst', feel: 'smirk', near: 1.04 }),
  ],
  [
    /\bblows? (?:\w+ )?an? kiss|\b(?:covers?|hides?) (?:his|her|their) (?:mouth|smile|face)/i,
    text => ({
      ...moveAndReturn({ act: 'mouth' }),
      ...(/kiss/i.test(text) && {
        // `since` is in seconds, unlike the shares used for the pose. The hearts start 0.6 seconds
        // into the movement and receive their own elapsed time, so 1 second here is 0.4 for them;
        // until then the list is empty. Their size follows `way`, so they shrink as the hand goes
        // back down. The condition above is needed because the same row serves covering or hiding
        // the mouth; without "kiss" it spreads `false`, which adds nothing.
        around: (since, way) => (since > 0.6 ? [{ air: 'hearts', by: 'mouth', size: way, since: since - 0.6 }] : []),
      }),
    }),
  ],
  [
    /\b(?:hand|hands|fist) (?:on|to|over) (?:his|her|their|the) (?:heart|chest)|\bbows?\b|\bswears?\b/i,
    () => moveAndReturn({ act: 'heart', lean: 6, tilt: 6, up: -90, gaze: [0, 0.9] }, [0.3, 0.85]),
  ],
  [
    /\b(?:adjusts?|push(?:es)?|fix(?:es)?|straightens?|cleans?) (?:up )?(?:his|her|their) (?:glasses|spectacles|monocle)/i,
    () => PUSH_GLASSES_UP,
  ],
  [
    /\b(?:scratch(?:es)?|runs? (?:a|his|her|their) (?:hand|fingers?)|brush(?:es)?|strokes?|fix(?:es)?|touch(?:es)?|tucks?|plays? with)\b[^.,;]{0,24}\b(?:head|hair)\b/i,
    () => moveAndReturn(s => ({ act: 'hair', sway: 3 * oscillate(s, 0.8) })),
  ],
  [
    /\b(?:bites?|chews?) (?:on )?(?:his|her|their) (?:\w+ )?(?:finger)?nails?\b/i,
    () => moveAndReturn({ act: 'bite', feel: 'worry' }, [0.2, 0.85]),
  ],
  [
    /\brubs? (?:his|her|their) (?:\w+ )?eyes?\b/i,
    () => moveAndReturn(s => ({ act: 'brow', sway: 5 * oscillate(s, 0.5), mien: { open: 0 }, tilt: 4 }), [0.25, 0.8]),
  ],
  [
    /\b(?:facepalm|wipes? (?:his|her|their) (?:brow|forehead))|\bhand (?:on|to) (?:his|her|their) forehead/i,
    () => moveAndHold({ act: 'brow', feel: 'worry' }),
  ],
  [
    /\b(?:points?|pointing|raises? (?:a|one|his|her|their) finger|warns?|scolds?)\b/i,
    () => moveAndHold({ act: 'warn', near: 1.04 }),
  ],
  [
    /\b(?:raises?|shakes?|clench(?:es)?) (?:a|his|her|their) fists?/i,
    () => moveAndHold(s => ({ act: 'fist', sway: 5 * oscillate(s, 0.4), feel: 'anger' })),
  ],
  [
    /\bread(?:s|ing)?\b/i,
    () => moveAndReturn(s => ({ gaze: [0.6 * oscillate(s, 1.6), 0.9], up: -10, lean: 2 }), [0.12, 0.92]),
  ],
  [/\b(?:peace|victory) sign/i, () => moveAndHold({ act: 'two', feel: 'grin' })],
  [
    /\b(?:raises?|lifts?|holds? (?:up|out)|puts? up) (?:a|one|his|her|their) (?:hand|palm|arm)/i,
    () => moveAndHold({ act: 'stop' }),
  ],
  [
    /\b(?:cups?|puts?)\b[^.,;]{0,20}\bear\b|\blistens?\b/i,
    () => moveAndHold({ act: 'ear', tilt: 8, gaze: [0.8, -0.2] }),
  ],
  [
    /\b(?:strokes?|rubs?|scratch(?:es)?|rests?) (?:his|her|their) (?:beard|chin)|\bponders?\b/i,
    () => moveAndHold({ act: 'chin', gaze: [0.5, -0.7] }),
  ],
  [
    /\b(?:puts? on|adjusts?|straightens?|fix(?:es)?|pulls? down|holds? on to) (?:\w+ ){0,3}?(?:hat|cap|crown|helmet|hood|tiara|beanie)/i,
    () => moveAndReturn({ act: 'salute' }, [0.3, 0.8]),
  ],
  [
    /\b(?:puts?|sets?|lays?) (?:it|them) (?:on|in|down|away|back|aside)\b/i,
    () => moveAndReturn({ gaze: [0.5, 0.9], lean: 3 }),
  ],
  [
    /\b(?:pull|push|take|throw)\w* (?:back |down |off )?(?:his|her|their|the) hood\b/i,
    () => ({ ...moveAndReturn({ act: 'salute' }, [0.4, 0.6]), leaves: { isBare: true } }),
  ],
  [
    /\b(?:puts?|presses|lays?) (?:a|his|her|their|one|both) (?:hands?|palms?) (?:on|against)\b/i,
    () => moveAndHold({ act: 'stop' }),
  ],
  [/\bchecks? (?:his|her|their|the) \w+/i, () => moveAndReturn({ gaze: [0.4, 1], up: -20, lean: 3 }, [0.25, 0.8])],
  [
    /\blight (?:\w+ )?(?:comes?|shines?|pours?|bursts?|streams?)\b/i,
    () => moveAndHold({ thing: { glow: 1 }, feel: 'surprise' }),
  ],
  [
    new RegExp(`\\bshak(?:es?|ing) ${HEAD}`, 'i'),
    () =>
      moveAndReturn(
        s => ({ turn: 26 * oscillate(s, 0.8), tilt: 4 * oscillate(s, 0.8), gaze: [0.2 * oscillate(s, 0.8), 0] }),
        [0.12, 0.85],
      ),
  ],
  [
    /\bnod/i,
    () =>
      moveAndReturn(
        s => ({ up: -26 * Math.max(0, oscillate(s, 0.8)), gaze: [0, 0.4 * Math.max(0, oscillate(s, 0.8))] }),
        [0.1, 0.9],
      ),
  ],
  [
    new RegExp(`\\b(?:tilts?|cocks?|leans?|bends?|inclines?) ${HEAD}|\\bhead tilts?`, 'i'),
    text =>
      moveAndHold(
        {
          tilt: sided(text) * Math.min(46, 15 * getMovementFactor(text)),
          across: sided(text) * 6 * getMovementFactor(text),
        },
        0.7,
      ),
  ],
  [
    /\blook(?:s|ing)? (?:\w+ )?(?:around|about|left and right|everywhere)/i,
    () => moveAndReturn(s => ({ turn: 34 * oscillate(s, 2.2), gaze: [0.9 * oscillate(s, 2.2), 0] }), [0.1, 0.9]),
  ],
  [
    /\b(?:looks?|glances?|stares?|gaz(?:es?)|turns?)\b[^.,;]{0,24}\b(?:back |straight |directly )?(?:at|to|towards?|into) (?:me|us|you|the (?:camera|viewer|reader))|^\W*(?:back|up) (?:at|to) (?:me|us|you|the (?:camera|viewer))/i,
    () => moveAndHold({ ...ORIGINAL_POSE, near: 1.05 }),
  ],
  [
    /\b(?:looks?|glances?|stares?|gazes?|eyes?|peers?) (?:\w+ ){0,2}?down|\blowers? (?:his|her|their) (?:eyes|gaze|head)/i,
    () => moveAndHold({ gaze: [0, 1], up: -22, lean: 3 }),
  ],
  [
    /\b(?:looks?|glances?|stares?|gazes?|eyes?) (?:\w+ ){0,2}?up\b|\b(?:roll|rais|lift)\w* (?:his|her|their) (?:eyes|gaze|head)/i,
    () => moveAndHold({ gaze: [0.2, -1], up: 12, tilt: -4 }),
  ],
  [
    /\b(?:looks?|glances?|turns?|stares?|gazes?)\b[^.,;]{0,30}\b(?:left|right|away|aside|sideways|out|over (?:his|her|their) shoulder|into (?:the|his|her)|at (?:the|his|her|their|a|an))\b/i,
    text =>
      moveAndHold({
        turn: 34 * sided(text),
        tilt: 5 * sided(text),
        gaze: [sided(text), 0.05],
        across: 12 * sided(text),
      }),
  ],
  [
    /\bturns? (?:around|round|back|to|towards)\b|\bturn(?:s|ing)?\b(?! into\b| (?:green|red|blue|pale|white|purple|grey|old|young|to (?:stone|dust|ash|gold|ice)))/i,
    text =>
      moveAndReturn(
        { turn: -34 * sided(text), tilt: -6 * sided(text), gaze: [-0.9 * sided(text), 0], across: -22 * sided(text) },
        [0.3, 0.6],
      ),
  ],
  [
    /\b(?:walks?|goes|runs?|steps?|slips?|sneaks?|storms?|moves?) (?:\w+ )?(?:away|off|out)\b|\b(?:he|she|they|it|and|then|finally|slowly) leaves\b|\bexits\b/i,
    text =>
      moveAndHold(
        s => ({
          across: 1250 * sided(text),
          thing: { across: 1250 * sided(text) },
          up: 16 * Math.abs(oscillate(s, 0.7)),
          turn: 30 * sided(text),
          gaze: [sided(text), 0],
        }),
        0.95,
      ),
  ],
  [
    /\b(?:jumps?|hops?|leaps?|bounces?|pops? (?:up|out)|climbs? out|springs?)\b/i,
    text =>
      /\b(?:out|up|away)\b/i.test(text)
        ? moveAndHold({ up: 130, feel: 'laugh' }, 0.35)
        : moveAndReturn(s => ({ up: 110 * Math.abs(oscillate(s, 1)) }), [0.05, 0.95]),
  ],
  [
    /\b(?:ducks?|hides?|sinks?|slides? down|crouch(?:es)?|sits? down|disappears? (?:in|behind|under))\b/i,
    () => moveAndHold({ up: -620 }, 0.6),
  ],
  [
    /\b(?:leans?|comes?|moves?|steps?|bends?) (?:\w+ )?(?:in|closer|forward|near(?:er)?|towards?)\b/i,
    () => moveAndHold({ near: 1.2, up: -30 }),
  ],
  [
    /\b(?:leans?|moves?|steps?|falls?|flinch(?:es)?|recoils?) back\b|\bflinch/i,
    () => moveAndHold({ near: 0.88, lean: -4 }),
  ],
  [
    /\b(?:danc|sway|swing|rock|bob|groov)\w*/i,
    () =>
      moveAndReturn(
        s => ({
          lean: 6 * oscillate(s, 1.3),
          tilt: -7 * oscillate(s, 1.3),
          up: 10 * Math.abs(oscillate(s, 1.3)),
          across: 24 * oscillate(s, 1.3),
        }),
        [0.1, 0.92],
      ),
  ],
  [
    /\b(?:shiver|trembl|shudder|freez|shak)\w*/i,
    () => moveAndReturn(s => ({ across: 7 * oscillate(s, 0.17), feel: 'fear' }), [0.1, 0.92]),
  ],
  [/\bshrug/i, () => moveAndReturn({ up: 34, tilt: 8, feel: 'thinking', act: 'palm' })],
  [/\b(?:opens?|opening) (?:his|her|their|its) mouth/i, () => moveAndHold({ feel: 'surprise' })],
  [/\b(?:blow|puff)(?:s|ing)?\b/i, () => moveAndReturn({ mien: { lips: 'round' }, near: 1.06, lean: 4 })],
  [
    /\b(?:sneez|cough)/i,
    () =>
      moveAndReturn(
        s => ({ up: -40 * Math.max(0, oscillate(s, 0.9)), feel: oscillate(s, 0.9) > 0 ? 'shout' : 'asleep' }),
        [0.15, 0.8],
      ),
  ],
  [/\byawn/i, () => moveAndReturn({ mien: { lids: 'shut', lips: 'round' }, up: 14, tilt: -5, act: 'mouth' })],
  [
    /\bsigh/i,
    () => moveAndReturn(s => ({ up: 20 * oscillate(s, 2.4), feel: 'sorrow', mien: { lids: 'shut' } }), [0.2, 0.9]),
  ],
  [/\bwhisper/i, () => ({ ...moveAndReturn(s => ({ ...talking(s), near: 1.08, tilt: 5 }), [0.2, 0.95]) })],
  [
    /\b(?:says?|speaks?|talks?|tells?|mutters?|asks?|answers?|repl(?:y|ies)|explains?|introduces?|greets?|welcomes?|calls?|thanks?|begs?|promises?|prays?|recites?)\b|[“"«]/i,
    () => moveAndReturn(talking, [0.06, 0.95]),
  ],
  [
    /\bsing/i,
    () => moveAndReturn(s => ({ feel: 'sing', tilt: 6 * oscillate(s, 1.6), up: 6 * oscillate(s, 0.8) }), [0.1, 0.95]),
  ],
  [
    /\bsmile\b[^.,;]*\b(?:fades?|vanish\w*|disappears?|drops?|dies)\b|\bstops? smiling/i,
    () => moveAndHold({ feel: 'sorrow' }, 0.6),
  ],
  [
    /\b(?:laugh|giggl|chuckl|cackl)/i,
    () => moveAndHold(s => ({ feel: 'laugh', up: 9 * Math.abs(oscillate(s, 0.6)), tilt: 3 * oscillate(s, 1.2) }), 0.2),
  ],
  [/\bwink/i, () => moveAndReturn({ feel: 'wink' }, [0.2, 0.7])],
  [
    /\bblink/i,
    () => moveAndReturn(s => ({ ...(oscillate(s, 0.8) > 0.6 && { mien: { lids: 'shut' } }) }), [0.02, 0.98]),
  ],
  [
    /\beyes?\b[^.,;]{0,24}\bopen|\bopen(?:s|ing)?\b[^.,;]{0,16}\beyes?\b|\bw(?:akes?|aking) up\b/i,
    () => ({ to: () => ({ mien: { lids: 'shut' } }), way: part => (part > 0.02 && part < 0.5 ? 1 : 0) }),
  ],
  [
    /\bclos(?:es?|ing) (?:his|her|their|both|the) eyes\b|\beyes? (?:slowly )?(?:close|shut)\b|\beyes?\b[^.,;]{0,12}\b(?:go|goes|turn) (?:dark|out|off)|\b(?:powers?|shuts?) (?:down|off)\b|\bfalls? asleep\b|\bsleeps?\b/i,
    () => moveAndHold({ mien: { lids: 'shut' }, up: -8 }),
  ],
  [/\bsmirk/i, () => moveAndHold({ feel: 'smirk' })],
  [/\b(?:smil|grin|beam)(?:e?s|ing|e)\b/i, () => moveAndHold({ feel: 'grin' })],
  [
    /\b(?:cr(?:y|ies|ying)|start(?:s|ing)? crying|weep\w*|sob\w*|tears?)\b/i,
    () => moveAndHold(s => ({ feel: 'crying', up: -8 + 5 * oscillate(s, 0.7), tilt: 4 })),
  ],
  [
    /\b(?:gasp|shocked|surpris|startl)|\beyes (?:widen|go wide|get big)/i,
    () => moveAndHold({ feel: 'surprise', up: 16, near: 0.96 }, 0.15),
  ],
  [
    /\b(?:scared|afraid|frightened|terrified|panics?|worr(?:y|ies|ied)|nervous\w*)\b/i,
    () => moveAndHold(s => ({ feel: 'fear', across: 4 * oscillate(s, 0.2) })),
  ],
  [
    /\b(?:frown|scowl|glare|growl|snarl)|\b(?:angry|angrily|furious|mad)\b/i,
    () => moveAndHold({ feel: 'anger', near: 1.06, up: -14 }),
  ],
  [
    /\b(?:shout|scream|yell|roar)/i,
    () => moveAndReturn(s => ({ feel: 'shout', near: 1.06, across: 4 * oscillate(s, 0.16) }), [0.12, 0.9]),
  ],
  [/\b(?:sad|sadly|sorrow|melanchol\w*)\b/i, () => moveAndHold({ feel: 'sorrow', tilt: 5, up: -12 })],
  [/\brais\w{1,3} (?:an?|one|his|her) (?:eye ?)?brows?\b|\bthink/i, () => moveAndHold({ feel: 'thinking' })],
  [
    /\b(?:breath\w*|hair (?:\w+ ){0,3}(?:moves?|blows?|sways?|flutters?))/i,
    () => moveAndReturn(s => ({ up: 5 * oscillate(s, 3), tilt: 1.4 * oscillate(s, 3) }), [0.05, 0.95]),
  ],
];
