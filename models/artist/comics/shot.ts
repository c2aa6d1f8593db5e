import type { CastOutfitName } from '../../../art/covers/posters';
import type { PlacedPortrait } from '../../../art/covers/posters/figure';
import type { Face } from '../../../art/heads/face';
import type { MoodName } from '../../../art/heads/moods';
import type { Lighting } from '../../../art/lib/lighting';
import type { TimeOfDayName, WeatherName } from '../../../art/places/scenes/sceneSky';

export interface ShotPerson {
  face?: Face;
  name?: CastOutfitName;
  mood?: MoodName;
  look?: PlacedPortrait['look'];
  picture?: string;
  isPlayer?: boolean;
}

/** `tone` is the main colour of the story. */
export type ShotLighting = Lighting & { tone?: string };

export interface ComicShot {
  /** File of the background picture. */
  place?: string;
  lit: ShotLighting;
  palette?: readonly string[];
  /** The person who speaks first comes first. */
  people: ShotPerson[];
  thing?: string;
  speech: { text: string; by: number }[];
  caption?: string;
  isCaptionLast?: boolean;
  noise?: string;
  /** "over" looks over the shoulder of the user's character; "back" shows this character from behind. */
  view: 'wide' | 'back' | 'over' | 'middle' | 'close' | 'face';
  ground: 'place' | 'plain' | 'blaze';
  /** Number of earlier pictures that show the same place without people. */
  glimpse?: number;
  /** Scale of the people within this view. */
  near?: number;
  isLoud?: boolean;
  /** Resolution, relative to the normal width. */
  detail?: number;
  hour?: TimeOfDayName;
  weather?: WeatherName;
  isOther?: boolean;
}
