/*
 * Draws five short illustrated scenes as SVG strings: a lamp being lit, a look through a
 * telescope, a child writing on a wall, a crowd throwing hats, and a wave held on a rope. A
 * drawing function takes the moment of the film, from 0 to 1, and a stage whose told text is
 * searched for words that choose the setting. Pieces are joined from back to front, so the order
 * of the additions decides what covers what, and the camera and dark edges are applied last. The
 * table at the end pairs these functions with word patterns and with the figures they ask the
 * stage for by name.
 */
import { circle } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { hourOf } from './lands';
import { flakes } from './rain';

/** What people do in these stories with one thing in their hands. */

const [NIGHT, PALE, FLAME] = ['#120E30', '#35307A', '#FFB84A'];

/** A pole that is taller than she is, and one more flame. */
function lamplighting(time: number, stage: Stage) {
  const { told } = stage;
  // Words for underground win over words for a town, so a street in a cavern still gets the
  // hanging homes. Most words have no closing boundary, which lets "streetlamp" count as a street.
  const isTown =
    !/\bunderground|\bcave|\bcavern|\borrin|\bdeep/.test(told) &&
    /\bstreet|\btown|\bcity|\bvillage|\bsnow|\bvictorian/.test(told);
  // The pole and the flame run on t, while the camera and the snow run on the plain time.
  const t = turned(time, stage);
  const reach = done(t, 0.12, 0.4);
  // The flame starts at 0.42, just after the reach ends at 0.4. An earlier start would light the
  // lamp before the pole has arrived.
  const lit = done(t, 0.42, 0.5);
  // The last point, 196 and -236, lies inside the lamp's glass: the lamp stands at 200, 336 and
  // its glass runs from about -584 to -486 above that, which is -248 to -150 here. Move the lamp
  // and this point together.
  const tip = { x: mix(70, 196, reach), y: mix(-400, -236, reach) };
  // Through her hand, and on behind it.
  const hand = { x: 15, y: -66 };
  // Carrying the line from tip through hand on by nine tenths keeps the three points in a row, so
  // the pole turns about the hand. With the tip at 196, -236 the foot comes out at about -148, 87.
  const foot = { x: hand.x + 0.9 * (hand.x - tip.x), y: hand.y + 0.9 * (hand.y - tip.y) };
  // Homes for the underground setting, at mixed sizes. The odd ones get a line up to -700, drawn
  // before the house and begun slightly below the roof's peak, so that the roof hides its end.
  const homes = many(60, 5, ({ between }, i) => {
    const [x, y, s] = [between(-900, 900), between(-420, 300), between(0.25, 0.8)];
    return (
      (i % 2 ? line(`M${x} ${y - 100 * s}V-700`, '#0C0926', 4) : '') +
      place(
        rect(-34, -66, 68, 76, '#2A2560', 6) +
          fill('M-46 -62L0 -104L46 -62Z', '#17133C') +
          rect(-20, -46, 15, 24, FLAME, 7) +
          rect(7, -46, 15, 24, FLAME, 7),
        { x, y, scale: s },
      ) +
      shine(x, y, 70 * s, FLAME, 0.7)
    );
  });
  // Nine house fronts, 250 apart and 240 wide, with wider roofs that overlap. A window is lit when
  // i + j divides by three: the first house has windows 0 and 3 lit, the second only window 2.
  const street = times(9, i =>
    place(
      rect(-120, -400, 240, 620, ['#3A3658', '#443C60', '#322E4E'][i % 3]!) +
        fill('M-136 -390L0 -520L136 -390Z', '#221E3A') +
        times(4, j =>
          rect(-80 + (j % 2) * 96, -330 + Math.floor(j / 2) * 170, 62, 96, (i + j) % 3 ? '#1A1830' : '#FFC860', 4),
        ),
      { x: -1000 + i * 250, y: 150 },
    ),
  );
  // The glass never quite vanishes: its opacity goes from 0.12 unlit to 0.92 lit. The flame and
  // its halo begin at nothing, so lit alone brings them in.
  const lamp =
    rect(-9, -480, 18, 480, '#0E0B22') +
    fill('M-46 -480H46L34 -590H-34Z', '#2E2A56') +
    fill('M-40 -486H40L30 -584H-30Z', '#FFE9A0', { opacity: 0.12 + 0.8 * lit }) +
    fill('M-56 -588L0 -640L56 -588Z', '#0E0B22') +
    fill('M0 -566Q-18 -530 0 -504Q18 -530 0 -566Z', '#FF9A3A', { opacity: lit }) +
    shine(0, -536, 560, FLAME, 0.85 * lit);
  // The pole comes after the keeper so that it passes in front of the hand, and snow comes last to
  // fall over everything in the scene. The railing belongs only to the underground setting.
  const scene =
    rect(-1300, -1300, 2600, 2600, isTown ? '#1E2448' : NIGHT) +
    shine(0, -60, 900, PALE, 0.8) +
    (isTown ? street : homes) +
    rect(-1300, 330, 2600, 1200, '#17133A') +
    rect(-1300, 330, 2600, 14, '#4A44A0') +
    (isTown
      ? ''
      : line('M-1300 250H1300', '#2A2560', 14) + times(24, i => rect(-1240 + i * 108, 250, 9, 84, '#2A2560'))) +
    place(lamp, { x: 200, y: 336 }) +
    stage.player('keeper', { x: -150, y: 392, high: 560, look: 'reaches' }) +
    line(`M${foot.x} ${foot.y}L${tip.x} ${tip.y}`, '#8A6A4A', 11) +
    shine(tip.x, tip.y, 90, '#FFD070', 0.9) +
    disc(tip.x, tip.y, 9, '#FFF2B0') +
    (/\bsnow/.test(told) ? flakes(time, 90) : '');
  return seen(scene, mix(1, 1.14, done(time, 0.2, 1)), mix(0, 60, time), mix(0, -60, time)) + edges(0.66);
}

/**
 * Made once when the module loads and used as the clip of the second telescope shot. Its radius of
 * 400 must agree with the dark ring drawn there, which is 40 wide and so hides the cut edge.
 */
const lens = clipTo(circle(0, 0, 400));

/** First the captain, and then what is at the other end of the glass. */
function telescope(time: number, stage: Stage) {
  const { told } = stage;
  // Words for seeing oneself put the captain in the glass as well, and they go before any
  // treasure.
  const hasSelf = /\bherself|\bhimself|\bback at\b|\bmirror/.test(told);
  // A ship is seen only when the text names one other than in "ship deck", and names no island.
  // Everything else gets the island.
  const hasShip = /\bships?\b(?! deck)/.test(told) && !/\bisland/.test(told);
  // A hard cut at 0.42 parts the two shots. Both stretch their own share of the film to a fresh 0
  // to 1, so a changed cut must be changed in both divisions too.
  if (time < 0.42) {
    const t = time / 0.42;
    // Rail, deck and mast sit in one group and tilt together with the sea swell. The captain and
    // the telescope stay outside it, so the two keep their places against each other while the
    // ship rocks.
    const scene =
      sky(['#3E94CC', '#9AD0EA', '#F2F6E8'], -450, 200) +
      shine(420, -120, 460, '#FFF8DC', 0.9) +
      rect(-1300, 150, 2600, 300, '#2A7A96') +
      times(12, i => line(`M${-1200 + ((i * 391) % 2400)} ${170 + i * 8}h140`, '#7AC0D0', 5)) +
      place(
        rect(-1300, 232, 2600, 22, '#4A2C1C') +
          times(22, i => rect(-1280 + i * 120, 240, 18, 120, '#6A4028', 6)) +
          rect(-1300, 350, 2600, 1200, '#8A5A38') +
          times(13, i => line(`M${-600 + i * 100} 350L${-1300 + i * 210} 900`, '#6E4428', 6)) +
          rect(-560, -1200, 46, 1600, '#4A2C1C'),
        { turn: 1.6 * sway(time, 3) },
      ) +
      stage.player('captain', { x: -90, y: 620, high: 860, look: 'looks' }) +
      place(
        rect(0, -22, 150, 44, '#8A5A2E', 6) +
          rect(130, -28, 130, 56, '#B8863A', 6) +
          rect(250, -36, 60, 72, '#E8C05A', 6),
        { x: -18, y: -152, turn: -4 },
      );
    return seen(scene, mix(1.04, 1.2, t), mix(0, 30, t), mix(0, -70, t)) + edges(0.5);
  }
  // The second shot lasts the other 0.58 of the film: at time 0.71 this gives 0.5.
  const t = (time - 0.42) / 0.58;
  // What the glass shows, around a middle at 0, 0. A ship drifts to the right as t grows, while
  // the island stands still with two palms, whose outer leaves reach further and hang lower than
  // the inner ones. The captain or the chest is added on top of either view.
  const view =
    sky(['#5AA8D4', '#B8DEEE', '#F8F4E0'], -400, 100) +
    rect(-500, 90, 1000, 400, '#2E86A0') +
    (hasShip
      ? place(
          fill('M-170 0H190L150 70H-130Z', '#5A3420') +
            line('M-70 0V-230M60 0V-260', '#3A2418', 9) +
            fill('M-62 -220Q40 -150 -62 -30ZM68 -250Q180 -170 68 -30Z', '#F4ECD8') +
            fill('M60 -300H150L120 -276L150 -252H60Z', '#16141E'),
          { x: mix(-160, 60, t), y: 110 },
        )
      : fill('M-420 130Q-260 30 -90 10L40 -190L130 -110L190 -150L330 40Q430 70 480 130Z', '#4E7A56') +
        fill('M-420 130Q-100 84 480 130Q100 190 -420 130Z', '#F2DDAA') +
        [-210, 250]
          .map((x, i) =>
            place(
              line('M0 0Q14 -70 4 -140', '#6A4A30', 15) +
                times(6, j =>
                  line(`M4 -140q${(j - 2.5) * 26} -34 ${(j - 2.5) * 40} ${10 + Math.abs(j - 2.5) * 8}`, '#3E8A4A', 13),
                ),
              { x, y: 120, scale: 1 + i * 0.2 },
            ),
          )
          .join('')) +
    (hasSelf
      ? stage.player('captain', { x: 20, y: 196, high: 300, look: 'looks', flip: true }) +
        place(rect(0, -8, 90, 16, '#B8863A'), { x: -5, y: -74, flip: true })
      : /\btreasure|\bchest/.test(told)
        ? place(
            rect(-50, -60, 100, 60, '#9A6236', 6) +
              rect(-50, -68, 100, 20, '#B0743F', 8) +
              disc(0, -36, 9, '#F2C84A') +
              shine(0, -50, 130, '#FFE08A', 0.7),
            { x: 20, y: 150 },
          )
        : '');
  // The clip is on the outer group and the movement on the inner one, so the view grows and
  // trembles while the round opening stays put. Swaying three times across and twice down keeps
  // the tremble from running along one straight line.
  return (
    rect(-1300, -1300, 2600, 2600, '#06060A') +
    place(
      `<g clip-path="${lens}">${place(view, { scale: mix(1, 1.5, done(t, 0.1, 0.9)), x: 9 * sway(time, 3), y: 7 * sway(time, 2) })}</g>` +
        line('M-400 0A400 400 0 1 0 400 0A400 400 0 1 0 -400 0', '#1E1A1E', 40) +
        line('M-384 0A384 384 0 1 0 384 0A384 384 0 1 0 -384 0', '#B8863A', 6),
      {},
    )
  );
}

/** Somebody who is nine, and up, and writes it down. */
function wakeful(time: number, stage: Stage) {
  // The torch drops to a fifth for a moment at the end of each half of the film, from 0.44 to 0.5
  // and from 0.94 to 1. The beam and its glow both use this factor, so they dim together.
  const click = time % 0.5 > 0.44 ? 0.2 : 1;
  const row = times(8, i =>
    place(
      rect(-120, -380, 240, 640, ['#5E2E5A', '#4E2A62', '#6A3454', '#45285A'][i % 4]!) +
        fill('M-134 -372L0 -490L134 -372Z', '#2A163A') +
        times(
          4,
          j =>
            rect(-84 + (j % 2) * 102, -310 + Math.floor(j / 2) * 170, 66, 100, '#171030', 4) +
            line(`M${-51 + (j % 2) * 102} ${-310 + Math.floor(j / 2) * 170}v100`, '#E8D8E0', 5),
        ),
      { x: -900 + i * 250, y: 60 },
    ),
  );
  // Odd rows of bricks are shifted by 80, half of the 160 step, to make a bond. The child changes
  // look four times over the film, thinking for the first part of each quarter and writing for the
  // rest. The beam is laid over the child, and the open book over the beam.
  const scene =
    sky(['#150A30', '#3A1A50', '#6A2E5E'], -450, 200) +
    disc(430, -320, 56, '#FFF0CC') +
    shine(430, -320, 240, '#FFF0CC', 0.4) +
    row +
    rect(-1300, 150, 2600, 1300, '#7A4A5A') +
    times(6, r =>
      times(17, i =>
        rect(-1280 + i * 160 + (r % 2) * 80, 162 + r * 56, 150, 46, (i + r) % 3 ? '#8A5666' : '#6E4252', 4),
      ),
    ) +
    rect(-1300, 134, 2600, 30, '#9A6A7A') +
    stage.player('child', { x: -40, y: 352, high: 900, look: time % 0.25 > 0.12 ? 'writes' : 'thinks' }) +
    fill('M110 30L1400 -560V660L110 60Z', '#FFF0B8', { opacity: 0.25 * click }) +
    shine(90, 70, 260, '#FFE9A0', 0.8 * click) +
    place(
      fill('M-80 -10L0 6L80 -10V26L0 42L-80 26Z', '#FFFFFF') +
        line('M0 6V42M-60 6L-14 16M-60 16L-14 26M16 16L60 6', '#8A94B4', 3),
      { x: 128, y: 146, turn: -6 },
    );
  return seen(scene, mix(1, 1.26, time), mix(0, 30, time), mix(0, -10, time)) + edges(0.62);
}

/** All of them at once. */
function hats(time: number, stage: Stage) {
  const { told } = stage;
  // School words change caps and clothes together: everyone wears the same dark blue and throws a
  // square cap with a tassel.
  const isSchool = /\bgraduat|\bstudents?|\bschool|\bcollege/.test(told);
  const t = turned(time, stage);
  const hour = hourOf(told, 'day');
  // Without a school, every third number gets the flat-peaked cap and the others a brimmed hat.
  // The shape is drawn around 0, 0, so that it spins about its own middle when thrown.
  const cap = (i: number) =>
    isSchool
      ? fill('M-60 0L0 -24L60 0L0 24Z', '#1E2438') +
        fill('M-32 8V30Q0 46 32 30V8L0 22Z', '#2E3650') +
        line('M0 0L48 14V44', '#E8C05A', 5)
      : i % 3
        ? fill('M-64 4Q0 24 64 4Q40 -6 34 -44Q0 -56 -34 -44Q-40 -6 -64 4Z', ['#3A2E28', '#5A4A3A', '#2E3A4A'][i % 3]!) +
          line('M-36 -8Q0 4 36 -8', '#C8A05A', 7)
        : fill('M-70 10L0 -26L70 10L40 -2Q0 -14 -40 -2Z', '#2E2A34') + fill('M-36 -4Q0 -44 36 -4Z', '#3E3844');
  // One member of the crowd, by column and row. Odd rows stand 58 further right, to fill the gaps
  // in the row behind, and later rows are lower and larger.
  const person = (i: number, row: number) => {
    const x = -1000 + i * 118 + (row % 2) * 58;
    // Arms start at staggered moments from 0.2 to 0.28 but are all up by 0.3. Column 1 starts at
    // 0.24, since 7 % 5 is 2. A larger stagger would push the start past the end.
    const up = done(t, 0.2 + ((i * 7) % 5) * 0.02, 0.3);
    const tone = ['#8A4A3E', '#4A6A7A', '#A88A4A', '#5A5A72', '#6E7A4A', '#C8B48A'][(i * 5 + row) % 6]!;
    return place(
      fill('M-46 200Q-46 -10 0 -14Q46 -10 46 200Z', isSchool ? '#28304A' : tone) +
        line(
          `M-36 20L${mix(-54, -66, up)} ${mix(90, -96, up)}M36 20L${mix(54, 66, up)} ${mix(90, -96, up)}`,
          isSchool ? '#28304A' : tone,
          22,
        ) +
        disc(0, -46, 34, ['#E8BC94', '#C88E64', '#8A5A3E'][(i + row) % 3]!) +
        fill(
          'M-35 -50Q-30 -90 0 -88Q30 -90 35 -50Q0 -66 -35 -50Z',
          ['#3A2A22', '#8A5A34', '#D8B47A'][(i * 3 + row) % 3]!,
        ) +
        line('M-12 -32Q0 -20 12 -32', '#5A2A2A', 5),
      { x, y: 230 + row * 90 - 12 * up * Math.abs(sway(time, 5, i / 5)), scale: 0.82 + row * 0.16 },
    );
  };
  // One cap for each of the 18 people in three rows. The place is worked out by the same formula
  // as in person, so a cap rests on its owner's head until it flies; change the spacing in both.
  const thrown = times(54, i => {
    const row = Math.floor(i / 18);
    const x = -1000 + (i % 18) * 118 + (row % 2) * 58;
    // The cap's own flight time, held at 0 until its release, which comes between 0.24 and 0.32.
    const own = Math.max(0, (t - 0.24 - ((i * 7) % 5) * 0.02) / 0.76);
    // The curve climbs until own is about 0.71 and then sinks a little. The lowest flyer, at 780,
    // peaks about 418 above its start and is still some 351 up when own is 1, so no cap lands
    // within the film.
    const y = 150 + row * 84 - (own > 0 ? (780 + ((i * 97) % 330)) * own * (1.5 - 1.05 * own) : 0);
    return place(cap(i), {
      x: x + 60 * own * (i % 2 ? 1 : -1),
      y,
      turn: 560 * own * (i % 2 ? 1 : -1),
      scale: 0.82 + row * 0.16,
    });
  });
  // Rows go in from the back to the front, and the caps after all of them, so that a flying cap is
  // never hidden by a head.
  const scene =
    sky(hour.sky) +
    shine(-400, -160, 560, hour.sun, 0.7) +
    times(12, i =>
      place(
        rect(-94, -260, 188, 460, ['#E8C89A', '#D8A87A', '#C8B07A', '#E0B8A0'][i % 4]!) +
          fill('M-110 -250L0 -390L110 -250Z', '#8A4A3E') +
          times(4, j => rect(-66 + (j % 2) * 78, -210 + Math.floor(j / 2) * 110, 50, 70, '#4A5A74', 4)),
        { x: -1000 + i * 186, y: 60 },
      ),
    ) +
    rect(-1300, 180, 2600, 1200, '#B8A488') +
    [0, 1, 2].map(row => times(18, i => person(i, row))).join('') +
    thrown;
  return seen(scene, mix(1.02, 1.1, time), 0, mix(10, -30, done(time, 0.2, 0.6))) + edges(0.42);
}

/** It is a rope, and a great deal of water. */
function holding(time: number, stage: Stage) {
  // A quick tremble of at most 2.5 either way. It moves the rope, its knot at the hands and, at
  // the end, the whole picture, so they shake as one.
  const strain = 5 * Math.sin(time * 130) * 0.5;
  const high = 620 + 30 * sway(time, 2);
  const lean = done(time, 0.5, 1);
  // The wave is a dark body with eight lighter layers, one for each colour in the list, and foam
  // along the crest. From the middle of the crest on, the foam drops to follow the curl. The rope
  // is drawn twice on the same path, plain and then dashed, and its loose end starts at the same
  // point after the man, so it lies over him.
  const scene =
    sky(['#3E5A6A', '#7A949E', '#D8D4BC'], -450, 110) +
    place(
      fill(
        `M-1400 400V${-high}Q-700 ${-high - 60} -60 ${-high + 30}T760 ${-high + 120}Q620 -200 700 60T760 400Z`,
        '#1E5666',
      ) +
        times(8, i =>
          fill(
            `M-1400 400V${-high * (0.84 - i * 0.1)}Q-600 ${-high * (0.9 - i * 0.1) + 14 * sway(time, 3, i / 6)} 0 ${-high * (0.78 - i * 0.1)}T${700 - i * 26} ${-high * (0.6 - i * 0.08)}Q${560 - i * 20} -100 ${640 - i * 30} 400Z`,
            ['#24646F', '#2C727C', '#368088', '#429094', '#52A0A0', '#66B0AC', '#7EC0B8', '#A0D4CA'][i]!,
          ),
        ) +
        many(150, 9, ({ between }, i) =>
          disc(
            -1400 + i * 14.5,
            -high + 20 + 60 * Math.max(0, i / 150 - 0.5) * 3 + between(-30, 40) + 10 * sway(time, 5, i / 5),
            between(14, 44),
            i % 3 ? '#FFFFFF' : '#D4EAE6',
            undefined,
            { opacity: 0.94 },
          ),
        ),
      { x: -240 + 50 * lean, y: 250 },
    ) +
    rect(-1300, 250, 2600, 1200, '#CDBD96') +
    many(20, 5, ({ between }) =>
      disc(between(-900, 900), between(270, 450), between(60, 220), '#E0E4D8', 9, { opacity: 0.8 }),
    ) +
    line(`M-60 -120Q120 ${-10 + strain * 4} 318 ${118 + strain}`, '#C84A34', 20) +
    line(`M-60 -120Q120 ${-10 + strain * 4} 318 ${118 + strain}`, '#E88A5A', 7, { strokeDasharray: '16 14' }) +
    stage.player('man', { x: 470 + 20 * lean, y: 404, high: 560, look: 'pulls', flip: true }) +
    line(`M318 ${118 + strain}Q420 260 560 396`, '#C84A34', 16) +
    many(30, 8, ({ between }) => {
      // Every drop runs through four leaps in the film, each from its own starting point. The
      // height, own times 1 - own times 4, is 0 at both ends and 1 halfway, and the drop fades out
      // as it lands.
      const own = (time * 4 + between(0, 1)) % 1;
      return disc(
        between(200, 420),
        300 - 190 * own * (1 - own) * 4 * between(0.2, 1),
        between(4, 13),
        '#F4FAF8',
        undefined,
        { opacity: 1 - own },
      );
    });
  // The shake is put around the scene but not around the edges, so the dark frame holds still.
  return place(seen(scene, mix(1.02, 1.14, time), mix(0, 110, time), 20), { x: strain }) + edges(0.5);
}

/**
 * Using satisfies checks the entries against Tableau and still keeps their exact keys for
 * importers. A look named in players must be the one its drawing function asks for.
 */
export const errands = {
  lamplighting: {
    tells: [
      /\blamplighters?\b|\blights? (?:a|the|another|each|every) (?:[\w-]+ )?(?:lamp|lantern|street ?lamp)/,
      /\b(?:lights?|lighting|pole|hook|lamps?)\b/,
    ],
    unless:
      /\b(?:stairs|staircase|runs?|running|slides?|falls?|chain|hand of|dies|go(?:es)? out|room|desk|bed|robot|candle|boat|keeper|lighthouse)\b/,
    shows:
      'lamplighter woman man girl boy lamp lantern streetlamp light pole hook long underground city cave cavern town street village evening snow victorian fog flame one after another ilse keeper bridge hang behind reach walk old',
    // The keeper is a woman unless the text has a man's word and no woman's word. When both are
    // there, she stays.
    players: told => ({
      keeper: {
        told:
          /\b(?:he|man|old man|his|boy)\b/.test(told) && !/\bwoman|\bshe\b|\bher\b|\bilse/.test(told)
            ? 'an old man with a grey beard in a long dark blue coat'
            : 'a woman with red hair in a bun in a long dark blue coat',
        looks: { reaches: { pose: 'reach', feel: 'calm' } },
      },
    }),
    draw: lamplighting,
  },
  telescope: {
    tells: [/\b(?:telescope|spyglass)\b/, /\b(?:captain|pirate|sailor)\b/],
    unless: /\b(?:fight\w*|stars|night|drops?|breaks?)\b/,
    shows:
      'captain pirate sailor woman man telescope spyglass look see island ship horizon herself himself back treasure chest beach sea deck through find discover land shout point palm stand',
    // A man needs a man's word with no woman's word beside it. The single look serves both shots,
    // on deck and in the glass.
    players: told => ({
      captain: {
        told:
          /\b(?:he|his|himself|man)\b/.test(told) && !/\b(?:she|her|herself|woman)\b/.test(told)
            ? 'a pirate with a black beard in a red coat'
            : 'a pirate woman with black curly hair in a red coat',
        looks: { looks: { pose: 'salute', feel: 'thinking' } },
      },
    }),
    draw: telescope,
  },
  wakeful: {
    tells: [/\b(?:girl|boy|child|kid|dilys)\b/, /\bwall\b/, /\b(?:torch|flashlight|exercise book|notebook|writ\w*)\b/],
    unless: /\b(?:paints?|graffiti|climbs?|jumps?|falls?|hits?|inside|bedroom|hand)\b/,
    shows:
      'girl boy child kid dilys wall sit night torch flashlight exercise book notebook write pyjama pajama street house listen click hot moon light down word',
    // Any mention of a boy wins here, even beside a girl. Both looks share the writing pose and
    // differ only in feeling, so the hands keep to the book when the look changes.
    players: told => ({
      child: {
        told: /\bboy\b/.test(told)
          ? 'a boy with black hair in a yellow shirt'
          : 'a girl with black curly hair in a yellow dress',
        looks: { writes: { pose: 'write', feel: 'thinking' }, thinks: { pose: 'write', feel: 'worry' } },
      },
    }),
    draw: wakeful,
  },
  hats: {
    tells: [
      /\bhats?\b|\bcaps?\b/,
      /\bthrow\w*|\btoss\w*|\bfly\b/,
      /\b(?:crowd|people|everyone|everybody|students?|villagers|graduat\w*|soldiers|sailors)\b/,
    ],
    unless: /\b(?:graduat\w*|ringmaster|magician|wind|steals?|one hat|cowboy)\b/,
    shows:
      'crowd people everyone everybody student villager graduate graduation soldier sailor hat cap throw toss fly air village town square school college cheer celebrate up sky sun summer joy last laugh high',
    draw: hats,
  },
  holding: {
    tells: [/\b(?:sea|ocean|waves?|tide|water)\b/, /\brope\b/, /\b(?:holds?|holding|pulls?|pulling)\b/],
    unless: /\b(?:boat|ship|bell|horse|swing|surf\w*|anchor|bridge|fish\w*|curtain|dog)\b/,
    shows:
      'sea ocean wave tide water rope hold pull man woman back stand whole beach shore wall strength tired year hand sand',
    // The key stays "man" even when the text makes her a woman, because holding asks for the
    // figure by that name.
    players: (told): Record<string, Player> => ({
      man: {
        told: /\bwoman|\bshe\b/.test(told)
          ? 'a woman with brown hair in a blue shirt'
          : 'a young man with brown hair in a white shirt',
        looks: { pulls: { pose: 'pull', feel: 'worry' } },
      },
    }),
    draw: holding,
  },
} satisfies Record<string, Tableau>;
