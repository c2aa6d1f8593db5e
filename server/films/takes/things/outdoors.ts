import { table } from '../../../kit/table';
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
