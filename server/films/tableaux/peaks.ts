/*
 * Draws two scenes around a mountain temple: a sky that breaks like a pane and lets light through,
 * and a yard where a sweeping master fells a youth without leaving his spot. The crack pattern is
 * worked out once, when the module loads, and every frame reads the same points. Each draw
 * function turns time into overlapping progress values and joins its shapes back to front. Figures
 * come from stage.player, under names that the table's players functions describe, so the names in
 * both places must agree.
 */
import { chance } from '../../../assets/src/lib/random';
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { hills } from './lands';

/** Temples on mountains, and what their masters have seen. */

/** A roof whose corners point up, 400 wide. */
export const roof = (colour: string, edge: string) =>
  fill('M-230 -26Q-160 -20 -96 -96H96Q160 -20 230 -26Q214 10 160 12H-160Q-214 10 -230 -26Z', colour) +
  line('M-230 -26Q-160 -20 -96 -96H96Q160 -20 230 -26', edge, 9) +
  times(9, i => line(`M${-70 + i * 17.5} -90L${-130 + i * 32} 8`, edge, 4, { opacity: 0.5 }));

/** Three storeys with lamps in them. */
export const temple = (colours: readonly [string, string, string], lit: number) =>
  [0, 1, 2]
    .map(i =>
      place(
        rect(-130, 0, 260, 116, colours[1]) +
          times(4, j => rect(-112 + j * 62, 16, 38, 80, '#FFD070', 4, { opacity: lit })) +
          times(5, j => rect(-134 + j * 63, 0, 14, 116, colours[2])) +
          roof(colours[0], colours[2]),
        { y: -i * 150 - 116, scale: 1 - i * 0.17 },
      ),
    )
    .reverse()
    .join('') +
  line('M0 -560V-490', colours[2], 10) +
  rect(-230, -6, 460, 30, colours[2]);

const [RAYS, RINGS] = [13, 6];
/**
 * This generator keeps its place between calls, so the cracks depend on the order in which KNOTS
 * asks it. Another call in between would redraw the whole sky.
 */
const { between } = chance(14);
/** Where the cracks meet: nobody breaks a sky evenly. */
const KNOTS = Array.from({ length: RINGS + 1 }, (_, ring) =>
  Array.from({ length: RAYS }, (_, ray) => {
    // The shift is at most 0.3 of a step either way, so neighbouring rays stay at least 0.4 of a
    // step apart and never swap order.
    const angle = ((ray + between(-0.3, 0.3)) / RAYS) * Math.PI * 2;
    // Ring 0 lies wholly at the centre, so the innermost cells are triangles. The spacing widens
    // outwards: before the random factor, ring 1 is at 82, ring 2 at about 195 and ring 4 at 516.
    const far = ring === 0 ? 0 : (ring ** 1.5 * 62 + 20) * between(0.82, 1.2);
    return [Math.cos(angle) * far * 1.35, Math.sin(angle) * far] as const;
  }),
);
/**
 * The ray wraps, so 13 is 0 again and the last cell closes the circle. The ring does not wrap and
 * must stay within 0 to RINGS.
 */
const knot = (ring: number, ray: number) => KNOTS[ring]![ray % RAYS]!;

function shatters(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const flies = /\b(?:cultivator|monk|swordsman|hero|immortal|fl(?:y|ies|ying) on)\b/.test(told);
  const isRed = /\bred\b/.test(told);
  const [light, deep] = isRed ? ['#FFB08A', '#E2402E'] : ['#FFF4C4', '#FFC24A'];
  // Counts rings rather than distance. A cell shows once its outer ring is reached, so at 3.5 the
  // cells of rings 0, 1 and 2 are drawn and the rest are left out.
  const reach = mix(0, RINGS + 1, done(t, 0.02, 0.46));
  const open = done(t, 0.24, 0.9);
  const cells = times(RINGS * RAYS, i => {
    const [ring, ray] = [Math.floor(i / RAYS), i % RAYS];
    if (ring + 1 > reach) return '';
    // Inner, outer, next outer, next inner: this order walks round the cell. Swapping two would
    // make the outline cross itself.
    const corners = [knot(ring, ray), knot(ring + 1, ray), knot(ring + 1, ray + 1), knot(ring, ray + 1)];
    const d = `M${corners.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
    // Each piece has its own clock, later for outer rings and staggered within a ring. In ring 0 a
    // piece without stagger is gone when open is about 0.43; in ring 3 one with the full stagger
    // of 0.48 only starts at about 0.57.
    const own = Math.max(0, Math.min(1, open * 2.3 - ring * 0.28 - ((i * 7) % 5) * 0.12));
    // Rings 0 and 1 fall entirely, rings 2 and 3 lose three cells in four, and the outer two stay
    // as cracked pane, so the hole keeps a ragged rim.
    const isOut = ring < 2 || (ring < 4 && (i * 5) % 4 !== 0);
    if (!isOut || own <= 0)
      return (
        fill(d, i % 2 ? '#FFFFFF' : '#1E2E5E', { opacity: 0.1 + ((i * 3) % 4) * 0.03 }) + line(d, light, 4 - ring * 0.3)
      );
    const [cx, cy] = [(corners[0]![0] + corners[2]![0]) / 2, (corners[0]![1] + corners[2]![1]) / 2];
    // The inner place brings the middle of the piece to the origin, so that it turns and shrinks
    // about itself and not about the centre of the sky. At own = 0 it sits exactly in its old
    // spot; the squared term makes it fall faster and faster.
    const shard = place(
      place(fill(d, i % 2 ? '#7A9ACC' : '#A8C0E4', { opacity: 0.9 }) + line(d, '#FFFFFF', 4), { x: -cx, y: -cy }),
      {
        x: cx + cx * 0.5 * own,
        y: cy + 900 * own * own,
        turn: 170 * own * (i % 2 ? 1 : -1),
        scale: 1 - 0.4 * own,
      },
    );
    // The hole is painted under its shard from the start, so light shows as soon as the shard
    // moves.
    return fill(d, ring < 2 ? light : deep) + line(d, light, 5) + (own < 1 ? shard : '');
  });
  const away = done(time, 0.12, 0.95);
  // The sine is 0 at both ends, so the arc lifts the flight by 60 midway without moving its start
  // or finish.
  const [fx, fy] = [mix(-520, -10, away), mix(180, -170, away) - 60 * Math.sin(away * Math.PI)];
  const size = mix(380, 90, away);
  const peak = (x: number, y: number, wide: number, colour: string) =>
    fill(
      `M${x - wide} 600Q${x - wide * 0.5} ${y + 200} ${x - wide * 0.24} ${y + 40}L${x - wide * 0.1} ${y}H${x + wide * 0.14}L${x + wide * 0.3} ${y + 90}Q${x + wide * 0.5} ${y + 260} ${x + wide} 600Z`,
      colour,
    );
  // Cells, glow and beams share the centre at y = -190 and must move together. The peaks come
  // after them, so falling shards vanish behind the mountains.
  const scene =
    sky(['#22346E', '#5A7AB4', '#C4B8D0', '#F4D4B8'], -450, 330) +
    shine(0, -190, 300 + 800 * open, deep, 0.3 * done(t, 0.08, 0.3) + 0.6 * open) +
    place(cells, { x: 0, y: -190 }) +
    shine(0, -190, 520 * open, light, 0.85 * open) +
    times(7, i =>
      fill(`M-10 -190L${-760 + i * 230} 700H${-640 + i * 230}Z`, light, {
        opacity: 0.2 * open * (0.7 + 0.3 * sway(time, 1, i / 5)),
      }),
    ) +
    peak(-640, -20, 330, '#7A86AC') +
    peak(620, -70, 360, '#7A86AC') +
    peak(-330, 130, 300, '#56648E') +
    shine(-500, 330, 420, '#F0E4E8', 0.7) +
    shine(480, 330, 460, '#F0E4E8', 0.7) +
    peak(190, 170, 460, '#33406A') +
    place(temple(['#2E3A4E', '#A83E34', '#1E2436'], 0.9), { x: 196, y: 180, scale: 0.56 }) +
    times(9, i => rect(186 - i * 10, 196 + i * 26, 46 + i * 20, 9, '#8A96B8')) +
    times(6, i =>
      place(
        line('M0 0Q10 -70 -6 -130', '#1A2030', 12) +
          disc(-30, -110, 60, '#1E3A3E', 18) +
          disc(24, -140, 54, '#28494A', 17) +
          disc(-8, -168, 40, '#1E3A3E', 14),
        { x: [-90, -20, 410, 470, 540, -150][i]!, y: [330, 270, 290, 350, 420, 400][i]!, scale: 0.8 },
      ),
    ) +
    shine(-160 + 40 * sway(time), 470, 620, '#F4ECF0', 0.8) +
    shine(620 - 40 * sway(time), 480, 520, '#F4ECF0', 0.8) +
    (flies
      ? place(
          fill('M-150 0L120 -13L190 0L120 13Z', '#F0F6FF') +
            rect(-176, -8, 60, 16, '#A8762E', 8) +
            rect(-120, -26, 14, 52, '#E8B83A', 6) +
            line('M-190 0H-520', '#CFE8FF', 10, { opacity: 0.5 }),
          { x: fx, y: fy + 6, scale: size / 330, turn: -14 },
        ) + stage.player('rider', { x: fx, y: fy, high: size, turn: -6 })
      : '');
  const shake = t > 0.08 && t < 0.6 ? 4 * Math.sin(time * 230) : 0;
  return (
    place(seen(scene, stage.isLoop ? 1.03 : mix(1.02, 1.14, time), 0, -40), { x: shake, y: shake * 0.6 }) + edges(0.5)
  );
}

/** He has this yard to finish. */
function sweeps(time: number, stage: Stage) {
  const ground = 330;
  const high = 470;
  // Run, leap and throw meet end to end at 0.34 and 0.46. A gap or overlap would make the youth
  // jump, as each stage starts where the last one stops.
  const [comes, leap, down] = [within(time, 0.1, 0.34), within(time, 0.34, 0.46), within(time, 0.46, 0.64)];
  const hit = time > 0.42 && time < 0.56;
  const x = comes < 1 ? mix(-900, -290, comes) : mix(-290, -110, leap);
  // Only a quarter turn of the sine is used, so he is at his highest, 240, when the leap ends and
  // the blow throws him.
  const y = ground + 40 - 130 * Math.sin(leap * Math.PI * 0.5);
  // Thrown, he turns about his middle.
  const spin = 270 * down;
  const angle = (spin * Math.PI) / 180;
  // A figure is placed by its feet, so the path is worked out for his middle, half of high above
  // them, and the feet are then found from the angle. At down = 0 the two halves cancel, giving x
  // = -110 and the y of the leap, so the throw starts without a jerk.
  const thrown = {
    x: mix(-110, 420, down) - (Math.sin(angle) * high) / 2,
    y: mix(y - high / 2, ground + 40, down * down) - 150 * Math.sin(down * Math.PI) + (Math.cos(angle) * high) / 2,
  };
  const lies = down >= 1;
  const master = { x: 40, y: ground };
  const leaf = (i: number) => ['#E2702E', '#F0A83A', '#C8442E', '#E8C04A'][i % 4]!;
  // The youth's shadow takes its x from the run, the throw or the fall but keeps its height on the
  // ground, which makes the leap readable. Fallen leaves fly up over the same 0.42 to 0.56 as hit,
  // so those bounds must change together.
  const scene =
    sky(['#F0B87A', '#F8DCA8', '#FFF0D0'], -450, 200) +
    hills(90, '#D8B08E', 3) +
    hills(130, '#B88E7A', 1) +
    place(temple(['#3A4652', '#B8483A', '#2A2E3A'], 0.8), { x: -250, y: 170, scale: 1.05 }) +
    rect(-1300, 110, 2600, 90, '#E8DCC8') +
    rect(-1300, 96, 2600, 24, '#4A5460') +
    rect(-1300, 190, 2600, 1200, '#C8B498') +
    times(8, i => line(`M-1200 ${206 + i * i * 7}H1200`, '#B09A7E', 5)) +
    times(13, i => line(`M${-1500 + i * 250} 700L${-480 + i * 80} 190`, '#B09A7E', 5)) +
    line(
      'M560 240Q520 0 600 -160Q640 -260 560 -420M590 -130Q480 -220 400 -260M600 -170Q700 -260 800 -280',
      '#4A3028',
      44,
    ) +
    many(46, 5, ({ between: at }, i) => disc(at(300, 900), at(-470, -160), at(40, 84), leaf(i))) +
    disc(lies ? 470 : down > 0 ? mix(-110, 420, down) : x, ground + 46, 100, '#8A745A', 13, { opacity: 0.5 }) +
    disc(master.x, master.y + 4, 100, '#8A745A', 13, { opacity: 0.5 }) +
    many(70, 9, ({ between: at }, i) =>
      place(fill('M-13 0Q0 -11 13 0Q0 11 -13 0Z', leaf(i)), {
        x: at(-800, 800) * (i % 2 ? 1 : 0.4) + (i % 2 ? 0 : 180) + 18 * sway(time, 4, i / 9),
        y: at(ground + 10, 440) - (hit ? 150 * Math.sin(within(time, 0.42, 0.56) * Math.PI) * at(0.2, 1) : 0),
        turn: i * 41 + time * 90,
        scale: at(0.8, 1.5),
      }),
    ) +
    many(16, 3, ({ between: at }, i) => {
      // The remainder sends each leaf back to the top at its own moment. With an offset of 0.7 and
      // time 0.5, own is 0.2 and y is -420 + 172 = -248.
      const own = (time + at(0, 1)) % 1;
      return place(fill('M-13 0Q0 -11 13 0Q0 11 -13 0Z', leaf(i)), {
        x: at(-300, 800) - 200 * own,
        y: -420 + 860 * own,
        turn: 700 * own + i * 50,
        scale: 1.2,
      });
    }) +
    stage.player('master', {
      ...master,
      high,
      look: hit ? 'hits' : 'sweeps',
      flip: hit,
      turn: hit ? 0 : 3 * sway(time, 6),
    }) +
    stage.player('youth', {
      ...(lies ? { x: 470, y: ground + 90 } : down > 0 ? thrown : { x, y }),
      high,
      look: lies ? 'lies' : comes < 1 ? 'runs' : down > 0 ? 'falls' : 'kicks',
      step: time * 8,
      turn: lies ? 0 : spin,
    }) +
    (time > 0.45 && time < 0.53
      ? times(8, i => place(line('M40 0H110', '#FFFFFF', 10), { x: -20, y: ground - 210, turn: i * 45 }))
      : '') +
    (lies && time < 0.74
      ? times(7, i => shine(470 - 190 + i * 64, ground + 80, 70, '#E8D4B0', 1.4 * (0.74 - time) * 6))
      : '');
  return seen(scene, mix(1.04, 1.14, time), 50, 40) + edges(0.35);
}

export const peaks: Record<string, Tableau> = {
  shatters: {
    tells: [
      /\b(?:sky|heavens?)\b/,
      /\b(?:crack\w*|shatter\w*|broken|breaks?|splits?|tears? open|fractur\w*)\b/,
      /\b(?:glass|temple|mountains?|mirror|cultivat\w*|light)\b/,
    ],
    unless: /\b(?:city|sea|ocean|desert|field|girl|robot|dragon|egg|street|eye|lightning|army|ship)\b/,
    shows:
      'sky heaven crack shatter break split tear fracture open glass mirror pane temple mountain peak chinese japanese asian light gold beam ray come pour shine fall piece shard cultivator monk swordsman hero immortal fly sword young man monastery pagoda above over like stream through behind burst',
    // The rider is described whatever the text says, but shatters draws one only when its own test
    // for words such as monk or hero matches.
    players: told => ({
      rider: {
        told: /\b(?:woman|girl|she|her)\b/.test(told)
          ? 'a young woman with long black hair in a white robe'
          : 'a young man with long black hair in a white robe',
        size: 0.5,
        looks: { rides: { pose: 'salute', feel: 'calm' } },
      },
    }),
    draw: shatters,
  },
  unbothered: {
    tells: [
      /\b(?:master|monk|sensei|old man|grandpa|sifu|shifu|janitor)\b/,
      /\b(?:sweep\w*|broom)\b/,
      /\b(?:attack\w*|fight\w*|challeng\w*|beat\w*|defeat\w*|kung ?fu|ninja|student|martial)\b/,
    ],
    shows:
      'old kung fu kungfu master monk sensei sifu shifu man grandpa janitor martial art arts sweep broom leaf leave courtyard yard temple young guy boy student fighter ninja warrior attack fight challenge beat defeat run charge win second back ground lie fall throw floor still keep while autumn flip without looking one calm',
    // The looks listed here are the ones sweeps asks for by name; renaming one means changing
    // both.
    players: told => ({
      master: {
        told: 'a bald old man with a long white beard in a grey robe',
        looks: {
          sweeps: { pose: 'dig', feel: 'calm', holds: 'broom' },
          hits: { pose: 'guard', feel: 'calm', holds: 'broom' },
        },
      },
      youth: {
        told: /\bninja/.test(told) ? 'a ninja' : 'a young man with black hair in a red shirt and black trousers',
        looks: {
          runs: { pose: 'run', feel: 'anger', count: 6 },
          kicks: { pose: 'kick', feel: 'shout' },
          falls: { pose: 'recoil', feel: 'surprise' },
          lies: { pose: 'lie', feel: 'surprise' },
        },
      },
    }),
    draw: sweeps,
  },
};
