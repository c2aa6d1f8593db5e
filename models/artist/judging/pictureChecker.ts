/*
 * Plans the picture for a prompt once and answers questions about what it shows. The constructor
 * fixes the sketch, place, names and fingerprint, and later calls only read them. changes and
 * differs plan an altered text and compare its fingerprint with the stored one, while hasThing,
 * hasPerson and lacksCount search the stored facts. shows and isPlaced pass the checker itself to
 * the judging functions, which read its facts and may call it back.
 */
import type { CompositionType } from '@/types/media';
import { listThingsShownInLandscape } from '../../../art/places/land';
import { type ActDefinition, actDefinitions } from '../acts/acts';
import { choosePlaceAndHour } from '../choosePlaceAndHour';
import { pairActions as deeds, type PairAction } from '../pairActions';
import { read } from '../reading';
import { usualThingsByPlace } from '../reading/completeSketch';
import { createEmptySketch, type Sketch, type SketchPerson } from '../reading/sketch';
import { TOWN_BY_LANDMARK } from '../reading/towns';
import { findDrawingForNoun } from '../reading/wordMeanings';
import { numbers } from '../words';
import { isActionVisible } from './isActionVisible';
import { isNounVisible, YOUNG_ANIMALS } from './isNounVisible';
import { isPlacedAsRequested } from './isPlacedAsRequested';
import { createPlanFingerprint, JUDGING_SEED } from './planFingerprint';
import type { PlannedPictureFacts } from './plannedPictureFacts';
import type { PromptPart } from './promptParts';
import {
  BODY_KIND_PROPERTIES,
  BODY_PART_WORDS,
  canonicalThingName,
  DRAWING_NAME_BY_TOOL,
  THINGS_IMPLIED_BY_PLACE,
} from './visibilityWords';

export class PictureChecker implements PlannedPictureFacts {
  readonly sketch: Sketch;
  readonly place: string;
  private readonly trace: string;
  readonly names: Set<string>;

  constructor(
    readonly text: string,
    readonly parts: readonly PromptPart[],
    readonly composition: CompositionType,
  ) {
    // The seed is the same wherever a text is read for judging, so that two sketches differ
    // because of their words and not by chance.
    this.sketch = read(text, createEmptySketch(), JUDGING_SEED, true);
    this.trace = createPlanFingerprint(text);
    const { things, act, meanwhile, together, field, swarm, crowd, seat, station, isStormy } = this.sketch;
    // The place has to be set before the names are gathered, because the usual things of the place
    // are among them.
    this.place = this.sketch.sheet ? '' : choosePlaceAndHour(this.sketch, { composition, seed: JUDGING_SEED }).place;
    const { prop, tool, usually }: Partial<ActDefinition> = act ? actDefinitions[act.name] : {};
    const also: Partial<ActDefinition> = meanwhile ? actDefinitions[meanwhile.name] : {};
    const { tools = [], couch, isAbed }: Partial<PairAction> = together ? deeds[together] : {};
    // Names come from everything that can bring a drawing along: things, acts, seats, tools,
    // places, landmarks. All are made canonical, so lookups must canonicalize too. Missing entries
    // become empty arrays and drop out. An act's usual thing counts only if the act has no things
    // of its own or is marked isAlways.
    this.names = new Set(
      [
        ...[
          ...things,
          ...(act?.things ?? []),
          ...(meanwhile?.things ?? []),
          act?.vessel,
          act?.slung,
          act?.settle,
          act?.spare,
          field,
          swarm,
          ...(crowd?.map(one => one.with) ?? []),
        ].flatMap(one => one?.name ?? []),
        seat,
        station,
        tool,
        act && (!act.things.length || (actDefinitions[act.name] as ActDefinition).isAlways) ? usually : undefined,
        prop,
        ...(meanwhile
          ? [
              also.tool,
              also.prop,
              DRAWING_NAME_BY_TOOL[also.prop ?? ''],
              meanwhile.things.length ? undefined : also.usually,
            ]
          : []),
        act?.isRocking ? 'rockingchair' : undefined,
        ...tools.flatMap(one => (one ? [one, DRAWING_NAME_BY_TOOL[one]] : [])),
        couch,
        isAbed ? 'bed' : undefined,
        DRAWING_NAME_BY_TOOL[prop ?? ''],
        ...(usualThingsByPlace[this.place as keyof typeof usualThingsByPlace] ?? []),
        ...(isStormy ? ['lightning'] : []),
        ...(this.sketch.land ? listThingsShownInLandscape(this.sketch.land) : []),
        ...Object.entries(TOWN_BY_LANDMARK).flatMap(([name, town]) => (town === this.sketch.town ? name : [])),
        ...(things.some(({ coils }) => coils) ? ['snake'] : []),
      ].flatMap(name => (name ? canonicalThingName(name) : [])),
    );
  }

  /** Whether the picture would differ without these words. */
  changes({ from, to }: Pick<PromptPart, 'from' | 'to'>): boolean {
    // Runs of spaces are collapsed because the cut leaves some behind: taking "red" out of "a red
    // cat" would otherwise leave three spaces between "a" and "cat".
    return (
      createPlanFingerprint(`${this.text.slice(0, from)} ${this.text.slice(to)}`.replace(/ {2,}/g, ' ')) !== this.trace
    );
  }

  /** Whether the picture would differ if these words were replaced by `other`. */
  differs({ from, to }: Pick<PromptPart, 'from' | 'to'>, other: string): boolean {
    return createPlanFingerprint(`${this.text.slice(0, from)}${other}${this.text.slice(to)}`) !== this.trace;
  }

  hasThing(name: string) {
    const own = canonicalThingName(name);
    // The match is loose but one-sided at the end: asking for "chair" finds "rockingchair", while
    // asking for "rockingchair" does not find "chair".
    return [...this.names].some(one => one === own || one.startsWith(own) || own.startsWith(one) || one.endsWith(own));
  }

  hasPerson(wanted: SketchPerson) {
    const { people, crowd = [] } = this.sketch;
    const is = (one: SketchPerson, kind: (typeof BODY_KIND_PROPERTIES)[number]) =>
      kind === 'beast' ? one.beast === wanted.beast : Boolean(one[kind] || (kind === 'isGhost' && one.isSpectral));
    // One person must have all the wanted kinds together. Kinds that aren't wanted are ignored, so
    // a plain person matches anybody in the picture or crowd. A beast must be the same animal, and
    // a spectral person passes as a ghost.
    return [...people, ...crowd].some(one => BODY_KIND_PROPERTIES.every(kind => !wanted[kind] || is(one, kind)));
  }

  lacksCount(said: string, head: string): boolean {
    const [first = ''] = said.toLowerCase().split(' ');
    // Only the first word is considered, so "the three cats" counts as one and is never reported
    // as lacking.
    const wanted = COUNTED.test(first) ? (numbers.get(first) ?? 1) : 1;
    if (
      wanted < 2 ||
      BODY_PART_WORDS.test(head) ||
      YOUNG_ANIMALS.test(head) ||
      THINGS_IMPLIED_BY_PLACE[this.place]?.test(head)
    )
      return false;
    const { people, things, act, crowd, swarm, field } = this.sketch;
    if (/^candles?$/.test(head) && things.some(({ count }) => count === wanted)) return false;
    const name = findDrawingForNoun(head);
    // Crowds, swarms, fields and juggled things aren't listed one by one, so counting entries
    // would report a false shortage.
    if (!name || crowd || swarm || field || act?.name === 'juggle') return false;
    // Animals may be drawn as things or as people with a beast, and both are added up. For "three
    // cats", one cat thing and one cat person make two, which is too few.
    const all = [
      ...[...things, ...(act?.things ?? [])].map(one => one.name),
      ...people.flatMap(({ beast }) => beast ?? []),
    ].filter(one => canonicalThingName(one) === canonicalThingName(name)).length;
    return name === 'person' ? people.length < wanted : all < wanted;
  }

  /** Returns undefined if the part is something that can't be seen. */
  shows(part: PromptPart): boolean | undefined {
    return part.kind === 'deed' ? isActionVisible(this, part) : isNounVisible(this, part);
  }

  /**
   * Returns a new sketch rather than a verdict. It is read with the same seed and flag as the
   * stored one, so the two can be compared directly.
   */
  lessThan({ from, to }: PromptPart) {
    return read(`${this.text.slice(0, from)} ${this.text.slice(to)}`, createEmptySketch(), JUDGING_SEED, true);
  }

  isPlaced(lead: string, part: PromptPart): boolean | undefined {
    return isPlacedAsRequested(this, lead, part);
  }
}

/**
 * "One" isn't needed, since any word outside this list already counts as one. Larger numbers such
 * as "twelve" are therefore not checked.
 */
const COUNTED = /^(?:two|three|four|five|six|seven|eight|nine|ten)$/;
