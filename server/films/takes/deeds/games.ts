/*
 * Turns one moment of a scene into a picture for ball play, board games, arm wrestling and races.
 * The table at the end pairs a deed with tests on the scene and the function that draws it, and
 * those tests secure what the drawing functions take for granted, such as a second player. A
 * drawing function derives its positions from the scene's time alone and keeps nothing between
 * calls, so a moment can be drawn on its own. What it returns is the joined drawing, in which
 * later pieces cover earlier ones, together with the view onto it.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { stride, swung } from '../../people/actor';
import { drawnOf } from '../drawn';
import { fill, line, many, mix, type Point, times } from '../kit';
import { type Player, propOf, type Scene, type Shown } from '../stage';

/** Balls, races, and games at a table. */

const ballOf = ({ what, beat }: Scene): { drawing: string; size: number } => {
  // Without a named thing the ball is a football, and a plain "ball" that brings no drawing of its
  // own borrows that one as well.
  const name = what?.name ?? 'football';
  const thing = what?.thing ?? { name: (name === 'ball' ? 'football' : name) as ThingName };
  // A plain "ball" becomes a football when the sentence speaks of a goal, soccer or a kick, even
  // if the scene supplied another drawing for it.
  const isFoot = name === 'ball' && /\b(?:goal|football|soccer|kicks?)\b/.test(beat.told ?? '');
  const { box } = drawnOf(isFoot ? { name: 'football' } : thing);
  // Half of the usual 72 is the 36 by which passing and kicking keep the ball's centre above the
  // ground, so these numbers belong together.
  const size = name === 'rugbyball' ? 84 : 72;
  return { drawing: place(propOf(isFoot ? { name: 'football' } : thing, size), { y: size / 2 }), size: box.width };
};

/** From foot to foot. */
function passing(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const { drawing: ball } = ballOf(scene);
  const all = by.slice(0, 3);
  // One pass takes 1 / 0.95, or about 1.05 seconds. The head start of 0.18 opens the scene with
  // the first leg nearly drawn back. The whole part of the clock counts passes and the fraction is
  // the progress of the current one.
  const clock = time * seconds * 0.95 + 0.18;
  const [nth, turn] = [Math.floor(clock), clock % 1];
  const room = all.length > 2 ? 330 : 480;
  // Places are centred on zero: two players stand at -240 and 240, three at -330, 0 and 330.
  const at = (i: number) => (i - (all.length - 1) / 2) * room;
  const [from, to] = [nth % all.length, (nth + 1) % all.length];
  // The ball waits until 0.26 of the turn and flies for the rest, so a turn of 0.63 is halfway:
  // 0.37 / 0.74 = 0.5.
  const fly = Math.max(0, (turn - 0.26) / 0.74);
  const way = at(to) > at(from) ? 1 : -1;
  // The ball rests on the side of the kicker that faces the receiver. Between two players it lands
  // at 240 - 62 = 178 and the return starts at 240 - 58 = 182, so the change of kicker hardly
  // shows.
  const x = turn < 0.26 ? at(from) + way * 58 : mix(at(from) + way * 58, at(to) - way * 62, fly);
  const y = -36 - 130 * Math.sin(Math.PI * fly);
  return {
    drawing:
      all
        .map((one, i) => {
          const isKicking = i === from && turn < 0.5;
          // Negative values draw the leg back, down to -1 at 0.2. Then it swings through, passes 1
          // at 0.26, just as the ball leaves, and is back at 0 by 0.5, when the kicker starts to
          // jog again.
          const kick = isKicking ? (turn < 0.2 ? -turn / 0.2 : Math.max(0, 1 - (turn - 0.26) / 0.24)) : 0;
          // The kicker faces the receiver, and the others turn to wherever the ball is at this
          // moment.
          const side = i === from ? way : x > at(i) ? 1 : -1;
          const jog = clock * 1.6 + i * 0.4;
          // Animals and things take no pose here, only a running gait whose phase has to stay
          // below 1.
          if (!one.isPerson) return one.draw({ x: at(i), flip: side < 0, as: { gait: 'run', phase: jog % 1 } });
          return one.draw({
            x: at(i),
            y: isKicking ? 0 : -8 * Math.abs(Math.sin(jog * Math.PI * 2)),
            flip: side < 0,
            pose: {
              legs: isKicking
                ? [
                    [kick > 0 ? 70 * kick : 50 * kick, kick > 0 ? 62 * kick : 90 * kick],
                    [-6, -12],
                  ]
                : stride(jog, 22),
              arms: isKicking
                ? [
                    [-40, -20],
                    [56, 90],
                  ]
                : swung(jog, 34),
              lean: isKicking ? -9 * Math.max(0, kick) : 5,
              face: 'grin',
              gaze: 0.7,
            },
          });
        })
        .join('') + place(ball, { x, y, turn: 400 * clock * way }),
    view: { x: 0, y: -250, zoom: mix(1.1, 1.2, time) },
    isAlone: true,
  };
}

/**
 * The bulge moves only the control points of the curves, by up to 40. Their ends stay put, so the
 * net gives way while it remains fixed to the frame.
 */
const goalNet = (x: number, bulge: number) =>
  place(
    times(9, i => line(`M${i * 34} ${-340}Q${i * 34 + 40 * bulge} -170 ${i * 34} 0`, '#DCE6F2', 3, { opacity: 0.8 })) +
      times(9, i =>
        line(`M0 ${-340 + i * 42}Q${150 + 40 * bulge} ${-330 + i * 42} 280 ${-340 + i * 42}`, '#DCE6F2', 3, {
          opacity: 0.8,
        }),
      ) +
      line('M0 0V-344H284V0', '#FFFFFF', 15),
    { x },
  );

/** A run-up, a shot, and there it is. */
function kicking(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const one = by[0]!;
  const { drawing: ball } = ballOf(scene);
  const isGoal = to[0]?.name === 'soccergoal' || /\b(?:goal|scores?)\b/.test(scene.beat.told ?? '');
  // A goal takes precedence: whoever is named as the target is then neither drawn nor hit.
  const target = isGoal ? undefined : to[0];
  const SHOT = 0.34;
  const run = from(0, SHOT);
  // The leg swings during the last 0.08 before the shot, stays up for 0.1 and sinks again over the
  // next 0.2.
  const kick = from(SHOT - 0.08, SHOT) * (1 - from(SHOT + 0.1, SHOT + 0.3));
  // The flight ends at 0.34 + 0.24 = 0.58. The net, the fall and the rebound start from that same
  // 0.58, so a change to one has to be made to all.
  const fly = Math.min(1, Math.max(0, (time - SHOT) / 0.24));
  // A target is hit at six tenths of its height, but never above 260: one that is 200 wide and 400
  // tall is struck at [290, -240]. With neither goal nor target the ball leaves for the far upper
  // right.
  const end: Point = isGoal
    ? [400, -210]
    : target
      ? [330 - target.wide * 0.2, -Math.min(260, target.tall * 0.6)]
      : [900, -480];
  const x = mix(-430, -170, run);
  const isIn = fly >= 1;
  const cheer = isGoal ? from(0.66, 0.8) : 0;
  // At the end of the flight the arc has sunk to zero, so both branches meet in the same point.
  // After that the ball drops to its resting height, slowly at first because the progress is
  // squared, and a target throws it back by 130. With nothing to stop it, it stays at the end
  // point.
  const [bx, by2] =
    isIn && (isGoal || target)
      ? [mix(end[0], isGoal ? end[0] + 14 : end[0] - 130, from(0.58, 0.9)), mix(end[1], -36, from(0.58, 0.85) ** 2)]
      : [mix(-110, end[0], fly), mix(-36, end[1], fly) - 60 * Math.sin(Math.PI * fly)];
  return {
    drawing:
      (isGoal ? goalNet(270, isIn ? Math.sin(from(0.58, 0.9) * Math.PI) : 0) : '') +
      (target?.draw({
        x: 340,
        flip: true,
        pose: { face: isIn ? 'pain' : 'surprise', lean: isIn ? -12 : 0, gaze: 0.7 },
      }) ?? '') +
      place(ball, { x: bx, y: by2, turn: 900 * fly }) +
      one.draw({
        x,
        y: cheer > 0 ? -40 * Math.abs(Math.sin(time * 24)) : 0,
        pose:
          cheer > 0
            ? {
                arms: [
                  [mix(40, 150, cheer), mix(30, 170, cheer)],
                  [-mix(40, 150, cheer), -mix(30, 170, cheer)],
                ],
                face: 'cheer',
              }
            : {
                legs:
                  time < SHOT - 0.08
                    ? stride(run * 2.2, 42)
                    : [
                        [mix(-30, 84, kick), mix(-80, 80, kick)],
                        [-12, -18],
                      ],
                arms:
                  time < SHOT - 0.08
                    ? swung(run * 2.2, 46)
                    : [
                        [-70, -50],
                        [80, 110],
                      ],
                lean: mix(12, -14, kick),
                face: 'squeeze',
                gaze: 0.9,
              },
      }),
    view: { x: mix(-80, 40, from(0.2, 0.6)), y: -260, zoom: 1.12 },
    isAlone: true,
  };
}

const isBoard = (name: string) => /^(?:chessboard|cards|dominoes|dice|go|checkers|boardgame|tarotcard)$/.test(name);

/** "Plays chess with her grandson": he sits there, too. */
const playersAt = ({ by, to, beat, players }: Scene) => {
  const named = [...by, ...to.filter(one => one.isPerson && !by.includes(one))];
  // Only a lone player whose sentence says "with" is given a partner, the first other person in
  // the scene. If nobody else is there, the list stays at one and the test for the table game
  // fails.
  const isWith = named.length === 1 && /\bwith\b/.test(beat.told ?? '');
  return isWith ? [...named, ...players.filter(one => one.isPerson && !named.includes(one)).slice(0, 1)] : named;
};

/** Across a table from each other. */
function atTable(scene: Scene): Shown {
  const { to, time, seconds, beat } = scene;
  // A real board wins over other things, wherever it is named. Failing that, the first thing that
  // is not a person is laid on the table.
  const game =
    [...to, ...(scene.what ? [scene.what] : [])].find(one => isBoard(one.name)) ?? to.find(one => !one.isPerson);
  // The cast relies on the test in the table below, which lets only scenes with exactly two
  // players through.
  const two = playersAt(scene).slice(0, 2) as [Player, Player];
  const clock = time * seconds * 0.62;
  const [nth, turn] = [Math.floor(clock), clock % 1];
  const isCards = /^(?:cards|tarotcard)$/.test(game?.name ?? '') || /\b(?:poker|cards)\b/.test(beat.told ?? '');
  const top = -230;
  const fan = (flip: boolean) =>
    times(4, i =>
      place(fill('M-15 0H15V-46H-15Z', i % 2 ? '#FFFFFF' : '#F0ECF8') + fill('M-10 -5H10V-41H-10Z', '#C83A52'), {
        turn: (i - 1.5) * 15 * (flip ? -1 : 1),
      }),
    );
  const sitter = (one: Player, flip: boolean) => {
    const way = flip ? -1 : 1;
    // Even turns belong to the left player and odd ones to the right. The hand sets out at 0.2 of
    // the turn, is furthest at 0.55 and back by 0.9.
    const isOn = (nth % 2 === 0) !== flip;
    const reach = isOn ? Math.sin(Math.PI * Math.min(1, Math.max(0, (turn - 0.2) / 0.7))) : 0;
    const x = -way * 250;
    const rest: Point = [x + way * 96, top - 10];
    // Small players are raised by 40 so that they reach the table: a height of 1 gives -104, a
    // height of 0.6 gives -62.4 - 40 = -102.4.
    return one.draw({
      x,
      y: -104 * one.high + (one.high < 0.8 ? -40 : 0),
      flip,
      isAloft: true,
      hands: [
        isCards ? [x + way * 110, top - 70] : rest,
        [mix(rest[0], -way * 30, reach), mix(rest[1], top - (isCards ? 8 : 60), reach)],
      ],
      holds: [isCards ? { drawing: fan(flip), turn: 8 } : undefined, undefined],
      pose: {
        legs: [
          [84, 2],
          [76, -4],
        ],
        lean: 5 + 7 * reach,
        nod: isCards ? 4 : 12,
        gaze: 0.6,
        face: isOn ? (turn > 0.75 ? 'sly' : 'thinking') : turn > 0.85 ? 'worry' : 'thinking',
      },
    });
  };
  const chair = (x: number, flip: boolean) => place(propOf({ name: 'chair' }, 300), { x, flip });
  // Cards lie scattered in a row. Any other game is shrunk to a width of 190, so one that is 380
  // wide is halved, while a small one grows by no more than 1.2.
  const board = isCards
    ? many(6, 3, ({ between }, i) =>
        place(fill('M-20 0H20L28 -13H-12Z', i % 2 ? '#FFFFFF' : '#C83A52'), {
          x: (i - 2.5) * 44 + between(-8, 8),
          y: top + 16,
        }),
      )
    : game
      ? game.draw({ y: top + 30, scale: Math.min(1.2, 190 / game.wide), isAloft: true })
      : '';
  // The table comes after the players to hide their legs, and the board comes last to lie on top
  // of it.
  return {
    drawing:
      chair(-268, true) +
      chair(268, false) +
      sitter(two[0], false) +
      sitter(two[1], true) +
      place(propOf({ name: 'table' }, 250), { y: 10, scale: 1 }) +
      board,
    view: { x: 0, y: -270, zoom: mix(1.22, 1.4, time) },
    isAlone: true,
  };
}

/** Elbows on the table, and neither yields. */
export function armWrestling(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  // Two must take part, be it both as doers or one as the opponent. The first is put on the left
  // and wins.
  const [one, other] = [...by, ...to.filter(who => !by.includes(who))] as [Player, Player];
  const clock = time * seconds;
  const won = from(0.78, 0.92);
  // Up to 0.78 of the scene the arms sway by at most 18 degrees either way, with a quick tremble
  // on top. Then they go down to 74.
  const tilt = mix(15 * Math.sin(clock * 2.3) + 3 * Math.sin(clock * 21), 74, won);
  const a = (tilt * Math.PI) / 180;
  const top = -250;
  // The fists travel on a circle of 104 around a point on the table: upright they are at [0,
  // -354], at 74 degrees near [100, -279]. Both players get this same point, which keeps their
  // hands locked.
  const grip: Point = [104 * Math.sin(a), top - 104 * Math.cos(a)];
  const side = (who: Player, flip: boolean) => {
    const way = flip ? -1 : 1;
    const x = -way * 142;
    return who.draw({
      x,
      flip,
      hands: [grip, [x + way * 60, top + 2]],
      pose: {
        lean: 11 + way * tilt * 0.08,
        nod: 6,
        gaze: 0.8,
        face: won > 0.8 ? (flip ? 'pain' : 'cheer') : flip ? 'squeeze' : 'angry',
        legs: [
          [20, 6],
          [-20, -16],
        ],
      },
    });
  };
  return {
    drawing: side(one, false) + side(other, true) + place(propOf({ name: 'table' }, 256), { y: 6 }),
    view: { x: 0, y: -330, zoom: mix(1.4, 1.7, from(0, 0.7)) },
    isAlone: true,
  };
}

/** Side by side, and now one is ahead, now the other. */
function racing(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const all = [...by, ...to.filter(one => one.isPerson && !by.includes(one))].slice(0, 4);
  const passed = time * seconds * 820;
  return {
    drawing: all
      .map((one, i) => {
        // Short runners take shorter strides and therefore more of them: at a height of 0.5 a
        // stride covers 270 instead of 540. The floor of 0.45 keeps the legs of very small ones
        // from whirring.
        const step = passed / 540 / Math.max(0.45, one.high) + i * 0.27;
        // Everyone drifts by up to 90 around their own place, out of step with the others, so the
        // lead keeps changing. Whoever is more than 30 ahead looks back.
        const ahead = 90 * Math.sin(time * seconds * 1.5 + i * 2.6);
        const y = (i - (all.length - 1) / 2) * 70;
        const x = (i - (all.length - 1) / 2) * 330 + ahead;
        if (!one.isPerson) return one.draw({ x, y, as: { gait: 'run', phase: step % 1 } });
        return one.draw({
          x,
          y: y - 26 * Math.abs(Math.sin(step * 2 * Math.PI)),
          pose: {
            lean: 15,
            legs: stride(step, 48),
            arms: swung(step, 58),
            face: ahead > 0 ? 'grin' : 'squeeze',
            gaze: ahead > 30 ? -0.6 : 0.8,
            wind: 0.6,
            wave: step,
          },
        });
      })
      .join(''),
    passed,
    view: { x: 0, y: -250, zoom: 1.12 },
    isAlone: true,
  };
}

/**
 * The length is tested because "every" is true of an empty list.
 */
const isPeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
const isKicked = ({ to, beat }: Scene) =>
  to[0] !== undefined && !to[0].isPerson && to[0].high < 0.5 && /\bkick/.test(beat.told ?? '');
/**
 * A word such as "against" or "through" has to follow, so a "race car" does not start a race.
 */
const RACE = /\brac(?:e|es|ing) (?:each other|against|to|through|down|across|with|along|over)\b/;

export const games = {
  tip: [
    {
      when: (scene: Scene) => scene.by[0]?.isPerson === true && isKicked(scene),
      // What is kicked over takes the place of the ball, and the targets are emptied so that it
      // isn't also hit by itself.
      play: (scene: Scene) => kicking({ ...scene, what: scene.to[0], to: [] }),
    },
  ],
  pass: [{ when: ({ by }: Scene) => by.length > 1, play: passing }],
  kick: [
    {
      when: (scene: Scene) => scene.by[0]?.isPerson === true && (scene.what === undefined || scene.what.high < 0.5),
      play: kicking,
    },
  ],
  work: [
    {
      when: (scene: Scene) =>
        isPeople(scene) && playersAt(scene).length === 2 && scene.to.some(({ name }) => isBoard(name)),
      play: atTable,
    },
  ],
  go: [
    {
      // The runners are set out in rows on level open ground, so stairs, slopes and rooms are kept
      // out.
      when: (scene: Scene) =>
        scene.by.length > 1 &&
        isPeople(scene) &&
        scene.ground === 'flat' &&
        !scene.isIndoors &&
        RACE.test(scene.beat.told ?? ''),
      play: racing,
    },
  ],
} satisfies import('.').Deeds;
