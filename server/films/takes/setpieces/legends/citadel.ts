/*
 * Paints a castle that fills the picture, with weather, birds or fireworks chosen by words in the
 * beat. Those words become flags, the flags pick colours and layers, and each layer is a string
 * that stays empty when it is not wanted. Movement comes from the elapsed seconds alone, so the
 * same moment gives the same picture and no state has to be carried along. The layers are joined
 * from the sky forwards, while rockets and shine are handed over separately from the drawing.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';

/** A castle that is all of the picture, and what the sky does to it. */

interface Stone {
  wall: string;
  /**
   * Serves for the shaded right side and also for windows where no light burns.
   */
  dark: string;
  roof: string;
  lit: string;
}
/**
 * Built on its foot at y = 0, with 60 more below to sink into the ground. A width of 100 and a
 * height of 470 put the tip of the roof at -640 and the top of the pole at -684. The number nth
 * sets the flags waving out of step and moves the dark window, one in three, to another floor.
 */
const tower = (x: number, wide: number, high: number, { wall, dark, roof, lit }: Stone, nth: number, now: number) =>
  rect(x - wide / 2, -high, wide, high + 60, wall) +
  rect(x + wide * 0.12, -high, wide * 0.38, high + 60, dark) +
  times(4, i => rect(x - wide * 0.6 + i * wide * 0.33, -high - 24, wide * 0.2, 30, wall)) +
  rect(x - wide * 0.6, -high, wide * 1.2, 20, dark) +
  fill(`M${x - wide * 0.66} ${-high - 16}L${x} ${-high - wide * 1.7}L${x + wide * 0.66} ${-high - 16}Z`, roof) +
  fill(`M${x} ${-high - wide * 1.7}L${x + wide * 0.66} ${-high - 16}H${x + wide * 0.14}Z`, dark, { opacity: 0.5 }) +
  line(`M${x} ${-high - wide * 1.7}v-44`, dark, 6) +
  fill(
    `M${x} ${-high - wide * 1.7 - 44}q30 ${-10 + 8 * Math.sin(now * 6 + nth)} 62 ${6 * Math.sin(now * 7 + nth)}q-30 12 -62 30Z`,
    '#D8404A',
  ) +
  times(Math.floor(high / 150), i =>
    fill(`M${x - 14} ${-high + 96 + i * 130}v-38q14 -22 28 0v38Z`, (i + nth) % 3 ? lit : dark),
  );

function castle(stone: Stone, now: number) {
  // The three inner towers come before the wall, which hides their feet; the two outer ones come
  // after it and cover its ends.
  const { wall, dark } = stone;
  return (
    tower(-210, 92, 420, stone, 1, now) +
    tower(190, 100, 470, stone, 2, now) +
    tower(-10, 130, 640, stone, 3, now) +
    rect(-290, -240, 580, 300, wall) +
    times(11, i => rect(-290 + i * 54, -272, 30, 36, wall)) +
    rect(60, -240, 230, 300, dark, 0, { opacity: 0.35 }) +
    tower(-300, 96, 300, stone, 4, now) +
    tower(300, 96, 330, stone, 5, now) +
    fill('M-54 60V-70Q0 -150 54 -70V60Z', '#2A1E2E') +
    fill('M-40 60V-62Q0 -126 40 -62V60Z', '#6A4630') +
    times(3, i => line(`M${-26 + i * 26} 60V-80`, '#43291E', 5)) +
    times(4, i => fill(`M${-220 + i * 130 + (i > 1 ? 40 : 0)} -120v-40q13 -22 26 0v40Z`, stone.lit))
  );
}

const bird = (beat: number, tone: string) => {
  // The tips move by the full stroke and the middle of the wings by 0.4 of it, which bends them as
  // they beat.
  const up = 18 * Math.sin(beat);
  return line(`M-34 ${-up}Q-16 ${-14 - up * 0.4} 0 0Q16 ${-14 - up * 0.4} 34 ${-up}`, tone, 8);
};

/** Storm, fog, fireworks or morning: nobody has to be there. */
export function citadel(scene: Scene): Shown {
  const { time, seconds, beat, isNight, from, where } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const isStorm = /\b(?:storm\w*|thunder\w*|lightning)\b/i.test(told);
  const isFoggy = /\b(?:fog\w*|mist\w*)\b/i.test(told);
  const isParty = /\bfireworks?\b/i.test(told);
  // A storm wins over this, so a castle in storm clouds still stands on its cliff.
  const inClouds = /\b(?:in|on|above|over|among) (?:the |a )?clouds?\b/i.test(told) && !isStorm;
  const isDark = isNight || isParty || isStorm || where?.hour === 'night';
  const hasBirds = /\b(?:birds?|ravens?|crows?|bats?|doves?|swans?)\b/i.test(told);
  // Four short flashes, each fading over 0.022 to either side: at 0.251 the first is at half
  // strength. The closest two are 0.06 apart, so they do not add up.
  const flash = isStorm
    ? [0.24, 0.3, 0.62, 0.9].reduce((sum, at) => sum + Math.max(0, 1 - Math.abs(time - at) / 0.022), 0)
    : 0;
  // The first that fits decides, and fog comes before night here. For the stone it is the other
  // way round: a foggy night has a pale sky but dark walls with yellow windows.
  const skies = isStorm
    ? ['#0E1630', '#26345A', '#56648A']
    : isFoggy
      ? ['#8A94A8', '#B4BCCA', '#DCE0E6']
      : isDark
        ? ['#0C1240', '#2A2A78', '#6A4A9A']
        : inClouds
          ? ['#5AA8E8', '#A8D4F4', '#FFE4D0']
          : ['#3E8ED8', '#9AD0F0', '#FFF0D0'];
  const stone: Stone =
    isStorm || isDark
      ? { wall: '#6A6C96', dark: '#44466E', roof: '#39345E', lit: '#FFD46A' }
      : isFoggy
        ? { wall: '#8A8EA2', dark: '#6C7088', roof: '#5A5E78', lit: '#E8E0C0' }
        : { wall: '#D8CCDA', dark: '#A898B8', roof: '#6A5AB0', lit: '#5A5478' };
  // The tighter of width and height decides: 860 wide and 690 high allow 2 and 1, so it starts at
  // 1 and grows to 1.05 by the end.
  const size = Math.min(wide / 430, high / (isTall ? 640 : 690)) * (1 + 0.05 * time);
  const low = high * (inClouds ? 0.2 : isTall ? 0.4 : 0.52);
  const cliff = isDark || isStorm ? ['#2E3252', '#1E2140'] : ['#7E8A8E', '#5A666E'];
  // What the castle stands on: two rows of clouds, or a cliff with a darker right side. The cliff
  // runs down to 2000 so that its lower edge stays out of sight.
  const base = inClouds
    ? times(9, i => puff(-wide * 1.05 + i * wide * 0.27, low + 70 + (i % 2) * 40, 120 + (i % 3) * 24, '#FFFFFF', 1)) +
      times(7, i => puff(-wide * 0.9 + i * wide * 0.3, low + 150 + (i % 2) * 30, 120, '#E8ECF8', 1))
    : fill(
        `M${-wide * 0.86} ${low}L${wide * 0.84} ${low}L${wide * 0.92} ${low + 60}L${wide * 0.74} ${low + 190}L${wide * 0.86} ${low + 330}L${wide * 0.7} 2000H${-wide * 0.72}L${-wide * 0.88} ${low + 300}L${-wide * 0.74} ${low + 170}L${-wide * 0.94} ${low + 50}Z`,
        cliff[0]!,
      ) +
      fill(
        `M${wide * 0.2} ${low}L${wide * 0.84} ${low}L${wide * 0.92} ${low + 60}L${wide * 0.74} ${low + 190}L${wide * 0.86} ${low + 330}L${wide * 0.7} 2000H${wide * 0.1}L${wide * 0.3} ${low + 240}Z`,
        cliff[1]!,
      ) +
      times(7, i =>
        line(
          `M${-wide * 0.7 + i * wide * 0.22} ${low + 40 + (i % 3) * 50}l${26 - (i % 2) * 60} ${90 + (i % 3) * 30}`,
          cliff[1]!,
          9,
        ),
      );
  // Hangs down from its own origin, so the turn swings it from the upper end.
  const ladder = /\bladder\b/i.test(told)
    ? place(
        line('M-34 0V1500M34 0V1500', '#A87A4A', 10) + times(26, i => line(`M-34 ${30 + i * 56}H34`, '#C89A64', 11)),
        { x: wide * 0.02, y: low + 20, turn: 2.4 * Math.sin(now * 1.3) },
      )
    : '';
  const clouds = (count: number, tone: string, speed: number, top: number, r: number) =>
    times(count, i => {
      // The remainder is taken twice because it keeps the minus sign: -100 becomes 2700 and so
      // 1300, and a cloud that leaves at the left returns at the right.
      const x = ((((i * 620 - now * speed) % 2800) + 2800) % 2800) - 1400;
      return puff(x, top + (i % 3) * high * 0.16, r + (i % 2) * 40, tone, 1);
    });
  const bolts =
    flash > 0.05
      ? [
          [-wide * 0.46, 0],
          [wide * 0.52, 3],
        ]
          .map(([x, seed]) => {
            // Nine points from the top edge down to 0.3 of high above the ground. The first keeps
            // its x and the others swing up to 60 aside; the seed gives the two bolts different
            // bends.
            const path = times(
              9,
              i =>
                `${i ? 'L' : 'M'}${x! + (i ? 60 * Math.sin(i * 4.1 + seed!) : 0)} ${-high + (i * (low + high * 0.7)) / 8}`,
            );
            // The same path twice: a narrow white core and a wide, fainter band over it.
            return line(path, '#FFFFFF', 13, { opacity: flash }) + line(path, '#B8D0FF', 30, { opacity: flash * 0.4 });
          })
          .join('')
      : '';
  const rain = isStorm
    ? many(70, 8, ({ between }) => {
        // One fall through the whole height takes between 0.5 and 0.71 seconds. The drops drift
        // left as they fall, the way their streaks lean.
        const own = (now * between(1.4, 2) + between(0, 1)) % 1;
        return line(`M${between(-wide, wide) - 90 * own} ${-high + 2 * high * own}l-16 58`, '#B8C8E8', 4, {
          opacity: 0.5,
        });
      })
    : '';
  const rockets = isParty
    ? times(6, i => {
        // One round takes about 2.4 seconds, and each rocket starts 0.37 of a round after the
        // last. Up to 0.3 it climbs, then it bursts: at 0.65 the burst is half over.
        const own = (now * 0.42 + i * 0.37) % 1;
        const [x, y] = [wide * 0.8 * Math.sin(i * 2.4), -high * (0.42 + 0.36 * ((i * 0.61) % 1))];
        const tone = ['#FFD84A', '#FF7AA8', '#7AD0FF', '#9AF07A', '#FF9A4A', '#D09AFF'][i]!;
        return own < 0.3
          ? line(`M${x} ${mix(low, y, own / 0.3)}v60`, tone, 7)
          : many(34, i, ({ between }, n) => {
              const a = (n / 34) * 6.283;
              const part = (own - 0.3) / 0.7;
              // The root makes the sparks shoot out fast and slow down, while the square below
              // lets them sag more and more.
              const r = 330 * part ** 0.5 * between(0.6, 1);
              return disc(
                x + r * Math.cos(a),
                y + r * Math.sin(a) + 70 * part ** 2,
                9 * (1 - part) + 2,
                n % 3 ? tone : '#FFFFFF',
                undefined,
                { opacity: 1 - part ** 3 },
              );
            });
      })
    : '';
  const flock = hasBirds
    ? times(26, i => {
        // Birds leave in groups, the last 0.16 after the first; until its own start a bird is not
        // drawn.
        const own = Math.min(1, Math.max(0, (time - 0.12 - (i % 9) * 0.02) * 1.5));
        // These angles stay between -2.7 and about -0.49, where the sine is negative, so the whole
        // fan flies upwards.
        const a = -2.7 + (i / 26) * 2.3;
        const r = own ** 0.7 * (230 + (i % 5) * 74);
        return own > 0
          ? place(bird(now * 15 + i, '#221C30'), {
              x: r * Math.cos(a) * 0.9,
              y: low - 660 * size + r * Math.sin(a),
              scale: 0.7 + 0.9 * own,
            })
          : '';
      })
    : '';
  const fog = isFoggy
    ? times(4, row =>
        times(6, i => {
          // Lower rows drift faster, from 26 up to 68 a second, so the banks slide past each
          // other. The wrap at 3000 happens beyond both sides.
          const x = ((((i * 560 + row * 230 + now * (26 + row * 14)) % 3000) + 3000) % 3000) - 1500;
          return disc(x, low - 330 + row * 150, 400, '#E6EAF0', 60, { opacity: 0.34 });
        }),
      )
    : '';
  // In the clouds the ladder goes under the base, so its upper end is lost in them; otherwise it
  // hangs in front of the cliff. A storm has clouds behind the castle and a second, faster bank
  // before it.
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(skies, 0, -high, 0, low + 160)) +
    (isDark && !isStorm
      ? starlight(90, low, { time, top: -high, wide }) + disc(-wide * 0.56, -high * 0.62, 76, '#FFF4D0')
      : '') +
    (flash > 0 ? rect(-1600, -1600, 3200, 3200, '#C8D8FF', 0, { opacity: 0.4 * Math.min(1, flash) }) : '') +
    (isStorm
      ? clouds(7, '#2A3252', 90, -high * 0.86, 190) + bolts
      : isFoggy
        ? ''
        : clouds(5, isDark ? '#4A4690' : '#FFFFFF', 40, -high * 0.7, 80)) +
    place(castle(stone, now), { y: low + 20, scale: size }) +
    flock +
    (inClouds ? ladder + base : base + ladder) +
    fog +
    (isStorm ? clouds(5, '#3A446A', 140, -high * 1.0, 150) : '') +
    rain;
  return whole(
    drawing,
    time,
    0.06,
    rockets +
      shine(0, low - 200, 460, '#FFE0A0', isDark ? 0.14 : 0) +
      (isParty ? shine(0, -high * 0.5, wide, '#FFFFFF', 0.08 * from(0, 0.2)) : ''),
  );
}
