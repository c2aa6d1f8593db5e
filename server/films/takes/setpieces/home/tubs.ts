/*
 * Two bathroom pictures that share no state. The first sets up to three bathers in a tub, hides
 * their lower bodies behind it, and lets wine or splashing decide what their hands do and what
 * happens to a guest beside it. The second puts one person behind shower glass and hangs pipe,
 * foam, steam and frame on the height of that person's head. Drops, bubbles and notes in both are
 * loops over the clock.
 */
import { held } from '../../holding';
import { cut, disc, line, mix, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { foam, tub } from '../beasts/bathing';
import { clockOf, isUpright } from '../kit';
import { near } from './furnishings';

/** Up to their shoulders in foam, alone or together; and whoever stands beside it gets wet. */

export function soaking(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const all = by.slice(0, 3);
  const [guest] = to;
  // Without a word for it this stays 0, which also keeps beats at 0, the guest dry and the drops
  // undrawn.
  const splashes = /\bsplash\w*|\bspray\w*/i.test(told) ? from(0.34, 0.42) : 0;
  const drinks = /\b(?:champagne|wine|prosecco|glass(?:es)?)\b/i.test(told);
  const half = all.length > 1 ? 262 : 215;
  // A guest needs room on the right, so tub and bathers move left together.
  const off = guest ? (isUpright(scene) ? -70 : -130) : 0;
  const toast = drinks ? from(0.4, 0.54) : 0;
  const beats = splashes * Math.abs(Math.sin(clock * 6));
  const people = all.map((one: Player, i) => {
    // Bathers are 250 apart around the tub's middle: two are at 125 to either side. One alone
    // moves 30 to the left.
    const x = off + (i - (all.length - 1) / 2) * 250 - (all.length < 2 ? 30 : 0);
    const flip = all.length > 1 ? i > 0 : false;
    const way = flip ? -1 : 1;
    const size = Math.max(1, 0.8 / one.high);
    // Shoulders are above the foam, whoever it is.
    const y = -262 + one.tall * size * (one.high < 0.8 ? 0.5 : 0.58);
    // The top of the head, up to which a glass is lifted. For a height of 450 and a high of 0.9, y
    // is -262 + 261 = -1 and this is -451.
    const top = y - one.tall * size;
    // A glass takes precedence over splashing: where both are told of, the hands hold the wine,
    // though drops and guest still respond to the splash.
    return one.draw({
      x,
      y,
      scale: size,
      flip,
      isAloft: true,
      hands: drinks
        ? [undefined, [x + way * mix(70, 98, toast), mix(-300, top + 96, toast)]]
        : splashes > 0.2
          ? [
              [x + way * 110, -290 - 70 * beats],
              [x + way * 74, -280 - 50 * beats],
            ]
          : [[x + way * 60, -270], undefined],
      holds: drinks ? [undefined, held({ name: 'wine' }, { size: 1.5 })] : undefined,
      pose: {
        face:
          splashes > 0.3 || toast > 0.5 ? 'laugh' : /\b(?:relax\w*|tired|asleep|quiet)\b/i.test(told) ? 'shut' : 'glad',
        gaze: 0.8,
        nod: 3 * Math.sin(clock * 1.3 + i),
        lean: -4 + 6 * beats,
      },
    });
  });
  // Just beyond the rim: for one bather in a wide picture with a guest it is -130 + 215 + 120 =
  // 205. The drops use it too, as the place to fly to.
  const x = off + half + (isUpright(scene) ? 66 : 120);
  // Flinches first and laughs later, once the stretch from 0.7 to 0.8 is past 0.4. An animal gets
  // no hands to raise.
  const wet = guest
    ? guest.draw({
        x,
        y: 40,
        flip: true,
        hands:
          splashes > 0.3 && guest.isPerson
            ? [
                [x - 66, -guest.tall * 0.86],
                [x + 40, -guest.tall * 0.84],
              ]
            : undefined,
        pose: {
          face: splashes > 0.3 ? (from(0.7, 0.8) > 0.4 ? 'laugh' : 'squeeze') : 'tender',
          gaze: 0.9,
          lean: -6 * splashes,
        },
      })
    : '';
  const water =
    splashes > 0.1
      ? times(16, i => {
          // Sixteen drops share one loop, a sixteenth apart, so the stream has no gap when one
          // starts again. Each flies in an arc from inside the tub to 30 past the guest's x, with
          // its peak between 182 and 260 above the start, by i % 7.
          const own = (clock * 1.3 + i / 16) % 1;
          return disc(
            off + 90 + (x - off - 60) * own,
            -300 - 260 * Math.sin(own * Math.PI) * (0.7 + 0.05 * (i % 7)),
            10 + (i % 4) * 4,
            '#A8DCF8',
            undefined,
            { opacity: 0.85 * (1 - own * 0.5) },
          );
        })
      : '';
  // May be undefined if no such thing is found; then no duck is drawn, even where one is told of.
  const duck = thingFor('rubberduck')?.thing;
  const bubbles = times(9, i => {
    const own = (clock * 0.22 + i / 9) % 1;
    const r = 13 + (i % 4) * 7;
    // Spreads nine bubbles from rim to rim, about 54 apart for a single bather. They rise from
    // -300 to -680, just inside the frame's top of -690, and have faded out by then.
    const [bx, by2] = [off - half + i * ((2 * half) / 8) + 20 * Math.sin(own * 9 + i), -300 - 380 * own];
    return (
      disc(bx, by2, r, '#FFFFFF', undefined, { opacity: 0.24 * (1 - own) }) +
      disc(bx, by2, r, 'none', undefined, { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.9 * (1 - own) }) +
      line(`M${bx - r * 0.4} ${by2 - r * 0.4}l4 -4`, '#FFFFFF', 5, { opacity: 1 - own })
    );
  });
  const wide = isUpright(scene) ? 300 : 470;
  // The bathers are cut off at -120, because their feet would otherwise show below the tub. Foam
  // and tub come after them and cover the cut.
  return near(
    scene,
    cut('M-3000 -3000H3000V-120H-3000Z', people.join('')) +
      place(foam(clock, half) + tub(half), { x: off }) +
      (duck && /\bduck\w*/i.test(told)
        ? place(propOf(duck, 84), {
            x: off + 96 + 16 * Math.sin(clock * 1.4),
            y: -268 + 5 * Math.sin(clock * 2.3),
            turn: 7 * Math.sin(clock * 1.9),
          })
        : '') +
      wet +
      water +
      bubbles,
    { left: -wide, right: wide, top: -690, low: 60 },
  );
}

/** Glass that is all steam, and behind it somebody who thinks that nobody hears them. */
export function showering(scene: Scene): Shown {
  const { by, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const sings = /\b(?:sings?|singing|songs?|microphone|opera|karaoke)\b/i.test(told);
  const beats = Math.sin(clock * 4.6);
  const size = Math.max(1, 0.86 / one.high);
  // Taken without the bounce, so that pipe, glass and frame stand still while the bather moves.
  // For a height of 450 it is -430.
  const top = 20 - one.tall * size;
  // Posed with act and not drawn at once, since the foam needs the head's place and has to follow
  // it.
  const seen = one.act({
    x: 0,
    y: 20 - 9 * Math.abs(beats),
    scale: size,
    hands: sings
      ? [
          [46, top + 128],
          [-118 + 14 * beats, top + 40 - 30 * beats],
        ]
      : [
          [60 + 12 * beats, top + 20],
          [-60 + 12 * beats, top + 24],
        ],
    pose: {
      face: sings ? (Math.sin(clock * 1.4) > -0.3 ? 'sing' : 'laugh') : 'shut',
      lean: 6 * beats,
      nod: 6 * beats - 4,
      gaze: 0.3,
    },
  });
  // Sits 2 below the singing hand's point, and so is held like a microphone.
  const bottle = sings
    ? place(
        rect(-17, -70, 34, 74, '#E86AA8', 9) + rect(-9, -90, 18, 22, '#FFFFFF', 5) + rect(-17, -46, 34, 22, '#FFFFFF'),
        { x: 46, y: top + 130, turn: -12 },
      )
    : '';
  const rain = times(26, i => {
    const own = (clock * 1.7 + i * 0.137) % 1;
    // Multiplying by 53 and wrapping at 240 scatters the drops without chance, so a drop keeps its
    // column from one picture to the next: the sixth is at -120 + 25 = -95.
    const x = -120 + ((i * 53) % 240);
    return line(`M${x} ${top - 130 + own * 620}v36`, '#DFF4FF', 5, { opacity: 0.75 });
  });
  // Nine puffs in an arch over the head, the middle one 24 higher than the ends.
  const foamy = times(9, i =>
    disc(
      seen.head[0] - 60 + i * 15,
      seen.head[1] - 66 - 24 * Math.sin((i / 8) * Math.PI),
      21,
      i % 2 ? '#FFFFFF' : '#EAF4FC',
    ),
  );
  const steamy = times(8, i => {
    const own = (clock * 0.2 + i / 8) % 1;
    return disc(-210 + i * 60 + 30 * Math.sin(own * 6), 30 - 500 * own, 70 + 40 * own, '#FFFFFF', undefined, {
      opacity: 0.3 * (1 - own),
    });
  });
  const notes = sings
    ? times(5, i => {
        // Each note climbs 240 while it fades, so it is invisible when its loop starts over.
        const own = (clock * 0.4 + i / 5) % 1;
        return place(
          line('M0 0V-44L28 -52V-8', '#FFE27A', 8, { opacity: 1 - own }) +
            disc(-9, 0, 12, '#FFE27A', 9, { opacity: 1 - own }) +
            disc(19, -8, 12, '#FFE27A', 9, { opacity: 1 - own }),
          {
            x: 90 + 60 * Math.sin(own * 7 + i) + 60 * own,
            y: top + 60 - 240 * own,
          },
        );
      })
    : '';
  const wide = isUpright(scene) ? 200 : 320;
  // The white panes have to come after bather and rain to hide them. The fainter strip above
  // overlaps the dense one by 4, which softens the edge without a gap. With the head at -430 the
  // dense white starts at -180 and the frame runs from -620 to -30.
  return near(
    scene,
    line(`M-150 ${top + 300}V${top - 190}Q-150 ${top - 230} -110 ${top - 230}H-20`, '#B8C4D0', 15) +
      place(rect(-84, -12, 168, 28, '#C8D4E0', 12), { x: 0, y: top - 150 }) +
      line(`M0 ${top - 230}V${top - 150}`, '#B8C4D0', 15) +
      seen.drawing +
      foamy +
      bottle +
      rain +
      // From the chest down the glass is white with steam.
      rect(-230, top + 250, 460, 700, '#E8F4FA', 0, { opacity: 0.93 }) +
      rect(-230, top + 214, 460, 40, '#E8F4FA', 0, { opacity: 0.5 }) +
      line(`M-232 ${top - 260}V400M232 ${top - 260}V400`, '#C8D8E4', 14) +
      steamy +
      notes,
    { left: -wide, right: wide, top: top - 190, low: top + 400 },
  );
}
