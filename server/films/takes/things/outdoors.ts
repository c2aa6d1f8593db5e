import { table } from '../../../../kit/table';
import { disc, fill, line, rect, times } from '../../kit';
import type { Piece } from './own';

/** What stands in gardens, at fairs and on pitches. */
export const outdoors: Readonly<Record<string, Piece>> = table({
  grill: {
    wide: 140,
    high: 112,
    tall: 0.58,
    drawing:
      line('M-36 -62L-50 -2M36 -62L50 -2', '#3A3E4A', 5) +
      line('M-44 -24H44', '#3A3E4A', 3) +
      fill('M-62 -90H62Q58 -50 0 -47Q-58 -50 -62 -90Z', '#C8402E') +
      fill('M14 -90H62Q58 -50 0 -47Q20 -56 14 -90Z', '#A43224') +
      rect(-66, -95, 132, 7, '#2A2C36', 3) +
      times(3, i => rect(-44 + i * 32, -104, 24, 9, '#A84A2C', 4)) +
      times(3, i => disc(-32 + i * 32, -110, 2, '#E8E4DC')),
  },
  stall: {
    wide: 230,
    high: 210,
    tall: 1.1,
    drawing:
      line('M-96 0V-160M96 0V-160', '#8A5A34', 6) +
      rect(-104, -82, 208, 82, '#2E8EC8', 3) +
      times(5, i => rect(-92 + i * 42, -76, 18, 76, '#FFFFFF', 0, { opacity: 0.25 })) +
      rect(-112, -90, 224, 11, '#A8703E', 3) +
      times(6, i => disc(-80 + i * 32, -98, 12, ['#E2543E', '#F0B43A', '#6EB84A'][i % 3]!)) +
      times(6, i => fill(`M${-108 + i * 36} -206h36l${(i - 2) * 1.5} 46h-36Z`, i % 2 ? '#FFF6E8' : '#E2543E')) +
      times(6, i => disc(-90 + i * 36, -160, 18, i % 2 ? '#FFF6E8' : '#E2543E', 9)),
  },
  icecreamtruck: {
    wide: 330,
    high: 236,
    tall: 1.5,
    drawing:
      fill('M-150 -34V-138Q-150 -152 -136 -152H70Q84 -152 90 -142L122 -96Q150 -92 152 -74V-34Z', '#FFF4EC') +
      fill('M-150 -34V-84H152V-34Z', '#F48FB4') +
      fill('M92 -136L116 -98H84V-136Z', '#7AC0E8') +
      rect(-112, -134, 120, 58, '#5A3A4A', 4) +
      fill('M-120 -140H16L26 -116H-130Z', '#FFFFFF') +
      times(4, i => fill(`M${-120 + i * 34} -140h17l3 24h-22Z`, '#F0506A')) +
      times(
        3,
        i =>
          fill(`M${-92 + i * 34} -78l-8 -18h16Z`, '#E8B46A') +
          disc(-92 + i * 34, -100, 9, ['#F8A8C4', '#FFF0B8', '#8A5A44'][i]!),
      ) +
      fill('M-46 -152L-66 -196H-26Z', '#E8B46A') +
      disc(-58, -204, 17, '#F8A8C4') +
      disc(-34, -204, 17, '#FFF0B8') +
      disc(-46, -222, 16, '#8A5A44') +
      disc(-46, -240, 6, '#E0303C') +
      disc(146, -58, 8, '#FFE79A') +
      [-88, 88].map(x => disc(x, -28, 28, '#2A2C38') + disc(x, -28, 13, '#C8CCD8')).join(''),
  },
  goalposts: {
    wide: 300,
    high: 190,
    tall: 1.2,
    drawing:
      times(13, i => line(`M${-138 + i * 23} -22V-176`, '#FFFFFF', 1.4, { opacity: 0.6 })) +
      times(8, i => line(`M-140 ${-24 - i * 21}H140`, '#FFFFFF', 1.4, { opacity: 0.6 })) +
      line('M-146 0V-186H146V0', '#FFFFFF', 7),
  },
});
