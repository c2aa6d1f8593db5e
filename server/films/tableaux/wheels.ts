/*
 * Draws a space station with a turning ring above a planet as one SVG string, and adds a freighter
 * that docks on its left side when the told text speaks of docking. The text is read first: it
 * picks the planet, decides whether there is a ship, and sets the direction of the story time that
 * moves station and ship. The pieces are strings joined with plus, and what is joined later lies
 * on top, so the order of a sum is the depth of the picture. Camera, sky and the ship's blinking
 * light keep the real time even when the story runs backwards.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';
import { globeOf } from './leavings';
import { planet, stars } from './space';

/** A station that turns for its weight, and who comes to it. */

const [HULL, LIGHT, DEEP, DARK, LAMP] = ['#8A96A8', '#C8D2DE', '#56627A', '#2A3244', '#FFE08A'];
/**
 * WIDE and HIGH are half axes, so the rim spans 236 by 660 units. The arcs and ringAt both read
 * them, which keeps the modules on the rim when they change.
 */
const [WIDE, HIGH, PARTS] = [118, 330, 16];

/** Its ring is seen from the side: half of it is before the axle, half behind. */
const ringAt = (a: number) => ({ x: WIDE * Math.sin(a), y: HIGH * Math.cos(a), isNear: Math.sin(a) > 0 });

function station(time: number, isLoop: boolean) {
  // It is the same after each sixteenth of a turn.
  const turn = time * ((Math.PI * 2) / PARTS) * (isLoop ? 3 : 3.4);
  // One half of the rim with its modules. It is called once for each half, because the axle and
  // the panels have to be drawn between the two.
  const part = (isNear: boolean) => {
    // Sorted by distance from the middle line, so the modules at the widest point of the ellipse
    // are drawn last and overlap their neighbours.
    const all = Array.from({ length: PARTS }, (_, i) => i * ((Math.PI * 2) / PARTS) + turn)
      .map(a => ({ ...ringAt(a), a }))
      .filter(one => one.isNear === isNear)
      .sort((a, b) => Math.abs(a.x) - Math.abs(b.x));
    // Both arcs run from the top to the bottom; the sweep flag alone decides the side. With 1 the
    // arc bulges to the right, where ringAt has a positive x and calls a point near.
    const arc = isNear ? `M0 ${-HIGH}A${WIDE} ${HIGH} 0 0 1 0 ${HIGH}` : `M0 ${-HIGH}A${WIDE} ${HIGH} 0 0 0 0 ${HIGH}`;
    const [tone, edge] = isNear ? [HULL, LIGHT] : [DEEP, HULL];
    return (
      line(arc, DARK, 92) +
      line(arc, tone, 80) +
      place(line(arc, edge, 14), { x: isNear ? -24 : 20 }) +
      all
        .map(({ x, y, a }) => {
          const flat = Math.max(0.16, Math.abs(Math.cos(a)) * 0 + 1 - 0.55 * Math.abs(Math.cos(a)));
          return (
            line(`M${x - 38} ${y}H${x + 38}`, DARK, 7) +
            rect(x - 9 + (isNear ? 12 : -12), y + 24 * Math.cos(a) + 14, 20, 30 * flat, isNear ? LAMP : '#C8A860', 5) +
            rect(
              x - 9 + (isNear ? 12 : -12),
              y + 24 * Math.cos(a) + 14 + 36 * flat,
              20,
              14 * flat,
              isNear ? LAMP : '#C8A860',
              5,
            )
          );
        })
        .join('')
    );
  };
  // Four spokes a quarter turn apart, 0.2 radians off the modules' own start. A spoke is an empty
  // string in the pass for the other half, so none is drawn twice.
  const spokes = (isNear: boolean) =>
    times(4, i => {
      const { x, y, isNear: own } = ringAt(turn + (i * Math.PI) / 2 + 0.2);
      return own === isNear
        ? line(`M0 0L${x} ${y}`, DARK, 36) +
            line(`M0 0L${x} ${y}`, isNear ? HULL : DEEP, 26) +
            line(`M0 0L${x} ${y}`, isNear ? LIGHT : HULL, 6)
        : '';
    });
  // The panel is drawn upwards from its foot. For `up` of 1 it is turned by 180 degrees, and at
  // scale 0.6 the pair reaches from -210 to 210.
  const panel = (x: number, up: number) =>
    place(
      line('M0 0V-150', LIGHT, 9) +
        rect(-52, -300, 104, 160, '#244A8E', 4) +
        times(3, i => line(`M${-26 + i * 26} -300V-140`, '#7AA8E8', 3)) +
        times(4, i => line(`M-52 ${-268 + i * 32}H52`, '#7AA8E8', 3)),
      { x, y: up * 30, scale: 0.6, turn: up < 0 ? 0 : 180 },
    );
  // From back to front: the far half, its spokes, panels and axle, then the near spokes and the
  // near half. Moving the axle to either end would put the whole ring on one side of it.
  return (
    part(false) +
    spokes(false) +
    panel(270, -1) +
    panel(270, 1) +
    rect(-330, -30, 700, 60, DEEP, 20) +
    rect(-330, -30, 700, 22, LIGHT, 14) +
    rect(-90, -66, 180, 132, HULL, 34) +
    rect(-90, -66, 180, 44, LIGHT, 24) +
    times(5, i => disc(-60 + i * 30, 18, 9, LAMP)) +
    // The port, with a lamp on each side.
    rect(-384, -54, 74, 108, HULL, 16) +
    rect(-394, -40, 24, 80, DARK, 8) +
    rect(340, -44, 60, 88, HULL, 20) +
    line('M400 0H470M440 -24V24', LIGHT, 7) +
    spokes(true) +
    part(true)
  );
}

/** A freighter with containers on its back; its nose is at 0, 0, and it looks to the right. */
const freighter = (time: number, brakes: number) =>
  rect(-34, -34, 40, 68, DARK, 8) +
  fill('M-30 -40Q-90 -62 -130 -62V62Q-90 62 -30 40Z', LIGHT) +
  fill('M-30 10Q-90 20 -130 20V62Q-90 62 -30 40Z', HULL) +
  fill('M-64 -42L-112 -52V-20H-64Z', '#8AD8F0') +
  rect(-480, -22, 360, 44, DEEP, 10) +
  times(
    4,
    i =>
      rect(-210 - i * 82, -84, 74, 64, ['#D8703A', '#4A8A9A', '#E0B04A', '#B8484A'][i]!, 6) +
      rect(-210 - i * 82, 20, 74, 64, ['#4A8A9A', '#B8484A', '#D8703A', '#E0B04A'][i]!, 6) +
      line(`M${-190 - i * 82} -80v56M${-170 - i * 82} -80v56M${-190 - i * 82} 24v56M${-170 - i * 82} 24v56`, DARK, 4, {
        opacity: 0.3,
      }),
  ) +
  fill('M-470 -50H-540L-570 -30V30L-540 50H-470Z', HULL) +
  disc(-90, 36, 7, sway(time, 4) > 0 ? '#FF5A4A' : '#5A2A2A') +
  (brakes > 0.05
    ? [-1, 1]
        .map(
          side =>
            fill(`M-96 ${side * 62}L${-40} ${side * (96 + 30 * brakes)}L-60 ${side * 62}Z`, '#E8F4FF', {
              opacity: 0.75 * brakes,
            }) + shine(-70, side * 84, 90, '#BFE4FF', 0.6 * brakes),
        )
        .join('')
    : '');

function turns(time: number, stage: Stage) {
  // The ring of a station is none of a planet's.
  const told = stage.told.replace(/\b(?:ring|wheel)(?:-shaped)?(?= (?:space )?station)/g, '');
  const docks = DOCKS.test(told);
  const leaves = /\b(?:undock\w*|leaves?|leaving|departs?)\b/.test(told);
  // Leaving is docking played backwards. The clamps that close from 0.74 to 0.84 then open between
  // 0.16 and 0.26 of the real time, and the ship comes free at 0.28.
  const t = leaves ? 1 - time : time;
  // At the end of the approach the nose is at -388, inside the dark collar of the port, which
  // spans -394 to -370. Moving the port means changing that number too.
  const came = docks ? done(t, 0, 0.72) : 0;
  const touched = docks && t > 0.72;
  const held = touched ? done(t, 0.74, 0.84) : 0;
  const at = docks ? 175 : 30;
  // Bursts of the brakes: the positive halves of a sine, weaker until 0.2 and gone at contact. At
  // 0.25 the sine of 8.5 gives about 0.8; at 0.3 it is negative, so there is no burst.
  const puffs = docks && t < 0.72 ? Math.max(0, Math.sin(t * 34)) * (t > 0.2 ? 1 : 0.3) : 0;
  const scene =
    rect(-2600, -2600, 5200, 2600, '#04051A') +
    rect(-2600, 0, 5200, 2600, '#1A1440') +
    sky(['#04051A', '#0C0E2C', '#1A1440']) +
    shine(-520, -240, 700, '#4A3A8A', 0.4) +
    stars(stage.isLoop ? 0 : 30 * time, 3, 190, 1.5) +
    // So near that it fills the foot of the picture.
    (/\bsaturn|\brings?\b/.test(told)
      ? place(planet(told, stage.isLoop ? 0.5 + 0.5 * sway(time) : time), { x: 130, y: 330, scale: 0.72 })
      : place(globeOf(told, stage.isLoop ? 0.5 + 0.5 * sway(time) : time), { x: 60, y: 640, scale: 5.4 })) +
    place(
      station(t, stage.isLoop) +
        (docks
          ? place(freighter(time, puffs), {
              x: mix(-1120, -388, came) + (touched && t < 0.78 ? 5 * Math.sin(t * 260) : 0),
              y: mix(-26, 0, came),
            }) +
            [-1, 1]
              .map(
                side =>
                  disc(-346, side * 62, 11, touched ? '#7CFF9A' : '#FF5A4A') +
                  shine(
                    -346,
                    side * 62,
                    110,
                    touched ? '#7CFF9A' : '#FF5A4A',
                    touched ? 0.9 : 0.5 + 0.4 * sway(time, 5),
                  ) +
                  // Arms that close around it.
                  line(`M-360 ${side * 50}L${mix(-380, -440, held)} ${side * mix(92, 46, held)}`, '#E8B83A', 14),
              )
              .join('')
          : ''),
      { x: at, y: -80, turn: -9 + (stage.isLoop ? 0 : 1.2 * sway(time, 0.5)), scale: docks ? 0.8 : 0.86 },
    ) +
    many(12, 9, ({ between }) =>
      disc(between(-800, 800), between(-440, -100), between(1.5, 3), '#FFFFFF', undefined, { opacity: 0.9 }),
    );
  return (
    seen(
      scene,
      fits(stage, docks ? 760 : 520) * (stage.isLoop ? 1 : mix(0.98, docks ? 1.16 : 1.08, done(time, 0, 1))),
      docks ? mix(0, -90, time) : 0,
      0,
    ) + edges(0.45)
  );
}

/**
 * `undock` needs its own entry, since the word boundary keeps `dock` from matching inside it. The
 * constant may stand below turns because it is read when turns runs, not while the module loads. A
 * word added here changes what is drawn, but not what `tells` matches.
 */
const DOCKS = /\b(?:dock(?:s|ed|ing)?|undock\w*|arriv\w*|couples?|connect\w*|attach\w*)\b/;

export const wheels = {
  turningstation: {
    tells: [
      /\b(?:space ?station|station|orbital (?:ring|station)|habitat)\b/,
      /\b(?:space\w*|saturn|jupiter|mars|earth|moon|planet|orbit\w*|stars|rings)\b/,
      /\b(?:turn\w*|rotat\w*|spin\w*|revolv\w*|orbit\w*|dock\w*|undock\w*|arriv\w*|float\w*|drift\w*|ring|wheel|hang\w*|above|over)\b/,
    ],
    unless:
      /\b(?:astronaut|cosmonaut|man|woman|girl|boy|inside|window|corridor|explod\w*|blows? up|crash\w*|falls?|burn\w*|break\w*|alien|robot|train|tomato\w*|plants?|battle|fight\w*|attack\w*|helmet|crew|police|rope|cable|hamster|cat|dog)\b/,
    shows:
      'explosion space station spaceship spacecraft starship ship cargo freighter shuttle container orbital habitat ring wheel rotate turn spin revolve orbit dock undock arrive leave connect attach couple port above over around saturn jupiter mars earth moon neptune planet ring star sun universe drift float hang slowly realistic peaceful seamless repeat cover quiet big huge rocket come approach lock clamp',
    draw: turns,
  },
} satisfies Record<string, Tableau>;
