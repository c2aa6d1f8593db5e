/*
 * Draws four road vehicles whose drivers sit in them. The road is at y 0, and both kinds of wheel
 * are lifted by their own radius, so wheels of any size touch it. What is behind the driver and
 * what covers them are given apart, and the crew come between the two. For the seated, begun takes
 * the height from rim; floor is only a limit for animals. Wheels turn with now and pace, and stand
 * when pace is 0.
 */
import { light, shade } from '../../../../art/lib/colour';
import { disc, fill, line, place, rect, times } from '../kit';
import { smoke } from '../ways';
import type { Hull, Look } from './hull';

/** What works, and what races: one sees who drives it. */

const RUBBER = '#24222C';

/** With lugs: it goes through mud. */
function lugged(x: number, r: number, { now, tone, pace = 1 }: Look) {
  // The wheel is drawn around 0, 0, then turned, and set down at x. Its 18 lugs are 20 degrees
  // apart and close the circle. At pace 1 it turns 620 degrees a second: after 2 seconds that is
  // 1240, which leaves 160.
  return place(
    times(18, i => place(rect(-r * 0.06, -r * 1.05, r * 0.12, r * 0.2, tone(RUBBER), 4), { turn: i * 20 })) +
      disc(0, 0, r, tone(RUBBER)) +
      disc(0, 0, r * 0.56, tone('#F2C23A')) +
      disc(0, 0, r * 0.4, tone('#D69E22')) +
      times(6, i => place(disc(0, -r * 0.27, r * 0.05, tone(RUBBER)), { turn: i * 60 })) +
      disc(0, 0, r * 0.12, tone('#F6D878')),
    { x, y: -r, turn: (now * pace * 620) % 360 },
  );
}

function smooth(x: number, r: number, { now, tone, pace = 1 }: Look, rim = '#C8CCD6') {
  // Each of the five bars runs right through the hub, so 36 degrees between them make ten even
  // spokes. At pace 1 it makes two and a half turns a second.
  return place(
    disc(0, 0, r, tone(RUBBER)) +
      disc(0, 0, r * 0.56, tone(rim)) +
      times(5, i => place(rect(-r * 0.06, -r * 0.5, r * 0.12, r, tone(shade(rim, 0.35))), { turn: i * 36 })) +
      disc(0, 0, r * 0.15, tone(RUBBER)),
    { x, y: -r, turn: (now * pace * 900) % 360 },
  );
}

/** High up, behind a long bonnet and under a roof of its own. */
const tractor = (look: Look): Hull => {
  const { half, tone, now } = look;
  const colour = look.colour ?? '#C8382E';
  // All three come from one colour, so another paint keeps its shadow and its gleam.
  const [own, dark, edge] = [tone(colour), tone(shade(colour, 0.3)), tone(light(colour, 0.25))];
  // The roof, the rear wheel and its mudguard all hang on seat, and the bonnet's front and the
  // lamp on nose. The guard's arcs are centred on seat - 22, as the wheel is, and their inner
  // radius of 198 just clears its 196; whoever changes one must change the other. The seats begin
  // at the same -0.42 of half that places seat.
  const [seat, nose] = [-half * 0.42, half * 0.98];
  return {
    behind:
      line(`M${seat - 130} -400V-838M${seat + 214} -400L${seat + 190} -838`, dark, 20) +
      rect(seat - 120, -520, 60, 190, tone('#3A3440'), 22) +
      smoke(half * 0.5, -600, now * 0.7, { colour: '#8A8690', size: 34, drift: -120, rise: 260 }) +
      rect(half * 0.47, -600, 24, 230, tone('#4A4858'), 8),
    before:
      rect(seat - 190, -872, 430, 42, own, 18) +
      fill(
        `M${half * 0.02} -170V-350Q${half * 0.02} -392 ${half * 0.12} -394H${half * 0.84}Q${nose} -388 ${nose} -300V-170Z`,
        own,
      ) +
      line(`M${half * 0.14} -366H${half * 0.84}`, edge, 10) +
      times(4, i => line(`M${half * (0.4 + i * 0.11)} -320V-214`, dark, 10)) +
      disc(nose - 8, -318, 25, tone('#FFF0B8'), 30) +
      rect(-half * 0.5, -214, half * 1.3, 54, tone('#3A3844'), 12) +
      // Their hands are on it.
      line(`M${half * 0.1} -392L${half * 0.03} -470`, tone('#3A3844'), 14) +
      line(`M${half * 0.03 - 44} -508L${half * 0.03 + 40} -436`, tone(RUBBER), 16) +
      fill(
        `M${seat - 250} -262A228 228 0 0 1 ${seat + 206} -262L${seat + 176} -262A198 198 0 0 0 ${seat - 220} -262Z`,
        dark,
      ) +
      lugged(seat - 22, 196, look) +
      lugged(half * 0.72, 108, look),
    rim: -402,
    floor: -330,
    isSeated: true,
    ground: 'road',
    room: [-0.42, -0.2],
  };
};

/** A cab for two, and what is behind it. */
const lorry = (look: Look, colour: string, load: (from: number, till: number) => string): Hull => {
  // The cab's outline and its window are one path filled by evenodd, so the window is a real hole:
  // through it one sees the driver, and behind them the pane. The load is drawn first and ends 10
  // before the cab. With a half of 600 the cab starts at 120 and the load runs from -612 to 110.
  const { half, tone } = look;
  const [own, dark] = [tone(colour), tone(shade(colour, 0.3))];
  const cab = half * 0.2;
  const nose = half * 1.02;
  return {
    behind: fill(`M${cab + 20} -300V-640H${nose - 90}L${nose - 30} -300Z`, tone('#A8D0DC')),
    before:
      load(-half * 1.02, cab - 10) +
      fill(
        `M${cab} -90V-640Q${cab} -680 ${cab + 40} -680H${nose - 110}Q${nose - 70} -680 ${nose - 56} -640L${nose} -330V-90Z` +
          `M${cab + 34} -330H${nose - 44}L${nose - 92} -630H${cab + 34}Z`,
        own,
        { fillRule: 'evenodd' },
      ) +
      line(`M${cab + 34} -300H${nose - 50}M${cab + 150} -300V-110`, dark, 7) +
      rect(cab + 56, -270, 56, 12, tone('#E8ECF2'), 5) +
      disc(nose - 26, -178, 26, tone('#FFF0B8'), 30) +
      rect(-half * 1.03, -116, half * 2.08, 30, tone('#2A2834'), 10) +
      [-0.74, -0.4, 0.62]
        .map(at => disc(half * at, -104, 124, dark) + smooth(half * at, 104, look, '#D8DCE4'))
        .join(''),
    rim: -326,
    floor: -220,
    isSeated: true,
    ground: 'road',
    room: [0.42, 0.62],
  };
};

const truck = (look: Look) => {
  // The stripes stand in the middle of five equal parts. From -612 to 110 each part is 144.4 wide,
  // and the first stripe is at about -540.
  const { tone } = look;
  const colour = look.colour ?? '#C8382E';
  return lorry(
    look,
    colour,
    (from, till) =>
      rect(from, -330, till - from, 220, tone(shade(colour, 0.12)), 10) +
      times(5, i => line(`M${from + ((i + 0.5) * (till - from)) / 5} -312V-130`, tone(shade(colour, 0.34)), 9)) +
      rect(from - 8, -344, till - from + 16, 24, tone(light(colour, 0.2)), 8),
  );
};

const fireengine = (look: Look) => {
  // The red is fixed here, whatever colour the look brings. The ladder runs 120 past the load,
  // over the cab's roof.
  const { tone, now } = look;
  // It changes about every 0.26 seconds, as the sine has its sign for half a period.
  const blink = Math.sin(now * 12) > 0;
  return lorry(
    look,
    '#D8322A',
    (from, till) =>
      rect(from, -560, till - from, 450, tone('#D8322A'), 12) +
      rect(from + 30, -470, till - from - 60, 210, tone('#B8BEC8'), 8) +
      times(5, i => line(`M${from + 30 + ((i + 1) * (till - from - 60)) / 6} -470V-260`, tone('#8A909C'), 8)) +
      rect(from, -220, till - from, 26, tone('#F6F2E8')) +
      line(`M${from - 20} -600H${till + 120}M${from - 20} -648H${till + 120}`, tone('#D8DCE4'), 14) +
      times(10, i => line(`M${from + ((i + 0.5) * (till + 100 - from)) / 10} -600V-648`, tone('#D8DCE4'), 10)) +
      [0, 1]
        .map(i => {
          // True for just one of the two lamps at any time: the first while blink is true, the
          // second while it is false.
          const lit = blink === (i === 0);
          const x = till + 170 + i * 90;
          // The lit colours don't go through tone, so they stay as bright at night. An unlit lamp
          // has a glow of radius 0.
          return (
            disc(x, -704, lit ? 90 : 0, '#5AB8FF', 90, { opacity: 0.35 }) +
            rect(x - 32, -722, 64, 46, lit ? '#8AD4FF' : tone('#2A5AB0'), 14)
          );
        })
        .join(''),
  );
};

/** Low, and with wheels outside: one sits in the middle of it. */
const racer = (look: Look): Hull => {
  const { half, tone } = look;
  const colour = look.colour ?? '#E03A2E';
  const [own, dark] = [tone(colour), tone(shade(colour, 0.3))];
  // The front wheels are a little smaller, at 0.94 of this. Both are drawn last, over the body,
  // and so they seem to stand outside it.
  const r = 112;
  return {
    behind:
      fill(
        `M${-half * 0.9} -420H${-half * 0.58}V-392H${-half * 0.9}ZM${-half * 0.8} -400H${-half * 0.7}V-200H${-half * 0.8}Z`,
        dark,
      ) + fill(`M${-half * 0.42} -180Q${-half * 0.44} -370 ${-half * 0.26} -374H${-half * 0.2}V-180Z`, dark),
    before:
      fill(
        `M${-half * 0.9} -200Q${-half * 0.6} -270 ${-half * 0.34} -256H${half * 0.14}Q${half * 0.7} -236 ${half * 1.08} -110V-70H${-half * 0.9}Z`,
        own,
      ) +
      fill(`M${half * 0.08} -256L${half * 0.2} -300L${half * 0.26} -246Z`, tone('#BFE0EA'), { opacity: 0.8 }) +
      disc(half * 0.02, -160, 52, tone('#FBFBFD')) +
      fill(
        `M${half * 0.02 - 12} -184H${half * 0.02 + 8}V-134H${half * 0.02 - 6}V-168H${half * 0.02 - 12}Z`,
        tone('#2A2834'),
      ) +
      rect(half * 0.84, -84, half * 0.34, 24, dark, 8) +
      smooth(-half * 0.64, r, look, '#F2C23A') +
      smooth(half * 0.66, r * 0.94, look, '#F2C23A'),
    rim: -250,
    floor: -130,
    isSeated: true,
    ground: 'road',
    room: [-0.14, 0],
  };
};

/**
 * These keys, too, must be names of crafts, since they are spread into the common table.
 */
export const engines = { tractor, truck, fireengine, racer };
