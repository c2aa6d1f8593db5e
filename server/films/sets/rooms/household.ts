/*
 * Draws the contents of homes, from a wardrobe and a stove to toys and a heap of gold, as Makers
 * that turn the mood into SVG strings. Most give a still drawing; some add shine, or an alive that
 * works out movement from the seconds. oven alone is put together from other makers: aged is given
 * a stove and, as the older form, a fireplace with a kettle set before it. What stands has its
 * foot near y = 0 and grows into negative y.
 */
import { tones } from './goods';
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { fireplace, haze, rings } from './light';
import { aged, type Maker, put, together } from './lit';

/** What is in people's homes besides seats and shelves. It stands on 0, 0 unless it hangs. */

export const wardrobe: Maker = m => ({
  drawing:
    rect(-130, -520, 260, 520, m.wood, 6) +
    rect(-146, -540, 292, 30, mixed(m.wood, '#FFFFFF', 0.12), 4) +
    rect(-130, -510, 260, 8, shade(m.wood, 0.4)) +
    [-118, 6]
      .map(
        x =>
          rect(x, -490, 112, 440, shade(m.wood, x < 0 ? 0.08 : 0.2), 4) +
          rect(x + 16, -470, 80, 400, x < 0 ? m.wood : shade(m.wood, 0.12), 4),
      )
      .join('') +
    disc(-18, -260, 7, '#E0B45A') +
    disc(18, -260, 7, '#E0B45A') +
    rect(-130, -24, 260, 24, shade(m.wood, 0.34)),
});

/** A stove with a pot on it, as high as the counter beside it, and a hood above; once it was an open fire. */
export const oven = aged(
  m => stove(m),
  m => together(put(fireplace('stone')(m), 0, 0, 0.9), put(kettle(m), 0, -110)),
);

/**
 * The belly reaches 48 below its own 0, 0, so oven has to lift it to leave room for the fire
 * beneath.
 */
const kettle: Maker = () => ({
  drawing:
    line('M0 -90V-30M-40 -20Q0 -74 40 -20', '#1E1A2C', 7) +
    fill('M-50 -24H50Q54 44 0 48Q-54 44 -50 -24Z', '#2A263C') +
    rect(-56, -30, 112, 13, '#3E3856', 6),
});

/**
 * oven comes earlier in the module and names this before it is set. That works because it wraps
 * the call as m => stove(m); handing over stove itself would throw a ReferenceError on loading.
 * The hood's lower edge at -560 and the pot's knob at -308 leave the space in which the steam
 * rises.
 */
const stove: Maker = m => ({
  drawing:
    rect(-110, -214, 220, 214, '#E8E6EE', 4) +
    rect(-88, -140, 176, 108, '#2E3048', 8) +
    rect(-88, -158, 176, 8, '#9A9CB2', 4) +
    times(4, i => disc(-72 + i * 48, -186, 9, shade(m.trim, 0.2))) +
    rect(-116, -224, 232, 14, '#3E4058', 4) +
    rect(-60, -290, 110, 62, m.accent, 8) +
    rect(-68, -296, 126, 12, mixed(m.accent, '#FFFFFF', 0.2), 5) +
    rect(-14, -308, 18, 12, shade(m.accent, 0.3), 4) +
    fill('M-60 -1800H60V-640L130 -560H-130L-60 -640Z', mixed(m.trim, '#FFFFFF', 0.25)) +
    fill('M20 -1800H60V-640L130 -560H60L20 -640Z', m.trim),
  alive: seconds =>
    many(5, 3, ({ between }) => {
      // part runs from 0 to 1 in about 4 seconds and then starts again. Halfway a puff is at -405
      // with a radius of 24 and an opacity of 0.26. The sine of part * π is 0 at both ends, so the
      // jump back to the pot is not seen. The highest puff ends at -536, below the hood.
      const part = (seconds * 0.24 + between(0, 1)) % 1;
      return disc(between(-30, 30) + 16 * Math.sin(part * 6), -310 - part * 190, 12 + part * 24, '#FFFFFF', undefined, {
        opacity: 0.26 * Math.sin(part * Math.PI),
      });
    }),
});

/** Its upper edge is at 0, 0. */
export const basin: Maker = m => ({
  drawing:
    line('M0 -8V-84Q0 -112 30 -112Q52 -112 52 -90', '#A8B0C4', 13) +
    fill('M-96 -8H96L70 62H-70Z', m.pale) +
    fill('M30 -8H96L70 62H40Z', shade(m.pale, 0.14)) +
    rect(-104, -14, 208, 14, mixed(m.pale, '#FFFFFF', 0.5), 5),
});

/**
 * The feet come first, so the tub covers their upper parts. The foam comes after the rim and hides
 * much of it: 13 discs, 36 apart, from -220 to 212.
 */
export const bathtub: Maker = m => ({
  drawing:
    disc(-190, -10, 18, '#C89A4E') +
    disc(190, -10, 18, '#C89A4E') +
    fill('M-270 -190H270Q262 -20 170 -14H-170Q-262 -20 -270 -190Z', m.pale) +
    fill('M120 -190H270Q262 -20 170 -14H60Q130 -60 120 -190Z', shade(m.pale, 0.13)) +
    rect(-286, -206, 572, 24, mixed(m.pale, '#FFFFFF', 0.5), 12) +
    many(13, 5, ({ between }, i) =>
      disc(-220 + i * 36, -212, between(20, 38), '#FFFFFF', undefined, { opacity: 0.92 }),
    ) +
    line('M250 -200V-300Q250 -330 220 -330', '#A8B0C4', 13),
});

/** Coats on hooks: these are at 0, 0. */
export const coats: Maker = m => ({
  drawing:
    rect(-140, -14, 280, 26, m.wood, 4) +
    [
      [-94, 230, m.accent],
      [-6, 190, mixed(m.wood, m.pale, 0.4)],
      [84, 250, shade(m.trim, 0.3)],
    ]
      .map(
        ([x, h, tone]) =>
          `<g transform="translate(${x} 0)">${fill(`M-8 0L-34 32L-40 ${h}H40L34 32L8 0Z`, String(tone)) + fill(`M8 0L34 32L40 ${h}H14Z`, shade(String(tone), 0.2)) + disc(0, 0, 7, '#E0B45A')}</g>`,
      )
      .join(''),
});

export const globe: Maker = m => ({
  drawing:
    line('M0 -10V-90M-44 0Q0 -24 44 0', m.wood, 12) +
    disc(0, -160, 66, '#4E9AB4') +
    fill(
      'M-50 -196Q-20 -230 10 -214Q16 -180 -14 -170Q-30 -140 -54 -150ZM14 -150Q50 -166 58 -140Q40 -104 16 -112Z',
      '#D8B46A',
    ) +
    line('M-20 -240A82 82 0 1 1 10 -80', '#D09A4A', 9),
});

/** Stars and a moon on threads; it hangs from 0, 0 and turns. */
export const mobile: Maker = m => ({
  drawing: line('M0 -1000V20M-110 20H110', m.wood, 5),
  // A round takes 2π / 0.5, about 12.6 seconds.
  alive: seconds =>
    [-110, -50, 14, 76, 110]
      .map((x, i) => {
        // The cosine is the turning seen from the front. The star with x = 14 and i = 2 starts at
        // 14 * cos(0.8), about 10. No thread goes further out than its x, so all stay on the bar
        // between -110 and 110.
        const at = x * Math.cos(seconds * 0.5 + i * 0.4);
        // Threads come in three lengths, ending at 70, 104 and 138.
        const y = 70 + (i % 3) * 34;
        return (
          line(`M${at.toFixed(1)} 20V${y}`, '#FFFFFF', 2, { opacity: 0.5 }) +
          (i % 2
            ? disc(at, y + 14, 15, '#FFF0C0')
            : fill(`M${at} ${y}l7 14l16 2l-12 11l4 16l-15 -8l-15 8l4 -16l-12 -11l16 -2Z`, m.accent))
        );
      })
      .join(''),
});

/** Cloth over sticks, with a lamp in it. */
export const tent: Maker = m => ({
  drawing:
    line('M-30 -470L0 -400L34 -470', m.wood, 10) +
    fill('M0 -420L-200 0H200Z', m.pale) +
    fill('M0 -420L200 0H120Z', shade(m.pale, 0.12)) +
    fill('M0 -360L-74 0H74Z', '#FFC864') +
    fill('M0 -360L-74 0H-112ZM0 -360L74 0H112Z', m.accent) +
    line('M-150 -160Q0 -70 150 -160', m.wood, 3) +
    times(7, i =>
      fill(
        `M${-126 + i * 42} ${-142 + 32 * Math.sin(((i + 0.5) / 7) * 3.14)}l26 0l-13 26Z`,
        i % 2 ? m.accent : '#6EB4B0',
      ),
    ),
  light:
    rings(0, -120, 520, '#FFD28A', m.hour === 'day' ? 0.2 : 0.95) +
    fill('M0 -420L-200 0H200Z', '#FFFFFF', { opacity: 0.6 }),
  glow: haze(0, -110, 240, '#FFC05A', 0.4),
});

/**
 * The upper block ends at -44 and the two below begin at -46; the overlap of 2 keeps a crack from
 * showing between them.
 */
export const toys: Maker = m => ({
  drawing:
    rect(-90, -46, 46, 46, m.accent, 4) +
    rect(-40, -46, 46, 46, '#6EB4B0', 4) +
    rect(-66, -90, 46, 46, '#E86A6A', 4) +
    disc(50, -30, 30, '#E86A6A') +
    fill('M50 -60A30 30 0 0 1 50 0Q66 -30 50 -60Z', m.pale),
});

/**
 * Box and lid meet at -110. The straps and the lock are drawn after both, so they run across the
 * joint.
 */
export const trunk: Maker = m => ({
  drawing:
    rect(-130, -110, 260, 110, m.wood, 6) +
    fill('M-130 -110Q-130 -170 -90 -172H90Q130 -170 130 -110Z', mixed(m.wood, '#FFFFFF', 0.1)) +
    [-84, 66].map(x => rect(x, -172, 18, 172, '#C8944A')).join('') +
    rect(-16, -124, 32, 38, '#E0B45A', 4),
});

/** Where things of all kinds are kept: they are as colourful as the room. */
export const basket: Maker = m => ({
  drawing:
    fill('M-70 -90H70L54 0H-54Z', mixed(m.wood, m.pale, 0.4)) +
    tones(m)
      .slice(0, 4)
      .map((tone, i) => disc(-46 + i * 30, -96, 24, tone))
      .join(''),
});

/** Gold, as high as a child. */
export const hoard: Maker = m => ({
  drawing:
    fill('M-420 10Q-300 -110 -160 -130Q-40 -250 90 -170Q230 -130 300 -70L430 10Z', '#D8962E') +
    fill('M-330 10Q-200 -90 -60 -140Q60 -200 130 -130Q260 -90 300 10Z', '#F0B83E') +
    many(60, 8, ({ between }) => {
      // Coins lie lower towards the sides, as the heap does: up to 150 high in the middle, 75 at x
      // = 200 and 15 at 360. Dividing by 400 rather than 360 keeps that limit above 0 at the edge.
      const x = between(-360, 360);
      return disc(x, -between(0, 150 * (1 - Math.abs(x) / 400)), 13, '#FFD868', 7);
    }) +
    fill('M-60 -190V-236L-34 -210L-10 -250L14 -210L40 -236V-190Z', '#FFE08A') +
    disc(-10, -214, 7, m.accent) +
    disc(180, -120, 15, '#E0404E') +
    disc(-190, -110, 15, '#3EB0D0'),
  glow: haze(0, -110, 420, '#FFC84A', 0.35),
});

/** Keys in their boxes behind the desk of a hotel; the middle is at 0, 0. */
export const keys: Maker = m => ({
  drawing:
    rect(-220, -110, 440, 230, m.wood, 6) +
    times(24, i => {
      // Three rows of eight: box 10 is the third in the second row, at -102, -26. Each is 46 wide
      // in steps of 52, so 6 of wood shows between them.
      const [x, y] = [-206 + (i % 8) * 52, -98 + Math.floor(i / 8) * 72];
      // Boxes 2, 7, 12, 17 and 22 have no key.
      return (
        rect(x, y, 46, 62, shade(m.wood, 0.34), 3) +
        (i % 5 === 2 ? '' : disc(x + 23, y + 16, 7, '#E8BE5E') + rect(x + 21, y + 20, 5, 24, '#E8BE5E'))
      );
    }),
});
