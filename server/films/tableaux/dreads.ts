/*
 * Draws five uneasy scenes as SVG strings, each from a moment in time and a stage. A drawing
 * function first tests the words in stage.told to settle its variants, such as a knife instead of
 * a gun, then turns time into overlapping or consecutive windows of progress. Those numbers place
 * the shapes, which are joined back to front, since SVG paints later elements over earlier ones;
 * seen and edges finish the picture. No function here keeps state between calls, so a frame
 * depends on its arguments alone. The dreads table ties each drawing to the wording that calls for
 * it.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { type Bust, bust } from './bust';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { pinch } from './lostfound';
import { facing, isHer, oneIn } from './pair';
import { ANYBODY, WORN } from './words';

/** What one would rather not find: in a drawer, below a bed, on a screen, and in the eyes of a painting. */

const isGloved = (told: string) => /\bglove/.test(told);

/** It was below the letters all the time. */
function drawergun(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The windows on t run one after another: the hand arrives up to 0.08, pulls until 0.36, leaves
  // until 0.46, comes back until 0.56 and lifts until 0.84. Moving one bound means moving its
  // neighbour, or the hand and the drawer drift apart.
  const open = done(t, 0.08, 0.36);
  // Without a verb of taking, takes and again both stay 0: the drawer opens, the hand withdraws,
  // and the thing is left lying there. The same pattern is tested again for the return of the
  // hand, so the two must be changed together.
  const takes = /\b(?:takes?|grabs?|pulls? out|picks?|reach\w*)\b/.test(told) ? done(t, 0.56, 0.84) : 0;
  const isKnife = /\bknife|\bdagger/.test(told);
  const glove = isGloved(told);
  const skin = glove ? '#23202C' : '#DCA888';
  const sleeve = /\b(?:woman|she|her|girl)\b/.test(told) ? '#8A3A52' : '#3A4258';
  // Both shapes have their grip on the left, at negative x. They are placed with flip, which
  // brings the grip to the right, where the hand takes hold at 150 beyond the centre.
  const thing = isKnife
    ? fill('M-30 -17H230Q270 0 190 22H-30Z', '#D8E0E8') + rect(-160, -22, 136, 46, '#4A2E24', 12)
    : fill('M-160 -50H150V6H-60L-84 26L-112 130H-196L-168 12Z', '#2E323E') +
      rect(-160, -50, 310, 19, '#5A6272', 4) +
      fill('M-164 16L-94 26L-116 124H-190Z', '#7A4A2C') +
      line('M-74 8Q-66 56 -28 48Q-8 38 -14 18', '#2E323E', 11);
  // One number carries the whole drawer: its front, its floor, the letter, the key and the thing
  // inside are all placed relative to y. The dark opening has the height y + 130, so it grows from
  // 70 when shut to 300 when fully open.
  const y = mix(-60, 170, open);
  const at = { x: 10, y: y - 50 - 190 * takes };
  const inDrawer = done(t, 0, 0.08);
  const goes = done(t, 0.36, 0.46);
  // The return ends close to where the grip begins, because the hand changes formula once takes
  // exceeds 0. With the drawer open, y is 170: the return stops at x 800 - 650 = 150 and y 170 +
  // 190 - 140 = 220, and the lift starts from 160 and 190.
  const again = /\b(?:takes?|grabs?|pulls? out|picks?|reach\w*)\b/.test(told) ? done(t, 0.46, 0.56) : 0;
  // It is taken by its handle.
  const hand =
    takes > 0
      ? { x: at.x + 150, y: at.y + 70 }
      : { x: mix(mix(560, 30, inDrawer), 800, goes) - 650 * again, y: y + 190 - 140 * again };
  // The thing is painted twice once it is being taken. The first copy lies among the letters and
  // is covered by the drawer front that follows; the second has the same place, turn and scale but
  // comes after the front, so the thing can rise over the edge. The hand comes last and closes
  // over the grip. The contents wait until open passes 0.02, so nothing shows through a closed
  // drawer.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2028') +
    shine(-420, -420, 860, '#FFC878', 0.5) +
    rect(-1300, -300, 2600, 240, '#8A5A38') +
    times(4, i => rect(-1300, -270 + i * 56, 2600, 5, '#6E4428')) +
    place(rect(-130, -12, 260, 18, '#F4ECD8', 3) + rect(-116, -26, 236, 16, '#E0D4B8', 3), {
      x: -430,
      y: -130,
      turn: -5,
    }) +
    place(disc(0, 0, 70, '#9AAEB8', 15) + line('M-14 -8l50 -8', '#F4EEE4', 9), { x: 430, y: -150 }) +
    rect(-1300, -60, 2600, 1200, '#6A4028') +
    rect(-1300, -66, 2600, 15, '#A86E44') +
    rect(-520, -40, 1040, y + 130, '#1A100E', 6) +
    // Seen from above: letters, a key, and between them …
    (open > 0.02
      ? fill(`M-470 -30H470L520 ${y + 140}H-520Z`, '#4E2E1E') +
        place(rect(-140, -70, 280, 150, '#F0E4C8', 3) + line('M-140 -70L0 20L140 -70', '#C8B48A', 7), {
          x: -290,
          y: y - 6,
          turn: -9,
          scale: 0.9,
        }) +
        place(
          disc(0, 0, 26, 'none', 26, { stroke: '#E0B04A', strokeWidth: 11 }) + line('M26 0H100M80 0V24', '#E0B04A', 11),
          { x: 370, y: y + 10, turn: 24, scale: 0.9 },
        ) +
        place(thing, { ...at, turn: mix(5, 20, takes), scale: mix(0.94, 1.2, takes), flip: true })
      : '') +
    fill(`M-530 ${y + 80}H530L548 ${y + 330}H-548Z`, '#8A5636') +
    fill(`M-490 ${y + 116}H490L502 ${y + 296}H-502Z`, '#7A4A2E') +
    disc(0, y + 206, 44, '#B8863E', 36) +
    disc(-8, y + 196, 24, '#F0D088', 18) +
    (takes > 0 ? place(thing, { ...at, turn: mix(5, 20, takes), scale: mix(0.94, 1.2, takes), flip: true }) : '') +
    place(pinch(skin, sleeve, glove), { ...hand, turn: takes > 0 ? -16 : 14 });
  return seen(scene, mix(1, 1.12, t), 0, mix(0, 50, open) - 60 * takes) + edges(0.7);
}

/** First only fingers. */
function underbed(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The first arm comes out, then its fingers tighten, and only after a short pause does more
  // begin. That last window drives both the second arm and the opening of the eyes.
  const out = done(t, 0.2, 0.5);
  const grip = done(t, 0.5, 0.62);
  const more = done(t, 0.66, 0.92);
  const hasEyes = /\beyes?\b|\bmonster|\bface\b|\bsomething\b/.test(told);
  const hasChild = /\b(?:child|kid|girl|boy|sleep\w*)\b/.test(told);
  // The light fails around five fixed moments of the raw time, each for 0.014 to either side. At
  // 0.12 and 0.16 that gives 0.106 to 0.134 and 0.146 to 0.174, so the light returns briefly
  // between them and reads as a stutter. A wider margin of 0.02 would merge the pair into one long
  // failure.
  const flick = [0.12, 0.16, 0.44, 0.48, 0.8].some(at => Math.abs(time - at) < 0.014) ? 0.3 : 1;
  const skin = /\bmonster|\bgreen/.test(told) ? '#7A9A7A' : '#B8B4BC';
  // The length follows reach, but the palm and the fingers have a fixed size, so at zero an empty
  // string is returned; otherwise a whole hand would already lie at the bed's edge. The wide dark
  // stroke below the narrower skin stroke leaves an outline of (58 - 48) / 2 = 5 on either side.
  // The sign of way decides to which side the arm bends.
  const arm = (x: number, reach: number, way: number) =>
    reach <= 0
      ? ''
      : place(
          line(`M0 0Q${30 * way} ${90 * reach} 0 ${190 * reach}`, '#6E6A78', 58) +
            line(`M0 0Q${30 * way} ${90 * reach} 0 ${190 * reach}`, skin, 48) +
            disc(0, 200 * reach, 46, skin, 34) +
            times(5, i => {
              // The five fingers fan out from -64 to 64 in steps of 32, softened to 0.6 of that
              // when they are turned. The first one gets 38.4 and the middle one 0.
              const a = -64 + i * 32;
              // Closing the grip shortens a finger from 74 to 60. The nail subtracts the same 14 *
              // grip, which keeps it on the fingertip.
              return place(
                line(`M0 0L0 ${74 - 14 * grip}`, '#6E6A78', 25) +
                  line(`M0 0L0 ${74 - 14 * grip}`, skin, 18) +
                  fill(`M-9 ${70 - 14 * grip}L0 ${104 - 14 * grip}L9 ${70 - 14 * grip}Z`, '#2A2630'),
                { x: (i - 2) * 15, y: 206 * reach, turn: -a * 0.6 },
              );
            }),
          { x, y: 150 },
        );
  // The order gives the depth: the black gap below the bed, the hanging blanket over its upper
  // edge, then the eyes, then the floor, and the arms after floor and rug so that they lie on top
  // of them. The eyes take their height from more, which makes them open from a flat line. A
  // sleeping child takes the place of the white cushion.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A3450') +
    times(14, i => rect(-1290 + i * 190, -1300, 80, 1500, '#26304A')) +
    rect(420, -420, 260, 330, '#101836') +
    disc(570, -300, 44, '#F4F0DC') +
    shine(570, -300, 460, '#B8C8FF', 0.6 * flick) +
    line('M550 -420V-90M420 -255H680', '#3A4464', 14) +
    // The bed: whoever sleeps there, and the blanket that hangs down.
    rect(-700, -330, 46, 560, '#5E3E2E', 12) +
    rect(-700, -140, 1130, 200, '#E0E4F0', 30) +
    (hasChild
      ? place(facing({ ...oneIn(told), crown: false, coat: 'none' }, { shut: 1 }), {
          x: -480,
          y: -170,
          scale: 0.5,
          turn: -8,
        })
      : rect(-650, -210, 250, 100, '#FFFFFF', 40)) +
    fill('M-380 -170Q-100 -220 200 -180Q400 -160 440 -110V60H-380Z', '#7A4A6E') +
    times(6, i => line(`M${-330 + i * 130} -180Q${-310 + i * 130} -60 ${-330 + i * 130} 60`, '#653C5C', 8)) +
    rect(-700, 60, 1150, 44, '#6E4A36', 6) +
    line('M-670 100V300M420 100V300', '#5E3E2E', 34) +
    rect(-660, 104, 1070, 200, '#05060E') +
    fill('M-380 56H440V130Q380 150 320 128T200 132T80 128T-40 134T-160 128T-280 132T-380 126Z', '#7A4A6E') +
    (hasEyes
      ? [-60, 26]
          .map(x => disc(x - 100, 210, 17, '#F4E8A0', 19 * more) + disc(x - 100, 212, 6, '#1A0A0A', 14 * more))
          .join('')
      : '') +
    rect(-1300, 300, 2600, 900, '#3A3A52') +
    times(11, i => line(`M${-900 + i * 180} 300L${-1500 + i * 300} 700`, '#2A2A40', 6)) +
    disc(-260, 400, 260, '#6A4A7A', 40, { opacity: 0.6 }) +
    arm(-60, out, 1) +
    arm(170, more, -1) +
    place(
      fill('M-70 0Q-74 -40 -30 -40L40 -24Q76 -14 70 0Z', '#D8606A') +
        fill('M-70 0Q-74 -40 -30 -40Q-10 -30 -14 0Z', '#F4A0A8'),
      { x: 420, y: 390 },
    );
  // A failing light counts twice: the moonlight falls from 0.6 to 0.18 within the scene, and the
  // dark layer over everything rises from 0.2 to 0.2 + 0.45 * 0.7 = 0.515.
  return (
    seen(scene, mix(1, 1.3, done(t, 0.1, 1)), mix(0, 20, t), mix(0, 130, done(t, 0.1, 1))) +
    dark(0.2 + 0.45 * (1 - flick), '#04050E') +
    edges(0.75)
  );
}

/** On the screen there are two of them in the room. */
function monitor(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Words of absence turn the story round, so that the figure is there first and then is not. A
  // mention of somebody behind him or her overrules them: "he is not alone, it stands behind him"
  // still makes the figure appear.
  const isEmpty =
    /\b(?:isn'?t|not|gone|missing|empty|disappeared)\b/.test(told) && !/\bbehind (?:him|her)\b/.test(told);
  // Vanishing takes 0.02 of the time and appearing 0.08. The first is over while the screen is
  // still disturbed; the second begins in the disturbance and goes on after it, so the figure is
  // seen to thicken.
  const there = isEmpty ? 1 - done(t, 0.4, 0.42) : done(t, 0.42, 0.5);
  // The disturbance lies around both changes, from 0.38 to 0.44, and hides the moment at which
  // either begins. If the windows of there are moved, this one has to go with them.
  const noise = t > 0.38 && t < 0.44 ? 1 : 0;
  // Whoever watches reacts only after the picture has changed. From here the bust in front rises
  // by up to 20 and trembles by up to 5 to either side.
  const knows = done(t, 0.56, 0.64);
  const isWoman = isHer(told);
  // The same bust is used twice, large in front of the desk and small on the screen, so that the
  // watcher recognisably sees the same room. The copy on the screen changes only the coat and the
  // hair to its greenish tones.
  const who: Bust = {
    skin: '#C89878',
    hair: isWoman ? '#5A2A22' : '#2A1E1C',
    coat: '#2E4A7A',
    isWoman,
    isBehind: true,
  };
  // The bear changes more than the figure: the screen then shows a stage edge and two curtains
  // instead of the watcher's own back, and the figure stands in the middle rather than over a
  // shoulder.
  const isBear = /\bbear|\banimatronic|\bfreddy|\brabbit/.test(told);
  const figure = isBear
    ? disc(-56, -150, 34, '#6A4A30') +
      disc(56, -150, 34, '#6A4A30') +
      disc(0, -90, 84, '#6A4A30', 78) +
      disc(0, -64, 44, '#A8825A', 34) +
      disc(-30, -104, 11, '#FFFFFF') +
      disc(30, -104, 11, '#FFFFFF') +
      fill('M-110 200Q-110 -10 0 -14Q110 -10 110 200Z', '#6A4A30') +
      rect(-34, -196, 68, 44, '#1A1418', 4) +
      rect(-54, -158, 108, 13, '#1A1418', 4)
    : fill('M-100 260Q-110 20 -50 -10Q-64 -150 0 -156Q64 -150 50 -10Q110 20 100 260Z', '#0A120E') +
      disc(-17, -84, 7, '#E8FFE8') +
      disc(17, -84, 7, '#E8FFE8');
  // Everything here is drawn around its own centre and clipped to 660 by 440 when it is placed.
  // The scan lines move by time * 450 and wrap at 440, which keeps them within the picture's
  // height. The noise takes a new number 90 times per unit of time, so its bars jump instead of
  // gliding. The red dot shows in the even sixths of time and blinks.
  const feed =
    rect(-330, -220, 660, 440, '#2E5A4A') +
    fill('M-330 220L-150 40H150L330 220Z', '#3E6E5A') +
    rect(-150, -130, 300, 170, '#274E40') +
    rect(90, -110, 50, 150, '#16302A') +
    (isBear
      ? rect(-200, 60, 400, 30, '#1E3E34') +
        [-180, 180]
          .map(x => fill(`M${x} -190q${x > 0 ? -70 : 70} 120 0 270h${x > 0 ? 60 : -60}v-270z`, '#5A2E34'))
          .join('')
      : place(bust({ ...who, coat: '#1E3E44', hair: '#10201C' }), { x: -60, y: 120, scale: 0.56 })) +
    (there > 0
      ? `<g opacity="${there.toFixed(2)}">${place(figure, { x: isBear ? 0 : 90, y: isBear ? 30 : 40, scale: isBear ? 0.8 : 0.94 })}</g>`
      : '') +
    times(30, i => rect(-330, -220 + ((i * 15 + time * 450) % 440), 660, 3, '#0A2018', 0, { opacity: 0.35 })) +
    (noise
      ? many(130, Math.floor(time * 90), ({ between }) =>
          rect(between(-330, 280), between(-220, 210), between(20, 90), 6, '#D8FFE8', 0, { opacity: 0.6 }),
        )
      : '') +
    (Math.floor(time * 6) % 2 ? '' : disc(-292, -184, 11, '#FF4A3A')) +
    line('M-268 -184h60M190 190h110', '#D8FFE8', 7);
  // The index moves the dark block by 20, to 30, 50 and 70 from the left edge, so the three
  // screens of a column do not show quite the same room.
  const small = (x: number, y: number, i: number) =>
    rect(x, y, 220, 150, '#0A0E14', 10) +
    rect(x + 12, y + 12, 196, 126, '#22463C') +
    fill(`M${x + 12} ${y + 138}l60 -50h70l66 50z`, '#2E5A4A') +
    rect(x + 30 + i * 20, y + 40, 44, 50, '#16302A');
  // The glow of the large screen doubles from 0.3 to 0.6 during the disturbance and lights the
  // room with it. The watcher comes last, in front of desk and keys, and covers the lower part of
  // the screen.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#141A22') +
    [-760, 560].map(x => [-330, -150, 30].map((y, i) => small(x - 20, y, i)).join('')).join('') +
    rect(-390, -370, 780, 540, '#0A0E14', 26) +
    place(group({ clip: 'M-330 -220H330V220H-330Z' }, feed), { y: -100 }) +
    shine(0, -100, 820, '#8AFFD0', 0.3 + 0.3 * noise) +
    rect(-1300, 240, 2600, 900, '#2A323E') +
    rect(-1300, 232, 2600, 14, '#4A5666') +
    place(rect(-30, -84, 60, 84, '#E8E0D0', 8) + line('M30 -64q34 2 24 34q-8 14 -24 12', '#E8E0D0', 11), {
      x: 400,
      y: 280,
    }) +
    place(
      rect(-190, 0, 380, 60, '#3A4454', 10) +
        times(3, j => times(9, i => rect(-176 + i * 40, 8 + j * 17, 32, 12, '#6A7688', 3))),
      { x: -20, y: 250 },
    ) +
    place(bust({ ...who, turn: 0 }), { x: -40 + 5 * knows * Math.sin(time * 120), y: 440 - 20 * knows, scale: 1.15 });
  return seen(scene, mix(1, 1.3, done(t, 0.1, 0.9)), 0, mix(0, -70, done(t, 0.1, 0.9))) + edges(0.7);
}

/** He has been looking straight ahead for two hundred years. */
function portrait(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Only the words before the first maid, girl or follow describe the sitter. In "a countess
  // follows the maid" the part "a countess" decides; in "an old man whose eyes follow a woman" the
  // woman comes too late to change him. A split yields at least one piece, which is why the first
  // can be asserted.
  const isLady = /\b(?:lady|woman|countess|duchess|queen|grandmother)\b/.test(told.split(/\bmaid|\bgirl|\bfollow/)[0]!);
  const walks = /\b(?:maid|girl|boy|man|woman|she|he|her|him|servant|passes|passing|walk\w*)\b/.test(told);
  // A loop swings to and fro, since a walk from -900 to 820 would jump back at the restart.
  // Otherwise the figure enters on the left and leaves on the right.
  const x = stage.isLoop ? 620 * sway(time, 1) : mix(-900, 820, done(t, 0.02, 0.98));
  // The eyes follow because they are computed from the same x as the walker. At x 210 the gaze is
  // 0.5; beyond 420 it stays at 1, so the pupils do not leave the eyes. With nobody walking, the
  // gaze wanders by itself.
  const gaze = walks ? Math.max(-1, Math.min(1, x / 420)) : sway(time, 1);
  // A maid or a servant carries a light without being told to. The candle is drawn only inside the
  // branch for walks, so the word candle alone does not bring one in.
  const holds = /\bcandle/.test(told) || /\bmaid|\bservant/.test(told);
  const sitter: Bust = {
    skin: '#D8B898',
    hair: isLady ? '#3A241E' : '#8A8488',
    coat: isLady ? '#5A1E34' : '#23303E',
    isWoman: isLady,
    gaze: [gaze, 0.2],
    lids: 1,
    mouth: -0.1,
  };
  // This asks for a fixed woman and not for whoever is in told, so the walker looks the same
  // whatever the description says. The cap and the apron are drawn to fit her.
  const maid = { ...oneIn('a woman'), hair: '#4A2E24', coat: '#23263A', isLong: false, hasBun: true };
  // The absolute value makes two small rises out of each swing, like footfalls. Figure, candle and
  // forearm all subtract it; leave it out of one and the candle slides in the hand.
  const step = 7 * Math.abs(sway(time, 6));
  // The canvas is clipped to the inside of the frame, which cuts the bust off at its lower edge.
  // Alternate rows of the wallpaper are shifted by 90, half of the spacing of 180. The walker
  // follows last and passes in front of the painting.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A1E2A') +
    times(15, i =>
      times(6, j =>
        fill(
          `M${-1160 + i * 180 + (j % 2) * 90} ${-440 + j * 160}q34 -44 0 -80q-34 36 0 80q30 30 0 60q-30 -30 0 -60z`,
          '#5A2834',
        ),
      ),
    ) +
    shine(0, -100, 820, '#FFC878', 0.34) +
    rect(-330, -440, 660, 740, '#7A5420', 18) +
    rect(-310, -420, 620, 700, '#C8963E', 14) +
    times(11, i => disc(-290 + i * 58, -402, 13, '#F0CC78') + disc(-290 + i * 58, 262, 13, '#F0CC78')) +
    rect(-262, -372, 524, 604, '#5A3E14') +
    place(
      group(
        { clip: 'M-250 -360H250V220H-250Z' },
        rect(-250, -360, 500, 600, '#3A3428') +
          shine(-60, -160, 420, '#8A7A54', 0.7) +
          place(bust(sitter), { x: 0, y: 30, scale: 1.12 }) +
          (isLady
            ? times(7, i => disc(-66 + i * 22, 82 + 14 * Math.sin((i / 6) * 3.14), 10, '#F4F0E4'))
            : fill('M-60 70Q0 120 60 70L40 170H-40Z', '#F4F0E4')),
      ),
      {},
    ) +
    rect(-70, 246, 140, 34, '#F0CC78', 4) +
    rect(-1300, 330, 2600, 900, '#2E1A1E') +
    rect(-1300, 318, 2600, 18, '#8A5A38') +
    (walks
      ? place(
          facing(maid, { shut: 0.15, nod: 3, gaze: [0.6, 0] }) +
            fill('M-80 -76Q0 -140 80 -76L70 -50Q0 -96 -70 -50Z', '#FFFFFF') +
            fill('M-84 210H84L100 900H-100Z', '#F4F4F8'),
          { x, y: 150 - step, scale: 0.78 },
        ) +
        (holds
          ? place(
              line('M0 60V0', '#F8ECD0', 24) +
                disc(0, 62, 44, '#C89A48', 10) +
                fill(`M-13 0Q-20 -34 ${5 * sway(time, 6)} -70Q20 -34 13 0Z`, '#FFB43A') +
                fill('M-6 0Q-8 -20 0 -36Q8 -20 6 0Z', '#FFF4C0') +
                shine(0, -30, 620, '#FFC060', 0.7),
              { x: x + 140, y: 290 - step },
            ) + line(`M${x + 90} ${370 - step}L${x + 138} ${356 - step}`, maid.skin, 34)
          : '')
      : '');
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.2, time), 0, mix(0, -50, time)) + edges(0.7);
}

/** It rings, and a hand thinks better of it. */
function phonerings(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // This chooses between two endings that exclude each other: with it back runs and up stays 0,
  // without it the reverse. It also moves the hand's goal from 60 to 250, so a hesitating hand
  // halts short of the receiver.
  const stops = /\b(?:stops?|hesitat\w*|doesn'?t|does not|not pick|pulls? back)\b/.test(told);
  const come = done(t, 0.3, 0.54);
  const back = stops ? done(t, 0.72, 0.92) : 0;
  const up = stops ? 0 : done(t, 0.6, 0.84);
  // The bell sounds in two of three tenths: at 0.15 and 0.25 it shakes, at 0.35 the remainder is 0
  // and it rests. The value lies between -1 and 1 and moves both phone and receiver. Lifting
  // silences it from the first moment on.
  const ring = up > 0 ? 0 : Math.floor(time * 10) % 3 ? Math.sin(time * 300) : 0;
  // One word may stand between the colour and the phone, so "red old telephone" still gives red.
  // With no such colour the lookup finds nothing and the dark default is used.
  const tone = /\b(red|green|blue|white|yellow) (?:\w+ )?(?:tele)?phone/.exec(told)?.[1];
  const body =
    { red: '#C8303A', green: '#3E7A5E', blue: '#3A5A8A', white: '#E8E0D0', yellow: '#E0A83A' }[tone ?? ''] ?? '#2A2030';
  // The hand loses the same 250 * up as the receiver, and so the two rise together. If only one of
  // these is changed, the receiver floats out of the fingers.
  const hand = {
    x: mix(mix(820, stops ? 250 : 60, come), 640, back),
    y: mix(mix(320, stops ? -40 : -60, come), 200, back) - 250 * up,
  };
  // The receiver is a shape of its own, apart from the body, so that it can rattle harder, by 7
  // against 4, and be lifted off. The strokes beside the phone appear only while ring is not 0.
  // The hand is added just before it starts to move, at 0.28, and trembles once it has almost
  // arrived and has not yet begun to withdraw.
  const scene =
    sky(['#1A1626', '#2E2436', '#4A3038'], -450, 100) +
    rect(-560, -400, 420, 420, '#10142E', 6) +
    many(16, 4, ({ between, pick }) =>
      disc(between(-540, -160), between(-380, 0), between(8, 24), pick(['#FFB45A', '#7AD0FF', '#FFE09A']), undefined, {
        opacity: 0.5,
      }),
    ) +
    times(9, i => rect(-570, -400 + i * 48, 440, 16, '#6A5A50')) +
    shine(420, -330, 760, '#FFC878', 0.6) +
    place(
      fill('M-100 -150Q-90 -220 0 -220Q90 -220 100 -150Z', '#2E6A4E') +
        rect(-8, -150, 16, 220, '#B8863E') +
        disc(0, 70, 66, '#B8863E', 13),
      { x: 520, y: 30 },
    ) +
    rect(-1300, 100, 2600, 1200, '#5E3824') +
    rect(-1300, 92, 2600, 16, '#9A6238') +
    times(5, i => rect(-1300, 170 + i * 62, 2600, 4, '#3E2216', 0, { opacity: 0.6 })) +
    place(
      disc(0, 78, 280, '#000000', 34, { opacity: 0.4 }) +
        fill('M-234 76Q-226 -40 -120 -70H120Q226 -40 234 76Z', body) +
        fill('M-234 76Q-226 -40 -120 -70H-76Q-166 -20 -176 76Z', '#FFFFFF', { opacity: 0.14 }) +
        rect(-244, 68, 488, 24, '#14101A', 8) +
        disc(0, 14, 76, '#E8DCC4', 58) +
        times(10, i => disc(52 * Math.cos(i * 0.628), 14 + 40 * Math.sin(i * 0.628), 10, '#2A2030', 8)) +
        disc(0, 14, 24, '#B8863E', 18) +
        line('M-130 -70V-100M130 -70V-100', '#14101A', 30),
      { x: -40 + 4 * ring, y: 210, turn: ring },
    ) +
    place(
      line('M-200 0Q0 -76 200 0', body, 58) +
        line('M-184 -20Q0 -90 184 -20', '#FFFFFF', 8, { opacity: 0.3 }) +
        fill(
          'M-250 -8Q-254 -50 -196 -44Q-148 -38 -152 0L-160 56H-246ZM250 -8Q254 -50 196 -44Q148 -38 152 0L160 56H246Z',
          body,
        ),
      { x: -40 + 7 * ring + 60 * up, y: 100 + 4 * ring - 250 * up, turn: 2 * ring - 20 * up },
    ) +
    (Math.abs(ring) > 0
      ? times(6, i =>
          line(
            `M${-40 + (i < 3 ? -310 : 310)} ${60 + (i % 3) * 54}l${i < 3 ? -50 : 50} ${-17 + (i % 3) * 17}`,
            '#FFE9B0',
            10,
          ),
        )
      : '') +
    (t > 0.28
      ? place(
          pinch(
            isGloved(told) ? '#23202C' : '#DCA888',
            /\b(?:woman|she|her|girl)\b/.test(told) ? '#8A3A52' : '#3A4258',
            isGloved(told),
          ),
          { x: hand.x, y: hand.y + 130 + (stops && come > 0.95 && back < 0.1 ? 5 * Math.sin(time * 70) : 0), turn: -4 },
        )
      : '');
  return seen(scene, mix(1, 1.24, time), 0, mix(0, 60, time)) + edges(0.7);
}

/**
 * These lists are plain words with spaces between them, spliced into shows below. A word added
 * here therefore counts for all five scenes at once.
 */
const WHO = `${ANYBODY} maid servant security guard clerk monster ghost detective`;
const LOOK = `${WORN} night dark old slow slowly creepy scary horror camera`;

/**
 * Details that a drawing looks for in told, such as gloves, a candle or the colour of the phone,
 * stand in its shows as well, so a new variant needs its words in both places. The unless patterns
 * name what the drawing has no shapes for, such as a cat below the bed. The satisfies clause
 * checks the entries against Tableau and still keeps their exact keys.
 */
export const dreads = {
  drawergun: {
    tells: [/\bdrawer\b/, /\b(?:guns?|pistol|revolver|knife|dagger)\b/],
    unless: /\b(?:kitchen|shoots?|dog|cat|child|cake|cuts?)\b/,
    shows: `${WHO} ${LOOK} drawer gun pistol revolver knife dagger open take grab pull out pick reach lie inside hand glove gloved black desk letter key lamp`,
    draw: drawergun,
  },
  underbed: {
    tells: [
      /\b(?:under|underneath|beneath|below) (?:the|her|his|my|a) (?:\w+ )?bed\b/,
      /\b(?:hand|something|monster|crawl\w*|eyes?|arm|fingers|comes?|reach\w*|looks?)\b/,
    ],
    unless: /\b(?:cat|dog|finds?|box|letter|slippers|suitcase|toy|cute|friendly|hides? under|hiding under|dust)\b/,
    shows: `${WHO} ${LOOK} under underneath beneath below bed crawl come reach out something arm finger first only see flicker light sleep bedroom room grab suddenly appear`,
    draw: underbed,
  },
  monitor: {
    tells: [
      /\b(?:monitors?|cameras|security (?:camera|footage|screen)|cctv|surveillance|screens?)\b/,
      /\b(?:behind (?:him|her|them)|isn'?t|gone|missing|disappear\w*|stands?|standing|appears?|someone|somebody)\b/,
      /\b(?:guard|clerk|man|woman|he|she|girl|boy|watchman|security)\b/,
    ],
    unless:
      /\b(?:hacker|racc?oon|donut|lift|elevator|laptop|phone|tv|television|spaceship|hospital|cinema|dragon|game|phone rings|telephone)\b/,
    shows: `${WHO} ${LOOK} monitor security camera footage screen cctv surveillance check watch look see up behind stand appear someone somebody right gas station store shop office bear animatronic stage anymore go miss disappear figure middle nowhere watchman notice realise realize own himself herself corridor hallway empty lobby`,
    draw: monitor,
  },
  portrait: {
    tells: [/\b(?:portrait|painting|picture on the wall)\b/, /\beyes\b|\bfollow\w*|\bwatch\w*/],
    unless:
      /\b(?:paints?|museum thief|steals?|cat|dog|burn\w*|steps? out|comes? out|cries|crying|blood|falls?|self-portrait|artist)\b/,
    shows: `${WHO} ${LOOK} portrait painting picture wall staircase stair eye follow move watch pass walk past candle castle mansion manor house lady count countess duke ancestor gentleman frame gold`,
    draw: portrait,
  },
  phonerings: {
    tells: [/\b(?:tele)?phone\b/, /\b(?:ring\w*|rang)\b/, /\b(?:hand|pick\w*|answers?|reach\w*|lifts?)\b/],
    unless:
      /\b(?:water|blood|porter|receptionist|guard|mobile|smartphone|cell|booth|box|listens?|turns?|diner|cafe|screams?|voice|dead|girl|boy|bed|forest|bus|train|office party|he says|she says)\b/,
    shows: `${WHO} ${LOOK} phone telephone ring desk table hand reach stop hesitate pick up answer lift receiver zoom push in red green blue white yellow black lamp office nobody then before pull back close-up`,
    draw: phonerings,
  },
} satisfies Record<string, Tableau>;
