/*
 * Stages things that do little themselves: resting sets them side by side, within opens a vessel
 * and lets something rise out of it, and eye fills the picture with one eye and a reflection. All
 * three first choose who is meant from by, to and what, then scale the drawings to each other or
 * to a fixed size, and return the layers with a camera that moves nearer over the shot. Small
 * things indoors get a board from table, and vessels that can open are drawn by opened.
 */
import { framed, isClose } from '../../framing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { canOpen, opened } from '../../opening';
import type { Player, Scene, Shown } from '../../stage';
import { isBeast } from '../animals/bodies';
import { boardFor, isSmall } from './table';

/** Things that only are there, and what is inside them. */

/** Who is told of, or whoever is there at all. */
export function thereIn({ by, to, what, players }: Scene): readonly Player[] {
  // The Set keeps one who is both doer and target from being shown twice. Only when nobody is
  // named do the players step in, without the hidden ones and the tools.
  const told = [...new Set([...by, ...to, ...(what ? [what] : [])])];
  return told.length ? told : players.filter(({ part }) => !part.isHidden && !part.isTool);
}

/** Where their light is, by parts of their height. */
const SHINING: readonly (readonly [RegExp, number])[] = [
  [/^(?:candle|candlestub|candelabra|torch|litmatch)$/, 0.85],
  [/^(?:streetlamp|desklamp|lighthouse)$/, 0.84],
  [/^(?:lantern|paperlantern|jackolantern|campfire|fireplace|lightbulb|chandelier|firewood)$/, 0.45],
];

/** On a table or on the ground, as large as they can be seen; the camera comes slowly nearer. */
export function resting(scene: Scene): Shown {
  const { time, seconds } = scene;
  const all = thereIn(scene).slice(0, 6);
  // The measure for everything below: smallest size, gaps, floating height and board are shares of
  // it. A ring 10 tall beside a chest of 100 gets the scale 34 / 10 = 3.4, while anything already
  // above 34 keeps its size.
  const largest = Math.max(...all.map(one => one.tall));
  // A ring beside a chest is still a ring, and still seen.
  const sized = all.map(one => ({ one, scale: Math.max(1, (largest * 0.34) / one.tall) }));
  const gap = largest * 0.16;
  // Starting at -gap takes away the gap after the last thing, so the row is exactly as wide as
  // what is seen and can be centred on 0.
  const wide = sized.reduce((sum, { one, scale }) => sum + one.wide * scale + gap, -gap);
  let at = -wide / 2;
  let glow = '';
  const drawing = sized
    .map(({ one, scale }) => {
      // at is the left edge of the next place and moves on with each thing, so the row has to be
      // gone through in order. glow is gathered in the same pass and is complete only after it.
      const x = at + (one.wide * scale) / 2;
      at += one.wide * scale + gap;
      const floats = /^(?:sun|moon|planet|star|earth|galaxy|cloud|ufo|balloon|bubbles)$/.test(one.name);
      // What gives light does so here, too.
      const lamp = SHINING.find(([names]) => names.test(one.name));
      // By day outdoors a lamp gives no glow. The x within the sine puts neighbouring flames out
      // of step.
      if (lamp && (scene.isNight || scene.isIndoors))
        glow += shine(
          x,
          -one.tall * scale * lamp[1],
          one.tall * scale * (1.2 + 0.04 * Math.sin(time * seconds * 9 + x)),
          '#FFB45A',
          0.7,
        );
      const isAsleep = /\b(?:asleep|sleep\w*)\b/.test(`${one.told} ${one.part.isAsleep ? 'asleep' : ''}`);
      return one.draw({
        x,
        scale,
        as: isBeast(one) ? { gait: isAsleep ? 'sleep' : 'lie' } : undefined,
        y: floats ? -largest * 0.2 + largest * 0.03 * Math.sin(time * seconds * 1.4) : 0,
        isAloft: floats,
      });
    })
    .join('');
  // One larger thing is enough to take the board away from all of them. The shift of the camera
  // for small things is divided by the zoom, so it stays the same on the screen while the camera
  // comes nearer.
  const small = all.every(isSmall);
  const view = framed(scene, { left: -wide / 2, right: wide / 2, high: largest * 1.16, fill: 0.68, push: 0.16 });
  return {
    drawing: (small ? boardFor(scene, largest) : '') + drawing,
    glow,
    view: small && scene.isIndoors ? { ...view, y: view.y + (scene.top * 0.08) / view.zoom } : view,
    isNear: isClose(view) || (small && scene.isIndoors),
    isAlone: true,
  };
}

/** It opens, and in it is what one would not look for there, alive and lit. */
export function within(scene: Scene): Shown {
  const { by, to, what, time, seconds, from } = scene;
  // A vessel is needed, either as a thing in to or as what; without one the name is read from
  // undefined below. What comes out is the first in by that isn't the vessel itself.
  const vessel = to.find(one => !one.isPerson) ?? what!;
  const inner = by.find(one => one !== vessel) ?? what!;
  const now = time * seconds;
  // Opening and coming out overlap between 0.34 and 0.4, so the thing begins to show just before
  // the vessel is fully open.
  const open = from(0.08, 0.4);
  const out = from(0.34, 0.7);
  const colour = inner.thing?.glow ?? inner.thing?.colour ?? '#B8A0FF';
  const isRound = /^(?:pocketwatch|necklace|clock|flat-watch|shell|egg|dragonegg|ring|compass)$/.test(vessel.name);
  const size = 420;
  // Degrees: 40 a second for what is told to spin and for a galaxy, otherwise a sway of 4 to
  // either side. Of this a person gets nothing, and things other than heavenly bodies get 0.3.
  const spin =
    /\b(?:spin|turn|whirl|rotat|danc)/.test(scene.beat.told ?? '') || inner.name === 'galaxy'
      ? now * 40
      : 4 * Math.sin(now * 1.5);
  const room = isRound ? size * 0.62 : size * 0.5;
  // The tighter side decides, so it fits both ways: with room = 210, something 100 wide and 300
  // tall gets 0.7 and becomes 70 by 210.
  const scale = Math.min(room / inner.wide, room / inner.tall);
  // The inner place moves the thing down by half its height, so that its middle lies on the
  // origin. Only then can the outer one grow and turn it about its middle instead of its feet.
  const seen = (y: number, part: number) =>
    part <= 0
      ? ''
      : place(
          place(inner.draw({ isAloft: true, scale, as: { gait: 'walk', phase: (now * 1.2) % 1 } }), {
            y: (inner.tall * scale) / 2,
          }),
          {
            y: y + 5 * Math.sin(now * 2),
            scale: 0.2 + 0.8 * part,
            turn: inner.isPerson ? 0 : spin * (inner.name === 'galaxy' || /planet|earth/.test(inner.name) ? 1 : 0.3),
          },
        );
  if (isRound) {
    const gold = vessel.thing?.colour ?? '#D8A43A';
    // The lid stands up behind it.
    const lid = `<g transform="translate(0 ${(-size * 0.98).toFixed(0)}) scale(1 ${Math.max(0.04, open * 0.72).toFixed(3)})">${disc(0, 0, size * 0.5, '#9A6E24')}${disc(0, 0, size * 0.43, '#E8C878')}</g>`;
    return {
      drawing:
        boardFor(scene, size) +
        (open > 0.05 ? lid : '') +
        disc(0, -size * 0.5, size * 0.52, gold) +
        disc(0, -size * 0.5, size * 0.44, open > 0.3 ? '#14102E' : '#F0DCA8') +
        (open > 0.3
          ? many(30, 4, ({ between }) => {
              const [a, r] = [between(0, 6.28), between(0, size * 0.42)];
              return disc(Math.cos(a) * r, -size * 0.5 + Math.sin(a) * r, between(1, 3.4), '#FFFFFF', undefined, {
                opacity: open * (0.5 + 0.5 * Math.sin(now * 3 + a * 9)),
              });
            })
          : '') +
        seen(-size * 0.5 - size * 0.1 * out, out),
      glow:
        shine(0, -size * 0.5, size * 0.9 * open, colour, 0.6 * open) +
        shine(0, -size * 0.55, size * 0.4 * out, '#FFFFFF', 0.35 * out),
      view: { x: 0, y: -size * 0.62, zoom: mix(1.12, 1.42, time), isExact: true },
      isNear: true,
      isAlone: true,
    };
  }
  const box = canOpen(vessel.name) ? opened(vessel.thing!, size, open, '') : undefined;
  // The height from which the thing rises. Without a box that opens, it is -231, and the thing
  // goes up by 0.55 of the room to -346.5, in front of the vessel.
  const mouth = box?.mouth[1] ?? -size * 0.55;
  const scaled = size / vessel.tall;
  return {
    drawing:
      boardFor(scene, size) +
      disc(0, 4, size * 0.5, '#14102A', 16, { opacity: 0.3 }) +
      (box ? box.drawing : vessel.draw({ scale: scaled })) +
      seen(mix(mouth, mouth - room * 0.55, out), out),
    glow:
      shine(0, mouth - room * 0.3 * out, size * (0.4 + 0.6 * open), colour, 0.75 * open) +
      times(3, i => shine(0, mouth, size * 0.3, '#FFF0C8', 0.2 * open * (i ? 0.6 : 1))),
    view: { x: 0, y: -size * 0.62 - room * 0.2 * out, zoom: mix(1.1, 1.3, time), isExact: true },
    isNear: true,
    isAlone: true,
  };
}

/** Only an eye, and what is mirrored in it. */
export function eye(scene: Scene): Shown {
  const { by, to, others, what, time, seconds, from, beat } = scene;
  const now = time * seconds;
  // Whoever the eye belongs to comes before the bare eyeball, which counts only if there is nobody
  // else. It may stay undefined, and the colours below have fallbacks for that.
  const owner = [...by, ...to].find(one => one.isPerson || one.thing?.gait || one.name !== 'eyeball') ?? by[0];
  const seen = [...to, ...(what ? [what] : []), ...others].find(one => one !== owner && one.name !== 'eyeball');
  const opens = beat.deed === 'wake' || beat.deed === 'open';
  // Hides the imported function of the same name within this method. Here it is true for whatever
  // isn't a person, also when there is no owner.
  const isBeast = !owner?.isPerson;
  // Waking and opening raise the lid once. Otherwise the eye is open but for one blink around 0.28
  // of the shot, when the lid falls to 0.05.
  const lid = opens ? from(0.2, 0.42) : 1 - 0.95 * (Math.abs(time - 0.28) < 0.025 ? 1 : 0);
  const skin = owner?.look?.skin ?? owner?.thing?.colour ?? (owner?.name === 'dragon' ? '#3E8A4E' : '#4E5A6A');
  const iris = isBeast ? '#F2A83A' : (owner?.look?.eyes ?? '#5A8A9A');
  // The added 6 keeps a slit when the lid is at 0, so that the outline never collapses into a
  // line. The lashes take their height from the same value and follow the lid.
  const [wide, high] = [520, 235 * lid + 6];
  const shape = `M${-wide} 0Q${-wide * 0.45} ${-high * 1.5} 0 ${-high * 1.42}Q${wide * 0.55} ${-high * 1.3} ${wide} 14Q${wide * 0.4} ${high * 1.18} 0 ${high * 1.16}Q${-wide * 0.5} ${high * 1.1} ${-wide} 0Z`;
  // Iris, pupil, reflection and highlight all take this shift, so the eye moves as one.
  const look = 16 * Math.sin(now * 0.8);
  const mirrored = seen
    ? `<g opacity="0.92">${place(seen.draw({ isAloft: true, scale: Math.min(190 / seen.tall, 240 / seen.wide), as: { isBurning: seen.thing?.isBurning } }), { x: look, y: 74 })}</g>`
    : '';
  // The pupil is 0.44 of this for a person, about 90, and 0.66, about 135, when something is
  // mirrored and needs the dark ground.
  const r = 205;
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, skin) +
      fill('M-1400 -330Q-300 -620 600 -430Q900 -360 1400 -380V-1600H-1400Z', '#000000', { opacity: 0.1 }) +
      (isBeast
        ? many(60, 5, ({ between }) => {
            const [x, y] = [between(-1000, 1000), between(-560, 560)];
            return Math.abs(y) < 300 && Math.abs(x) < 560
              ? ''
              : fill(`M${x} ${y}q34 -30 68 0q-34 40 -68 0Z`, '#000000', { opacity: 0.13 });
          })
        : line('M-560 -420Q-100 -600 520 -400', owner?.look?.hair ?? '#3A2A26', 62, { opacity: 0.9 })) +
      `<clipPath id="eye"><path d="${shape}"/></clipPath><g clip-path="url(#eye)">${
        rect(-700, -500, 1400, 1000, isBeast ? '#F8E2A0' : '#F6F1EA') +
        disc(look, 0, r, iris) +
        times(28, i =>
          place(line(`M0 ${-r * 0.5}V${-r * 0.94}`, '#000000', 5, { opacity: 0.16 }), { x: look, turn: i * 12.86 }),
        ) +
        (isBeast && !owner?.isPerson
          ? fill(
              `M${look} ${-r * 0.95}Q${look + 62} 0 ${look} ${r * 0.95}Q${look - 62} 0 ${look} ${-r * 0.95}Z`,
              '#0C0A12',
            )
          : disc(look, 0, r * (seen ? 0.66 : 0.44), '#0C0A12')) +
        mirrored +
        disc(look - 74, -86, 30, '#FFFFFF', 24, { opacity: 0.9 }) +
        fill(`M${-wide} ${-high * 1.6}H${wide}V${-high * 0.9}Q0 ${-high * 1.5} ${-wide} ${-high * 0.5}Z`, '#000000', {
          opacity: 0.22,
        })
      }</g>` +
      line(shape, '#1C1418', isBeast ? 30 : 22) +
      (isBeast
        ? ''
        : times(13, i =>
            line(
              `M${-430 + i * 72} ${-high * (1.02 + 0.36 * Math.sin((i / 12) * 3.14))}q${(i - 6) * 5} -46 ${(i - 6) * 11} -70`,
              '#1C1418',
              12,
            ),
          )),
    glow:
      seen?.thing?.isBurning || /\b(?:burning|fire|ablaze)\b/.test(beat.told ?? '')
        ? shine(look, 30, 260, '#FF8A3A', 0.55 + 0.1 * Math.sin(now * 9))
        : undefined,
    view: { x: 0, y: 0, zoom: mix(0.98, 1.16, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}
