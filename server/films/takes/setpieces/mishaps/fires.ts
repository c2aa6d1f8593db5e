/*
 * Draws two fires, one on a grill and one on somebody's head or in their hand. In each scene
 * `burns` grows first and a later span, `wakes` or `sees`, makes the person notice; flames, smoke,
 * glow and the onlookers are timed against these. Both put their flames up through `blaze`, and
 * both work out the person's place before the things that depend on it.
 */
import { shade } from '../../../../../art/lib/colour';
import { fill, flame, line, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { answering, clockOf, extra, isUpright, onlookers, passerby, puffs, shown } from '../kit';

/** Something catches fire: on the grill, on a head, in a hand. */

const kettle = (x: number) =>
  line(`M${x - 110} -190L${x - 150} 20M${x + 110} -190L${x + 150} 20`, '#3A3E4A', 14) +
  line(`M${x - 132} -70H${x + 132}`, '#3A3E4A', 9) +
  fill(`M${x - 190} -270H${x + 190}Q${x + 180} -150 ${x} -142Q${x - 180} -150 ${x - 190} -270Z`, '#C8402E') +
  fill(`M${x + 40} -270H${x + 190}Q${x + 180} -150 ${x} -142Q${x + 60} -170 ${x + 40} -270Z`, shade('#C8402E', 0.18)) +
  rect(x - 202, -284, 404, 20, '#2A2C36', 8) +
  times(9, i => line(`M${x - 170 + i * 42} -284V-292`, '#8A909E', 6));

/**
 * The middle flame is the tallest at 1.5 and the outer ones come down to 0.82. With size 1.5 the
 * row reaches 186 to each side, about the half width of the grill; with 0.72 it reaches 89.
 * Different phases keep the five from flickering together.
 */
const blaze = (clock: number, x: number, y: number, part: number, size = 1) =>
  part <= 0
    ? ''
    : times(5, i =>
        place(flame(clock * 0.5, i * 0.29), {
          x: x + (i - 2) * 62 * size,
          y: y + 8,
          scale: part * size * (1.5 - Math.abs(i - 2) * 0.34) * (0.9 + 0.14 * Math.sin(clock * 9 + i * 2)),
        }),
      );

/**
 * Whole words, so "snap" does not count as "nap".
 */
const SLEEPS = /\b(?:asleep|sleep\w*|snor\w*|nods? off|naps?|dozes?|dozing)\b/;

/** At the grill, and first nobody sees it. */
export function grilling(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const named = by.find(one => one.isPerson);
  const cook = named ?? extra('a man in a white apron');
  const sleeps = SLEEPS.test(told);
  const sinks = sleeps ? from(0.04, 0.26) : 0;
  const burns = from(0.34, 0.6);
  // A sleeper wakes at 0.7, after the fire has reached its full size at 0.6; someone awake notices
  // at 0.42, while it still grows.
  const wakes = sleeps ? from(0.7, 0.78) : from(0.42, 0.5);
  const x = 130;
  // The first of `by` is taken as food only when there is no person among them, so the cook can't
  // land on the grill.
  const food = (what ?? (named ? undefined : by[0]))?.thing ?? thingFor('sausage')!.thing;
  const burnt = burns > 0.5;
  const onGrill = times(3, i => place(propOf(food, 62), { x: x - 116 + i * 116, y: -284 }));
  // Tall cooks are brought down to 520, and small ones grow by 5 percent at most: 650 gives 0.8,
  // while 400 would give 1.3 and gets 1.05.
  const high = Math.min(1.05, 520 / cook.tall);
  // The fright shows in the pose from 0.05, but the hand lets go of the turner only past 0.2. As
  // they nod off, hand and turner sink together by `sinks`.
  const drawn = cook.draw({
    x: -190 - 40 * wakes,
    y: 20,
    scale: high,
    hands: wakes > 0.2 || !cook.isPerson ? undefined : [[-70, -cook.tall * 0.56 + 40 * sinks], undefined],
    holds:
      wakes > 0.2
        ? undefined
        : [
            {
              drawing: line('M0 16V-120', '#C8CED8', 8) + rect(-18, -164, 36, 50, '#C8CED8', 6),
              turn: 58 + 40 * sinks,
            },
            undefined,
          ],
    pose:
      wakes > 0.05
        ? { ...answering('startle', clock, wakes), face: 'scream', gaze: 0.9 }
        : {
            face: sinks > 0.4 ? 'shut' : 'glad',
            nod: 30 * sinks + 3 * Math.sin(clock * 2),
            lean: 9 * sinks + 1.5 * Math.sin(clock * 2),
            gaze: 0.6,
          },
  });
  const snore =
    sinks > 0.6 && wakes < 0.1
      ? times(3, i => {
          // Three letters a third of a cycle apart: at clock 1 they are at 0.5, 0.83 and 0.17 of
          // their way up, and each starts again small at the bottom.
          const own = (clock * 0.5 + i / 3) % 1;
          return place(line('M-12 -12H12L-12 12H12', '#FFFFFF', 7), {
            x: -150 - 60 * own,
            y: -560 * high - 130 * own,
            scale: 0.6 + own,
          });
        })
      : '';
  const family = to.filter(one => one.isPerson).slice(0, 3);
  const guests = family.length ? family : [extra('a little girl in a yellow dress'), extra('a woman'), extra('a boy')];
  const how = /\blaugh/.test(told) ? 'laugh' : 'startle';
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-350, 20, 360] : [-480, 30, 440],
      y: -90,
      scale: 0.84,
      to: x,
      how: burns > 0.2 ? how : 'look',
      part: from(0.42, 0.54),
      who: nth => guests[nth % guests.length] ?? passerby(nth),
    }) +
      kettle(x) +
      onGrill +
      puffs(clock, x + 30, -330, 0.5 + 0.5 * burns, {
        colour: burnt ? '#4A4650' : '#E8E4DC',
        far: -40,
        size: 44,
        count: 7,
      }) +
      blaze(clock, x, -290, burns, 1.5) +
      drawn +
      snore,
    { left: isUpright(scene) ? -400 : -560, right: isUpright(scene) ? 400 : 560, top: -760, low: 60 },
    { glow: burns > 0 ? shine(x, -420, 560, '#FFB04A', 0.62 * burns) : undefined },
  );
}

/** What somebody wears or has in their hand is on fire, and everybody sees it first. */
export function flaring(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  const thing = what?.thing;
  // Headwear counts as worn and anything else as held. `what!` holds because `thing` can't be
  // defined without it.
  const isHeld = thing !== undefined && !/hat|cap|crown|wig|helmet/.test(`${what!.name} ${what!.noun}`);
  const isHair = !thing || /\b(?:hair|beard|hat|wig|cap|crown|veil|head)\b/.test(what?.noun ?? told);
  const burns = from(0.16, 0.4);
  const sees = from(0.5, 0.58);
  const x = 70 * Math.sin(clock * 5) * sees;
  const hand = [x + 120, -one.tall * 0.68] as const;
  const seen = one.act({
    x,
    y: 20 - 26 * sees * Math.abs(Math.sin(clock * 9)),
    flip: sees > 0.5 && Math.cos(clock * 5) < 0,
    hands: isHeld && sees < 0.5 ? [undefined, hand] : undefined,
    pose:
      sees > 0.05
        ? { ...answering('startle', clock, sees), face: 'scream' }
        : { face: 'glad', nod: 3 * Math.sin(clock * 2), gaze: 0.5 },
  });
  // The fire follows the drawn figure, so `act` has to come first: it gives the near hand for
  // something held, and otherwise the head, from which the spot is 62 higher.
  const [hx, hy] = isHeld ? seen.near : [seen.head[0], seen.head[1] - 62];
  // If their look already includes headwear, it is not drawn a second time; the flames still go on
  // the head.
  const isOn =
    !isHeld && one.look?.described?.wear?.some(worn => /hat|cook|cap|crown|beanie|brimmed|tricorn/i.test(worn));
  const drawnThing =
    thing && !isOn ? place(propOf(thing, isHeld ? 130 : 96), { x: hx, y: isHeld ? hy + 30 : hy + 22 }) : '';
  const crowd = to.filter(each => each.isPerson && each !== one).slice(0, 4);
  // The crowd reacts from 0.3 and the one on fire from 0.5, so for a while the others are alarmed
  // and they are still smiling.
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-330, -190, 200, 340] : [-480, -330, 330, 480],
      y: -50,
      scale: 0.88,
      how: /\blaugh|\bfunny|\blol/.test(told) ? 'laugh' : 'startle',
      part: from(0.3, 0.42),
      who: nth => crowd[nth] ?? passerby(nth),
    }) +
      seen.drawing +
      drawnThing +
      blaze(clock, hx, hy + (isHair ? 0 : -20), burns, 0.72) +
      puffs(clock, hx, hy - 130, burns, { colour: '#4A4650', far: -30, size: 30 }),
    { left: isUpright(scene) ? -400 : -560, right: isUpright(scene) ? 400 : 560, top: -800, low: 50 },
    { glow: shine(hx, hy - 40, 380, '#FFB04A', 0.55 * burns) },
  );
}
