/**
 * What a text tells, sentence by sentence, whatever somebody makes of it: who and what is named there, and what happens. One
 * who is named again ("she", "the old man") is the same; "one of them" is somebody else, `of` those. What isn't there ("no
 * crew", "without a hat") is not named. Whoever looks on ("we see", "walks towards us") is the `camera`, as in "the camera pans".
 */
export interface Told {
  named: readonly Named[];
  /** In the order in which they happen. */
  events: readonly Event[];
  /** Sentences in which nothing happens, by what they name: "Big orange sky." */
  sights: readonly Sight[];
}

export type Kind = 'person' | 'animal' | 'thing' | 'part' | 'place' | 'weather' | 'time' | 'idea';

export interface Named {
  /** Its place in `named`. */
  id: number;
  kind: Kind;
  /** The word that names it, as dictionaries have it: "keeper", "wolf". */
  noun: string;
  /** With the words that belong to that: "lighthouse keeper", "pocket watch". */
  name: string;
  /** In the words of the text, with all that is told of its looks: "an old lighthouse keeper in a yellow coat". */
  told: string;
  /** "old", "wooden", "yellow": also those that are only told later ("his eyes are red"). */
  qualities: readonly string[];
  /** 1 unless more are told of; "many" for a crowd, a swarm or "hundreds". */
  count: number | 'many';
  sex?: 'he' | 'she';
  /** "Kael", "Miss Pettigrew". */
  called?: string;
  /** Whose it is, or what it is a part of: "her scarf", "the door of the shed". */
  of?: number;
  /** Where it is, what it has and what it is: "a girl with a huge sword on a rooftop", "it is a wax figure". */
  bonds: readonly Bond[];
}

/** "Into the tomb", "with a torch", "behind her". */
export interface Bond {
  how: string;
  id: number;
}

export interface Event {
  /** As dictionaries have it: "put". */
  verb: string;
  /** "down", "up", "away": "puts down his crossword", "looks up". */
  particle?: string;
  /** Who does it; nobody in "a window is broken". */
  by: readonly number[];
  /** To whom or to what: "a crossword". */
  what: readonly number[];
  /** To whom something is given, told or shown. */
  to: readonly number[];
  where: readonly Bond[];
  /** "slowly", "in silence". */
  how: readonly string[];
  /** The very words that somebody says. */
  says?: string;
  /** "Makes him laugh", "lets the bird fly", "sees her leave": who causes or perceives this, and by which verb. */
  through?: { verb: string; by: readonly number[] };
  /** "Starts to", "stops", "tries to", "is about to". */
  phase?: 'start' | 'stop' | 'try';
  /** "Doesn't look up." */
  isNot: boolean;
  /** It goes on while the event before happens: "while", "as", "…ing". */
  isMeanwhile: boolean;
  /** In the words of the text. */
  told: string;
}

export interface Sight {
  /** Nobody in "slow, melancholic". */
  ids: readonly number[];
  told: string;
}
