/*
 * Shows things in the sky together with those who look on. One entry point picks a spectacle from
 * the told text, plays it with an empty cast and then draws the onlookers over it; the rocket
 * launch is one of these spectacles. The other sends one huge figure across the sky, and its
 * position drives the shadow and the gaze of the people below. Both return a view that is centred
 * by middleFor and slowly closes in.
 */
import { isSwimming, isWinged, onWing } from '../../deeds/animals/bodies';
import { aurora, erupting, fireworks, rainbow, shootingStars } from '../../deeds/matter/spectacles';
import { disc, fill, line, many, mix, place, rect, shine } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { middleFor } from '../canvas';

/** What happens up there, before all who look on. */

/** Slowly at first, on a pillar of fire that one hears later. */
function launching({ time, seconds, from, side, top }: Scene): Shown {
  const now = time * seconds;
  const fires = from(0.12, 0.24);
  // Nothing moves before 0.24, and the square makes the start slow: at time 0.62, halfway through
  // the climb, it is only at 0.25. Clamping at 0 comes first, since squaring would turn a negative
  // share into a climb.
  const up = Math.max(0, (time - 0.24) / 0.76) ** 2;
  const size = top > 1000 ? 1.5 : 1.15;
  const [x, y] = [side * 0.16, -110 - up * top * 0.9];
  const rocket =
    fill('M-44 0V-250Q-40 -330 0 -380Q40 -330 44 -250V0Z', '#F2F4FA') +
    fill('M0 -380Q40 -330 44 -250V0H8Z', '#C2CADC') +
    fill('M-44 -60L-92 20H-44ZM44 -60L92 20H44Z', '#E0453E') +
    fill('M-26 -330Q-14 -362 0 -380Q14 -362 26 -330Z', '#E0453E') +
    disc(0, -230, 18, '#3E6EA8') +
    rect(-30, 0, 60, 16, '#5A6480', 5);
  const smoke = many(34, 6, ({ between }, i) => {
    // Each puff has its own delay, so the cloud spreads unevenly. At 0 its radius is 0 too, so
    // nothing shows before the engines fire.
    const own = Math.min(1, Math.max(0, (time - 0.12) * 1.6 - between(0, 0.3)));
    return disc(
      x + between(-1, 1) * side * 0.75 * own,
      -110 - between(0, 90) * own,
      (50 + 120 * between(0.4, 1)) * own,
      i % 3 ? '#F4ECE6' : '#DCD0CC',
    );
  });
  // The column fills the space between the rocket and the ground. It is invisible until lift-off,
  // and at full strength once up is 0.2.
  const trail = many(fires > 0 ? 18 : 0, 3, ({ between }, i) =>
    disc(x + between(-26, 26), mix(y + 60, -110, i / 18), between(28, 54), i % 2 ? '#F4ECE6' : '#E4D8D2', undefined, {
      opacity: Math.min(1, up * 5),
    }),
  );
  // The tower is there only until lift-off, and so is the trembling of the rocket. The smoke comes
  // last and hides its foot.
  return {
    drawing:
      (up > 0
        ? ''
        : line(`M${x + 110} -110V-560M${x + 110} -520L${x + 40} -500M${x + 110} -330L${x + 46} -320`, '#8A5A4A', 15)) +
      trail +
      place(
        fill(`M-34 0Q-60 ${90 + 30 * Math.sin(now * 40)} 0 ${230 + 40 * Math.sin(now * 31)}Q60 90 34 0Z`, '#FF8A2E', {
          opacity: fires,
        }) +
          fill(`M-18 0Q-30 60 0 ${140 + 26 * Math.sin(now * 37)}Q30 60 18 0Z`, '#FFF0B0', { opacity: fires }) +
          rocket,
        { x: x + (up > 0 ? 0 : 3 * fires * Math.sin(now * 60)), y, scale: size },
      ) +
      smoke,
    glow: shine(x, y + 120, 520 * fires, '#FFB04A', 0.75),
    isAlone: true,
  };
}

/**
 * The first match wins, so a text with both a rocket and fireworks shows the launch.
 */
const SIGHTS: readonly (readonly [told: RegExp, play: (scene: Scene) => Shown])[] = [
  [/\bvolcano/i, erupting],
  [/\brockets?\b/i, launching],
  [/\bfireworks?\b/i, fireworks],
  [/\b(?:meteors?|shooting stars?|falling stars?|comets?)\b/i, shootingStars],
  [/\brainbow/i, rainbow],
  [/\baurora/i, aurora],
];

/** The sky or a mountain does it, and whoever is there stands before that. */
export function spectated(scene: Scene): Shown {
  const { beat, by, what, time, seconds, top, side } = scene;
  const now = time * seconds;
  // The told text must match one of the sights: the caller has to make sure of that, as there is
  // no fallback and the lookup would throw.
  const play = SIGHTS.find(([told]) => told.test(beat.told ?? ''))![1];
  const isWild = play === erupting;
  // The spectacle gets nobody to draw, because the onlookers are added here, in front of it.
  // Otherwise they could appear twice.
  const shown = play({ ...scene, by: [], to: [], others: [] });
  const gap = play === launching ? 180 : 250;
  const people = by.slice(0, 3).map((one, i) =>
    one.draw({
      // They leave room for what they look at.
      x: (i - (by.length - 1) / 2) * gap - (play === launching ? side * 0.36 : 0),
      y: 110,
      scale: Math.min(1.05, 500 / one.tall, 620 / one.wide),
      turn: one.isPerson ? 0 : -5,
      pose:
        isWild && time > 0.2
          ? {
              face: 'scream',
              gaze: i % 2 ? 0.6 : -0.5,
              lean: -5,
              arms: [
                [110, 150],
                [-110, -150],
              ],
              wind: 0.6,
              wave: now,
            }
          : { isBehind: true, nod: -10, wind: 0.12, wave: now },
    }),
  );
  // Whatever they have in their hand is there, too: a balloon above it, and all else in it.
  const isLight = /balloon|kite/.test(what?.name ?? '');
  // Starts from the place of the first onlooker in the row. A balloon or a kite is high above the
  // hand, anything else at the height of the hand.
  const [hx, hy] = [-((by.length - 1) / 2) * gap + 74, isLight ? -390 : -150];
  // The end of the string and the thing itself share the same sway, so they stay together.
  const held = what
    ? (isLight ? line(`M${hx - 14} -150Q${hx + 10} -260 ${hx + 8 + 10 * Math.sin(now * 2)} ${hy}`, '#E8E0EC', 3) : '') +
      what.draw({ x: hx + 8 + 10 * Math.sin(now * 2), y: hy, scale: Math.min(1, 170 / what.tall), isAloft: true })
    : '';
  // What the spectacle returned is kept, its glow for one, but its drawing is extended and its
  // view replaced.
  return {
    ...shown,
    drawing: shown.drawing + people.join('') + held,
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.07, time), isExact: true },
  };
}

/** Something huge goes over them; it is dark for a moment, and whatever they had in their hand is on the ground. */
export function overhead(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  // There must be somebody in to; the first of them is what flies over.
  const one = to[0]!;
  const isTall = top > 1000;
  const room = side * (isTall ? 1.6 : 1.4);
  // As large as the width and 0.46 of the height allow, so small things are enlarged as well.
  const size = Math.min(room / one.wide, (top * 0.46) / one.tall);
  const pass = time;
  // The power below 1 makes it come in fast and then slow down: at half time it has done about
  // 0.57 of the way.
  const x = mix(-side * 1.3, side * 0.66, pass ** 0.8);
  const y = -top * (isTall ? 0.58 : 0.5) + 20 * Math.sin(now * 1.7);
  const put = isWinged(one) ? onWing(one, now, {}) : isSwimming(one) || !one.thing?.name ? {} : { as: { phase: 0 } };
  const flyer = one.draw({
    ...put,
    x,
    y,
    scale: size,
    isAloft: true,
    turn: 3 * Math.sin(now * 1.3),
    pose: { isAloft: true, wind: 0.6, wave: now },
  });
  const sees = from(0.16, 0.28);
  // The fall lasts from 0.4 to 0.52 and speeds up like a real one: at 0.46 it is a quarter done.
  // With nothing in hand it stays 0.
  const drops = what ? Math.min(1, Math.max(0, (time - 0.4) / 0.12)) ** 2 : 0;
  const people = by.slice(0, 4).map((person, i) => {
    const px = (i - (Math.min(by.length, 4) - 1) / 2) * 230 + side * 0.1;
    // The gaze follows the flyer from one side to the other and is at its limit when it is 300 or
    // more away.
    const look = Math.max(-1, Math.min(1, (x - px) / 300));
    // Only the first person holds it, and only before the fall. From then on it is drawn on its
    // own below, so it is never in both places.
    const held =
      what && i === 0 && drops <= 0 ? what.draw({ scale: Math.min(1, 90 / what.tall), isAloft: true }) : undefined;
    return (
      person.draw({
        x: px,
        y: 60,
        scale: Math.min(1, 470 / person.tall),
        ...(held && { holds: [undefined, { drawing: place(held, { y: 30, scale: 0.76 }), turn: 0 }] as const }),
        pose: {
          gaze: sees > 0.3 ? look : 0.3,
          nod: -16 * sees,
          lean: -4 * sees,
          face: sees > 0.4 ? (i % 2 ? 'surprise' : 'shocked') : 'calm',
          arms: held
            ? [
                [14, 6],
                [-36, -104],
              ]
            : i % 2
              ? [
                  [mix(14, 140, sees), mix(6, 150, sees)],
                  [-14, -6],
                ]
              : [
                  [mix(14, 46, sees), mix(6, 84, sees)],
                  [mix(-14, -50, sees), mix(-6, -80, sees)],
                ],
          wind: 0.5 * sees,
          wave: now,
        },
      }) +
      (what && i === 0 && drops > 0
        ? what.draw({
            x: px - 96,
            y: mix(-210, 70, drops),
            scale: Math.min(1, 90 / what.tall),
            turn: 96 * drops,
            isAloft: true,
          }) +
          (drops >= 1
            ? fill(`M${px - 170} 76q50 -18 120 0q-20 14 -60 12q-50 2 -60 -12Z`, '#F2D08A', { opacity: 0.8 })
            : '')
        : '')
    );
  });
  // Darkest when the flyer is over side * 0.1, the middle of the group, and gone at 0.7 of side
  // from there. At half that distance the opacity is 0.16. The people are drawn after the shadow
  // and stay bright.
  const shade = Math.max(0, 1 - Math.abs(x - side * 0.1) / (side * 0.7));
  return {
    drawing: flyer + rect(-3000, -150, 6000, 1200, '#0A0A1E', 0, { opacity: 0.32 * shade }) + people.join(''),
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}
