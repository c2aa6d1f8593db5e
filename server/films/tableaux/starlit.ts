/*
 * Draws five romantic evenings as SVG strings and offers them in one table, beside the word
 * patterns and vocabulary that go with each. A draw function reads the told text with regular
 * expressions to choose people, light and variants, then turns time into a few overlapping
 * progress values, its beats. Those beats drive poses, props and camera. Parts are joined as
 * strings, so whatever is added later is painted over what came before, and the order of the sums
 * matters. No state is kept between frames: the same time and stage must give the same picture.
 */
import { clipTo as clip, place } from '../../../assets/src/lib/svg';
import { groundOf, PLACE_WORDS, weatherOf } from './grounds';
import type { Stage, Tableau } from './kit';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Point,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
} from './kit';
import { facing, isHer, oneIn, pairIn, profile } from './pair';
import { heart } from './things';
import { company, type Place, type Pose, reach, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** Evenings that are remembered: on grass, on a roof, in a gondola, on one knee. */

/** From above: he was going to look at the stars. */
function stargazing(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Night wins over day and is also the default. A summer night has a day word but is vetoed by
  // night, and a text that mentions neither gets fireflies and a falling star.
  const isDay = /\b(?:clouds?|day|sun\w*|afternoon|summer)\b/.test(told) && !/\b(?:night|stars?)\b/.test(told);
  // A loop must end where it began, so time is bent into a there-and-back swing: 0 gives 0, 0.5
  // gives 1, and 1 gives 0 again. Beats built on t therefore run backwards in the second half,
  // while anything on plain time keeps going forward.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The gap between points ending at 0.26 and looks starting at 0.42 is where the star falls,
  // using those same two numbers further down. Move one and the others have to move too, or they
  // look up at an empty sky.
  const [points, looks, sees] = [done(t, 0.1, 0.26), done(t, 0.42, 0.54), done(t, 0.7, 0.8)];
  const tone = isDay ? ['#7EB860', '#94C870', '#6AA852'] : ['#3A6A5E', '#4E8672', '#2E584E'];
  // Fireflies are for the night, so by day the count is 0. They are built here but added after the
  // couple, which lets them drift in front of the faces.
  const glow = many(isDay ? 0 : 46, 6, ({ between }, i) => {
    // Negative sway is cut to 0, so a firefly goes fully dark for a while instead of getting a
    // negative strength. Rate 1 or 2 and the shift by i / 11 keep neighbours from blinking
    // together.
    const own = Math.max(0, sway(time, 1 + (i % 2), i / 11));
    return shine(
      between(-800, 800) + 24 * sway(time, 1, i / 5),
      between(-440, 440) + 24 * sway(time, 1, i / 7),
      30,
      '#F4FF9A',
      own,
    );
  });
  // Painted from the ground up: grass, flowers, then at night a blue wash, and the people after
  // it, so the wash dims the meadow but not their faces. She is turned 184 against his 5, which
  // puts them nearly head to head. Cloud shadows or the star come later still, to pass over both.
  const scene =
    rect(-1300, -1300, 2600, 2600, tone[0]!) +
    many(330, 4, ({ between }, i) => {
      const [x, y] = [between(-900, 900), between(-560, 900)];
      // The q is relative to the root at x, y, which does not sway. The bend moves by 4 and the
      // tip by 6, so a blade leans from its foot instead of sliding over the ground.
      return line(
        `M${x} ${y}q${between(-10, 10) + 4 * sway(time, 1, i / 9)} ${-between(20, 44)} ${between(-16, 16) + 6 * sway(time, 1, i / 9)} ${-between(46, 84)}`,
        tone[1 + (i % 2)]!,
        7,
      );
    }) +
    many(60, 8, ({ between, pick }) =>
      disc(between(-850, 850), between(-500, 800), between(6, 12), pick(['#FFFFFF', '#F4D26A', '#F0A8C0']), undefined, {
        opacity: isDay ? 1 : 0.5,
      }),
    ) +
    (isDay ? '' : rect(-1300, -1300, 2600, 2600, '#16205A', 0, { opacity: 0.2 })) +
    shine(0, -40, 560, isDay ? '#FFF6C8' : '#C8D8FF', 0.4) +
    // Their heads are together, and their feet in different counties.
    place(
      facing(he, {
        gaze: [looks > 0.1 ? 1.3 * looks : 0, -0.4 * (1 - looks)],
        isGlad: true,
        nod: 7 * looks,
        gape: 0.3 * points * (1 - looks),
      }),
      { x: -112, y: 60, turn: 5, scale: 1.1 },
    ) +
    place(
      facing(she, {
        gaze: [1.3 * sees, -0.4 * (1 - sees)],
        isGlad: true,
        nod: -6 * sees,
        gape: points * (1 - sees) * 0.4,
        shut: Math.abs(t - 0.5) < 0.02 ? 1 : 0,
      }),
      { x: 128, y: -50, turn: 184, scale: 1.06 },
    ) +
    glow +
    // What they see is seen on them.
    (isDay
      ? many(5, 3, ({ between }, i) =>
          disc(-1100 + ((i * 520 + 500 * time) % 2300), between(-330, 330), between(200, 330), '#2A4A2E', 130, {
            opacity: 0.16,
          }),
        )
      : place(line('M0 0L-190 70', '#FFFFFF', 7, { opacity: 0.9 }) + shine(0, 0, 70, '#FFFFFF', 0.9), {
          x: mix(900, -900, done(t, 0.26, 0.42)),
          y: mix(-470, -150, done(t, 0.26, 0.42)),
        })) +
    times(3, i => {
      // Two full rounds per run, with the three hearts a third apart: at time 0.25, heart 1 stands
      // at 0.5 + 0.33 = 0.83. A whole number of rounds makes time 0 and time 1 agree, which a loop
      // needs.
      const own = (time * 2 + i / 3) % 1;
      // The sine brings the size to about 0 at both ends of a round, hiding the jump from the top
      // back to the bottom. Multiplying by sees holds all hearts back until she has seen it too.
      return place(heart, {
        x: 40 * Math.sin(own * 6 + i * 2),
        y: -150 - 190 * own,
        scale: 0.8 * Math.sin(own * 3.14) * sees,
      });
    });
  // The view starts close and draws back. It follows t rather than time, so in a loop it comes in
  // again by the end.
  return seen(scene, mix(1.16, 1, t), 0, mix(30, 10, t)) + edges(0.5);
}

/** Up there, the town is very small, and the gondola too. */
function ferrisWheel(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The climb begins at -0.1, so the first frame is already under way. Kisses stays 0 unless the
  // text asks for a kiss, and with it the closed eyes and the final zoom stay away.
  const [up, leans, kisses] = [done(t, -0.1, 0.7), done(t, 0.3, 0.5), /\bkiss\w*/.test(told) ? done(t, 0.6, 0.78) : 0];
  // True for sunset, evening and dusk words; it selects the warm sky, the purple houses and 20
  // stars instead of 90. All other texts get the night.
  const isDay = /\b(?:sunset|evening|dusk)\b/.test(told);
  const rock = 1.6 * sway(time, 1);
  // Leaning covers at most 0.4 of the way from 330 to 218, about 285, and a kiss covers the rest.
  // Taking the larger of the two, not their sum, lets the kiss take over without a jump and never
  // brings them closer than 218. Half goes to each side of the cabin.
  const apart = mix(330, 218, Math.max(leans * 0.4, kisses));
  // The cabin hardly moves; the ride is told by its surroundings. As up grows, the town sinks by
  // 330 and shrinks while the hub of the wheel drops from -200 to 900. The couple are clipped to
  // the cabin's opening, and the front panel, painted after them, hides the cut edge. Their hands
  // come last, to rest on the rail.
  const scene =
    sky(isDay ? ['#5A4A9A', '#E8788A', '#FFC070'] : ['#0E1238', '#2A2A68', '#6E4A86'], -450, 250) +
    starlight(isDay ? 20 : 90, 60, { time }) +
    place(
      times(15, i => {
        // The remainder gives an uneven skyline that is the same in every frame: house 3 has 213 %
        // 210 = 3, so it is 153 high. Heights run from 150 to 359 at most.
        const high = 150 + ((i * 71) % 210);
        // Eight windows, two across and four down. The test leaves out every fourth one, and i * 3
        // shifts the dark pair from house to house: house 0 lacks windows 0 and 4, house 1 lacks 1
        // and 5.
        return (
          rect(-1100 + i * 150, 300 - high, 146, 900, isDay ? '#6E4678' : '#1C1E4A') +
          times(8, k =>
            (i * 3 + k) % 4
              ? rect(-1084 + i * 150 + (k % 2) * 60, 322 - high + Math.floor(k / 2) * 50, 28, 30, '#FFD080', 2, {
                  opacity: 0.85,
                })
              : '',
          )
        );
      }) +
        many(60, 4, ({ between }, i) =>
          disc(
            between(-900, 900),
            between(330, 700),
            between(5, 13),
            ['#FFD25A', '#FF7A9A', '#7AD8FF'][i % 3]!,
            undefined,
            { opacity: 0.7 + 0.3 * sway(time, 2, i / 7) },
          ),
        ),
      { y: mix(0, 330, up), scale: mix(1.1, 0.8, up) },
    ) +
    // The wheel behind them, as large as the evening.
    place(
      disc(0, 0, 900, 'none', 900, { stroke: '#E8E4F8', strokeWidth: 16 }) +
        disc(0, 0, 840, 'none', 840, { stroke: '#8A84B8', strokeWidth: 8 }) +
        times(24, i =>
          place(
            line('M0 0V-900', '#8A84B8', 7) +
              disc(0, -900, 15, ['#FFD25A', '#FF7A9A', '#7AD8FF'][i % 3]!) +
              shine(0, -900, 70, ['#FFD25A', '#FF7A9A', '#7AD8FF'][i % 3]!, 0.6 + 0.4 * sway(time, 3, i / 5)),
            { turn: i * 15 + 30 * time },
          ),
        ),
      { x: mix(-900, -240, up), y: mix(-200, 900, up) },
    ) +
    place(
      line('M0 -430V-300', '#E8E4F8', 18) +
        fill('M-370 -300Q0 -390 370 -300L390 -250H-390Z', '#E8506A') +
        times(6, i =>
          fill(`M${-390 + i * 130} -250H${-325 + i * 130}L${-320 + i * 122} -320L${-370 + i * 124} -300Z`, '#FFF0E0', {
            opacity: 0.9,
          }),
        ) +
        rect(-366, -250, 18, 480, '#F4E8F0') +
        rect(348, -250, 18, 480, '#F4E8F0') +
        shine(0, -160, 360, '#FFE0A8', 0.6) +
        `<g clip-path="${clip('M-400 -300H400V180H-400Z')}">${
          place(profile(he, { isGlad: true, shut: kisses, nod: 7 * kisses + 4 * leans }), {
            x: -apart / 2,
            y: -40,
            scale: 0.94,
          }) +
          place(profile(she, { isGlad: true, shut: kisses, nod: -6 * kisses - 3 * leans }), {
            x: apart / 2,
            y: -26,
            scale: 0.92,
            flip: true,
          })
        }</g>` +
        rect(-400, 150, 800, 200, '#E8506A', 30) +
        rect(-400, 150, 800, 26, '#F88AA0', 13) +
        times(5, i => place(heart, { x: -300 + i * 150, y: 256, scale: 1.2 })) +
        disc(-20, 150, 27, he.skin, 20) +
        disc(20, 148, 26, she.skin, 20),
      { x: 0, y: 50, turn: rock },
    );
  return seen(scene, mix(1, 1.22, kisses), 0, mix(0, 10, kisses)) + edges(0.5);
}

/** The wind knows her, and has brought flowers. */
function roofGirl(time: number, stage: Stage) {
  const { told } = stage;
  const named = oneIn(told);
  // The text overrules what came with the named person. Long hair is the default for a girl, and
  // one word may stand between short and hair, so short silver hair also turns it off.
  const one = { ...named, isMan: !isHer(told), isLong: isHer(told) && !/\bshort (?:\w+ )?hair/.test(told) };
  const isNight = /\b(?:night|moon|stars?)\b/.test(told);
  const weeps = /\b(?:cr(?:y|ies|ying)|tears?|sad)\b/.test(told);
  // Outline of one lock blown to the left. A larger ahead hangs it lower and shifts its phase; a
  // larger reachOut moves the tip further out, from -420 to -480 for 60. The two points at the
  // head carry no sway, so the hair stays attached while the rest moves.
  const wave = (ahead: number, reachOut: number) => {
    // Added at some points of the outline and subtracted at others, so the lock ripples instead of
    // moving up and down as one piece.
    const s = 26 * sway(time, 2, ahead);
    return `M-60 ${-96 + ahead * 30}Q${-190 - reachOut * 0.2} ${-120 + ahead * 90 + s} ${-260 - reachOut * 0.5} ${-40 + ahead * 110 - s}T${-420 - reachOut} ${-20 + ahead * 150 + s}Q${-260 - reachOut * 0.4} ${40 + ahead * 150 - s} -90 ${70 + ahead * 60}Z`;
  };
  // Each lock is painted twice, in the hair colour and then with a 7 percent veil, light and dark
  // by turns; without the veil four locks of one colour would merge. The upper ones reach
  // furthest, 60 down to -60.
  const strands = one.isLong
    ? [0, 0.35, 0.7, 1]
        .map(
          (ahead, i) =>
            fill(wave(ahead, 60 - i * 40), one.hair) +
            fill(wave(ahead, 60 - i * 40), i % 2 ? '#FFFFFF' : '#120C26', { opacity: 0.07 }),
        )
        .join('')
    : '';
  // The locks go behind the head and one more wave goes over it, so the hair surrounds the face.
  // The petals are last and fly in front of everything. A tear, if she weeps, falls twice per run.
  const scene =
    sky(isNight ? ['#101640', '#2E3470', '#8A6AA0'] : ['#5AA0E0', '#B8D8F4', '#FFE4E8'], -450, 250) +
    (isNight
      ? starlight(90, 60, { time })
      : many(9, 5, ({ between }, i) =>
          disc(-1000 + ((i * 250 + 120 * time) % 2100), between(-360, -60), between(110, 190), '#FFFFFF', 46, {
            opacity: 0.7,
          }),
        )) +
    shine(420, -200, 560, isNight ? '#E8E4FF' : '#FFF8DC', 0.8) +
    times(15, i =>
      rect(
        -1050 + i * 150,
        130 - ((i * 89) % 220),
        146,
        900,
        isNight ? ['#2A2E62', '#343870'][i % 2]! : ['#A8BCD8', '#B8CAE2'][i % 2]!,
      ),
    ) +
    rect(-1300, 250, 2600, 900, isNight ? '#3A3E6E' : '#C4CCDA') +
    times(27, i => rect(-1300 + i * 100, 40, 9, 220, isNight ? '#5A5E90' : '#8A96AC')) +
    [40, 140].map(y => rect(-1300, y, 2600, 10, isNight ? '#6A6EA0' : '#9AA6BC')).join('') +
    place(
      strands +
        profile(one, {
          isGlad: !weeps && time > 0.4,
          nod: -5 + 3 * sway(time, 1),
          shut: Math.abs(time - 0.5) < 0.03 ? 1 : 0,
          brow: weeps ? -0.9 : 0,
        }) +
        (one.isLong ? fill(wave(0.2, 10), one.hair) : '') +
        (weeps ? disc(64 - 10 * time, 10 + 70 * ((time * 2) % 1), 7, '#CDEBFF', 11) : '') +
        // A ribbon, as everybody has there.
        fill(
          `M10 150Q-20 ${180 + 10 * sway(time, 2)} -70 ${230 + 20 * sway(time, 2)}L-40 ${240 + 20 * sway(time, 2)}Q0 190 26 168Z`,
          '#E8405A',
        ),
      { x: 60, y: 0, scale: 1.16 },
    ) +
    many(80, 9, ({ between, next, pick }, i) => {
      // A random start for each petal, plus one or two whole crossings per run, so each is back at
      // its start when time reaches 1.
      const own = (next() + time * (1 + (i % 2))) % 1;
      // Petals travel from right to left, the way the hair blows. Each seventh is about twice as
      // large, which gives some depth.
      return place(disc(0, 0, i % 7 ? 11 : 24, pick(['#F8A8C0', '#FFD0DC', '#F07A9C']), i % 7 ? 6 : 13), {
        x: 950 - 1900 * own,
        y: between(-430, 430) + 60 * Math.sin(own * 9 + i),
        turn: 900 * own + i * 40,
      });
    });
  // A steady zoom would snap back when a loop restarts, so a loop holds 1.06 instead.
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.18, time), 0, 0) + edges(0.35);
}

/** He has carried it around since March. */
function kneelsRing(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Up to three words may stand between her and the verb, so the girl in red kneels still counts.
  // Otherwise he is the one who asks.
  const isHers = /\b(?:she|woman|girl|girlfriend) (?:\w+ ){0,3}(?:proposes|kneels|goes down|gets down)\b/.test(told);
  // From here on the roles count, not the sexes: his and pose belong to whoever asks, hers to
  // whoever is asked, even when she is the one on her knee.
  const [asks, asked] = isHers ? [she, he] : [he, she];
  const refuses = /\b(?:says? no|refus\w*|shakes? her head|runs? away|leaves)\b/.test(told);
  // A loop holds the story at 0.6: kneeling, box open, the answer half given, nobody up yet. Just
  // the parts that use plain time still move.
  const t = stage.isLoop ? 0.6 : time;
  // The order is kneel, open, answer, rise. Yes means that the answer is being given, whichever it
  // is, and it also runs on a refusal, where it drives the shaking head. A refusal keeps rises at
  // 0, and so rules out the embrace and the hearts.
  const [kneels, opens, yes, rises] = [
    done(t, 0.06, 0.24),
    done(t, 0.28, 0.4),
    done(t, 0.54, 0.66),
    refuses ? 0 : done(t, 0.72, 0.86),
  ];
  // Goes to 1 with the kneeling and back to 0 with the rising; after a refusal it stays at 1, and
  // the asker stays down.
  const down = kneels * (1 - rises);
  // Rising also brings them together: the distance between the two shrinks from 330 to 108.
  const his: Place = { x: mix(-170, -58, rises), y: 424, scale: 0.8 };
  const hers: Place = { x: mix(160, 50, rises), y: 424, scale: 0.76, flip: true };
  // Hips sink by 200 while the feet spread to 108 and -150, which makes the kneeling. Hands are in
  // the figure's own units, except for the embrace: past 0.6 of the rising, reach is handed points
  // on the other person in scene units, such as 424 - 0.76 * 600 = -32.
  const pose: Pose = {
    hips: [0, 200 * down],
    feet: [
      [mix(22, 108, down), 0],
      [mix(-14, -150, down), 0],
    ],
    isGlad: true,
    shut: rises,
    nod: mix(0, -14, down) + 8 * rises,
    brow: yes > 0.5 ? 0 : -0.5,
    hands:
      rises > 0.6
        ? [reach(his, [hers.x + 20, 424 - 0.76 * 600]), reach(his, [hers.x + 20, 424 - 0.76 * 690])]
        : [
            [mix(42, 150, opens), mix(-476, -500, opens)],
            [mix(16, 170, opens), mix(-476, -520, opens)],
          ],
  };
  // The box is drawn in the scene, not in the hand, so its spot is worked out from the asker's
  // place: -170 + 0.8 * 214 = 1.2 across and 424 - 0.8 * 540 = -8 down. The 0.8 and 424 repeat the
  // values in his and must change with them.
  const box: Point = [his.x + 0.8 * 214, 424 - 0.8 * 540];
  // Drawn around its own origin and placed at box later. The lid tilts by up to 70 degrees, and
  // the ring appears once it is half open. The whole thing shows from the first opening until the
  // rising passes 0.2, before the arms close.
  const ring =
    rect(-26, -8, 52, 30, '#8E1E3A', 5) +
    place(rect(-26, -26, 52, 26, '#A82A48', 5), { y: -8, turn: -70 * opens }) +
    (opens > 0.5
      ? disc(0, -14, 13, 'none', 13, { stroke: '#F4C84A', strokeWidth: 5 }) +
        fill('M0 -40L12 -30L0 -18L-12 -30Z', '#E4F8FF') +
        shine(0, -30, 70, '#FFFFFF', 0.6 + 0.4 * sway(time, 3))
      : '');
  // Where the hands fly to, up by the face, as the box opens. The fixed pair type lets both
  // entries be read without the exclamation mark that tone needs.
  const shock: readonly [Point, Point] = [
    [56, -860],
    [46, -850],
  ];
  // The asked one's hands have three stages: shock while the answer is pending, the default once
  // yes reaches 0.9, and the embrace after 0.6 of the rising. Consent nods one way through
  // Math.abs; refusal swings to both sides and fades out between 0.7 and 0.8.
  const scene =
    groundOf(time, told) +
    shine(0, -40, 520, '#FFE9C8', 0.25 + 0.35 * yes) +
    company(
      [
        [asks, pose, his],
        [
          asked,
          {
            isGlad: !refuses && yes > 0.2,
            gape: opens * (1 - rises) * (refuses ? 0.4 : 0.8),
            brow: opens > 0.2 && yes < 0.5 ? -0.6 : refuses ? -1 : 0,
            nod: refuses
              ? 10 * Math.sin(time * 40) * yes * (1 - done(t, 0.7, 0.8))
              : 12 * Math.abs(Math.sin(time * 30)) * yes * (1 - rises),
            shut: rises,
            hands:
              rises > 0.6
                ? [reach(hers, [his.x - 10, 424 - 0.8 * 760]), reach(hers, [his.x - 14, 424 - 0.8 * 790])]
                : opens > 0 && yes < 0.9
                  ? [mix2([42, -476], shock[0], opens), mix2([16, -476], shock[1], opens)]
                  : undefined,
          },
          hers,
        ],
      ],
      opens > 0 && rises < 0.2 ? place(ring, { x: box[0], y: box[1], scale: 1.2 }) : '',
    ) +
    times(5, i => {
      const own = (time * 2 + i / 5) % 1;
      return place(heart, {
        x: 70 * Math.sin(own * 6 + i * 2),
        y: -330 - 120 * own,
        scale: Math.sin(own * 3.14) * rises,
      });
    }) +
    weatherOf(time, told);
  const near = done(t, 0.24, 0.6);
  // The camera closes in from the opening of the box until the answer, then moves another 50 along
  // with the rising.
  return seen(scene, mix(1, 1.3, near), mix(0, 0, near), mix(0, -40, near) - 50 * rises) + edges(0.45);
}
/**
 * Blends two points, each coordinate on its own; part 0 gives the first and 1 the second. A const
 * may stand below kneelsRing because it is read when a frame is drawn, after the module has
 * loaded.
 */
const mix2 = ([ax, ay]: Point, [bx, by]: Point, part: number): Point => [mix(ax, bx, part), mix(ay, by, part)];

/** She is on the second floor, and awake. */
function serenade(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Chooses between two stories: with music there is a guitar and notes, without it a pebble.
  const plays = /\b(?:guitar|sings?|singing|serenad\w*|plays?|song)\b/.test(told);
  // 0.7 is where the last beat ends, so a loop shows the window lit and open and her smiling, with
  // the pebble already down.
  const t = stage.isLoop ? 0.7 : time;
  // Cause before effect: the throw, then light, then the window, then the smile. The pebble's own
  // flight ends at 0.3, just after the light starts at 0.28. With music throws stays 0.
  const [throws, lights, opens, smiles] = [
    plays ? 0 : done(t, 0.12, 0.26),
    done(t, 0.28, 0.34),
    done(t, 0.4, 0.54),
    done(t, 0.58, 0.7),
  ];
  const his: Place = { x: -240, y: 432, scale: 0.68 };
  // Drawn lying flat with the neck to the right; the turn of -22 raises it when it is placed. It
  // is painted after him and in scene units, so his scale does not shrink it.
  const guitar =
    fill('M-60 0Q-70 -44 -26 -44Q-4 -34 14 -38Q44 -40 44 0Q44 40 14 38Q-4 34 -26 44Q-70 44 -60 0Z', '#C87A3A') +
    disc(-6, 0, 15, '#3A2420') +
    line('M20 0H170', '#5A3424', 13) +
    rect(164, -13, 34, 26, '#3A2420', 5) +
    line('M-40 0H170', '#F4E8D0', 2);
  // The opening inside the frame. She rises from 130 to -140 behind it, and the clip keeps her
  // hidden below the sill until she is up.
  const hole = 'M60 -330H340V-20H60Z';
  // The casements open by narrowing from 140 to 26 at their hinges, x 60 and x 340, the right one
  // being a mirrored left one. Sill and flowers come after her, so she stands behind them. The
  // pebble flies in an arc 130 high, then drops with the square of its progress, a quarter of the
  // 600 at half time.
  const scene =
    sky(['#101640', '#2E3470', '#6A5688'], -450, 250) +
    starlight(80, 60, { time }) +
    disc(-430, -310, 66, '#FFF6D8') +
    shine(-430, -310, 340, '#E8E4FF', 0.6) +
    times(7, i => disc(-900 + i * 130, 250, 130, i % 2 ? '#1E3A4E' : '#26465A', 110)) +
    rect(-30, -700, 1300, 1100, '#8A5A56') +
    times(13, r =>
      times(8, i => ((i * 3 + r) % 5 ? '' : rect(-10 + i * 110 + (r % 2) * 50, -470 + r * 70, 84, 26, '#7A4C4A', 4))),
    ) +
    // Ivy that has held worse.
    many(60, 7, ({ between }, i) =>
      disc(-20 + between(-26, 90) * (0.4 + i / 80), 390 - i * 13, between(16, 30), i % 2 ? '#3E7A52' : '#2E6444'),
    ) +
    rect(36, -354, 328, 358, '#E8D8C8', 6) +
    `<g clip-path="${clip(hole)}">${rect(60, -330, 280, 320, lights > 0.5 ? '#FFD890' : '#1E2454') + (lights > 0.5 ? shine(200, -260, 260, '#FFF6D0', 0.8) : '') + (opens > 0 ? place(facing(she, { isGlad: smiles > 0.2, gape: opens * (1 - smiles) * 0.5, gaze: [-0.9, 0.9], nod: -7 * smiles }), { x: 200, y: mix(130, -140, opens), scale: 0.82 }) : '')}</g>` +
    [-1, 1]
      .map(side =>
        place(
          rect(0, -330, mix(140, 26, opens), 310, '#A8C4E0', 0, { opacity: 0.55 }) +
            line(`M0 -330H${mix(140, 26, opens)}V-20H0Z`, '#F4E8DC', 11),
          { x: 200 + side * 140, flip: side > 0 },
        ),
      )
      .join('') +
    rect(20, -6, 360, 30, '#E8D8C8', 6) +
    times(
      13,
      i =>
        line(`M${40 + i * 27} -8q${5 * sway(time, 1, i / 6)} -14 ${6 * sway(time, 1, i / 6)} -24`, '#3E7A5A', 7) +
        disc(40 + i * 27 + 6 * sway(time, 1, i / 6), -36, 12, ['#F08AA8', '#FFFFFF', '#F4C05A'][i % 3]!),
    ) +
    rect(-1300, 330, 2600, 1200, '#2E4A4A') +
    (lights > 0.5 ? fill('M60 -20H340L180 430H-420Z', '#FFE0A0', { opacity: 0.13 }) : '') +
    standing(
      he,
      {
        isGlad: smiles > 0 || plays,
        gape: plays ? 0.4 + 0.3 * sway(time, 5) : 0,
        nod: -22,
        lean: -3,
        hands: plays
          ? [
              [200, -650],
              [50, -590 + 16 * sway(time, 8)],
            ]
          : [undefined, throws > 0 && throws < 1 ? [mix(-90, 190, throws), -900] : [60, -560]],
      },
      his,
    ) +
    (plays
      ? place(guitar, { x: his.x + 40, y: 432 - 0.68 * 600, turn: -22, scale: 1 })
      : throws === 0
        ? ''
        : place(disc(0, 0, 9, '#D8D4E8'), {
            x: mix(-150, 190, done(t, 0.18, 0.3)),
            y:
              mix(-110, -180, done(t, 0.18, 0.3)) -
              130 * Math.sin(done(t, 0.18, 0.3) * 3.14) +
              600 * done(t, 0.3, 0.42) ** 2,
          })) +
    (plays
      ? times(5, i => {
          const own = (time * 2 + i / 5) % 1;
          // Notes go from the guitar up to the window, and are size 0 at both ends so that none
          // pops in or out.
          return place(disc(0, 0, 13, '#FFE9A8', 10) + line('M11 0V-50Q30 -42 30 -24', '#FFE9A8', 6), {
            x: mix(-180, 180, own) + 20 * Math.sin(own * 9 + i),
            y: mix(40, -220, own),
            scale: Math.sin(own * 3.14),
          });
        })
      : '') +
    times(4, i => {
      const own = (time * 2 + i / 4) % 1;
      // They rise from her window, not from him, and wait for smiles.
      return place(heart, {
        x: 200 + 60 * Math.sin(own * 6 + i * 2),
        y: -250 - 120 * own,
        scale: Math.sin(own * 3.14) * smiles,
      });
    });
  return seen(scene, mix(1, 1.12, t), mix(0, 10, t), mix(0, -20, t)) + edges(0.5);
}

/**
 * Words for people, clothes and places that all five entries share; each shows adds its own after
 * them.
 */
const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * Patterns are kept apart by idea, so stargazing has one each for lying, place and sky, whereas
 * proposes alone matches both of kneelsring's. Words in unless belong to other pictures: gondola
 * also fits Venice or a ski lift. None has the g flag, so test remembers nothing between calls.
 * With satisfies the entries are checked as Tableau while the exact keys stay known.
 */
export const starlit = {
  stargazing: {
    tells: [
      /\b(?:l(?:ie|ies|ying)|lay\w*|on their backs?)\b/,
      /\b(?:grass|meadow|field|hood|blanket|roof|hill|lawn)\b/,
      /\b(?:stars?|sky|clouds?|night|together|watch\w*|look\w*)\b/,
    ],
    unless:
      /\b(?:dead|body|wounded|soldier|snow angel|dog|cat|horse|sheep|alone|ufo|alien|sniper|robot|dragon|gun|bicycle|bike|crashed|cow)\b/,
    shows: `${LOOK} lie lay back grass meadow field blanket lawn star sky cloud watch look count point shooting falling firefly hold together next talk laugh dream head flower lying`,
    draw: stargazing,
  },
  ferriswheel: {
    tells: [
      /\bferris wheel|\bbig wheel\b|\bgondola\b/,
      /\b(?:two|couple|they|girls|boys|friends|he|she|kiss\w*|hold\w*|boy and|girl and)\b/,
    ],
    unless:
      /\b(?:venice|canal|rolls?|breaks?|falls?|collaps\w*|abandoned|empty|ghost|clown|ski|cable|zombie\w*|robot|dinosaur|explo\w*)\b/,
    shows: `${LOOK} ferris wheel big gondola cabin top kiss hold sit ride fair carnival funfair amusement light town below glow shine stop first almost shy fear height up`,
    draw: ferrisWheel,
  },
  roofgirl: {
    tells: [
      /\b(?:roof\w*)\b/,
      /\b(?:wind\w*|blow\w*|petals?|blossoms?|breeze)\b/,
      /\b(?:girl|boy|woman|man|she|he|schoolgirl|student)\b/,
    ],
    unless:
      /\b(?:ninja|jump\w*|fight\w*|fall\w* off|two|couple|sniper|runs? over|cat|robot|gun|burn\w*|sword|kiss\w*|friends|assassin|dragon|batman|superhero|chas\w*|thief|leap\w*|ledge|edge)\b/,
    shows: `${LOOK} anime roof rooftop stand long short silver wind blow breeze petal blossom cherry fly past drift sky cloud fence school run open door stairs cry smile everywhere alone look skirt ribbon skyline`,
    draw: roofGirl,
  },
  kneelsring: {
    tells: [
      /\b(?:propos(?:es?|ing|al)|one knee|kneels?|kneeling|marry)\b/,
      /\b(?:ring|propos(?:es?|ing|al)|marry|says? yes|say yes|one knee)\b/,
    ],
    unless:
      /\b(?:plan|business|robot|knight|queen|dragon|train|plane|stadium|boat|dog|cat|eats?|eaten|swallow\w*|seagull|grave|sword|prays?|wounded|cinema|screen|zombie\w*|skeleton)\b/,
    shows: `${LOOK} propose proposal marriage marry kneel knee ring box open say yes no refuse shake cry happy hug go get down front girlfriend boyfriend surprise put finger restaurant mountain top`,
    draw: kneelsRing,
  },
  serenade: {
    tells: [
      /\b(?:windows?|balcony)\b/,
      /\b(?:guitar|sings?|singing|serenad\w*|pebbles?|stones?|romeo|juliet)\b/,
      /\b(?:he|she|boy|girl|her|romeo|man|woman)\b/,
    ],
    unless:
      /\b(?:breaks?|smash\w*|riot|bird|cat|dog|busker|train|stage|concert|opposite|ghost|courtyard|rain drops|king)\b/,
    shows: `${LOOK} window balcony guitar sing serenade play song music throw pebble stone romeo juliet below under look down up open smile wave light love her his small julies juliets`,
    draw: serenade,
  },
} satisfies Record<string, Tableau>;
