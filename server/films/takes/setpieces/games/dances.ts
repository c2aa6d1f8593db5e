/*
 * Draws a street dance, with or without a musician. If somebody is in `to`, they play while
 * strangers pass, and the dancers first stand surprised and then begin; otherwise the dance is on
 * from the start. A shared beat, counted from the clock, moves dancers, joiners and splashes,
 * while scene time decides who starts when. Words in the telling add a vehicle, rain or a joining
 * crowd.
 */
import { disc, line, mix, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, going, isUpright, passerby, seenAs, shown } from '../kit';

/** Out of doors, and often alone. */

/** Somebody plays, most pass by, and one can't keep still. */
export function dancing(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const dancers = by.slice(0, 4);
  const wet = /\brain\w*|\bpuddles?\b/.test(told);
  const beats = clock * 2.1;
  // With `to` empty this is undefined, and music, playing and strangers all come out as empty
  // strings.
  const [player] = to;
  const ridden = /\b(?:bus|taxi|tram)\b/.exec(told)?.[0];
  // Every swing and hop is multiplied by this, so the dancers ease into the dance instead of
  // jerking into it.
  const begin = player ? from(0.3, 0.42) : 1;
  const dance = (one: Player, i: number) => {
    const room = player ? 150 : dancers.length > 2 ? 190 : 240;
    // The row is centred, and moved 150 to the right to leave space for a musician. Three dancers
    // beside one stand at 0, 150 and 300.
    const x = (player ? 150 : 0) + (i - (dancers.length - 1) / 2) * room;
    const own = beats + i * 0.5;
    const side = Math.sin(own * Math.PI);
    // The hop is highest when the sideways swing passes the middle, and the feet are down at
    // either end of it.
    const up = 30 * Math.abs(Math.cos(own * Math.PI)) * begin;
    const size = one.isPerson ? 1 : seenAs(one, 260, 460);
    return one.draw({
      x: x + 46 * side * begin,
      y: 40 - up,
      scale: size,
      flip: Math.floor(own / 2) % 2 === 1 && begin > 0.5,
      turn: one.isPerson ? 0 : 12 * side * begin,
      pose:
        begin < 0.3
          ? { gaze: -0.8, face: 'surprise' }
          : {
              arms: [
                [110 + 40 * side, 150 + 24 * side],
                [-110 + 40 * side, -150 + 24 * side],
              ],
              legs:
                side > 0
                  ? [
                      [44, -34],
                      [-8, -4],
                    ]
                  : [
                      [8, 2],
                      [-40, -78],
                    ],
              lean: 9 * side,
              face: 'laugh',
              nod: 6 * side,
              wind: 0.3,
            },
    });
  };
  // Notes rise and drift to the right, and have faded out fully when they loop.
  const music = player
    ? times(5, i => {
        const own = (clock * 0.42 + i / 5) % 1;
        return place(
          line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
            disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
            disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
          { x: -150 + 260 * own + 20 * i, y: -430 - 240 * own, scale: 1.2 },
        );
      })
    : '';
  // One sine moves bow, bowing hand, nod and lean, so that they stay together.
  const bow = Math.sin(clock * 6);
  const plays = player
    ? player.draw({
        x: isUpright(scene) ? -190 : -230,
        y: 20,
        hands: [
          [(isUpright(scene) ? -190 : -230) + 118, -player.tall * 0.74],
          [(isUpright(scene) ? -190 : -230) + 60 + 26 * bow, -player.tall * 0.68 - 10 * bow],
        ],
        pose: { nod: 9 + 4 * bow, lean: 3 * bow, face: 'shut' },
      }) +
      place(place(propOf(scene.what?.thing ?? { name: 'violin' }, 250), { y: 125 }), {
        x: (isUpright(scene) ? -190 : -230) + 66,
        y: -player.tall * 0.72,
        turn: 68 + 2 * bow,
      }) +
      line(
        `M${(isUpright(scene) ? -190 : -230) + 20 + 40 * bow} ${-player.tall * 0.62}L${(isUpright(scene) ? -190 : -230) + 140 + 40 * bow} ${-player.tall * 0.84}`,
        '#F4E6D0',
        7,
      ) +
      disc(isUpright(scene) ? -60 : -90, 84, 60, '#2A2C38', 15) +
      disc(isUpright(scene) ? -60 : -90, 80, 34, '#F0B43A', 8)
    : '';
  // Strangers wrap round outside the view, from 1000 back to -900. At time 0.8 the second has
  // 2100, which wraps to 200 and puts it at -700.
  const strangers = player
    ? times(
        2,
        i =>
          going(
            passerby(i + 4),
            { x: -900 + ((time * 1500 + i * 900) % 1900), y: -100, scale: 0.8 },
            clock * 260 + i * 90,
          ).drawing,
      )
    : '';
  // "And everyone joins in"
  const joins = /\bjoin\w*\b|\b(?:everyone|everybody|all of them) (?:starts? to |starts? )?danc/.test(told);
  const party = joins
    ? times(isUpright(scene) ? 4 : 6, i => {
        // Each joiner sets out 0.05 after the one before: the first arrives at 0.44, a sixth at
        // 0.69.
        const own = from(0.3 + i * 0.05, 0.44 + i * 0.05);
        // Places alternate left and right and move outward in pairs: -230, 230, -380, 380 and so
        // on in a wide frame.
        const goal = (i % 2 ? 1 : -1) * ((isUpright(scene) ? 170 : 230) + 150 * Math.floor(i / 2));
        // People already in the scene join first, and passers-by fill the places that are left.
        const one = scene.others.filter(each => each.isPerson)[i] ?? passerby(i);
        const side = Math.sin((beats + i * 0.3) * Math.PI);
        // Until the ramp is complete they walk in from 980 on their own side, and only on arrival
        // do they start dancing.
        return own < 1
          ? going(
              one,
              { x: mix(Math.sign(goal) * 980, goal, own), y: -50, scale: 0.9, flip: goal > 0 },
              clock * 260 + i * 50,
            ).drawing
          : one.draw({
              x: goal + 24 * side,
              y: -50 - 26 * Math.abs(Math.cos((beats + i * 0.3) * Math.PI)),
              scale: 0.9,
              flip: goal > 0,
              pose: {
                arms: [
                  [120 + 30 * side, 156],
                  [-120 + 30 * side, -156],
                ],
                lean: 7 * side,
                face: 'laugh',
              },
            });
      })
    : '';
  const splash = wet
    ? times(8, i => disc(-160 + i * 46, 50 - 60 * Math.abs(Math.sin(beats * 3 + i)), 8, '#BFE6FA'))
    : '';
  // The vehicle lies at the very back and the dancers come after crowd and puddle, so nobody
  // passing covers them. `thingFor` must know bus, taxi and tram, because its answer is used
  // unchecked.
  return shown(
    scene,
    (ridden ? place(propOf(thingFor(ridden)!.thing, 560), { x: 60, y: -70 }) : '') +
      strangers +
      party +
      plays +
      (wet ? disc(0, 50, 300, '#8ECBEA', 34, { opacity: 0.6 }) : '') +
      dancers.map(dance).join('') +
      splash +
      music,
    {
      left: isUpright(scene) ? -340 : -500,
      right: isUpright(scene) ? 340 : 500,
      top: -690,
      low: 90,
    },
  );
}
