/*
 * Draws four suspense scenes as SVG markup, each from a clock running over the clip and from the
 * words of the request. Each drawing function first turns the words into choices such as hair,
 * fluid or rain, then turns the clock into overlapping ramps, one per beat of the story, and last
 * joins shapes into one string. What comes later in that string is painted over what came before,
 * so the order of the pieces is the depth of the picture. The raw clock mostly drives what repeats
 * (rain, smoke, trembling), and the clock passed through turned drives the plot. The table at the
 * end ties each drawing to its words.
 */
import { place } from '../../../assets/src/lib/svg';
import { type Bust, bust } from './bust';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { arm, facing, isHer, type One, oneIn, pairIn, profile } from './pair';
import { falling } from './rain';
import { visage } from './visage';
import { ANYBODY, WET, WORN } from './words';

/** Who smokes at a window, who has been found out, and who listens to a telephone. */

/** City lights behind wet glass. */
const outside = (time: number, isWet: boolean) =>
  sky(['#0C1230', '#1E2850', '#3E4470'], -450, 380) +
  times(9, i => rect(-420 + i * 190, -160 - ((i * 97) % 190), 176, 900, i % 2 ? '#161C40' : '#1C2348')) +
  many(40, 4, ({ between, pick }, i) =>
    disc(
      between(-420, 900),
      between(-250, 330),
      between(12, 36),
      pick(['#FFB45A', '#FF6A5A', '#7AD0FF', '#FFE09A']),
      undefined,
      {
        opacity: 0.32 + 0.1 * sway(time, 1, i * 0.17),
      },
    ),
  ) +
  (isWet
    ? falling(90, 2, time) +
      many(26, 5, ({ between, next }, i) => {
        // The rate is a whole number, 1 or 2, so a drop stands at time 1 where it stood at time 0.
        // With next() at 0.4 and a rate of 2, time 0.5 gives 1.4, which wraps to 0.4 again. This
        // needs next() to give a drop the same number in each frame; otherwise the drops would
        // jump about.
        const part = (next() + time * (i % 3 ? 1 : 2)) % 1;
        // The drop is shifted sideways by bend while its trail begins at -bend, so the two cancel
        // at the top of the trail. For x 100 and bend 9 the head is at 109 and the trail's upper
        // end still at 100, which makes the trail lean after the head.
        const bend = 9 * Math.sin(part * 16 + i);
        // The head runs from y -470 to 430. At the window it starts behind the top bar and ends
        // behind the sill, both painted later, so its jump back to the top is covered.
        return place(
          line(`M${-bend} -150Q${bend} -80 0 0`, '#E4EEFF', 6, { opacity: 0.3 }) +
            disc(0, 0, 8, '#EAF2FF', 12, { opacity: 0.75 }),
          { x: between(-380, 860) + bend, y: -470 + 900 * part },
        );
      })
    : '');

/** Glass shows who stands behind one. */
function atWindow(time: number, stage: Stage) {
  // The word tests below have no i flag, so they find lower-case words only.
  const { told } = stage;
  const t = turned(time, stage);
  const isPipe = /\bpipe\b/.test(told);
  // Plain "light" and "lighter" don't match, only "lights", "lighting" and "lit". Without a match
  // the tobacco burns from the first frame and no match flame is drawn.
  const lights = /\blight(?:s|ing)\b|\blit\b/.test(told);
  const hasOther = /\b(?:behind|reflection|reflected)\b/.test(told);
  // Ages count from 50 to 79, and only as separate numbers: "62" matches, "1962" doesn't.
  const isOld = /\b(?:old|elderly|retired|grey|gray|5\d|6\d|7\d|fifty|sixty)\b/.test(told);
  // Cuts the words about a second man before the smoker is read from the rest. "a woman smokes, a
  // man standing behind her" becomes "a woman smokes, a ", so his words can't shape her. The word
  // boundary keeps "woman" itself from being cut.
  const own = oneIn(told.replace(/\bman (?:who )?(?:stands?|standing|is|behind).*/, ''));
  // The spread comes first so that the fields after it win. Age replaces the hair colour, a
  // detective's word replaces the coat, and the length of hair follows isMan alone, whatever oneIn
  // returned for it.
  const one: One = {
    ...own,
    hair: isOld ? (own.isMan ? '#C4C6D0' : '#7E6458') : own.hair,
    coat: /\b(?:detective|inspector|police|sherlock|holmes)\b/.test(told) ? '#8A6E4E' : own.coat,
    hasBun: false,
    isLong: !own.isMan,
  };
  // A plain man with his colours swapped for dim ones, so that he reads as a shape in dark glass
  // and not as a second sitter.
  const other: One = { ...pairIn('a man')[0], skin: '#8A8494', hair: '#14101C', coat: '#1A1626' };
  // The match flame grows over 0.04 to 0.1 and dies over 0.3 to 0.36. The product of a rising and
  // a falling ramp gives a pulse; the same trick shapes drag below.
  const flame = lights ? done(t, 0.04, 0.1) * (1 - done(t, 0.3, 0.36)) : 0;
  // One pull on the tobacco: it rises for 0.08, holds until at + 0.14 and is gone by at + 0.24.
  // drag(0.08) is thus full from 0.16 to 0.22 and back to zero at 0.32.
  const drag = (at: number) => done(t, at, at + 0.08) * (1 - done(t, at + 0.14, at + 0.24));
  // The glow rests at half and reaches 1 at the height of a pull. The two pulls of the second case
  // may simply be added, because the first is over at 0.32 and the other begins at 0.56, so the
  // sum stays within 1. When it is being lit, the ember stays dark until 0.16, after the flame is
  // up.
  const ember = lights ? done(t, 0.16, 0.26) * (0.5 + 0.5 * drag(0.3)) : 0.5 + 0.5 * (drag(0.08) + drag(0.56));
  const smoke = lights ? done(t, 0.24, 0.34) : 1;
  // Drives both how clearly the other man shows in the glass and how far the view slides towards
  // him, so the two stay in step.
  const there = hasOther ? done(t, 0.4, 0.72) : 0;
  // The wrinkles and the moustache are separate pieces laid on the face with this same angle;
  // given another one, they would slide off the head as it moves.
  const nod = 3 + 2 * sway(time, 1);
  // The point (94, 42) on the profile, carried through the scale 1.12 and the shift (-230, 30)
  // with which the person is placed below: about (-124.7, 77). Change that placement and these
  // numbers must change too, or the pipe and the hand will miss the lips.
  const mouth = { x: -230 + 1.12 * 94, y: 30 + 1.12 * 42 };
  // A cigarette goes up and down; a pipe stays where it is.
  const up = isPipe
    ? 1
    : Math.min(
        1,
        (lights ? done(t, 0, 0.05) * (1 - done(t, 0.42, 0.54)) : 0) +
          drag(0.08) * Number(!lights) +
          drag(0.56) * Number(!lights),
      );
  // At up 1 the cigarette's near end, at hand.x - 36 and hand.y - 26, comes out 8 right of and 4
  // below the mouth point, so it touches the lips. At up 0 the hand rests at (90, 330).
  const hand = { x: mix(90, mouth.x + 44, up), y: mix(330, mouth.y + 30, up) };
  // The pipe hangs from the mouth and the cigarette from the hand. That is why the pipe keeps
  // still while the cigarette travels with the arm.
  const thing = isPipe
    ? line(
        `M${mouth.x - 6} ${mouth.y}Q${mouth.x + 60} ${mouth.y + 10} ${mouth.x + 92} ${mouth.y + 44}`,
        '#2A1A18',
        13,
      ) +
      fill(
        `M${mouth.x + 66} ${mouth.y - 14}H${mouth.x + 132}L${mouth.x + 122} ${mouth.y + 62}Q${mouth.x + 98} ${mouth.y + 80} ${mouth.x + 76} ${mouth.y + 62}Z`,
        '#6E3A24',
      ) +
      disc(mouth.x + 99, mouth.y - 14, 33, '#2A1410', 9) +
      disc(mouth.x + 99, mouth.y - 14, 24, '#FF7A2A', 6, { opacity: ember })
    : line(`M${hand.x - 36} ${hand.y - 26}l66 -6`, '#F4EEE4', 11) +
      disc(hand.x + 34, hand.y - 32, 7, '#FF7A2A') +
      shine(hand.x + 34, hand.y - 32, 90, '#FF8A3A', ember);
  // Flame and smoke both start here. For a cigarette it is worked out anew from the hand in each
  // frame, so the whole plume shifts with the arm.
  const tip = isPipe ? { x: mouth.x + 99, y: mouth.y - 20 } : { x: hand.x + 36, y: hand.y - 34 };
  // Drawn twice with different eyes: faint and mirrored in the glass, then solid in the room. The
  // solid one blinks for time within 0.02 of 0.5 and otherwise squints more as the flame grows,
  // from 0.35 up to 0.65.
  const person = (shut: number) => profile(one, { shut, nod, isGlad: false });
  // What lies outside comes first, then the reflections, then frame, room, smoker, arm and smoke.
  // It rains unless snow, clear or dry is mentioned, and a word matched by WET brings the rain
  // back even then.
  const scene =
    outside(time, WET.test(told) || !/\bsnow|\bclear|\bdry\b/.test(told)) +
    // In the glass: themselves, and who else is in the room.
    `<g opacity="0.34">${place(person(0.4), { x: 330, y: 40, scale: 1.02, flip: true })}</g>` +
    (there > 0
      ? `<g opacity="${(0.85 * there).toFixed(2)}">${place(facing(other, { shut: 0 }) + fill('M-160 -70Q0 -124 160 -70Q110 -44 0 -56Q-110 -44 -160 -70Z', '#0E0A16') + fill('M-98 -82Q-104 -176 -40 -180Q0 -166 40 -180Q104 -176 98 -82Q0 -110 -98 -82Z', '#0E0A16') + disc(-34, 2, 5, '#FFFFFF') + disc(34, 2, 5, '#FFFFFF'), { x: 590, y: 10, scale: mix(0.66, 0.8, there) })}</g>`
      : '') +
    fill('M-40 -460H60L-160 460H-260ZM190 -460H230L10 460H-30Z', '#FFFFFF', { opacity: 0.05 }) +
    // The frame, the sill, and the room on this side of it.
    rect(-1300, -1300, 860, 2600, '#3A2A30') +
    times(5, i => rect(-1240 + i * 170, -1300, 60, 2600, '#000000', 0, { opacity: 0.1 })) +
    rect(-450, -900, 36, 1400, '#7A5A4A') +
    rect(-440, -470, 1800, 34, '#7A5A4A') +
    rect(452, -900, 24, 1400, '#7A5A4A') +
    fill('M-470 380H1300V430H-500Z', '#8A6652') +
    rect(-1300, 430, 2600, 900, '#2A1E26') +
    shine(-640, -200, 560, '#FFC070', 0.45) +
    place(disc(0, 0, 74, '#9AAEB8', 14) + line('M-20 -8l44 -6', '#F4EEE4', 9) + disc(26, -14, 5, '#8A8A90'), {
      x: 330,
      y: 392,
    }) +
    place(person(Math.abs(time - 0.5) < 0.02 ? 1 : 0.35 + 0.3 * flame), { x: -230, y: 30, scale: 1.12 }) +
    (isOld
      ? place(line('M44 -16l-12 4M40 -6l-12 6M64 56q12 8 8 20', '#8A5A54', 4, { opacity: 0.5 }), {
          x: -230,
          y: 30,
          scale: 1.12,
          turn: nod,
        })
      : '') +
    (isPipe && one.isMan
      ? place(fill('M96 28Q80 20 58 34Q76 44 96 40Z', one.hair), { x: -230, y: 30, scale: 1.12, turn: nod })
      : '') +
    thing +
    arm(
      `M-300 330Q-150 470 ${hand.x + (isPipe ? 44 : -14)} ${hand.y + (isPipe ? 60 : 24)}`,
      hand.x + (isPipe ? 50 : -8),
      hand.y + (isPipe ? 26 : -6),
      one,
      66,
    ) +
    times(3, i =>
      line(`M${hand.x + (isPipe ? 30 : -26)} ${hand.y - 18 + (isPipe ? 18 : 0) + i * 16}h34`, one.skin, 16),
    ) +
    (flame > 0
      ? line(`M${tip.x + 10} ${tip.y + 60}L${tip.x + 4} ${tip.y + 6}`, '#E8C890', 8) +
        fill(
          `M${tip.x - 10} ${tip.y}Q${tip.x - 26} ${tip.y - 40} ${tip.x + 4 * sway(time, 9)} ${tip.y - 74}Q${tip.x + 26} ${tip.y - 36} ${tip.x + 12} ${tip.y}Z`,
          '#FFB03A',
          { opacity: flame },
        ) +
        shine(tip.x, tip.y - 30, 330, '#FFA84A', 0.85 * flame)
      : '') +
    times(9, i => {
      // Nine puffs share one path, a ninth of it apart, and run it twice in a clip. For i 3 at
      // time 0.25 part is 0.5 + 0.333 = 0.833: the puff is 337 above the tip, 59 wide in radius
      // and nearly gone.
      const part = (time * 2 + i / 9) % 1;
      // The factor 1 - part brings the opacity to zero at the end of the path, which hides the
      // jump back to the tip.
      return disc(
        tip.x + 24 * Math.sin(part * 8 + i) + 60 * part,
        tip.y - 20 - 380 * part,
        14 + 54 * part,
        '#D8DCE8',
        undefined,
        { opacity: 0.26 * (1 - part) * smoke },
      );
    });
  // The slow zoom follows the raw time, while the slide waits for the man in the glass. The edges
  // are added outside seen and so don't zoom with the scene.
  return seen(scene, mix(1, 1.14, time), mix(0, 90, there), 0) + edges(0.65);
}

/** A glass stops on its way. */
function foundOut(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = isHer(told);
  // The beats overlap on purpose of the timing below: the door is open at 0.36, the men begin to
  // step at 0.32, and the drinker knows from 0.42, while they are still coming in.
  const open = done(t, 0.2, 0.36);
  const step = done(t, 0.32, 0.62);
  const knows = done(t, 0.42, 0.5);
  // knows turns the whole face at once: the eyes leave the glass, the lids widen and the mouth
  // drops. After 0.74 the sideways gaze jumps from -0.1 to 1 in a single frame, since knows is
  // already 1 and nothing smooths the step. The coat and skin are used again for the arm and
  // fingers.
  const who: Bust = {
    skin: '#D8A484',
    hair: /\bold\b/.test(told) ? '#A8A4AC' : isWoman ? '#6A2E22' : '#3A241E',
    coat: oneIn(told).coat,
    isWoman,
    turn: mix(-0.1, 0.2, knows),
    gaze: [mix(0, t > 0.74 ? 1 : -0.1, knows), mix(0.8, 0, knows)],
    lids: mix(0.7, 1.5, knows),
    mouth: mix(0.2, -0.8, knows),
  };
  // Stops at 0.7, short of the mouth, just before knows begins. The glass climbs from y 257.5 to
  // 300 - 0.7 * 170 = 181 and stays there.
  const drinks = mix(0.25, 0.7, done(t, 0.04, 0.4));
  // The sleeve ends at this point and the glass with its fingers is placed on it, so they move
  // together. The tremble is multiplied by knows and so can't start early.
  const glass = { x: 150, y: mix(300, 130, drinks) };
  // A hatted silhouette. step lowers it by 30 and the caller enlarges it, which together read as
  // walking closer.
  const figure = (x: number, scale: number) =>
    place(
      fill('M-70 330L-76 30Q-70 -20 0 -26Q70 -20 76 30L70 330Z', '#0B0912') +
        disc(0, -74, 40, '#0B0912', 46) +
        fill('M-86 -84Q0 -112 86 -84Q0 -64 -86 -84ZM-46 -92Q-48 -150 0 -146Q48 -150 46 -92Z', '#0B0912'),
      { x, y: -40 + 30 * step, scale },
    );
  // Night, rain and figures are painted before the door leaf, so the closed leaf covers them. Its
  // left edge stays at 268 while the right one moves from 522 to 332 and grows taller, which gives
  // a door swinging towards us. The rain moves 2400 per clip, exactly five rounds of 480, so it
  // ends where it began.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E2620') +
    times(12, i => rect(-1290 + i * 220, -1300, 12, 2600, '#2A1814')) +
    [-560, 560]
      .map(
        x => rect(x - 110, -330, 220, 170, '#8A5E34', 6) + rect(x - 94, -314, 188, 138, x < 0 ? '#4A6A5E' : '#6A5A7A'),
      )
      .join('') +
    times(
      3,
      i =>
        line(`M${-420 + i * 420} -450V-360`, '#1A100E', 6) +
        fill(`M${-480 + i * 420} -310Q${-420 + i * 420} -390 ${-360 + i * 420} -310Z`, '#2E6A4E') +
        shine(-420 + i * 420, -300, 330, '#FFC86A', 0.5),
    ) +
    // The door, the rain, and who has come in.
    rect(250, -270, 290, 560, '#2A1814', 4) +
    rect(268, -252, 254, 540, '#22305A') +
    shine(395, -100, 380, '#8AB0F0', 0.7 * open) +
    `<g transform="translate(268 0)">${times(14, i => line(`M${20 + i * 17} ${-240 + ((i * 97 + time * 2400) % 480)}l-8 44`, '#CFE0F4', 4, { opacity: 0.6 }))}</g>` +
    (step > 0 ? figure(360, mix(0.72, 0.94, step)) + figure(456, mix(0.6, 0.82, step)) : '') +
    fill(`M268 -252L${522 - 190 * open} ${-252 - 24 * open}V${288 + 30 * open}L268 288Z`, '#5E3A24') +
    rect(-1300, 240, 2600, 90, '#2E1A14') +
    place(bust(who), { x: -120, y: 130 - 8 * knows, scale: 1.2 }) +
    // The glass, the hand, and the bar before us.
    line(`M-330 560Q120 500 ${glass.x + 4} ${glass.y + 40}`, who.coat, 96) +
    place(
      fill('M-52 -90H52L44 90H-44Z', '#FFFFFF', { opacity: 0.25 }) +
        fill('M-49 -50H49L42 84H-42Z', '#B8641E') +
        rect(-50, -72, 100, 28, '#FFF4DC', 12) +
        line('M-38 -60L-32 70', '#FFFFFF', 7, { opacity: 0.5 }) +
        times(4, i => line(`M-56 ${-12 + i * 25}h74`, i % 2 ? '#CC9676' : who.skin, 25)),
      { ...glass, turn: -9 * drinks + 1.5 * knows * Math.sin(time * 130) },
    ) +
    rect(-1300, 376, 2600, 1000, '#6A3E26') +
    rect(-1300, 366, 2600, 22, '#A8683E') +
    rect(-560, 350, 150, 20, '#D8C8A8', 8) +
    place(
      rect(-60, -120, 120, 120, '#C8A24A', 10) +
        times(3, i => rect(-60 + i * 44, -210, 26, 90, '#3A2A24', 6)) +
        disc(0, -70, 30, '#F4E4B8'),
      { x: 620, y: 372 },
    );
  // The view closes in from 0.36, when the door stands open, and slides towards the drinker, not
  // the men.
  return (
    seen(scene, mix(0.98, 1.3, done(t, 0.36, 0.9)), mix(0, -50, done(t, 0.36, 0.9)), mix(0, -10, t)) +
    edges(0.7) +
    dark(0.1 * knows)
  );
}

/** What he is told makes him look up. */
function ceiling(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWoman = isHer(told);
  const one: One = {
    skin: '#D8A484',
    hair: isWoman ? '#4A2A24' : '#3A2A2A',
    coat: '#26385E',
    isLong: isWoman,
    isMan: !isWoman,
  };
  // The beats follow one another: receiver to the ear, eyes up from 0.34, head from 0.4, then the
  // view from 0.62. The view sets off before the head has finished, which makes it seem to follow
  // his look.
  const up = done(t, 0.04, 0.2);
  const look = done(t, 0.4, 0.7);
  const tilt = done(t, 0.62, 0.96);
  // The lamp drops to 0.3 in four short spells, each 0.026 long. The first two, about 0.3 and
  // 0.34, leave it lit only from 0.313 to 0.327, which gives a double flicker. The inner one is a
  // moment in time and hides the person of the same name.
  const blink = [0.3, 0.34, 0.72, 0.8].some(one => Math.abs(time - one) < 0.013) ? 0.3 : 1;
  const ear = { x: 146, y: 60 };
  // Sleeve, cord and receiver all start from this point, so they stay joined as it rises.
  const hand = { x: mix(330, ear.x, up), y: mix(420, ear.y, up) };
  // Opens the eyes by stretching their height from nothing and lets the fingers down by 44. It
  // starts at 0.78, when the view is already well on its way up; the bars are painted afterwards,
  // so the eyes stay behind them.
  const peeps = done(t, 0.78, 0.95);
  // i shifts the red lamp by half a blink. At time 0.2, i 0 gives 1 and is lit, while i 1 gives 2
  // and is dark. The lower screen of a column gets i + 1, so it alternates with the one above.
  const screen = (x: number, y: number, i: number) =>
    rect(x, y, 230, 160, '#12141E', 8) +
    rect(x + 12, y + 12, 206, 136, '#2E5A5E') +
    fill(`M${x + 12} ${y + 148}L${x + 90} ${y + 80}H${x + 140}L${x + 218} ${y + 148}Z`, '#4A7E80') +
    rect(x + 84, y + 34, 62, 54, '#1E3A40') +
    times(4, j => rect(x + 12, y + 20 + ((j * 34 + time * 204) % 130), 206, 3, '#B8F0E0', 0, { opacity: 0.18 })) +
    (Math.floor(time * 6 + i) % 2 ? disc(x + 200, y + 28, 6, '#FF4A3A') : '');
  // Screens, then ceiling and grating, then the man, with the sleeve and receiver over his face
  // and the falling dust in front of him.
  const scene =
    rect(-1300, -1500, 2600, 3000, '#1E2A34') +
    times(
      5,
      i => screen(-900 + i * 250 + (i > 1 ? 300 : 0), -230, i) + screen(-900 + i * 250 + (i > 1 ? 300 : 0), -50, i + 1),
    ) +
    shine(0, -40, 820, '#7AE0D0', 0.3) +
    // Above him: tiles, a lamp, and a grating.
    fill('M-1300 -1500H1300V-700L700 -470H-700L-1300 -700Z', '#2E3A44') +
    times(7, i => line(`M${-700 + i * 233} -470L${-1500 + i * 500} -1100`, '#1A242C', 6)) +
    times(3, i => line(`M${-900 - i * 180} ${-560 - i * 100}H${900 + i * 180}`, '#1A242C', 6)) +
    fill('M-400 -600H-150L-190 -520H-400Z', '#F0FFF8', { opacity: blink }) +
    shine(-280, -550, 420, '#C8FFE8', 0.5 * blink) +
    fill('M60 -680H420L370 -540H70Z', '#0A0E14') +
    (peeps > 0
      ? [150, 236]
          .map(x => disc(x, -604, 17, '#F4F0D0', 11 * peeps) + disc(x, -603, 6, '#140A0A', 9 * peeps))
          .join('') + times(4, i => line(`M${250 + i * 30} -536V${-536 + 44 * peeps}`, '#B8C0B8', 17))
      : '') +
    times(6, i => line(`M${96 + i * 54} -680L${98 + i * 46} -540`, '#56646E', 11)) +
    line('M60 -680H420L370 -540H70Z', '#56646E', 13) +
    // He, his cap, and the receiver.
    place(
      fill('M-70 190Q-216 200 -246 330L-276 900H276L246 330Q216 200 70 190Z', one.coat) +
        fill('M-58 186L0 280L58 186Q0 216 -58 186Z', '#DCE6F0') +
        fill('M-12 226H12L18 420H-18Z', '#12182A') +
        rect(90, 330, 96, 60, '#E0B04A', 6) +
        line('M-210 256L-146 232M210 256L146 232', '#E0B04A', 15),
      {},
    ) +
    place(
      visage(one, {
        down: mix(0.15, -1, look),
        gaze: [0, mix(0.3, -1, done(t, 0.34, 0.5))],
        lids: mix(0.9, 1.25, look),
        smile: -0.4,
        brow: -0.7 * look,
      }),
      { y: -10 * look },
    ) +
    place(
      fill('M-132 -100Q-150 -196 0 -206Q150 -196 132 -100Q0 -146 -132 -100Z', '#1A2848') +
        fill('M-116 -96Q0 -140 116 -96Q60 -70 0 -72Q-60 -70 -116 -96Z', '#0C1220') +
        disc(0, -150, 18, '#E0B04A'),
      { y: mix(0, -34, look) },
    ) +
    line(`M230 460Q${mix(420, 370, up)} 330 ${hand.x + 26} ${hand.y + 60}`, one.coat, 92) +
    place(
      line('M0 -66Q36 0 0 66', '#0E0C14', 26) +
        disc(-10, -68, 26, '#0E0C14', 21) +
        disc(-10, 68, 26, '#0E0C14', 21) +
        times(4, i => line(`M-4 ${-28 + i * 20}h38`, i % 2 ? '#CC9676' : one.skin, 21)),
      { ...hand, turn: mix(80, 4, up) },
    ) +
    line(`M${hand.x} ${hand.y + 80}Q${hand.x + 90} 420 420 520`, '#0E0C14', 7) +
    // Dust comes down.
    many(24, 5, ({ between, next }) =>
      disc(between(60, 420) * 0.7, -540 + 800 * ((next() + time * 2) % 1), between(2, 5), '#D8E0DC', undefined, {
        opacity: 0.7 * look,
      }),
    );
  // The third and fourth values carry the view right and up to the grating. The whole picture
  // darkens with the lamp, by 0.14 * 0.7 = 0.098 during a flicker, and not at all while it is lit.
  return seen(scene, mix(1, 1.1, look), mix(0, 90, tilt), mix(10, -330, tilt)) + edges(0.7) + dark(0.14 * (1 - blink));
}

/**
 * Fluids as a word, a body colour and a gloss. The first match wins, so "blood on the sand" is
 * red, and the catch-all has to stay last or no row below it would be reached.
 */
const FLUIDS: readonly (readonly [RegExp, string, string])[] = [
  [/\bblood/, '#8E1220', '#D83A44'],
  [/\bsand\b/, '#D8A85A', '#F4D89A'],
  [/\b(?:clear|sea ?water)\b/, '#5A9AC8', '#C8ECFF'],
  [/./, '#07060C', '#4A5270'],
];

/** It rings, it is picked up, and it isn't a voice. */
function blackWater(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The ! rests on that catch-all, which needs at least one character in told; for an empty text
  // find returns undefined and the destructuring throws.
  const [, fluid, gloss] = FLUIDS.find(([word]) => word.test(told))!;
  // Rings in two out of three slots of 1/24: at time 0.1 the slot is 2 and it shakes, at 0.13 it
  // is 3 and it is silent. The value swings below zero as well, and a negative one still counts as
  // true where the ringing strokes are drawn. It is over before the receiver lifts at 0.22.
  const rings = t < 0.2 ? Math.sin(time * 260) * (Math.floor(time * 24) % 3 ? 1 : 0) : 0;
  const up = done(t, 0.22, 0.42);
  const runs = done(t, 0.44, 0.52);
  // Starts while the stream is still falling, and keeps spreading to the last frame. The drips
  // over the edge wait for it in turn: the first from 0.5, the sixth from 0.8.
  const pool = done(t, 0.5, 1);
  // Cord, receiver, streams and hand are all measured from this point, so moving it moves the lot.
  const at = { x: mix(0, 70, up), y: mix(-6, -250, up) };
  // Drawn about its own middle, so that it can be shaken and tilted by place without changing the
  // path.
  const receiver =
    line('M-190 0Q0 -70 190 0', '#2A2030', 54) +
    line('M-176 -18Q0 -84 176 -18', '#FFFFFF', 8, { opacity: 0.25 }) +
    fill(
      'M-236 -6Q-240 -46 -186 -40Q-140 -36 -144 0L-150 54H-232ZM236 -6Q240 -46 186 -40Q140 -36 144 0L150 54H232Z',
      '#2A2030',
    ) +
    disc(-191, 54, 42, '#14101A', 11) +
    disc(191, 54, 42, '#14101A', 11);
  // One falling ribbon, full width at the top and 0.6 of it at the foot, with a thin line of
  // gloss. Before runs starts it returns an empty string, so nothing hangs from the receiver.
  const stream = (x: number, top: number, wide: number, seed: number) => {
    // The foot falls from the receiver to the desk at 262. From a top of -158, half way is y 52.
    const foot = mix(top, 262, runs);
    // The height enters the phase, so top and foot sway out of step and the ribbon bends instead
    // of sliding sideways as a whole.
    const wave = (y: number) => 7 * sway(time, 5, y / 160 + seed);
    return runs <= 0
      ? ''
      : fill(
          `M${x - wide} ${top}Q${x - wide + wave(top)} ${(top + foot) / 2} ${x - wide * 0.6 + wave(foot)} ${foot}H${x + wide * 0.6 + wave(foot)}Q${x + wide + wave(top)} ${(top + foot) / 2} ${x + wide} ${top}Z`,
          fluid,
        ) +
          line(
            `M${x - wide * 0.3} ${top + 6}Q${x - wide * 0.3 + wave(top)} ${(top + foot) / 2} ${x - wide * 0.2 + wave(foot)} ${foot}`,
            gloss,
            6,
            { opacity: 0.7 },
          );
  };
  // The pouring end of the receiver, (-116, -158) once lifted. It isn't derived from the tilt of
  // -12, so a change of that angle needs new numbers here.
  const left = { x: at.x - 186, y: at.y + 62 + 30 * up };
  // The pool goes under the telephone, the streams over both, then the receiver and the hand. Keys
  // and lamp stand behind the desk top, which is painted over them.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A2630') +
    // Keys behind the desk: each on its hook, but for one.
    rect(-560, -430, 1120, 380, '#5A3626', 8) +
    times(3, row =>
      times(
        9,
        i =>
          rect(-530 + i * 120, -404 + row * 118, 100, 96, '#2E1A16', 4) +
          ((i + row * 4) % 7 === 2
            ? ''
            : disc(-480 + i * 120, -376 + row * 118, 6, '#E8C060') +
              line(`M${-480 + i * 120} ${-370 + row * 118}v26`, '#E8C060', 5) +
              rect(-490 + i * 120, -346 + row * 118, 20, 28, '#B8403A', 4)),
      ),
    ) +
    shine(-620, -100, 620, '#FFC070', 0.5) +
    place(
      rect(-12, -230, 24, 230, '#B8863E') +
        fill('M-96 -210L-60 -330H60L96 -210Z', '#3E7A5E') +
        disc(0, -210, 90, '#FFF0C0', 11) +
        disc(0, 0, 70, '#B8863E', 14),
      { x: -600, y: 190 },
    ) +
    rect(-1300, 160, 2600, 1200, '#6E3E28') +
    rect(-1300, 152, 2600, 17, '#A8683E') +
    times(5, i => rect(-1300, 220 + i * 60, 2600, 4, '#4E2818', 0, { opacity: 0.5 })) +
    place(
      disc(0, 0, 62, '#B8863E', 12) +
        fill('M-54 -6Q-50 -60 0 -60Q50 -60 54 -6Z', '#E8C060') +
        disc(0, -66, 10, '#B8863E'),
      { x: 520, y: 236 },
    ) +
    // It spreads as far as the wood is level, and further.
    (pool > 0
      ? disc(-60, 300, 620 * pool, fluid, 110 * pool) +
        disc(200, 320, 420 * pool, fluid, 84 * pool) +
        disc(-140, 276, 260 * pool, gloss, 10 * pool, { opacity: 0.5 }) +
        times(6, i =>
          pool > 0.5 + i * 0.06 ? line(`M${-420 + i * 170} 380V${380 + 260 * (pool - 0.5 - i * 0.06)}`, fluid, 34) : '',
        )
      : '') +
    place(
      disc(0, 78, 250, '#000000', 30, { opacity: 0.4 }) +
        fill('M-214 74Q-206 -30 -110 -60H110Q206 -30 214 74Z', '#2A2030') +
        fill('M-214 74Q-206 -30 -110 -60H-70Q-150 -20 -160 74Z', '#FFFFFF', { opacity: 0.1 }) +
        rect(-224, 66, 448, 22, '#1A141E', 8) +
        disc(0, 16, 66, '#E8DCC4', 52) +
        times(10, i => disc(45 * Math.cos(i * 0.628), 16 + 35 * Math.sin(i * 0.628), 9, '#2A2030', 7)) +
        disc(0, 16, 20, '#B8863E', 16) +
        line('M-130 -62V-92M-86 -62V-92M130 -62V-92M86 -62V-92', '#1A141E', 17),
      { x: 0, y: 190 + 3 * rings, turn: 0.8 * rings },
    ) +
    line(`M-190 200Q-420 330 -330 130T${at.x - 150} ${at.y + 100}`, '#1A141E', 10) +
    (rings
      ? times(6, i =>
          line(
            `M${(i < 3 ? -1 : 1) * 290} ${60 + (i % 3) * 50}l${i < 3 ? -44 : 44} ${-16 + (i % 3) * 16}`,
            '#FFE9B0',
            9,
          ),
        )
      : '') +
    stream(left.x, left.y, 34, 0) +
    stream(left.x + 30, left.y, 13, 0.4) +
    (runs > 0.9
      ? times(9, i =>
          disc(
            left.x + (i - 4) * 26 * ((time * 4 + i * 0.31) % 1),
            268 - 60 * Math.sin(((time * 4 + i * 0.31) % 1) * 3.14),
            8,
            fluid,
            10,
          ),
        )
      : '') +
    place(receiver, { x: at.x + 4 * rings, y: at.y + 100 + 3 * rings, turn: -12 * up }) +
    (t > 0.1
      ? place(pinch('#D8A888', /\bporter|\breception/.test(told) ? '#7A2434' : '#3A4258'), {
          x: mix(760, at.x + 6, done(t, 0.1, 0.24)),
          y: at.y + 66,
          turn: -4,
        })
      : '') +
    (runs > 0.5
      ? times(4, i => line(`M${at.x + 80 + i * 60} ${at.y + 100 + i * 7}q-4 40 2 ${50 * pool + 10}`, fluid, 13))
      : '');
  return seen(scene, mix(1, 1.16, done(t, 0.2, 1)), 0, mix(0, 20, t)) + edges(0.75);
}

/**
 * These two lists are joined into the shows text of all four entries, so a word added here widens
 * each of them. Words are parted by single spaces.
 */
const WHO = `${ANYBODY} detective inspector police policeman policewoman guard security spy killer sherlock holmes`;
const LOOK = `${WORN} night dark evening tired old year slow noir film crime`;

/**
 * Ties each drawing to its words; satisfies checks the entries as Tableau but keeps the exact keys
 * in the type. The words and the drawings depend on each other: a fluid added to the tells of
 * blackwater pours in the dark colours of the last FLUIDS row until it has a row of its own.
 */
export const suspects = {
  smokeswindow: {
    tells: [/\b(?:smok\w*|cigar\w*|pipe)\b/, /\b(?:window|glass|pane)\b/],
    unless:
      /\b(?:car|train|bus|burn\w*|fire|factory|two women|kitchen|explo\w*|ship|dog|cat|street ?lamp|dragon|bar|pub|balcony|throws?)\b/,
    shows: `${WHO} ${LOOK} smoke cigarette cigar pipe light lighter match window glass pane rain rainy outside inside city reflection reflect behind stand see appear office room look out think stare through ash`,
    draw: atWindow,
  },
  foundout: {
    tells: [
      /\b(?:bar|pub|tavern|inn)\b/,
      /\b(?:found out|caught|realis\w*|realiz\w*|recogni\w*|they(?:'ve| have) found|door opens?|walks? in|comes? in|come in|enters?|freez\w*|notic\w*|watch\w*|two men)\b/,
      /\b(?:man|woman|he|she|guy|spy|detective|thief|stranger|killer)\b/,
    ],
    unless:
      /\b(?:cowboy|saloon|western|danc\w*|fight\w*|gun|dog|cat|robot|alien|kiss\w*|sing\w*|vampire|dragon|horse|skeleton|chocolate|cell|prison|gold bar)\b/,
    shows: `${WHO} ${LOOK} bar pub tavern inn sit drink notice watch glass beer pint whisky whiskey rain find catch realise realize recognise recognize door open walk come enter in freeze stop behind two counter mood something just be have thief moody`,
    draw: foundOut,
  },
  ceiling: {
    tells: [/\b(?:phone|telephone|call|receiver|listens?)\b/, /\b(?:ceiling|looks? up|upstairs|above)\b/],
    unless: /\b(?:bed|child|girl|boy|two|dog|cat|stars|moon|sky|phone ?box|mirror|kiss\w*|street|roof)\b/,
    shows: `${WHO} ${LOOK} phone telephone call receiver ring pick up answer take listen hear voice look ceiling above upstairs stare vent office room camera monitor screen creepy scary horror then`,
    draw: ceiling,
  },
  blackwater: {
    tells: [
      /\b(?:phone|telephone|receiver)\b/,
      /\b(?:water|blood|sand|liquid|ink)\b/,
      /\b(?:runs?|running|flow\w*|pour\w*|com\w*|drip\w*|leak\w*|spill\w*|out of|from)\b/,
    ],
    unless:
      /\b(?:drops?|falls? into|toilet|pool|rain|ocean|beach|bath\w*|phone ?box|throws?|mobile|smartphone|puddle)\b/,
    shows: `${WHO} ${LOOK} phone telephone receiver ring hotel reception desk lobby pick up answer hand take lift water blood sand liquid ink black red run flow pour come drip leak spill out from spread over table creepy scary horror`,
    draw: blackWater,
  },
} satisfies Record<string, Tableau>;
