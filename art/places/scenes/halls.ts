/*
 * Builds SVG markup for four interiors and returns each with a lamp position and, except for the
 * airport, a glow colour. Drawings are about 1000 units wide with heights given as fractions of h,
 * while lamp positions are divided by 1000, so a lamp drawn at x 500 is reported as 0.5. Strings
 * are joined from back to front: a later piece covers an earlier one, so moving a term changes
 * what hides what. Small helpers place columns, chairs and seats, and columns are repeated larger
 * and lower to suggest nearness.
 */
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { aircraft } from '../../creatures/kinds/vehicles';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, flatShape, put, roomOutlinedShape } from './walls';

/**
 * Teeth run from 1.14r in to 0.84r and the ring lies between r and 0.66r, so each tooth is rooted
 * in the ring without a gap. The even-odd fill cuts the hole, and the spokes reach 0.7r so that
 * their ends sink into the ring too. The turn is in degrees; teeth repeat every 360 / 14, about
 * 25.7.
 */
const gear = (x: number, y: number, r: number, tone: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  repeatDrawing(
    14,
    i =>
      `<path transform="rotate(${(i * 360) / 14})" d="M${-r * 0.11} ${-r * 1.14}h${r * 0.22}l${r * 0.03} ${r * 0.3}h${-r * 0.28}Z" fill="${tone}"/>`,
  ) +
  `<path fill-rule="evenodd" d="M0 ${-r}A${r} ${r} 0 1 1 0 ${r}A${r} ${r} 0 1 1 0 ${-r}ZM0 ${-r * 0.66}A${r * 0.66} ${r * 0.66} 0 1 0 0 ${r * 0.66}A${r * 0.66} ${r * 0.66} 0 1 0 0 ${-r * 0.66}Z" fill="${tone}"/>` +
  `<path d="M${-r * 0.7} 0H${r * 0.7}M0 ${-r * 0.7}V${r * 0.7}" stroke="${darkenColour(tone, 0.15)}" stroke-width="${r * 0.16}"/>` +
  `<circle r="${r * 0.22}" fill="${lightenColour(tone, 0.3)}"/><circle r="${r * 0.08}" fill="${INK_COLOUR}"/></g>`;

const lobby: RoomDrawingFunction = (_, { h }) => {
  const low = h * 0.64;
  // The dark strip starts 0.14 of the width right of centre and is 0.36 wide, so it ends at 0.5,
  // exactly on the shaft's edge. Change one number and the other has to follow.
  const column = (x: number, wide: number, foot: number) =>
    roomOutlinedShape(`M${x - wide / 2} ${foot}V${-10}h${wide}V${foot}Z`, '#E8D8BC', 3) +
    flatShape(`M${x + wide * 0.14} ${foot}V-10h${wide * 0.36}V${foot}Z`, '#C8B090') +
    roomOutlinedShape(`M${x - wide * 0.74} ${foot}v${-wide * 0.34}h${wide * 1.48}v${wide * 0.34}Z`, '#D8B04A', 3);
  const chair = (x: number, y: number, s: number) =>
    roomOutlinedShape(
      `M${x - 70 * s} ${y}v${-66 * s}q0 ${-78 * s} ${70 * s} ${-78 * s}t${70 * s} ${78 * s}v${66 * s}Z`,
      '#8A2A3A',
      4,
    ) +
    roomOutlinedShape(
      `M${x - 84 * s} ${y + 8 * s}v${-54 * s}q${16 * s} ${-18 * s} ${32 * s} 0v${12 * s}h${104 * s}v${-12 * s}q${16 * s} ${-18 * s} ${32 * s} 0v${54 * s}Z`,
      '#A8384A',
      4,
    );
  // Far columns, 46 wide with feet at 0.67h, come before near ones, 84 wide with feet at 0.84h.
  // The eleven bulbs hang along half a sine wave: the middle one, i = 5, is at x 500 and 0.12h.
  // The lamp uses that same point, so the two should move together.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#C89A6A', floor: '#E4D8C4', ceiling: '#F4E8D0', tiles: true }) +
      roomOutlinedShape(`M300 ${low}V${h * 0.22}H700V${low}Z`, '#6A3E2A', 4) +
      repeatDrawing(24, i => {
        // Three rows of eight: i = 10 is column 2 of row 1, at x 416 and y 0.32h. Each box is 34
        // wide on a pitch of 45, so the last ends at 675, inside the board's edge at 700.
        const [x, y] = [326 + (i % 8) * 45, h * (0.26 + Math.floor(i / 8) * 0.06)];
        return (
          roomOutlinedShape(`M${x} ${y}h34v${h * 0.044}h-34Z`, '#4A2A1E', 2) +
          flatShape(`M${x + 14} ${y + 12}h6v22h-6Z`, '#E8BC4A')
        );
      }) +
      roomOutlinedShape(`M250 ${low + h * 0.03}v${-h * 0.13}h500v${h * 0.13}Z`, '#8A5434', 4) +
      repeatDrawing(5, i =>
        roomOutlinedShape(`M${268 + i * 96} ${low + h * 0.015}v${-h * 0.085}h80v${h * 0.085}Z`, '#7A4628', 3),
      ) +
      roomOutlinedShape(`M236 ${low - h * 0.1}h528v14h-528Z`, '#F0E6D4', 3) +
      `<circle cx="420" cy="${low - h * 0.105}" r="15" fill="#E8BC4A" stroke="${INK_COLOUR}" stroke-width="3"/>` +
      flatShape(`M380 ${low + h * 0.04}H620L760 ${h + 10}H240Z`, '#A82A3E') +
      `<path d="M392 ${low + h * 0.04}L268 ${h + 10}M608 ${low + h * 0.04}L732 ${h + 10}" stroke="#E8BC4A" stroke-width="8"/>` +
      column(196, 46, low + h * 0.03) +
      column(804, 46, low + h * 0.03) +
      column(58, 84, h * 0.84) +
      column(942, 84, h * 0.84) +
      chair(176, h * 0.8, 1) +
      chair(824, h * 0.8, 1) +
      `<path d="M500 -10V${h * 0.07}" stroke="${INK_COLOUR}" stroke-width="5"/>` +
      repeatDrawing(
        11,
        i =>
          `<circle cx="${400 + i * 20}" cy="${h * (0.085 + Math.sin((i / 10) * Math.PI) * 0.035)}" r="9" fill="#FFF4C8" stroke="#C89A3A" stroke-width="3"/>`,
      ),
    lamp: { x: 0.5, y: (h * 0.12) / 1000 },
    glow: '#FFD890',
  };
};

const tombhall: RoomDrawingFunction = (_, { h }) => {
  const low = h * 0.62;
  const signs = [
    'M0 -12A8 8 0 1 1 0 4A8 8 0 1 1 0 -12M0 4V18M-9 9H9',
    'M-14 0Q0 -14 14 0Q0 12 -14 0ZM-4 0a4 4 0 1 0 8 0a4 4 0 1 0 -8 0M2 9l-3 11',
    'M-12 10C-12 -6 0 -14 10 -8L14 -4L6 0C8 8 0 12 -12 10ZM-4 11v8M2 10v8',
    'M-13 -8l5 6l5 -6l5 6l5 -6l5 6M-13 4l5 6l5 -6l5 6l5 -6l5 6',
    'M-8 16V-10Q0 -20 8 -10V16Z',
    'M-12 12H12M0 12V-12M-8 -4Q0 -18 8 -4',
  ];
  // Shape and colour both come from i by remainder. As 3 divides 6, a shape keeps one colour:
  // shapes 0 and 3 both get the first. A seventh outline would break that pairing. The index must
  // not be negative, or the lookups give undefined.
  const sign = (x: number, y: number, s: number, i: number) =>
    `<path transform="translate(${x} ${y}) scale(${s})" d="${signs[i % signs.length]}" fill="none" stroke="${['#8A3A24', '#2E5A7A', '#5A4A2A'][i % 3]}" stroke-width="3" stroke-linejoin="round"/>`;
  // The values 0, 1 and 2 for i go from far to near. For side 1 the centre is at x 710, about 812,
  // then 960, with widths 52, 85 and 118. The exponent 1.3 makes the second gap wider than the
  // first, as perspective needs.
  const column = (side: 1 | -1, i: number) => {
    const part = i / 2;
    const [x, wide, foot, top] = [
      500 + side * (210 + part ** 1.3 * 250),
      52 + part * 66,
      low + h * (0.02 + part * 0.2),
      h * (0.14 - part * 0.16),
    ];
    // The capital and base come after the shaft to hide its raw ends. Stepping k * 5 walks
    // backwards through the six outlines, so a column shows each of them once. The sign scale,
    // wide / 52, is 1 on the farthest column.
    return (
      roomOutlinedShape(
        `M${x - wide * 0.42} ${foot}L${x - wide * 0.5} ${top}h${wide}L${x + wide * 0.42} ${foot}Z`,
        '#D8AE72',
        4,
      ) +
      flatShape(
        `M${x + wide * 0.08} ${foot}L${x + wide * 0.1} ${top}h${wide * 0.4}L${x + wide * 0.42} ${foot}Z`,
        '#B08450',
      ) +
      roomOutlinedShape(
        `M${x - wide * 0.5} ${top + wide * 0.5}Q${x - wide * 0.9} ${top + wide * 0.1} ${x - wide * 0.8} ${top}h${wide * 1.6}Q${x + wide * 0.9} ${top + wide * 0.1} ${x + wide * 0.5} ${top + wide * 0.5}Z`,
        '#2E8A8A',
        4,
      ) +
      repeatDrawing(6, k =>
        sign(x - wide * 0.04, top + wide + ((foot - top - wide * 1.2) * (k + 0.5)) / 6, wide / 52, k * 5 + i),
      ) +
      roomOutlinedShape(`M${x - wide * 0.66} ${foot + 6}v${-wide * 0.2}h${wide * 1.32}v${wide * 0.2}Z`, '#C89A5A', 4)
    );
  };
  const fire = (x: number, y: number, s: number) =>
    roomOutlinedShape(
      `M${x - 40 * s} ${y}h${80 * s}l${-18 * s} ${34 * s}h${-44 * s}ZM${x - 8 * s} ${y + 34 * s}h${16 * s}v${84 * s}h${-16 * s}ZM${x - 30 * s} ${y + 118 * s}h${60 * s}v${10 * s}h${-60 * s}Z`,
      '#C8963A',
      3,
    ) +
    flatShape(
      `M${x} ${y - 96 * s}c${46 * s} ${50 * s} ${40 * s} ${90 * s} 0 ${98 * s}c${-40 * s} ${-8 * s} ${-46 * s} ${-48 * s} 0 ${-98 * s}Z`,
      '#FF8A2E',
    ) +
    flatShape(
      `M${x} ${y - 52 * s}c${20 * s} ${24 * s} ${18 * s} ${46 * s} 0 ${52 * s}c${-18 * s} ${-6 * s} ${-20 * s} ${-28 * s} 0 ${-52 * s}Z`,
      '#FFE08A',
    );
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#E0B87A', floor: '#B88C58', ceiling: '#8A6238', tiles: true }) +
      repeatDrawing(40, i => sign(200 + (i % 10) * 66, h * (0.2 + Math.floor(i / 10) * 0.05), 1.1, i * 7)) +
      roomOutlinedShape(`M410 ${low}L424 ${h * 0.4}H576L590 ${low}Z`, '#3A2418', 5) +
      roomOutlinedShape(`M392 ${h * 0.4}h216v-24h-216Z`, '#2E8A8A', 4) +
      roomOutlinedShape(
        `M470 ${h * 0.4 - 42}q-56 -26 -96 2q50 16 96 14ZM530 ${h * 0.4 - 42}q56 -26 96 2q-50 16 -96 14Z`,
        '#E8BC4A',
        3,
      ) +
      `<circle cx="500" cy="${h * 0.4 - 40}" r="24" fill="#D8482E" stroke="${INK_COLOUR}" stroke-width="4"/>` +
      [0, 1, 2].map(i => column(-1, i) + column(1, i)).join('') +
      fire(344, low - 20, 0.8) +
      fire(656, low - 20, 0.8),
    lamp: { x: 0.5, y: (h * 0.5) / 1000 },
    glow: '#FFB050',
  };
};

/**
 * A plain backdrop reaching 10 units past the edges replaces the room shell. The dial's centre,
 * 560 and 0.33h, is repeated in the ticks, the hands and the lamp, so moving the clock means
 * changing them all.
 */
const clockworks: RoomDrawingFunction = (_, { h }) => ({
  drawing:
    flatShape(`M-10 -10H1010V${h + 10}H-10Z`, '#4A3428') +
    repeatDrawing(12, i => `<path d="M-10 ${(i * h) / 12}H1010" stroke="#3A281E" stroke-width="7"/>`) +
    `<circle cx="560" cy="${h * 0.33}" r="270" fill="#F8E4B0"/><circle cx="560" cy="${h * 0.33}" r="270" fill="none" stroke="#8A6030" stroke-width="26"/>` +
    repeatDrawing(12, i => {
      // Angles start at the right and run clockwise, because y grows downwards. With i = 3 the
      // turn is about 1.571, the bottom mark, and i % 3 is 0, so it gets the thick stroke of 24.
      const turn = (i / 12) * 6.283;
      return `<path d="M${560 + Math.cos(turn) * 196} ${h * 0.33 + Math.sin(turn) * 196}L${560 + Math.cos(turn) * 240} ${h * 0.33 + Math.sin(turn) * 240}" stroke="#5A3A24" stroke-width="${i % 3 ? 12 : 24}"/>`;
    }) +
    `<path d="M560 ${h * 0.33}L640 ${h * 0.33 - 150}M560 ${h * 0.33}L460 ${h * 0.33 + 40}" stroke="#3A2418" stroke-width="20" stroke-linecap="round"/>` +
    gear(130, h * 0.2, 190, '#8A6234', 6) +
    gear(900, h * 0.62, 210, '#9A6E3A', 10) +
    gear(180, h * 0.62, 250, '#C8923E', 4) +
    gear(520, h * 0.74, 164, '#D8A84E', 14) +
    gear(742, h * 0.88, 128, '#B87E3A', 2) +
    gear(388, h * 0.94, 120, '#A87038', 9) +
    gear(420, h * 0.53, 74, '#E8C06A', 5) +
    `<path d="M900 -10V${h * 0.36}" stroke="#D8B060" stroke-width="12"/><circle cx="900" cy="${h * 0.4}" r="58" fill="#E8C06A" stroke="${INK_COLOUR}" stroke-width="5"/>`,
  lamp: { x: 0.56, y: (h * 0.33) / 1000 },
  glow: '#FFD890',
});

const airport: RoomDrawingFunction = ({ p }, { h, k }) => {
  const [top, low] = [h * 0.16, h * 0.56];
  const isNight = Boolean(p.hasStars);
  const seat = (x: number, y: number, s: number) =>
    roomOutlinedShape(
      `M${x} ${y}v${-92 * s}q0 ${-14 * s} ${16 * s} ${-14 * s}h${50 * s}q${16 * s} 0 ${16 * s} ${14 * s}v${92 * s}Z`,
      '#3A6A9A',
      3,
    ) + roomOutlinedShape(`M${x - 4 * s} ${y + 10 * s}v${-26 * s}h${90 * s}v${26 * s}Z`, '#4A82B4', 3);
  // Seats step by 94 * s but a cushion is 90 * s wide, which leaves a small gap. Four seats reach
  // 368 * s, just short of the 372 * s rail.
  const seats = (from: number, y: number, s: number) =>
    repeatDrawing(4, i => seat(from + i * 94 * s, y, s)) +
    `<path d="M${from} ${y + 16 * s}h${372 * s}M${from + 40 * s} ${y + 16 * s}v${44 * s}M${from + 330 * s} ${y + 16 * s}v${44 * s}" stroke="#6A7482" stroke-width="${9 * s}"/>`;
  const flights =
    roomOutlinedShape(`M372 ${h * 0.02}h256v${h * 0.125}h-256Z`, '#1E2A3A', 4) +
    repeatDrawing(4, i => {
      const y = h * (0.042 + i * 0.026);
      return `<path d="M390 ${y}h${60 + ((i * 23) % 40)}M520 ${y}h34M582 ${y}h26" stroke="${i === 1 ? '#FFB84A' : '#F4E9A8'}" stroke-width="7"/>`;
    });
  // The bars follow the aeroplane so that it appears behind the glass; seven of them, 808 / 6
  // apart, run from 96 to 904 and make six panes. The sky list needs at least one colour, and with
  // just one both bands look alike.
  return {
    drawing:
      drawRoomShell(h / 1000, {
        wall: '#D8E0E6',
        floor: '#B4BCC6',
        ceiling: '#EEF2F5',
        far: [0.08, 0.14, 0.92, 0.6],
        tiles: true,
      }) +
      flatShape(`M96 ${top}H904V${low}H96Z`, p.sky[0]!) +
      flatShape(`M96 ${(top + low) / 2}H904V${low}H96Z`, p.sky.at(-1)!) +
      flatShape(`M96 ${low - h * 0.07}H904V${low}H96Z`, isNight ? '#2E3444' : '#8E959E') +
      (isNight
        ? repeatDrawing(9, i => `<circle cx="${140 + i * 90}" cy="${low - h * 0.062}" r="5" fill="#FFD870"/>`)
        : '') +
      put(aircraft.airplane(), 500, low - h * 0.012, 1.05 * k) +
      repeatDrawing(7, i => `<path d="M${96 + i * (808 / 6)} ${top}V${low}" stroke="#5A6674" stroke-width="9"/>`) +
      `<path d="M96 ${top}H904V${low}H96Z" fill="none" stroke="#5A6674" stroke-width="12"/>` +
      flights +
      seats(60, h * 0.72, 0.82) +
      seats(640, h * 0.72, 0.82),
    lamp: { x: 0.5, y: (h * 0.2) / 1000 },
  };
};

export const hallScenes = { lobby, tombhall, clockworks, airport } satisfies Record<string, RoomDrawingFunction>;
