/*
 * Stages two kinds of music: a singer under lights with a band and a dark crowd, and a street
 * player for whom a passer-by stops. The beat's text picks the mood and the event, and fixed
 * stretches of the scene's time bring on the entrance, the song, the coin or the shattering glass.
 * Instruments are not drawn here: tuneFor makes a player out of an instrument's name, and playing
 * draws the musician with it. Points worked out early, such as the microphone, the guest's hand
 * and the crown of the head, are shared by the later drawings so that hands and things meet.
 */
import { shade } from '../../../../../art/lib/colour';
import { within } from '../../../easing';
import { playing } from '../../deeds/playing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { answering, clockOf, confetti, going, isUpright, passerby, shown } from '../kit';

/** Whoever sings before people, and whoever plays for them in the street. */

const note = (own: number, x: number, y: number, size: number, tone: string) =>
  place(
    line('M0 0V-34L20 -42V-8', tone, 6, { opacity: 1 - own }) +
      disc(-7, 0, 9, tone, 7, { opacity: 1 - own }) +
      disc(13, -8, 9, tone, 7, { opacity: 1 - own }),
    { x, y, scale: size },
  );

/** From behind, in the dark: heads, and arms that go with the music. */
const crowd = (clock: number, part: number, wide: number) =>
  times(11, i => {
    // Eleven heads from -wide to wide, the sixth in the middle, each nudged by up to 16 so that
    // the row looks uneven.
    const x = -wide + (i * wide * 2) / 10 + 16 * Math.sin(i * 5);
    // Ranges from 0.4 to 1 times part, and arms are drawn above 0.2. A soft song passes 0.12, so
    // no arm goes up; at part 1 everyone's does.
    const up = part * (0.7 + 0.3 * Math.sin(i * 3));
    const sway = 16 * Math.sin(clock * 4.2 + i * 0.4) * part;
    const tone = i % 2 ? '#140C22' : '#1C1230';
    // Arms come first, so that the shoulders painted after them hide where they begin at y 150.
    return (
      (up > 0.2
        ? line(`M${x - 44} 150Q${x - 74} ${80 - 60 * up} ${x - 46 + sway} ${60 - 130 * up}`, tone, 24) +
          line(`M${x + 44} 150Q${x + 74} ${80 - 60 * up} ${x + 52 + sway} ${56 - 130 * up}`, tone, 24)
        : '') +
      disc(x + sway * 0.3, 76 + (i % 3) * 12, 46, tone, 52) +
      fill(`M${x - 92} 260Q${x - 84} 130 ${x} 124Q${x + 84} 130 ${x + 92} 260Z`, tone)
    );
  });

/** What somebody plays of whom nobody says so. */
const tuneFor = (one: Player, name: string): Player => {
  // The name must be one that thingFor knows, or taking its fields apart throws. Below, the spread
  // stands first so that the instrument's thing, name and height replace the player's own.
  const { thing, high } = thingFor(name)!;
  return playerOf({ ...one, look: undefined, thing, name: thing.name, high });
};

const SHY = /\b(?:shy|nervous|quiet|scared|timid|first time|afraid)\b/;
/**
 * Handed out in turn to the band by index, starting again after the third.
 */
const BACKS = ['guitar', 'drum', 'electricguitar'] as const;

export function singing(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // At most two companions on an upright picture and three on a wide one, as there is no room for
  // more.
  const band = by.slice(1, isUpright(scene) ? 3 : 4);
  // The singer's own description counts too, so a shy singer is shy even if the beat doesn't say
  // so.
  const isShy = SHY.test(`${told} ${one.told}`);
  const isSoft = /\b(?:jazz|lullaby|sad|softly|quietly|smoky|opera|closes? her eyes)\b/.test(told);
  const breaks = /\b(?:glass(?:es)?|windows?)\b/.test(told) && /\b(?:break|shatter|crack)/.test(told);
  // How far the song has got going. Shyness is tested before softness and waits longest; a plain
  // song is at 1 from the first frame.
  const starts = isShy ? from(0.38, 0.46) : isSoft ? from(0.2, 0.32) : 1;
  // For whoever is not a person, breadth counts at 0.7 of its value, so long bodies shrink too:
  // 300 tall and 800 wide counts as 560 and gives 440 / 560, about 0.79.
  const size = one.isPerson ? Math.min(1.1, 560 / one.tall) : Math.min(1.6, 440 / Math.max(one.tall, one.wide * 0.7));
  const beats = Math.sin(clock * (isSoft ? 2.6 : 6.4));
  // Scales the swaying, the hopping and the moving lights alike, so a shy singer stands still
  // until the song starts.
  const rock = (isSoft ? 0.35 : 1) * starts;
  const x = 26 * beats * rock;
  // A first pass just to learn where the head is; its drawing is dropped. It is taken at y 0, so
  // the microphone keeps its height while the singer hops.
  const head = one.act({ x, y: 0, scale: size }).head;
  const mic: Point = [head[0] + 62 * size, head[1] + 70 * size];
  // The mouth is wide open for a little more than half of each cycle, because the limit is -0.2
  // and not 0.
  const lips = starts < 0.4 ? 'small' : Math.sin(clock * 8) > -0.2 ? 'shout' : 'round';
  const singer = one.draw({
    x,
    y: -30 * Math.abs(beats) * rock * (isSoft ? 0 : 1),
    scale: size,
    hands: one.isPerson ? [[mic[0] + 4, mic[1] + 34], undefined] : undefined,
    pose: {
      lean: mix(-2, isSoft ? 3 * beats : -9 + 6 * beats, starts),
      nod: starts < 0.4 ? 10 : isSoft ? 2 : -10,
      gaze: 0.4,
      face: starts < 0.4 ? (isShy ? 'worry' : 'shut') : isSoft ? 'shut' : 'cheer',
      miming: one.isPerson ? { lips } : undefined,
      wind: 0.2 * rock,
      wave: clock,
    },
  });
  const stand =
    line(`M${mic[0] + 10} ${mic[1] + 26}L${mic[0] + 34} 20`, '#2A2C38', 11) +
    disc(mic[0] + 34, 22, 54, '#2A2C38', 12) +
    place(
      fill('M-11 0H11L8 70H-8Z', '#3A3E50') + disc(0, -8, 21, '#C8CCD8') + line('M-16 -12H16M-18 -4H18', '#7A8094', 3),
      { x: mic[0], y: mic[1], turn: -18 },
    );
  const others = band.map((each, i) => {
    // Sides alternate, even indexes on the left. On a wide picture the three stand at -300, 300
    // and -430, the third further out behind the first.
    const at = (i % 2 ? 1 : -1) * (isUpright(scene) ? 230 : 300 + 130 * Math.floor(i / 2));
    // playing gets a scene with this one musician alone, so that neither the singer nor the
    // audience is drawn again.
    const player = { ...scene, by: [each], to: [], what: tuneFor(each, BACKS[i % 3]!) };
    return place(playing(player).drawing, { x: at, y: -60, scale: 0.84 });
  });
  const loud = starts > 0.5 ? 1 : 0;
  const notes = loud
    ? times(7, i => {
        const own = (clock * 0.5 + i / 7) % 1;
        return note(
          own,
          mic[0] + 60 + 300 * own,
          mic[1] - 260 * own + 60 * Math.sin(own * 8 + i * 2),
          1.4,
          ['#FFE27A', '#FFFFFF', '#FF9AC8'][i % 3]!,
        );
      })
    : '';
  // Until this leaves 0 the whole glass trembles by up to 5 degrees; after that twelve shards take
  // its place.
  const shatters = breaks ? from(0.66, 0.7) : 0;
  const glass = breaks
    ? place(
        shatters > 0
          ? times(12, i => {
              const a = (i / 12) * Math.PI * 2;
              // Shards spread in a ring up to 170 wide in radius. The squared term below adds a
              // fall of up to 190 that starts slowly and gathers speed, like a real drop.
              const far = 170 * within(time, 0.66, 0.9);
              return place(fill('M0 -16L12 10L-10 8Z', '#D8F2FC'), {
                x: Math.cos(a) * far,
                y: Math.sin(a) * far + 190 * within(time, 0.7, 1) ** 2,
                turn: i * 40 + clock * 200,
              });
            })
          : fill('M-40 -90H40Q40 -20 6 -10V50H34V62H-34V50H-6V-10Q-40 -20 -40 -90Z', '#D8F2FC', { opacity: 0.9 }) +
              fill('M-34 -60H34Q32 -20 0 -18Q-32 -20 -34 -60Z', '#C8304A'),
        { x: isUpright(scene) ? 280 : 360, y: -250, turn: shatters ? 0 : 5 * Math.sin(clock * 30), scale: 1.2 },
      ) + rect((isUpright(scene) ? 280 : 360) - 80, -176, 160, 200, '#5A3A2A', 6)
    : '';
  // Two beams hang from the upper corners. Their feet are centred 60 from the middle and swing by
  // up to 120 with the beat, so they cross it; side mirrors the movement.
  const beams = [-1, 1].map(side =>
    fill(
      `M${side * 520} -1100L${side * (60 + 120 * beats * rock) - 190} 20H${side * (60 + 120 * beats * rock) + 190}Z`,
      side < 0 ? '#FF8AC0' : '#8AC8FF',
      { opacity: 0.16 + 0.1 * loud },
    ),
  );
  // The crowd is painted last, as it stands between us and the stage. Soft songs get neither beams
  // nor confetti, and a shy singer's crowd warms up along with starts.
  return shown(
    { ...scene, others: [] },
    fill('M-210 -1200H210L330 30H-330Z', '#FFF2C8', { opacity: 0.26 }) +
      disc(0, 22, 340, '#FFF2C8', 40, { opacity: 0.3 }) +
      (isSoft ? '' : beams.join('')) +
      others.join('') +
      glass +
      singer +
      stand +
      notes +
      confetti(clock, isSoft ? 0 : from(0.7, 0.78), { high: 800, wide: 600 }) +
      place(crowd(clock, isShy ? starts : isSoft ? 0.12 : 1, isUpright(scene) ? 460 : 760), { y: 30 }),
    { left: isUpright(scene) ? -340 : -560, right: isUpright(scene) ? 340 : 560, top: -650, low: 190 },
    { glow: shine(0, -300, 460, '#FFE8B8', 0.3) },
  );
}

/**
 * Painted from back to front: shadow, bowl, brim, and last the dark opening at y -38, on which
 * busking lays its coins at -40.
 */
const CASE = (tone: string) =>
  disc(0, 6, 116, '#0A0814', 18, { opacity: 0.3 }) +
  disc(0, -34, 64, shade(tone, 0.3), 15) +
  fill('M-64 -34Q-58 10 0 12Q58 10 64 -34Q0 -14 -64 -34Z', tone) +
  disc(0, -36, 112, tone, 22) +
  disc(0, -38, 62, '#1A1018', 12);

/** With a hat before them; and one of all those who pass stops. */
export function busking(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const guest = to[0] ?? passerby(3);
  const wide = isUpright(scene) ? 190 : 260;
  // Giving a coin is the default: it applies if money is named, or if none of the rival deeds is.
  // "Stops to listen" gives no coin, "walks by" does.
  const isCoin =
    /\b(?:coins?|money|tips?|dollar|penny|euro)\b/.test(told) ||
    !/\b(?:hat|danc\w*|list\w*|cry\w*|cries|tears)\b/.test(told);
  const isHat = !isCoin && /\btakes? off\b|\bhat off\b|\bdoffs?\b/.test(told);
  const dances = /\bdanc\w*\b/.test(told);
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|weeps?)\b/.test(told);
  // A dancing guest is there from the start and skips the walk.
  const comes = dances ? 1 : from(0.08, 0.4);
  const gives = isCoin ? within(time, 0.48, 0.6) : 0;
  const glad = from(0.62, 0.7);
  // The guest is taken out here, so that playing draws the musician alone; the violin steps in
  // when no instrument is named.
  const own = {
    ...scene,
    by: [one],
    to: [],
    what: what ?? tuneFor(one, 'violin'),
  };
  const music = place(playing(own).drawing, { x: -wide, y: 10 });
  const pot: Point = [-10, 96];
  const at = mix(wide + 640, wide - 20, comes);
  // Moves from the guest's side to just right of the hat between 0.4 and 0.5. The coin leaves from
  // this point at 0.48, so these times have to fit together.
  const hand: Point = [
    mix(at - 70, pot[0] + 70, within(time, 0.4, 0.5)),
    mix(-guest.tall * 0.5, -110, within(time, 0.4, 0.5)),
  ];
  const step = Math.sin(clock * 5.4);
  const crown: Point = [at - 10, -guest.tall * 0.98];
  const lifts = isHat ? from(0.46, 0.6) : 0;
  // Three stages in order of precedence: walking in until comes is 1, then dancing, or else
  // standing with an arm out for the coin or the hat.
  const visitor =
    comes < 1
      ? going(guest, { x: at, y: 40, flip: true }, clock * 260, false, { face: 'calm', gaze: 0.8 }).drawing
      : dances
        ? guest.draw({
            x: at + 30 * step,
            y: 40 - 26 * Math.abs(Math.cos(clock * 5.4)),
            flip: Math.floor(clock * 0.9) % 2 === 0,
            pose: {
              arms: [
                [110 + 40 * step, 150 + 24 * step],
                [-110 + 40 * step, -150 + 24 * step],
              ],
              legs:
                step > 0
                  ? [
                      [44, -34],
                      [-8, -4],
                    ]
                  : [
                      [8, 2],
                      [-40, -78],
                    ],
              lean: 9 * step,
              face: 'laugh',
              wind: 0.4,
              wave: clock,
            },
          })
        : guest.draw({
            x: at,
            y: 40,
            flip: true,
            hands: guest.isPerson
              ? isCoin && time < 0.66
                ? [hand, undefined]
                : lifts > 0
                  ? [[mix(crown[0] - 30, at - 60, lifts), mix(crown[1], -guest.tall * 0.56, lifts)], undefined]
                  : undefined
              : undefined,
            pose: {
              lean: isCoin ? 26 * Math.sin(within(time, 0.4, 0.68) * Math.PI) : isHat ? 7 * lifts : 0,
              nod: isHat ? 14 * lifts : 4,
              gaze: 0.9,
              face: cries ? 'crying' : glad > 0.3 || isCoin ? 'glad' : 'tender',
              wept: cries ? from(0.5, 0.9) * 3 : 0,
              ...(glad > 0.3 && isCoin ? answering('clap', clock, glad) : {}),
            },
          });
  // Sits on the head during the walk, then goes down to the chest with the same lifts that moves
  // the hand. The two height formulas nearly agree on arrival, so nothing jumps: for a guest 500
  // tall they give -425 and -428.
  const bowler = isHat
    ? place(
        fill('M-64 0H64Q66 12 0 14Q-66 12 -64 0Z', '#2A2430') +
          fill('M-42 0Q-46 -62 0 -64Q46 -62 42 0Z', '#3A3242') +
          rect(-43, -14, 86, 12, '#8A3A3A'),
        {
          x: comes < 1 ? at : mix(crown[0] + 6, at - 66, lifts),
          y: comes < 1 ? -guest.tall * 0.93 + 40 : mix(crown[1] + 62, -guest.tall * 0.52, lifts),
          turn: -30 * lifts,
        },
      )
    : '';
  // Sideways the coin moves evenly while its height follows the square, so it flies out flat and
  // drops late. Once it lands, six short strokes burst from the hat and fade by 0.8.
  const coin =
    gives > 0 && gives < 1
      ? disc(mix(hand[0], pot[0], gives), mix(hand[1] + 20, pot[1] - 40, gives ** 2), 17, '#FFD34A') +
        disc(mix(hand[0], pot[0], gives), mix(hand[1] + 20, pot[1] - 40, gives ** 2), 10, '#F0B43A')
      : gives >= 1
        ? times(6, i =>
            line(
              `M${pot[0] + 60 * Math.cos(i)} ${pot[1] - 60 + 40 * Math.sin(i)}l${30 * Math.cos(i)} ${20 * Math.sin(i)}`,
              '#FFE27A',
              7,
              { opacity: Math.max(0, 1 - within(time, 0.6, 0.8)) },
            ),
          )
        : '';
  // Three coins lie there from the beginning, and five once the new one has landed.
  const inside = many(isCoin && gives >= 1 ? 5 : 3, 6, ({ between }) =>
    disc(pot[0] + between(-40, 40), pot[1] - 40 + between(-4, 4), 12, '#F0B43A', 6),
  );
  return shown(
    { ...scene, others: [] },
    music + visitor + bowler + place(CASE('#3A3242'), { x: pot[0], y: pot[1] }) + inside + coin,
    { left: isUpright(scene) ? -390 : -540, right: isUpright(scene) ? 390 : 540, top: -700, low: 110 },
  );
}
