/*
 * Draws four scenes of things that open, as SVG text for one moment of a film. Each draw function
 * takes a time, read as running from 0 to 1, and a stage whose told text decides by pattern
 * matching who is there, which colour the light has and what comes out. It turns the time into
 * overlapping stretches of movement, joins shapes in painting order, so that later strings cover
 * earlier ones, and hands the result to seen for the camera. The gate and the portal share whoIn
 * and back for their onlooker, and lightIn colours the suitcase's glow too. No variable here
 * changes between calls, so frames may be drawn in any order.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** Gates, portals, boxes and whatever else opens, and what comes out. */

type Who = 'knight' | 'astronaut' | 'robed' | 'girl' | 'man';
/**
 * The order of the tests decides when several people are named: "a knight and a woman" gives
 * 'knight', and "a man and her dog" gives 'girl'. The patterns have no i flag and so match lower
 * case only. With undefined, the gate and the portal leave the figure out.
 */
const whoIn = (told: string): Who | undefined =>
  /\bknight|\bwarrior|\bsoldier|\barmou?r/.test(told)
    ? 'knight'
    : /\bastronaut|\bspacesuit|\bspace suit|\bexplorer/.test(told)
      ? 'astronaut'
      : /\bwitch|\bmage|\bwizard|\bpriest|\bmonk|\bcultist|\bcloak/.test(told)
        ? 'robed'
        : /\bgirl|\bwoman|\bprincess|\bqueen|\bshe\b|\bher\b|\bheroine/.test(told)
          ? 'girl'
          : /\bman\b|\bboy\b|\bhero\b|\bhe\b|\bhis\b|\bking\b|\bprince\b|\bsomeone|\bsomebody|\bfigure|\bperson|\btraveller|\btraveler/.test(
                told,
              )
            ? 'man'
            : undefined;

/** From behind, with the light before them: 400 tall, and each leg in its step. */
function back(who: Who, step: number, rim: string) {
  // One whole step is one full turn of the sine, and the legs are opposites. At step 0.25 a is 16
  // and b is -16, and at step 0 both are 0, so passing 0 makes the figure stand still.
  const [a, b] = [16 * Math.sin(step * 6.283), -16 * Math.sin(step * 6.283)];
  const coat =
    who === 'astronaut'
      ? '#C8CCD8'
      : who === 'robed'
        ? '#241A3A'
        : who === 'knight'
          ? '#2E3444'
          : who === 'girl'
            ? '#7A2436'
            : '#2A2436';
  const shade = who === 'astronaut' ? '#8A90A4' : '#100C1C';
  // Only a positive up lifts the leg. A negative one is held at 0, so the other foot stays on the
  // ground while this one is in the air: with a at 16 the left foot rises by 16 and the right one
  // doesn't move.
  const leg = (x: number, up: number) =>
    fill(`M${x - 25} -190H${x + 25}L${x + 21} ${-Math.max(0, up)}H${x - 21}Z`, shade) +
    disc(x, -6 - Math.max(0, up), 26, shade, 11);
  // Heads sit around y -366 to fit shoulders at about -300, and a new kind of person needs a shape
  // in the same place. The last branch serves 'man', and would silently serve any kind added to
  // Who without a case of its own.
  const head =
    who === 'knight'
      ? fill('M-36 -352Q-40 -410 0 -414Q40 -410 36 -352Z', coat) + line('M0 -412Q26 -452 70 -436', '#C8303A', 17)
      : who === 'astronaut'
        ? disc(0, -366, 48, coat, 50) + line('M-40 -340Q0 -322 40 -340', shade, 8)
        : who === 'robed'
          ? fill('M-46 -320Q-50 -410 0 -428Q50 -410 46 -320Z', coat)
          : who === 'girl'
            ? disc(0, -366, 37, '#3A1E1A', 42) + fill('M-40 -370Q-52 -260 -34 -236H34Q52 -260 40 -370Z', '#3A1E1A')
            : disc(0, -366, 35, '#2A1A18', 41);
  // Robed figures and girls have a long garment and no legs, so their step shows only in the hem,
  // which swings by 0.6 of a: 9.6 to the side at a = 16. The others get legs first, then the coat
  // over them. The knight's cape comes after the coat because we see the back, and the arms come
  // last.
  const body =
    who === 'robed' || who === 'girl'
      ? fill(`M-58 -306Q0 -330 58 -306L${96 + a * 0.6} -6Q0 14 ${-96 + a * 0.6} -6Z`, coat) +
        line(`M${-20} -280L${-34 + a * 0.4} -16M22 -280L${38 + a * 0.4} -16`, shade, 7, { opacity: 0.5 })
      : leg(-28, a) +
        leg(28, b) +
        fill('M-66 -300Q0 -332 66 -300L54 -168H-54Z', coat) +
        (who === 'astronaut' ? rect(-46, -296, 92, 112, shade, 16) + disc(-20, -270, 7, '#FF6A4A') : '') +
        (who === 'knight' ? fill(`M-56 -306H56L${76 + a} -60Q0 -30 ${-76 + a} -60Z`, '#8E2430') : '') +
        line(`M-62 -286L${-80 - a * 0.5} -176M62 -286L${80 - a * 0.5} -176`, coat, 27);
  return body + head + line('M-62 -304Q0 -334 62 -304', rim, 6, { opacity: 0.8 });
}

/**
 * The first match wins, so "bright red" is red and not white. The last pattern takes any character
 * and must stay last. Keep the g flag off these patterns: test would then remember a position from
 * one call to the next.
 */
const LIGHTS: readonly (readonly [RegExp, string])[] = [
  [/\bred\b/, '#FF4A3A'],
  [/\bblue\b/, '#5AB4FF'],
  [/\bgreen\b/, '#6AFF9A'],
  [/\b(?:purple|violet|magic\w*)\b/, '#C07AFF'],
  [/\bwhite|\bbright/, '#F4F4FF'],
  [/./, '#FFD070'],
];
/** The colour that it is said to have, and not that of the desert around it. */
const lightIn = (told: string) => {
  // Takes only the one or two words directly before the light, glow, portal or rays. From "red
  // desert, a golden glow" it keeps "golden ", which none of the named colours match, so the
  // result is the warm yellow at the end of the list.
  const [, said = ''] = /\b((?:[\w-]{3,12} ){1,2})(?:lights?|glow\w*|portal|rays?)\b/.exec(told) ?? [];
  // The added space gives the last pattern something to match even when nothing was said, which is
  // why find can't come back empty and the assertion holds.
  return LIGHTS.find(([word]) => word.test(`${said} `))![1];
};

/** A gate as high as a house, and somebody before it who isn't. */
function gate(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const light = lightIn(told);
  const isDesert = /\bdesert|\bsand|\bmars|\bplanet/.test(told);
  // A door counts as a small one only if no word makes it grand: "a huge door" is drawn as a gate,
  // with pillars and studs.
  const isDoor = /\bdoors?\b/.test(told) && !/\b(?:giant|huge|castle|temple|big)\b/.test(told);
  const who = whoIn(told);
  const open = done(t, 0.2, 0.72);
  const stepsBack = /\bsteps? back\b|\bback(?:s|ing)? away/.test(told);
  // Stepping back overrules going in, so "walks towards the gate, then steps back" only moves
  // away. Because of this near and away are never both above 0, and the two movements of the
  // walker can't mix.
  const goesIn =
    /\b(?:walks?|goes?|steps?|enters?|moves?) (?:in\b|inside|through|into|towards?)/.test(told) && !stepsBack;
  // w is half of the opening, since each leaf is one w wide: a door is 300 across and 470 high, a
  // gate 600 across and 660 high.
  const [w, h] = isDoor ? [150, 470] : [300, 660];
  const tones = isDesert ? ['#2E1E48', '#8A4254', '#E8945E'] : ['#0B0A1E', '#1E1838', '#3A2A4E'];
  const leaf = (side: number) => {
    // A leaf turning on its hinge is shown by squeezing its width, from 1 when shut down to 0.06
    // when open. Half open it is 1 - 0.47 = 0.53. The small remainder keeps the edge of the leaf
    // visible instead of letting it vanish.
    const wide = Math.max(0.06, 1 - 0.94 * open);
    const carved =
      rect(0, -h, w, h, '#3A3346') +
      rect(0, -h, w, h, '#000000', 0, { opacity: 0.28 * open }) +
      times(isDoor ? 2 : 4, i =>
        rect(22, -h + 26 + i * (h / (isDoor ? 2 : 4)), w - 44, h / (isDoor ? 2 : 4) - 48, '#4C4458', 10),
      ) +
      times(isDoor ? 0 : 5, i => times(3, j => disc(40 + j * (w - 80) * 0.5, -h + 12 + i * (h / 4.1), 8, '#B8925A'))) +
      disc(w - 34, -h * 0.44, isDoor ? 12 : 24, '#D8AE62') +
      (isDoor ? '' : disc(w - 34, -h * 0.44, 13, '#3A3346'));
    // The hinge is the leaf's own x = 0, so it has to be moved to the jamb and scaled there. Side
    // 1 starts at -w and reaches right to the middle; side -1 starts at w, and its negative scale
    // mirrors it to reach left. Shut, they meet at 0.
    return `<g transform="translate(${side * -w} 0) scale(${side * wide} 1)">${carved}</g>`;
  };
  // The motes climb from the sill to the top and begin again below. By time 1 they have been moved
  // on by two whole rounds, which puts them back where they were at time 0.
  const inner =
    rect(-w, -h, w * 2, h, light) +
    rect(-w * 0.6, -h, w * 1.2, h, '#FFFFFF', 0, { opacity: 0.5 }) +
    many(18, 4, ({ between, next }) =>
      disc(between(-w, w), -h * ((next() + time * 2) % 1), between(4, 10), '#FFFFFF', undefined, { opacity: 0.7 }),
    );
  // The walker follows time directly, while the leaves follow t, so changing how t is made doesn't
  // change when somebody walks.
  const near = goesIn ? done(time, 0.6, 1) : 0;
  const away = stepsBack ? done(time, 0.62, 0.8) : 0;
  // Distance is made by moving and scaling together: going in lifts the feet from 330 to 224 and
  // shrinks the figure from 0.72 to 0.46, and backing away brings it down to 400 and up to 0.84.
  // The legs move only while a movement is under way; before and after it the step is 0. The long
  // shadow towards us darkens as the gate opens.
  const walker = who
    ? place(
        disc(0, 6, 100, '#000000', 15, { opacity: 0.4 }) +
          fill('M-70 0L-230 400H230L70 0Z', '#000000', { opacity: 0.22 * open }) +
          back(who, goesIn && near > 0 && near < 1 ? time * 7 : away > 0 && away < 1 ? time * 6 : 0, light),
        { x: 0, y: mix(mix(330, 224, near), 400, away), scale: mix(mix(0.72, 0.46, near), 0.84, away) },
      )
    : '';
  // The bright inside is painted before the leaves, so it shows only where they have drawn back.
  // The frame or the pillars follow and cover the hinges, and the walker is last, in front of the
  // light on the ground. That light is as wide as the opening at the sill and 3.4 times as wide at
  // the bottom: from 300 to 1020 on each side of a fully open gate.
  const scene =
    sky(tones, -450, 210) +
    starlight(60, 0) +
    (isDesert
      ? disc(-560, 230, 560, '#A8583E', 130) + disc(600, 240, 620, '#B8664A', 150)
      : times(8, i =>
          fill(`M${-1000 + i * 260} 210L${-860 + i * 260} ${-60 - ((i * 61) % 130)}L${-700 + i * 260} 210Z`, '#17132A'),
        )) +
    rect(-1300, 200, 2600, 1200, isDesert ? '#C87A4E' : '#221C34') +
    shine(0, -90, 880, light, 0.2 + 0.55 * open) +
    // The way that the light takes over the ground.
    fill(`M${-w * open} 212H${w * open}L${w * 3.4 * open} 900H${-w * 3.4 * open}Z`, light, { opacity: 0.5 * open }) +
    place(inner + leaf(1) + leaf(-1), { y: 212 }) +
    (isDoor
      ? line(`M${-w - 14} 212V${206 - h - 14}H${w + 14}V212`, '#6A5A4A', 30)
      : [-1, 1]
          .map(side =>
            place(
              rect(-64, -760, 128, 760, '#2C2638') +
                rect(20, -760, 44, 760, '#1C182A') +
                rect(-84, -790, 168, 44, '#443A54') +
                rect(-84, -34, 168, 40, '#443A54') +
                line('M-30 -690V-80M10 -690V-80', '#3A3248', 8) +
                (open > 0 ? rect(side > 0 ? -64 : 50, -700, 14, 640, light, 0, { opacity: 0.7 * open }) : ''),
              { x: side * (w + 62), y: 212 },
            ),
          )
          .join('') +
        rect(-w - 150, -620, w * 2 + 300, 66, '#443A54') +
        disc(0, -586, 52, light, undefined, { opacity: 0.25 + 0.7 * open })) +
    walker;
  // The camera covers its whole approach only when somebody goes in. Otherwise it uses 0.7 of it,
  // so a gate ends near 1.01 instead of 1.08. A door is smaller and is approached further, up to
  // 1.36.
  return (
    seen(scene, mix(0.86, isDoor ? 1.36 : 1.08, goesIn ? time : 0.7 * time), 0, mix(-70, isDoor ? 20 : -40, time)) +
    dark(0, light) +
    edges(0.6)
  );
}

/** A ring in the air, and a hand that is larger than any of us. */
function portal(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A colour counts only if it is said of the portal itself, with at most one word between, as in
  // "red glowing portal". Without one the ring is violet, not the yellow that lightIn would fall
  // back on.
  const light = /\b(?:red|blue|green|white|golden) (?:\w+ )?portal/.test(told) ? lightIn(told) : '#A86AFF';
  const open = done(t, 0.06, 0.36);
  const hasHand = /\bhand\b|\bclaw/.test(told);
  // Everything from the word hand onwards is cut away first, so that words about the hand don't
  // put somebody on the ground. "A huge hand reaches for her" leaves "a huge ", and nobody is
  // drawn.
  const who = whoIn(told.replace(/\bhand\b.*/, ''));
  // The hand starts at 0.4, after the ring has finished opening at 0.36. Letting the two overlap
  // would show a hand in front of a ring that is still small.
  const out = hasHand ? done(t, 0.4, 0.84) : 0;
  // Six arcs lie inside one another, with radii from 330 down to 80. They make one, two or three
  // whole turns, so each is back at its starting angle at time 1 and a loop has no jump. A
  // fraction in that factor would break this.
  const swirl = times(6, i => {
    const r = 330 - i * 50;
    return place(
      line(`M${r} 0A${r} ${r} 0 0 1 ${-r * 0.5} ${r * 0.86}`, i % 2 ? '#FFFFFF' : light, 20 - i * 2, { opacity: 0.6 }),
      { turn: 360 * time * (1 + (i % 3)) + i * 70 },
    );
  });
  // The finger points straight up from its root and is then leaned about it, so long changes the
  // reach without moving the knuckle. The x also shifts the phase of the sway, which keeps the
  // fingers from moving as one.
  const finger = (x: number, long: number, lean: number) =>
    place(
      fill(`M-42 40Q-52 ${-long * 0.5} -34 ${-long}Q0 ${-long - 40} 34 ${-long}Q52 ${-long * 0.5} 42 40Z`, '#4A3A66') +
        fill(`M0 40Q30 ${-long * 0.5} 16 ${-long - 18}Q50 ${-long} 42 40Z`, '#32264C') +
        line(`M-30 ${-long * 0.5}Q0 ${-long * 0.56} 30 ${-long * 0.5}`, '#241A3A', 9) +
        fill(`M-24 ${-long + 12}Q0 ${-long - 78} 24 ${-long + 12}Z`, '#E8DCC0'),
      { x, y: -170, turn: lean * (1 + 0.05 * sway(time, 3, x / 300)) },
    );
  // The palm comes first so that the fingers and the thumb cover their own roots.
  const hand =
    fill('M-150 420Q-170 120 -196 -40Q-180 -200 -60 -210H90Q200 -190 190 -30Q160 130 150 420Z', '#4A3A66') +
    fill('M60 -210H90Q200 -190 190 -30Q160 130 150 420H70Q110 60 60 -210Z', '#32264C') +
    finger(-146, 190, -22) +
    finger(-50, 260, -7) +
    finger(54, 250, 7) +
    finger(146, 180, 22) +
    place(
      fill('M-46 30Q-66 -110 -30 -180Q10 -220 40 -176Q60 -70 50 40Z', '#5A487A') +
        fill('M-18 -176Q2 -250 26 -172Z', '#E8DCC0'),
      { x: -190, y: 60, turn: -62 },
    );
  // The ring's scale is kept at 0.001 or more, because a scale of 0 can't be reversed as a
  // transform. The hand is painted after the ring and isn't clipped by it. That, with its growth
  // from 0.1 to 1.08, is what makes it seem to come out towards us.
  const scene =
    sky(['#0A0A20', '#1A1A40', '#34285A'], -450, 260) +
    times(12, i =>
      fill(`M${-1000 + i * 180} 270L${-920 + i * 180} ${20 - ((i * 67) % 150)}L${-830 + i * 180} 270Z`, '#12122C'),
    ) +
    rect(-1300, 262, 2600, 1100, '#1A1834') +
    shine(0, -60, 860, light, 0.7 * open) +
    disc(0, 320, 520 * open, light, 60, { opacity: 0.3 }) +
    place(
      disc(0, 0, 350, '#0A0618') +
        shine(0, 0, 360, light, 0.85) +
        swirl +
        disc(0, 0, 350, 'none', 350, { stroke: light, strokeWidth: 26 }) +
        disc(0, 0, 350, 'none', 350, { stroke: '#FFFFFF', strokeWidth: 8 }),
      { y: -60, scale: Math.max(0.001, open) * (1 + 0.015 * sway(time, 4)) },
    ) +
    (out > 0 ? place(hand, { x: 10, y: mix(40, 190, out), scale: mix(0.1, 1.08, out), turn: 4 * sway(time, 1) }) : '') +
    many(30, 8, ({ between, next }) => {
      // The sparks are drawn inwards: at part 0 one is furthest out, and at 1 it has reached the
      // centre of the ring at y -60. Halfway it is within 350 across and 250 down, with a radius
      // of 3.5. A spark starts without size or opacity, so its return to the outside isn't seen.
      const part = (next() + time * 2) % 1;
      const a = between(0, 6.283);
      return disc(700 * (1 - part) * Math.cos(a), -60 + 500 * (1 - part) * Math.sin(a), 7 * part, light, undefined, {
        opacity: open * part,
      });
    }) +
    (who ? place(back(who, 0, light), { x: -430, y: 420, scale: 0.62 }) : '');
  // A loop keeps its zoom at 1, as a slow approach would jump back at the join. The small tremble
  // is multiplied by out, so it comes only with the hand.
  return seen(scene, stage.isLoop ? 1 : mix(0.94, 1.08, time) + 0.006 * sway(time, 9) * out, 0, 0) + edges(0.62);
}

/**
 * Drawn around its own middle, like the note below, so that it can be turned and scaled in place.
 * The locker and the suitcase both use the two.
 */
const heart = (tone: string) => fill('M0 30Q-46 -6 -30 -30Q-12 -44 0 -20Q12 -44 30 -30Q46 -6 0 30Z', tone);
const note =
  fill('M-40 -26H40V26H-40Z', '#F8F0DC') + line('M-40 -26L0 6L40 -26', '#B8A888', 5) + disc(0, 4, 9, '#C8303A');

/** A row of lockers, and one that had been filled for somebody. */
function locker(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const open = done(t, 0.14, 0.3);
  const isHearts = /\bhearts?\b|\bvalentine/.test(told);
  // The hinge edge is at x = 0, which lets the open door be swung by scaling alone. The closed
  // doors use the same drawing.
  const door = (tone: string) =>
    rect(0, -640, 190, 660, tone, 4) +
    times(4, i => rect(44, -590 + i * 24, 102, 9, '#1E2E40', 4)) +
    rect(150, -330, 15, 66, '#E8E8F0', 5) +
    rect(60, -470, 70, 34, '#F0E8D0', 3);
  // Each piece has its own start between 0.2 and 0.6 and falls for 0.34, so even the latest has
  // landed by 0.94. Before its start it draws nothing. Hearts are the rule, and notes fall only
  // when letters or notes are told and hearts aren't.
  const falling = many(90, 6, ({ between, next, pick }, i) => {
    const from = 0.2 + next() * 0.4;
    const part = Math.min(1, Math.max(0, (t - from) / 0.34));
    if (part <= 0) return '';
    const [dx, ground] = [between(-330, 300), between(262, 420)];
    // Squaring part makes the fall speed up: halfway through its time a piece has covered a
    // quarter of the height. The sine subtracted below lifts it by up to 60 on the way but is 0 at
    // both ends, so it still lands on ground.
    const y = mix(between(-300, 60), ground, part * part);
    return place(
      isHearts || !/\bletters?|\bnotes?/.test(told) ? heart(pick(['#E8304A', '#FF6A8A', '#C81E3A', '#FFA0B4'])) : note,
      {
        x: dx * part,
        y: y - 60 * Math.sin(part * Math.PI),
        turn: i * 47 + 260 * part,
        scale: between(0.8, 1.4),
      },
    );
  });
  // Number 4 of the nine doors is left out, because its place, -855 + 4 * 190 = -95, is where the
  // open locker is painted. The pile inside shrinks from 0.3 to 0.7 while the loose pieces fall,
  // and is then no longer drawn. The swinging door goes from 1 to -0.42: it is edge-on when open
  // is about 0.7, then shows to the left of its hinge.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#E8D8B4') +
    rect(-1300, 250, 2600, 1100, '#B88A5E') +
    times(13, i => line(`M${-1300 + i * 200} 250L${-1900 + i * 300} 900`, '#A07448', 6)) +
    times(9, i => (i === 4 ? '' : place(door(i % 2 ? '#4A8A9A' : '#3E7A8E'), { x: -855 + i * 190 - 0, y: 232 }))) +
    rect(-95, -408, 190, 660, '#1E2A38') +
    rect(-95, -250, 190, 9, '#4A5A6A') +
    (t < 0.7
      ? many(26, 9, ({ between }) =>
          place(isHearts || !/\bletters?|\bnotes?/.test(told) ? heart('#E8304A') : note, {
            x: between(-44, 44),
            y: between(-220, 210),
            turn: between(0, 360),
            scale: (1 - done(t, 0.3, 0.7)) * 1.2,
          }),
        )
      : '') +
    `<g transform="translate(-95 232) scale(${mix(1, -0.42, open)} 1)">${door('#4A8A9A')}</g>` +
    rect(-1300, -428, 2600, 22, '#2E5E70') +
    falling;
  return seen(scene, mix(1, 1.14, time), 0, mix(-20, 50, time)) + edges(0.45);
}

/** What is in it: by the words, or a light. */
const CONTENTS: readonly (readonly [RegExp, string])[] = [
  [
    /\bshoe|\bboot\b/,
    place(
      fill('M-70 0V-56Q-66 -70 -36 -64L-20 -36Q30 -34 60 -20Q76 -10 72 0Z', '#C8343A') +
        rect(-72, -4, 146, 12, '#F8F0E0', 5) +
        line('M-22 -38L6 -52M-4 -34L22 -46', '#F8F0E0', 6),
      { scale: 1.5 },
    ),
  ],
  [
    /\bmoney|\bcash|\bdollars?/,
    times(3, row =>
      times(
        4,
        i =>
          rect(-150 + i * 76, -40 - row * 26, 70, 36, row % 2 ? '#7AB87A' : '#5E9E68', 4) +
          rect(-122 + i * 76, -40 - row * 26, 14, 36, '#F0E8D0'),
      ),
    ),
  ],
  [
    /\bgold\b|\bcoins?|\btreasure|\bjewel/,
    times(26, i => disc(-150 + ((i * 53) % 300), -10 - ((i * 37) % 60), 22, i % 3 ? '#F2C24A' : '#D89A2E', 13)),
  ],
  [
    /\bgun\b|\bpistol/,
    fill('M-100 -60H80V-26H-20L-34 30H-78L-64 -26H-100Z', '#2E3240') + line('M-20 -24q20 20 -22 22', '#2E3240', 8),
  ],
  [
    /\bletters?\b|\bphotos?|\bphotographs?/,
    times(4, i => place(note, { x: -90 + i * 60, y: -20 - (i % 2) * 16, turn: i * 17 - 24, scale: 1.5 })),
  ],
  [/\bheart\b/, place(heart('#E8304A'), { y: -30, scale: 2.6 })],
  [
    /\b(?:kitten|cat)\b/,
    disc(0, -44, 52, '#E08A3A', 46) +
      fill('M-48 -66L-40 -112L-10 -84ZM48 -66L40 -112L10 -84Z', '#E08A3A') +
      disc(-18, -48, 7, '#1E1A2A', 10) +
      disc(18, -48, 7, '#1E1A2A', 10) +
      line('M-8 -32Q0 -24 8 -32', '#1E1A2A', 5),
  ],
];

/**
 * Opens a case or a box on a table, seen from above, and shows the first thing from CONTENTS that
 * the words name, or a light if they name none.
 */
function suitcase(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const open = done(t, 0.22, 0.56);
  // Removes what is said not to be there before looking for the contents: "instead of money, a
  // kitten" becomes ", a kitten", and the money isn't drawn. One article may stand between the
  // denial and its word.
  const inside = told.replace(/\b(?:not|no|isn't|instead of)\b(?: (?:the|any|a))? \w+/g, '');
  // The order of CONTENTS decides between several things, so "a gun and money" shows money.
  const content = CONTENTS.find(([word]) => word.test(inside))?.[1] ?? '';
  const isBox = /\bbox\b|\bchest\b|\bcrate\b/.test(told) && !/\bsuitcase|\bbriefcase/.test(told);
  const [leather, deep] = isBox ? ['#8A5A36', '#5E3A22'] : ['#A8643A', '#74401F'];
  // Without a known content the glow is switched on, so the case never opens on nothing.
  const glow = /\bglow|\blight|\bmagic/.test(told) || !content;
  const light = lightIn(told);
  // The rattling weakens as the lid rises and has stopped once it is fully open. A loop has none.
  const shaking = !stage.isLoop && /\bshak\w*|\btrembl\w*|\brattl\w*/.test(told) ? (1 - open) * 5 * sway(time, 26) : 0;
  const lid = (part: number) => {
    const far = mix(-34, -500, part);
    // The hinge is at y -232. The lid's free edge starts at the front of the case, -34, and
    // travels to -500, passing the hinge line when part is about 0.42. From there on the lid
    // stands and shows its lining; before that it shows its outside with the straps.
    const [half, isUp] = [mix(346, 318, part), far < -232];
    return (
      fill(`M-292 -232H292L${half} ${far}H${-half}Z`, isUp ? deep : leather) +
      (isUp
        ? fill(`M-270 -240H270L${half - 26} ${far + 22}H${26 - half}Z`, '#C8A078')
        : [-190, 190].map(x => fill(`M${x * 0.86 - 24} -232h48L${x + 30} ${far}h-60Z`, deep)).join(''))
    );
  };
  const hands = /\b(?:man|woman|he|she|girl|boy|detective|someone|somebody|hands?)\b/.test(told);
  // Drawn once and flipped for the right side. As the lid opens the hands move apart, from 240 to
  // 330 on each side, and a little down, out of the way of the contents.
  const hand = (side: number) =>
    place(
      fill('M-40 300Q-60 90 -34 20Q-20 -40 30 -44Q64 -40 60 -10L40 40Q50 110 60 300Z', '#E0A880') +
        line('M8 -38L0 6M30 -40L24 8M48 -30L42 10', '#B87E5A', 6) +
        fill('M-60 150H80V420H-80Z', /\bwoman|\bshe\b|\bgirl/.test(told) ? '#7A3A5A' : '#2E3A54'),
      { x: side * mix(240, 330, open), y: mix(200, 260, open), flip: side > 0, scale: 0.9 },
    );
  // The contents and the glow are painted before the lid, so a closed lid hides them, and the
  // front wall comes after both. The glow is also multiplied by open and is nothing while the case
  // is shut. The hands are last, over everything.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#251B32') +
    shine(0, -420, 860, '#FFCE8A', 0.42) +
    rect(-1300, 20, 2600, 1300, '#6A4230') +
    times(6, i => rect(-1300, 70 + i * 70, 2600, 6, '#54321F')) +
    disc(0, 250, 460, '#000000', 50, { opacity: 0.4 }) +
    place(
      // Seen from above: the lid turns on its far edge, and shows its lining once it stands.
      fill('M-336 -34H336L292 -232H-292Z', '#5A3A34') +
        fill('M-316 -44H316L280 -222H-280Z', '#B88E6A') +
        fill('M-280 -222H280L270 -170H-270Z', '#000000', { opacity: 0.25 }) +
        place(content, { y: -96 }) +
        (glow
          ? shine(0, -110, 560, light, 0.9 * open) +
            fill('M-280 -140L-560 -900H560L280 -140Z', light, { opacity: 0.22 * open })
          : '') +
        lid(open) +
        fill('M-346 -40H346L326 170H-326Z', leather) +
        fill('M-346 -40H346L342 -8H-342Z', deep) +
        [-190, 190].map(x => rect(x - 30, -40, 60, 210, deep, 6) + rect(x - 20, -30, 40, 46, '#E0B860', 6)).join('') +
        line('M-70 44Q0 112 70 44', deep, 21),
      { x: shaking, y: 120, turn: shaking * 0.3 },
    ) +
    (hands ? hand(-1) + hand(1) : '');
  return seen(scene, mix(0.96, 1.34, done(time, 0.3, 1)), 0, mix(0, -10, time)) + edges(0.66);
}

const GATE = /\b(?:gates?|doors?|doorway)\b/;

/**
 * Ties each drawing to the patterns and words that describe it. The words in shows are one string
 * parted by spaces. With satisfies the entries are checked as Tableau while the object keeps its
 * own exact keys.
 */
export const openings = {
  gate: {
    tells: [
      GATE,
      /\bopen(?:s|ing|ed)?\b/,
      /\b(?:giant|huge|big|enormous|massive|ancient|castle|temple|desert|light|glow\w*|magic\w*|middle)\b/,
    ],
    unless:
      /\b(?:lift|elevator|train|car|fridge|oven|locker|cage|garage|saloon|shop|soldier comes|kitchen|house|room|school|bus|hallway|corridor|church|barn|dragon|monster|cat|dog|two|army|they|couple|airlock|spaceship)\b/,
    shows:
      'gate door doorway open light come shine pour out bright red golden blue giant huge desert middle stand front knight armour armor warrior astronaut woman man girl boy witch mage wizard hero king queen step back walk go through enter toward itself magic castle temple ancient stone sand mars planet epic glow find spacesuit suit cloak cape traveller explorer slow wait',
    draw: gate,
  },
  portal: {
    tells: [/\bportal\b/],
    unless: /\b(?:dragon|monster comes|army|cat|dog|car|they|couple|demon|alien|jumps?|falls?|sucked|horse)\b/,
    shows:
      'portal open appear swirl glow light hand claw huge giant come out reach finger magic sky forest field man woman girl boy witch mage wizard knight stand look front purple energy sudden spin',
    draw: portal,
  },
  locker: {
    tells: [/\blockers?\b/, /\b(?:hearts?|letters?|notes?|valentines?|fall\w*|pour\w*|spill\w*)\b/],
    unless: /\b(?:body|blood|monster|boy|girl|she|he|her|his)\b/,
    shows:
      'locker open fall pour spill out come paper heart letter note valentine love hundred thousand full school hallway corridor',
    draw: locker,
  },
  suitcase: {
    tells: [/\b(?:suitcase|briefcase|box|chest|treasure chest)\b/, /\bopen(?:s|ing|ed)?\b|\binside\b/],
    unless:
      /\b(?:car|music box|mail ?box|letter ?box|phone box|ice ?box|boxing|gift|birthday|snake|ghost|dragon|skeleton|body|they|couple|cave|island|pirates?|monster|jumps?|platform|bench|train|closes?|inside the|inside an?)\b/,
    shows:
      'suitcase briefcase box chest treasure open inside lie see come pour man woman girl boy detective someone somebody hand money cash shoe child boot gold coin gun pistol letter photo photograph heart kitten cat light glow shine magic lid slow table shake old wooden leather be small only one',
    draw: suitcase,
  },
} satisfies Record<string, Tableau>;
