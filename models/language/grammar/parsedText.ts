/**
 * Parse result of a text: who and what it mentions, and what happens. Repeated mentions such as "she" or "the old man"
 * have the same id. "One of them" has a new id, and `of` is the id of the group. Things that are absent, as in "without
 * a hat", are left out. The viewer, as in "we see" or "walks towards us", is the `camera`.
 */
export interface ParsedText {
  named: readonly NamedEntity[];
  /** Events in chronological order. */
  events: readonly ParsedEvent[];
  /** Sentences without an event, such as "Big orange sky." */
  sights: readonly MentionWithoutEvent[];
}

export type EntityKind = 'person' | 'animal' | 'thing' | 'part' | 'place' | 'weather' | 'time' | 'idea';

export interface NamedEntity {
  /** Index in `named`. */
  id: number;
  kind: EntityKind;
  /** Main noun in its dictionary form, such as "keeper" or "wolf". */
  noun: string;
  /** Complete compound noun, such as "lighthouse keeper" or "pocket watch". */
  name: string;
  /** Description as it stands in the text, such as "an old lighthouse keeper in a yellow coat". */
  told: string;
  /** Adjectives such as "old" or "wooden". They can come from later sentences, such as "his eyes are red". */
  qualities: readonly string[];
  /** Number of people or things; "many" for crowds, swarms or "hundreds". */
  count: number | 'many';
  sex?: 'he' | 'she';
  /** Name of the person or thing, such as "Kael" or "Miss Pettigrew". */
  called?: string;
  /** Id of the owner, as in "her scarf", or of the thing to which a part belongs, as in "the door of the shed". */
  of?: number;
  /** Places, belongings and roles, as in "a girl with a huge sword on a rooftop" or "it is a wax figure". */
  bonds: readonly EntityRelation[];
}

export interface EntityRelation {
  how: string;
  id: number;
}

export interface ParsedEvent {
  /** Verb in its dictionary form, such as "put". */
  verb: string;
  /** Second word of the verb, as in "puts down his crossword" or "looks up". */
  particle?: string;
  /** Ids of those who do it; empty if the text doesn't say, as in "a window is broken". */
  by: readonly number[];
  /** Ids of the objects. */
  what: readonly number[];
  /** Ids of those who receive something, as in "gives her a letter". */
  to: readonly number[];
  where: readonly EntityRelation[];
  /** Manner of the event, such as "slowly" or "in silence". */
  how: readonly string[];
  says?: string;
  /**
   * Verb that causes or perceives this event, and the ids of its subjects, as in "makes him laugh", "lets the bird fly"
   * or "sees her leave".
   */
  through?: { verb: string; by: readonly number[] };
  /** Only a part of the event happens, as in "starts to dance", "stops" or "tries to open". */
  phase?: 'start' | 'stop' | 'try';
  /** The text says that the event doesn't happen, as in "doesn't look up". */
  isNot: boolean;
  /** The event happens at the same time as the previous one, as after "while". */
  isMeanwhile: boolean;
  /** Words of the text that describe the event. */
  told: string;
}

export interface MentionWithoutEvent {
  /** Ids of the mentioned people and things; empty for sentences without a noun, such as "slow, melancholic". */
  ids: readonly number[];
  told: string;
}
