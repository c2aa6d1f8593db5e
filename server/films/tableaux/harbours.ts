import { beam, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  stormclouds,
  sway,
  type Tableau,
  times,
} from './kit';
import { HOURS, type Hour, hourOf } from './lands';
import { isHer } from './pair';
import { falling } from './rain';
import { cup, steam } from './things';
import { ANYBODY, WORN } from './words';

/** Boats that fish, and those who wait for them. */

/** A wave across the picture, whose crests go so many times past in a film. */
const swell = (time: number, y: number, high: number, colour: string, count: number, ahead: number, crest?: string) => {
  const at = (i: number) =>
    y +
    high * Math.sin((i / 24) * 6.283 * 1.6 - time * count * 6.283 + ahead) +
    high * 0.35 * Math.sin((i / 24) * 6.283 * 3.7 + time * count * 6.283 + ahead * 2);
  const top = times(49, i => `${i ? 'L' : 'M'}${-1200 + i * 50} ${at(i)}`);
  return fill(`${top}V1300H-1200Z`, colour) + (crest ? line(top, crest, 9, { opacity: 0.7 }) : '');
};

/** She looks to the right, and her keel is on 0, 0: 620 long. */
const trawler = (time: number, tone: string, isLit: boolean) =>
  line('M-150 -120V-430M-150 -420L-300 -190M-150 -420L60 -300', '#3A3A4A', 12) +
  line('M-150 -430L290 -170M-150 -430L-300 -150', '#5A5A6A', 4) +
  fill('M-60 -120V-290H90L110 -120Z', '#F0ECE0') +
  fill('M60 -290H90L110 -120H70Z', '#000000', { opacity: 0.14 }) +
  rect(-74, -306, 180, 22, '#C8443E', 5) +
  [-44, 6, 54].map(x => rect(x, -264, 38, 46, isLit ? '#FFD880' : '#5A7A8A', 5)).join('') +
  rect(-30, -180, 44, 60, '#7A5A4A', 4) +
  rect(10, -370, 40, 66, '#2E2E3C', 5) +
  fill('M-310 -150L-290 -110Q60 -84 300 -176L330 -190Q300 -40 230 10H-250Q-300 -50 -310 -150Z', tone) +
  fill('M-296 -74Q40 -40 306 -110Q280 -20 230 10H-250Q-282 -26 -296 -74Z', '#000000', { opacity: 0.22 }) +
  line('M-306 -140Q60 -104 322 -186', '#F4ECD8', 13) +
  disc(250, -104, 15, '#2A2A36') +
  (isLit
    ? shine(-150, -430, 190, '#FFF0C0', 0.8) +
      disc(-150, -432, 12, '#FFFFFF') +
      shine(30, -240, 230, '#FFC860', 0.6) +
      shine(300, -196, 130, '#6AFF9A', 0.55 + 0.1 * sway(time, 3))
    : '');

/** The sea comes over the bow, and they pull all the same. */
function heavySeas(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = !/\b(?:day|morning|dawn|noon)\b/.test(told);
  const tone = /\b(red|blue|green|white|yellow)\b(?= (?:\w+ )?(?:boat|trawler|ship))/.exec(told)?.[1];
  const hull = { red: '#A8343A', green: '#2E6A54', white: '#C8CCD4', yellow: '#D8A03A' }[tone ?? ''] ?? '#2E5A86';
  const hasNet = /\b(?:nets?|haul\w*|fish\w*|catch|crew|men|trawler)\b/.test(told);
  // She climbs a wave, stands on it, and falls into the next.
  const pitch = sway(time, 2);
  const hit = Math.max(0, sway(time, 2, 0.62)) ** 3;
  const rise = 74 * sway(time, 2, 0.2);
  const man = (x: number, y: number, ahead: number) => {
    const pull = 15 * sway(time, 6, ahead);
    return place(
      line('M-16 -50L-24 0M14 -50L26 0', '#C87A1E', 22) +
        fill('M-32 -150Q0 -172 30 -148L24 -44H-26Z', '#F0A82E') +
        line(`M10 -136Q50 -120 ${82 - pull} -104`, '#F0A82E', 20) +
        disc(88 - pull, -102, 11, '#E0A880') +
        disc(6, -178, 21, '#E0A880') +
        fill('M-26 -170Q-28 -212 6 -212Q36 -210 38 -184L46 -178H10Q-6 -160 -26 -160Z', '#F0A82E'),
      { x, y, turn: -9 + pull * 0.7, scale: 0.86 },
    );
  };
  const ship = place(
    (hasNet
      ? line(`M-300 -190Q-400 -110 ${-430} 60`, '#C8D0C0', 5) +
        times(7, i =>
          line(
            `M${-290 - i * 16} ${-180 + i * 18}Q${-340 - i * 12} ${-40 + i * 20} ${-330 - i * 22} 90`,
            '#A8C0A8',
            4,
            { opacity: 0.8 },
          ),
        ) +
        times(6, i =>
          line(
            `M${-296 - i * 6} ${-130 + i * 36}Q${-370 - i * 4} ${-110 + i * 38} ${-430} ${-60 + i * 28}`,
            '#A8C0A8',
            4,
            { opacity: 0.8 },
          ),
        ) +
        times(12, i =>
          place(fill('M-20 0Q0 -14 16 0L30 -10V10L16 0Q0 14 -20 0Z', '#DCE6F0'), {
            x: -330 - ((i * 37) % 80),
            y: -70 + ((i * 53) % 140),
            turn: i * 47 + 20 * sway(time, 8, i / 5),
          }),
        )
      : '') +
      (hasNet ? man(-232, -118, 0) + man(-150, -112, 0.3) : '') +
      trawler(time, hull, isNight),
    { x: 10, y: 210 + rise, turn: -13 * pitch, scale: 1.12 },
  );
  const spray = many(90, 5, ({ between }) => {
    const own = hit;
    const a = between(0, 1);
    return own < 0.03
      ? ''
      : disc(
          330 - 560 * a * own + between(-60, 90),
          120 + rise * 0.4 - between(60, 430) * own * (1 - 0.55 * a),
          between(5, 26) * own,
          '#F4FAFF',
          undefined,
          { opacity: 0.9 },
        );
  });
  const scene =
    sky(isNight ? ['#04070F', '#0E1828', '#22384E'] : ['#4A5866', '#7E8E98', '#AEB8B8'], -450, 200) +
    stormclouds(time) +
    (/\blightning|\bthunder/.test(told) && [0.2, 0.24, 0.68].some(at => Math.abs(time - at) < 0.015)
      ? rect(-1300, -1300, 2600, 2600, '#C8D8F4', 0, { opacity: 0.5 })
      : '') +
    swell(time, 90, 46, isNight ? '#12283A' : '#54707A', 1, 0.4) +
    swell(time, 150, 66, isNight ? '#16344A' : '#4A6A76', 1, 2.2, isNight ? '#3E6A80' : '#A8C0C4') +
    (isNight ? fill('M-160 -260L-900 400H700Z', '#FFE8B0', { opacity: 0.05 }) : '') +
    ship +
    spray +
    swell(time, 300, 62, isNight ? '#1A4258' : '#3E626E', 2, 1.1, isNight ? '#8AB8C8' : '#D8E8E8') +
    falling(150, 4, time, { slant: -0.5, long: 60 }) +
    swell(time, 420, 44, isNight ? '#0E2A3C' : '#2E5260', 2, 3.4, '#6A9AAC');
  return place(seen(scene, 1.1), { turn: 2.6 * sway(time, 1), y: 8 * sway(time, 2) }) + edges(0.6);
}

/** As bright as the sky where it meets it. */
const water = (hour: Hour, y: number) =>
  beam([hour.haze, hour.far, hour === HOURS.night ? '#101C34' : '#3E5E80'], 0, y, 0, 440);

const quay = (y: number) =>
  rect(-1300, y, 2600, 900, '#8A7A70') +
  rect(-1300, y, 2600, 18, '#B4A494') +
  times(5, row => times(14, i => line(`M${-1250 + i * 200 + (row % 2) * 100} ${y + 22 + row * 60}v56`, '#74665E', 6))) +
  times(5, row => line(`M-1300 ${y + 80 + row * 60}H1300`, '#74665E', 6));

const bollard = fill('M-30 0L-24 -70H24L30 0Z', '#3A3A46') + fill('M-40 -66Q-40 -96 0 -96Q40 -96 40 -66Z', '#4A4A58');

/** It has been out all night; she has been there since it was dark. */
function homeward(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const hour = hourOf(told, 'dawn');
  const comes = isLoop ? 0.55 : done(time, -0.35, 1.1);
  const waves = !isLoop && comes > 0.62;
  const hasHer = /\b(?:she|her|woman|girl|wife|mother|lady|man|boy|child|daughter|someone|somebody|wait\w*)\b/.test(
    told,
  );
  const size = mix(0.3, 0.92, comes);
  const [x, y] = [mix(420, 150, comes), mix(74, 236, comes)];
  const scene =
    sky(hour.sky, -450, 110) +
    shine(300, 40, 620, hour.sun, 0.95) +
    disc(300, 44, 66, hour.sun) +
    fill('M-1300 80Q-900 -30 -620 40Q-420 -10 -240 78V200H-1300Z', hour.far) +
    place(
      rect(-16, -120, 32, 130, '#F4F0E8') +
        rect(-16, -84, 32, 26, '#C8443E') +
        rect(-20, -150, 40, 34, '#3A3A4A') +
        shine(0, -134, 130, '#FFE8A0', 0.7 + 0.25 * sway(time, 2)),
      { x: -420, y: 20 },
    ) +
    rect(-1300, 76, 2600, 1200, water(hour, 76)) +
    times(22, i =>
      line(
        `M${300 - 40 - i * 11 + 16 * sway(time, 1, i / 6)} ${88 + i * 13}H${340 + i * 11 + 16 * sway(time, 1, i / 5)}`,
        hour.sun,
        6,
        { opacity: 0.75 - i * 0.03 },
      ),
    ) +
    disc(x - 20, y + 18, 330 * size, '#1E2A40', 16 * size, { opacity: 0.35 }) +
    times(3, i =>
      line(`M${x - 330 * size - i * 40} ${y + 10 + i * 16}h${-90 - i * 30}`, '#FFFFFF', 7, { opacity: 0.5 }),
    ) +
    `<g transform="translate(${x} ${y + 6 * sway(time, 2)}) scale(${-size} ${size})">${trawler(time, '#2E6A8A', hour === HOURS.night || hour === HOURS.dawn)}</g>` +
    fill(
      `M${x - 360 * size} ${y + 4}Q${x} ${y + 34 * size} ${x + 330 * size} ${y + 2}L${x + 300 * size} ${y + 46 * size}H${x - 320 * size}Z`,
      '#FFFFFF',
      { opacity: 0.3 },
    ) +
    // Gulls that have smelt it, too.
    times(9, i => {
      const own = (time + i / 9) % 1;
      const beat = Math.sin(time * 50 + i * 2) * 12;
      return place(line(`M-26 ${-beat}Q-10 ${-6 - beat * 0.2} 0 0Q10 ${-6 - beat * 0.2} 26 ${-beat}`, '#FFFFFF', 6), {
        x: x + 260 * size * Math.cos(own * 6.283 + i),
        y: y - 330 * size + 70 * Math.sin(own * 6.283 + i * 2),
        scale: 0.5 + 0.7 * size,
      });
    }) +
    quay(376) +
    place(bollard, { x: 420, y: 400 }) +
    line('M398 330Q430 350 446 330Q470 380 560 400', '#D8C08A', 13) +
    place(rect(-70, -84, 140, 84, '#A8743E', 4) + times(3, i => rect(-70, -78 + i * 28, 140, 18, '#C8945A', 2)), {
      x: -640,
      y: 410,
    }) +
    (hasHer
      ? disc(-260, 424, 90, '#3A3040', 12, { opacity: 0.4 }) +
        player('waiting', {
          x: -260,
          y: 420,
          high: 500,
          look: waves ? (Math.floor(time * 16) % 2 ? 'waves' : 'greets') : 'waits',
        })
      : '') +
    (hour === HOURS.fog
      ? times(4, i => shine(-700 + i * 460 + 50 * sway(time, 1, i / 4), 130, 420, '#E8EEF0', 0.55))
      : '');
  return seen(scene, isLoop ? 1.02 : mix(1, 1.14, time), 0, isLoop ? 0 : mix(0, 30, time)) + edges(0.45);
}

/** He has a needle, a net, and a morning; or coffee, and a dog. */
function mending(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const hour = hourOf(told, 'dawn');
  const mends = /\b(?:nets?|mend\w*|repair\w*|knot\w*)\b/.test(told);
  const hasDog = /\bdog\b|\bpuppy/.test(told);
  const hasCup = /\b(?:coffee|tea|mug|cup)\b/.test(told) || !mends;
  const smiles = !isLoop && time > 0.56;
  const pull = mends && !smiles ? sway(time, 4) : 0;
  const scene =
    sky(hour.sky, -450, 120) +
    shine(-420, 30, 520, hour.sun, 0.85) +
    disc(-420, 30, 56, hour.sun) +
    fill('M-1300 90Q-900 0 -560 70Q-200 20 60 80T1300 40V200H-1300Z', hour.far) +
    rect(-1300, 84, 2600, 1200, water(hour, 84)) +
    times(30, i =>
      line(
        `M${-1000 + ((i * 271) % 2000) + 20 * sway(time, 1, i / 7)} ${100 + ((i * 41) % 200)}h${60 + ((i * 17) % 90)}`,
        hour.haze,
        5,
        { opacity: 0.5 },
      ),
    ) +
    place(trawler(time, '#2E6A8A', false), {
      x: 480,
      y: 236 + 7 * sway(time, 1),
      scale: 0.88,
      turn: 1.6 * sway(time, 1, 0.2),
    }) +
    place(trawler(time, '#A8443E', false), { x: -640, y: 170 + 5 * sway(time, 1, 0.5), scale: 0.5, flip: true }) +
    times(6, i => {
      const own = (time + i / 6) % 1;
      const beat = Math.sin(time * 44 + i * 2) * 12;
      return place(line(`M-26 ${-beat}Q-10 ${-6 - beat * 0.2} 0 0Q10 ${-6 - beat * 0.2} 26 ${-beat}`, '#FFFFFF', 6), {
        x: -900 + 1800 * own,
        y: -290 + i * 34 + 30 * Math.sin(own * 9 + i),
        scale: 0.9,
      });
    }) +
    quay(320) +
    place(bollard, { x: 560, y: 380, scale: 1.2 }) +
    place(rect(-110, -96, 220, 96, '#8A5A38', 6) + line('M-110 -64H110M-110 -32H110', '#6A4228', 6), {
      x: -20,
      y: 400,
    }) +
    disc(-20, 410, 190, '#2E2A34', 14, { opacity: 0.4 }) +
    player('fisher', {
      x: -20,
      y: 404,
      high: 600,
      look: smiles ? 'smiles' : hasCup && !mends ? (time % 0.5 > 0.3 ? 'drinks' : 'sits') : 'works',
      turn: 1.2 * pull,
    }) +
    (mends
      ? // It lies over his knees and all over the quay.
        fill('M-40 190Q90 170 170 230Q330 300 480 420L430 520H-330Q-200 420 -150 300Q-110 200 -40 190Z', '#5A8A7A', {
          opacity: 0.2,
        }) +
        times(15, i =>
          line(
            `M${-60 + i * 16} ${196 + Math.abs(i - 5) * 3}Q${-130 + i * 32} ${320 + 5 * pull} ${-330 + i * 56} 520`,
            '#3E6E62',
            4,
          ),
        ) +
        times(10, i =>
          line(
            `M${-84 - i * 26} ${220 + i * 32}Q${60 + i * 10} ${190 + i * 34 + 5 * pull} ${170 + i * 34} ${232 + i * 30}`,
            '#3E6E62',
            4,
          ),
        ) +
        times(8, i => disc(-300 + i * 104, 500 - Math.abs(i - 3.5) * 8, 20, '#E8843A', 14)) +
        place(line('M0 0L40 -20', '#F0D8A0', 9) + line('M40 -20Q90 10 60 60', '#F4F0E0', 3), {
          x: 80 + 30 * pull,
          y: 190 - 16 * Math.abs(pull),
        })
      : '') +
    (hasCup && !mends
      ? place(place(cup('coffee'), { scale: 0.5 }) + place(steam(time, 1), { y: -60, scale: 0.6 }), { x: -190, y: 396 })
      : '') +
    (hasDog
      ? disc(250, 412, 110, '#2E2A34', 12, { opacity: 0.4 }) +
        player('dog', { x: 250, y: 406, high: 660, look: 'sits', flip: true })
      : '');
  const near = isLoop ? 0.3 : done(time, 0.3, 1);
  return seen(scene, mix(1.22, 1.5, near), mix(20, hasDog ? 90 : 20, near), mix(90, 136, near)) + edges(0.45);
}

const SEA = `${ANYBODY} ${WORN} sea ocean water harbour harbor quay dock pier port boat ship trawler fishing
  fisherman fish vessel morning early dawn evening fog mist sun gull seagull bird village town wave old young sailor
  skipper scarf headscarf small little wooden red blue green white north atlantic rough calm father dad mother mum
  grandfather grandpa grandad wife`;

export const harbours = {
  trawler: {
    tells: [
      /\b(?:trawler|fishing (?:boat|vessel|ship)|fishermen)\b/,
      /\b(?:storm\w*|heavy|rough|waves?|wild|rain\w*|swell|haul\w*|high seas|gale)\b/,
    ],
    unless:
      /\b(?:kraken|monster|shark|whale|mermaid|ghost|sinks?|sinking|capsiz\w*|jump\w*|octopus|dragon|man overboard|submarine|lighthouse|coming home|comes home|girl|calm)\b/,
    shows: `${SEA} storm heavy swell gale come crash break over bow deck men crew man haul pull net catch rain night lightning thunder lamp light dark spray foam wild real high climb fight oilskin winch wheelhouse cold black`,
    draw: heavySeas,
  },
  homeward: {
    tells: [
      /\b(?:boats?|trawler|ship)\b/,
      /\b(?:home|harbou?r|return\w*|comes? (?:in|back))\b/,
      /\b(?:wait\w*|fishing|fisherman\w*|dawn|morning|evening|quay|pier|dock)\b/,
    ],
    unless:
      /\b(?:space\w*|storm\w*|pirate\w*|submarine|monster|body|police|container|cruise|explo\w*|fight\w*|row\w*|war|refugees?|ghost|net|kiss\w*|leaves?|leaving|suitcase|steam)\b/,
    shows: `${SEA} come go return home back sail wait wave look stand see watch husband lamp light night arrive enter daughter son run apron basket crate lighthouse slow hand bollard rope first`,
    players: (told): Record<string, Player> => ({
      waiting: {
        told:
          !isHer(told) && /\b(?:man|boy|grandfather|father)\b/.test(told)
            ? 'an old man with a white beard in a blue jumper'
            : /\bgirl\b|\bdaughter\b|\bchild\b/.test(told)
              ? 'a girl with brown hair in a red coat'
              : `a woman with ${/\bgr[ae]y|\bold (?:woman|lady)/.test(told) ? 'grey' : 'brown'} hair in a red ${/scarf/.test(told) ? 'headscarf and a blue dress' : 'coat'}`,
        size: 0.58,
        looks: {
          waits: { pose: 'stand', feel: 'calm' },
          waves: { pose: 'wave', feel: 'smile' },
          greets: { pose: 'up', feel: 'smile' },
        },
      },
    }),
    draw: homeward,
  },
  mending: {
    tells: [
      /\b(?:fisher(?:man|woman)|oilskins?|nets?|quay|harbou?r|sailor|skipper)\b/,
      /\b(?:mend\w*|repair\w*|coffee|tea|dog|pipe|sits?|sitting|knots?)\b/,
      /\b(?:fisher(?:man|woman)|father|dad|grandfather|grandpa|man|woman|he|she|sailor|skipper)\b/,
    ],
    unless:
      /\b(?:goal|football\w*|internet|storm\w*|fight\w*|detective|gun|suitcase|police|body|kiss\w*|mermaid|shark|cat|pistol|butterfl\w*|night porter|tennis|trapeze|pirates?)\b/,
    shows: `${SEA} net mend repair needle knot rope thread coffee tea mug cup pipe dog puppy sit look up smile drink work oilskin cosy cozy warm wool jumper cap beard beside next together crate year`,
    players: (told): Record<string, Player> => ({
      fisher: {
        told:
          isHer(told) && !/\b(?:fisherman|father|he)\b/.test(told)
            ? 'an old woman with grey hair in a yellow raincoat'
            : `a${/\byoung\b/.test(told) ? ' young man with a dark' : 'n old man with a white'} beard in a yellow raincoat`,
        size: 0.68,
        looks: {
          works: { pose: 'sit', feel: 'calm' },
          sits: { pose: 'sit', feel: 'smile' },
          drinks: { pose: 'sit', feel: 'calm' },
          smiles: { pose: 'sit', feel: 'smile' },
        },
      },
      ...(/\bdog\b|\bpuppy/.test(told) && {
        dog: { told: 'a brown dog', size: 0.7, looks: { sits: { gait: 'sit' } } },
      }),
    }),
    draw: mending,
  },
} satisfies Record<string, Tableau>;
