/**
 * Parse result of a text: who and what it mentions, and what happens. Repeated mentions ("she", "the old man") have the
 * same id; "one of them" has a new one, with `of` for the group. Absent things ("no crew", "without a hat") are left
 * out. The viewer ("we see", "walks towards us") is the `camera`.
 */
export interface ParsedText {
  named: readonly NamedEntity[];
  /** In chronological order. */
  events: readonly ParsedEvent[];
  /** Sentences without an event: "Big orange sky." */
  sights: readonly MentionWithoutEvent[];
}

export type EntityKind = 'person' | 'animal' | 'thing' | 'part' | 'place' | 'weather' | 'time' | 'idea';

export interface NamedEntity {
  /** Index in `named`. */
  id: number;
  kind: EntityKind;
  /** The main noun in its dictionary form: "keeper", "wolf". */
  noun: string;
  /** The complete compound: "lighthouse keeper", "pocket watch". */
  name: string;
  /** The description in the words of the text: "an old lighthouse keeper in a yellow coat". */
  told: string;
  /** Adjectives such as "old", "wooden" or "yellow", also from later sentences ("his eyes are red"). */
  qualities: readonly string[];
  /** "many" for crowds, swarms or "hundreds". */
  count: number | 'many';
  sex?: 'he' | 'she';
  /** The name, such as "Kael" or "Miss Pettigrew". */
  called?: string;
  /** Id of the owner or the whole: "her scarf", "the door of the shed". */
  of?: number;
  /** Locations, possessions and roles: "a girl with a huge sword on a rooftop", "it is a wax figure". */
  bonds: readonly EntityRelation[];
}

/** A preposition with its noun: "Into the tomb", "with a torch", "behind her". */
export interface EntityRelation {
  how: string;
  id: number;
}

export interface ParsedEvent {
  /** The dictionary form, such as "put". */
  verb: string;
  /** Part of a phrasal verb: "puts down his crossword", "looks up". */
  particle?: string;
  /** Ids of the subjects; empty in "a window is broken". */
  by: readonly number[];
  /** Ids of the objects. */
  what: readonly number[];
  /** Ids of the recipients. */
  to: readonly number[];
  where: readonly EntityRelation[];
  /** Adverbs, such as "slowly" or "in silence". */
  how: readonly string[];
  /** Quoted speech. */
  says?: string;
  /**
   * The verb that causes or perceives this event, with its subjects: "Makes him laugh", "lets the bird fly", "sees her
   * leave".
   */
  through?: { verb: string; by: readonly number[] };
  /** "Starts to", "stops", "tries to" or "is about to". */
  phase?: 'start' | 'stop' | 'try';
  /** The event is negated: "Doesn't look up." */
  isNot: boolean;
  /** Happens during the previous event: "while", "as", "…ing". */
  isMeanwhile: boolean;
  /** The words of the text. */
  told: string;
}

export interface MentionWithoutEvent {
  /** Empty for sentences without a noun: "slow, melancholic". */
  ids: readonly number[];
  told: string;
}
