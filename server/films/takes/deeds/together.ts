/*
 * Merges many tables of deeds into one while the module loads, so that a deed known to several
 * tables ends up with the stagings of them all. The test of a staging still sees the scene as it
 * came; its play gets a copy in which people of extreme height are brought closer to the rest. A
 * scene that needs no such change is handed on as it is.
 */
import type { Deed } from '../../script';
import { type Player, playerOf, type Scene, type Staging } from '../stage';
import type { Deeds } from '.';
import { blows } from './blows';
import { carries } from './carrying';
import { crowds } from './crowds';
import { dances } from './dances';
import { embraces } from './embraces';
import { ends } from './felled';
import { fights } from './fights';
import { games } from './games';
import { gatherings } from './gatherings';
import { greetings } from './greetings';
import { pairs } from './pairs';
import { shots } from './shots';
import { tending } from './tending';

/** What people do with each other, and to each other. */
export const together: Deeds = {};

/**
 * Where tables share a deed, their stagings keep this order.
 */
const all: readonly Deeds[] = [
  gatherings,
  embraces,
  carries,
  dances,
  pairs,
  tending,
  greetings,
  games,
  crowds,
  shots,
  blows,
  fights,
  ends,
];

/** Beside a giant, a fairy would be a dot, and of the giant one would see the shoes. */
const [LEAST, MOST, FOE] = [0.45, 1.35, 1.75];
function fitting(scene: Scene): Scene {
  const most = /^(?:fight|strike|shoot|battle)$/.test(scene.beat.deed) ? FOE : MOST;
  const isOdd = (one: Player) => one.isPerson && (one.high < LEAST || one.high > most);
  const all = [...scene.by, ...scene.to].filter(one => one.isPerson);
  if (all.length < 2 || !all.some(isOdd)) return scene;
  // Keyed by the player object itself, so somebody found in both players and by gets one and the
  // same replacement. A height of 2 becomes 1.75 for the deed fight and 1.35 in a dance.
  const sized = new Map(
    scene.players.map(one => [
      one,
      isOdd(one) ? playerOf({ ...one, high: Math.min(most, Math.max(LEAST, one.high)) }) : one,
    ]),
  );
  const as = (some: readonly Player[]) => some.map(one => sized.get(one) ?? one);
  return {
    ...scene,
    players: as(scene.players),
    by: as(scene.by),
    to: as(scene.to),
    others: as(scene.others),
    what: scene.what && (sized.get(scene.what) ?? scene.what),
  };
}

for (const some of all)
  for (const [deed, stagings] of Object.entries(some) as [Deed, Staging[]][])
    together[deed] = [
      ...(together[deed] ?? []),
      ...stagings.map(({ when, play }) => ({ when, play: (scene: Scene) => play(fitting(scene)) })),
    ];
