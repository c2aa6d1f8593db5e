/*
 * Gives the finders their common signature, and a test whether an id has any part in an event.
 */
import type { Event } from '../../../language/grammar/told';
import type { Marvel, Reader } from '../marvels';

export type Find = (tale: Reader) => Marvel | undefined;

export const isIn = (event: Event, id: number) =>
  [...event.by, ...event.what, ...event.to].includes(id) || event.where.some(one => one.id === id);
