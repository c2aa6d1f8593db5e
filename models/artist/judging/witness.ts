/*
 * Plans the picture for a prompt once and then answers questions about it. The constructor reads
 * the text into a sketch, stores a trace of it and collects the names of what will be visible; the
 * methods compare parts of the prompt with these. Some questions are answered by reading an
 * altered prompt again and comparing the outcome. Whether a noun or an action is visible is
 * decided by helpers that receive this object as their evidence.
 */
import type { CompositionType } from '@/types/media';
import { shownOf } from '../../../art/places/land';
import { type Act, acts } from '../acts/acts';
import { whereabouts } from '../planning';
import { read } from '../reading';
import { drawnAs } from '../reading/naming';
import { belongings } from '../reading/settling';
import { blank, type Sketch, type Somebody } from '../reading/sketch';
import { KNOWN } from '../reading/towns';
import { together as deeds, type Together } from '../together';
import { numbers } from '../words';
import { showsDeed } from './enacted';
import type { Evidence } from './evidence';
import type { Part } from './parts';
import { isPlaced } from './placed';
import { showsNoun, YOUNG } from './seen';
import { BODY, KINDS, nameOf, SIGHTS, TOOLS } from './sights';
import { SEED, traceOf } from './traces';

/** Answers, for one part of a prompt after the other, whether the planned picture shows it. */
export class Witness implements Evidence {
  readonly sketch: Sketch;
  readonly place: string;
  private readonly trace: string;
  readonly names: Set<string>;

  /**
   * The order matters: the place is derived from the sketch, and the names include the belongings
   * of that place.
   */
  constructor(
    readonly text: string,
    readonly parts: readonly Part[],
    readonly composition: CompositionType,
  ) {
    // The same seed is used for every reading, so differences between two sketches come from the
    // words and not from chance.
    this.sketch = read(text, blank(), SEED, true);
    this.trace = traceOf(text);
    const { things, act, meanwhile, together, field, swarm, crowd, seat, station, isStormy } = this.sketch;
    this.place = this.sketch.sheet ? '' : whereabouts(this.sketch, { composition, seed: SEED }).place;
    const { prop, tool, usually }: Partial<Act> = act ? acts[act.name] : {};
    const also: Partial<Act> = meanwhile ? acts[meanwhile.name] : {};
    const { tools = [], couch, isAbed }: Partial<Together> = together ? deeds[together] : {};
    // Collects everything that comes along with the scene, not just what the prompt names. The
    // usual object of an action counts only if the action has no things of its own or is marked
    // isAlways. Every name goes through nameOf, so lookups must do the same.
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
        act && (!act.things.length || (acts[act.name] as Act).isAlways) ? usually : undefined,
        prop,
        ...(meanwhile
          ? [also.tool, also.prop, TOOLS[also.prop ?? ''], meanwhile.things.length ? undefined : also.usually]
          : []),
        act?.isRocking ? 'rockingchair' : undefined,
        ...tools,
        couch,
        isAbed ? 'bed' : undefined,
        TOOLS[prop ?? ''],
        ...(belongings[this.place as keyof typeof belongings] ?? []),
        ...(isStormy ? ['lightning'] : []),
        ...(this.sketch.land ? shownOf(this.sketch.land) : []),
        ...Object.entries(KNOWN).flatMap(([name, town]) => (town === this.sketch.town ? name : [])),
        ...(things.some(({ coils }) => coils) ? ['snake'] : []),
      ].flatMap(name => (name ? nameOf(name) : [])),
    );
  }

  /** Whether the picture would differ without these words. */
  changes({ from, to }: Pick<Part, 'from' | 'to'>): boolean {
    // Taking "red" out of "a red fox" leaves three spaces in a row, which are collapsed to give "a
    // fox", so that the gap itself doesn't count as a change.
    return traceOf(`${this.text.slice(0, from)} ${this.text.slice(to)}`.replace(/ {2,}/g, ' ')) !== this.trace;
  }

  /** Whether the picture would differ with another word in their place. */
  differs({ from, to }: Pick<Part, 'from' | 'to'>, other: string): boolean {
    // Adds no spaces, so the other word must fit exactly between the offsets.
    return traceOf(`${this.text.slice(0, from)}${other}${this.text.slice(to)}`) !== this.trace;
  }

  /**
   * Matches loosely: either name may begin with the other, and a visible name may end with the
   * wanted one, as "rockingchair" does with "chair". The reverse ending doesn't count.
   */
  hasThing(name: string) {
    const own = nameOf(name);
    return [...this.names].some(one => one === own || one.startsWith(own) || own.startsWith(one) || one.endsWith(own));
  }

  /**
   * One and the same person must have all the wanted kinds; further traits don't matter. If no
   * kind is wanted, anybody will do, but an empty picture still fails.
   */
  hasPerson(wanted: Somebody) {
    const { people, crowd = [] } = this.sketch;
    const is = (one: Somebody, kind: (typeof KINDS)[number]) =>
      kind === 'beast' ? one.beast === wanted.beast : Boolean(one[kind] || (kind === 'isGhost' && one.isSpectral));
    return [...people, ...crowd].some(one => KINDS.every(kind => !wanted[kind] || is(one, kind)));
  }

  /** Whether the picture shows fewer of them than requested. */
  lacksCount(said: string, head: string): boolean {
    // Only number words from two to ten set a count. "Several" or "a" gives 1, and below 2 nothing
    // can be lacking.
    const [first = ''] = said.toLowerCase().split(' ');
    const wanted = COUNTED.test(first) ? (numbers.get(first) ?? 1) : 1;
    if (wanted < 2 || BODY.test(head) || YOUNG.test(head) || SIGHTS[this.place]?.test(head)) return false;
    const { people, things, act, crowd, swarm, field } = this.sketch;
    // Candles can be a single thing that carries its own count, so counting entries would find too
    // few.
    if (/^candles?$/.test(head) && things.some(({ count }) => count === wanted)) return false;
    const name = drawnAs(head);
    // Crowds, swarms and fields aren't compared with an exact number, so no shortage is reported.
    if (!name || crowd || swarm || field || act?.name === 'juggle') return false;
    // Animals are stored among the people and objects among the things, so both are counted:
    // "three cats" with two cats in the sketch gives 2 < 3, a shortage.
    const all = [
      ...[...things, ...(act?.things ?? [])].map(one => one.name),
      ...people.flatMap(({ beast }) => beast ?? []),
    ].filter(one => nameOf(one) === nameOf(name)).length;
    return name === 'person' ? people.length < wanted : all < wanted;
  }

  /** Returns undefined if the part is nothing that can be seen. */
  shows(part: Part): boolean | undefined {
    return part.kind === 'deed' ? showsDeed(this, part) : showsNoun(this, part);
  }

  /**
   * Reads the prompt without this part, using the same arguments as the constructor, so the result
   * can be compared with the sketch, which stays unchanged.
   */
  lessThan({ from, to }: Part) {
    return read(`${this.text.slice(0, from)} ${this.text.slice(to)}`, blank(), SEED, true);
  }

  /**
   * The call goes to the imported function, not back to this method. Callers must tell false,
   * which means the wrong place, from undefined, which gives no verdict.
   */
  isPlaced(lead: string, part: Part): boolean | undefined {
    return isPlaced(this, lead, part);
  }
}

const COUNTED = /^(?:two|three|four|five|six|seven|eight|nine|ten)$/;
