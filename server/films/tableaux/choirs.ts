/*
 * Draws two scenes as SVG strings: a choir rehearsing in a hall, which a telephone may interrupt,
 * and a phone box glowing in a street at night. The told text decides whether anything rings or
 * falls silent, and time decides when. In the hall, the figures come from the stage's player
 * function, which is asked for a name and a look; these have to match the cast that the exported
 * table builds from the same text. The phone box needs no cast and is made of plain shapes only.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, mix, rect, seen, shine, sway, times } from './kit';

/** A village hall on a Thursday: nineteen people who never say where they are from, and one telephone. */

const INK = { stroke: '#2A1A24', strokeWidth: 5 };

/**
 * Rings is 0 or 1 and works as a switch. The minus before the absolute value lets the receiver hop
 * only upwards, so it never sinks into the body, and the three waves on either side flicker one
 * after another because i shifts their phase.
 */
const phone = (time: number, rings: number) =>
  place(
    fill('M-56 44Q-52 -8 -20 -16H20Q52 -8 56 44Z', '#1E1A28', INK) +
      disc(0, 16, 19, '#F4EEDC') +
      disc(0, 16, 7, '#1E1A28') +
      place(fill('M-66 -22Q-70 -50 -40 -48H40Q70 -50 66 -22H34V-28H-34V-22Z', '#1E1A28', INK), {
        y: rings ? -7 * Math.abs(Math.sin(time * 130)) : 0,
        turn: rings ? 5 * Math.sin(time * 110) : 0,
      }) +
      (rings
        ? times(3, i =>
            line(
              `M${-84 - i * 20} ${-64 - i * 7}Q${-100 - i * 20} -40 ${-84 - i * 20} ${-12 + i * 7}M${84 + i * 20} ${-64 - i * 7}Q${100 + i * 20} -40 ${84 + i * 20} ${-12 + i * 7}`,
              '#D8383A',
              8,
              { opacity: 0.5 + 0.5 * Math.sin(time * 90 - i) },
            ),
          )
        : ''),
    {},
  );

function rehearse(time: number, { told, player }: Stage) {
  // Holds the words of hasPhone as well, so a telephone in the text also brings the silence. A
  // text with "quiet" alone stops the choir without any telephone being drawn.
  const stops = /\b(?:phone|telephone|rings?|ringing|quiet|silent|silence|stops?|lowers?)\b/.test(told);
  const hasPhone = /\b(?:phone|telephone|rings?|ringing)\b/.test(told);
  // Time is cut into twelfths and two of three ring. From 0.52 the sixth and seventh ring, the
  // eighth, from about 0.67 to 0.75, is still, and then it rings again.
  const rings = hasPhone && time > 0.52 && Math.floor(time * 12) % 3 < 2 ? 1 : 0;
  // A little after the first ring at 0.52, so that the singers seem to react to it. The notes, the
  // bobbing, the faces and the baton all change on this one flag.
  const isQuiet = stops && time > 0.56;
  const notes = isQuiet
    ? ''
    : times(9, i => {
        // The notes rise by 230, a ninth of a cycle apart, and are clear at both ends of the
        // climb, which hides the jump back down.
        const own = (time * 3 + i / 9) % 1;
        return place(
          line('M0 0V-44L24 -36V8', '#3A2A4A', 6) + disc(-8, 2, 10, '#3A2A4A', 8) + disc(16, 10, 10, '#3A2A4A', 8),
          { x: -480 + i * 120, y: -130 - 230 * own, scale: 0.8, opacity: Math.sin(own * Math.PI) } as never,
        );
      });
  // There are five singers in the cast but eleven places. The back row passes 2 to 7 and the front
  // row 0 to 4, so the remainder by 5 reuses people. Those above 4 are flipped, which makes the
  // repeats harder to spot.
  const singer = (i: number, x: number, y: number, high: number) =>
    player(`singer${i % 5}`, {
      x,
      y: y - (isQuiet ? 0 : 5 * Math.abs(sway(time, 3, i / 7))),
      high,
      look: isQuiet ? 'hush' : 'sing',
      flip: i > 4,
    });
  // Drawn from the back wall forwards: the back row, the front row, then the notes, the telephone
  // and the conductor. The conductor's look and the height of the baton test the same tenth of
  // time, so the stick is up when the arms are; change them together.
  return (
    seen(
      rect(-1200, -1200, 2400, 2400, '#E8D8B4') +
        rect(-1200, -60, 2400, 300, '#7A9A84') +
        times(
          5,
          i =>
            rect(-760 + i * 360, -380, 170, 250, '#2E3E6E', 6, { stroke: '#F8F0DC', strokeWidth: 14 }) +
            line(`M${-675 + i * 360} -380v250M${-760 + i * 360} -260h170`, '#F8F0DC', 8),
        ) +
        times(15, i => fill(`M${-860 + i * 122} -430h104l-52 70Z`, ['#C8483E', '#E8B84A', '#4A7AA8'][i % 3]!)) +
        shine(0, -330, 560, '#FFF0C8', 0.7) +
        rect(-1200, 220, 2400, 900, '#A8744A') +
        rect(-560, 150, 1120, 90, '#8E5C38', 4, INK) +
        times(6, i => singer(i + 2, -425 + i * 170, 170, 400)) +
        times(5, i => singer(i, -350 + i * 175, 300, 430)) +
        notes +
        (hasPhone
          ? rect(500, 200, 200, 22, '#7E4E30', 4, INK) +
            line('M520 222V420M680 222V420', '#7E4E30', 15) +
            place(phone(time, rings), { x: 600, y: 154, scale: 1.25 })
          : '') +
        player('conductor', {
          x: -88,
          y: 560,
          high: 640,
          look: isQuiet ? 'down' : Math.floor(time * 10) % 2 ? 'up' : 'beat',
        }) +
        (isQuiet
          ? ''
          : place(line('M0 0L60 -56', '#2A1A24', 9) + line('M0 0L60 -56', '#FFFFFF', 5), {
              x: 150,
              y: Math.floor(time * 10) % 2 ? -60 : 60,
              turn: 20 * sway(time, 5),
            })),
      mix(1.02, 1.14, done(time, 0.1, 0.9)),
      hasPhone ? mix(0, 60, done(time, 0.5, 0.7)) : 0,
      0,
    ) + edges(0.4)
  );
}

/** It has stood there for seventeen years, and never rung. */
function calls(time: number, { told }: Stage) {
  // Needs a word for ringing or calling in the text. Then it rings three times, for a little over
  // half of each third.
  const rings = /\b(?:ring\w*|call\w*)\b/.test(told) && (time * 3) % 1 < 0.55;
  const shake = rings ? 3 * Math.sin(time * 170) : 0;
  // Odd houses stand 30 higher, which breaks up the line of roofs. The windows stay at one height.
  const home = (x: number, i: number) =>
    rect(x, 20 - (i % 2) * 30, 190, 330, '#2A3358') +
    fill(
      `M${x - 20} ${24 - (i % 2) * 30}L${x + 95} ${-90 - (i % 2) * 30}L${x + 210} ${24 - (i % 2) * 30}Z`,
      '#1E2444',
    ) +
    [40, 116].map(at => rect(x + at, 90, 36, 44, '#18203E')).join('');
  const glow = 0.75 + 0.05 * sway(time, 2);
  return (
    seen(
      rect(-1200, -1200, 2400, 2400, '#141B3C') +
        rect(-1200, -60, 2400, 900, '#1C2650') +
        times(50, i =>
          disc(-880 + ((i * 317) % 1760), -440 + ((i * 139) % 330), 2 + (i % 3), '#FFFFFF', undefined, {
            opacity: 0.6 + 0.3 * sway(time, 2, i / 7),
          }),
        ) +
        disc(-470, -290, 50, '#F4EED4') +
        times(9, i => home(-980 + i * 225, i)) +
        rect(-1200, 300, 2400, 900, '#20304A') +
        disc(60, 352, 430, '#FFD98A', 62, { opacity: 0.2 }) +
        shine(60, 40, 520, '#FFD98A', glow) +
        place(
          rect(-116, -540, 232, 560, '#C8282E', 8, { stroke: '#3A0A14', strokeWidth: 8 }) +
            fill('M-126 -530Q0 -610 126 -530Z', '#D8383A', { stroke: '#3A0A14', strokeWidth: 8 }) +
            rect(-84, -512, 168, 42, '#FFF6DC', 4) +
            times(9, i => rect(-66 + i * 16, -498, 9, 14, '#3A0A14', 2)) +
            rect(-84, -452, 168, 420, '#FFE9A8', 4) +
            fill('M-30 -330H26V-220H-30Z', '#2A2A3A') +
            line('M26 -316q34 40 10 96', '#2A2A3A', 9) +
            times(9, i => disc(-16 + (i % 3) * 14, -266 + Math.floor(i / 3) * 14, 4, '#F4EEDC')) +
            times(5, i => line(`M-84 ${-382 + i * 70}H84`, '#C8282E', 9)) +
            line('M-30 -452V-32M30 -452V-32', '#C8282E', 9),
          { x: 60 + shake, y: 336 },
        ) +
        (rings
          ? times(3, i =>
              line(
                `M${-86 - i * 34} ${-120 - i * 16}Q${-116 - i * 34} -60 ${-86 - i * 34} ${0 + i * 16}M${206 + i * 34} ${-120 - i * 16}Q${236 + i * 34} -60 ${206 + i * 34} ${0 + i * 16}`,
                '#FFE9A8',
                10,
                { opacity: 0.8 - i * 0.2 },
              ),
            )
          : ''),
      1.03 + 0.03 * sway(time, 1),
      40,
      0,
    ) + edges(0.6)
  );
}

/**
 * The keys are the looks that singer asks for in rehearse. A look renamed here must be renamed
 * there too.
 */
const LOOKS = { sing: { pose: 'hold', feel: 'sing' }, hush: { pose: 'stand', feel: 'surprise' } } as const;
const FOLK = [
  'an old man in a red waistcoat',
  'a woman in a blue dress',
  'a man with a beard in a brown jacket',
  'an old woman with glasses in a purple cardigan',
  'a girl in dungarees',
];

export const choirs = {
  phonebox: {
    tells: [/\b(?:phone|telephone) ?(?:box|booth)\b/],
    unless:
      /\b(?:man|woman|girl|boy|he|she|someone|somebody|people|superman|doctor|snow\w*|rain\w*|day|explod\w*|detective|picks?)\b/,
    shows:
      'phone telephone box booth village english street town night light lit glow ring call shine house star red green stand old empty dark square only start moon',
    draw: calls,
  },
  choir: {
    tells: [/\b(?:choir|chorus)\b/],
    unless:
      /\b(?:church|cathedral|angels?|boys|monks|concert|stadium|fight\w*|run\w*|hide|nuns|gospel|street|christmas|dies|dead)\b/,
    shows:
      'gangster criminal witness mafia spy everybody secret choir chorus sing song village hall room conductor conduct baton lower raise lift phone telephone ring quiet silent silence everybody everyone lady woman man old cardigan waistcoat turn page note sheet music stand stop freeze look people rehearse rehearsal practice practise little small maris rooster evening green red go',
    // A man conducts only if "man" or "he" stands right before the verb: "the man lowers his
    // baton" gives one, "a man who conducts" gives the woman. The names singer0 to singer4 come
    // from the order of FOLK, so that list must not become shorter than the 5 in rehearse.
    players: told => ({
      conductor: {
        told: /\b(?:man|he)\b(?= (?:conduct|lower|rais))/.test(told)
          ? 'a man in a black suit'
          : 'a woman with grey hair in a green cardigan',
        size: 0.75,
        looks: {
          up: { pose: 'up', turn: 'behind' },
          beat: { pose: 'offer', turn: 'behind' },
          down: { pose: 'stand', turn: 'behind' },
        },
      },
      ...Object.fromEntries(FOLK.map((one, i) => [`singer${i}`, { told: one, size: 0.5, looks: LOOKS }])),
    }),
    draw: rehearse,
  },
} satisfies Record<string, Tableau>;
