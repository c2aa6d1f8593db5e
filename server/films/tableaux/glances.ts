/*
 * Draws four small scenes about people as SVG strings, each by its own function of the time and
 * the stage. The told words choose who is in it and which extras happen. Time is then cut into
 * windows with `done`, and one such progress value moves everything that must stay joined, such as
 * a hand, its arm and what it holds. Pieces are added from back to front, so their order decides
 * who hides whom. The table at the end ties each function to the words that call for its scene.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { arm, facing, oneIn, pairIn, profile } from './pair';
import { flakes } from './rain';
import { hall } from './romance';
import { ANYBODY, WORN } from './words';

/** A hand that is held out, a face behind a book, and one who stands still while all others go. */

/** To somebody who is seen, or to us. */
function offers(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // If the offer is made to the viewer, the second person has no face: only a broad sleeve comes
  // in from the lower right, with a hand drawn 1.4 times as large.
  const isMe = /\b(?:to|at|towards?|asks?|asking|invites?) (?:me|us|you|the (?:camera|viewer))\b|\bpov\b/.test(told);
  const melts = /\bmelt\w*/.test(told) ? done(time, 0.5, 1) : 0;
  // A loop goes there and back: time 0.25 gives 0.5, time 0.5 gives 1, and time 1 is at 0 again,
  // so the hand is drawn back before the cut.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Whoever has to cross a whole floor first needs some courage.
  const walks = /\b(?:walks?|walking|cross\w*|comes|goes)\b/.test(told) && !stage.isLoop;
  const away = walks ? 1 - done(t, 0, 0.32) : 0;
  // The hand is fully out before it is taken: 0.38 comes before 0.5, and for one who walks 0.5
  // comes before 0.58. The walk itself is over at 0.32, just after the hand has begun to move.
  const [out, takes] = [done(t, walks ? 0.3 : 0.08, walks ? 0.5 : 0.38), done(t, walks ? 0.58 : 0.5, 0.8)];
  // This point lies inside the group that walks in, but `theirs` is worked out from it outside
  // that group. The two agree only because `away` is back at 0 before `takes` begins.
  const hand = { x: mix(-150, 10, out), y: mix(300, 150, out) };
  const bow = 9 * out * (1 - takes);
  const open = (one: typeof he) =>
    place(
      fill('M-30 -14Q0 -26 34 -16L72 -8Q82 0 70 7L30 18Q0 26 -30 16Z', one.skin) +
        line('M30 0H70M28 9L62 6', '#A87A78', 3),
      {
        x: hand.x + 26,
        y: hand.y,
        turn: -6,
      },
    );
  // From (330, 330) the other hand comes to rest 74 to the right of the offered one and 18 above
  // it, at (84, 132), so that the fingers overlap.
  const theirs = { x: mix(330, hand.x + 74, takes), y: mix(330, hand.y - 18, takes) };
  const scene =
    hall(
      0.25 + 0.06 * time,
      /\b(?:ice|icy|frozen|winter|frost)\b/.test(told),
      /\b(?:ever(?:yone|ybody)|people|guests?|crowd)\b/.test(told),
      melts,
    ) +
    shine(hand.x, hand.y, 420, '#FFF4D8', 0.25 + 0.4 * takes) +
    place(
      place(profile(he, { isGlad: true, nod: bow }), { x: -300, y: -60, turn: bow * 0.4 }) +
        arm(`M-340 170Q-290 ${mix(380, 300, out)} ${hand.x - 24} ${hand.y + 6}`, hand.x, hand.y, he) +
        open(he),
      { x: -760 * away, y: away > 0 ? -14 * Math.abs(sway(time, 6)) : 0 },
    ) +
    (isMe
      ? line(`M${theirs.x + 24} ${theirs.y + 8}Q${theirs.x + 200} 330 560 640`, '#150E28', 96, { opacity: 0.16 }) +
        line(`M${theirs.x + 50} ${theirs.y + 16}Q${theirs.x + 210} 330 560 640`, she.coat, 88)
      : place(profile(she, { isGlad: takes > 0.4, nod: 4 - 4 * takes, shut: Math.abs(time - 0.3) < 0.03 ? 1 : 0 }), {
          x: mix(350, 310, takes),
          y: -30,
          flip: true,
        }) +
        arm(
          `M370 200Q${mix(330, 290, takes)} 340 ${theirs.x + 30} ${theirs.y + 10}`,
          theirs.x + 8,
          theirs.y + 2,
          she,
          48,
        )) +
    place(fill('M40 -20Q0 -30 -40 -14Q-54 -4 -38 6Q0 20 40 20Z', she.skin) + line('M-36 -4H0M-30 4H4', '#A87A68', 3), {
      ...theirs,
      scale: isMe ? 1.4 : 1,
    }) +
    flakes(time, 70, 0.6);
  return seen(scene, mix(1, 1.2, t), mix(0, 10, t), mix(0, 20, t)) + edges(0.5);
}

/** She takes a book out, and somebody is behind it. */
function behindBooks(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const takes = done(time, 0.1, 0.34);
  const back = /\b(?:puts?|back|pushes|closes)\b/.test(told) ? done(time, 0.76, 0.9) : 0;
  // 0 with the book in its place, 1 once it is out, and 0 again if the words have it put back.
  // Book and arm both follow this value, which keeps the hand on the book.
  const away = takes * (1 - back);
  const TONES = ['#A83E44', '#2E6A72', '#D89A3E', '#5E4A86', '#4E7A52', '#B86A3E'];
  const row = (y: number, from: number) =>
    times(31, i => {
      const x = -930 + i * 60;
      // Five books, at x from -90 to 150, are left out of the middle shelf for the gap that `book`
      // fills. The test knows the shelf by its y of 110, so moving that shelf means changing this
      // number too.
      if (y === 110 && x > -130 && x < 170) return '';
      const high = 232 - ((i * 37 + from) % 5) * 14;
      return (
        rect(x, y - high, 57, high, TONES[(i * 5 + from) % 6]!, 4) +
        rect(x + 8, y - high + 30, 41, 9, '#F4E0B0') +
        rect(x + 8, y - 50, 41, 9, '#F4E0B0')
      );
    });
  const book =
    rect(-141, -146, 312, 256, '#C83E48', 8) +
    rect(-141, -146, 40, 256, '#94283A', 8) +
    line('M-76 -120H146V84H-76Z', '#F8E0A0', 7) +
    fill('M35 -60L56 -26L92 -18L64 10L70 48L35 32L0 48L6 10L-22 -18L14 -26Z', '#F8E0A0');
  // The face comes before the shelves, which cover all of it but the part in the gap. Its owner is
  // the first person named after "behind" or "through"; if there is none, it is `he`. The arm that
  // takes the book always belongs to `she`.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A2A24') +
    rect(-150, -170, 330, 280, '#FFD898') +
    shine(14, -60, 300, '#FFF4D0', 0.8) +
    place(
      facing(
        /\b(?:boy|man|guy|girl|woman|lady)\b/
          .exec(told.split(/\b(?:behind|through)\b/)[1] ?? '')?.[0]
          .match(/girl|woman|lady/)
          ? she
          : he,
        {
          isGlad: time > 0.5,
          shut: Math.abs(time - 0.44) < 0.03 ? 1 : 0,
        },
      ),
      { x: 14 + 5 * sway(time, 1), y: -40, scale: 1.06 },
    ) +
    rect(-1300, 110, 2600, 1300, '#4A2A24') +
    row(-196, 2) +
    row(110, 1) +
    row(410, 4) +
    [-196, 110, 410].map(y => rect(-1300, y, 2600, 40, '#8A5636') + rect(-1300, y, 2600, 9, '#B0784E')).join('') +
    place(book, { x: 0, y: mix(0, 330, away), scale: 1 + 0.3 * away, turn: 7 * away }) +
    place(
      line('M0 60L130 460', she.coat, 96) +
        fill('M-36 50Q-50 -10 -24 -50Q-4 -64 16 -50Q44 -20 40 50Z', she.skin) +
        line('M-10 -50V-10M10 -50V-10', '#A87058', 5),
      { x: mix(230, 190, away), y: mix(60, 360, away) },
    );
  return seen(scene, mix(1.02, 1.36, done(time, 0.2, 0.7)), mix(0, 14, time), -30 * time) + edges(0.6);
}

/** All others have somewhere to go. */
function alone(time: number, stage: Stage) {
  const { told } = stage;
  const one = oneIn(told);
  const hair = ['#3A2A34', '#7A4A34', '#B8905A', '#241E2C'];
  const passing = (count: number, y: number, size: number, tones: readonly string[], speed: number) =>
    times(count, i => {
      const way = i % 2 ? 1 : -1;
      // Steps of 0.618 spread the walkers without an even rhythm, and the second remainder keeps
      // the result from 0 up even for a negative speed. For i = 1, speed 1 and time 0.25 it is
      // 0.868, which is x = 846. Whole speeds bring everybody back to the start at time 1.
      const own = (((i * 0.618 + time * speed) % 1) + 1) % 1;
      const step = 7 * Math.abs(sway(time, 4, i * 0.23));
      return place(
        rect(-176, 150, 90, 250, '#2E3A5A', 34) +
          fill('M-40 70Q-130 90 -140 210V900H140V210Q130 90 40 70Z', tones[i % tones.length]!) +
          disc(-6, -8, 80, hair[i % 4]!, 84) +
          fill('M12 -58Q66 -50 68 -14L84 10L70 20Q68 62 30 68Q-4 60 2 10Z', '#D8A088'),
        { x: way * mix(-1150, 1150, own), y: y - step, scale: size, flip: way < 0 },
      );
    });
  // Nine small walkers go behind the one who stands still and four large ones in front, at twice
  // the speed, which gives the corridor its depth.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#DCC8A0') +
    fill('M-190 -130H190V130H-190Z', '#FFF4D0') +
    [-1, 1]
      .map(side =>
        place(
          fill('M190 -130L1300 -900V900L190 130Z', '#4E8A98') +
            times(7, i => {
              // Each seam is 1.36 times as far out as the last: 190, 258, 351 and so on to about
              // 1202. The widening gaps make the wall come nearer, and 0.69 keeps the ends close
              // to its slanting edges.
              const x = 190 * 1.36 ** i;
              return line(`M${x} ${-x * 0.69}V${x * 0.69}`, '#2E5E70', 3 + i * 2);
            }),
          { flip: side < 0 },
        ),
      )
      .join('') +
    fill('M-190 130H190L1300 900H-1300Z', '#B08A64') +
    shine(0, -20, 560, '#FFF6D8', 0.7) +
    passing(9, 20, 0.6, ['#7A9AA8', '#A8888E', '#8AA07E'], 1) +
    place(facing(one, { nod: 4 + 2 * sway(time, 1), shut: Math.abs(time - 0.5) < 0.025 ? 1 : 0.2 }), {
      y: -30,
      scale: 1.1,
    }) +
    line('M-70 150L-84 480M70 150L84 480', '#4A3A4A', 20) +
    passing(4, 330, 1.3, ['#3A4868', '#4A3A5A', '#3E5058'], 2);
  return seen(scene, mix(1, 1.24, stage.isLoop ? 0.4 : time), 0, 10) + edges(0.6);
}

/** The first flake of the year comes down on a hand. */
function firstSnow(time: number, stage: Stage) {
  const { told } = stage;
  const one = oneIn(told);
  // A loop stays at a moment when the hand is up and the flake has landed, as both windows end by
  // 0.6. Only what follows `time` still moves, which is the falling snow.
  const t = stage.isLoop ? 0.7 : time;
  const [up, falls] = [done(t, 0.08, 0.34), done(t, 0.1, 0.6)];
  const more = stage.isLoop ? 1 : done(t, 0.5, 0.9);
  const hand = { x: 210, y: mix(330, 110, up) };
  const flake = (size: number) =>
    times(3, i =>
      place(line('M0 -20V20M-7 -14L0 -7L7 -14M-7 14L0 7L7 14', '#FFFFFF', 4), { turn: i * 60, scale: size }),
    );
  const scene =
    sky(['#141C48', '#34407A', '#7A86B4'], -450, 250) +
    times(9, i =>
      place(
        rect(-113, -210 - ((i * 67) % 90), 227, 700, i % 2 ? '#2A3262' : '#323A6C') +
          fill(
            `M-116 ${-206 - ((i * 67) % 90)}L0 ${-300 - ((i * 67) % 90)}L116 ${-206 - ((i * 67) % 90)}Z`,
            mixTone(more),
          ) +
          times(4, j =>
            rect(-60 + (j % 2) * 72, -150 + Math.floor(j / 2) * 100, 44, 60, (i + j) % 3 ? '#FFCE80' : '#1C2250', 3),
          ),
        { x: -900 + i * 225, y: 240 },
      ),
    ) +
    rect(-1300, 300, 2600, 900, '#56629A') +
    rect(-1300, 300, 2600, 900, '#E4ECFA', 0, { opacity: more * 0.8 }) +
    shine(-420, 40, 460, '#FFD890', 0.5) +
    place(profile(one, { isGlad: t > 0.3, nod: mix(0, -20, up) + 12 * done(t, 0.56, 0.7), shut: 0 }), {
      x: -130,
      y: -20,
      scale: 1.05,
    }) +
    arm(`M-170 230Q-60 ${mix(420, 370, up)} ${hand.x - 50} ${hand.y + 22}`, hand.x - 26, hand.y + 10, one) +
    fill(`M${hand.x - 50} ${hand.y - 6}q50 18 96 -4q14 6 -2 20q-50 26 -92 18Z`, one.skin) +
    place(flake(1.7), {
      x: hand.x + 20 + 60 * Math.sin(falls * 8) * (1 - falls),
      y: mix(-520, hand.y - 28, falls),
      turn: 200 * falls,
    }) +
    many(120, 11, ({ between, next }, i) => {
      // A flake falls once or twice through 1000 while time goes from 0 to 1, so a loop closes.
      // Its opacity comes in three groups: with `more` at 0.5 the first is at 0.9, the second at
      // 0.45 and the third still unseen.
      const [x, y] = [between(-900, 900), -500 + 1000 * ((next() + time * (1 + (i % 2))) % 1)];
      return disc(x + 22 * sway(time, 1, i * 0.3), y, between(3, 10), '#FFFFFF', undefined, {
        opacity: 0.9 * Math.min(1, Math.max(0, more * 3 - (i % 3))),
      });
    });
  return seen(scene, mix(1.04, 1.2, t), 20, 10) + edges(0.45);
}
/**
 * Roofs whiten in three steps, past 0.3 and past 0.6, and are not blended. It may stand below
 * `firstSnow` because it is read only when that function runs.
 */
const mixTone = (part: number) => (part > 0.6 ? '#E4ECFA' : part > 0.3 ? '#98A4CC' : '#4A4478');

/**
 * Words for people and for looks that all four entries share; each adds its own after them.
 */
const WHO = `${ANYBODY} human`;
const LOOK = `${WORN} scene`;

export const glances = {
  offers: {
    tells: [
      /\b(?:hold(?:s|ing)? out|offer(?:s|ing)?|reach(?:es|ing)? out|extend(?:s|ing)?|asks?|asking)\b/,
      /\b(?:hand|danc\w*)\b/,
      /\b(?:danc\w*|ball|ballroom|king|prince)\b/,
    ],
    unless:
      /\b(?:robot|dog|cat|dragon|old lady|beach|street|field|club|ghost|skeleton|sword|beggar|ring|kiss\w*|stab\w*)\b/,
    shows: `${WHO} ${LOOK} hold reach offer extend ask hand dance take want invite ball ballroom palace castle hall throne ice winter snow nervous tell everyone everybody people guest crowd melt camera walk cross go come floor room yes nod accept ireland irish village dancehall pale handsome young shy thief`,
    draw: offers,
  },
  behindbooks: {
    tells: [
      /\b(?:library|bookshop|bookstore|bookshelf|shelf|shelves)\b/,
      /\bbooks?\b/,
      /\b(?:behind|other side|through|gap)\b/,
      /\b(?:boy|girl|man|woman|guy|eyes)\b/,
    ],
    unless: /\b(?:ghost|secret door|monster|skeleton|vampire|cat|counter|three|eyes? (?:in|of) the dark)\b/,
    shows: `${WHO} ${LOOK} library bookshop bookstore bookshelf shelf book take pull put push back behind side gap see look stare fast quick shy school other there discover`,
    draw: behindBooks,
  },
  ignored: {
    tells: [
      /\b(?:corridor|hallway|school|hall)\b/,
      /\b(?:alone|lonely|crowd\w*|everyone|everybody|ignor\w*)\b/,
      /\b(?:girl|boy|student|teen\w*|kid|she|he)\b/,
    ],
    unless:
      /\b(?:empty|night|midnight|dark|ghost|king|dance\w*|roof|library|hospital|castle|palace|laugh\w*|runs?|running|stares?|staring|zombie\w*|locker|classroom|hair covers)\b/,
    shows: `${WHO} ${LOOK} corridor hallway school hall alone lonely crowd crowded everyone everybody people ignore pass walk rush hurry around past stand still middle busy new day first sad others feel full other move`,
    draw: alone,
  },
  firstsnow: {
    tells: [
      /\b(?:first snow\w*|snow\w* (?:starts?|begins?)|(?:starts?|begins?) to snow|starts? snowing|first (?:snow)?flake|catch\w* (?:a )?snowflakes?|snowflake)\b/,
      /\b(?:girl|boy|woman|man|she|he|child|kid|someone|somebody)\b/,
    ],
    unless:
      /\b(?:two|they|couple|dog|cat|king|trailer for|window|novel|dance\w*|kiss\w*|train|war|old (?:man|woman|lady)|polar|wolf|palace)\b/,
    shows: `${WHO} ${LOOK} snow snowflake flake first year start begin fall land catch hand palm look up sky street town city village winter night evening outside happy touch melt hold tongue`,
    draw: firstSnow,
  },
} satisfies Record<string, Tableau>;
