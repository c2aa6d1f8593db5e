/*
 * Stages two people face to face, with swords or with guns, and takes the course of the meeting
 * from words in the told text. Those words set flags first: western or not, cut, draw, or nothing
 * happens. The flags pick time ramps, the ramps feed one figure function that runs once for each
 * side, and the results are stacked with land, slash, shot and light. Figures must be built before
 * flash and smoke, which need the muzzle position they give back. In a scene with a place of its
 * own the land is left out and the picture is shifted.
 */
import { katana } from '../../../people/actor';
import { disc, fill, mix, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { GUNS, isWeapon, weapon } from '../../weapons';
import { extra } from '../kit';
import { frontier } from './fields';
import { flare, framedAs, frameOf, haze, standing } from './frame';
import { wildFor } from './wilds';

/** Two who have come for each other, and one moment in which nothing moves. */

const GUNMEN =
  /\b(?:cowboys?|cowgirls?|gunslingers?|sheriffs?|outlaws?|bandits?|marshals?|gunm[ae]n|western|high noon|deput(?:y|ies))\b/i;
/** What the wind brings where nothing else moves. */
export const tumbleweed = (x: number, y: number, r: number, turn: number) =>
  place(
    times(
      9,
      i =>
        `<ellipse rx="${(r * (0.6 + (i % 3) * 0.19)).toFixed(0)}" ry="${(r * (0.4 + (i % 4) * 0.16)).toFixed(0)}" transform="rotate(${i * 41})" fill="none" stroke="${i % 2 ? '#8A5E34' : '#B08450'}" stroke-width="6"/>`,
    ),
    { x, y, turn },
  );

/**
 * Counts only where the scene is no western. A match makes the two change places, and lets both
 * draw where otherwise just the first would.
 */
const CUTS =
  /\b(?:cuts?|strikes?|slash\w*|fight\w*|clash\w*|duels?|battle|swings?|attacks?|vs\.?|versus|against|lightning fast|one blow)\b/i;
/** They go on looking at each other. */
const NEVER =
  /\b(?:nobody|no ?one|neither|none)\b(?: \w+){0,3} (?:guns?|shoots?|draws?|fires?|moves?|dares?|wins?|blinks?)\b/i;
/**
 * With swords this is enough to make the first one draw. Gunmen raise their guns without it,
 * unless nothing is to happen; for them it decides whether a shot is fired.
 */
const DRAWS =
  /\b(?:draws?|drawing|drew|shoots?|fires?|unsheath\w*|pulls? (?:his|her|the|out|a)|one (?:of them )?(?:moves|strikes))\b/i;

/** In the open, and not where somebody has built something. */
export const isWild = (site: string, told: string) =>
  /^(?:.*field|meadow|hill|grass\w*|plain|snowfield|japan)?$/.test(site) ||
  (/\b(?:bamboo|blossoms?|sakura|cherry trees?|petals|flowers|grass|popp(?:y|ies))\b/i.test(told) &&
    !/roof|bridge|temple|street|hall|room/.test(site));

/** They look at each other for as long as it takes. */
export function standoff(scene: Scene): Shown {
  const { by, to, from, beat, place: site } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  // Swords win over guns: a sheriff who meets a samurai is no western.
  const isWest = GUNMEN.test(told) && !/\bsamurai|ninja|ronin\b/i.test(told);
  // At least one player must come in by or to. A missing second is made up on the next line, but
  // both[0] is read further down without a check. From the third on, players are dropped.
  const pair = [...by, ...to].slice(0, 2);
  if (pair.length === 1) pair.push(extra(isWest ? 'an old cowboy' : 'an old samurai'));
  // Where the wish says, or where such things are done.
  const isOwn = isWest ? !/\b(?:saloon|roof\w*|desert|train|canyon)\b/.test(site) : isWild(site, told);
  const ground = high * (isTall ? 0.3 : 0.24);
  const foot = high * (isTall ? 0.66 : 0.8);
  const tall = high * (isTall ? 1.02 : 1.3);
  const cuts = !isWest && CUTS.test(told);
  // What stays there in the end lies between them.
  const isNever = NEVER.test(told) && !/\bthen\b/i.test(told);
  // Where nothing happens, the tumbleweed comes to rest at 0.62 of the take, just when the nod in
  // the pose begins. Otherwise it follows time and rolls out on the far side.
  const rolls = isNever ? from(0.06, 0.62) : time;
  // isNever beats the rest: no weapon comes out, even if the text also speaks of cuts or shots.
  const draws = !isNever && (cuts || isWest || DRAWS.test(told));
  const calm = /\bwind (?:stops|dies|drops)|nobody moves|stillness\b/i.test(told) ? from(0.4, 0.52) : 0;
  // Goes into the poses as well as into wildFor, so that people and land grow still together.
  const wind = 0.9 * (1 - calm);
  // One step, one cut; and then each stands where the other one stood.
  const [draw, dash, falls] = [
    draws ? from(cuts ? 0.3 : 0.6, cuts ? 0.38 : 0.66) : 0,
    cuts ? from(0.44, 0.5) : 0,
    /\b(?:falls?|dies|wins?|kneels?|collapses?)\b/i.test(told) ? from(0.78, 0.92) : 0,
  ];
  const spread = wide * (isTall ? 0.5 : 0.46);
  const arm = beat.tool && isWeapon(beat.tool) ? beat.tool : undefined;
  const hilt = (x: number, way: number) => [x + way * tall * 0.1, foot - tall * 0.47] as const;
  // Builds one side, with way mirroring the offsets for the second. With wide 1000 in a broad
  // frame spread is 460, so the first goes from -460 to 331 as dash runs from 0 to 1, and the
  // second from 460 to -331.
  const one = (player: Player, i: number) => {
    const way = i ? -1 : 1;
    const x = -way * mix(spread, -spread * 0.72, dash);
    // After the cut they have their backs to each other.
    const isFirst = i === 0;
    const own = isFirst || cuts || isWest ? draw : 0;
    const ready = from(0.06, 0.26);
    // Only the second one can fall, so the first is always the one left standing.
    const low = !isFirst ? falls : 0;
    // Blade, hands and sheath all switch at own 0.5, so the sword leaves the sheath and turns up
    // in the hands in the same frame; with different thresholds there would be two swords or none.
    // In a cut the turn starts there at -30 + 40 * 0.5 = -10, reaches 10, and becomes 152 past the
    // middle of the dash.
    const blade = isWest
      ? undefined
      : own > 0.5
        ? {
            drawing: arm ? weapon(arm) : place(katana(), { scale: 1.15 }),
            turn: way * 0 + (dash > 0.5 ? 152 : cuts ? -30 + 40 * draw : 34),
          }
        : undefined;
    const [hx, hy] = hilt(x, way);
    // Until own 0.3 a gunman's hand trembles near his hip. Then it goes straight out, and the gun
    // is painted from that same 0.3 on.
    const hands = isWest
      ? own > 0.3
        ? ([[x + way * tall * (isTall ? 0.21 : 0.36), foot - tall * 0.68], undefined] as const)
        : ([
            [x + way * tall * mix(0.13, 0.17, ready), foot - tall * (0.46 + 0.006 * Math.sin(now * 19))],
            undefined,
          ] as const)
      : own > 0.5
        ? dash > 0.5
          ? ([[x + way * tall * 0.2, foot - tall * 0.48], undefined] as const)
          : ([
              [x + way * tall * 0.26, foot - tall * 0.66],
              [x + way * tall * 0.22, foot - tall * 0.62],
            ] as const)
        : ([[mix(x + way * 40, hx + way * 16, ready), hy], undefined] as const);
    // Falling is asked first for face and legs, so whoever goes down loses the shout and the wide
    // stance of the draw.
    const seen = standing(player, tall, {
      x,
      y: foot + 90 * low,
      flip: i === 1,
      hands,
      holds: blade ? [blade, undefined] : undefined,
      pose: {
        gaze: 1,
        face: low > 0.4 ? 'pain' : own > 0.5 && dash < 0.5 ? 'shout' : isNever && time > 0.66 ? 'puzzled' : 'stern',
        nod: isNever ? 16 * from(0.62, 0.7) : 0,
        lean: dash > 0 && dash < 1 ? 22 : dash >= 1 ? 10 * (1 - from(0.6, 0.7)) + 26 * low : own > 0.5 ? 8 : 2,
        legs:
          low > 0.3
            ? [
                [84, 2],
                [6, -84],
              ]
            : own > 0.3 || dash > 0.5
              ? [
                  [34, 6],
                  [-30, -34],
                ]
              : [
                  [14, 8],
                  [-14, -10],
                ],
        wind: 0.14 + 0.5 * wind,
        wave: now * (0.4 + wind * 0.7),
      },
    });
    const sheath = isWest
      ? place(fill('M-13 -10H13L9 64H-9Z', '#5A3424') + rect(-6, -34, 12, 30, '#3A2A24', 4), {
          x: x + way * tall * 0.07,
          y: foot - tall * 0.46,
          scale: tall / 560,
          turn: -way * 6,
        })
      : own > 0.5
        ? ''
        : place(
            rect(-190, -8, 200, 15, '#1C1626', 7) + rect(8, -8, 54, 14, '#7A2E3A', 5) + disc(8, -1, 13, '#E0B04A', 15),
            { x: hx + way * 8, y: hy + 10, scale: tall / 620, turn: way * 12, flip: way < 0 },
          );
    const gun =
      isWest && own > 0.3
        ? place(GUNS.gun.drawing, { x: seen.far[0], y: seen.far[1], scale: tall / 520, flip: way < 0 })
        : '';
    // Uses the same hand and the same tall / 520 as the gun above. Change one alone and the flash
    // leaves the barrel.
    const muzzle = [seen.far[0] + (way * (GUNS.gun.muzzle * tall)) / 520, seen.far[1] - 16] as const;
    return { drawing: sheath + seen.drawing + gun, muzzle, x };
  };
  const both = pair.map(one);
  // Full between 0.67 and 0.69 and gone by 0.74. The guns are up at 0.66, so the shot can't come
  // before the arm is out.
  const shot = isWest && draws && DRAWS.test(told) ? from(0.66, 0.67) * (1 - from(0.69, 0.74)) : 0;
  // Highest at 0.48, within the dash from 0.44 to 0.5, and zero outside 0.435 to 0.525. At 0.5025
  // it is 1 - 0.0225 / 0.045 = 0.5.
  const slash = cuts ? Math.max(0, 1 - Math.abs(time - 0.48) / 0.045) : 0;
  // Where the swords stay sheathed, a light at the first one's hilt stands in for the blow,
  // between 0.73 and 0.91.
  const glint = draws || isWest ? 0 : Math.max(0, 1 - Math.abs(time - 0.82) / 0.09);
  const wild = isWest || !isOwn ? undefined : wildFor(frame, ground, foot, tall, wind);
  const land = isWest
    ? frontier(frame, ground) +
      tumbleweed(
        mix(-wide * 1.3, isNever ? 0 : wide * 1.2, rolls),
        (isNever ? foot - 50 : ground + high * 0.1) - 40 * Math.abs(Math.sin(rolls * 17)),
        isNever ? 84 : 62,
        rolls * 1050,
      )
    : (wild?.behind ?? '');
  // What comes later lies on top: shadows under the people, the wild's front layers over them,
  // then slash, flash and smoke.
  const drawing =
    (isOwn ? land : '') +
    both.map(({ x }) => disc(x, foot + 6, tall * 0.2, '#2A1424', tall * 0.03, { opacity: 0.35 })).join('') +
    both.map(({ drawing: own }) => own).join('') +
    (wild ? wild.before + wild.air : '') +
    (slash > 0
      ? fill(
          `M${-wide * 1.2} ${foot - tall * 0.3}L${wide * 1.2} ${foot - tall * 0.84}L${-wide * 1.2} ${foot - tall * 0.3 + 40 * slash}Z`,
          '#FFFFFF',
        )
      : '') +
    (shot > 0
      ? place(fill('M0 -14L60 -40L44 -10L110 0L44 10L60 40L0 14Z', '#FFE08A'), {
          x: both[0]!.muzzle[0],
          y: both[0]!.muzzle[1],
          scale: 1.6,
        })
      : '') +
    (isWest && draws && DRAWS.test(told)
      ? haze(
          both[0]!.muzzle[0] + 50,
          both[0]!.muzzle[1] - 160 * from(0.7, 1),
          120,
          80,
          '#FFFFFF',
          from(0.68, 0.72) * (1 - from(0.8, 1)) * 0.8,
        )
      : '');
  const shown = framedAs(frame, drawing, {
    push: 0.14,
    at: [0, foot - tall * 0.7],
    shake: slash > 0.3 || shot > 0.3 ? 9 : 0,
    glow:
      (slash > 0.4 ? rect(-2000, -2000, 4000, 4000, '#FFFFFF', 0, { opacity: 0.7 * slash }) : '') +
      flare(both[0]!.muzzle[0] + 40, both[0]!.muzzle[1], 420, '#FFD88A', shot) +
      (glint > 0 ? flare(both[0]!.x + tall * 0.11, foot - tall * 0.46, 210, '#FFFFFF', glint) : ''),
  });
  if (isOwn) return shown;
  // On a roof or a bridge, that is behind them.
  const y = 70 - foot;
  // Adding 70 - foot puts the feet at y 70 in any frame. With high 600 in a broad one, foot is 480
  // and y is -410. The glow takes the same shift, or the light would part from the people.
  return {
    ...shown,
    drawing: place(shown.drawing, { y }),
    glow: shown.glow && place(shown.glow, { y }),
    view: { ...shown.view, y },
    isWhole: false,
  };
}
