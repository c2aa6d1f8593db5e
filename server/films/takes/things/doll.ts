/*
 * Builds a doll from a body that stays the same and a head that is drawn anew for each face. The
 * body is one string made at load, and dollWith puts the head after it, so that hair and bow lie
 * over the dress. Inside the head, features are placed by their angle on a round surface, and hair
 * closes over the side that is turned away.
 */
import { disc, fill, line, rect, times } from '../../kit';

/** Of porcelain, with a crack, and eyes that have seen everything. Its head turns by itself, and nothing else. */

const [HAIR, SKIN, DRESS] = ['#4A2E24', '#F6E4D4', '#7A3448'];

const body =
  fill('M-30 -8L-22 -62H22L30 -8C16 0 -16 0 -30 -8Z', DRESS) +
  fill('M-30 -8L-26 -34L26 -34L30 -8C16 0 -16 0 -30 -8Z', '#8E4256') +
  line('M-30 -10Q0 2 30 -10', '#F0E2D0', 4) +
  line('M-20 -58L-32 -30M20 -58L32 -30', DRESS, 9) +
  disc(-33, -26, 4.5, SKIN) +
  disc(33, -26, 4.5, SKIN) +
  rect(-12, -5, 8, 8, '#2A2028', 2) +
  rect(4, -5, 8, 8, '#2A2028', 2);

export interface DollFace {
  /** In degrees from us: 0 looks at whoever looks. */
  turn?: number;
  /** How far it smiles, and how far its eyes glow. */
  smile?: number;
  glow?: number;
}

/** What is on a head goes around it. */
function head({ turn = 0, smile = 0, glow = 0 }: DollFace): string {
  const round = (at: number, draw: (x: number, wide: number) => string) => {
    const a = ((at + turn) * Math.PI) / 180;
    // Near the rim a feature would be a sliver, so past about 83 degrees it is dropped. With a
    // turn of 60 the eye at 24 stands at 84 and is gone, while the one at -24 stands at 36, with x
    // about 11.8 and 0.81 of its width.
    return Math.cos(a) < 0.12 ? '' : draw(20 * Math.sin(a), Math.cos(a));
  };
  const eye = (at: number) =>
    round(
      at,
      (x, w) =>
        disc(x, -82, 4.8 * w, '#FFFFFF', 5.2) +
        disc(x, -82, 3 * w, glow > 0.5 ? '#E8402E' : '#3A5A78', 3.1) +
        disc(x, -82, 1.4 * w, '#0C0A12', 1.5) +
        disc(x + w, -83.4, 0.7 * w, '#FFFFFF', 0.8) +
        line(`M${x - 5.4 * w} ${-87.4 - smile}L${x + 5.4 * w} ${-87.4 + smile * Math.sign(-at)}`, HAIR, 1.1),
    );
  const cheek = (at: number) => round(at, (x, w) => disc(x, -73.5, 3.8 * w, '#E09A94', 2.7, { opacity: 0.7 }));
  const mouth = round(0, (x, w) => {
    const wide = (3.6 + 6.4 * smile) * w;
    const up = 3.4 * smile;
    return (
      fill(
        `M${x - wide} ${-69.5 - up}Q${x} ${-70.5 + up} ${x + wide} ${-69.5 - up}Q${x} ${-65.5 + 2.6 * smile} ${x - wide} ${-69.5 - up}Z`,
        '#B8384A',
      ) +
      (smile > 0.5
        ? times(5, i => rect(x + (i - 2) * 2.4 * w - 0.9 * w, -69.4 - up * 0.22, 1.8 * w, 2.2, '#FFF8EC'))
        : '')
    );
  });
  const way = turn < 0 ? 1 : 0;
  // Up to 84 degrees the hair is a crescent on one side. Beyond that edge is negative, the inner
  // arc bends the other way, and the hair passes the middle: a turn of 90 gives about -2.2.
  const edge = 21 * Math.sin(((84 - Math.abs(turn)) * Math.PI) / 180);
  return (
    fill('M-26 -84C-30 -114 30 -114 26 -84C34 -62 24 -52 22 -54H-22C-24 -52 -34 -62 -26 -84Z', HAIR) +
    disc(0, -82, 20, SKIN, 21) +
    // Its hair hides what is turned away.
    fill(
      `M0 -104A29 23.5 0 0 ${way} 0 -57A${Math.abs(edge).toFixed(1)} 21.5 0 0 ${edge > 0 ? 1 - way : way} 0 -104Z`,
      HAIR,
    ) +
    cheek(-38) +
    cheek(38) +
    eye(-24) +
    eye(24) +
    mouth +
    round(32, (x, w) => line(`M${x} -100L${x - 3 * w} -93L${x + 2 * w} -90L${x - w} -84`, '#8A6A5E', 0.9)) +
    fill('M-21 -86C-18 -106 18 -106 21 -86C12 -96 -8 -98 -21 -86Z', HAIR) +
    fill('M0 -58L-8 -62V-54ZM0 -58L8 -62V-54Z', '#D8A84A')
  );
}

export const dollWith = (face: DollFace = {}) => body + head(face);
