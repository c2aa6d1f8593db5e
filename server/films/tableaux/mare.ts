/*
 * Draws one close view of a horse's head coming to rest against a rider on a beach, and exports it
 * with the word patterns and cast that belong to it. The text in told picks the horse's colours,
 * the weather and whether its eyes are blind. One value, near, carries the movement: it places the
 * head and decides which look the rider is asked for. Everything is joined as drawing strings from
 * back to front, so the order of the parts decides what covers what.
 */
import { points, smooth } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  flock,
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
} from './kit';

/** A horse and whoever it trusts, from near by. */

const COATS: readonly (readonly [RegExp, readonly [string, string, string, string]])[] = [
  [/\bwhite (?:horse|mare|stallion|pony)|\bgrey|\bgray/, ['#B8B8BC', '#D8D8DA', '#8E9098', '#F4F2EC']],
  [/\bblack (?:horse|mare|stallion|pony)/, ['#2E2C38', '#4A4856', '#1C1A24', '#14121A']],
];
/**
 * The fallback when no pattern in COATS matches. Its four tones stand in the order head unpacks
 * them: coat, light, shade, hair.
 */
const BROWN = ['#8A5636', '#A8704A', '#643A24', '#2E1C18'] as const;

/** Its head in profile, looking to the right, with its nose at 330, 90. */
const head = (told: string, time: number, [coat, light, shade, hair]: readonly [string, string, string, string]) => {
  // A blind eye gets a pale iris with its glint near the centre, and it switches off blinking
  // below.
  const isBlind = /\bblind\b|\bwhite[- ]eyed\b|\bwhite eyes\b|\bmilk/.test(told);
  // This one path is both the filled shape and the clip for the shading. Patches may therefore run
  // past it, such as the muzzle shade reaching x 380 where the head ends at 344.
  const outline = smooth(
    points(
      '-60 -268, 50 -236, 150 -130, 250 -14, 326 52, 344 110, 306 158, 236 154, 150 128, 70 128, 10 170, -60 330, -130 640 0, -700 640 0, -560 330, -400 40, -220 -180',
    ),
  );
  // The sixth power turns a slow swing into a short flick: 0.5 gives about 0.016, 0.9 about 0.53.
  // Without the max, the even power would make a second flick out of the negative half.
  const ear = Math.max(0, sway(time, 3)) ** 6;
  // Shut for the last 0.08 of each half, so from 0.42 to 0.5 and again from 0.92 to 1.
  const blink = time % 0.5 > 0.42 && !isBlind;
  // The root, from x to x + 46, stays put while the tip and its curve swing, so hair doesn't slide
  // on the neck. The index shifts the swing by a sixth per lock and gives each third lock the
  // shade tone.
  const lock = (x: number, y: number, long: number, i: number) =>
    fill(
      `M${x} ${y}Q${x - 60} ${y + 40 + 10 * sway(time, 2, i / 6)} ${x - 40 + 22 * sway(time, 2, i / 6)} ${y + long}Q${x + 10} ${y + long * 0.5} ${x + 46} ${y + 8}Z`,
      i % 3 ? hair : shade,
    );
  // The far ear goes under the head and the near one over it, turning opposite ways. The mane
  // comes last to cover where they join.
  return (
    place(fill('M0 0Q-22 -70 14 -122Q46 -70 40 4Z', shade), { x: -76, y: -232, turn: 12 * ear }) +
    fill(outline, coat) +
    group(
      { clip: outline },
      fill(smooth(points('-40 -280, 80 -230, 180 -120, 330 40, 300 60, 170 -40, 40 -130, -120 -180')), light),
      fill(smooth(points('240 70, 360 40, 380 180, 240 180')), shade),
      fill(smooth(points('60 110, 10 150, -60 330, -130 700, -330 700, -200 300, -70 120')), shade, { opacity: 0.5 }),
    ) +
    place(fill('M0 0Q-14 -76 26 -130Q56 -70 44 8Z', coat) + fill('M12 -6Q4 -60 26 -100Q38 -60 32 -4Z', shade), {
      x: -46,
      y: -236,
      turn: -14 * ear,
    }) +
    (blink
      ? line('M62 -106Q84 -92 108 -104', shade, 8)
      : disc(86, -108, 27, shade, 22) +
        disc(87, -108, 21, isBlind ? '#F8F8FF' : '#1A1014', 17) +
        disc(isBlind ? 90 : 94, isBlind ? -108 : -114, isBlind ? 8 : 6, isBlind ? '#D8E0EE' : '#FFFFFF')) +
    fill('M290 70Q304 52 318 74Q306 88 290 70Z', '#1C1014') +
    line('M318 134Q284 130 262 116', '#1C1014', 5) +
    times(11, i => lock(-70 - i * 48, -262 + i * i * 2.6 + i * 22, 210 + (i % 3) * 40, i)) +
    times(3, i => lock(-50 + i * 16, -258, 120 + i * 14, i + 4))
  );
};

function tender(time: number, stage: Stage) {
  const { told } = stage;
  const tones = COATS.find(([word]) => word.test(told))?.[1] ?? BROWN;
  const isSunny = /\bsun|\bevening|\bgold/.test(told);
  // In a loop this stays between 0.8 and 1 while sway keeps within 1 either way. That is above the
  // 0.75 at which the rider changes to 'holds', so the pose doesn't flicker.
  const near = stage.isLoop ? 0.9 + 0.1 * sway(time) : done(time, 0.06, 0.42);
  const nuzzle = 8 * sway(time, 2) * near;
  // The rider is drawn before the head, so the muzzle lies over the shoulder. Wave positions come
  // from a remainder, so they look scattered yet stay put: i = 6 gives 2346 % 2300 = 46, hence x
  // -1154.
  const scene =
    sky(isSunny ? ['#7A6A9A', '#E89A7A', '#FFD8A0'] : ['#5A7080', '#9AAAB0', '#D8D8CC'], -450, 160) +
    shine(120, -40, 640, '#FFF4DC', 0.7) +
    rect(-1300, 130, 2600, 70, '#6A8C94') +
    times(9, i =>
      line(`M${-1200 + ((i * 391) % 2300)} ${146 + (i % 4) * 13}h${130 + 40 * sway(time, 2, i / 4)}`, '#E4EEEC', 5),
    ) +
    rect(-1300, 196, 2600, 1200, '#B8AC90') +
    many(20, 4, ({ between }) => disc(between(-900, 900), between(220, 450), between(60, 200), '#CFC8B0', 8)) +
    flock(6, 3, time, { x: -600, y: 0, far: 700, size: 0.6, colour: '#F4F4EC' }) +
    stage.player('rider', { x: 270, y: 770, high: 1010, look: near > 0.75 ? 'holds' : 'waits', flip: true }) +
    place(head(told, time, tones), {
      x: mix(-330, -142, near) + nuzzle,
      y: mix(40, -20, near),
      turn: 3 * sway(time, 1),
    });
  // The edges are added outside seen, so the zoom does not scale them.
  return seen(scene, mix(1, 1.1, done(time, 0.3, 1)), 40, 0) + edges(0.5);
}

export const mare = {
  tender: {
    tells: [
      /\b(?:horse|mare|stallion|pony|foal)\b/,
      /\b(?:nose|head|muzzle|forehead|nuzzl\w*|face)\b/,
      /\b(?:neck|collar|shoulder|face|hand|cheek|chest|hair|woman|girl|man|rider|her|his)\b/,
    ],
    unless: /\b(?:rac\w*|gallop\w*|runs?|bites?|kick\w*|unicorn|carriage|head over|stable door|eats?)\b/,
    shows:
      'horse mare stallion pony nose head muzzle forehead nuzzle face neck collar shoulder hand cheek chest hair woman girl man boy rider jockey eye milk beach sea shore wind sand lean touch put lay press push love blind close closeup trust stroke pet stable hug',
    // A male word counts only if no female word is there, so "a man and her horse" gives the young
    // woman, as does text with neither. The keys rider, waits and holds are the names tender asks
    // for.
    players: told => ({
      rider: {
        told:
          /\b(?:man|boy|he|his)\b/.test(told) && !/\b(?:woman|girl|she|her)\b/.test(told)
            ? 'a young man with brown hair in a dark blue jumper'
            : 'a young woman with blond hair in a dark blue jumper',
        looks: { waits: { pose: 'stand', feel: 'smile' }, holds: { pose: 'hug', feel: 'smile' } },
      },
    }),
    draw: tender,
  },
} satisfies Record<string, Tableau>;
