import type { CastOutfitName } from '../../../art/covers/posters';
import type { PlacedPortrait } from '../../../art/covers/posters/figure';
import type { Face } from '../../../art/heads/face';
import type { MoodName } from '../../../art/heads/moods';
import type { Lighting } from '../../../art/lib/lighting';
import type { HourName, WeatherName } from '../../../art/places/scenes/sceneSky';

export interface ShotPerson {
  face?: Face;
  /** Name of a cast member, who looks as in their portrait. */
  name?: CastOutfitName;
  mood?: MoodName;
  look?: PlacedPortrait['look'];
  picture?: string;
  /** The person is the user's character, who is shown only as a silhouette from behind. */
  isPlayer?: boolean;
}

/** Light of a shot; `tone` is the main colour of the story. */
export type ShotLighting = Lighting & { tone?: string };

export interface ComicShot {
  /** File of the background picture. */
  place?: string;
  lit: ShotLighting;
  palette?: readonly string[];
  /** People in the picture; the one who speaks first comes first. */
  people: ShotPerson[];
  thing?: string;
  speech: { text: string; by: number }[];
  caption?: string;
  isCaptionLast?: boolean;
  noise?: string;
  /**
   * Distance of the camera, from far to near. "over" looks over the shoulder of the user's character; "back" shows this
   * character from behind, in front of the place.
   */
  view: 'wide' | 'back' | 'over' | 'middle' | 'close' | 'face';
  ground: 'place' | 'plain' | 'blaze';
  /** Number of earlier pictures that show the same place without people. */
  glimpse?: number;
  /** Scale of the people within this view. */
  near?: number;
  isLoud?: boolean;
  /** Resolution, relative to the normal width. */
  detail?: number;
  hour?: HourName;
  weather?: WeatherName;
  isOther?: boolean;
}
