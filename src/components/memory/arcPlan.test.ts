/*
 * Checks planArcs with a table of chapter numbers and selections, from a single small arc to more
 * chapters than one arc may cover.
 */
import { getPreselectedArcSize, planArcs } from './arcPlan';

it.each([
  // Columns: chapters, size, count, expected plan.
  [5, null, null, { arcSize: 5, count: 1, own: 5, most: 5, left: 0 }],
  [12, null, null, { arcSize: 12, count: 1, own: 6, ownArcs: 2, left: 0 }],
  [12, 6, null, { arcSize: 6, count: 2, possible: 2 }],
  [12, 5, 1, { arcSize: 5, count: 1, possible: 2, left: 2 }],
  [120, getPreselectedArcSize(120), null, { arcSize: 50, count: 2, most: 50, left: 20 }],
])('plans arcs for %i chapters with the selected size %s and count %s', (uncovered, size, count, planned) => {
  // toMatchObject compares only the listed fields, so each row names just those that matter to its
  // case.
  expect(planArcs(uncovered, size, count)).toMatchObject(planned);
});
