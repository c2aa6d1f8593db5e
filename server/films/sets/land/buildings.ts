/*
 * Draws buildings and street furniture as SVG strings, standing on y 0 and rising into negative y,
 * for sets to place where they want. The kit gives colours, the sunny side and the hour; when
 * isDark holds, windows, gate, lantern and lighthouse take on the glow. Larger things are made
 * from smaller ones: a castle is towers, battlements and flags, and houses and towers get their
 * windows from pane. Choices that look random are worked out from n and fixed factors, so the same
 * input gives the same picture.
 */
import { blend, disc, fill, type Kit, line, place, rect, shine, times } from '../kit';
import { sidesOf, sunward } from './plants';

/** What people have built, standing on 0, 0, with light on one side; at dusk and by night there is light in the windows. */

export const isDark = ({ hour, weather }: Kit) => hour === 'night' || hour === 'dusk' || weather === 'storm';

/** Whether there is light in that window, the same in each picture. */
const isHome = (kit: Kit, n: number) => isDark(kit) && (n * 7919 + kit.where.seed * 31) % 10 < 6;

/**
 * Whether it is lit hangs on the last digit of a sum of n and the seed. With seed 0, n 5 gives
 * 39595 and is lit in the dark, while n 1 gives 7919 and is not. Neighbouring windows therefore
 * need different n. The air takes at most 0.4 of a lit pane at far 1, so windows still glow from a
 * distance.
 */
export const pane = (kit: Kit, x: number, y: number, w: number, h: number, n: number, far = 0, round = 0) =>
  rect(
    x,
    y,
    w,
    h,
    isHome(kit, n) ? blend(kit.glow, kit.air, far * 0.4) : blend(kit.tone('#33506E', far), kit.sky[1], 0.35),
    round,
  );

interface House {
  wide?: number;
  /** Up to the eaves. */
  high?: number;
  wall?: string;
  roof?: string;
  far?: number;
  /**
   * Shifts which windows are lit; give houses in one row different numbers, or they light up
   * alike.
   */
  n?: number;
  /** Timber in the walls, as in old towns. */
  isOld?: boolean;
  /**
   * The door takes the place of the middle window on the lowest floor.
   */
  hasDoor?: boolean;
}

/** A gabled house whose one side is in the light. */
export function house(
  kit: Kit,
  {
    wide = 300,
    high = 260,
    wall = '#D8B48C',
    roof = '#A84A3A',
    far = 0,
    n = 1,
    isOld = false,
    hasDoor = true,
  }: House = {},
) {
  const [light, own, dark] = sidesOf(kit, wall, far);
  const [tile, , shaded] = sidesOf(kit, roof, far);
  // Used as a factor below, so one path serves both sides: a change of sign mirrors the lit wall
  // and roof and moves the chimney to the other side.
  const way = sunward(kit);
  const up = wide * 0.46;
  const beams = kit.tone('#4A2E2A', far);
  // The defaults of 300 by 260 give 3 windows across and 2 floors, in cells of 100 by 130. Max
  // keeps at least one of each in a very small house.
  const across = Math.max(1, Math.round(wide / 120));
  const floors = Math.max(1, Math.round(high / 150));
  const step = wide / across;
  const storey = high / floors;
  return (
    rect(-wide / 2, -high, wide, high + 8, own) +
    fill(`M${way * wide * 0.5} 8V${-high}H${way * wide * 0.16}L${way * wide * 0.3} 8Z`, light, { opacity: 0.8 }) +
    fill(
      `M${-wide * 0.56} ${-high + 6}L${-wide * 0.08} ${-high - up}H${wide * 0.08}L${wide * 0.56} ${-high + 6}Z`,
      shaded,
    ) +
    fill(
      `M${way * wide * 0.56} ${-high + 6}L${way * wide * 0.08} ${-high - up}H${-way * wide * 0.02}L${way * wide * 0.2} ${-high + 6}Z`,
      tile,
    ) +
    (isOld
      ? line(
          `M${-wide / 2} ${-high + 4}H${wide / 2}M${-wide / 2} ${-high / 2}H${wide / 2}M${-wide / 2 + 5} 0V${-high}M${wide / 2 - 5} 0V${-high}M${-wide / 2} ${-high / 2}L${-wide * 0.2} ${-high}M${wide / 2} ${-high / 2}L${wide * 0.2} ${-high}`,
          beams,
          wide * 0.03,
          { strokeLinecap: 'butt' },
        )
      : '') +
    rect(-way * wide * 0.3 - wide * 0.05, -high - up * 1.05, wide * 0.1, up * 0.6, dark) +
    times(floors, floor =>
      times(across, i => {
        const [x, y] = [-wide / 2 + (i + 0.5) * step, -high + floor * storey];
        // Floor 0 lies under the eaves, so floors - 1 is the one on the ground.
        const isDoor = hasDoor && floor === floors - 1 && i === Math.floor(across / 2);
        if (isDoor)
          return (
            rect(x - 26, -112, 52, 118, beams, 8) +
            rect(x - 20, -106, 40, 112, kit.tone(kit.accent, far * 0.8 + 0.1), 6)
          );
        // Windows keep a fixed size of 42 by 61 whatever the house measures. A storey below about
        // 87 would push the frame past its lower edge.
        return (
          rect(x - 26, y + storey * 0.24 - 4, 52, 70, beams, 4) +
          pane(kit, x - 21, y + storey * 0.24, 42, 61, n * 13 + floor * 5 + i, far, 2) +
          rect(x - 2, y + storey * 0.24, 4, 61, beams)
        );
      }),
    )
  );
}

interface Block {
  wide?: number;
  high?: number;
  far?: number;
  /**
   * Chooses the lit windows, and every multiple of 3 also gets a raised part with a mast on the
   * roof.
   */
  n?: number;
  wall?: string;
}

/** A high house with rows of windows. */
export function block(kit: Kit, { wide = 220, high = 900, far = 0, n = 1, wall = '#4E5A78' }: Block = {}) {
  const [light, own, dark] = sidesOf(kit, wall, far);
  const way = sunward(kit);
  const [w, h] = [Math.max(14, wide * 0.1), 30];
  // The defaults give w 22, across 4 and down 16, so 64 windows. Below a wide of about 51 across
  // is 0 and the loop draws none, so the infinite gap is never used.
  const across = Math.floor((wide - 24) / (w * 1.9));
  // Stops at 26 rows, which is reached at a high of 1405; a higher wall stays plain further down.
  const down = Math.min(26, Math.floor((high - 40) / (h * 1.75)));
  const gap = (wide - 24) / across;
  // All windows are gathered into two paths, lit and unlit, so a block needs two fills and not one
  // element for each window.
  let on = '';
  let off = '';
  for (let row = 0; row < down; row++)
    for (let i = 0; i < across; i++) {
      const d = `M${(-wide / 2 + 12 + i * gap + (gap - w) / 2).toFixed(0)} ${(-high + 34 + row * h * 1.75).toFixed(0)}h${w.toFixed(0)}v${h}h${-w.toFixed(0)}Z`;
      // Four of ten digits are lit. The seed plays no part, so a block with the same n and size
      // has the same lights in each picture. For n 1 the top row gives 1, 2, 3 and 4: three lit,
      // one dark.
      if (isDark(kit) && (n * 131 + row * 37 + i * 71 + ((row * i) % 5) * 13) % 10 < 4) on += d;
      else off += d;
    }
  return (
    rect(-wide / 2, -high, wide, high + 10, own) +
    rect(way > 0 ? wide * 0.5 - wide * 0.1 : -wide / 2, -high, wide * 0.1, high + 10, light, 0, { opacity: 0.7 }) +
    (n % 3 === 0 ? rect(-wide * 0.2, -high - 50, wide * 0.4, 52, own) + line(`M0 ${-high - 50}v-90`, own, 5) : '') +
    fill(off, blend(own, dark, 0.6)) +
    fill(on, blend(kit.glow, kit.air, far * 0.5), { opacity: 0.92 })
  );
}

/** A tower with a pointed roof, or with battlements. */
export function tower(
  kit: Kit,
  wide: number,
  high: number,
  far = 0,
  { roof = '#8E3B46', n = 1, wall = '#8D8898' }: { roof?: string; n?: number; wall?: string } = {},
) {
  const [light, own, dark] = sidesOf(kit, wall, far);
  // Without a roof colour the tower gets battlements, and the wall colour stands in so that
  // sidesOf still has one to work on.
  const [tile, , shaded] = sidesOf(kit, roof || wall, far);
  const way = sunward(kit);
  const top = roof
    ? fill(`M${-wide * 0.64} ${-high}L0 ${-high - wide * 1.5}L${wide * 0.64} ${-high}Z`, shaded) +
      fill(`M${way * wide * 0.64} ${-high}L0 ${-high - wide * 1.5}L${way * wide * 0.1} ${-high}Z`, tile)
    : battlements(own, -wide * 0.6, wide * 1.2, -high, wide * 0.17);
  // The lower window ends 2.02 wide below the top, so a tower should be higher than about twice
  // its width.
  return (
    rect(-wide / 2, -high, wide, high + 10, own) +
    rect(way > 0 ? wide * 0.2 : -wide / 2, -high, wide * 0.3, high + 10, light, 0, { opacity: 0.65 }) +
    rect(way > 0 ? -wide / 2 : wide * 0.34, -high, wide * 0.16, high + 10, dark, 0, { opacity: 0.6 }) +
    rect(-wide * 0.58, -high - 2, wide * 1.16, wide * 0.16, own) +
    top +
    pane(kit, -wide * 0.09, -high + wide * 0.5, wide * 0.18, wide * 0.42, n * 3, far, wide * 0.09) +
    pane(kit, -wide * 0.09, -high + wide * 1.6, wide * 0.18, wide * 0.42, n * 3 + 1, far, wide * 0.09)
  );
}

export const battlements = (colour: string, x: number, wide: number, y: number, size: number) => {
  const count = Math.max(2, Math.round(wide / size / 2));
  // The last tooth is half a step, so the row ends exactly at wide. A wide of 120 and a size of 17
  // give 4 teeth and a step of 34.3; the last starts at 102.9 and ends at 120.
  const step = wide / (count - 0.5);
  return (
    rect(x, y - size * 0.3, wide, size * 1.2, colour) +
    fill(
      Array.from(
        { length: count },
        (_, i) => `M${(x + i * step).toFixed(1)} ${y}v${-size * 1.2}h${step / 2}v${size * 1.2}Z`,
      ).join(''),
      colour,
    )
  );
};

/** A castle as it is seen from far: it stands on its hill, and its keep is the highest. */
export function castle(kit: Kit, size: number, far = 0) {
  const [light, own, dark] = sidesOf(kit, '#8D8898', far);
  const part = (x: number, drawing: string) => place(drawing, { x: x * size });
  const t = (x: number, wide: number, high: number, n: number) =>
    part(x, tower(kit, wide * size, high * size, far, { n }));
  // The three high towers come first so that the wall hides their feet; the two at the ends come
  // after it and stand in front. Flags sit just under the roof tips: the keep ends at 1.1 + 1.5 *
  // 0.2 = 1.4 and its flag is at 1.38. Change a tower and its flag together.
  return (
    t(-0.2, 0.15, 0.94, 1) +
    t(0.16, 0.2, 1.1, 2) +
    t(0.42, 0.11, 0.76, 3) +
    rect(-0.52 * size, -0.4 * size, 1.04 * size, 0.42 * size, own) +
    battlements(own, -0.53 * size, 1.06 * size, -0.4 * size, 0.035 * size) +
    fill(`M${-0.52 * size} ${0.02 * size}V${-0.4 * size}H${0.52 * size}V${-0.34 * size}H${-0.44 * size}Z`, light, {
      opacity: 0.4,
    }) +
    t(-0.5, 0.15, 0.6, 4) +
    t(0.52, 0.17, 0.56, 5) +
    fill(
      `M${-0.07 * size} ${0.02 * size}V${-0.16 * size}Q0 ${-0.27 * size} ${0.07 * size} ${-0.16 * size}V${0.02 * size}Z`,
      isDark(kit) ? blend(kit.glow, kit.accent, 0.3) : dark,
    ) +
    times(3, i =>
      flag(
        kit,
        (i === 0 ? -0.2 : i === 1 ? 0.16 : 0.42) * size,
        -(i === 0 ? 1.15 : i === 1 ? 1.38 : 0.92) * size,
        0.1 * size,
        far,
      ),
    )
  );
}

/**
 * The pole goes 0.2 of size below y, so it sinks into the roof it stands on, and it is never
 * thinner than 2.
 */
export const flag = (kit: Kit, x: number, y: number, size: number, far = 0) =>
  line(`M${x} ${y + size * 0.2}V${y - size}`, kit.tone('#3A3040', far), Math.max(2, size * 0.05)) +
  fill(
    `M${x} ${y - size}Q${x + size * 0.5} ${y - size * 1.16} ${x + size} ${y - size * 0.82}L${x + size * 0.72} ${y - size * 0.66}L${x + size} ${y - size * 0.42}Q${x + size * 0.5} ${y - size * 0.7} ${x} ${y - size * 0.45}Z`,
    kit.tone(kit.accent, far * 0.7),
  );

/** A street lamp, which shines when it is dark. */
export function lantern(kit: Kit, high: number, far = 0) {
  const post = kit.tone('#2A2436', far);
  const on = isDark(kit);
  // The halo comes first so that the post and the lamp stay sharp in front of it.
  return (
    (on ? shine(0, -high, high * 0.62, kit.glow, 0.6) : '') +
    line(`M0 4V${-high + 20}`, post, high * 0.022) +
    rect(-high * 0.03, -high * 0.06, high * 0.06, high * 0.07, post, 3) +
    fill(
      `M${-high * 0.045} ${-high - high * 0.05}H${high * 0.045}L${high * 0.028} ${-high + high * 0.045}H${-high * 0.028}Z`,
      on ? kit.glow : kit.tone('#B8C4CC', far),
    ) +
    fill(`M${-high * 0.06} ${-high - high * 0.05}L0 ${-high - high * 0.1}L${high * 0.06} ${-high - high * 0.05}Z`, post)
  );
}

export function lighthouse(kit: Kit, high: number, far = 0) {
  const [light, own, dark] = sidesOf(kit, '#F2ECE2', far);
  const red = kit.tone(kit.accent, far * 0.7);
  const way = sunward(kit);
  // Half the width at a share of the height, so every band follows the taper. For a high of 1000
  // it is 115 at the foot and 78.1 at 0.82.
  const at = (part: number) => high * (0.115 - 0.045 * part);
  const band = (a: number, b: number, colour: string) =>
    fill(`M${-at(a)} ${-high * a}L${-at(b)} ${-high * b}H${at(b)}L${at(a)} ${-high * a}Z`, colour);
  // The lamp room spans 0.84 to 0.94 of the height and LAMP is its middle, 0.89. Whoever moves the
  // room has to change that too.
  return (
    band(0, 0.82, own) +
    band(0.16, 0.32, red) +
    band(0.5, 0.66, red) +
    fill(
      `M${-way * at(0)} 0L${-way * at(0.82)} ${-high * 0.82}H${-way * at(0.82) * 0.4}L${-way * at(0) * 0.4} 0Z`,
      dark,
      { opacity: 0.45 },
    ) +
    rect(-high * 0.1, -high * 0.85, high * 0.2, high * 0.035, kit.tone('#2C2A3C', far)) +
    rect(-high * 0.055, -high * 0.94, high * 0.11, high * 0.1, isDark(kit) ? kit.glow : light) +
    fill(`M${-high * 0.075} ${-high * 0.94}L0 ${-high * 1.03}L${high * 0.075} ${-high * 0.94}Z`, red) +
    disc(0, -high * 1.03, high * 0.012, red)
  );
}
/** How high its lamp is. */
export const LAMP = 0.89;

/**
 * A pale is 0.6 of a step wide and its tip rises 0.3 above high: the defaults give 80 pales, 24
 * wide and 102 high. A step that does not divide 3200 leaves the rails running on past the last
 * pale.
 */
export const fence = (kit: Kit, far = 0, colour = '#C9A27C', high = 90, step = 40) =>
  fill(
    Array.from(
      { length: 3200 / step },
      (_, i) => `M${-1600 + i * step} 0V${-high}l${step * 0.3} ${-step * 0.3}l${step * 0.3} ${step * 0.3}V0Z`,
    ).join(''),
    kit.tone(colour, far),
  ) +
  rect(-1600, -high * 0.72, 3200, 10, kit.tone(colour, far)) +
  rect(-1600, -high * 0.3, 3200, 10, kit.tone(colour, far));
