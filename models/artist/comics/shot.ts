import type { SitterName } from '../../../art/covers/posters';
import type { Seen } from '../../../art/covers/posters/figure';
import type { Face } from '../../../art/heads/face';
import type { Mood } from '../../../art/heads/moods';
import type { Lit } from '../../../art/lib/lit';
import type { HourName, WeatherName } from '../../../art/places/scenes/heaven';

/** Somebody who is seen: drawn anew, or from a picture that is there. */
export interface Person {
  face?: Face;
  /** Of the cast of a story: they look as in their portrait. */
  name?: SitterName;
  mood?: Mood;
  /** How they hold their head. */
  look?: Seen['look'];
  picture?: string;
  /** The player, who may be anybody: their back is dark before the place. */
  isPlayer?: boolean;
}

/** The light of a shot: `tone` is the colour of the story itself. */
export type ShotLit = Lit & { tone?: string };

export interface Shot {
  /** The file of the place. */
  place?: string;
  lit: ShotLit;
  /** The colours of the story, where it has some of its own. */
  palette?: readonly string[];
  /** The first of them speaks first. */
  people: Person[];
  /** What is told of, alone: "a red umbrella". */
  thing?: string;
  speech: { text: string; by: number }[];
  caption?: string;
  isCaptionLast?: boolean;
  noise?: string;
  /** From far to near; over the shoulder of the player, or with them before the place. */
  view: 'wide' | 'back' | 'over' | 'middle' | 'close' | 'face';
  /** Behind whoever is there: their place, its colours alone, or nothing but light. */
  ground: 'place' | 'plain' | 'blaze';
  /** How often the place alone has been seen before. */
  glimpse?: number;
  /** How large everybody is, of what the view gives them. */
  near?: number;
  /** Somebody shouts, or starts. */
  isLoud?: boolean;
  /** Of the pixels across that it is worth. */
  detail?: number;
  hour?: HourName;
  weather?: WeatherName;
  /** Looks from the other side. */
  isOther?: boolean;
}
