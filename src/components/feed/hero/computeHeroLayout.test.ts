/*
 * Checks the card layout for phone, tablet and desktop widths, including both sides of the limit
 * at 720.
 */
import { computeHeroLayout } from './computeHeroLayout';

// Only the listed fields are compared. For 784 on desktop, 30 of margin leave 754 and the arrow
// columns leave a page of 626; the computed height of 210 is raised to 340.
it.each([
  [390, 'mobile', { width: 390, isWide: false, pageWidth: 390, cardWidth: 360, height: 368 }],
  [820, 'tablet', { width: 820, isWide: true, pageWidth: 692, cardWidth: 692, height: 340 }],
  [784, 'desktop', { width: 754, isWide: true, isWidest: false, pageWidth: 626, height: 340 }],
  [1200, 'desktop', { width: 1170, isWidest: true, pageWidth: 1042, cardWidth: 1042, height: 380 }],
  [719, 'mobile', { isWide: false }],
  [720, 'mobile', { isWide: true }],
] as const)('computes the layout of the promoted card for width %i on %s', (bodyWidth, mode, expected) => {
  expect(computeHeroLayout(bodyWidth, mode)).toMatchObject(expected);
});
