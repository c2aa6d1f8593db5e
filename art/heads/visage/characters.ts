import type { Look } from './look';

/** Faces that are pushed further than others: one knows these people by one thing, from across a room. */
export const characters: Record<string, Partial<Look>> = {
  'hollin-moor/ottoline': { turn: 40, build: { long: 1.34, jaw: 0.82, chin: 0.9 } },
  'hollin-moor/bram': { build: { cheeks: 1.24, long: 0.82 } },
  'second-violin/petra': { build: { long: 1.32, hollow: 2.4 }, shade: 0.1 },
  'thorn-ambassador/nettle': { turn: 26, nod: 8, build: { skull: 1.22, jaw: 0.72, chin: 0.5 } },
  'orrin-deep/pym': { nose: 'potato', turn: 32 },
  'used-dragon/grimsby': { turn: 32, build: { chin: 2, jut: 0.22, long: 1.34 } },
  'villain-probation/finch': {
    nose: 'beak',
    turn: 44,
    neck: 0.62,
    build: { skull: 0.84, jaw: 0.72, chin: 0.62, long: 1.26 },
  },
  'last-season/cassius': { build: { skull: 0.78, cheeks: 1.2, jaw: 1.5 } },
  'house-count/edith': { turn: 42, build: { long: 1.3, hollow: 2.6 } },
  'house-count/wick': { nod: 17, shade: 0.2, blush: 0, iris: '#B8D0C8' },
  'flat-nine/milo': { nose: 'potato', turn: 36, build: { long: 1.36, skull: 0.82 } },
  'snow-line/finlay': { build: { high: 1.14, skull: 1.08, jaw: 0.72 } },
  'ferrywoman/morwenna': { turn: 10, nod: 14, shade: 0.2, iris: '#A8D8D0' },
  'ferrywoman/auditor': { build: { high: 1.18, skull: 1.08, jaw: 0.74, chin: 0.6, long: 1.08 } },
  'quiet-fist/kuo': { build: { skull: 0.74, jaw: 1.56, chin: 1.9 } },
  'saffron-clerk/farrukh': { turn: 34 },
  'luciernaga/silvestre': { nose: 'beak', turn: 44, build: { high: 1.1, long: 1.32 } },
  'lindenau/mathilda': { nose: 'beak', turn: 44, build: { skull: 0.9, long: 1.22 } },
  'last-horse/tanguy': { nose: 'beak', turn: 42, build: { hollow: 2.6, long: 1.28 } },
  'school-of-losing/voskan': { nose: 'potato', turn: 38 },
  'upper-marl/rooster': { nose: 'potato', turn: 34, build: { skull: 1.16, jaw: 0.86, long: 0.8 } },
  'no-such-monday/lusk': { build: { long: 1.4, skull: 0.8, jaw: 0.78 } },
  'no-such-monday/brask': { nose: 'potato', turn: 34 },
  'four-miles/gudgeon': { nod: 12, build: { skull: 0.78, cheeks: 1.22, jaw: 1.56, chin: 1.9 } },
};
