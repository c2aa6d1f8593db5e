/*
 * Declares the contract that joins a prompt's text and parts with its sketch and place, and lets
 * callers ask what a part contributes. changes needs only the positions of a part, while lessThan
 * takes the whole part and returns another sketch.
 */
import type { Sketch, SketchPerson } from '../reading/sketch';
import type { PromptPart } from './promptParts';

export interface PlannedPictureFacts {
  readonly text: string;
  readonly parts: readonly PromptPart[];
  readonly sketch: Sketch;
  readonly place: string;
  readonly names: ReadonlySet<string>;
  changes(part: Pick<PromptPart, 'from' | 'to'>): boolean;
  lessThan(part: PromptPart): Sketch;
  hasThing(name: string): boolean;
  hasPerson(wanted: SketchPerson): boolean;
}
