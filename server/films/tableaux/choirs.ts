import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, mix, rect, seen, shine, sway, times } from './kit';

/** A village hall on a Thursday: nineteen people who never say where they are from, and one telephone. */

const INK = { stroke: '#2A1A24', strokeWidth: 5 };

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
  const stops = /\b(?:phone|telephone|rings?|ringing|quiet|silent|silence|stops?|lowers?)\b/.test(told);
  const hasPhone = /\b(?:phone|telephone|rings?|ringing)\b/.test(told);
  const rings = hasPhone && time > 0.52 && Math.floor(time * 12) % 3 < 2 ? 1 : 0;
  const isQuiet = stops && time > 0.56;
  const notes = isQuiet
    ? ''
    : times(9, i => {
        const own = (time * 3 + i / 9) % 1;
        return place(
          line('M0 0V-44L24 -36V8', '#3A2A4A', 6) + disc(-8, 2, 10, '#3A2A4A', 8) + disc(16, 10, 10, '#3A2A4A', 8),
          { x: -480 + i * 120, y: -130 - 230 * own, scale: 0.8, opacity: Math.sin(own * Math.PI) } as never,
        );
      });
  const singer = (i: number, x: number, y: number, high: number) =>
    player(`singer${i % 5}`, {
      x,
      y: y - (isQuiet ? 0 : 5 * Math.abs(sway(time, 3, i / 7))),
      high,
      look: isQuiet ? 'hush' : 'sing',
      flip: i > 4,
    });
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

const LOOKS = { sing: { pose: 'hold', feel: 'sing' }, hush: { pose: 'stand', feel: 'surprise' } } as const;
const FOLK = [
  'an old man in a red waistcoat',
  'a woman in a blue dress',
  'a man with a beard in a brown jacket',
  'an old woman with glasses in a purple cardigan',
  'a girl in dungarees',
];

export const choirs = {
  choir: {
    tells: [/\b(?:choir|chorus)\b/],
    unless:
      /\b(?:church|cathedral|angels?|boys|monks|concert|stadium|fight\w*|run\w*|hide|nuns|gospel|street|christmas|dies|dead)\b/,
    shows:
      'gangster criminal witness mafia spy everybody secret choir chorus sing song village hall room conductor conduct baton lower raise lift phone telephone ring quiet silent silence everybody everyone lady woman man old cardigan waistcoat turn page note sheet music stand stop freeze look people rehearse rehearsal practice practise little small maris rooster evening green red go',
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
