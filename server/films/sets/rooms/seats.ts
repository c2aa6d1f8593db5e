/*
 * Draws furniture from plain shapes, coloured with the wood, accent and pale tones of the room's
 * mood. Shapes are joined from back to front, so the order of the terms decides what covers what.
 * Some pieces are makers and can be used as they are; those with a size or a cloth to choose are
 * functions that must be called first, even without arguments, to get the maker.
 */
import { disc, fill, line, mixed, rect, shade, times } from './kit';
import type { Maker } from './lit';

/** What one sits on, lies on and works at. All of it stands on 0, 0. */

export const armchair: Maker = m => ({
  drawing:
    rect(-92, -24, 16, 24, shade(m.wood, 0.3)) +
    rect(76, -24, 16, 24, shade(m.wood, 0.3)) +
    fill('M-96 -60V-270Q-96 -330 0 -330Q96 -330 96 -270V-60Z', shade(m.accent, 0.18)) +
    fill('M-74 -120V-264Q-74 -306 0 -306Q74 -306 74 -264V-120Z', m.accent) +
    rect(-84, -150, 168, 56, mixed(m.accent, '#FFFFFF', 0.12), 18) +
    rect(-84, -100, 168, 78, shade(m.accent, 0.12), 8) +
    rect(-122, -190, 52, 172, m.accent, 24) +
    rect(70, -190, 52, 172, shade(m.accent, 0.26), 24),
});

/**
 * The arms come last and cover the ends of seat and back. The right arm is shaded and the left is
 * not, as if light came from the left; a flipped sofa has it the other way round.
 */
export const sofa: Maker = m => ({
  drawing:
    rect(-210, -22, 18, 22, shade(m.wood, 0.3)) +
    rect(192, -22, 18, 22, shade(m.wood, 0.3)) +
    rect(-216, -262, 432, 220, shade(m.accent, 0.2), 40) +
    rect(-196, -242, 194, 140, m.accent, 26) +
    rect(2, -242, 194, 140, m.accent, 26) +
    rect(-200, -140, 400, 58, mixed(m.accent, '#FFFFFF', 0.12), 18) +
    rect(-200, -92, 400, 70, shade(m.accent, 0.14), 8) +
    rect(-252, -176, 60, 158, m.accent, 26) +
    rect(192, -176, 60, 158, shade(m.accent, 0.28), 26),
});

/**
 * The left leg runs on upwards as the back, so the chair faces right until it is flipped.
 */
export const chair: Maker = m => ({
  drawing:
    line('M-40 0L-34 -130L-44 -290M40 0L34 -130', m.wood, 13) +
    line('M-4 0V-120', shade(m.wood, 0.3), 11) +
    rect(-48, -144, 98, 18, mixed(m.wood, '#FFFFFF', 0.1), 5) +
    line('M-42 -280L-38 -200', shade(m.wood, 0.2), 20),
});

/**
 * The legs end at -190, inside the seat, which is drawn over them and hides their tops.
 */
export const stool: Maker = m => ({
  drawing:
    line('M-26 0L-16 -190M26 0L16 -190M-22 -60H22', shade(m.wood, 0.3), 9) + rect(-42, -206, 84, 22, m.accent, 11),
});

/** From the side, with its head to the left. */
export const bed: Maker = m => ({
  drawing:
    rect(-300, -250, 28, 250, m.wood, 8) +
    rect(276, -190, 24, 190, m.wood, 8) +
    rect(-286, -96, 574, 62, shade(m.wood, 0.2)) +
    rect(-274, -150, 552, 66, m.pale, 22) +
    rect(-262, -196, 150, 62, mixed(m.pale, '#FFFFFF', 0.5), 28) +
    fill('M-120 -168Q80 -190 282 -164V-62Q80 -52 -120 -62Z', m.accent) +
    fill('M-120 -168Q-96 -174 -70 -176V-56Q-96 -58 -120 -62Z', mixed(m.accent, '#FFFFFF', 0.5)),
});

/**
 * The top rises 4 above the given height, and things on it are placed separately. In the
 * detective's office a table 200 high stands at -40, so its top is at -244 and the lamp is put at
 * -242; change one and the other must follow.
 */
export const table =
  (wide = 320, high = 210): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 + 14, -high, 20, high, shade(m.wood, 0.24)) +
      rect(wide / 2 - 34, -high, 20, high, shade(m.wood, 0.34)) +
      rect(-wide / 2 + 8, -high + 16, wide - 16, 22, shade(m.wood, 0.3)) +
      rect(-wide / 2 - 6, -high - 4, wide + 12, 20, mixed(m.wood, '#FFFFFF', 0.12), 4),
  });

/**
 * With a cloth neither foot nor stem is drawn, since the cloth hangs to the floor. In both forms
 * the flat disc of the top comes last and hides the upper ends of what carries it.
 */
export const roundTable =
  (cloth = false): Maker =>
  m => ({
    drawing: cloth
      ? fill('M-130 -206H130L150 -20Q100 0 50 -16Q0 4 -50 -16Q-100 0 -150 -20Z', m.pale) +
        fill('M30 -200H130L150 -20Q100 0 60 -14Z', shade(m.pale, 0.14)) +
        disc(0, -206, 132, mixed(m.pale, '#FFFFFF', 0.6), 16)
      : disc(0, -6, 60, shade(m.wood, 0.4), 10) +
        rect(-9, -200, 18, 196, shade(m.wood, 0.3)) +
        disc(0, -200, 128, m.wood, 18),
  });

/** A long table or a bar, behind which somebody stands. */
export const counter =
  (wide = 700, high = 270): Maker =>
  m => ({
    drawing:
      rect(-wide / 2, -high, wide, high, m.wood) +
      times(Math.round(wide / 140), i =>
        rect(
          -wide / 2 + 14 + (i * wide) / Math.round(wide / 140),
          -high + 50,
          wide / Math.round(wide / 140) - 28,
          high - 84,
          shade(m.wood, 0.16),
          4,
        ),
      ) +
      rect(-wide / 2 - 14, -high - 10, wide + 28, 26, mixed(m.wood, '#FFFFFF', 0.2), 5) +
      rect(-wide / 2, -high + 16, wide, 10, '#000000', 0, { opacity: 0.22 }) +
      rect(-wide / 2, -18, wide, 18, shade(m.wood, 0.4)),
  });

/**
 * Width moves the two legs but adds none: they stay 20 in from the ends, whether the bench is 320
 * wide or 1990 as in the sauna. They reach 6 into the seat, so no gap shows.
 */
export const bench =
  (wide = 320): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 + 20, -110, 18, 110, shade(m.wood, 0.3)) +
      rect(wide / 2 - 38, -110, 18, 110, shade(m.wood, 0.3)) +
      rect(-wide / 2, -126, wide, 22, m.wood, 4),
  });
