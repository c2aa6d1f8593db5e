/*
 * Finds for each deed the function that plays it, and plays the short ones itself: melting,
 * shaking, growing, falling and the like. A play returns nothing; it writes into the beings, as
 * far as the act's part from 0 to 1 has got, and hands loose drawings to adds. Scale, opacity and
 * height are changed relative to what they were, so a play has to run once on beings that are as
 * the act found them; a second run would add up.
 */
import type { Deed } from '../../script';
import { disc, done, mix } from '../kit';
import { type Acting, type Play, sways } from './acting';
import { type Being, wideOf } from './being';
import { appearing, becoming, breaking, happening, hiding, revealing, turning } from './changes';
import { eating, giving, handling, placing, taking, tipping, wielding } from './handling';
import { exploding, ringing, rings } from './outbursts';
import { feeling, hugging, looking, posing, rising, saying } from './selves';
import { alighting, arriving, going, landing, leaving, soaring } from './ways';

/**
 * What is done in a picture that goes on: each act changes how those are who do it, and they stay like that until the next one.
 * Whatever isn't told here is played as by itself, in the same place.
 */

const AWAY = /\b(?:fl(?:y|ies|ew|ying)|floats?|floating|soars?) (?:away|off|up)\b/;
const HUGE = /\b(?:taller|higher|bigger|larger|huge|giant|gigantic|enormous|sky|clouds|ceiling|roof)\b/;

/**
 * Goes from limbs close to the body at 0 to flung out at 1: halfway, the first arm's 12 and 168
 * give 90. The const assertion keeps the pairs as tuples.
 */
const fallen = (part: number) =>
  ({
    arms: [
      [mix(12, 168, part), mix(5, 174, part)],
      [mix(-12, 64, part), mix(-3, 88, part)],
    ],
    legs: [
      [mix(7, 46, part), mix(3, -30, part)],
      [mix(-7, 8, part), mix(-3, 2, part)],
    ],
  }) as const;
const FAINTS = /\b(?:faint|swoon)\w*|\b(?:pass(?:es|ed)? out|keels? over)\b/;
/**
 * Five degrees to each side, once in 0.22 seconds. It is 0 at both ends of the act, so nobody
 * stays tilted.
 */
const shaking = happening((one, acting) => {
  one.turn = 5 * sways(acting, 0.22);
});

/** Less and less of them, and more of a puddle. */
function melts(one: Being, { part, drawn, adds }: Acting) {
  const own = done(part, 0.06, 0.92);
  if (own <= 0) return;
  // Measured before the scale shrinks below; otherwise the puddle would shrink along with them. At
  // a width of 200 it spreads from 40 to 140.
  const [wide, [x, y]] = [wideOf(one), drawn().footOf(one.id)];
  one.scale *= 1 - 0.9 * own;
  // By then about an eighth of their size is left. The puddle is still added after this, so it
  // outlasts them.
  if (own > 0.97) one.isThere = false;
  adds(
    disc(x, y + 6, wide * (0.2 + 0.5 * own), '#8EC8E4', 6 + wide * 0.1 * own) +
      disc(x - wide * 0.12, y + 2, wide * 0.26 * own, '#D8F2FF', wide * 0.03 * own, { opacity: 0.8 }),
  );
}

const plays: Partial<Record<Deed, Play>> = {
  stay: looking,
  stand: rising,
  wake: rising,
  go: going,
  // The deed is changed in a copy, so the scene's own beat stays as it was told.
  hover: acting =>
    AWAY.test(acting.beat.told ?? '') ? leaving({ ...acting, beat: { ...acting.beat, deed: 'soar' } }) : going(acting),
  advance: going,
  approach: going,
  follow: going,
  arrive: arriving,
  alight: alighting,
  enter: arriving,
  land: landing,
  leave: leaving,
  exit: leaving,
  soar: soaring,
  look: looking,
  turn: turning,
  hide: hiding,
  reveal: revealing,
  within: revealing,
  feel: feeling,
  speak: saying,
  howl: saying,
  pose: posing,
  take: taking,
  catch: taking,
  give: giving,
  place: placing,
  drop: placing,
  throw: placing,
  wield: wielding,
  eat: eating,
  handle: handling,
  work: handling,
  open: handling,
  tip: tipping,
  close: handling,
  appear: appearing,
  become: becoming,
  vanish: happening((one, acting) => {
    const { part, beat } = acting;
    // Melting hides them by itself, so it gets neither the fading nor the cloud.
    if (beat.pose === 'melt') return melts(one, acting);
    one.opacity *= 1 - done(part, 0.3, 0.38);
    // The cloud runs from 0.16 to 0.58, around the fading between 0.3 and 0.38, which it covers.
    // It isn't clamped: at the end of the act it is 2.
    one.puff = (part - 0.16) / 0.42;
  }),
  glow: happening((one, { part }) => {
    one.glow = done(part, 0.1, 0.6);
  }),
  kindle: happening((one, { part }) => {
    one.glow = done(part, 0.35, 0.6);
  }),
  burn: happening((one, { part }) => {
    one.flames = done(part, 0.05, 0.6);
  }),
  // One who rings is enough for the whole act to be played as ringing.
  shake: acting => (acting.by.some(ringing) ? rings : shaking)(acting),
  break: breaking,
  burst: exploding,
  crumble: breaking,
  split: breaking,
  grow: happening((one, { part, beat }) => {
    // Something 200 tall grows 3.5 times, up to 700; at 600 that would be less than 1.25, so 1.25
    // it is.
    const most = HUGE.test(beat.told ?? '') ? Math.max(1.25, 700 / one.one.tall) : 1.25;
    // What gets huge starts at its present size, and anything else starts small, at 0.35.
    one.scale *= mix(most > 1.25 ? 1 : 0.35, most, done(part, 0, 0.9));
    [one.heldBy, one.on] = [undefined, undefined];
  }),
  hug: hugging,
  fall: happening((one, acting) => {
    const { part, to } = acting;
    // The cake lands on the mayor.
    if (to[0] && !one.one.isPerson) {
      const [x, y] = acting.drawn().seen(to[0].id).head;
      // Taken from how things were when the act began, so letting go of hand and perch below
      // doesn't move the start.
      const [from, foot] = acting.drawn().footOf(one.id);
      const own = done(part, 0.1, 0.55);
      [one.heldBy, one.on, one.near] = [undefined, undefined, 4];
      one.x = mix(from, x, own);
      // A throw in an arc: halfway it is 260 above the straight line, and it ends 20 below the
      // point of the head.
      one.y = mix(foot, y + 20, own) - Math.sin(own * Math.PI) * 260;
      one.turn = 180 * own;
      if (to[0].one.isPerson && own > 0.8) to[0].pose = { ...to[0].pose, face: 'squeeze' };
      return;
    }
    // Squared, so that the fall starts slowly: at half the time's progress a quarter of it is
    // done.
    const own = done(part, 0.2, 0.6) ** 2;
    // A leaf comes down from its tree, an apple off the table, and a star from the sky.
    if ((one.on || one.y < -100) && !one.one.isPerson) {
      const [x, y] = acting.drawn().footOf(one.id);
      const down = done(part, 0.15, 0.85);
      if (down <= 0) return;
      const isLight = /leaf|petal|feather|snowflake|paper|letter/.test(one.one.name);
      [one.on, one.near] = [undefined, 3];
      one.x = x + (isLight ? 70 * Math.sin(down * 9) : 0);
      // The ground is 0. Halfway down from -400 a leaf is at -200, but an apple, which speeds up,
      // still at -300.
      one.y = y * (1 - (isLight ? down : down ** 2));
      one.turn = (isLight ? 40 : 90) * Math.sin(down * (isLight ? 8 : 1.6));
      return;
    }
    // People fall on their backs, with their arms out and a knee up; whoever faints sees nothing any more.
    one.turn = (one.flip === one.one.isPerson ? 1 : -1) * 86 * own;
    const face = FAINTS.test(acting.beat.told ?? '') ? 'shut' : own < 0.6 ? 'scream' : 'pain';
    if (one.one.isPerson && own > 0) one.pose = { ...one.pose, ...fallen(own), face };
    one.y -= wideOf(one) * 0.4 * own;
  }),
};

/**
 * Undefined for a deed without an entry; the caller has to choose something else then, such as
 * fallback.
 */
export const actFor = (deed: Deed): Play | undefined => plays[deed];
export const fallback = handling;
