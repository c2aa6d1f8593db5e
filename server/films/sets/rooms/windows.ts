/*
 * Draws windows and the view through them, and makes the light they throw on the floor. The
 * function outside paints sky, stars, moon or low sun, and then one landscape; rooms without a
 * pane of this kind can call it too. The maker pane settles form, bars and strength of light from
 * the mood, gets one outline from shapeOf, and uses it as frame, as clip for the view and as clip
 * for the weather. Its sill is at 0, up is negative, and the floor lies sill below. Rain, snow and
 * lightning come from weatherOf as a function of seconds.
 */
import { beam, disc, fill, group, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker, Mood, Piece } from './lit';

/** Windows, and what one sees of the hour and the weather through them. */

export type View = 'dark' | 'plane' | 'hills' | 'city' | 'trees' | 'sea' | 'stars' | 'roofs' | 'sky';

/**
 * Three colours for each hour, from the top of the sky down to the horizon. The middle and last
 * are also mixed into the land, so a change here changes more than the sky.
 */
const SKIES: Readonly<Record<Mood['hour'], readonly [string, string, string]>> = {
  dawn: ['#8C8BD0', '#F2A9B4', '#FFE0B8'],
  day: ['#7FB8E6', '#B4DDF2', '#F2F6E4'],
  dusk: ['#4A3A86', '#D8587A', '#FFB45E'],
  night: ['#0F1440', '#24307A', '#4A5AA8'],
};
/**
 * The same order as above, for any weather other than wind.
 */
const GREY: Readonly<Record<Mood['hour'], readonly [string, string, string]>> = {
  dawn: ['#6E7496', '#9A98AE', '#C2B8BE'],
  day: ['#7A8AA2', '#A2B0C0', '#C8D0D4'],
  dusk: ['#3E3C66', '#6E5A82', '#A07C8E'],
  night: ['#0C1030', '#1A2350', '#303C6C'],
};

/** What lies out there: its foot at 0, so wide and high. */
export function outside(m: Mood, wide: number, high: number, asked: View, hasMoon = true) {
  // In the country a city is replaced by roofs, and all that follows goes by this view, not by the
  // one asked for.
  const view = asked === 'city' && m.isRural ? 'roofs' : asked;
  // Wind leaves the sky clear; every other weather turns it grey and hides stars, moon and low
  // sun.
  const isGrey = m.weather !== undefined && m.weather !== 'wind';
  const sky =
    view === 'dark'
      ? (['#07081C', '#0C0E2A', '#12143A'] as const)
      : view === 'stars'
        ? (['#05061C', '#0E1038', '#1E1A58'] as const)
        : (isGrey ? GREY : SKIES)[m.hour];
  // By day some lands have colours of their own. At other hours they are mixed from the sky, so
  // that they sink into it.
  const isGreen = m.hour === 'day' && (view === 'hills' || view === 'trees');
  const isBlue = m.hour === 'day' && (view === 'city' || view === 'roofs');
  const far = isGreen
    ? mixed('#8CC29A', sky[1], 0.3)
    : isBlue
      ? mixed('#6EB0DC', sky[1], 0.4)
      : mixed(sky[2], shade(sky[1], 0.5), m.hour === 'night' ? 0.9 : 0.55);
  // Nearer land is darker than far land, which gives depth. Outside the green and blue cases it is
  // made from far, so it follows the sky as well.
  const near = isGreen ? '#4E967E' : isBlue ? '#4E8EC4' : mixed(far, '#1A1440', 0.5);
  // The view of stars counts as dark at any hour.
  const isDark = m.hour === 'night' || view === 'stars';
  // Place and radius of the moon. The smaller side sets the radius: 400 by 300 gives x = 104 and r
  // = 39. The low sun takes the same x on the left and is 1.3 times as large.
  const [x, r] = [wide * 0.26, Math.min(wide, high) * 0.13];
  // Functions, so that only the chosen land is built, by the call at the end. The Record type
  // makes the compiler ask for an entry here whenever a view is added.
  const lands: Record<View, () => string> = {
    sky: () => '',
    dark: () => '',
    /** An airfield, with one that waits. */
    plane: () =>
      rect(-wide, -high * 0.16, 2 * wide, high * 0.16, near) +
      `<g transform="translate(${-wide * 0.02} ${-high * 0.24}) scale(${wide / 640})">${
        fill('M-260 -20Q-250 -62 -180 -66H190L262 -150H300L282 -50Q240 -8 180 -6H-200Q-252 -6 -260 -20Z', '#F4F6FA') +
        fill('M-40 -20L70 60H120L60 -24Z', '#C4CEDE') +
        many(13, 2, (_, i) => disc(-170 + i * 26, -42, 6, '#5E7EA8')) +
        fill('M262 -150H300L290 -96L236 -118Z', '#FF7A3E') +
        disc(-170, 6, 12, '#2E3A54') +
        disc(40, 6, 12, '#2E3A54')
      }</g>`,
    // A planet in two layers, with a darker crescent along its right edge.
    stars: () =>
      disc(wide * 0.2, -high * 0.2, high * 0.34, '#7E5AD0') +
      fill(circlePart(wide * 0.2, -high * 0.2, high * 0.34), '#4A2E96'),
    // The hills reach from -wide to wide, twice the width of the view, so whoever calls this has
    // to clip the result.
    hills: () =>
      fill(
        `M${-wide} 0V${-high * 0.26}Q${-wide * 0.3} ${-high * 0.5} ${wide * 0.1} ${-high * 0.24}T${wide} ${-high * 0.3}V0Z`,
        far,
      ) + fill(`M${-wide} 0V${-high * 0.1}Q${wide * 0.1} ${-high * 0.3} ${wide} ${-high * 0.06}V0Z`, near),
    // The water takes the lowest 34 percent. Its glints have the colour of the horizon and stay
    // within the lowest 32 percent.
    sea: () =>
      rect(-wide, -high * 0.34, 2 * wide, high * 0.34, far) +
      many(9, 3, ({ between }) =>
        rect(between(-wide / 2, wide / 2), -between(0, high * 0.32), between(16, 60), 4, sky[2], 2, { opacity: 0.7 }),
      ),
    // Two rows of crowns, the far one first and higher up. Crowns stand 46 apart with radii of at
    // least 44, so they overlap into one mass, and a band below them fills the gaps.
    trees: () =>
      [far, near]
        .map(
          (tone, back) =>
            many(Math.ceil(wide / 46) + 2, 6 + back, ({ between }, i) =>
              disc(
                -wide / 2 - 46 + i * 46,
                -high * (back ? 0.1 : 0.3) - between(0, 0.14) * high,
                between(44, 66),
                tone,
              ),
            ) + rect(-wide / 2, -high * (back ? 0.1 : 0.3), wide, high * 0.4, tone),
        )
        .join(''),
    // Towers are 44 wide but start every 40, so no sky shows between them.
    city: () =>
      many(Math.ceil(wide / 40) + 1, 7, ({ between }, i) => {
        // The first tower begins 20 left of the view. At 400 wide there are 11, from -220 to 224,
        // which covers both edges.
        const [bx, by] = [-wide / 2 - 20 + i * 40, between(0.24, 0.78) * high];
        // Neighbours alternate in tone, or the overlapping towers would melt into one shape. In
        // the dark and at dusk a little over half of their windows are lit. With by = 150 there
        // are five rows, and the lowest ends 13 above the foot.
        const tone = i % 2 ? far : near;
        return (
          rect(bx, -by, 44, by, tone) +
          times(isDark || m.hour === 'dusk' ? Math.floor(by / 30) : 0, row =>
            between(0, 1) > 0.45 ? rect(bx + (row % 2 ? 10 : 24), -by + 12 + row * 28, 9, 13, '#FFD27A') : '',
          )
        );
      }),
    roofs: () =>
      many(Math.ceil(wide / 80) + 1, 7, ({ between }, i) => {
        // Houses start every 80 but are 96 wide at the eaves, so they overlap. The ridge is 46
        // above by.
        const [bx, by] = [-wide / 2 - 40 + i * 80, between(0.2, 0.44) * high];
        return (
          fill(`M${bx - 6} 0V${-by}L${bx + 42} ${-by - 46}L${bx + 90} ${-by}V0Z`, i % 2 ? far : near) +
          (isDark || m.hour === 'dusk' ? rect(bx + 32, -by + 14, 18, 24, '#FFD27A') : '')
        );
      }),
  };
  // The order is that of depth: sky, stars, moon or sun, land. The crescent is a full moon partly
  // covered by a disc in the top colour of the sky, so it has to come after the stars. Without
  // hasMoon the low sun of dawn and dusk is left out too. About one star falls on each 5000 square
  // units: 500 by 300 gives 30.
  return (
    rect(-wide / 2, -high, wide, high, beam([...sky], 0, -high, 0, 0)) +
    (isDark && !isGrey
      ? many(Math.round((wide * high) / 5000), 5, ({ between }) =>
          disc(between(-wide / 2, wide / 2), -between(high * 0.2, high), between(1, 3), '#FFFFFF', undefined, {
            opacity: between(0.4, 0.9),
          }),
        )
      : '') +
    (isGrey || !hasMoon || view === 'stars'
      ? ''
      : isDark
        ? disc(x, -high * 0.72, r, '#FFF4D8') + disc(x + r * 0.42, -high * 0.72 - r * 0.2, r * 0.84, sky[0])
        : m.hour === 'day'
          ? ''
          : disc(-x, -high * 0.4, r * 1.3, '#FFF0C0')) +
    lands[view]()
  );
}

/**
 * A crescent on the right: down along the circle, then back along a flatter arc of 1.5 r that also
 * bulges right. At its thickest it measures about 0.62 r.
 */
const circlePart = (x: number, y: number, r: number) =>
  `M${x} ${y - r}A${r} ${r} 0 0 1 ${x} ${y + r}A${r * 1.5} ${r * 1.5} 0 0 0 ${x} ${y - r}Z`;

/** Lightning: how much of it there is at a time. */
const flash = (seconds: number) => {
  // The cycle lasts 3.7 seconds and the shift of 2.9 puts the first flash at 0.8 seconds. It is
  // bright, dips, and fades: at since = 0.2 the result is 0.8 - 0.04 * 5 = 0.6, and from 0.3 on it
  // is 0.
  const since = (seconds + 2.9) % 3.7;
  return since < 0.08 ? 0.95 : since < 0.16 ? 0.2 : since < 0.3 ? 0.8 - (since - 0.16) * 5 : 0;
};

/** What falls behind a pane. */
function weatherOf(m: Mood, wide: number, high: number, shape: string): Piece['alive'] {
  // Storm is rain with lightning behind the drops. For wind, for no weather and for the kinds not
  // named here the result is undefined, so nothing falls.
  if (m.weather === 'rain' || m.weather === 'storm')
    return seconds =>
      group(
        { clip: shape },
        m.weather === 'storm' && flash(seconds) > 0 && fill(shape, '#F4F8FF', { opacity: flash(seconds) }),
        many(Math.round((wide * high) / 4200), 4, ({ between }) => {
          // A drop restarts 40 above the pane and ends 20 below the sill. Being 34 long, it is
          // wholly outside at both moments, so the jump is not seen. At 300 high it falls 360 in
          // about 0.6 seconds.
          const [x, y] = [between(-wide / 2, wide / 2), between(0, high + 60)];
          return line(`M${x} ${-high - 40 + ((y + seconds * 620) % (high + 60))}l-7 34`, '#DCE8FF', 2.6, {
            opacity: 0.5,
          });
        }),
      );
  if (m.weather === 'snow')
    return seconds =>
      group(
        { clip: shape },
        many(Math.round((wide * high) / 3400), 4, ({ between }, i) => {
          // Flakes fall by 26 to 60 a second, so one at 30 needs 10 seconds for a pane 300 high.
          // They sway 8 to each side, and adding i keeps them from swaying together.
          const [x, y] = [between(-wide / 2, wide / 2), between(0, high)];
          return disc(
            x + 8 * Math.sin(seconds + i),
            -high + ((y + seconds * between(26, 60)) % high),
            between(2, 5),
            '#FFFFFF',
          );
        }),
      );
  return undefined;
}

/** Snow on the sill and ice in the corners of the glass. */
const rime = (wide: number, high: number, shape: string) =>
  group(
    { clip: shape },
    fill(
      `M${-wide / 2} 0V${-high * 0.16}Q${-wide * 0.36} ${-high * 0.03} ${-wide * 0.1} ${-high * 0.05}T${wide / 2} ${-high * 0.12}V0Z`,
      '#F4F8FF',
    ) +
      [-1, 1]
        .map(side =>
          fill(
            `M${(side * wide) / 2} ${-high}H${side * wide * 0.14}Q${side * wide * 0.36} ${-high * 0.9} ${(side * wide) / 2} ${-high * 0.62}Z`,
            '#EAF4FF',
            { opacity: 0.55 },
          ),
        )
        .join(''),
  );

type Form = 'plain' | 'arch' | 'round' | 'gothic';
/**
 * Each outline is closed, keeps within wide and high, and has its foot at 0, which the frame, the
 * clips and the sill rely on.
 */
const shapeOf = (form: Form, wide: number, high: number) => {
  const w = wide / 2;
  // A half circle on straight sides, so high must be at least half of wide. For 200 by 300 the
  // sides end at -200 and the arc reaches -300.
  if (form === 'arch') return `M${-w} 0V${-high + w}A${w} ${w} 0 0 1 ${w} ${-high + w}V0Z`;
  // The sides end 0.8 of the width below the tip, so high should be more than that.
  if (form === 'gothic')
    return `M${-w} 0V${-high + wide * 0.8}Q${-w} ${-high + wide * 0.24} 0 ${-high}Q${w} ${-high + wide * 0.24} ${w} ${-high + wide * 0.8}V0Z`;
  // An oval of two half arcs, because a single arc cannot return to its own start. Its middle is
  // at -high / 2.
  if (form === 'round')
    return `M${-w} ${-high / 2}A${w} ${high / 2} 0 1 1 ${w} ${-high / 2}A${w} ${high / 2} 0 1 1 ${-w} ${-high / 2}Z`;
  return `M${-w} ${-high}H${w}V0H${-w}Z`;
};

export interface Pane {
  form?: Form;
  view?: View;
  /** How high above the floor, behind which its light falls. */
  sill?: number;
  /** Bars up and across. */
  bars?: readonly [number, number];
  /** To which side its light falls, and how far. */
  lean?: number;
  /**
   * Takes the place of the colour mixed from the mood.
   */
  frame?: string;
  curtains?: boolean;
  /** Of several side by side only one shows the moon. */
  hasMoon?: boolean;
}

/** A window: its sill is at 0, 0. Its light falls on the floor before it. */
export const pane =
  (
    wide: number,
    high: number,
    {
      form: now = 'plain',
      view = 'hills',
      sill = 200,
      bars: panes = [1, 1],
      lean = 150,
      frame,
      curtains,
      hasMoon = true,
    }: Pane = {},
  ): Maker =>
  m => {
    // In an old room only the plain form becomes an arch; a form asked for by name stays.
    const form = m.isOld && now === 'plain' ? 'arch' : now;
    // An old room has two bars up and three across, whatever the caller gave.
    const bars = m.isOld ? ([2, 3] as const) : panes;
    const shape = shapeOf(form, wide, high);
    const trim = frame ?? mixed(m.trim, m.pale, 0.5);
    const isDark = m.hour === 'night';
    // The two factors multiply: a clear day gives 0.95, rain by day 0.5, and rain at night 0.5 *
    // 0.55 = 0.275. Wind counts as clear, as it does for the sky.
    const strength = (view === 'stars' ? 0.5 : m.weather && m.weather !== 'wind' ? 0.5 : 0.95) * (isDark ? 0.55 : 1);
    // The patch of light begins 40 below the line where wall and floor meet and ends 330 below it:
    // 240 and 530 with the usual sill.
    const [top, foot] = [sill + 40, sill + 330];
    const half = wide * 0.5;
    // One patch between two shares of the width. It starts as wide as its part of the pane and
    // ends 1.5 times as wide, shifted by lean. With wide 200 and lean 150, the whole pane gives
    // -55 to 145 at the top and 75 to 375 at the foot.
    const one = (from: number, till: number) =>
      fill(
        `M${lean * 0.3 - half + from * wide} ${top}L${lean * 0.3 - half + till * wide} ${top}L${lean * 1.5 - half * 1.5 + till * wide * 1.5} ${foot}L${lean * 1.5 - half * 1.5 + from * wide * 1.5} ${foot}Z`,
        m.sun,
        { opacity: strength },
      );
    // One bar makes two columns of glass. Each lights its own patch, a little narrower than the
    // column: 0.03 to 0.47 and 0.53 to 0.97, so the bar leaves a shadow between them.
    const parts = bars[0] + 1;
    // A dark jagged hole with white cracks. It lies over the view but under the bars, which
    // therefore stay whole.
    const glass = m.isOut
      ? fill(
          `M${wide * 0.12} ${-high * 0.7}l${wide * 0.07} ${high * 0.09}l${wide * 0.16} ${-high * 0.03}l${-wide * 0.08} ${high * 0.1}l${wide * 0.09} ${high * 0.1}l${-wide * 0.16} ${-high * 0.02}l${-wide * 0.1} ${high * 0.1}l${-wide * 0.02} ${-high * 0.12}l${-wide * 0.13} ${-high * 0.05}l${wide * 0.13} ${-high * 0.06}Z`,
          shade(trim, 0.75),
        ) +
        line(
          `M${wide * 0.2} ${-high * 0.6}L${wide * 0.5} ${-high * 0.95}M${wide * 0.1} ${-high * 0.55}L${-wide * 0.4} ${-high * 0.3}M${wide * 0.2} ${-high * 0.44}L${wide * 0.36} 0`,
          '#FFFFFF',
          2.5,
          { opacity: 0.6 },
        )
      : '';
    // The side is -1 for left and 1 for right and mirrors every x. The cloth is drawn back at
    // about a fifth of the height and ends 14 above the floor.
    const cloth = (side: number) =>
      fill(
        `M${side * (half + 70)} ${-high - 34}H${side * half * 0.42}Q${side * half * 0.5} ${-high * 0.4} ${side * (half + 6)} ${-high * 0.22}L${side * (half - 6)} ${sill - 14}H${side * (half + 76)}Z`,
        m.accent,
      ) +
      line(
        `M${side * (half + 44)} ${-high - 20}V${sill - 20}M${side * (half + 16)} ${-high - 20}L${side * (half + 22)} ${sill - 20}`,
        shade(m.accent, 0.3),
        9,
      );
    // Later parts cover earlier ones: frame, view, bars, sill, rime and last the curtains. A round
    // window has no flat foot, so it gets neither sill nor rime.
    return {
      drawing:
        fill(shape, trim, { stroke: trim, strokeWidth: 26, strokeLinejoin: 'round' }) +
        group({ clip: shape }, outside(m, wide, high, view, hasMoon), glass) +
        group(
          { clip: shape },
          times(bars[0], i => rect(-half + ((i + 1) * wide) / parts - 5, -high, 10, high, trim)),
          times(bars[1], i => rect(-half, -high + ((i + 1) * high) / (bars[1] + 1) - 5, wide, 10, trim)),
        ) +
        (form === 'round' ? '' : rect(-half - 24, -2, wide + 48, 18, mixed(trim, '#FFFFFF', 0.2), 3)) +
        (m.weather === 'snow' && form !== 'round' ? rime(wide, high, shape) : '') +
        (curtains ? cloth(-1) + cloth(1) + rect(-half - 96, -high - 46, wide + 192, 14, shade(m.wood, 0.2), 7) : ''),
      light:
        rings(0, -high * 0.5, Math.max(wide, high) * 1.1, m.sun, strength * 0.62) +
        fill(shape, '#FFFFFF') +
        times(parts, i => one((i + 0.06) / parts, (i + 0.94) / parts)),
      glow:
        fill(
          `M${-half} ${-high}H${half}L${lean * 1.5 + half * 1.5} ${foot}H${lean * 1.5 - half * 1.5}Z`,
          beam([m.sun, '#000000'], 0, -high, lean, foot),
          {
            opacity: isDark ? 0.1 : 0.16,
          },
        ) + haze(0, -high * 0.5, Math.max(wide, high) * 0.7, m.sun, strength * 0.18),
      alive: weatherOf(m, wide, high, shape),
    };
  };
