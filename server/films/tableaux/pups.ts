/*
 * Draws two dog scenes as SVG text: one dog sits at a window until its owner comes up the path,
 * the other meets its first snow. The told text picks fur, weather, light and owner, while time
 * carries the action from 0 to 1. Both scenes join their shapes from back to front, so a later
 * shape covers an earlier one, and both pose the same seated dog. With isLoop set the story is
 * dropped and one held moment keeps moving. The exported table at the end ties the words of a text
 * to the function that draws it.
 */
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
  type Player,
  rect,
  type Stage,
  seen,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';
import { hills } from './lands';
import { MUZZLES, muzzle } from './muzzles';
import { isHer, TONES } from './pair';
import { flakes } from './rain';
import { plant } from './things';
import { ANYBODY, WORN } from './words';

/** Dogs, and what they wait for. */

const FUR = /\b(white|black|grey|gray|brown|golden) (?:\w+ )?(?:dog|puppy|labrador|retriever)/;
/**
 * The colour counts only right before the animal or with one word between: "black dog" and "white
 * fluffy puppy" match, "white beagle" does not and keeps the default coat. The spread makes a
 * copy, so the shared entry in MUZZLES stays as it is. TONES needs a value for the six colours in
 * FUR, because the `!` hides a gap from the type checker.
 */
const dogIn = (told: string) => {
  const fur = FUR.exec(told)?.[1];
  const dog = MUZZLES.dog!;
  return fur
    ? { ...dog, tone: TONES[fur]!, deep: fur === 'white' ? '#C8B8A4' : fur === 'black' ? '#16141C' : dog.deep }
    : dog;
};

/** Somebody who has waited all day stands on 0, 0 and is 420 high. */
const sitting = (
  told: string,
  time: number,
  joy: number,
  look: { lids?: number; gaze?: readonly [number, number] } = {},
) => {
  const dog = dogIn(told);
  // Joy is tested only for being above 0, so 0.1 and 1 give the same dog: a wide quick wag, a
  // tongue and a livelier head. The tail comes first in the string so that the body covers its
  // root.
  const wag = joy > 0 ? 46 * sway(time, 22) : 10 * sway(time, 2);
  return (
    place(line('M0 0Q60 -40 86 -120', dog.tone, 30), { x: 96, y: -40, turn: wag }) +
    fill('M-112 0Q-126 -190 -60 -240H60Q126 -190 112 0Z', dog.tone) +
    fill('M-46 -10Q-60 -150 0 -220Q60 -150 46 -10Z', dog.pale) +
    line('M-48 -110V-16M48 -110V-16', dog.tone, 44) +
    disc(-50, -10, 36, dog.pale, 17) +
    disc(50, -10, 36, dog.pale, 17) +
    fill('M-70 -232Q0 -186 70 -232L74 -206Q0 -160 -74 -206Z', '#D8343E') +
    disc(0, -176, 14, '#F2C24A') +
    place(
      muzzle(dog, { ...look, isGlad: joy > 0 }) +
        (joy > 0 ? fill('M-18 84Q0 92 18 84Q20 128 0 130Q-20 128 -18 84Z', '#F0808A') : ''),
      { y: -300, turn: joy > 0 ? 7 * sway(time, 9) : 3 * sway(time, 1) },
    )
  );
};

/** There. At the gate. It is really them. */
function waits(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // In a loop nobody comes and the dog keeps looking out. Otherwise it notices at 0.42, a little
  // after the owner sets out at 0.34, so there is already somebody on the path to be glad about.
  const sees = isLoop ? 0 : time > 0.42 ? 1 : 0;
  // Drives place, size and pose of the owner together: from 170 high at 130, 170 by the gate to
  // 520 high at 190, 330. Above 0.7 the walk turns into the greeting.
  const comes = isLoop ? 0 : done(time, 0.34, 0.86);
  const hop = sees ? Math.abs(sway(time, 8)) : 0;
  const isRain = /\brain\w*/.test(told);
  // Evening is the default; a plain "all day" in the text is enough to make it daytime. Rain
  // overrides the sky colours, but the ground and trees still follow this flag.
  const isEvening = !/\b(?:morning|noon|day)\b/.test(told);
  // The order here is what makes the window. Garden, fence and owner come first, then four wall
  // pieces leave an opening from -490 to 490 across and -410 to 250 down, which hides whatever
  // sticks out. Curtains, plant and dog follow on the near side. Fence posts 7 and 8 would stand
  // at 84 and 176, right where the path passes, so they are left out as the gate.
  const scene =
    sky(
      isRain
        ? ['#5E7084', '#94A4AE', '#C0C8C4']
        : isEvening
          ? ['#6A5A9A', '#F0906A', '#FFD890']
          : ['#5AA8D8', '#B0DCEC', '#F4F4E0'],
      -450,
      130,
    ) +
    hills(110, isEvening ? '#7A6A8A' : '#7AA870', 2) +
    rect(-1300, 160, 2600, 600, isEvening ? '#6A7A5A' : '#84B45E') +
    fill('M90 160H190L400 500H30Z', '#D8C09A') +
    times(13, i => (i === 7 || i === 8 ? '' : rect(-560 + i * 92 - 13, 66, 26, 116, '#F4ECDC', 6))) +
    line('M-640 96H60M230 96H640M-640 146H60M230 146H640', '#E0D4BC', 13) +
    [-400, 420]
      .map(x => disc(x, -40, 120, isEvening ? '#4E6A4E' : '#5E9A50', 130) + rect(x - 14, 40, 28, 130, '#6A4A38'))
      .join('') +
    (comes > 0
      ? player('owner', {
          x: mix(130, 190, comes),
          y: mix(170, 330, comes),
          high: mix(170, 520, comes),
          look: comes > 0.7 ? 'greets' : 'walks',
          step: time * 8,
        })
      : '') +
    // The room on this side of the glass.
    rect(-1300, -1300, 810, 2600, '#C88A62') +
    rect(490, -1300, 810, 2600, '#C88A62') +
    rect(-1300, -1300, 2600, 890, '#C88A62') +
    rect(-1300, 250, 2600, 1100, '#C88A62') +
    line('M-490 -410H490V250H-490ZM0 -410V250', '#FFF4E0', 26) +
    rect(-560, 244, 1120, 40, '#FFF4E0', 6) +
    [-1, 1]
      .map(
        side =>
          fill(`M${side * 470} -440Q${side * 400} -100 ${side * 520} 240H${side * 760}V-440Z`, '#4A8A8E') +
          times(3, i =>
            line(
              `M${side * (540 + i * 60)} -430Q${side * (500 + i * 64)} -60 ${side * (560 + i * 56)} 236`,
              '#3A7276',
              9,
            ),
          ),
      )
      .join('') +
    place(plant(time), { x: 400, y: 246, scale: 0.9 }) +
    rect(-1300, 420, 2600, 900, '#9A6244') +
    place(
      sitting(told, time, sees, {
        gaze: sees ? [0, 0] : [0.3, -0.6],
        lids: Math.abs(time - 0.2) < 0.02 ? 0.1 : sees ? 1 : 0.8,
      }),
      { x: -230, y: 424 - 90 * hop, turn: sees ? 8 * sway(time, 8, 0.1) : 0, scale: 1.06 },
    ) +
    (sees
      ? times(6, i => {
          // Six hearts share one rise, a sixth of a round apart, and go round three times. The
          // sine makes them clear at both ends, which hides the jump back from 1 to 0.
          const own = (time * 3 + i / 6) % 1;
          return place(
            fill('M0 26Q-40 -6 -26 -26Q-10 -38 0 -18Q10 -38 26 -26Q40 -6 0 26Z', '#F0606E', {
              opacity: Math.sin(own * Math.PI),
            }),
            { x: -230 + (i - 2.5) * 80, y: 60 - 260 * own, scale: 0.9 },
          );
        })
      : '');
  return seen(scene, isLoop ? 1.02 : mix(1, 1.08, time), 0, 0) + edges(0.36);
}

/** What is it? It is cold. It is everywhere. It is the best thing of all. */
function firstSnow(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isSea = /\b(?:sea|beach|waves?|ocean)\b/.test(told);
  // A loop pins the walk as finished and the jumps at 0.5, the top of the middle leap. The dog
  // then hangs 57 above the ground, since 190 is cut to 0.3 of itself below.
  const [steps, jumps] = isLoop ? [1, 0.5] : [done(time, 0.04, 0.2), within(time, 0.46, 0.98)];
  const lands = !isLoop && time > 0.3 && time < 0.46;
  // Three leaps: the sine runs through three half turns and the absolute value folds them upward.
  // The dog touches the ground at jumps 0, 1/3, 2/3 and 1.
  const leap = Math.abs(Math.sin(jumps * Math.PI * 3));
  // Walks from -420 to -160, then the leaps carry it on to 300. The pawprints compare themselves
  // with this x, so they appear behind the dog as it passes.
  const x = isLoop ? 0 : mix(-420, -160, steps) + 460 * jumps;
  const flake = mix(-420, 62, Math.min(1, Math.max(0, (time - 0.08) / 0.24)));
  const joy = isLoop || time > 0.46 ? 1 : 0;
  const scene =
    sky(['#8AA8CC', '#C0D4E8', '#F0F0F0'], -450, 140) +
    hills(130, '#C4D4E4', 2) +
    times(9, i => {
      const px = -860 + i * 210;
      return (
        times(3, j =>
          fill(
            `M${px - 84 + j * 18} ${190 - j * 66}H${px + 84 - j * 18}L${px} ${66 - j * 66}Z`,
            ['#4A7A74', '#3E6A68'][i % 2]!,
          ),
        ) + fill(`M${px - 30} ${-24}L${px} ${-66}L${px + 30} ${-24}Q${px} ${-40} ${px - 30} ${-24}Z`, '#FFFFFF')
      );
    }) +
    (isSea ? rect(-1300, 140, 2600, 200, '#4A98B8') : '') +
    hills(200, '#E8F0F8', 1) +
    fill('M-1300 330Q-400 290 200 330T1300 320V1300H-1300Z', '#FFFFFF') +
    times(7, i =>
      x > -380 + i * 130
        ? disc(-360 + i * 130, 400 + (i % 2) * 18, 26, '#C8D8EC', 10) +
          disc(-310 + i * 130, 414 - (i % 2) * 14, 22, '#C8D8EC', 9)
        : '',
    ) +
    disc(x, 412, 130 * (1 - 0.3 * leap), '#A8BCD8', 15, { opacity: 0.5 }) +
    place(sitting(told, time, joy, { gaze: [0, lands ? 0.9 : -0.9], lids: lands ? 0.5 : 1 }), {
      x,
      y: 410 - 190 * leap * (isLoop ? 0.3 : 1),
      turn: joy ? 12 * sway(time, 3) : lands ? 5 * sway(time, 9) : 0,
      scale: 1.04,
    }) +
    (time < 0.46 && !isLoop
      ? place(
          times(3, i => place(line('M0 -22V22M-7 -16L0 -9L7 -16M-7 16L0 9L7 16', '#FFFFFF', 5), { turn: i * 60 })),
          {
            x: x + 2 + 30 * Math.sin(flake / 60) * (lands ? 0 : 1),
            y: lands ? 138 : Math.min(flake, 138),
            turn: time * 300,
            scale: 1.1,
          },
        )
      : '') +
    (joy
      ? many(40, 6, ({ between, next }) => {
          // Each puff adds its own offset to six rounds of time. It reads as flying snow only if
          // next gives the same number for the same puff on every frame.
          const own = (next() + time * 6) % 1;
          return disc(
            x + between(-190, 190) * (0.4 + own),
            410 - between(40, 240) * Math.sin(own * Math.PI),
            between(6, 20),
            '#FFFFFF',
            undefined,
            { opacity: 0.95 },
          );
        })
      : '') +
    flakes(time, 120);
  return seen(scene, isLoop ? 1.03 : mix(1.12, 1.02, time), isLoop ? 0 : mix(-160, 40, time), 10) + edges(0.32);
}

const DOGS = `${ANYBODY} ${WORN} dog puppy pup labrador retriever beagle dachshund husky corgi terrier owner happy cute little small home house tail wag jump joy excited crazy tongue old`;
/**
 * Has no g flag, so both scenes below can share it without a leftover lastIndex.
 */
const DOG = /\b(?:dogs?|puppy|pup|labrador|retriever|beagle|dachshund|husky|corgi|terrier)\b/;

export const pups = {
  dogwaits: {
    tells: [DOG, /\b(?:wait\w*|window|comes? (?:back|home)|coming home|returns?|sees? (?:me|him|her|his|us))\b/],
    unless:
      /\b(?:grave|station|dies|dead|train|dig\w*|snow\w*|fisherman|coffee|cat|space\w*|robot|astronaut|steals?|drives?|rain on|two dogs|fight\w*|police|castaway|harbou?r|eats?|kitchen|ghost|bus stop)\b/,
    shows: `${DOGS} wait window come back return see go door sill look out evening rain garden path gate day all glass bark soldier year then`,
    // The key owner and the looks walks and greets are the names that waits asks for, so rename
    // them in both places. The first match wins: a text with a soldier in it gives the soldier,
    // whoever else is named.
    players: (told): Record<string, Player> => ({
      owner: {
        told: /\bsoldier|\barmy|\bwar\b/.test(told)
          ? 'a soldier'
          : isHer(told)
            ? 'a woman with brown hair in a red coat'
            : /\bboy|\bkid|\bchild|\bschool/.test(told)
              ? 'a boy with a blue backpack'
              : 'a man with dark hair in a blue coat',
        size: 0.56,
        looks: { walks: { pose: 'walk', feel: 'smile', count: 6 }, greets: { pose: 'up', feel: 'laugh' } },
      },
    }),
    draw: waits,
  },
  dogsnow: {
    tells: [DOG, /\bsnow\w*\b/],
    unless:
      /\b(?:sled|sleigh|wolf|wolves|snowman|avalanche|girl|boy|man|woman|he|she|rescue\w*|dies|lost|cat|two dogs|globe|window|sleep\w*|castle|dragon|fight\w*|wearing|hat|scarf|tea)\b/,
    shows: `${DOGS} snow snowflake snowy winter first time see play run roll catch fall discover cold white flake nose ever garden forest discovery`,
    draw: firstSnow,
  },
} satisfies Record<string, Tableau>;
