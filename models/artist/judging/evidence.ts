import type { Sketch, Somebody } from '../reading/sketch';
import type { Part } from './parts';

/** What a description comes to, for the rules that decide whether a part of it can be seen. */
export interface Evidence {
  readonly text: string;
  readonly parts: readonly Part[];
  readonly sketch: Sketch;
  readonly place: string;
  readonly names: ReadonlySet<string>;
  changes(part: Pick<Part, 'from' | 'to'>): boolean;
  lessThan(part: Part): Sketch;
  hasThing(name: string): boolean;
  hasPerson(wanted: Somebody): boolean;
}
