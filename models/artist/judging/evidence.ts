import type { Sketch, Somebody } from '../reading/sketch';
import type { Part } from './parts';

/** Facts about a planned picture, for the rules that check which parts of a prompt are visible. */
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
