/*
 * Draws a person whose power breaks out, as SVG markup for one moment. The stage's text is first
 * read into a description of hair, eyes, coat and light, and `rises` then works out from `time`
 * how strong the power is. That one number between 0 and 1 drives nearly everything: hair and coat
 * lift, flames grow, and the cracks begin to glow. Rocks, cracks and flames get their variety from
 * `many`, with fixed arguments, so that they keep their shape from frame to frame. On a loop the
 * outburst itself is left out and the power stays full.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { HAIRS, TONES } from './pair';

/** Somebody whose power wakes: light around them, and the ground breaks and rises. */

const HAIR = /\b(white|silver|gr[ea]y|red|ginger|blonde?|brown|dark|black|pink|blue)(?: \w+)? hair/;
/**
 * One more word may stand between the colour and the eyes, as in "blue glowing eyes". The patterns
 * for hair, light and clothes allow the same.
 */
const EYES = /\b(red|blue|green|yellow|white|pink|purple|orange|golden|silver)(?: \w+)? eyes?\b/;
const AURA =
  /\b(red|blue|green|yellow|white|pink|purple|orange|golden|silver|black)(?: \w+)? (?:aura|energy|flames?|fire|lightning|light|power|magic)\b/;
const CLOTHES =
  /\b(red|blue|green|yellow|white|black|gr[ea]y|pink|purple|brown|orange|golden|silver)(?: \w+)? (?:coat|cloak|cape|jacket|hoodie|robes?|suit|dress|uniform|armou?r|kimono|shirt)\b/;

interface Hero {
  hair: string;
  eyes: string;
  coat: string;
  /**
   * Has a colour even if the text names none, since `heroIn` ends its search with a fixed one.
   */
  glow: string;
  isWoman: boolean;
  isLong: boolean;
}

/**
 * Turns the text into colours, with a default for each. The light follows the aura, then the eyes,
 * then words such as lightning or ice, and is amber at last. Eyes without a colour take that of
 * the light: "a green aura" alone makes both green. LIGHTS is declared further down, so this may
 * only be called once the module has loaded.
 */
function heroIn(told: string): Hero {
  const eyes = EYES.exec(told)?.[1];
  const aura = AURA.exec(told)?.[1];
  const bright =
    LIGHTS[aura ?? eyes ?? ''] ?? (/\blightning|\belectric|\bice\b|\bwater/.test(told) ? '#4AB8FF' : '#FFB02E');
  return {
    hair: HAIRS[HAIR.exec(told)?.[1] ?? ''] ?? '#2A2238',
    eyes: LIGHTS[eyes ?? ''] ?? bright,
    coat: TONES[CLOTHES.exec(told)?.[1] ?? ''] ?? '#3A4A86',
    glow: bright,
    isWoman: /\b(?:she|her|girl|woman|heroine|princess|queen|witch|sorceress|lady)\b/.test(told),
    isLong: /\b(?:coat|cloak|cape|robes?|dress|kimono)\b/.test(told),
  };
}

/** Light has other colours than cloth. */
const LIGHTS = table<Readonly<Record<string, string | undefined>>>({
  red: '#FF3A4E',
  blue: '#3AA0FF',
  green: '#4AE88A',
  yellow: '#FFD83A',
  white: '#CFE8FF',
  pink: '#FF6AC0',
  purple: '#A45AFF',
  black: '#7A4AE0',
  orange: '#FF8A2E',
  golden: '#FFC23A',
  silver: '#CFE0FF',
});

/** They stand on 0, 0 and are some 540 tall; `power` lifts hair and coat. */
function hero({ hair, eyes, coat, glow, isWoman, isLong }: Hero, time: number, power: number) {
  const skin = '#F0C4A0';
  // The movement is multiplied by `power`, so without power the cloth hangs still. `i` shifts the
  // rhythm, which keeps hems, strands and the two sides of the coat from moving as one.
  const flap = (i: number) => 16 * power * sway(time, 6, i * 0.23);
  const ink = '#120E20';
  const lift = 74 * power;
  // Leaving the flutter aside, the outer corner of the hem goes from 116, -40 without power to
  // 246, -114 with all of it, so the coat opens and rises together.
  const tail = (side: number) =>
    place(
      fill(
        `M0 -300H62Q${90 + 40 * power} -190 ${116 + 130 * power + flap(side)} ${-40 - lift}L${70 + 90 * power} ${-60 - lift * 0.5}L${60 + 50 * power + flap(side + 2)} ${-24 - lift * 0.4}L${26 + 20 * power} -60L0 -110Z`,
        coat,
      ) +
        fill(
          `M0 -300H24Q40 -180 ${60 + 50 * power + flap(side + 2)} ${-24 - lift * 0.4}L${26 + 20 * power} -60L0 -110Z`,
          ink,
          { opacity: 0.35 },
        ),
      { flip: side < 0 },
    );
  const limb = (side: number) =>
    place(
      fill('M4 -244H52L88 -24H44Z', '#221E34') + fill('M36 -40H92L116 0H38Z', ink) + rect(38, -6, 80, 8, '#4A4662', 3),
      { flip: side < 0 },
    );
  const sleeve = (side: number) =>
    place(
      line(`M72 -392L${124 + 10 * power} -318L${100 + 12 * power} -246`, coat, 44) +
        line(`M86 -378L${132 + 10 * power} -316L${110 + 12 * power} -250`, glow, 7, { opacity: 0.75 * power }) +
        disc(98 + 12 * power, -222, 23, skin) +
        line(`M${88 + 12 * power} -228v14M${100 + 12 * power} -230v16`, '#A8684E', 4),
      { flip: side < 0 },
    );
  // Each strand has a tip that rises.
  const spikes = [-62, -44, -24, 0, 22, 44, 62].map((x, i) => {
    // The strands in the middle are the longest. The one at 78 stands about 43 high without power
    // and 117 with full power.
    const up = [16, 44, 62, 78, 66, 46, 14][i]! * (0.55 + 0.95 * power);
    return `L${x * (1.2 + 0.1 * power) + flap(i) * 0.5} ${-516 - up}L${x + 11} ${-506 - (i > 0 && i < 5 ? 16 : 0)}`;
  });
  // Painted from back to front: long hair and coat tails behind the legs, the head last, over neck
  // and collar. The head sits 16 lower without power and is raised as it grows. The mouth opens
  // once power passes 0.3.
  return (
    (isWoman
      ? fill(
          `M-46 -500Q${-90 - 60 * power} -420 ${-70 - 130 * power + flap(1)} ${-330 - 150 * power}L${-44 - 50 * power} ${-350 - 60 * power}L-20 -330H20L${44 + 50 * power} ${-350 - 60 * power}L${70 + 130 * power + flap(3)} ${-330 - 150 * power}Q${90 + 60 * power} -420 46 -500Z`,
          hair,
        )
      : '') +
    (isLong ? tail(-1) + tail(1) : '') +
    limb(-1) +
    limb(1) +
    fill('M-84 -398Q-40 -424 0 -424Q40 -424 84 -398L56 -232H-56Z', coat) +
    fill('M-22 -424H22L10 -236H-10Z', '#E8E4F0') +
    fill('M30 -420Q60 -414 84 -398L56 -232H22Z', ink, { opacity: 0.25 }) +
    rect(-58, -252, 116, 20, ink, 4) +
    rect(-14, -254, 28, 24, glow, 4) +
    sleeve(-1) +
    sleeve(1) +
    fill('M-17 -450H17V-414Q0 -400 -17 -414Z', '#C8906E') +
    place(
      fill('M-46 -500Q-48 -540 0 -542Q48 -540 46 -500Q44 -460 0 -432Q-44 -460 -46 -500Z', skin) +
        [-1, 1]
          .map(side =>
            place(
              shine(20, -488, 46 * power, eyes, power) +
                fill('M7 -486L34 -496L32 -480Q20 -474 9 -480Z', '#FFFFFF') +
                disc(21, -486, 7, eyes) +
                line('M5 -492L36 -504', ink, 7),
              { flip: side < 0 },
            ),
          )
          .join('') +
        line(power > 0.3 ? 'M-13 -454Q0 -462 13 -454' : 'M-10 -455H10', '#7A2E36', 5) +
        fill('M-56 -486Q-62 -556 0 -560Q62 -556 56 -486L30 -514H-30Z', hair) +
        fill(
          `M-54 -474L-62 -508${spikes.join('')}L54 -474L44 -506L30 -494L18 -516L2 -490L-12 -516L-28 -494L-42 -508Z`,
          hair,
        ) +
        line(`M-26 -528Q-8 -544 14 -534`, '#FFFFFF', 6, { opacity: 0.35 }),
      { y: 16 * (1 - power) },
    )
  );
}

/** Tongues of light that rise around them. */
const aura = (time: number, power: number, colour: string, wide: number, count: number, opacity: number) =>
  many(count, count, ({ between, next }) => {
    const [x, from] = [between(-1, 1), next()];
    // Each tongue climbs five times in a run from a starting point of its own. Five is a whole
    // number, so the end of a loop meets its beginning.
    const own = (from + time * 5) % 1;
    // A tongue shrinks to a fifth on its way up. Those in the middle start at 1.2 and those at the
    // rim at 0.7, which gives the whole its pointed shape. Without power the size is 0, and the
    // scale below is then held at 0.01.
    const size = power * (1 - own * 0.8) * (1.2 - 0.5 * Math.abs(x));
    return place(fill('M-46 0Q-60 -90 4 -260Q56 -90 46 0Q0 44 -46 0Z', colour, { opacity }), {
      x: x * wide * (1 - 0.45 * own),
      y: 20 - 430 * own,
      scale: Math.max(0.01, size),
    });
  });

/** One flame as tall as they are and more, whose edge never rests. */
const blaze = (time: number, power: number, colour: string, size: number) => {
  const side = (way: number) =>
    times(5, i => {
      const wide = [190, 236, 214, 164, 104][i]! + 16 * sway(time, 6, i * 0.31 + way * 0.2);
      const y = 40 - i * 128;
      // Each tip reaches beyond the foot of the next tongue: the lowest starts at 40 and ends near
      // -170, while the second starts at -88. This overlap joins the five into one flame.
      const tip = y - 210 - 30 * sway(time, 7, i * 0.23 + way * 0.4);
      return place(fill(`M0 ${y}Q${wide * 1.25} ${y} ${wide} ${tip}Q${wide * 0.7} ${y - 110} 0 ${y - 150}Z`, colour), {
        flip: way < 0,
      });
    });
  const top = 40 * sway(time, 6);
  const d = `M-110 -480Q-90 -640 ${top} -830Q96 -640 110 -480Z`;
  // The opacity is set on the group, not on the single shapes, because the tongues overlap and
  // would show brighter patches where they do. The flame grows from the ground, since it is scaled
  // around 0, 0, where the feet are.
  return power <= 0
    ? ''
    : `<g opacity="${(0.5 * power).toFixed(3)}">${place(side(-1) + side(1) + fill(d, colour), {
        scale: size * (0.2 + 0.8 * power),
      })}</g>`;
};

/**
 * Outlines drawn around 0, 0, so that a rock tumbles about its own middle when it is turned.
 */
const ROCKS = [
  'M-58 10L-34 -34L10 -46L38 -14L36 30L-14 40Z',
  'M-44 -8L-30 -36L30 -30L64 10L6 42L-34 28Z',
  'M-36 -44L26 -26L40 32L-20 46Z',
];

const TURNS =
  /\bhair (?:turns|goes|becomes|changes to|turning|is turning) (?:\w+ )?(white|silver|red|blue|black|pink|blonde?|golden)\b/;

/**
 * Quiet first, then the outburst. Outside a loop the power creeps up to 0.12 by time 0.3 and
 * shoots to 1 between 0.32 and 0.42. A white flash peaks at 0.36, a ring runs outwards from 0.34
 * to 0.58, and the cracks spread until 0.62. These times are tuned to each other, so moving one
 * means looking at the rest.
 */
function rises(time: number, stage: Stage) {
  const { told } = stage;
  const plain = heroIn(told);
  const { glow } = plain;
  // The new colour if the text says that the hair changes, with golden looked up as blond.
  // Otherwise it is undefined and the hair stays as it was.
  const hair = HAIRS[TURNS.exec(told)?.[1]?.replace('golden', 'blond') ?? ''];
  const isCity = /\b(?:city|street|town|rooftop|school)\b/.test(told);
  const power = stage.isLoop ? 1 : 0.12 * done(time, 0.08, 0.3) + 0.88 * done(time, 0.32, 0.42);
  // The hair changes in a single frame, when power passes 0.5 at about time 0.36. The flash is
  // brightest just then and covers the switch.
  const who = hair && power > 0.5 ? { ...plain, hair } : plain;
  const broken = stage.isLoop ? 1 : done(time, 0.3, 0.62);
  const ring = stage.isLoop ? 0 : Math.min(1, Math.max(0, (time - 0.34) / 0.24));
  // The shaking begins with the outburst and weakens as time goes on, from about 4.5 units at 0.4
  // to 1.5 at the end. A loop shakes evenly at 2.5.
  const shake = power > 0.5 ? 5 * sway(time, 17) * (stage.isLoop ? 0.5 : 1.3 - time) : 0;
  // Called twice, for the many small rocks behind the person and for a few large dark ones in
  // front. The smallest distance to the side, 130 or 330, keeps the person in view.
  const rock = (near: boolean) =>
    many(near ? 9 : 26, near ? 5 : 12, ({ between, next, pick }, i) => {
      const side = i % 2 ? 1 : -1;
      const x = side * between(near ? 330 : 130, near ? 780 : 760);
      // All random values are drawn before the early return below, so a rock that hasn't risen yet
      // uses up as many as one that has.
      const [late, size, far, d] = [next(), between(0.25, near ? 1.7 : 0.9), between(260, 720), pick(ROCKS)];
      // The ramp ends at 1.1, after the run is over, so the rocks are still rising in the last
      // frame. A rock with `late` at 0.5 leaves the ground at 0.44.
      const up = stage.isLoop ? (late + time) % 1 : done(time, 0.34 + late * 0.2, 1.1);
      if (up <= 0) return '';
      // On a loop each rock grows from nothing and shrinks away again within a sixth of its way at
      // either end, which hides its return to the ground.
      const fades = stage.isLoop ? Math.min(1, 6 * Math.min(up, 1 - up)) : 1;
      return place(
        fill(d, near ? '#1E1830' : '#4A3E5E') +
          fill('M-34 -30L10 -42L16 -6L-30 4Z', '#FFFFFF', { opacity: 0.14 }) +
          line('M-30 38L-10 42L38 28', glow, 7, { opacity: 0.8 }),
        {
          x,
          y: mix(near ? 440 : 330, (near ? 420 : 300) - far, up),
          turn: side * 150 * up,
          scale: size * fades || 0.01,
        },
      );
    });
  const crack = many(13, 31, ({ between }, i) => {
    const turn = (i / 13) * Math.PI * 2;
    const points = Array.from({ length: 7 }, (_, j) => {
      // `broken` changes only the length, not the angles, so a crack spreads outwards along the
      // same zigzag.
      const r = (j / 6) * 900 * broken;
      const a = turn + (j ? between(-0.16, 0.16) : 0);
      // The height is flattened so that the cracks lie on the ground, and more so on the far side:
      // a full length of 900 becomes at most 270 towards us but 99 away from us.
      return `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r * (Math.sin(a) < 0 ? 0.11 : 0.3)).toFixed(1)}`;
    });
    const d = `M${points.join('L')}`;
    return line(d, '#0E0A18', 22) + line(d, glow, 9, { opacity: power }) + line(d, '#FFFFFF', 3, { opacity: power });
  });
  const scene =
    sky(['#14102E', '#3A2456', '#7A3E5E'], -450, 220) +
    many(8, 9, ({ between }, i) =>
      disc(-900 + i * 260 + 30 * sway(time, 1, i / 8), between(-430, -250), between(190, 300), '#1C1638', 70, {
        opacity: 0.75,
      }),
    ) +
    (isCity
      ? times(12, i => rect(-1000 + i * 172, -180 + ((i * 83) % 210), 160, 700, i % 2 ? '#1E1838' : '#261E44'))
      : fill('M-1300 200L-900 -40L-640 130L-380 -90L-90 150L200 10L420 140L760 -110L1300 200Z', '#2A1E44')) +
    shine(0, 0, 900, glow, 0.75 * power) +
    // Lines that all come from them, as drawn stories have it.
    many(34, 7, ({ between }, i) => {
      const a = (i / 34) * 6.283 + between(-0.08, 0.08);
      // The inner ends move between 420 and 530 from the middle, six times in a run, and each line
      // is shifted so that they don't pulse together.
      const from = 420 + 110 * ((time * 6 + i * 0.37) % 1);
      return line(
        `M${(Math.cos(a) * from).toFixed(1)} ${(Math.sin(a) * from - 40).toFixed(1)}L${(Math.cos(a) * 1300).toFixed(1)} ${(Math.sin(a) * 1300 - 40).toFixed(1)}`,
        '#FFFFFF',
        between(2, 7),
        { opacity: 0.26 * power },
      );
    }) +
    rect(-1300, 200, 2600, 1200, '#3A2E4A') +
    fill('M-1300 200Q-700 180 0 204Q700 178 1300 200V236H-1300Z', '#564464') +
    place(crack, { y: 322 }) +
    place(disc(0, 0, 100, 'none', 24, { stroke: '#FFFFFF', strokeWidth: 9, opacity: ring > 0 ? 1 - ring : 0 }), {
      y: 322,
      scale: 0.1 + 13 * ring,
    }) +
    rock(false) +
    place(
      blaze(time, power, glow, 1) +
        blaze(time + 0.3, power, '#FFFFFF', 0.82) +
        aura(time, power, glow, 250, 40, 0.4) +
        hero(who, time, power),
      { y: 330 },
    ) +
    place(aura(time, power, glow, 290, 12, 0.16), { y: 380 }) +
    rock(true) +
    (/\blightning|\belectric|\bsparks?/.test(told)
      ? times(5, i =>
          (Math.floor(time * 24) + i) % 3
            ? ''
            : line(`M${-260 + i * 130} 240l40 -120l-50 -30l60 -150l-30 -20l50 -120`, '#FFFFFF', 8, { opacity: power }),
        )
      : '');
  const flash = stage.isLoop ? 0 : 0.85 * done(time, 0.32, 0.36) * (1 - done(time, 0.36, 0.46));
  // The view starts close, at 1.5, and draws back during the outburst. Flash and dark edges are
  // added outside the shaken group and so keep covering the whole frame.
  return (
    place(seen(scene, stage.isLoop ? 1.12 : mix(1.5, 1.08, done(time, 0.3, 0.5)), 0, mix(-60, 10, power)), {
      x: shake,
      y: shake * 0.6,
    }) +
    dark(flash, '#FFFFFF') +
    edges(0.55)
  );
}

/**
 * The verbs in `tells` are stems, so "charged" matches as well as "charge", and a phone could be
 * charged too, which the words phone and battery in `unless` take care of. Word boundaries keep
 * `old` there from matching inside "golden", and `king` from matching inside "taking".
 */
export const powers = {
  powersUp: {
    tells: [
      /\b(?:power(?:s|ing|ed)? up|(?:unleash|release|awaken|activate|charge|transform)\w*|aura|(?:full|true|hidden|inner|his|her|their) powers?)\b/,
      /\b(?:aura|ground|earth|rocks?|stones?|debris|anime|energy|powers?|super saiyan|oc)\b/,
    ],
    unless:
      /\b(?:robots?|dragon|cat|dog|wolf|werewolf|car|ship|machine|fights?|battle|versus|vs|two|sword|army|monster|horse|phone|battery|king|old)\b/,
    shows:
      'oc person get turn become start character hero heroine boy girl man woman guy fighter warrior mage witch sorceress ninja protagonist teenager he she hair eye coat cloak cape robe jacket hoodie dress power aura energy unleash release awaken activate charge transform scream yell shout ground earth rock stone debris dust crack break shake split tremble float rise fly lift levitate flame fire lightning spark electricity wind blow flow flutter light anime style manga surround burst explode clench fist around city street mountain storm cloud battlefield loop trailer cover',
    draw: rises,
  },
} satisfies Record<string, Tableau>;
