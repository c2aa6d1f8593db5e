/*
 * Draws four scenes of parting as SVG strings: a figure walking off, a railwayman seeing out a
 * train, a compartment that goes dark, and train doors opening on a station. The functions turn
 * time into overlapping ramps for the single actions, read the told text for weather, props and
 * light, and stack their layers from back to front. The table at the end ties each function to its
 * patterns and words. The people are drawn here directly, through the local back view or the
 * imported figures, and not through the stage.
 */
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import type { Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
  turned,
} from './kit';
import { facing, headBehind, type One, oneIn } from './pair';
import { falling, flakes, splashes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Those who walk away from us, whoever blows the whistle, a compartment in which the light goes out, and a door to a station. */

/** From behind and whole, with feet on 0, 0; a grown person is 900 tall. */
function behind(one: One & { hat?: boolean; bag?: boolean }, step: number, isStill: boolean) {
  // One unit of step is a full stride, left and right. Standing still sets the swing to 0, which
  // brings both feet to the ground and levels the arms.
  const swing = isStill ? 0 : Math.sin(step * Math.PI * 2);
  const leg = (side: number) => {
    // The side with the wrong sign is held at 0, so one foot at most is off the ground: a swing of
    // 0.5 lifts the leg of side 1 by 23 and leaves the other standing.
    const up = Math.max(0, side * swing) * 46;
    // Seen from behind a step has no length, so it is told by a shorter leg and a boot that rises
    // and flattens with it.
    return (
      line(`M${side * 40} -420V${-60 - up}`, '#23243A', 78) +
      fill(`M${side * 40 - 40} ${-70 - up}h80l6 ${56 - up * 0.3}q-46 24 -92 0z`, '#14121C')
    );
  };
  const coat = 'M-128 -760Q-168 -600 -150 -260Q0 -220 150 -260Q168 -600 128 -760Q60 -800 0 -800Q-60 -800 -128 -760Z';
  // The sleeve's end and the hand share the term 20 * side * swing. Change it in both, or the hand
  // comes off the arm.
  const arm = (side: number) =>
    line(
      `M${side * 130} -710Q${side * 176} -560 ${side * (150 + 10 * swing * side)} ${-400 - 20 * side * swing}`,
      one.coat,
      62,
    ) + disc(side * 150, -374 - 20 * side * swing, 28, one.skin, 32);
  // Legs, arms and bag come before the coat, which hides where they join the body. The hat comes
  // last, since it has to cover the top of the head.
  return (
    leg(-1) +
    leg(1) +
    arm(-1) +
    arm(1) +
    (one.bag ? rect(96, -372, 130, 104, '#8A5432', 10) + line('M136 -372v-20h50v20', '#4A2A1C', 10) : '') +
    fill(coat, one.coat) +
    fill('M60 -790Q110 -780 128 -760Q168 -600 150 -260Q110 -240 70 -236Q100 -520 60 -790Z', '#120C26', {
      opacity: 0.22,
    }) +
    line('M0 -560V-236', '#120C26', 6, { opacity: 0.4 }) +
    place(headBehind(one, 0), { y: -786 }) +
    (one.hat
      ? fill('M-166 -862Q0 -924 166 -862Q120 -826 0 -838Q-120 -826 -166 -862Z', '#4E3E34') +
        fill('M-92 -868Q-102 -986 -30 -990Q0 -972 30 -990Q102 -986 92 -868Q0 -902 -92 -868Z', '#4E3E34')
      : '')
  );
}

type Goal = 'alley' | 'house' | 'snow' | 'sunset' | 'forest' | 'light';
/**
 * The first match wins, so the order is a ranking: a house in the snow is a house, a road through
 * a forest is a sunset. What matches nothing becomes an alley.
 */
const goalOf = (told: string): Goal =>
  /\b(?:house|cottage|cabin|manor|mansion|home)\b/.test(told)
    ? 'house'
    : /\bsnow\w*|\bwinter|\bblizzard/.test(told)
      ? 'snow'
      : /\b(?:sunset|sunrise|desert|horizon|beach|field|road|highway|sea)\b/.test(told)
        ? 'sunset'
        : /\b(?:forest|woods?|trees)\b/.test(told)
          ? 'forest'
          : /\b(?:light|tunnel|corridor|hallway|gate|portal)\b/.test(told)
            ? 'light'
            : 'alley';

/** Smaller with each step, until there is only the place. */
function walksAway(time: number, stage: Stage) {
  const { told } = stage;
  const goal = goalOf(told);
  const isFoggy = /\bfog\w*|\bmist\w*/.test(told);
  // Night is assumed unless the text names a time of day. Snow is the other way round and stays
  // bright until the text says night.
  const isNight =
    !/\b(?:day|morning|sunset|sunrise|dawn|dusk)\b/.test(told) && (goal !== 'snow' || /\bnight/.test(told));
  // From -0.2 to 1.05, so that the walk is under way in the first picture and not yet over in the
  // last. A loop holds the distance at 0.3, and the figure walks on the spot.
  const t = stage.isLoop ? 0.3 : done(time, -0.2, 1.05);
  const own = oneIn(told);
  // A detective or a plain coat gets the drab brown set below, but a colour in the text wins, even
  // with a word between as in "red trench coat".
  const isDark =
    /\b(?:trench ?coat|coat|detective|stranger|spy)\b/.test(told) &&
    !/\b(?:red|blue|green|yellow|white) (?:\w+ )?coat/.test(told);
  // The spread has to come first, as the fields after it replace what oneIn chose. The hat needs
  // both a word for it and a man.
  const who = {
    ...own,
    crown: false,
    coat: isDark ? '#7E6A50' : own.coat,
    hat: /\bhat\b|\bcowboy|\bdetective|\btrench ?coat|\bspy\b/.test(told) && own.isMan,
    bag: /\bsuitcase|\bbag\b|\bluggage/.test(told),
  };
  const looks =
    /\b(?:looks? back|turns? (?:around|round|back))\b/.test(told) && !/\bwithout (?:looking|turning)/.test(told)
      ? done(time, 0.6, 0.68)
      : 0;
  // Once the figure looks back, the depth is held at its value for time 0.6, the very moment that
  // ramp starts, so the walk halts without a jump.
  const depth = looks > 0 ? done(0.6, -0.2, 1.05) : t;
  // Feet rise from 440 to 136, close to the ground's far edge at 110, while the size falls from
  // 0.84 to 0.2. A figure of 900 thus shrinks from 756 to 180. The two must change together, or it
  // seems to float or sink.
  const [y, scale] = [mix(440, 136, depth), mix(0.84, 0.2, depth)];
  const gone = isFoggy ? done(time, 0.5, 1) : 0;
  const hasDog = /\bdog\b/.test(told);
  // Counts down from the farthest to the nearest, so that near things cover far ones. With five
  // rows near goes from 1 / 3.48, about 0.29, at i = 4 up to 1 at i = 0, and callers use it for
  // size and place alike.
  const row = (draw: (near: number, i: number) => string, count = 5) =>
    times(count, j => {
      const i = count - 1 - j;
      const near = 1 / (1 + i * 0.62);
      return draw(near, i);
    });
  const ground = {
    alley: '#2A3050',
    house: isNight ? '#26343A' : '#7A8A5E',
    snow: isNight ? '#8A9CC4' : '#E8F0FA',
    sunset: '#B87A5A',
    forest: isNight ? '#1A2C2C' : '#5E7A4E',
    light: '#3A4048',
  }[goal];
  // Alley and light have backdrops of their own; the other goals share sky, far bushes, ground and
  // path, and add trees or a house. Rows stand at a distance from the middle that grows with near:
  // alley walls at 620 in front and about 313 at the back, which leaves the way free. Lit windows
  // follow from i and k instead of chance, so they stay the same from picture to picture. Stars
  // are left out under snow or rain.
  const backdrop =
    goal === 'alley'
      ? sky(['#0C1230', '#2A3460', '#5E6A8E'], -450, 110) +
        rect(-1300, 100, 2600, 900, ground) +
        row((near, i) =>
          [-1, 1]
            .map(side =>
              place(
                rect(0, -1100, 620, 1400, i % 2 ? '#2A2E52' : '#343A60') +
                  times(8, k =>
                    rect(
                      60 + (k % 2) * 200,
                      -900 + Math.floor(k / 2) * 230,
                      96,
                      140,
                      (i * 3 + k) % 4 ? '#1A1E3C' : '#FFC870',
                      4,
                    ),
                  ) +
                  rect(0, -1100, 26, 1400, '#1E2244') +
                  (i % 2
                    ? line('M0 -380H-110', '#10142C', 14) +
                      disc(-116, -366, 30, '#FFF0C0') +
                      shine(-116, -360, 360, '#FFCF7A', 0.6)
                    : ''),
                { x: side * (190 + 430 * near), y: 100 + 240 * near, scale: near, flip: side < 0 },
              ),
            )
            .join(''),
        ) +
        times(9, i =>
          rect(-80 - i * 30 + 12 * sway(time, 2, i / 5), 130 + i * 34, 160 + i * 60, 6 + i, '#FFD890', 4, {
            opacity: 0.14,
          }),
        )
      : goal === 'light'
        ? rect(-1300, -1300, 2600, 2600, '#1E242C') +
          fill('M-150 -190H150L1300 -1100H-1300ZM-150 100L-1300 900H1300L150 100Z', '#2A323C') +
          rect(-150, -190, 300, 290, '#FFFBE8') +
          shine(0, -40, 900, '#FFF4D0', 0.85) +
          fill('M-150 100H150L700 900H-700Z', '#FFF4D0', { opacity: 0.3 })
        : (goal === 'sunset'
            ? sky(['#4A3A7A', '#D8607A', '#FFB060', '#FFE8A0'], -450, 110) +
              disc(0, 80, 190, '#FFF4C8') +
              shine(0, 80, 820, '#FFD890', 0.9)
            : isNight
              ? sky(['#0C1434', '#26386A', '#5A6E94'], -450, 110) +
                starlight(WET.test(told) || goal === 'snow' ? 0 : 60, 40, { time })
              : sky(['#8AA8C8', '#C8D4DC', '#F0E8DC'], -450, 110)) +
          times(9, i =>
            disc(
              -900 + i * 230,
              130,
              190,
              goal === 'snow' ? '#A8B8D4' : goal === 'sunset' ? '#8A4A5E' : isNight ? '#1E3040' : '#8AA088',
              90 + (i % 3) * 40,
            ),
          ) +
          rect(-1300, 110, 2600, 900, ground) +
          (goal === 'forest' || goal === 'snow'
            ? row(near =>
                [-1, 1]
                  .map(side =>
                    place(
                      goal === 'forest'
                        ? rect(-50, -1200, 100, 1300, isNight ? '#14242A' : '#5A4634') +
                            disc(0, -1000, 330, isNight ? '#1A2E32' : '#6E8A5A', 200)
                        : times(
                            3,
                            k =>
                              fill(
                                `M${-190 + k * 40} ${-60 - k * 170}L0 ${-330 - k * 170}L${190 - k * 40} ${-60 - k * 170}Z`,
                                isNight ? '#2A4254' : '#5E7A84',
                              ) +
                              fill(
                                `M${-90 + k * 20} ${-206 - k * 170}L0 ${-330 - k * 170}L${90 - k * 20} ${-206 - k * 170}Z`,
                                '#F4F8FF',
                              ),
                          ),
                      { x: side * (150 + 560 * near), y: 110 + 250 * near, scale: near, flip: side < 0 },
                    ),
                  )
                  .join(''),
              )
            : '') +
          (goal === 'house'
            ? place(
                rect(-190, -200, 380, 200, isNight ? '#2A2A44' : '#C8A888') +
                  fill('M-230 -190L0 -350L230 -190Z', isNight ? '#1A1A30' : '#8A4A42') +
                  rect(90, -360, 44, 100, isNight ? '#1A1A30' : '#7A5A50') +
                  rect(60, -150, 70, 70, '#FFD070', 3) +
                  line('M95 -150v70M60 -115h70', isNight ? '#1A1A30' : '#6A4A40', 6) +
                  rect(-130, -150, 70, 70, isNight ? '#14142A' : '#7A9AB0', 3) +
                  rect(-34, -120, 68, 120, isNight ? '#14142A' : '#6A3E34', 4) +
                  shine(95, -115, 220, '#FFD070', 0.8),
                { x: 0, y: 134, scale: 1.2 },
              )
            : '') +
          fill(
            'M-40 112H40L330 900H-330Z',
            goal === 'snow' ? '#C8D4EC' : goal === 'sunset' ? '#D89A70' : isNight ? '#3A4A50' : '#B8A888',
            { opacity: 0.8 },
          );
  // Prints lie along nearly the same line as the walker and shrink with him. One shows once its
  // share of the way is less than depth: at depth 0.5 those are i = 0 to 6, since 7 / 14 is not
  // below 0.5. That keeps them behind him.
  const steps =
    goal === 'snow' || goal === 'sunset'
      ? times(14, i => {
          const at = i / 14;
          return at < depth
            ? disc(
                (i % 2 ? 1 : -1) * mix(40, 9, at),
                mix(450, 140, at),
                mix(26, 5, at),
                goal === 'snow' ? '#9AACCC' : '#8A5A48',
                mix(10, 2, at),
                { opacity: 0.7 },
              )
            : '';
        })
      : '';
  // Feet are at 0, 0, so scaling leaves them on the ground. The bob is multiplied by scale, or a
  // far figure would hop too high for its size. In sunset and light the source is ahead, so a long
  // shadow falls towards us. The dog sits in the same group and shrinks along.
  const walker = place(
    disc(0, 4, 170, '#05060F', 22, { opacity: 0.4 }) +
      (goal === 'sunset' || goal === 'light' ? fill('M-100 0L-300 700H300L100 0Z', '#05060F', { opacity: 0.22 }) : '') +
      behind(who, time * (stage.isLoop ? 5 : 6), looks > 0) +
      (hasDog
        ? place(
            disc(0, -120, 66, '#A8703E', 84) +
              disc(0, -220, 50, '#A8703E', 46) +
              fill('M-46 -250L-66 -190L-30 -206ZM46 -250L66 -190L30 -206Z', '#7A4A26') +
              line('M-30 -60V-6M30 -60V-6', '#A8703E', 26) +
              place(line('M0 0Q10 -50 40 -70', '#A8703E', 20), { y: -150, turn: 24 * sway(time, 8) }),
            { x: 290 },
          )
        : ''),
    { y: y - 6 * Math.abs(sway(time, 6)) * scale, scale },
  );
  // Fog takes the walker down to an opacity of 0.04 while its banks thicken. Flakes and rain
  // depend on the text as well as the goal, which is why a house in the snow still gets its snow.
  const scene =
    backdrop +
    steps +
    `<g opacity="${(1 - 0.96 * gone).toFixed(2)}">${walker}</g>` +
    (isFoggy
      ? times(
          9,
          i =>
            `<g transform="translate(${-1300 + i * 330 + 330 * time} ${60 + (i % 3) * 90}) scale(1 0.4)">${shine(0, 0, 620, '#B8C4D8', 0.6 + 0.3 * gone)}</g>`,
        ) + rect(-1300, -1300, 2600, 2600, '#9AA8C0', 0, { opacity: 0.3 * gone })
      : '') +
    (goal === 'snow' || /\bsnow/.test(told) ? flakes(time, 130) : '') +
    (WET.test(told) ? falling(170, 4, time, { long: 64 }) : '');
  return seen(scene, mix(1, 1.05, time), 0, 0) + edges(0.55);
}

/** A watch, a whistle, and steam over all of it. */
function whistle(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A rise times one minus a later rise makes an action that comes and goes: the watch is up from
  // 0.14 to 0.3 and away by 0.38. Without the word in the text it stays 0, and the watch is not
  // drawn.
  const watch = /\bwatch/.test(told) ? done(t, 0.04, 0.14) * (1 - done(t, 0.3, 0.38)) : 0;
  // Starts at 0.36, just as the watch is going down, and is over by 0.7.
  const blow = /\bwhistl/.test(told) ? done(t, 0.36, 0.44) * (1 - done(t, 0.62, 0.7)) : 0;
  const passes = /\bpast\b|\bthunder\w*|\bpass(?:es|ing)\b/.test(told);
  const lantern = /\blantern|\blamp\b|\bflag\b/.test(told);
  const wave = lantern ? done(t, 0.06, 0.16) : 0;
  // A passing train crosses at an even pace from -1300 to 2900. One that leaves stands until 0.56,
  // after the whistle has begun; the power of 1.5 makes its start heavy, and the ramp's end at 1.2
  // keeps it moving in the last picture.
  const away = passes ? mix(-1300, 2900, t) : done(t, 0.56, 1.2) ** 1.5 * 2300;
  const isNight = /\bnight|\bevening|\blantern/.test(told);
  const master: Walker = {
    skin: '#D89E78',
    hair: '#C8CCD6',
    coat: '#34487A',
    legs: '#26304E',
    isLong: false,
    isMan: true,
    hat: 'cap',
    cut: 'coat',
  };
  const [x, ground] = [170, 396];
  const face = [x - 60, -170] as const;
  // One hand does everything, so the actions are ranked: lantern before whistle before watch. A
  // full blow brings it to face, at 110, -170; with nothing to do it rests at 150, 180.
  const hand =
    wave > 0
      ? ([x - 170, -60 - 90 * sway(time, 3)] as const)
      : blow > 0
        ? ([mix(x - 40, face[0], blow), mix(100, face[1], blow)] as const)
        : ([mix(x - 20, x - 110, watch), mix(180, -40, watch)] as const);
  // Body and arm come back apart, so that the things he holds can be drawn between them, under the
  // arm. They are placed by man.hand, the hand that afoot gives back, and not by the one asked
  // for.
  const man = afoot(master, { x, y: ground, high: 640, flip: true, hand, mien: { nod: 12 * watch, gape: 0.3 * blow } });
  // A passenger sits where k + i is odd, so neighbouring carriages are filled differently. The
  // body is 1000 long and the carriages are set 1040 apart, which leaves a gap of 40.
  const carriage = (i: number) =>
    rect(0, -330, 1000, 400, '#2E5A4A', 16) +
    rect(0, -350, 1000, 36, '#1C3A32', 12) +
    rect(0, 0, 1000, 15, '#E0B860') +
    times(
      5,
      k =>
        rect(50 + k * 190, -270, 130, 170, '#FFDF9E', 8) +
        ((k + i) % 2
          ? disc(115 + k * 190, -150, 34, '#D89A78', 38) +
            fill(`M${66 + k * 190} -100q4 -40 49 -42q45 2 49 42z`, '#3A5A84')
          : ''),
    ) +
    times(
      4,
      k => disc([130, 260, 740, 870][k]!, 96, 50, '#1E1826') + disc([130, 260, 740, 870][k]!, 96, 20, '#6A6278'),
    );
  // The lamp is at 0 and the cab on the right, as the train runs left. The spokes turn by -away,
  // so they roll the way it goes and stand while it stands.
  const engine =
    rect(0, -150, 620, 190, '#22242E', 30) +
    rect(470, -360, 260, 400, '#2A2E3A', 12) +
    rect(510, -320, 150, 130, '#FFD890', 6) +
    fill('M60 -150V-290H150V-150Z', '#22242E') +
    fill('M40 -290H170L150 -330H60Z', '#3A3E4C') +
    disc(300, -150, 50, '#C89A48', 40) +
    line('M0 40H740', '#C8403A', 17) +
    [110, 280, 450, 640]
      .map(
        w =>
          disc(w, 86, 74, '#C8403A') +
          disc(w, 86, 56, '#22242E') +
          place(line('M-54 0H54M0 -54V54', '#C8403A', 8), { x: w, y: 86, turn: -away }),
      )
      .join('') +
    disc(0, -50, 46, '#FFF4D0') +
    shine(-20, -50, 360, '#FFF0B8', 0.8);
  // The platform is laid over the train and the man over the platform, which sets him in front of
  // the rails. Drifting steam comes last and veils him too; by day it needs no word in the text,
  // at night it does.
  const scene =
    sky(isNight ? ['#10183A', '#2E3E6E', '#6A7A98'] : ['#7A9AC0', '#C8D4D8', '#F4E4C4'], -450, 200) +
    times(9, i =>
      disc(-1000 + i * 260, 190, 200, i % 2 ? (isNight ? '#1E3444' : '#8AA48E') : isNight ? '#243C4C' : '#7E9A84', 130),
    ) +
    rect(-1300, 200, 2600, 140, isNight ? '#2A2838' : '#6A6268') +
    place(engine, { x: -760 - away, y: 150, scale: 1.06 }) +
    times(3, i => place(carriage(i), { x: 60 + i * 1040 - away, y: 160 })) +
    many(26, 5, ({ between, next }) => {
      // A puff's age from 0 to 1, run through twice per unit of time from a start of its own. With
      // a start of 0.7 at time 0.4 it is 0.5: the puff has risen 130, grown to a radius of 100 and
      // thinned to 0.2.
      const own = (next() + time * 2) % 1;
      return disc(
        -660 - away * 0.5 + between(-60, 60) + 360 * own,
        -180 - 260 * own,
        40 + 120 * own,
        '#F4F4F8',
        undefined,
        { opacity: 0.4 * (1 - own) },
      );
    }) +
    rect(-1300, 336, 2600, 900, isNight ? '#4A4A62' : '#B8A08A') +
    rect(-1300, 336, 2600, 15, '#F0E4C8') +
    disc(x, ground + 6, 110, '#1A1830', 12, { opacity: 0.4 }) +
    man.body +
    (watch > 0.05
      ? place(disc(0, 0, 34, '#E0B048') + disc(0, 0, 26, '#FFF8E4') + line('M0 0V-17M0 0L11 5', '#2A1E2A', 5), {
          x: man.hand[0] - 10,
          y: man.hand[1] - 20,
        }) + line(`M${man.hand[0]} ${man.hand[1]}Q${x - 20} 60 ${x - 10} 40`, '#E0B048', 5)
      : '') +
    (blow > 0.6
      ? rect(man.hand[0] - 44, man.hand[1] - 26, 44, 20, '#E0B048', 8) +
        times(4, i =>
          line(`M${man.hand[0] - 70} ${man.hand[1] - 20}l-70 ${-50 + i * 32}`, '#FFFFFF', 8, { opacity: blow }),
        )
      : '') +
    (wave > 0
      ? place(
          line('M0 0V30', '#3A2A24', 6) +
            rect(-26, 30, 52, 66, '#FFE08A', 8) +
            rect(-32, 24, 64, 12, '#3A2A24', 4) +
            rect(-32, 94, 64, 10, '#3A2A24', 3) +
            shine(0, 60, 330, '#FFD070', 0.85),
          { x: man.hand[0], y: man.hand[1], turn: 14 * sway(time, 3) },
        )
      : '') +
    man.arm +
    (/\bsteam|\bsmoke/.test(told) || !isNight
      ? times(8, i =>
          disc(-900 + i * 260 + 130 * ((time * 2 + i * 0.3) % 1), 330 - 40 * (i % 3), 150, '#F4F4F8', 60, {
            opacity: 0.3 * done(t, 0.5, 0.8),
          }),
        )
      : '');
  // The view opens from 1.06 to 1 and slides back to the middle in the second half, while the
  // train draws out.
  return seen(scene, mix(1.06, 1, done(t, 0.5, 1)), mix(60, 0, done(t, 0.5, 1)), 14) + edges(0.5);
}

/** When the light is back, there is one less. */
function compartment(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Full dark between 0.36 and 0.62, with two flickers before it and one after, each lasting 0.024
  // of t at a strength of 0.7.
  const out = t > 0.36 && t < 0.62 ? 1 : [0.28, 0.32, 0.66].some(at => Math.abs(t - at) < 0.012) ? 0.7 : 0;
  // Starts at exactly the t at which the dark ends. Any earlier or later and the change in the
  // third seat would be seen happening.
  const back = t >= 0.62;
  const shock = back ? done(t, 0.64, 0.72) : 0;
  const far = time * 2600;
  // A word for an empty seat beats a word for murder, so "the dead man is gone" leaves a seat with
  // things on it and no body.
  const isDead = /\b(?:dead|murder\w*|body|knife)\b/.test(told) && !/\b(?:empty|gone|missing)\b/.test(told);
  // Paired by index with the places in at. Number 2 is the one who is lost, and the garment left
  // behind repeats that coat's colour by hand, so change both together.
  const guests: readonly One[] = [
    { skin: '#E4B494', hair: '#C8C8D2', coat: '#6A4A7E', isLong: false, isMan: false, hasBun: true },
    { skin: '#D8A484', hair: '#2A2030', coat: '#3A4A6E', isLong: false, isMan: true },
    { skin: '#E8BC9A', hair: '#8A3A26', coat: '#2E7A6A', isLong: true, isMan: false },
    { skin: '#B87E5A', hair: '#221C2C', coat: '#8A5A36', isLong: false, isMan: true },
  ];
  const at = [-560, -200, 200, 560];
  // When the light is back the third seat holds a slumped figure with a knife, or just what was
  // left there. The rest open their eyes and mouths and tilt by 8, the first two one way and the
  // last the other.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#6A3A2A') +
    times(13, i => rect(-1290 + i * 210, -1300, 8, 2600, '#4E2A20')) +
    rect(-250, -340, 500, 330, '#8A5A3A', 10) +
    rect(-226, -316, 452, 282, '#0E1430', 6) +
    (/\bsnow/.test(told)
      ? many(40, 4, ({ next, between }) =>
          disc(220 - 440 * ((next() + time * 4) % 1), between(-306, -44), 5, '#FFFFFF'),
        )
      : times(5, i => {
          // Lights wrap within the window's width of 452, and adding 452 before the second modulo
          // keeps a negative remainder from leaving the window. For i = 1 at time 0.1 it is 110 -
          // 260 = -150, then 302, so x is 76.
          const x = -226 + ((((i * 110 - far) % 452) + 452) % 452);
          return disc(x, -100 - (i % 3) * 60, 11, '#FFC870');
        })) +
    rect(-226, -100, 452, 66, '#1A2244', 0, { opacity: 0.7 }) +
    [-1, 1]
      .map(side =>
        fill(`M${side * 250} -350H${side * 160}Q${side * 190} -180 ${side * 236} -20H${side * 250}Z`, '#A83A42'),
      )
      .join('') +
    [-560, 560]
      .map(x => rect(x - 150, -400, 300, 22, '#C89A58', 6) + rect(x - 90, -464, 180, 66, '#8A5432', 8))
      .join('') +
    [-380, 380]
      .map(
        x =>
          rect(x - 340, -90, 680, 900, '#8E2E3A', 50) +
          times(4, i => line(`M${x - 220 + i * 150} -60V330`, '#6E2430', 8)),
      )
      .join('') +
    guests
      .map((one, i) =>
        i === 2 && back
          ? isDead
            ? place(facing(one, { shut: 1, nod: 34 }), { x: at[i]! + 30, y: 90, scale: 0.8 }) +
              place(
                rect(-9, -30, 18, 90, '#E0E6EE', 3) +
                  rect(-30, -44, 60, 15, '#C89A48', 4) +
                  rect(-12, -100, 24, 60, '#4A2E24', 6),
                { x: at[i]!, y: 300 },
              )
            : place(fill('M-60 0Q-70 -44 0 -50Q70 -44 60 0Z', '#2E7A6A') + disc(40, -20, 20, '#D8404A'), {
                x: at[i]!,
                y: 300,
              })
          : place(
              facing(one, {
                shut: shock ? 0 : 0.3,
                nod: shock * (i < 2 ? 8 : -8) + 2 * sway(time, 1, i / 4),
                brow: shock ? -1 : 0,
                gape: 0.7 * shock,
              }),
              { x: at[i]!, y: 24, scale: 0.8 },
            ),
      )
      .join('') +
    rect(-1300, 330, 2600, 900, '#4A2A22') +
    shine(0, -430, 760, '#FFE0A0', 0.6) +
    disc(0, -440, 60, '#FFF4D0', 17);
  // The eyes are added after the dark, which would otherwise cover them, and out === 1 keeps them
  // away from the flickers. There are three pairs, from t 0.44 on; the place at 200 has none, and
  // the pupils are moved 4 towards it.
  return (
    place(seen(scene, mix(1, 1.12, t), 0, 0), { x: 3 * sway(time, 9), y: 2 * sway(time, 7) }) +
    dark(0.96 * out, '#02020A') +
    // A scream has no colour; but one sees who looks.
    (out === 1
      ? [-560, -200, 560]
          .map((x, i) =>
            t > 0.44
              ? disc(x - 27, 22, 9, '#FFFFFF', 12) +
                disc(x + 27, 22, 9, '#FFFFFF', 12) +
                disc(x - 27 + (i < 2 ? 4 : -4), 22, 4, '#05060F') +
                disc(x + 27 + (i < 2 ? 4 : -4), 22, 4, '#05060F')
              : '',
          )
          .join('')
      : '') +
    edges(0.6)
  );
}

/** The doors part, and there is a platform, a clock and the rain. */
function doorout(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stands at 0.5, with the doors open and the way out begun; rain and clock still follow
  // time.
  const t = stage.isLoop ? 0.5 : time;
  const open = done(t, 0.1, 0.36);
  // Begins at 0.36, where open ends, so the view does not move through closed doors. It runs to
  // 1.1 and is still going in the last picture.
  const out = done(t, 0.36, 1.1);
  // Rain is the rule here. Snow, sun or spring in the text turns it off, and the splashes with it.
  const isWet = !/\b(?:snow\w*|sun\w*|spring)\b/.test(told);
  const isSnowing = /\bsnow/.test(told);
  const hasBox = /\bbox\b|\bsuitcase|\bparcel|\bpackage/.test(told);
  // The tree heights come from i * 71 % 120, uneven yet the same in each picture. The long hand
  // moves 12 degrees per unit of time, two minutes on the dial.
  const station =
    sky(['#24345E', '#4E628A', '#8A98A8'], -450, 200) +
    times(9, i =>
      fill(
        `M${-900 + i * 220} 170l110 ${-260 - ((i * 71) % 120)}l110 ${260 + ((i * 71) % 120)}Z`,
        i % 2 ? '#24424A' : '#2C4C54',
      ),
    ) +
    rect(-420, -190, 840, 380, '#8A5A42') +
    times(11, i => line(`M${-410 + i * 82} -190V190`, '#6E4634', 6)) +
    rect(-340, -60, 170, 190, '#FFD98E', 4) +
    line('M-255 -60V130M-340 30H-170', '#5A3828', 11) +
    rect(180, -70, 140, 260, '#5A3828', 4) +
    rect(196, -54, 108, 110, '#FFD98E', 4) +
    fill('M-520 -180L-430 -300H430L520 -180Z', '#3E3240') +
    rect(-526, -186, 1052, 20, '#5E4A56') +
    disc(0, -90, 84, '#3E3240') +
    disc(0, -90, 72, '#FFFFFF') +
    times(12, i => place(line('M0 -62V-50', '#2A2430', i % 3 ? 4 : 8), { y: -90, turn: i * 30 })) +
    place(line('M0 0V-34', '#2A2430', 10), { y: -90, turn: 200 }) +
    place(line('M0 8V-52', '#2A2430', 6), { y: -90, turn: 60 + 12 * time }) +
    shine(-255, 30, 360, '#FFD080', 0.5) +
    rect(-1300, 186, 2600, 900, '#6E7486') +
    rect(-1300, 186, 2600, 12, '#A8AEBE') +
    rect(-130, 130, 260, 17, '#A86E48', 4) +
    rect(-130, 92, 260, 15, '#A86E48', 4) +
    line('M-110 147V196M110 147V196', '#4A3028', 13) +
    (hasBox
      ? place(
          rect(-34, -44, 68, 44, '#C8924E', 3) +
            rect(-6, -44, 12, 44, '#F0E0B0') +
            line('M-20 -44Q0 -66 20 -44', '#D8404A', 6) +
            shine(0, -20, 130, '#FFE6A0', 0.6),
          { x: 30, y: 130 },
        )
      : '') +
    splashes(time, isWet ? 24 : 0, 210, 420) +
    (isSnowing
      ? many(110, 3, ({ between, next }, i) =>
          disc(between(-800, 800), -450 + 900 * ((next() + time * (i % 2 ? 1 : 2)) % 1), between(3, 8), '#FFFFFF'),
        )
      : isWet
        ? falling(150, 4, time, { long: 60 })
        : '');
  // Closed, the leaves meet at 0. Open, they have slid 336 aside, exactly half the doorway, which
  // clears it.
  const leaf = (side: number) =>
    place(
      rect(0, -700, 340, 1500, '#7A8694') +
        rect(0, -700, 16, 1500, '#2A3038') +
        rect(70, -330, 210, 420, '#9AB4C8', 20) +
        fill('M90 -320H170L90 -60Z', '#FFFFFF', { opacity: 0.35 }),
      { x: side * 336 * open, flip: side < 0 },
    );
  // The leaves are drawn before the wall, so they vanish behind it as they slide. The doorway is
  // the inner rectangle cut out of the wall's path.
  const frame =
    leaf(1) +
    leaf(-1) +
    fill('M-1400 -1400H1400V1400H-1400ZM-336 -400V400H336V-400Z', '#C8B48A', { fillRule: 'evenodd' }) +
    line('M-336 -400V400M336 -400V400M-336 -400H336', '#5A4A3A', 22) +
    fill('M-1400 400H1400V1400H-1400Z', '#6A5A4E') +
    [-1, 1]
      .map(side =>
        place(
          line('M430 -700V330', '#E0B860', 24) +
            rect(520, -60, 420, 700, '#8E2E3A', 40) +
            times(
              3,
              i =>
                line(`M${600 + i * 130} -400V-290`, '#5A4A3A', 7) +
                disc(600 + i * 130, -262, 30, 'none', 30, { stroke: '#E8E0CC', strokeWidth: 11 }),
            ) +
            rect(520, -420, 700, 18, '#5A4A3A'),
          { flip: side < 0 },
        ),
      )
      .join('');
  // Stepping out is a matter of unequal growth: the station goes from 0.86 to 1.34 but the frame
  // from 1 to 2.9, which drives the sides of the doorway from 336 out to 974. With a box on the
  // bench the view also shifts by up to 60.
  return (
    seen(station, mix(0.86, 1.34, out), 0, mix(0, hasBox ? 60 : 0, out)) +
    (out < 1 ? place(frame, { scale: mix(1, 2.9, out) }) : '') +
    edges(0.5)
  );
}

/**
 * Put into the word lists of the entries below, so a word added here counts for several scenes at
 * once. doorout takes LOOK without WHO, in keeping with its unless, which names people.
 */
const WHO = `${ANYBODY} detective inspector spy stranger soldier master signalman conductor passenger driver`;
const LOOK = `${WORN} night evening dark old slow rain snow wet`;

/**
 * Tells and unless are patterns, shows is a plain list of words parted by spaces. The drawing
 * functions test the text again for their own details, so a new word here changes no picture until
 * the function looks for it.
 */
export const departures = {
  intothedistance: {
    tells: [
      /\b(?:walk(?:s|ing)?|leav(?:es?|ing)|goes|strid\w*)\b/,
      /\b(?:away|off|towards?|into the|without (?:looking|turning)|out into|disappear\w*|swallow\w*|until)\b/,
      /\b(?:fog|mist|snow|sunset|alley|house|forest|woods|light|rain|desert|horizon|night|dark\w*|beach|street|road|distance|tunnel|cottage|cabin|sunrise|blizzard|manor|mansion)\b/,
      /\b(?:man|woman|girl|boy|he|she|guy|detective|stranger|soldier|somebody|someone|figure|i|hero|heroine|lady|cowboy|ranger|gunslinger)\b/,
    ],
    unless:
      /\b(?:explo\w*|burn\w*|fire|two|they|couple|together|hand in hand|holding hands|cat|horse|robot|wolf|umbrella|kiss\w*|dragon|astronaut|mars|moon surface|bar|door|gun|from behind her|follow\w*|bonfire|lake|sea|water|bride|down the (?:stairs|street|corridor|hallway)|stairs|corridor|hallway|towards? (?:the )?(?:camera|us|me|him|her|a woman|a man)|gets? out|zombies?|train|station|car|school|city|past|market|dagger|sword|throne|portal|cave|dungeon|graveyard|church|altar|ring|king|queen|knight|wizard|witch|flashlight|monster|temple|bridge)\b/,
    shows: `${WHO} ${LOOK} cowboy ranger gunslinger lone walk leave go stride away off toward towards into out without look back turn disappear swallow until fog mist sunset alley house forest wood light desert horizon darkness beach street road distance tunnel cottage cabin sunrise blizzard manor mansion suitcase bag luggage window lit one dog alone footprint step lonely trenchcoat trench collar end key foggy figure small smaller`,
    draw: walksAway,
  },
  whistle: {
    tells: [
      /\b(?:station ?master|signalman|conductor|railway ?man|guard|station man)\b/,
      /\b(?:whistle\w*|watch|lantern|flag|signals?)\b/,
      /\b(?:train|express|station|platform|locomotive)\b/,
    ],
    unless: /\b(?:umbrella|dead|ticket|bows?|robber\w*|runs?|dog|cat|body|sheet|murder\w*)\b/,
    shows: `${WHO} ${LOOK} stationmaster whistle blow pocket watch check look lantern lamp flag wave signal train express station platform locomotive pull out leave depart go thunder past pass steam smoke cover morning uniform then`,
    draw: whistle,
  },
  compartment: {
    tells: [
      /\b(?:train|compartment|carriage|express|dining car)\b/,
      /\b(?:lights?|lamps?|dark\w*)\b/,
      /\b(?:scream\w*|empty|gone|missing|one (?:less|seat)|murder\w*|dead|knife|back on)\b/,
    ],
    unless: /\b(?:tunnel entrance|robot|zombies?|piano|roof|outside|metro|rais\w*|hands|sheet|subway|platform|ghost)\b/,
    shows: `${WHO} ${LOOK} train compartment carriage express dining car light lamp darkness go out off come back on scream empty seat one go miss less murder murdered dead knife body somebody sit then again suddenly tunnel through orient snowstorm`,
    draw: compartment,
  },
  doorout: {
    tells: [
      /\b(?:train|tram)\b/,
      /\bdoors?\b/,
      /\b(?:outside|i see|i get|we see|camera goes|camera moves|step out|out of the train|i step)\b/,
      /\bstation\b/,
    ],
    unless: /\b(?:man|woman|girl|boy|he|she|nobody|ghost|monster|zombies?|two|dog|cat|kiss\w*)\b/,
    shows: `${LOOK} train tram door open outside see get off out step camera go move slowly station wooden white clock bench small box suitcase parcel package platform heavy i lie on wait there lamp quiet country japanese anime`,
    draw: doorout,
  },
} satisfies Record<string, Tableau>;
