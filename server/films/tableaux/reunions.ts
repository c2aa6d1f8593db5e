/*
 * Builds SVG markup for three love scenes, a quarrel, a reunion at a station or airport and a
 * wedding dance, and exports each drawing function next to the patterns and vocabulary that
 * describe it. A draw function gets the time and a stage, casts two people from the words in
 * stage.told with pairIn, and uses regular expressions on the same words to choose backdrop, mood
 * and dress. It then joins strings from back to front, since later SVG covers earlier SVG, and
 * hands the result to seen for framing. When stage.isLoop is set, one-way progress is pinned to a
 * fixed value while the small repeating motions go on.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { arm, pairIn, profile } from './pair';
import { falling } from './rain';
import { where } from './romance';
import { shelves } from './rooms';
import { guests, waltz } from './waltz';
import { company, type Place, reach, strides } from './whole';
import { ANYBODY, WORN } from './words';

/** What love stories are made of between the first look and the last page: a quarrel, a wedding, an airport. */

/** They have said it all, and say it again. */
function argues(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // A library is the one place with a set of its own here. It also turns on the flying books
  // further down, so the two have to be switched by the same test.
  const isLibrary = /\blibrary\b/.test(told);
  // Each of them lets the other nearly finish.
  const [his, hers] = [Math.max(0, sway(time, 2)), Math.max(0, sway(time, 2, 0.5))];
  // A loop can't creep closer and then jump back, so it stays halfway: 410 between the two and a
  // zoom of 1.08. Played once, the scene closes in until time 0.9.
  const near = stage.isLoop ? 0.5 : done(time, 0, 0.9);
  // The gap between the pair, shared by the speakers, the streaks and the red marks. Each stands
  // at half of it, so 470 puts them at -235 and 235, and 350 at -175 and 175.
  const apart = mix(470, 350, near);
  // One short stroke that starts at the hand. It is drawn in the speaker's own coordinates, so
  // side 1 serves her as well: the whole figure is mirrored afterwards.
  const fingers = (x: number, y: number, side: number, skin: string) => line(`M${x} ${y}l${side * 46} -10`, skin, 15);
  // Draws either of them facing the same way, then flips her. Only the outer place knows left from
  // right, so a change to the pose inside applies to both.
  const speaker = (isMan: boolean) => {
    const one = isMan ? he : she;
    const says = isMan ? his : hers;
    // Goes from (40, 300) in silence to (128, 150) at full voice. The arm's curve, the palm and
    // the fingers all start from this one point, which keeps them joined while it moves.
    const hand = { x: mix(40, 128, says), y: mix(300, 150, says) };
    // Whoever speaks leans 14 towards the other: at a gap of 470 he goes from -235 to -221 and she
    // from 235 to 221. The mouth flutters between half and all of says, so it closes by itself in
    // silence. Only she blinks, and only while she is quiet.
    return place(
      profile(one, {
        brow: 1,
        gape: says * (0.75 + 0.25 * Math.sin(time * 90)),
        nod: mix(-3, 7, says),
        shut: says < 0.05 && !isMan && Math.sin(time * 12) > 0.9 ? 1 : 0,
      }) +
        arm(
          `M-30 236Q${mix(30, 20, says)} ${mix(400, 330, says)} ${hand.x - 20} ${hand.y + 18}`,
          hand.x + 4,
          hand.y + 6,
          one,
          52,
        ) +
        fingers(hand.x + 16, hand.y, 1, one.skin),
      { x: (isMan ? -apart : apart) / 2 + (isMan ? 14 : -14) * says, y: isMan ? -20 : 6, flip: !isMan },
    );
  };
  // Four streaks run from the speaker towards the middle and fan out: they start 30 apart and end
  // 48 apart. Both length and opacity follow says, so they vanish in silence. The red mark behind
  // the speaker stays and merely swells from 0.9 to 1.2.
  const anger = (side: number, says: number) =>
    times(4, i =>
      line(
        `M${side * (apart / 2 - 150)} ${-60 + i * 30}L${side * (apart / 2 - 150 - 60 * says)} ${-84 + i * 48}`,
        '#FFE9A0',
        9,
        { opacity: says },
      ),
    ) +
    place(line('M-24 -8L-8 -8L-8 -24M24 -8L8 -8L8 -24M-24 8L-8 8L-8 24M24 8L8 8L8 24', '#E8404A', 8), {
      x: side * (apart / 2 + 96),
      y: -160,
      scale: 0.9 + 0.3 * says,
    });
  // The library wall is built here from shelves and a warm glow. Every other place is left to
  // where, which gets the whole stage and can read the words for itself.
  const back = isLibrary
    ? rect(-1300, -1300, 2600, 2600, '#5A3428') + shelves(-1048, 9) + shine(0, -260, 760, '#FFD890', 0.5)
    : where(time, stage, 0);
  // What was on the table isn't any more.
  const thrown = many(7, 5, ({ between }, i) => {
    // Seven books share one path, a seventh of it apart. Time runs through it twice, a whole
    // number, so the value at time 1 equals that at time 0 and a loop shows no jump.
    const own = (time * 2 + i / 7) % 1;
    // Odd books fly left to right and even ones right to left. The same sign is used for the spin,
    // so a book turns to match its direction.
    const side = i % 2 ? 1 : -1;
    return isLibrary
      ? place(
          rect(-44, -30, 88, 60, ['#C8404A', '#3A7AA8', '#E8B040'][i % 3]!, 4) +
            rect(-36, -24, 80, 48, '#F8EED8', 2) +
            rect(-44, -30, 12, 60, ['#C8404A', '#3A7AA8', '#E8B040'][i % 3]!, 3),
          {
            x: side * mix(-760, 760, own),
            y: between(-250, -180) - 130 * Math.sin(own * 3.14),
            turn: side * 420 * own,
            scale: 0.8,
          },
        )
      : '';
  });
  // The order matters: the thin red veil colours the backdrop alone, because books and people are
  // added after it. The tiny sine on the zoom makes the picture tremble on top of the slow
  // approach.
  return (
    seen(
      back +
        rect(-1300, -1300, 2600, 2600, '#5A1420', 0, { opacity: 0.16 }) +
        thrown +
        speaker(true) +
        speaker(false) +
        anger(-1, his) +
        anger(1, hers),
      mix(1, 1.16, near) + 0.004 * Math.sin(time * 110),
      0,
      20,
    ) + edges(0.5)
  );
}

/** Behind the glass, the plane goes without her. */
const terminal = (time: number) =>
  sky(['#5A78B8', '#E8A88A', '#FFDDA8'], -450, 180) +
  shine(330, 40, 560, '#FFF2C0', 0.9) +
  rect(-1300, 150, 2600, 200, '#8A90A8') +
  place(
    fill('M-240 0Q-270 -30 -220 -46H170Q230 -40 250 -10Q230 10 170 12H-200Z', '#F4F6FA') +
      fill('M-236 -30L-290 -120H-240L-170 -44ZM-40 -4L-130 84H-80L60 4Z', '#D8503E') +
      times(11, i => disc(-150 + i * 30, -24, 6, '#5A78B8')),
    {
      x: mix(-200, 620, time),
      y: mix(110, -260, time ** 1.5),
      turn: mix(0, -15, Math.min(1, time * 1.6)),
      scale: 0.8,
    },
  ) +
  times(9, i => rect(-1000 + i * 250, -470, 22, 730, '#4A5674')) +
  rect(-1300, -300, 2600, 16, '#4A5674') +
  rect(-330, -450, 420, 130, '#1E2438', 8) +
  times(
    4,
    r =>
      rect(-310, -434 + r * 28, 110, 14, '#FFD25A', 2) +
      rect(-180, -434 + r * 28, 150, 14, '#FFD25A', 2, { opacity: 0.8 }) +
      rect(-10, -434 + r * 28, 76, 14, r === 1 ? '#FF6A5A' : '#8AE08A', 2, {
        opacity: r === 1 && Math.floor(time * 10) % 2 ? 0.2 : 1,
      }),
  ) +
  rect(-1300, 250, 2600, 1200, '#C4CAD8') +
  rect(-1300, 250, 2600, 12, '#EEF1F6') +
  times(9, i => line(`M${-900 + i * 225} 262L${-1900 + i * 475} 900`, '#AEB6C8', 5)) +
  [-470, 440]
    .map(
      x =>
        times(
          4,
          i => rect(x - 130 + i * 68, 150, 60, 70, '#3E5A8A', 10) + rect(x - 130 + i * 68, 214, 60, 22, '#2E4672', 6),
        ) + line(`M${x - 120} 236V290M${x + 120} 236V290`, '#5A6478', 10),
    )
    .join('');

/** Carriages that begin to move, and steam. */
const platform = (time: number, told: string) => {
  // The train stands until 0.3, and the power of 1.6 makes it start gently. The progress ends at
  // 1.2, beyond the end of the clip, so it is still rolling when time is 1.
  const away = 900 * done(time, 0.3, 1.2) ** 1.6;
  return (
    sky(['#6A7EB4', '#E8A890', '#FFE0B0'], -450, 200) +
    shine(420, -60, 560, '#FFF2C0', 0.9) +
    times(9, i => disc(-1000 + i * 250, 150, 190, i % 2 ? '#7A8E86' : '#8A9C8E', 120)) +
    times(3, i =>
      place(
        rect(0, -190, 900, 350, '#2E6A5E', 16) +
          rect(0, -206, 900, 30, '#1E463E', 12) +
          rect(0, 40, 900, 14, '#E8C070') +
          times(
            5,
            k => rect(46 + k * 170, -140, 124, 130, '#FFE9B0', 8) + rect(100 + k * 170, -140, 8, 130, '#1E463E'),
          ) +
          [130, 260, 640, 770].map(x => disc(x, 170, 40, '#22202E') + disc(x, 170, 14, '#6A6278')).join(''),
        { x: -1300 + i * 930 + away, y: 50 },
      ),
    ) +
    many(14, 5, ({ between, next }) => {
      // Each puff has its own random start and rises twice in the clip.
      const own = (next() + time * 2) % 1;
      // A puff climbs from 240 to -20 and widens from 40 to 130. Its opacity falls to zero by the
      // top, which hides the moment it begins again below.
      return disc(between(-900, 900), 240 - 260 * own, 40 + 90 * own, '#FFFFFF', undefined, {
        opacity: 0.3 * (1 - own),
      });
    }) +
    rect(-1300, 250, 2600, 1200, '#A8947E') +
    rect(-1300, 250, 2600, 14, '#F4E8CC') +
    [-520, 520]
      .map(
        x =>
          rect(x - 12, -420, 24, 680, '#3E4A5A') +
          fill(`M${x - 120} -420H${x + 120}L${x + 12} -300H${x - 12}Z`, '#4E5C70'),
      )
      .join('') +
    rect(-1300, -470, 2600, 56, '#3E4A5A') +
    line('M-200 -414V-370', '#3E4A5A', 8) +
    disc(-200, -320, 54, '#3E4A5A') +
    disc(-200, -320, 44, '#FFF8E8') +
    line('M-200 -320V-350M-200 -320L-180 -312', '#2A2434', 6) +
    (/\brain\w*/.test(told) ? falling(120, 4, time, { long: 56 }) : '')
  );
};

/** The plane has waited long enough, and so have they. */
function airport(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // At most two words may stand between her and the verb: "the girl in red runs" makes her the
  // runner. Without such a phrase he runs.
  const isHers = /\b(?:she|girl|woman|wife) (?:\w+ ){0,2}(?:runs?|running|comes running|races?|sprints?)/.test(told);
  // Only the cast is swapped. From here on, his and hers mean the place of the one who runs and
  // the one who waits, whichever of the two that is.
  const [runner, waits] = isHers ? [she, he] : [he, she];
  // Words of a missed departure take away the glad faces and nothing else; the run and the embrace
  // go on as before.
  const isGlad = !/\b(?:too late|misses|missed|already gone|empty)\b/.test(told);
  // A loop begins at the end of the story, with the two already in each other's arms. The backdrop
  // and the rocking still use the plain time, so the picture isn't frozen.
  const t = stage.isLoop ? 1 : time;
  // The three stages overlap on purpose: the waiting one turns after 0.44 while the other is still
  // running, and the arms start to close at 0.54, just before the run ends at 0.56.
  const [comes, turns, holds] = [done(t, 0, 0.56), t > 0.44, done(t, 0.54, 0.68)];
  const scale = 0.82;
  // The inner mix moves the goal of the run: it stops at -90, and the embrace draws it on to -52.
  // The hop of up to 14 ends just before arrival, so nobody bounces while standing.
  const his: Place = {
    x: mix(-900, mix(-90, -52, holds), comes),
    y: 424 - (comes < 0.98 ? 14 * Math.abs(Math.sin(time * 44)) : 0),
    scale,
  };
  // Steps in from 170 to 42 during the embrace, which narrows the gap between them from 260 to 94.
  // The flip comes at once with turns, not gradually.
  const hers: Place = { x: mix(170, 42, holds), y: 424, scale: scale * 0.95, flip: turns };
  // Multiplied by holds, so the pair can't rock before they touch. It turns both bodies as one
  // group, which keeps the hands where they belong.
  const rock = 1.6 * sway(time, 2) * holds;
  // Whoever waits is sad until turning round, whatever the words say. After that the tears need a
  // word such as "cry" or "sad", and the drops stop once the embrace is 0.4 closed.
  const cries = !turns || /\bcr(?:y|ies|ying)|\btears?|\bsad/.test(told);
  // Only the word "airport" brings the terminal; any other station gets the train platform. In the
  // embrace the hands are aimed through reach at points near the partner's x, so moving his or
  // hers moves the grip along with it.
  const scene =
    (/\bairport\b/.test(told) ? terminal(time) : platform(time, told)) +
    shine(0, -20, 520, '#FFE0B0', 0.2 + 0.5 * holds) +
    place(
      rect(-62, -170, 124, 170, '#E0A23A', 14) +
        line('M-30 -170V-250H30V-170', '#6A7288', 10) +
        line('M-30 -150V-20M0 -150V-20M30 -150V-20', '#B87E24', 6) +
        disc(-42, 4, 12, '#2A2E3E') +
        disc(42, 4, 12, '#2A2E3E'),
      { x: mix(300, 330, holds), y: 418 },
    ) +
    place(
      company([
        [
          runner,
          {
            feet: comes < 0.97 ? strides(time * 8, 130) : undefined,
            lean: comes < 0.97 ? 13 : 3,
            isGlad: isGlad && t > 0.4,
            gape: comes < 0.9 ? 0.5 : 0,
            shut: holds,
            nod: 8 * holds,
            hands:
              holds > 0.05
                ? [reach(his, [hers.x + 24, 424 - 560 * scale]), reach(his, [hers.x + 20, 424 - 690 * scale])]
                : comes < 0.97
                  ? [
                      [90 * Math.sin(time * 50) + 40, -650],
                      [-90 * Math.sin(time * 50) + 40, -640],
                    ]
                  : undefined,
          },
          his,
        ],
        [
          waits,
          {
            isGlad: turns && isGlad,
            brow: cries ? -0.9 : 0,
            gape: turns && holds < 0.2 ? 0.6 : 0,
            shut: holds,
            nod: turns ? mix(0, 12, holds) : 18,
            swing: holds * sway(time, 1),
            hands:
              holds > 0.05
                ? [reach(hers, [his.x - 10, 424 - 740 * scale]), reach(hers, [his.x - 18, 424 - 790 * scale])]
                : turns
                  ? undefined
                  : [
                      [70, -840],
                      [60, -850],
                    ],
          },
          hers,
        ],
      ]) +
        (cries && holds < 0.4
          ? times(3, i =>
              disc(hers.x + (turns ? -40 : 40), 424 - 840 * scale + 150 * ((time * 3 + i / 3) % 1), 5, '#CDEBFF', 9),
            )
          : ''),
      { turn: rock * 0.4 },
    );
  // The camera starts to close in before the two meet and settles at 0.86, well after the arms
  // have closed.
  const near = done(t, 0.4, 0.86);
  return seen(scene, mix(1, 1.46, near), mix(20, 0, near), mix(0, -150, near)) + edges(0.45);
}

/** There is always a song for it. */
function weddingDance(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Needs words that make the wedding theirs. "They dance at a wedding" leaves her in her own
  // colour, since she may be a guest; "first dance" puts her in white, on a copy of her profile.
  const isBride = /\b(?:bride|groom|newlyweds?|first dance|their wedding|our wedding|husband and wife)\b/.test(told);
  // Guests come before the floor, so it covers whatever reaches below 282, and the petals come
  // last, in front of the couple. Played once, the waltz gets 0.04 to 0.94 instead of the full
  // range; a loop gives it the plain time.
  const scene =
    sky(['#1A1E4E', '#4A3A78', '#A86A8A'], -450, 250) +
    starlight(60, -60, { seed: 5, time }) +
    times(11, i => disc(-1000 + i * 200, 170, 170, i % 2 ? '#2E3A5E' : '#36446A', 190)) +
    // Lights from tree to tree.
    [0, 1, 2]
      .map(
        r =>
          line(
            `M-900 ${-420 + r * 90}Q-450 ${-260 + r * 90} 0 ${-400 + r * 80}Q450 ${-260 + r * 90} 900 ${-420 + r * 90}`,
            '#2A2440',
            5,
          ) +
          times(22, i => {
            const x = -880 + i * 84;
            // The string hangs in two halves of 900 that meet at x 0, and this is the position
            // within one half. The bulb at -40 gives 860 / 900, near the end of the first; the
            // next, at 44, gives 44 / 900 and begins the second.
            const part = ((x + 900) % 900) / 900;
            // The sine lets a bulb sag by up to 82 in the middle of its half, close to the drawn
            // cord. The shifted phase makes the bulbs glimmer one after another, not together.
            return disc(x, -420 + r * 88 + 82 * Math.sin(part * 3.14) + 10, 11, '#FFE9A8', undefined, {
              opacity: 0.75 + 0.25 * sway(time, 2, (i + r) / 7),
            });
          }),
      )
      .join('') +
    shine(0, -160, 820, '#FFD8A0', 0.5) +
    guests(time, { y: 290, scale: 0.48 }) +
    rect(-1300, 282, 2600, 1200, '#8A5E5A') +
    times(9, i => line(`M${-800 + i * 200} 282L${-1800 + i * 450} 900`, '#7A4E50', 6)) +
    disc(0, 424, 460, '#FFE8C0', 60, { opacity: 0.3 }) +
    [-1, 1]
      .map(side =>
        place(
          rect(-60, -130, 120, 134, '#FFFFFF', 6) +
            times(9, i =>
              disc(-56 + (i % 3) * 56, -150 - Math.floor(i / 3) * 32, 34, ['#F8C0CC', '#FFFFFF', '#E88AA4'][i % 3]!),
            ),
          { x: side * 560, y: 430 },
        ),
      )
      .join('') +
    waltz(he, isBride ? { ...she, coat: '#FBFBFF' } : she, stage.isLoop ? time : 0.04 + 0.9 * time, {
      x: 0,
      y: 424,
      scale: 0.77,
    }) +
    many(40, 9, ({ between, next, pick }, i) => {
      // Odd petals fall twice in the clip and even ones once. Both are whole numbers, so every
      // petal is back at its start when time reaches 1.
      const own = (next() + time * (1 + (i % 2))) % 1;
      // The sideways drift makes one full turn per fall, so x is the same at the top and the
      // bottom and only the height jumps, from 500 back to -480.
      return place(disc(0, 0, 10, pick(['#FFFFFF', '#F8C0CC', '#FFD0DC']), 5), {
        x: between(-800, 800) + 50 * Math.sin(own * 6.283 + i),
        y: -480 + 980 * own,
        turn: 500 * own,
      });
    });
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.24, time), 0, mix(0, -40, time)) + edges(0.5);
}

/**
 * The patterns have no i flag, so they fit lower-case words only. The first pattern of an entry
 * names the event or the place, and the later ones narrow it: "they quarrel" meets both of the
 * first entry. The satisfies clause checks the shape and still keeps the exact keys.
 */
export const reunions = {
  argues: {
    tells: [
      /\b(?:argu\w*|quarrel\w*|(?:they|couple|lovers) (?:\w+ )?fight\w*|fight\w* with (?:her|his) (?:boyfriend|girlfriend|husband|wife|crush)|(?:yell\w*|shout\w*|scream\w*) at each other)\b/,
      /\b(?:they|two|couple|each other|with|and|lovers)\b/,
    ],
    unless:
      /\b(?:swords?|guns?|knif\w*|robots?|dragons?|cats?|dogs?|boxing|punch\w*|kick\w*|food|ring|soldiers?|pirates?|knights?|ninjas?|samurai|animals?|children|kids|monsters?|pillow\w*|zombies?|army|wizards?|alien\w*|gods?|car|kiss\w*|snowball\w*|bread|penguins?|ducks?|train|king|lighthouse)\b/,
    shows: `${ANYBODY} ${WORN} argue quarrel fight yell shout scream angry each other library book kitchen school class rain street night college student boss coworker rival enemy throw loud again about always`,
    draw: argues,
  },
  airport: {
    tells: [
      /\b(?:airport|platform|(?:train|railway|bus) station|train is leaving)\b/,
      /\b(?:runs?|running|races?|sprint\w*|hugs?|hugging|reunit\w*|reunion|cr(?:y|ies|ying)|waits?|waiting|goodbye|meets?|meeting|embrac\w*)\b/,
      /\b(?:he|she|they|her|him|couple|two|man|woman|boy|girl|lovers)\b/,
    ],
    unless:
      /\b(?:alone|police|bomb|dog|cat|suitcase full|robot|crash\w*|security|soldiers?|zombie\w*|alien\w*|chased|wav\w+|handkerchief|umbrella|bench|space|underwater|window|glass|door|bows?|after (?:her|his|the) train|too late|kiss\w*|wooden|runs? along|next to)\b/,
    shows: `${ANYBODY} ${WORN} airport run race sprint come hug embrace reunite reunion cry tear sad wait goodbye meet again plane flight gate terminal suitcase luggage fly leave stop finally year catch take-off depart last minute turn around after before platform train station railway bus jump throw into arm walk old recognise recognize long evening light everyone around busy keep as love drop bag fall`,
    draw: airport,
  },
  weddingdance: {
    tells: [/\b(?:danc\w*|waltz\w*)\b/, /\b(?:wedding|bride|groom|newlyweds?|married)\b/],
    unless:
      /\b(?:alone|ghosts?|skeletons?|cats?|dogs?|grandma|falls?|cake|zombies?|breakdanc\w*|bhangra|kitchen|cr(?:y|ies|ying)|father|everybody dances|fight\w*|table)\b/,
    shows: `${ANYBODY} ${WORN} dance waltz wedding bride groom newlywed marry sister brother friend guest party light evening night star flower petal slow first together garden outdoors outside lantern turn spin hold close best`,
    draw: weddingDance,
  },
} satisfies Record<string, Tableau>;
