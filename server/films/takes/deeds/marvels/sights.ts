/*
 * Draws frames of things seen overhead, far off or through a glass, together with those who see
 * them. Spectated matches the told text against a table of sky shows, lets the chosen one draw
 * itself without people and then sets the onlookers before it; the other exported functions build
 * their whole picture themselves. The frame depends on the scene alone: time from 0 to 1 drives
 * the events, and time * seconds drives sway and flicker. Strings that come later cover earlier
 * ones, and several effects rely on that, such as a body held between two fingers.
 */
import { beam, lamp, stop } from '../../../../../assets/src/lib/svg';
import { framed } from '../../framing';
import { cut, disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { isSwimming, isWinged, onWing } from '../animals/bodies';
import { aurora, erupting, fireworks, rainbow, shootingStars } from '../matter/spectacles';
import { canvasOf, whole } from './canvas';
import { world } from './space';

/** What one looks up at, or looks for, with whoever sees it. */

const middleFor = (top: number, zoom = 1) => (top > 1000 ? -600 : -262) / zoom;

/** Slowly at first, on a pillar of fire that one hears later. */
function launching({ time, seconds, from, side, top }: Scene): Shown {
  const now = time * seconds;
  const fires = from(0.12, 0.24);
  // Squaring makes the climb start slowly: at time 0.62 half the flight time has passed but only a
  // quarter of the height. The lower limit has to come before the square, or the negative values
  // before 0.24 would turn positive and lift the rocket off the pad early.
  const up = Math.max(0, (time - 0.24) / 0.76) ** 2;
  const size = top > 1000 ? 1.5 : 1.15;
  const [x, y] = [side * 0.16, -110 - up * top * 0.9];
  // Drawn around its own base at 0, so the flames, which also start at 0, stay fixed to the engine
  // wherever the rocket is placed.
  const rocket =
    fill('M-44 0V-250Q-40 -330 0 -380Q40 -330 44 -250V0Z', '#F2F4FA') +
    fill('M0 -380Q40 -330 44 -250V0H8Z', '#C2CADC') +
    fill('M-44 -60L-92 20H-44ZM44 -60L92 20H44Z', '#E0453E') +
    fill('M-26 -330Q-14 -362 0 -380Q14 -362 26 -330Z', '#E0453E') +
    disc(0, -230, 18, '#3E6EA8') +
    rect(-30, 0, 60, 16, '#5A6480', 5);
  const smoke = many(34, 6, ({ between }, i) => {
    // Each puff waits up to 0.3 of its own before it grows, so the cloud rolls out instead of
    // swelling as one. At time 0.5 a puff without delay is at 0.61 and the latest at 0.31. Until
    // its start the radius is 0.
    const own = Math.min(1, Math.max(0, (time - 0.12) * 1.6 - between(0, 0.3)));
    return disc(
      x + between(-1, 1) * side * 0.75 * own,
      -110 - between(0, 90) * own,
      (50 + 120 * between(0.4, 1)) * own,
      i % 3 ? '#F4ECE6' : '#DCD0CC',
    );
  });
  // The puffs are spread between the tail and the pad, so the column stretches as the rocket
  // climbs. Its opacity comes from the height and reaches 1 at a fifth of the way, near time 0.58.
  const trail = many(fires > 0 ? 18 : 0, 3, ({ between }, i) =>
    disc(x + between(-26, 26), mix(y + 60, -110, i / 18), between(28, 54), i % 2 ? '#F4ECE6' : '#E4D8D2', undefined, {
      opacity: Math.min(1, up * 5),
    }),
  );
  // The tower is dropped as soon as the rocket moves, and the rattle from side to side ends at the
  // same moment. Smoke comes last and swallows the pad.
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
 * The first match wins, so the order is a ranking: a text with both a volcano and a rainbow shows
 * the volcano. The patterns carry no global flag, so test keeps no position between calls.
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
  // The text has to match an entry of SIGHTS, because the result of find is used without a check;
  // whoever chooses this set piece must make sure of that.
  const play = SIGHTS.find(([told]) => told.test(beat.told ?? ''))![1];
  const isWild = play === erupting;
  // The show gets empty lists of people, since they are drawn below and would otherwise risk
  // appearing twice.
  const shown = play({ ...scene, by: [], to: [], others: [] });
  const gap = play === launching ? 180 : 250;
  // Places are counted from the middle of the group: three people with a gap of 250 stand at -250,
  // 0 and 250. For the rocket they move left, as it stands right of the middle. The scale obeys
  // both height and width, so a broad animal doesn't crowd out its neighbours.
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
  const [hx, hy] = [-((by.length - 1) / 2) * gap + 74, isLight ? -390 : -150];
  // The upper end of the string and the thing itself share the same sway, so they don't come
  // apart. Both terms have to be changed together.
  const held = what
    ? (isLight ? line(`M${hx - 14} -150Q${hx + 10} -260 ${hx + 8 + 10 * Math.sin(now * 2)} ${hy}`, '#E8E0EC', 3) : '') +
      what.draw({ x: hx + 8 + 10 * Math.sin(now * 2), y: hy, scale: Math.min(1, 170 / what.tall), isAloft: true })
    : '';
  // The show's result is spread first, so its glow and flags remain, while drawing and view are
  // replaced.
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
  const one = to[0]!;
  const isTall = top > 1000;
  const room = side * (isTall ? 1.6 : 1.4);
  const size = Math.min(room / one.wide, (top * 0.46) / one.tall);
  const pass = time;
  // The exponent below 1 makes it come in quickly and slow down a little: at half time it has
  // covered about 57 percent of its way, from outside the left edge to right of the middle.
  const x = mix(-side * 1.3, side * 0.66, pass ** 0.8);
  const y = -top * (isTall ? 0.58 : 0.5) + 20 * Math.sin(now * 1.7);
  // Winged bodies get their wing movement for this moment. Swimmers, and those without a named
  // thing, get nothing extra; the rest are held at phase 0.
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
  // Falls from 0.4 to 0.52 and speeds up on the way: at 0.46 it has dropped a quarter. As with the
  // rocket, the limit at 0 has to come before the square. With nothing in hand it stays 0.
  const drops = what ? Math.min(1, Math.max(0, (time - 0.4) / 0.12)) ** 2 : 0;
  const people = by.slice(0, 4).map((person, i) => {
    const px = (i - (Math.min(by.length, 4) - 1) / 2) * 230 + side * 0.1;
    // Each onlooker follows the flyer from their own place: 0 when it is right above, and the full
    // -1 or 1 once it is 300 away.
    const look = Math.max(-1, Math.min(1, (x - px) / 300));
    // Only the first person holds the thing, and only until it starts to fall; from then on the
    // branch after the figure draws it instead. The two conditions exclude each other, so it is
    // never seen twice.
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
  // Full when the flyer is above 0.1 of side, where the group is centred, and gone at 0.7 of side
  // from there. The shade is laid over the ground before the people are drawn, so they stay bright
  // against it.
  const shade = Math.max(0, 1 - Math.abs(x - side * 0.1) / (side * 0.7));
  return {
    drawing: flyer + rect(-3000, -150, 6000, 1200, '#0A0A1E', 0, { opacity: 0.32 * shade }) + people.join(''),
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}

/** It opens, and looks back. */
function eye(r: number, now: number, open: number) {
  // A quadratic curve reaches only half the height of its control point. With r = 100 and fully
  // open, lid is 94, the control point lies at 160 and the edge at 80, just enough for the iris of
  // 74. At 0 both edges fall together into a line.
  const lid = r * 0.94 * open;
  const outline = `M${-r * 1.5} 0Q0 ${-lid * 1.7} ${r * 1.5} 0Q0 ${lid * 1.7} ${-r * 1.5} 0Z`;
  const [dx, dy] = [r * 0.12 * Math.sin(now * 1.9), r * 0.06 * Math.cos(now * 1.3)];
  // Everything inside the eye is clipped to the outline, so the lids close over iris and pupil
  // without any drawing of their own. The 22 rays at 16.4 degrees go once around, and the pupil
  // comes after them to cover the point where they meet. The lid line is last and hides the
  // clipped edge.
  return (
    disc(0, 0, r * 2.4, '#5E2A3E') +
    times(5, i =>
      line(
        `M${-r * 1.7} ${-r * (0.1 + i * 0.22)}Q0 ${-lid * 1.5 - r * (0.5 + i * 0.24)} ${r * 1.7} ${-r * (0.1 + i * 0.22)}`,
        '#451C30',
        r * 0.06,
      ),
    ) +
    cut(
      outline,
      rect(-r * 2, -r * 2, r * 4, r * 4, '#F6EBDC') +
        disc(dx, dy, r * 0.74, '#D8862E') +
        times(22, i =>
          place(fill(`M0 0L${r * 0.72} ${-r * 0.04}V${r * 0.04}Z`, i % 2 ? '#F7C65A' : '#B85A1E'), {
            x: dx,
            y: dy,
            turn: i * 16.4,
          }),
        ) +
        disc(dx, dy, r * 0.34, '#0A0610', r * 0.58) +
        disc(dx - r * 0.2, dy - r * 0.3, r * 0.11, '#FFFFFF'),
    ) +
    line(outline, '#2E0E1E', r * 0.07)
  );
}

/** They bend to the glass; and in that circle is what nobody has expected there. */
export function scope(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const { wide, high, isTall } = canvasOf(scene);
  const one = by[0];
  // The first shot lasts until 0.36 and needs somebody to bend down; with nobody in by, the view
  // through the glass is shown at once.
  if (time < 0.36 && one) {
    const size = 520 / one.tall;
    const bend = from(0.06, 0.18);
    const glass = what?.draw({ x: 190, y: 40, scale: 430 / what.tall }) ?? '';
    return {
      drawing:
        glass +
        one.draw({
          x: -70,
          y: 50,
          scale: size,
          pose: {
            lean: 15 * bend,
            nod: 8 * bend,
            gaze: 0.9,
            face: 'thinking',
            arms: [
              [60, 100],
              [-14, -6],
            ],
          },
        }),
      view: framed(scene, { left: -280, right: 420, high: 680, fill: 1, push: 0.3 }),
      isAlone: true,
    };
  }
  // Counts the second shot from 0 to 1 by itself: time 0.68 gives 0.5. The moments below are
  // measured on this scale.
  const own = (time - 0.36) / 0.64;
  const r = Math.min(wide, high) * 0.93;
  // The image wanders as if the glass were still being adjusted and comes to rest in the middle
  // when own passes about 0.42.
  const [x, y] = [
    r * 0.2 * Math.cos(own * 7) * (1 - Math.min(1, own * 2.4)),
    r * 0.16 * Math.sin(own * 9) * (1 - Math.min(1, own * 2.4)),
  ];
  const thing = to[0];
  // Opens between 0.16 and 0.36, and for a short blink from 0.66 to 0.72 drops to a tenth.
  const open = Math.min(1, Math.max(0, (own - 0.16) / 0.2)) * (own > 0.66 && own < 0.72 ? 0.1 : 1);
  const isEye = /\beyes?\b/i.test(beat.told ?? '') && !thing?.isPerson;
  // An eye named in the text comes first, unless the one in to is a person; then whatever is in
  // to, and last a world made from the told text. The thing is scaled by its longer side and moved
  // down by half its height to sit in the middle: with r = 400, a height of 800 and a width of 400
  // it gets 0.65 and y = 260.
  const seen = isEye
    ? place(eye(r * 0.5, now, Math.max(0.02, open)), { scale: 1 + own * 0.15 })
    : thing
      ? thing.draw({
          y: Math.min(thing.tall, (r * 1.3 * thing.tall) / Math.max(thing.wide, thing.tall)) * 0.5,
          scale: (r * 1.3) / Math.max(thing.wide, thing.tall),
          isAloft: true,
          pose: {
            face: 'glad',
            gaze: 0,
            arms: [
              [14, 6],
              [-128, -172 + 24 * Math.sin(now * 10)],
            ],
          },
        })
      : world(r * 0.5, beat.told, now);
  // Square and circle are one path, and the even-odd rule leaves the circle open. The circle takes
  // two half arcs, because a single arc can't return to its own starting point.
  const hole = `M-2000 -2000H2000V2000H-2000ZM${-r} 0A${r} ${r} 0 1 0 ${r} 0A${r} ${r} 0 1 0 ${-r} 0Z`;
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#0A0A2A', '#2A1E5A', '#12123A'], 0, -r, 0, r)) +
    starlight(120, r, { time, top: -r, wide: r }) +
    place(shine(0, 0, r * 0.9, '#8A7AE0', 0.4) + seen, { x, y }) +
    disc(0, 0, r, lamp([stop(0, '#000000', 0), stop(0.78, '#000000', 0), stop(1, '#000000', 0.85)], 0, 0, r)) +
    `<path d="${hole}" fill="#050308" fill-rule="evenodd"/>` +
    line(`M${-r} 0H${-r * 0.9}M${r * 0.9} 0H${r}M0 ${-r}V${-r * 0.9}M0 ${r * 0.9}V${r}`, '#D8C8A0', 4, {
      opacity: isTall ? 0.7 : 0.6,
    });
  return whole(drawing, own, 0.08);
}

/** Out of the clouds, as large as a house; it takes what it wants between two fingers. */
export function hand(scene: Scene): Shown {
  const { to, by, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  const prey = to[0]!;
  const size = Math.min(1, (isTall ? 380 : 270) / prey.tall, 460 / prey.wide);
  const [wide, tall] = [prey.wide * size, prey.tall * size];
  // Reaching down, closing and lifting don't overlap, and between 0.52 and 0.56 the hand rests
  // with its catch.
  const [down, grip, up] = [from(0.08, 0.44), from(0.44, 0.52), from(0.56, 0.98)];
  const sky = -top - 60;
  // The inner mix lowers the hand from above the sky to 0.72 of the prey's height, the outer one
  // lifts it away. The prey is later hung that same 0.72 below the hand, so it leaves the ground
  // from about where it stood.
  const y = mix(mix(sky - 200, -tall * 0.72, down), -top * 0.62, up);
  // Half the space between the fingers. For a prey 200 wide it closes from 190 to 96, which is 4
  // inside its edge, so the grip looks firm. Arm and fingers are both shaped from it.
  const gap = mix(wide * 0.5 + 90, wide * 0.5 - 4, grip);
  const skin = ['#F0BE98', '#D89A78', '#B87A5E'] as const;
  const arm =
    fill(`M-130 -1900L-150 -330Q-190 -240 ${-gap - 60} -190H${gap + 60}Q190 -240 150 -330L130 -1900Z`, skin[0]) +
    fill(`M40 -1900L30 -330Q60 -240 ${gap * 0.4} -190H${gap + 60}Q190 -240 150 -330L130 -1900Z`, skin[1]);
  // Dir mirrors the shape for the two sides. The back finger is darker and has no nail, as it is
  // seen from within.
  const finger = (dir: number, back: boolean) =>
    fill(
      `M${dir * (gap + 62)} -230Q${dir * (gap + 118)} -90 ${dir * (gap + 64)} 10Q${dir * (gap + 30)} 66 ${dir * gap} 40Q${dir * (gap - 18)} 10 ${dir * gap} -40Q${dir * (gap + 30)} -120 ${dir * (gap - 30)} -210Z`,
      back ? skin[2] : skin[1],
    ) +
    (back
      ? ''
      : fill(
          `M${dir * (gap + 4)} 34Q${dir * (gap + 24)} 8 ${dir * (gap + 40)} 30Q${dir * (gap + 26)} 54 ${dir * (gap + 4)} 34Z`,
          '#FBE4D4',
        ));
  const cloud = (cy: number, tone: string, seed: number) =>
    many(15, seed, ({ between }, i) =>
      disc(
        between(-1.1, 1.1) * side + 14 * Math.sin(now + i),
        cy + between(-60, 70),
        between(120, 240),
        tone,
        between(60, 110),
      ),
    );
  const people = by.slice(0, 2).map((one, i) =>
    one.draw({
      x: (i ? 1 : -1) * side * 0.62,
      y: 70,
      flip: i > 0,
      scale: Math.min(0.9, 430 / one.tall),
      pose: {
        face: 'shocked',
        nod: -14,
        gaze: 0.9,
        lean: -6,
        arms: [
          [60, 130],
          [-50, -120],
        ],
      },
    }),
  );
  // The order makes the depth: far clouds, arm and back finger, prey, front finger, near clouds.
  // So the prey is between the fingers, and the arm comes out from between two banks of cloud. The
  // shadow shrinks as the prey rises, from a radius of 130 to 60 for one 200 wide.
  return {
    drawing:
      cloud(sky + 150, '#C8CCE0', 3) +
      disc(0, 16, wide * 0.5 * (1 - up * 0.7) + 30, '#10101E', 20, { opacity: 0.3 }) +
      place(arm + finger(1, true), { x: 0, y }) +
      prey.draw({
        y: up > 0 ? y + tall * 0.72 : 10,
        scale: size,
        isAloft: true,
        turn: up > 0 ? 7 * Math.sin(now * 3) * (1 - up * 0.4) : 0,
        pose: {
          face: down > 0.6 ? 'scream' : 'shocked',
          arms: [
            [120, 160],
            [-120, -160],
          ],
          legs: [
            [20 + 20 * Math.sin(now * 9), 0],
            [-20, -30],
          ],
        },
      }) +
      place(finger(-1, false), { y }) +
      cloud(sky + 60, '#F4F4FC', 6) +
      people.join(''),
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.04, time), isExact: true },
    isAlone: true,
  };
}

/** From its top into the stars: one can see that from everywhere. */
export function beacon(scene: Scene): Shown {
  const { to, by, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const isTall = top > 1000;
  const source = to[0];
  // Fits the source into the picture by its tighter side. Without a source the peak is 0 and the
  // light rises from the ground.
  const size = source ? Math.min((side * 1.25) / source.wide, (isTall ? 620 : 400) / source.tall) : 1;
  const peak = source ? -source.tall * size : 0;
  // The trembling fades out between 0.36 and 0.42 while the light is already growing from 0.34, so
  // one passes into the other.
  const [shakes, on] = [from(0.08, 0.2) * (1 - from(0.36, 0.42)), from(0.34, 0.46)];
  const wide = 70 * on * (1 + 0.06 * Math.sin(now * 21));
  const people = by.slice(0, 3).map((one: Player, i) =>
    one.draw({
      x: -side * 0.6 + i * 170,
      y: 110,
      scale: Math.min(0.8, 380 / one.tall),
      pose: { isBehind: true, nod: -14 * on, wind: 0.5 * on, wave: now },
    }),
  );
  // The beam starts 40 below the peak, which leaves no gap between them, and runs 400 past the top
  // of the frame, so its end is out of sight. Its width is multiplied by on and is 0 before the
  // light comes. The onlookers are drawn last, dark against it.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#0A0A28', 0, { opacity: 0.45 }) +
      (source?.draw({ x: 5 * Math.sin(now * 60) * shakes, y: 20, scale: size }) ?? '') +
      fill(`M${-wide * 0.7} ${peak + 40}L${-wide} ${-top - 400}H${wide}L${wide * 0.7} ${peak + 40}Z`, '#BFF4FF', {
        opacity: 0.95,
      }) +
      fill(
        `M${-wide * 0.3} ${peak + 40}L${-wide * 0.45} ${-top - 400}H${wide * 0.45}L${wide * 0.3} ${peak + 40}Z`,
        '#FFFFFF',
      ) +
      people.join(''),
    glow:
      shine(0, peak, 560 * on, '#7AE0FF', 0.9) +
      shine(0, -top, 760 * on, '#7AE0FF', 0.7) +
      times(4, i => {
        // Four rings a quarter of a cycle apart climb the beam and widen from 60 to 250. Each has
        // faded to 0 when it reaches the top, so its return to the peak isn't seen there.
        const own = (now * 0.7 + i / 4) % 1;
        return `<ellipse cx="0" cy="${mix(peak, -top, own).toFixed(0)}" rx="${(60 + 190 * own).toFixed(0)}" ry="${(14 + 34 * own).toFixed(0)}" fill="none" stroke="#DFFBFF" stroke-width="9" opacity="${(on * (1 - own)).toFixed(2)}"/>`;
      }),
    view: { x: 6 * Math.sin(now * 47) * shakes, y: middleFor(top), zoom: mix(1, 1.05, time), isExact: true },
    isAlone: true,
  };
}
