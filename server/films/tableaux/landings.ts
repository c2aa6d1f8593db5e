/*
 * Draws two scenes of arrival and farewell as SVG strings: somebody in a boat who waves or climbs
 * the quay steps, and a last day of school with one still figure in a cheering crowd. The told
 * text first settles which variant is shown and how people look. Then the story clock from turned
 * is cut into windows that drive poses and places, while water, papers and powder run on time
 * itself. The layers are joined from back to front, framed by seen and finished with edges. The
 * table at the end ties both functions to their word patterns.
 */
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, fits, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { type One, oneIn, TONES } from './pair';
import { type Pose, whole } from './whole';
import { ANYBODY, KIN, WORN } from './words';

/** Who comes over the water, and who stands still while everybody else is glad. */

const MET = /\b(?:mother|mum|mom|father|dad|grand\w+|sister|brother|wife|husband|waits|waiting|hugs?|hugging)\b/;

/** A boy in a boat looks up and waves; or he gets out, goes up the steps, and turns round once. */
function ashore(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const fit = fits(stage, 700);
  // This chooses between two stories: without such a word the figure stays in the boat and waves,
  // and nobody climbs.
  const leaves = /\b(?:gets? out|steps? out|climbs?|leaves?|walks?|goes up|up the (?:steps|stairs))\b/.test(told);
  // Words for a meeting count only if somebody leaves the boat; otherwise the quay stays empty.
  const isMet = leaves && MET.test(told);
  const isNight = /\b(?:night|moon\w*|dark)\b/.test(told);
  // Whoever waits there is told of as well.
  const own = oneIn(told.split(MET)[0]!);
  // The figure in the boat is read from the words before the first match of MET. In "a girl climbs
  // out and her father waits" that is "a girl climbs out and her", so the father has no say in how
  // she looks.
  const isHers = !own.isMan;
  const isChild = /\b(?:boy|girl|child|kid|son|daughter|little)\b/.test(told);
  // The colour has to belong to a garment, with at most one word between: "red football shirt"
  // counts, "red boat" does not.
  const shirt =
    TONES[
      /\b(red|blue|green|yellow|white|black|orange|purple) (?:\w+ )?(?:shirt|jersey|jumper|coat|raincoat|dress|top)\b/.exec(
        told,
      )?.[1] ?? ''
    ];
  // Where TONES yields nothing, the coat that came with the figure stays.
  const who: Walker = { ...own, coat: shirt ?? own.coat, isChild, cut: 'jacket', legs: '#2E3A5E', isLong: isHers };
  const isSodden = /\b(?:wet|soaked|dripping)\b/.test(told);
  // Five steps lead from the water to the quay.
  const step = (i: number) => ({ x: 60 + i * 86, y: 330 - i * 50 });
  // The climb starts when the rising ends, at 0.24. If somebody waits it is over by 0.6, when the
  // hug begins; otherwise it may last until 0.72, which leaves a short rest before the turn at
  // 0.76.
  const [rises, climbs] = [done(t, 0.1, 0.24), leaves ? done(t, 0.24, isMet ? 0.6 : 0.72) : 0];
  // Turning round is for those whom nobody meets, so it never runs together with the hug.
  const back = leaves && !isMet ? done(t, 0.76, 0.82) : 0;
  const hug = isMet ? done(t, 0.6, 0.74) : 0;
  const bob = 6 * sway(time, 2);
  const boat = { x: -230, y: 352 + bob };
  // Both ways of drawing the figure use this size: afoot takes it as it is, and the seated one is
  // scaled by it over 1000.
  const high = isChild ? 660 : 490;
  const waves = leaves ? 0 : done(t, 0.3, 0.42);
  // The climb is counted in steps and ends at 4.6, past the last one at 4. That puts the feet at
  // about x 456 and y 100, on the quay.
  const on = climbs * 4.6;
  // The first fifth of the climb blends from the boat to the stairs; after that the cap at 1
  // leaves the slope of the steps alone. At climbs 0.1 the weight is 0.5, so x is about -65, half
  // way between boat and stairs.
  const at = {
    x: mix(boat.x, 60 + on * 86, Math.min(1, climbs * 5)),
    y: mix(boat.y - 10, 330 - on * 50, Math.min(1, climbs * 5)),
  };
  // Two drawings share one role. The seated front view serves until the rising is half done, then
  // the walking figure takes over and stays to the end.
  const person =
    climbs > 0 || (leaves && rises > 0.5)
      ? (() => {
          // The stride is 0 at both ends of the climb, so the figure doesn't stand there with legs
          // apart. The hands are left to afoot until the hug has properly begun.
          const gone = afoot(who, {
            x: at.x + (isMet ? 24 * hug : 0),
            y: at.y,
            high,
            flip: back > 0.5,
            step: climbs * 3,
            stride: climbs > 0.01 && climbs < 0.98 ? 24 : 0,
            hand: hug > 0.1 ? [at.x + 120, at.y - 250] : undefined,
            far: hug > 0.1 ? [at.x + 120, at.y - 220] : undefined,
            mien: { isGlad: isMet, shut: hug > 0.6 ? 1 : 0, brow: back > 0.5 ? -0.5 : 0, nod: back > 0.5 ? 6 : 0 },
          });
          return gone.body + gone.arm;
        })()
      : place(
          whole(who, {
            view: 'front',
            isChild,
            garb: 'casual',
            legs: '#2E3A5E',
            hips: [0, 250],
            feet: [
              [-74, -190],
              [74, -190],
            ],
            isGlad: waves > 0.3,
            gaze: [0.3, mix(1, -0.3, done(t, 0.14, 0.26))],
            nod: mix(9, 0, done(t, 0.14, 0.26)),
            hands: [
              [-86, -250],
              [mix(86, 190 + 44 * sway(time, 4), waves), mix(-250, -760, waves)],
            ],
          }),
          { x: boat.x, y: boat.y + 104, scale: (high / 1000) * (isChild ? 0.86 : 1) },
        );
  // Only the words for father, dad, husband, brother or a grandfather give the man; with "sister"
  // or plain "waits" it is the woman.
  const wait: One = {
    ...oneIn(
      /\b(?:father|dad|husband|brother|grandf\w+)\b/.test(told) ? 'a man in a green coat' : 'a woman in a yellow coat',
    ),
  };
  // The feet are at y 100, the height at which the climb ends. In the hug this figure moves from
  // 610 to 570 and the other to about 480, which leaves some 90 between them for the arms.
  const met = isMet
    ? afoot(
        { ...wait, cut: 'coat' },
        {
          x: 610 - 40 * hug,
          y: 100,
          high: 500,
          flip: true,
          lean: 20 * hug,
          hand: [mix(560, 500, hug), mix(-100, -110, hug) - 20],
          far: [mix(560, 490, hug), mix(-60, -60, hug)],
          mien: { isGlad: true, shut: hug > 0.7 ? 1 : 0, nod: 12 },
        },
      )
    : undefined;
  // This is the near side of the boat alone. The inside is drawn separately, further back, so that
  // someone can sit between the two.
  const hull =
    fill('M-270 -30Q0 30 270 -40Q250 70 170 86H-170Q-250 70 -270 -30Z', '#8E4E34') +
    fill('M-270 -30Q0 30 270 -40L266 -18Q0 54 -266 -8Z', '#D8A060') +
    line('M-230 26Q0 66 232 18', '#5E3024', 6) +
    line('M120 -20L330 70', '#C89058', 13);
  const water = isNight ? '#22346A' : '#4A86A8';
  // The quay outline, the treads from step and the path of the climber all use 86 across and 50
  // up, so they have to change together. The person is joined in one of two places: before the
  // hull while seated, after it once the climb has passed 0.02. The arm of whoever waits comes
  // after both people, so that it lies around the other.
  const scene =
    sky(isNight ? ['#0E1638', '#2A3A70', '#5A5A90'] : ['#F0A878', '#F8D0A0', '#FBE8C8'], -450, 130) +
    shine(-340, -60, 620, isNight ? '#D8E0F8' : '#FFF4D0', 0.8) +
    disc(-340, -60, 62, isNight ? '#F0F0E4' : '#FFFAE4') +
    times(9, i =>
      rect(-1000 + i * 190, 60 - ((i * 67) % 90), 170, 200, isNight ? '#1E2A58' : '#B88A8A', 4, { opacity: 0.8 }),
    ) +
    rect(-1300, 140, 2600, 1200, water) +
    times(16, i =>
      rect(-420 + ((i * 61) % 90) + 20 * sway(time, 1, i / 7) - i * 5, 156 + i * 18, 150 + i * 9, 6, '#FFF0D0', 3, {
        opacity: 0.5,
      }),
    ) +
    // The quay, whose steps go down into the water.
    fill('M20 900V330H106V280H192V230H278V180H364V130H450V80H1300V900Z', '#8A7E84') +
    times(6, i => rect(step(i).x - 40, step(i).y, 900, 14, '#BEB2B0', 3)) +
    times(9, i => times(5, j => rect(440 + j * 130 + (i % 2) * 60, 170 + i * 44, 120, 36, '#7A6E76', 5))) +
    rect(690, -250, 14, 350, '#3A3444') +
    disc(697, -262, 28, '#FFF0C0') +
    shine(697, -262, 300, '#FFDFA0', 0.7) +
    (met ? met.body : '') +
    (leaves && climbs > 0.02 ? '' : place(fill('M-250 -26Q0 -60 250 -36L230 0H-230Z', '#5E3024'), boat) + person) +
    place(hull, boat) +
    (leaves && climbs > 0.02 ? person : '') +
    (met ? met.arm : '') +
    times(5, i =>
      rect(-520 + i * 110 + 14 * sway(time, 2, i / 4), 432 + (i % 2) * 10, 130, 7, '#FFFFFF', 4, { opacity: 0.35 }),
    ) +
    many(isSodden ? 9 : 0, 4, ({ between, next }) => {
      // Drops have their own phases and make four whole rounds, falling 260 to the feet and fading
      // out on the way, which hides the start of the next round.
      const own = (next() + time * 4) % 1;
      return disc(at.x + between(-50, 50), at.y - 260 + 260 * own, 5, '#E0F4FF', 9, { opacity: 0.8 * (1 - own) });
    });
  // Climbing needs the wide view, which drifts along with the stairs. Waving gets a closer one on
  // the boat, and in a loop that one is held still, so that its end fits its beginning.
  return (
    (leaves
      ? seen(scene, fit * mix(1, 1.05, time), mix(-20, 40, time), mix(0, 24, time))
      : seen(scene, fit * mix(1.2, 1.36, stage.isLoop ? 0 : time), -170, mix(80, 110, stage.isLoop ? 0 : time))) +
    edges(0.45)
  );
}

const POWDER = ['#F04A8A', '#F8B82E', '#3AB8E0', '#7AC84A', '#9A5AD8'];

/** It stands open, and whoever leaves is in it. */
const gate =
  line('M-170 -250Q0 -420 170 -250', '#3A4258', 16) +
  [-1, 1]
    .map(
      side =>
        rect(side * 170 - 32, -260, 64, 680, '#B86A4E', 4) +
        times(9, i => rect(side * 170 - 32, -200 + i * 70, 64, 6, '#8E4E3A')) +
        rect(side * 170 - 42, -284, 84, 30, '#E8D8C0', 5),
    )
    .join('');

/** All throw their papers, or colours, into the air, and one of them doesn't move. */
function lastday(time: number, stage: Stage) {
  // The text is tested for lower-case words throughout, and each test below switches one part of
  // the scene.
  const { told } = stage;
  const t = turned(time, stage);
  const fit = fits(stage, 600);
  const isHoli = /\b(?:colou?rs|powder|paint|holi)\b/.test(told);
  // Powder is thrown out of doors even if no yard or gate is named.
  const isOut = isHoli || /\b(?:gate|yard|outside)\b/.test(told);
  const seesHim = /\b(?:at|to|towards?|sees) (?:the|a|her|his) (?:\w+ )?(?:boy|guy|crush|friend|girl)\b/.test(told);
  const isHim = /\b(?:one|a) boy (?:who |that )?(?:stands?|doesn'?t|does not|is|isn'?t)\b/.test(told);
  // Shirts are white for the powder too, so that the stains show on them.
  const shirt = /\bwhite\b/.test(told) || isHoli ? '#F4F4FA' : '#5A7AB0';
  const looks = done(t, 0.5, 0.64);
  // The crowd starts at half strength and not at rest, so the first frame is lively already.
  const cheers = 0.5 + 0.5 * done(t, 0.02, 0.16);
  // Each entry is x, y and scale. The first six stand further back and the last four in front, and
  // the slices in the scene rely on that split at 6. The middle is left free for the one who
  // doesn't move.
  const places: readonly (readonly [number, number, number])[] = [
    [-560, 300, 0.62],
    [-400, 270, 0.56],
    [-250, 290, 0.6],
    [350, 286, 0.6],
    [470, 262, 0.56],
    [580, 300, 0.62],
    [-660, 410, 0.76],
    [-450, 420, 0.78],
    [470, 420, 0.78],
    [670, 410, 0.76],
  ];
  // Looks go by the index: two kinds, three hair colours and four skin tones repeat together only
  // after 12, so no two of these ten are alike.
  const crowd = places.map(([x, y, scale], i) => {
    // The absolute value turns the sway into hops that go up and never below the ground, and the
    // index shifts them so that they don't jump as one.
    const jump = Math.abs(sway(time, 3, i * 0.17)) * cheers;
    const one: One = {
      ...oneIn(i % 2 ? 'a boy' : 'a girl'),
      hair: ['#3A2A34', '#2A2030', '#5A3226'][i % 3]!,
      coat: shirt,
      skin: ['#E8B490', '#C98F68', '#D89E78', '#9A6444'][i % 4]!,
    };
    // The stains appear one person after another, 0.03 apart: the first fades in from 0.1 and the
    // last from 0.37.
    const stains = isHoli
      ? many(5, i + 3, ({ between, pick }) =>
          disc(between(-60, 60), between(-720, -540), between(18, 34), pick(POWDER), undefined, {
            opacity: 0.85 * done(t, 0.1 + i * 0.03, 0.3 + i * 0.03),
          }),
        )
      : '';
    // The shadow is placed apart from the figure, so it stays on the ground while the figure rises
    // by up to 44. The stains are inside and jump along.
    return (
      disc(x, y + 4, 90 * scale, '#120C26', 12 * scale, { opacity: 0.25 }) +
      place(
        whole(one, {
          view: 'front',
          garb: 'uniform',
          isGlad: true,
          gape: 0.5 + 0.5 * jump,
          hands: [
            [-150 - 20 * sway(time, 3, i / 5), -1020],
            [150 + 20 * sway(time, 3, i / 4), -1020],
          ],
        }) + stains,
        { x, y: y - 44 * jump, scale },
      )
    );
  });
  const flying = isHoli
    ? many(44, 8, ({ between, pick }, i) => {
        // Two whole rounds fit into time 0 to 1, so a loop closes. The index spreads the clouds
        // over the round.
        const own = (time * 2 + i * 0.37) % 1;
        const x = between(-780, 780);
        // The sine stops at 2.6, before it is back at zero, so a cloud hangs in the air while it
        // widens and fades. Within 170 of the middle the powder has 0.4 of its strength, to keep
        // the view there open.
        return disc(
          x + between(-80, 80) * own,
          60 - between(200, 420) * Math.sin(own * 2.6),
          34 + 90 * own,
          pick(POWDER),
          undefined,
          {
            opacity: 0.85 * (1 - own) * cheers * (Math.abs(x) < 170 ? 0.4 : 1),
          },
        );
      })
    : many(46, 8, ({ between }, i) => {
        const own = (time * 1 + i * 0.37) % 1;
        // Each sheet falls from -480 to 380 in its round, and its drift and turning follow its own
        // fall, so sheets don't swing in step.
        return place(rect(-24, -32, 48, 64, '#FFFFFF', 2) + times(4, j => rect(-16, -22 + j * 12, 32, 3, '#9AA4BC')), {
          x: between(-820, 820) + 40 * sway(own, 2, i / 9),
          y: -480 + 860 * own,
          turn: between(-60, 60) + 200 * sway(own, 1, i / 7),
          scale: between(0.7, 1.2),
        });
      });
  // The gaze starts low and lifts between 0.5 and 0.64, to the right if there is someone to see,
  // where he stands at x 210, and otherwise to the left. The eyes shut briefly around 0.48, just
  // before that. The smile waits until 0.8.
  const still: Pose = {
    view: 'front',
    garb: 'uniform',
    brow: -0.7,
    gaze: [mix(0, seesHim ? 1 : -0.9, looks), mix(0.8, 0, looks)],
    nod: mix(6, 0, looks),
    isGlad: seesHim && t > 0.8,
    shut: Math.abs(t - 0.48) < 0.02 ? 1 : 0,
    hands: [
      [-58, -478],
      [58, -478],
    ],
  };
  const one: One = { ...oneIn(isHim ? 'a boy' : 'a girl'), coat: shirt, hasTrousers: false };
  // The books lie between the two hands at 58 either side and are joined after the body, so they
  // are held in front of it.
  const books = rect(-76, -552, 152, 112, '#C8404A', 6) + rect(-68, -546, 140, 12, '#F8EED8', 2);
  // He smiles once the look is past 0.6, earlier than the still one does.
  const him = seesHim
    ? place(
        whole({ ...oneIn('a boy'), coat: shirt }, { view: 'front', garb: 'uniform', isGlad: looks > 0.6, brow: -0.3 }),
        { x: 210, y: 262, scale: 0.56 },
      )
    : '';
  // Indoors the lockers grow taller with each step away from the middle: the top goes up by 44 and
  // the bottom down by 30, which makes the corridor seem to run into the distance.
  const ground = isOut
    ? sky(['#6AB0E4', '#B8DCF2', '#F8F4E0'], -450, 160) +
      rect(-760, -230, 1520, 420, '#E8C49A') +
      rect(-800, -256, 1600, 34, '#B86A4E', 4) +
      times(
        12,
        i => rect(-710 + i * 122, -180, 70, 100, '#7AA8C8', 4) + rect(-710 + i * 122, -30, 70, 100, '#7AA8C8', 4),
      ) +
      rect(-1300, 190, 2600, 1200, '#D8C09A')
    : rect(-1300, -1300, 2600, 2600, '#F4E2BC') +
      fill('M-190 -200H190V190H-190Z', '#FFF8E0') +
      line('M0 -200V190M-190 -10H190', '#C8A880', 9) +
      [-1, 1]
        .map(side =>
          times(6, i =>
            fill(
              `M${side * (200 + i * 120)} ${-230 - i * 44}H${side * (312 + i * 120)}V${220 + i * 30}H${side * (200 + i * 120)}Z`,
              i % 2 ? '#3E8A98' : '#4E9AA8',
            ),
          ),
        )
        .join('') +
      fill('M-190 190H190L1300 900H-1300Z', '#D8A878') +
      shine(0, -40, 560, '#FFF6D0', 0.7);
  const near = { x: 0, y: 432, scale: 0.8 };
  // What flies comes between the two rows of the crowd, which gives the scene its depth, and the
  // still figure is last so that nothing covers it. The gate needs its own word; a yard alone is
  // outside but has none.
  const scene =
    ground +
    crowd.slice(0, 6).join('') +
    him +
    flying +
    crowd.slice(6).join('') +
    (/\bgates?\b/.test(told) ? gate : '') +
    shine(0, 0, 420, '#FFF8E0', 0.3 * looks) +
    disc(0, 434, 84, '#120C26', 13, { opacity: 0.3 }) +
    place(whole(one, still) + books, near);
  // In a loop the slow zoom is held at its starting value, because it would not come back by
  // itself.
  return seen(scene, fit * mix(0.97, 1.03, stage.isLoop ? 0 : time), 0, 14) + edges(0.4);
}

/**
 * Words about people that both entries below accept, kept in one place so that they stay alike.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} little old young elderly`;

/**
 * The word "waves" may mean a greeting or the sea, so the first entry turns away storms and big or
 * high waves. The second leaves out caps and hats, university, rain and other things its drawing
 * doesn't show.
 */
export const landings = {
  ashore: {
    tells: [
      /\b(?:rowing boat|row ?boat|boat|dinghy)\b/,
      /\b(?:waves?|waving|gets? out|getting out|steps? out|climbs? out|leaves? the boat|walks? up)\b/,
      /\b(?:boy|girl|child|kid|son|daughter|man|woman|he|she|guy)\b/,
    ],
    unless:
      /\b(?:storm\w*|(?:big|huge|giant|high) waves?|pirates?|two|they row|fish\w*|shark|monster|ghost|dog|cat|sinks?|sinking|police|body|island|detective|ship|ferry|kiss\w*)\b/,
    shows: `${FOLK} rowing row boat rowboat dinghy water sea river lake harbour harbor quay pier shore get out step climb leave walk go up stair steps look back turn wave sit wait there meet hug wet soak football soccer shirt jersey top red ten year old finally once long time evening sunset night moon after at last since home come`,
    draw: ashore,
  },
  lastday: {
    tells: [
      /\b(?:last day (?:of|at) (?:school|college)|graduation|school(?:'s)? (?:is )?(?:out|over)|end of school)\b/,
      /\b(?:throw\w*|toss\w*|cheer\w*|celebrat\w*|jump\w*|papers?|colou?rs|powder)\b/,
    ],
    unless: /\b(?:caps?|hats?|university|kiss\w*|rain\w*|teacher|bus|fight\w*|dog|fire|gun)\b/,
    shows: `${FOLK} last day school college graduation end out over everyone everybody all each other others throw toss cheer celebrate jump paper homework note notebook colour color powder paint holi white air corridor hallway yard gate middle crowd one still move stand alone look back sad quiet laugh`,
    draw: lastday,
  },
} satisfies Record<string, Tableau>;
