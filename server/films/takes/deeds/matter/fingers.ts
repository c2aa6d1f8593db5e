/*
 * Draws three close-ups of a hand at work: turning a card, striking a match and planting a seed.
 * Each splits the scene's time into overlapping or successive stretches, derives positions from
 * them, and passes the layered drawing to insert. The hand belongs to the first person found among
 * those acting, then among the others; with nobody there, an empty object still lets a hand be
 * asked for. Layers are painted in the order they are joined, so the hand comes after what it
 * holds.
 */
import { handWith } from '../../hands';
import { handOf, insert, tabletop } from '../../insert';
import { disc, fill, flame, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** What fingers do that is worth a picture of its own: a card, a match, a seed. */

const anybody = (scene: Scene): Partial<Player> =>
  scene.by.find(one => one.isPerson) ?? scene.others.find(one => one.isPerson) ?? {};

const SUITS = {
  spade: 'M0 -40C34 -10 44 10 28 26C18 36 6 30 4 20L12 42H-12L-4 20C-6 30 -18 36 -28 26C-44 10 -34 -10 0 -40Z',
  heart: 'M0 40C-52 4 -44 -38 -18 -38C-6 -38 0 -28 0 -20C0 -28 6 -38 18 -38C44 -38 52 4 0 40Z',
  diamond: 'M0 -42L28 0L0 42L-28 0Z',
  club: 'M-5 10C-34 34 -52 -4 -20 -12C-36 -44 36 -44 20 -12C52 -4 34 34 5 10L13 42H-13Z',
} as const;

/** Face down on the table; a finger lifts it, and there it is. */
export function turningCard(scene: Scene): Shown {
  const { from, beat } = scene;
  const told = `${beat.told} ${scene.to[0]?.told}`;
  // The first suit in the order of SUITS whose name occurs in the text wins, plurals included;
  // without one it is a spade.
  const suit = (Object.keys(SUITS) as (keyof typeof SUITS)[]).find(name => told.includes(name)) ?? 'spade';
  const tone = /heart|diamond/.test(suit) ? '#C8323E' : '#1C1824';
  // Whole words are needed here, so the end of "looking" doesn't make a king. An ace is the
  // fallback.
  const letter = /\bking\b/.test(told) ? 'K' : /\bqueen\b/.test(told) ? 'Q' : /\bjack\b/.test(told) ? 'J' : 'A';
  const GLYPHS: Readonly<Record<string, string>> = {
    A: 'M-16 20L0 -22L16 20M-10 6H10',
    K: 'M-12 -22V20M14 -22L-10 2L14 20',
    Q: 'M0 -20A18 20 0 1 0 0.1 -20M6 8L18 22',
    J: 'M10 -22V10A12 11 0 0 1 -14 10',
  };
  const part = from(0.2, 0.6);
  // The cosine runs from 1 through 0 to -1, and its sign chooses the side while its size gives the
  // width. At part 0.25 the back shows at 0.707 of its width, at 0.75 the front does. Taking the
  // absolute value keeps the front from being mirrored, and the floor of 0.04 leaves a sliver when
  // the card is edge-on.
  const squeeze = Math.cos(part * Math.PI);
  const [wide, high] = [250, 360];
  // Built once for the upper left; the front adds it again turned by 180 degrees, which puts it
  // upside down at the lower right.
  const corner =
    place(line(GLYPHS[letter]!, tone, 7), { x: -94, y: -142 }) +
    place(fill(SUITS[suit], tone), { x: -94, y: -94, scale: 0.46 });
  const front =
    rect(-wide / 2, -high / 2, wide, high, '#FBF5E8', 18) +
    place(fill(SUITS[suit], tone), { scale: 1.9 }) +
    corner +
    place(corner, { turn: 180 });
  const back =
    rect(-wide / 2, -high / 2, wide, high, '#F6EEDC', 18) +
    rect(-wide / 2 + 14, -high / 2 + 14, wide - 28, high - 28, '#8A2436', 10) +
    times(5, i =>
      times(7, k =>
        place(fill('M0 -16L14 0L0 16L-14 0Z', '#D8A04A', { opacity: 0.75 }), { x: -84 + i * 42, y: -132 + k * 44 }),
      ),
    );
  // The card is highest, at 70, just when it stands on edge, and is back on the table when the
  // turn ends. The hand subtracts the same lift and so stays with it.
  const lifted = Math.sin(part * Math.PI) * 70;
  const lean = part > 0 && part < 1 ? 9 * Math.sin(part * Math.PI) : 0;
  return insert(
    scene,
    rect(-2000, -60, 4000, 2000, /\bgreen\b/.test(told) || !scene.isIndoors ? '#2E6A4A' : '#7A4E36') +
      disc(0, 226, 150, '#0C0A14', 22, { opacity: 0.3 }) +
      place(
        `<g transform="skewY(${lean.toFixed(1)}) scale(${Math.max(0.04, Math.abs(squeeze)).toFixed(3)} 1)">${squeeze > 0 ? back : front}</g>`,
        { y: 40 - lifted },
      ) +
      place(handWith(handOf(anybody(scene)), 'pinch'), {
        x: mix(mix(240, 118, from(0, 0.2)), 330, from(0.62, 0.9)),
        y: 40 - lifted + 40,
        turn: 18,
      }),
    { zoom: 1.04 },
  );
}

/** Along the box, a spark, and then there is a face's worth of light. */
export function striking(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  const scratch = from(0.12, 0.34);
  const on = from(0.32, 0.44);
  const away = from(0.4, 0.75);
  // Two movements are nested: the inner mix drags the head along the box, the outer one carries it
  // to (0, -110). They don't overlap, since scratch ends at 0.34 and away starts at 0.4. Match,
  // flame, sparks and light are all placed from this point.
  const tip: Point = [mix(mix(-170, 120, scratch), 0, away), mix(mix(96, 60, scratch), -110, away)];
  // Sparks start just before the flame at 0.32, stand at their longest from 0.36 to 0.38 and have
  // gone by 0.5.
  const burst = from(0.31, 0.36) * (1 - from(0.38, 0.5));
  const owner = anybody(scene);
  const match = line(`M0 0L150 118`, '#E0BC82', 15) + disc(0, 0, 15, on > 0.5 ? '#3A2420' : '#C8402E', 17);
  return {
    ...insert(
      scene,
      rect(-2400, -2400, 4800, 4800, '#05040E', 0, { opacity: mix(0.72, 0.3, on) }) +
        place(
          rect(-190, 0, 320, 150, '#C8A05A', 8) +
            rect(-190, 0, 320, 38, '#4A2E2A', 6) +
            rect(-150, 62, 240, 54, '#B83A34', 6),
          { x: -20, y: 104 + 260 * away, turn: -7 },
        ) +
        place(match + place(handWith(handOf(owner), 'pinch'), { x: 138, y: 112, turn: 20 }), { x: tip[0], y: tip[1] }) +
        (on > 0 ? place(flame(now), { x: tip[0], y: tip[1] + 14, scale: 0.62 * on }) : ''),
    ),
    glow: place(
      shine(tip[0], tip[1] - 40, 820 * on * (0.97 + 0.03 * Math.sin(now * 13)), '#FF9E4A', 0.85) +
        shine(tip[0], tip[1] - 20, 300 * on, '#FFE9B0', 0.9) +
        (burst > 0
          ? many(22, 4, ({ between }) => {
              const [a, far] = [between(0, 6.28), between(0.3, 1)];
              return line(
                `M${tip[0] + Math.cos(a) * 30} ${tip[1] + Math.sin(a) * 30}l${Math.cos(a) * 150 * far * burst} ${Math.sin(a) * 150 * far * burst}`,
                '#FFE0A0',
                5,
              );
            })
          : ''),
      { y: -150, scale: 1 / 2.4 },
    ),
  };
}

/** Into the earth with it, a pat, and in the end something green. */
export function planting(scene: Scene): Shown {
  const { from, to, what, time, seconds } = scene;
  // The seed is the first small thing that isn't a person, and the pot is another thing. The pot
  // merely decides the setting, because the vessel drawn below is always the same shape. Without a
  // seed the hand goes through the motions empty.
  const seed = [what, ...to].find(one => one && !one.isPerson && one.high < 0.5);
  const pot = [...to, what].find(one => one && one !== seed && !one.isPerson);
  const isIn = pot !== undefined || scene.isIndoors;
  const owner = anybody(scene);
  // The gaps between these stretches matter: from 0.34 to 0.42 the pinching hand draws back, and
  // from 0.66 to 0.9 the flat one leaves. The seed is dropped from the drawing once down reaches
  // 1.
  const [down, cover, grow] = [from(0.05, 0.34), from(0.42, 0.62), from(0.72, 1)];
  const y = mix(-190, 74, down);
  const pat = cover > 0 && cover < 1 ? 16 * Math.sin(time * seconds * 16) : 0;
  const can = isIn ? fill('M-210 60H210L176 420H-176Z', '#A8745A') + fill('M-210 60H210L204 110H-204Z', '#C08A6A') : '';
  // The leaves are fixed just below the tip and scale with it: at grow 0.5 the stem is 75 high and
  // the leaves sit at 73.
  const shoot =
    grow > 0
      ? place(
          line(`M0 0C-10 ${-60 * grow} 8 ${-100 * grow} 0 ${-150 * grow}`, '#5E9A4A', 12) +
            [-1, 1]
              .map(side =>
                place(fill('M0 0C20 -34 70 -40 92 -18C70 12 26 14 0 0Z', side < 0 ? '#6EB054' : '#5E9E48'), {
                  y: -146 * grow,
                  scale: grow,
                  flip: side < 0,
                  turn: side * -14,
                }),
              )
              .join(''),
          { y: 62 },
        )
      : '';
  return insert(
    scene,
    (isIn ? tabletop(scene, 300) : '') +
      can +
      (isIn
        ? disc(0, 62, 204, '#4A3026', 26)
        : rect(-2000, 60, 4000, 1500, '#4E3428') + disc(0, 66, 260, '#5E4030', 30)) +
      (cover < 0.2 ? disc(0, 64, 52, '#2A1A16', 13) : fill(`M-90 66Q0 ${66 - 40 * cover} 90 66Z`, '#5E4030')) +
      (down < 1 && seed ? place(seed.draw({ isAloft: true, scale: 64 / seed.tall }), { y: y + 30 }) : '') +
      shoot +
      place(handWith(handOf(owner), cover > 0 ? 'flat' : 'pinch'), {
        x: cover > 0 ? mix(-10, 420, from(0.66, 0.9)) : 20 + 90 * from(0.34, 0.42),
        y: cover > 0 ? 24 + pat - 90 * from(0.66, 0.9) : y + (down >= 1 ? -120 * from(0.34, 0.42) : 0),
        turn: cover > 0 ? -10 : 46,
      }),
  );
}
