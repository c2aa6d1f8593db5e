import type { Sketch, SketchPerson } from '../reading/sketch';
import type { PromptPart } from './promptParts';

/** Facts about a planned picture, for the rules that check which parts of a prompt are visible. */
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
