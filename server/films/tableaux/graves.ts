/*
 * Draws one person mourning at a gravestone, as SVG text for the moment time, which is treated as
 * running from 0 to 1. atGrave first reads from the telling who it is, the posture, the flowers,
 * the hour and the weather. From these it builds a pose, hangs the scarf on the neck that this
 * pose gives, and joins the layers from the sky forward. Joining order is painting order, so
 * moving a layer changes what it hides. The patterns have no i flag, so they expect a telling in
 * lower case.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { HOURS, hills, hourOf } from './lands';
import { isHer, oneIn } from './pair';
import { falling, flakes } from './rain';
import { crownOf, type Place, type Pose, reach, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** Those who stay a little longer. */

const SCARF = /\b(red|blue|green|white|black|yellow|purple|pink|golden|grey|gray) scarf/;
/**
 * Keyed by the colour words that SCARF can capture. A new colour has to go into both, or it is
 * either not recognised or finds no tone.
 */
const SCARVES = table<Readonly<Record<string, string>>>({
  red: '#D8303E',
  blue: '#3E74B8',
  green: '#3E8A62',
  white: '#F4F4FA',
  black: '#2E2A3E',
  yellow: '#F2C23E',
  purple: '#7A4E96',
  pink: '#EE8AAA',
  golden: '#E8B84A',
  grey: '#9A9EB0',
  gray: '#9A9EB0',
});

/** The wind has her scarf, and all the leaves. */
function atGrave(time: number, stage: Stage) {
  const { told } = stage;
  const isWarrior = /\b(?:ninja|samurai|warrior|swordsman|kunoichi|ronin|knight|soldier)\b/.test(told);
  const isEastern = /\b(?:ninja|samurai|kunoichi|ronin|sensei|anime|japan\w*|shrine)\b/.test(told);
  const named = oneIn(told);
  const one = { ...named, coat: isWarrior ? '#34385A' : named.coat, isMan: !isHer(told) };
  // Kneeling is the default: "visits a grave" kneels, "stands at a grave" does not, and "stands
  // and bows" kneels because the first test wins.
  const kneels = /\b(?:kneel\w*|sits?|sitting|bows?)\b/.test(told) || !/\b(?:stands?|standing)\b/.test(told);
  // "Leaves" counts as laying something down when a, some, his or her follows, so autumn leaves
  // alone put no bouquet in the hands.
  const lays = /\b(?:flowers?|rose|lays?|puts?|leaves? (?:a|some|his|her)|bouquet)\b/.test(told);
  const hour = hourOf(told, 'sunset');
  const isSnowing = /\bsnow\w*|\bwinter/.test(told);
  const isRaining = /\brain\w*|\bstorm/.test(told);
  // In a loop the laying and the bow are already over, so the pose is the same in the last frame
  // as in the first. The wind goes on, since it reads time and not t.
  const t = stage.isLoop ? 1 : time;
  // The bow begins at 0.44, just where the laying ends. Without flowers gives stays 0 and the bow
  // keeps its time.
  const [gives, bows] = [lays ? done(t, 0.16, 0.44) : 0, done(t, 0.44, 0.62)];
  const gust = sway(time, 2);
  const at: Place = { x: -120, y: 408, scale: 0.86 };
  // With flowers, the hands follow the bouquet that is drawn near the end of the scene: one hand
  // goes from 20, 200 to 96, 330 while the bouquet goes from 40, 210 to 118, 372. Both are driven
  // by gives, so change the two paths together or the flowers leave the hands.
  const pose: Pose = {
    garb: isWarrior || one.isMan ? 'casual' : 'dress',
    legs: isWarrior ? '#2A2C48' : undefined,
    hips: kneels ? [0, 235] : [0, 0],
    feet: kneels
      ? [
          [-150, 0],
          [-164, 0],
        ]
      : undefined,
    lean: mix(2, 9, bows),
    nod: mix(8, 22, bows),
    shut: bows > 0.5 ? 1 : 0.2,
    brow: -0.9,
    hands: lays
      ? [reach(at, [mix(20, 96, gives), mix(200, 330, gives)]), reach(at, [mix(0, 80, gives), mix(210, 338, gives)])]
      : kneels
        ? [
            [90, -330],
            [76, -322],
          ]
        : undefined,
  };
  // Takes the same pose and place that standing gets below, so that the scarf goes down with the
  // head in the bow.
  const neck = crownOf(pose, at);
  const [nx, ny] = [neck.x - 14, neck.y + 150];
  // A named colour wins, and a warrior without one wears red. For anybody else tone stays
  // undefined, and the tails and the knot are left out.
  const tone = SCARVES[SCARF.exec(told)?.[1] ?? ''] ?? (isWarrior ? '#D8303E' : undefined);
  const tail = (ahead: number, long: number, drop: number) => {
    // 25.13 is about four full turns, so the cloth stands alike at time 0 and 1. Multiplying by
    // part holds it still at the neck and lets it swing by 34 at the tip, and subtracting part * 5
    // sends the wave outwards.
    const wave = (part: number) => 34 * Math.sin(time * 25.13 - part * 5 + ahead) * part;
    return `M${nx} ${ny - 14}Q${nx - long * 0.3} ${ny - 40 + wave(0.3)} ${nx - long * 0.6} ${ny - 20 + drop * 0.4 + wave(0.6)}T${nx - long} ${ny - 30 + drop + wave(1)}L${nx - long + 12} ${ny + 22 + drop + wave(1)}Q${nx - long * 0.62} ${ny + 26 + drop * 0.4 + wave(0.6)} ${nx} ${ny + 22}Z`;
  };
  // Petals or autumn leaves. The tree picks with i % 3, so both lists need three tones; the empty
  // one goes with snow, where the crown is white and no leaves are blown.
  const leaf = isSnowing ? [] : isEastern ? ['#F8A8C0', '#FFD0DC', '#F07A9C'] : ['#E8843E', '#D8503E', '#F0B84A'];
  const stone = isEastern
    ? rect(-96, -40, 192, 44, '#7E8494', 4) +
      rect(-70, -76, 140, 38, '#9AA0B0', 4) +
      rect(-46, -330, 92, 256, '#8A90A2', 8) +
      rect(14, -330, 32, 256, '#6E7488', 8) +
      line('M-14 -290v44M-26 -268h26M-26 -214h28M-14 -230v50M-26 -160q14 26 28 0M-14 -136v30', '#4E5468', 7)
    : fill('M-92 4V-190Q-92 -290 0 -294Q92 -290 92 -190V4Z', '#8A90A2') +
      fill('M36 4V-286Q92 -270 92 -190V4Z', '#6E7488') +
      line('M-12 -230v90M-40 -196h56M-46 -104h84M-36 -76h64M-46 -48h84', '#4E5468', 8);
  // Its point is at the origin and the hilt above. This inner offset adds to the later one: 120
  // and 200 put it at x 320, to the right of the stone.
  const sword = place(
    fill('M-7 0L-6 -180H6L7 0Z', '#DCE4F0') +
      rect(-34, -192, 68, 13, '#C89A3E', 4) +
      rect(-7, -252, 14, 62, '#5A2E34', 5) +
      disc(0, -256, 11, '#C89A3E'),
    { x: 120, y: 8, turn: 7 },
  );
  // The scarf's tails come before the figure and its knot after, so the cloth streams out from
  // behind the back yet closes in front of the neck.
  const scene =
    sky(
      isSnowing ? ['#7A8CB0', '#B4C0D6', '#E4E8F0'] : isRaining ? ['#3E4A66', '#6A7890', '#98A4B0'] : hour.sky,
      -450,
      250,
    ) +
    (isSnowing || isRaining
      ? ''
      : shine(300, 20, 560, hour.sun, 0.9) + disc(300, 20, 84, hour.sun, undefined, { opacity: 0.85 })) +
    hills(150, hour.far, 3) +
    hills(224, hour.land, 1) +
    // A tree that leans as the wind has always wanted.
    place(
      line('M0 300Q-30 100 30 -40M6 120Q-70 40 -130 20M18 30Q90 -20 120 -70', '#3A2836', 44) +
        (isSnowing
          ? times(9, i => disc(-150 + i * 42, -20 - ((i * 41) % 90), 40, '#EEF3FC', 18))
          : times(17, i =>
              disc(-210 + ((i * 89) % 400) + 7 * sway(time, 2, i / 9), -190 + ((i * 61) % 220), 84, leaf[i % 3]!, 66, {
                opacity: 0.95,
              }),
            )),
      { x: -520, y: 20 },
    ) +
    hills(308, isSnowing ? '#E8EEF8' : hour.near, 2) +
    rect(-1300, 396, 2600, 900, isSnowing ? '#F2F6FC' : hour.near) +
    disc(200, 404, 150, '#120C26', 16, { opacity: 0.35 }) +
    (isWarrior ? place(sword, { x: 200, y: 400 }) : '') +
    place(stone, { x: 200, y: 402 }) +
    (isEastern
      ? times(
          3,
          i =>
            line(`M${150 + i * 10} 398V${356 - i * 4}`, '#B84A3E', 4) +
            place(line('M0 0q-10 -26 0 -50t4 -50', '#FFFFFF', 5, { opacity: 0.35 }), {
              x: 150 + i * 10 - 8 * gust,
              y: 350 - i * 4,
            }),
        )
      : '') +
    (tone
      ? fill(tail(0, 330, 10), tone) +
        fill(tail(1.2, 270, 60), tone) +
        fill(tail(1.2, 270, 60), '#120C26', { opacity: 0.2 })
      : '') +
    standing(one, pose, at) +
    (tone
      ? place(fill('M-46 -26Q0 6 44 -20Q56 12 36 34Q0 52 -40 30Q-58 4 -46 -26Z', tone), {
          x: nx + 10,
          y: ny,
          scale: 0.86,
          turn: pose.lean,
        })
      : '') +
    (isWarrior && isEastern
      ? place(line('M-96 -58Q0 -78 92 -54', tone ?? '#D8303E', 20) + rect(56, -76, 34, 26, '#C8D0DC', 4), {
          x: neck.x + 8,
          y: neck.y + 60,
          scale: 0.62,
          turn: (pose.nod ?? 0) + 4,
        })
      : '') +
    (lays
      ? place(
          times(
            5,
            i =>
              line(`M0 0L${-30 + i * 15} -54`, '#3E7A52', 6) +
              disc(-30 + i * 15, -60, 15, ['#FFFFFF', '#F8C0CC', '#F4D26A'][i % 3]!),
          ) + fill('M-14 -8H14L22 26H-22Z', '#E8E0F4'),
          { x: mix(40, 118, gives), y: mix(210, 372, gives), turn: mix(20, 64, gives) },
        )
      : times(
          4,
          i =>
            line(`M${128 + i * 12} 400L${120 + i * 16} 362`, '#3E7A52', 5) +
            disc(120 + i * 16, 358, 11, ['#FFFFFF', '#F4D26A'][i % 2]!),
        )) +
    many(isSnowing ? 0 : 40, 9, ({ between, next, pick }, i) => {
      // How far this leaf has flown, from 0 to 1. Odd leaves cross twice in a run and even ones
      // once; whole crossings bring each back to its start at time 1. A draw of 0.4 at time 0.5
      // with i = 1 gives 1.4, so 0.4 again, and x is 190.
      const own = (next() + time * (1 + (i % 2))) % 1;
      return place(disc(0, 0, 11, pick(leaf), 6), {
        x: 950 - 1900 * own,
        y: between(-330, 420) + 50 * Math.sin(own * 12 + i),
        turn: 900 * own + i * 40,
      });
    }) +
    (isSnowing ? flakes(time) : isRaining ? falling(140, 4, time, { long: 56 }) : '');
  // The night test compares objects, not colours, so it holds only if hourOf hands back
  // HOURS.night itself and not a copy.
  return (
    seen(scene, stage.isLoop ? 1.06 : mix(1, 1.26, time), mix(0, 10, time), mix(0, 60, time)) +
    edges(hour === HOURS.night ? 0.6 : 0.5)
  );
}

export const graves = {
  atgrave: {
    tells: [
      /\b(?:grave|gravestone|tombstone|tomb)\b/,
      /\b(?:sits?|sitting|kneel\w*|stands?|standing|visits?|visiting|alone|flowers?|lays?|puts?|mourn\w*|cries|crying|front|bows?)\b/,
      /\b(?:he|she|his|her|girl|boy|man|woman|ninja|samurai|knight|soldier|warrior|widow|somebody|someone|son|daughter)\b/,
    ],
    unless:
      /\b(?:hands? (?:bursts?|comes?|out)|zombies?|digs?|digging|ghosts?|ris(?:es|ing)|dog|cat|opens?|robber\w*|vampire|skeleton|pharaoh|mummy|two|they|pyramid|dances?|wolf|falls into|out of)\b/,
    shows: `${ANYBODY} ${WORN} ninja samurai warrior kunoichi ronin knight soldier widow grave gravestone tombstone tomb stone cemetery graveyard sit kneel stand visit lay put leave mourn cry bow alone sad master teacher sensei mentor father mother grandfather grandmother brother sister son daughter flower rose bouquet wind blow move flutter scarf leaf petal cherry blossom rain snow autumn tree sunset dead late front`,
    draw: atGrave,
  },
} satisfies Record<string, Tableau>;
