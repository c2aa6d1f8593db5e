/*
 * Draws a house at night, seen from the front, with one window that lights up, goes dark or stays
 * lit, and a silhouette behind its glass. isHouseFront judges by a scene's words whether this view
 * suits it, and litHouse builds the picture. From the scene's time it works out the light, the
 * figure's coming and the camera's nearness; shadowOf turns a player into a silhouette, and pane
 * sets that between the light and the glazing bars. The ground is at y 0 and heights are negative.
 */
import { disc, done, fill, line, many, mix, place, rect, shine, sway, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** A house from outside by night. All is dark; then one window isn't, and somebody is in it. */

const FRONT = /\b(?:house|mansion|manor|cottage|villa|home|castle|cabin|farmhouse|attic|haunted|upstairs)\b/;
/**
 * Only the place can rule a house out: a scene placed in a flat is refused, but a flat that is
 * merely told of isn't. Whole words count, so a lighthouse is no house here.
 */
export const isHouseFront = ({ place: where, setting, beat }: Scene) =>
  FRONT.test(`${where} ${setting} ${beat.told ?? ''}`) &&
  !/\b(?:apartment|flats?|block|skyscraper|office)\b/.test(where);

const [WALL, DARK, TRIM] = ['#2E2C4C', '#1B1A34', '#45426A'];
/** The one that is seen, from the middle of its sill. */
const [X, Y, WIDE, HIGH] = [-8, -470, 150, 214];

function pane(x: number, y: number, scale: number, light = 0, inner = '') {
  const [w, h] = [WIDE, HIGH];
  return place(
    fill(`M${-w / 2 - 15} 8V${-h + 30}Q0 ${-h - 62} ${w / 2 + 15} ${-h + 30}V8Z`, TRIM) +
      fill(`M${-w / 2} 0V${-h + 34}Q0 ${-h - 40} ${w / 2} ${-h + 34}V0Z`, '#12132A') +
      (light > 0
        ? fill(`M${-w / 2} 0V${-h + 34}Q0 ${-h - 40} ${w / 2} ${-h + 34}V0Z`, '#FFC45C', { opacity: light })
        : '') +
      inner +
      line(`M0 ${-h + 2}V0M${-w / 2} ${-h * 0.5}H${w / 2}`, TRIM, 8) +
      rect(-w / 2 - 26, 2, w + 52, 15, '#56527E', 3),
    { x, y, scale },
  );
}

/** Before the light they have no face. */
function shadowOf(who: Player, on: number, isWaving: boolean, now: number) {
  // Half as tall again as the window, whatever the player's own height: 214 * 1.5 = 321. The
  // offset of 0.44 puts 141 of that below the sill, where the clip cuts it off.
  const scale = (HIGH * 1.5) / who.tall;
  const drawn = who.draw({
    x: 6 * Math.sin(now * 0.7),
    y: who.tall * scale * 0.44,
    scale,
    isAloft: true,
    ...(who.isPerson && {
      pose: isWaving
        ? {
            arms: [
              [12, 6],
              [-128, -168 + 22 * Math.sin(now * 9)],
            ],
          }
        : {},
    }),
  });
  // The clip repeats the outline that pane fills with light, so the two must change together. The
  // matrix drops the incoming colours for one dark tone and keeps alpha, which leaves a flat
  // silhouette. The ids are fixed, so two such windows in one drawing would share them.
  return (
    `<clipPath id="litpane"><path d="M${-WIDE / 2} 0V${-HIGH + 34}Q0 ${-HIGH - 40} ${WIDE / 2} ${-HIGH + 34}V0Z"/></clipPath>` +
    '<filter id="shade"><feColorMatrix values="0 0 0 0 0.13 0 0 0 0 0.07 0 0 0 0 0.1 0 0 0 1 0"/></filter>' +
    `<g clip-path="url(#litpane)" opacity="${on.toFixed(2)}"><g filter="url(#shade)">${drawn}</g></g>`
  );
}

const house =
  // Two gables, a tower, a porch with its steps.
  rect(-430, -640, 860, 640, WALL) +
  rect(-430, -640, 150, 640, '#383660') +
  fill('M-480 -632L-214 -900L52 -632Z', DARK) +
  fill('M-30 -632L206 -820L470 -632Z', DARK) +
  rect(318, -980, 190, 980, '#343258') +
  rect(318, -980, 54, 980, '#403D6A') +
  fill('M284 -972L413 -1220L542 -972Z', DARK) +
  line('M413 -1220V-1290', '#56527E', 7) +
  rect(-150, -1000, 62, 190, '#343258') +
  rect(-162, -1012, 86, 20, '#45426A') +
  times(9, i => line(`M-428 ${-70 - i * 66}H316`, '#252343', 4, { opacity: 0.7 })) +
  rect(-150, -236, 300, 20, TRIM) +
  line('M-134 -220V0M134 -220V0', TRIM, 16) +
  fill('M-190 -236L0 -330L190 -236Z', DARK) +
  fill('M-52 0V-150Q0 -206 52 -150V0Z', '#15142B') +
  disc(32, -76, 6, '#B8924A') +
  rect(-176, -14, 352, 16, TRIM) +
  rect(-206, 0, 412, 18, '#56527E');

export function litHouse(scene: Scene): Shown {
  const { time, seconds, beat, others, by, to } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const isOut = beat.deed === 'snuff' || /\b(?:goes?|going|went|turns?) (?:out|off|dark)\b/.test(told);
  const isStill = beat.deed === 'stay' || beat.deed === 'look';
  const flicker = time > 0.3 && time < 0.4 ? 0.5 + 0.5 * Math.sign(Math.sin(now * 46)) : 1;
  const flips = done(time, 0.3, 0.34);
  // A still beat is lit throughout and skips the flicker. Otherwise the flicker from 0.3 to 0.4
  // multiplies the light: it stutters as it comes on, or stutters as a warning before it fails at
  // 0.5.
  const on = isStill ? 1 : (isOut ? 1 - done(time, 0.5, 0.54) : flips) * flicker;
  const who = [...by, ...to, ...others].find(one => one.isPerson);
  const comes = isStill || isOut ? 1 : done(time, 0.52, 0.68);
  const near = isOut ? 1 - done(time, 0.4, 0.8) : done(time, 0.42, 0.85);
  const shadow = who ? shadowOf(who, on * comes, /\bwav\w+\b/.test(told), now) : '';
  const bat = (i: number) => {
    const [x, y] = [mix(-700, 800, (time * 0.7 + i * 0.31) % 1), -1040 - 70 * i + 40 * sway(now * 0.3 + i)];
    const flap = 16 * Math.sin(now * 15 + i);
    return fill(
      `M${x} ${y}q-18 ${-14 - flap} -42 ${-flap}q14 2 18 14q12 -8 24 0q12 -8 24 0q4 -12 18 -14q-24 ${-14 + flap} -42 0Z`,
      '#0E0E22',
    );
  };
  // Later parts cover earlier ones. The lit pane has its sill at Y + 76 = -394, and the glow at Y
  // - 30 = -500 lies 106 above that, about the middle of its 214. The glow weakens from 0.7 to
  // 0.32 as the figure comes, or it would wash out the silhouette.
  return {
    drawing:
      rect(-3000, -3000, 6000, 3000, '#1A2350') +
      rect(-3000, -900, 6000, 900, '#34336E', 0, { opacity: 0.7 }) +
      disc(-470, -1030, 118, '#F6EFCF') +
      disc(-500, -1060, 20, '#E2D8B0') +
      disc(-430, -1000, 28, '#E2D8B0') +
      many(60, 4, ({ between }) =>
        disc(between(-1700, 1700), between(-1900, -700), between(1.6, 4), '#FFFFFF', undefined, { opacity: 0.7 }),
      ) +
      fill('M-3000 -60Q-1400 -190 0 -50Q1500 -190 3000 -60V1200H-3000Z', '#171A36') +
      house +
      pane(-300, -390, 0.72) +
      pane(220, -400, 0.72) +
      pane(-290, -60, 0.78) +
      pane(240, -60, 0.78) +
      pane(413, -720, 0.56) +
      pane(X, Y + 76, 1, on, shadow) +
      fill('M-3000 10Q0 -20 3000 10V1200H-3000Z', '#10122A') +
      // A dead tree and a fence are before it.
      line(
        'M-760 60C-740 -200 -780 -420 -720 -640M-752 -250C-820 -360 -880 -380 -930 -470M-742 -380C-670 -470 -640 -480 -600 -590M-730 -520C-780 -600 -800 -640 -806 -720',
        '#0C0D20',
        30,
      ) +
      times(24, i => line(`M${-1240 + i * 108} 70V-70l8 -22l8 22V70`, '#0C0D20', 11)) +
      line('M-1400 -30H1400M-1400 30H1400', '#0C0D20', 9) +
      [0, 1, 2].map(bat).join(''),
    glow:
      shine(X, Y - 30, 620 * on, '#FFB04A', (who ? mix(0.7, 0.32, comes) : 0.7) * on) +
      shine(-470, -1030, 460, '#C8D4FF', 0.35),
    view: { x: mix(0, X, near), y: mix(-500, Y - 36, near), zoom: mix(0.72, 1.75, near), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}
