/*
 * Draws a drummer at a full kit with lights, floating notes and a dancing crowd, as one picture
 * for the scene's present clock. The pulse of hit(i) links stick heights, cymbal tilt and drum
 * skins, so they move without stored state. The player's noun and name choose between two bodies:
 * a many-armed one with six stick arms and two lower ones, or a seated one holding two sticks.
 * Sticks are worked out before the player, because their grips are where the arms, paws or hands
 * must end.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, many, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { facedOf, headed, sat } from '../beasts/sitter';
import { clockOf, isUpright, shown } from '../kit';

/**
 * x is the middle and y the top rim, with the body hanging down by high. The order of the pieces
 * is the depth: body, round bottom, five rods, metal rim, and last the skin, which is 12 narrower
 * than the rim so that a ring of metal stays in sight.
 */
const drum = (x: number, y: number, rx: number, high: number, tone: string, hit: number) =>
  rect(x - rx, y, rx * 2, high, tone) +
  disc(x, y + high, rx, shade(tone, 0.2), rx * 0.26) +
  times(5, i => rect(x - rx * 0.9 + i * rx * 0.42, y + 8, 9, high - 6, '#E8ECF4', 4)) +
  disc(x, y, rx + 5, '#D8DEE8', rx * 0.28) +
  disc(x, y + 3 * hit, rx - 7, '#FFFDF4', rx * 0.22);
/**
 * The plate is drawn around its own zero point and then placed, so it tilts about its middle by at
 * most 13 degrees. The stand is drawn straight in scene coordinates and ends at 20, whatever the
 * height of the cymbal.
 */
const cymbal = (x: number, y: number, hit: number, clock: number) =>
  line(`M${x} ${y}V20`, '#9AA4B4', 10) +
  place(disc(0, 0, 118, '#E8B23A', 19) + disc(0, -5, 34, '#FFD85A', 12), {
    x,
    y,
    turn: 13 * hit * Math.sin(clock * 34),
  });

/** Every drum has an arm of its own: eight of them, and none is late. */
export function drumming(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  // The tempo factor: 1 while from gives 0, and 1.4 once it gives 1.
  const wild = 1 + 0.4 * from(0.5, 0.7);
  // The order matters: the first six are two cymbals, two small drums and two large ones, and with
  // many arms a spot's index is also the number that hit gets for that piece of the kit.
  const spots: readonly Point[] = [
    [-250, -560],
    [250, -560],
    [-130, -350],
    [110, -350],
    [-256, -250],
    [250, -250],
    [-40, -430],
    [40, -430],
  ];
  const many8 = /octopus|squid|kraken/.test(`${one.noun} ${one.name}`);
  // A sine with its lower half cut to 0, so a stick rests for about half of its cycle. The speeds
  // 9, 10 and 11 take turns by i, and the shift of 1.7 keeps neighbours from striking together.
  const hit = (i: number) => Math.max(0, Math.sin(clock * (9 + (i % 3)) * wild + i * 1.7));
  const skin = facedOf(one)?.skin ?? '#C25E86';
  // The head bobs between -560 and -572; the arm roots are counted from it, so they bob along.
  const [hx, hy] = [0, -560 - 12 * Math.abs(Math.sin(clock * 9))];
  // part is the lift, from 0 on the skin to 1 at the top. For a spot at y -350 the grip goes from
  // -420 up to -540 and the tip from -364 to -454. The grip sits 30 nearer the middle than the
  // spot, and the little rays show just while part is under 0.1.
  const stick = ([x, y]: Point, i: number, part: number) => {
    const side = x < 0 ? -1 : 1;
    const grip: Point = [x - side * 30, y - 70 - 120 * part];
    return {
      grip,
      drawing:
        line(`M${grip.join(' ')}L${x + side * 6} ${y - 14 - 90 * part}`, '#F2D8A0', 13) +
        (part < 0.1
          ? times(4, k => line(`M${x + (k - 1.5) * 30} ${y - 30}l${(k - 1.5) * 16} -36`, '#FFE27A', 7))
          : '') +
        (i < 0 ? '' : ''),
    };
  };
  // With two hands, the two small drums in front of the player are the ones within reach.
  const used = many8 ? spots.slice(0, 6) : [spots[2]!, spots[3]!];
  const sticks = used.map((at, i) => stick(at, i, hit(i)));
  // Six arms run from the head to the grips, each leaving on the side where its grip lies. The two
  // more below sway at the floor and hold nothing, which makes eight.
  const arms = many8
    ? sticks
        .map(({ grip }, i) => {
          const side = grip[0] < 0 ? -1 : 1;
          const root: Point = [hx + side * (50 - i * 4), hy + 70];
          return (
            line(
              `M${root.join(' ')}C${root[0] + side * 190} ${root[1] + 110 - i * 30} ${grip[0] + side * 110} ${grip[1] + 130} ${grip.join(' ')}`,
              i % 2 ? skin : shade(skin, 0.1),
              42,
            ) + disc(grip[0], grip[1], 24, shade(skin, -0.08))
          );
        })
        .join('') +
      [-1, 1]
        .map(side =>
          line(
            `M${side * 30} ${hy + 80}C${side * 150} ${hy + 320} ${side * 230} -20 ${side * (300 + 20 * Math.sin(clock * 6))} -40`,
            shade(skin, 0.14),
            44,
          ),
        )
        .join('')
    : '';
  // The two ways of drawing a seated player take the grips in opposite order: sat gets the left
  // one on the screen first, draw gets the right one first. Swapping either would cross the arms.
  const player = many8
    ? disc(hx, hy + 20, 118, skin, 130) +
      (headed(one, {
        x: hx,
        y: hy + 50,
        scale: 1.72,
        face: from(0.5, 0.6) > 0.5 ? 'laugh' : 'cheer',
        nod: 9 * Math.sin(clock * 9),
        eyes: [0, 0],
      }) ?? '')
    : (sat(one, {
        x: 0,
        y: -180,
        high: 620,
        clock,
        face: from(0.5, 0.6) > 0.5 ? 'laugh' : 'squeeze',
        nod: 9 * Math.sin(clock * 9),
        paws: [sticks[0]!.grip, sticks[1]!.grip],
      }) ??
      one.draw({
        x: 0,
        y: -60,
        scale: 620 / one.tall,
        isAloft: true,
        hands: [sticks[1]!.grip, sticks[0]!.grip],
        pose: { face: 'laugh', nod: 9 * Math.sin(clock * 9) },
      }));
  const bass =
    disc(0, -130, 196, '#2A3044') +
    disc(0, -130, 176, '#F8F4EC') +
    place(fill('M0 -84L22 -28L82 -26L34 10L52 68L0 34L-52 68L-34 10L-82 -26L-22 -28Z', '#E8443A'), {
      y: -130,
      scale: 1 + 0.08 * hit(7),
    }) +
    disc(0, -130, 196, 'none', 196, { stroke: '#E8443A', strokeWidth: 16 });
  const kit =
    cymbal(-290, -540, hit(0), clock) +
    cymbal(290, -540, hit(1), clock) +
    drum(-120, -346, 96, 110, '#E8443A', hit(2)) +
    drum(114, -346, 96, 110, '#E8443A', hit(3)) +
    drum(-262, -236, 104, 150, '#3A86D8', hit(4)) +
    drum(262, -236, 104, 170, '#3A86D8', hit(5)) +
    bass;
  // Five beams stand 320 apart, from -640 to 640. Each swings up to 17 degrees either way, with an
  // opacity between 0.08 and 0.32.
  const beams = times(5, i =>
    place(
      fill('M-16 0H16L190 1500H-190Z', ['#FF5AB8', '#5AC8F0', '#FFD34A', '#8A6AF0', '#5AF0A0'][i]!, {
        opacity: 0.2 + 0.12 * Math.sin(clock * 5 + i),
      }),
      { x: -640 + i * 320, y: -1300, turn: 17 * Math.sin(clock * 1.6 + i * 1.4) },
    ),
  );
  // Told of as being in the sea, the scene has no crowd in front.
  const isWet = /\b(?:sea|ocean|underwater|reef)\b/i.test(told);
  const crowd = isWet
    ? ''
    : times(13, i => {
        const x = -720 + i * 120;
        // The hands go up by the full 40 and the heads by half of that; the shift of 0.8 per head
        // sends the jump along the row as a wave.
        const up = 40 * Math.abs(Math.sin(clock * 9 + i * 0.8));
        return (
          disc(x, 190 - up * 0.5, 58, '#14101E') +
          line(`M${x - 50} 220L${x - 66} ${80 - up}M${x + 50} 220L${x + 66} ${80 - up}`, '#14101E', 27)
        );
      });
  const notes = many(9, 4, ({ between }, i) => {
    // Each note runs from 0 to 1 and begins again, a ninth of the way apart from the next. At 0.5
    // it is at y -805 with its sideways place multiplied by 1.1, so the notes spread out as they
    // rise.
    const own = (clock * 0.6 + i / 9) % 1;
    return place(disc(0, 0, 18, '#FFFFFF', 14) + line('M16 0V-76Q44 -70 44 -40', '#FFFFFF', 9), {
      x: between(-330, 330) * (0.6 + own),
      y: -640 - 330 * own,
      scale: 0.7 + own * 0.5,
      turn: 20 * Math.sin(i + own * 5),
    });
  });
  // Arms go behind the player and the kit, while the sticks come after the kit so that no drum
  // hides them. The crowd is last, being nearest to the viewer.
  return shown(
    scene,
    rect(-2000, -2200, 4000, 2240, '#1A1236') +
      beams +
      rect(-2000, 10, 4000, 900, '#2E2250') +
      shine(0, -380, 620, '#FFD8F0', 0.4) +
      notes +
      (many8 ? arms : '') +
      player +
      kit +
      sticks.map(({ drawing }) => drawing).join('') +
      crowd,
    isTall ? { left: -400, right: 400, top: -900, low: 160 } : { left: -640, right: 640, top: -860, low: 170 },
    { hasGround: true, isLit: true },
  );
}
