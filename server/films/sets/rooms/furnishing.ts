/*
 * Finds the piece of furniture for a use in a given room and draws it in that room's colours. The
 * room's name is held against OWN first, USUAL fills in, and the maker found there is called with
 * the mood that moodOf makes of room and place. Only the maker's drawing is passed on; light, glow
 * and movement are dropped.
 */
import type { Furniture, Use } from '../furniture';
import type { Where } from '../set';
import { moodOf, type Room } from './build';
import type { Maker } from './lit';
import { hospitalBed } from './medicine';
import { armchair, bed, bench, chair, counter, sofa, stool, table } from './seats';
import { officeDesk, schoolDesk, workbench } from './work';

/**
 * The two measures are not taken from the drawing, so changed arguments need changed numbers:
 * table(380, 236) goes with 240 and 392.
 */
type Made = readonly [piece: Maker, high: number, wide: number];

const USUAL: Readonly<Record<Use, Made>> = {
  chair: [chair, 144, 100],
  armchair: [armchair, 148, 244],
  sofa: [sofa, 140, 500],
  stool: [stool, 206, 84],
  bench: [bench(360), 126, 360],
  bed: [bed, 160, 600],
  table: [table(380, 236), 240, 392],
  desk: [table(420, 240), 244, 432],
  counter: [counter(760, 270), 280, 788],
};

/** Some rooms have their own. */
const OWN: readonly (readonly [RegExp, Partial<Record<Use, Made>>])[] = [
  [/^(?:classroom|canteen|lecture hall)/, { desk: [schoolDesk, 186, 184], table: [schoolDesk, 186, 184] }],
  [/^(?:office|newsroom|police station|laboratory|control room)/, { desk: [officeDesk, 200, 320] }],
  [/^hospital|^operating/, { bed: [hospitalBed, 160, 500] }],
  [/workshop|^forge|^clockmaker|^garage/, { table: [workbench(520), 210, 520], desk: [workbench(520), 210, 520] }],
];

/** Where nobody has a room, it is of plain wood. */
const PLAIN: Pick<Room, 'paint' | 'hour' | 'lamp' | 'dark'> = {
  paint: { wall: '#8E7A70', trim: '#6E5A58', floor: '#8E6A54', wood: '#84583F', accent: '#C8584A', pale: '#F4E8D4' },
  hour: 'day',
};

export function furnitureIn(room: Room | undefined, where: Where, use: Use): Furniture {
  // The first pattern that fits decides, and later rows are not asked. A classroom's desk is 186
  // by 184, but its row has no chair, so that comes from USUAL with 144 by 100.
  const [piece, high, wide] = (room && OWN.find(([names]) => names.test(room.names))?.[1][use]) ?? USUAL[use];
  return { drawing: piece(moodOf(room ?? PLAIN, where)).drawing, high, wide };
}
