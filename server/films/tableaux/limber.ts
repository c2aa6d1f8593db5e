import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line } from './kit';
import { jointOf, type Spot } from './spacers';

/** Somebody from the side who runs, jumps or kicks: each place is measured from their hips, and they are 330 tall. */

export interface Pose {
  /** Of the back, in degrees. */
  lean: number;
  /** The near hand and the far one. */
  hands: readonly [Spot, Spot];
  feet: readonly [Spot, Spot];
  /** Which way a foot points, in degrees. */
  toes?: readonly [number, number];
}

export interface Outfit {
  skin: string;
  shade: string;
  top: string;
  legs: string;
  far: string;
  shoes: string;
  /** On the head, whose middle is at 0, 0 and which is 80 high. */
  hair: string;
  /** Behind them, from the middle of the head. */
  trail?: string;
  /** What their near hand holds. */
  holds?: string;
  /** From -1, angry, to 1. */
  mood?: number;
  bib?: string;
}

export function limber(
  { skin, shade, top, legs, far, shoes, hair, trail = '', holds = '', mood = 1, bib = '' }: Outfit,
  pose: Pose,
) {
  const { lean, hands, feet, toes = [0, 0] } = pose;
  const a = (lean * Math.PI) / 180;
  const on = (x: number, y: number): Spot => [x * Math.cos(a) - y * Math.sin(a), x * Math.sin(a) + y * Math.cos(a)];
  const [neck, head] = [on(0, -112), on(6, -158)];
  const leg = (i: 0 | 1) => {
    const foot = feet[i];
    const knee = jointOf([0, 0], foot, 78, 82, -1);
    return (
      line(`M0 0L${knee[0]} ${knee[1]}L${foot[0]} ${foot[1]}`, i ? far : legs, 34) +
      place(fill('M-17 -13H13Q42 -6 42 14H-19Z', i ? '#3A2A34' : shoes), { x: foot[0], y: foot[1], turn: toes[i] })
    );
  };
  const arm = (i: 0 | 1) => {
    const from = on(i ? 10 : -8, -98);
    const elbow = jointOf(from, hands[i], 60, 58, 1);
    const [hx, hy] = hands[i];
    return (
      line(`M${from[0]} ${from[1]}L${elbow[0]} ${elbow[1]}`, top, 27) +
      (i ? line(`M${from[0]} ${from[1]}L${elbow[0]} ${elbow[1]}`, '#140E28', 27, { opacity: 0.25 }) : '') +
      line(`M${elbow[0]} ${elbow[1]}L${hx} ${hy}`, i ? shade : skin, 20) +
      (i ? '' : place(holds, { x: hx, y: hy, turn: (Math.atan2(hy - elbow[1], hx - elbow[0]) * 180) / Math.PI })) +
      disc(hx, hy, 14, i ? shade : skin)
    );
  };
  const trunk = [on(-27, 10), on(-35, -102), on(0, -122), on(35, -102), on(26, 10)];
  return (
    arm(1) +
    leg(1) +
    place(trail, { x: head[0], y: head[1] }) +
    fill(
      `M${trunk[0]!.join(' ')}L${trunk[1]!.join(' ')}Q${trunk[2]!.join(' ')} ${trunk[3]!.join(' ')}L${trunk[4]!.join(' ')}Z`,
      top,
    ) +
    (bib
      ? fill(
          `M${on(-28, 10).join(' ')}L${on(-22, -70).join(' ')}L${on(30, -70).join(' ')}L${on(27, 10).join(' ')}Z`,
          bib,
        ) + line(`M${on(20, -68).join(' ')}L${on(-16, -108).join(' ')}`, bib, 11)
      : '') +
    leg(0) +
    line(`M${neck[0]} ${neck[1]}L${head[0]} ${head[1]}`, shade, 22) +
    place(
      disc(0, 0, 37, skin, 41) +
        fill('M31 -8Q48 5 44 12L32 14Z', skin) +
        disc(21, -5, 5, '#140C14', 7) +
        line(mood < 0 ? 'M10 -22L32 -15' : 'M10 -20Q22 -26 32 -19', '#2A1620', 6) +
        line(mood < 0 ? 'M12 24Q22 15 31 22' : 'M11 18Q22 28 31 18', '#7A2A30', 5) +
        hair,
      { x: head[0], y: head[1], turn: lean * 0.6 },
    ) +
    arm(0)
  );
}
