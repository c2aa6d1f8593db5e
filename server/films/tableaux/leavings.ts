/*
 * Draws two scenes from space as SVG strings: a planet seen through a ship's window, and a ship
 * that climbs out of clouds. Each takes time from 0 to 1 and the stage, reads colours and props
 * from the told words, and paints from the farthest layer to the nearest. The window scene looks
 * its planet up in an ordered table, which the exported globeOf shares, and masks it with a wall
 * that has a hole. The cloud scene moves the ship between layers as it rises. Both give a loop its
 * own motion or a fixed pose, so that it has no seam.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { backOf, pairIn } from './pair';

/** A planet from a ship that leaves it, or comes to it; and a ship that rises out of clouds. */

interface Planet {
  sea: string;
  land: string;
  cloud: string;
  /**
   * Colours the rim and glow of the globe, and also the light that the planet casts into the room
   * in fromWindow.
   */
  air: string;
  /**
   * Stripes in the land and cloud colours take the place of the continents.
   */
  bands?: boolean;
  /**
   * Drawn in two pieces, one before the globe and one after it, so that the ring passes behind and
   * in front.
   */
  rings?: boolean;
}
/**
 * The first match wins. The last pattern accepts any character and stands for the planet with blue
 * seas, so it must stay at the end; a new planet goes above it.
 */
const PLANETS: readonly (readonly [RegExp, Planet])[] = [
  [/\bmars\b|\bred planet/, { sea: '#C8603A', land: '#94402A', cloud: '#E8A070', air: '#FFB080' }],
  [/\bjupiter\b/, { sea: '#D8A878', land: '#A8683E', cloud: '#F4E0C0', air: '#FFD8A8', bands: true }],
  [/\bsaturn\b/, { sea: '#E0C08A', land: '#C09A60', cloud: '#F8E8C0', air: '#FFE8B0', bands: true, rings: true }],
  [/\bneptune\b|\buranus\b/, { sea: '#3E7ADA', land: '#2C5AB0', cloud: '#9AC8F8', air: '#8AC0FF', bands: true }],
  [/\bmoon\b/, { sea: '#C0C2CC', land: '#9496A4', cloud: '#DCDEE6', air: '#E8ECF8' }],
  [/./, { sea: '#2A6AC0', land: '#4A9A5A', cloud: '#FFFFFF', air: '#7AC0FF' }],
];
/**
 * The text must hold at least one character: on an empty one not even the last pattern matches,
 * and reading the pair would throw.
 */
const planetIn = (told: string) => PLANETS.find(([name]) => name.test(told))![1];

/** 100 to its edge; its lands are well within it, so that nothing has to be cut. */
const globe = ({ sea, land, cloud, air, bands, rings }: Planet, time: number) =>
  shine(0, 0, 175, air, 0.6) +
  (rings ? line('M-96 -26Q-190 10 -168 30Q-130 60 0 34', '#E8D0A0', 11) : '') +
  disc(0, 0, 102, air) +
  disc(0, 0, 99, sea) +
  (bands
    ? [-70, -44, -14, 20, 50, 76]
        .map((y, i) => {
          // Half the width of the disc at this height, by Pythagoras, less 3 to keep the stripe
          // inside: y -70 gives 67. A height beyond 99 would give NaN.
          const w = Math.sqrt(99 * 99 - y * y) - 3;
          return line(`M${-w} ${y}Q0 ${y + 13} ${w} ${y}`, i % 2 ? cloud : land, 7 + (i % 3) * 5, { opacity: 0.6 });
        })
        .join('') + disc(34, 38, 19, land, 11)
    : place(
        fill('M-62 -50Q-30 -86 8 -72Q20 -50 -4 -40Q-10 -18 -34 -16Q-40 4 -52 -8Q-78 -20 -62 -50Z', land) +
          fill('M-26 6Q4 -2 12 22Q8 50 -10 76Q-26 60 -24 38Q-40 20 -26 6Z', land) +
          fill('M40 -56Q72 -44 76 -10Q70 26 54 40Q40 22 44 0Q26 -20 40 -56Z', land) +
          line('M-80 -14Q-46 -26 -14 -10M-40 52Q0 40 40 58M10 -84Q34 -78 48 -66M-10 -30Q30 -22 66 -34', cloud, 9, {
            opacity: 0.85,
          }),
        { turn: -8 + 9 * time },
      )) +
  (rings ? line('M168 30Q200 60 90 58Q-40 66 -150 20Q-180 0 -96 -20', '#F8E8C0', 13) : '') +
  // Its night.
  fill('M30 -97.500Q118 -60 100 16Q80 90 -14 101Q58 50 30 -97.500Z', '#05081E', { opacity: 0.6 });

/** The planet that is told of, or the one that everybody knows: 100 to its edge. */
export const globeOf = (told: string, time: number) => globe(planetIn(told), time);

const stars = (time: number, count = 130) => starlight(count, 460, { seed: 17, time });

const PERSON =
  /\b(?:he|she|him|her|man|woman|girl|boy|astronaut|captain|pilot|child|kid|mother|father|somebody|someone|i|my|we|passengers?|crew|people|they)\b/;
const COMES = /\b(?:bigger|larger|closer|nearer|approach\w*|arriv\w*|grows?|growing)\b/;

function fromWindow(time: number, stage: Stage) {
  const { told } = stage;
  // Turns the change of size round. The scale runs from 3.7 down to 0.14, or up from 0.14 to 3.7
  // when the planet comes nearer; halfway it is about 0.72 in both cases.
  const comes = COMES.test(told);
  // In a loop t goes from 0 to 1 and back on a cosine, so the ends meet without a jolt. Otherwise
  // the range reaches past both ends of the film, and the planet is already moving in the first
  // frame and still moving in the last.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : done(time, -0.08, 1.02);
  // Evenly, by parts of what it was: so a thing looks that is left behind.
  const size = 3.7 * (0.14 / 3.7) ** (comes ? 1 - t : t);
  // Decides what stands at the window: a person with a hand on the pane, or, if nobody is told of,
  // a mug and a picture.
  const who = PERSON.test(told);
  const isWoman = /\b(?:she|her|woman|girl|mother)\b/.test(told);
  const isAway = /\b(?:explo\w*|burn\w*)\b/.test(told);
  const blue = planetIn(told).air;
  const [wall, side, rim] = ['#2E3654', '#3C466A', '#707C9E'];
  // The planet is painted before the wall and may be larger than the window. The wall's second
  // outline lies inside its first, and the even-odd rule leaves it open as a hole. The glow over
  // the room comes after the wall and dims once the planet's scale falls below 2.
  const scene =
    sky(['#03040F', '#0A0C26', '#150F34'], -450, 450) +
    shine(-230, 120, 620, '#4A3A9A', 0.35) +
    stars(time) +
    place(globe(planetIn(told), time), { x: mix(40, -30, t), y: mix(30, -50, t), scale: size }) +
    (isAway ? shine(0, -40, 300 * t, '#FF8A3A', 0.9) : '') +
    // The room lies in the light of what is out there, and darkens with it.
    fill(
      'M-1400 -1400H1400V1400H-1400ZM-390 -330Q-520 -330 -520 -200V130Q-520 260 -390 260H390Q520 260 520 130V-200Q520 -330 390 -330Z',
      wall,
      { fillRule: 'evenodd' },
    ) +
    line('M-390 -330Q-520 -330 -520 -200V130Q-520 260 -390 260H390Q520 260 520 130V-200Q520 -330 390 -330Z', side, 58) +
    line('M-390 -330Q-520 -330 -520 -200V130Q-520 260 -390 260H390Q520 260 520 130V-200Q520 -330 390 -330Z', rim, 9) +
    times(12, i => disc(-440 + i * 80, i % 2 ? -356 : -356, 6, rim)) +
    line('M-440 -180Q-430 -260 -350 -270M400 210Q450 200 460 150', '#FFFFFF', 10, { opacity: 0.35 }) +
    [-1, 1]
      .map(way =>
        place(
          rect(580, -1300, 34, 2600, side) +
            rect(640, -250, 190, 300, '#1A2038', 12) +
            times(4, i => rect(664, -222 + i * 64, 60 + ((i * 37) % 80), 13, i % 2 ? '#5AE0D0' : '#FFB85A', 6)) +
            times(3, i =>
              disc(680 + i * 52, 96, 13, ['#FF6A5A', '#FFD05A', '#5AD08A'][i]!, 13, {
                opacity: 0.6 + 0.4 * sway(time, 2, i / 3),
              }),
            ),
          { flip: way < 0 },
        ),
      )
      .join('') +
    fill('M-1300 330H1300V1300H-1300Z', '#20263E') +
    rect(-1300, 322, 2600, 20, rim) +
    shine(0, 60, 1000, blue, 0.42 * Math.min(1, size / 2)) +
    (who
      ? place(
          backOf(
            { ...pairIn(told)[isWoman ? 1 : 0], coat: /\bastronaut/.test(told) ? '#DCE2F0' : '#D8743A' },
            -2 * t,
            true,
          ),
          { x: -250, y: 400, scale: 1.16 },
        ) +
        // A hand on the pane.
        line('M-150 170Q-70 190 -40 60', '#D8743A', 46) +
        disc(-38, 26, 24, '#E0A682', 30) +
        line('M-52 8V-16M-40 2V-26M-28 4V-20M-16 16L-4 -2', '#E0A682', 10)
      : place(
          rect(-34, -74, 68, 74, '#E8503E', 9) +
            line('M34 -58q30 4 24 26q-6 18 -24 16', '#E8503E', 10) +
            rect(-34, -54, 68, 12, '#FFFFFF', 0, { opacity: 0.7 }),
          { x: -330, y: 330 },
        ) +
        place(
          rect(-50, -76, 100, 76, '#F4ECDC', 4) +
            rect(-41, -68, 82, 52, '#8AC8E8') +
            rect(-41, -32, 82, 16, '#5A9A5A') +
            fill('M-14 -32V-48L4 -60L22 -48V-32Z', '#D8604A'),
          { x: 300, y: 330, turn: -5 },
        ));
  return seen(scene, stage.isLoop ? 1.06 : mix(1.16, 1.02, time), 0, 0) + edges(0.5);
}

/** Cloud upon cloud, and something that breaks through them and flies away from us. */
function fromClouds(time: number, stage: Stage) {
  const { told } = stage;
  const isStorm = /\b(?:storm|lightning|thunder)\b/.test(told);
  // Five tones from dark to light, used by the cloud banks from far to near. The first two also
  // end the sky's colours, so it matches the clouds.
  const tones = /\b(?:jupiter|saturn|gas giant|venus)\b/.test(told)
    ? ['#5A2E3A', '#A8583E', '#E09A5A', '#F8D8A0', '#FFEBC8']
    : /\b(?:neptune|uranus|blue)\b/.test(told)
      ? ['#14205A', '#2A4AA0', '#4A80D0', '#9AC8F4', '#DCF0FF']
      : ['#2A2A5A', '#5A5A92', '#A08AB0', '#F0B8A0', '#FFE8D0'];
  // A loop keeps the ship hovering at about 0.6, clear of the clouds, as a climb could not be
  // repeated without a jump.
  const up = stage.isLoop ? 0.6 + 0.04 * sway(time) : done(time, 0.16, 0.62);
  // Ends at 1.25, past the film, so the ship is still flying off in the last frame.
  const away = stage.isLoop ? 0.1 : done(time, 0.6, 1.25);
  // Climbs from 470 to -40, then drifts up to 150 higher as it leaves.
  const y = mix(470, -40, up) - 150 * away;
  const size = mix(1.5, 1, up) * (1 - 0.62 * away);
  // Rows start at 60 and each lies 82 lower, so row 3 begins at 306 and row 4 at 388. The plain
  // rectangle fills everything beneath the puffs. Tones stop at the fifth, which a row beyond 4
  // would share.
  const bank = (row: number) => {
    const depth = row / 5;
    const level = mix(60, 470, depth);
    return (
      rect(-1300, level, 2600, 900, tones[Math.min(4, row)]!) +
      many(17, 40 + row, ({ between }, i) => {
        // Puffs stand 144 apart with some scatter, and the row shifts the phase of the sway, so
        // the banks slide against each other.
        const x = -1150 + i * 144 + 40 * sway(time, 1, row / 5) + between(-50, 50);
        // Nearer banks have bigger puffs: the factor goes from 0.5 in row 0 to 1.3 in row 4.
        const r = between(100, 170) * (0.5 + depth);
        return (
          disc(x, level + between(-20, 26), r, tones[Math.min(4, row)]!, r * 0.62) +
          disc(x - r * 0.2, level - r * 0.26, r * 0.6, '#FFFFFF', r * 0.24, { opacity: 0.12 })
        );
      })
    );
  };
  const flame = 1 + 0.12 * sway(time, 9);
  const engine = (x: number) =>
    place(
      shine(0, 0, 130, '#5AC8FF', 0.95) +
        disc(0, 0, 33, '#26304A') +
        disc(0, 0, 26 * flame, '#6AD8FF') +
        disc(0, 0, 15 * flame, '#FFFFFF'),
      { x, y: 8 },
    );
  // Seen from behind, around 0, 0. The engines are joined last because they sit on the hull.
  const ship =
    fill('M-70 -20L-330 66L-350 20L-110 -60Z', '#6A7896') +
    fill('M70 -20L330 66L350 20L110 -60Z', '#525E7C') +
    fill('M-350 20L-330 66L-334 -40Z', '#E8604A') +
    fill('M350 20L330 66L334 -40Z', '#C84A3E') +
    fill('M-128 26Q-136 -60 -60 -92L0 -120L60 -92Q136 -60 128 26Q70 66 0 66Q-70 66 -128 26Z', '#B8C4DA') +
    fill('M0 -120L60 -92Q136 -60 128 26Q70 66 0 66Z', '#8694B2') +
    fill('M-14 -110L0 -196L14 -110V-40H-14Z', '#E8604A') +
    fill('M-46 -70Q0 -100 46 -70L34 -46H-34Z', '#26304A') +
    line('M-118 -4Q0 -30 118 -4', '#5A6684', 6) +
    [-74, 0, 74].map(engine).join('');
  const wisps = many(26, 71, ({ between, next }, i) => {
    // Three whole trips in a film, each wisp from its own start, so a loop closes.
    const own = (next() + time * 3) % 1;
    // Steps of 2.4 radians, close to the golden angle, scatter the wisps all round without visible
    // spokes.
    const a = i * 2.4;
    // Squared, so wisps speed up as they fly outwards. They spread from just below the ship, and
    // their opacity holds them back until it has risen and thins them as it leaves.
    const far = 130 + 900 * own * own;
    return disc(Math.cos(a) * far, y + Math.sin(a) * far * 0.6 + 60, between(30, 70) * (0.5 + own), tones[4]!, 17, {
      opacity: 0.5 * (1 - own) * up * (1 - away),
    });
  });
  // Lightning at three moments, each 0.02 to either side; otherwise the white sheet over the
  // picture has opacity 0.
  const flash = isStorm && [0.22, 0.27, 0.71].some(one => Math.abs(time - one) < 0.02) ? 0.6 : 0;
  // Until up reaches 0.45 the ship is painted before bank 3 and is hidden by it, with only a glow
  // to announce it; from then on it is painted after. At that point its centre is at about 240,
  // above the bank's edge at 306. Bank 4 stays in front throughout.
  const scene =
    sky(['#05061C', '#1C1640', tones[0]!, tones[1]!], -450, 160) +
    stars(time, 90) +
    place(disc(0, 0, 62, '#FFF8E0') + shine(0, 0, 520, '#FFE0A0', 0.9), { x: 430, y: -250 }) +
    disc(-420, -290, 32, '#C8C0C8') +
    disc(-410, -284, 26, '#6A6480', 26, { opacity: 0.5 }) +
    times(3, bank) +
    rect(-1300, 380, 2600, 900, tones[3]!) +
    (up < 0.45 ? place(ship, { y, scale: size }) : '') +
    shine(0, 330, 430, '#8AE0FF', 0.85 * done(time, 0.02, 0.2) * (1 - up)) +
    bank(3) +
    (up >= 0.45 ? place(ship, { y, scale: size, turn: 4 * sway(time, 1) }) : '') +
    wisps +
    place(bank(4), { y: 60 });
  // The tremble fades as the ship gets away, and leaves the flash and the darkened edges still.
  return (
    place(seen(scene, stage.isLoop ? 1.06 : mix(1.2, 1.02, time), 0, 0), { x: 3 * sway(time, 11) * (1 - away) }) +
    rect(-1300, -1300, 2600, 2600, '#FFFFFF', 0, { opacity: flash }) +
    edges(0.5)
  );
}

/**
 * Words that both entries share. The space after it in each template keeps its last word apart
 * from the next.
 */
const SHIP = 'ship spaceship spacecraft starship rocket shuttle station capsule space star';

export const leavings = {
  shrinks: {
    tells: [
      /\b(?:earth|planet|mars|moon|jupiter|saturn|neptune|home(?:world)?)\b/,
      /\b(?:windows?|porthole|viewport|glass|pane)\b/,
      /\b(?:smaller|shrink\w*|tiny|dot|leav\w*|away|disappear\w*|fad\w*|behind|farewell|goodbye|last time|bigger|larger|closer|nearer|approach\w*)\b/,
    ],
    unless:
      /\b(?:train|car|bus|house|bedroom|kitchen|explo\w*|alien|cat|dog|robot|frost\w*|writes?|ice|kiss\w*|hug\w*)\b/,
    shows: `${SHIP} earth planet mars moon jupiter saturn neptune home homeworld world window porthole viewport glass pane get grow become shrink leave disappear fade dot point marble vanish behind farewell goodbye last time astronaut captain pilot man woman girl boy he she passenger hand put press touch lay watch look through out see blue distance inside bigger closer approach dark black trailer cover loop`,
    draw: fromWindow,
  },
  emerges: {
    tells: [
      /\b(?:space ?ship|starship|space ?craft|shuttle|ship|rocket)\b/,
      /\bclouds?\b/,
      /\b(?:comes?|coming|emerg\w*|ris\w*|break\w*|burst\w*|leav\w*|appear\w*|out of|through|fl(?:y|ies|ying)|shoots?)\b/,
    ],
    unless:
      /\b(?:pirates?|sails?|sailing|city|lands?|crash\w*|falls?|sea|ocean|fleet|aliens?(?! planet)|ufo|people|farm\w*|man|woman|girl|boy|he|she|battle|airship)\b/,
    shows: `${SHIP} cloud jupiter saturn venus neptune uranus alien planet gas giant sky storm lightning thunder come emerge rise break burst leave appear fly shoot through follow behind camera engine sun sunlight moon atmosphere climb trailer cover loop`,
    draw: fromClouds,
  },
} satisfies Record<string, Tableau>;
