/*
 * Holds the sample characters and stories of the sister edition and converts them into the shapes
 * that the store keeps. The samples are constants, the same for all users, and both the import and
 * the mirrored sample story go through the two converters. A converter sets neither id nor owner,
 * so the caller spreads these over the result and can replace defaults such as the visibility in
 * the same step.
 */
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { createMediaRef } from '../../kit/mediaRef';

export interface SisterCharacter {
  /**
   * The id of an imported character is derived from this key and the user's id, so with a changed
   * key a character imported earlier would be offered again.
   */
  key: string;
  name: string;
  summary: string;
  about: string;
  picture: string;
}

export interface SisterStoryline {
  /**
   * Also the key of the sample messages and, with “chat-” in front, the item id of the chat.
   */
  key: string;
  title: string;
  category: string;
  summary: string;
  plot: string;
  /**
   * Becomes the single entry of firstMessages, which is why an imported chat counts one message
   * more than its sample turns.
   */
  opening: string;
  picture: string;
  /**
   * May be empty: the list then shows a castCount of 0, and the story is stored with no snapshots.
   * These characters come along with their story and are not in sisterCharacters, so they aren't
   * offered by themselves.
   */
  cast: SisterCharacter[];
}

/**
 * The order matters, as offers derive visibility and date from the position: the first is listed
 * as public and 20 days old, the others as private and 32 and 44 days old.
 */
export const sisterCharacters: SisterCharacter[] = [
  {
    key: 'tansy',
    name: 'Tansy Holt',
    summary: 'Rescues people from avalanches, and then tells them off.',
    about:
      'Tansy keeps the hut below the pass. She has dug out forty-one travellers and liked six of them. She talks fast when she is frightened, and she is never frightened of the mountain.',
    picture: 'faces/borrowed-winters/player.webp',
  },
  {
    key: 'corin',
    name: 'Corin Vale',
    summary: 'Night watchman of a castle that nobody has attacked in years.',
    about:
      'Corin walks the wall from dusk to dawn and writes down what he sees. Mostly it is owls. He would like it to be something else, once, and is quite unprepared for it.',
    picture: 'faces/hollin-moor/player.webp',
  },
  {
    key: 'bram',
    name: 'Bram Halloran',
    summary: 'Sells lanterns that show what a room looked like yesterday.',
    about:
      'Bram has a stall at the night market, a very long scarf, and a rule: no refunds for what you saw. He knows everybody’s yesterday, and is careful with it.',
    picture: 'faces/orrin-deep/player.webp',
  },
];

/**
 * The order matters here too: the first is listed as public, and the dates lie 9, 40 and 71 days
 * back. The first two have sample messages under their keys and so give a chat as well; the third
 * gives a story only.
 */
export const sisterStorylines: SisterStoryline[] = [
  {
    key: 'midnight-bakery',
    title: 'The Bakery That Opens at Midnight',
    category: 'sliceOfLife',
    summary:
      'The bread is ordinary. The customers are not, and the night shift is yours. Rule one: never ask what the rolls are for.',
    plot: 'A small bakery opens at midnight for customers who cannot come by day: ghosts, night nurses, a retired river. Pip Marlow owns it and has never told anybody why. Each night somebody orders what is not on the list.',
    opening:
      'The bell over the door rings at one minute past midnight. Nobody has come in.\n\n“Evening,” says Pip to the space in front of the counter, and puts two rolls into a bag. The bag lifts off by itself. “He’s shy,” says Pip to you. “Apron’s behind the door. Can you *count*? It’s mostly counting.”',
    picture: 'scenes/villain-probation-dawn.webp',
    cast: [
      {
        key: 'pip',
        name: 'Pip Marlow',
        summary: 'Baker. Wears a tie to work, in case it is an occasion.',
        about:
          'Pip has flour on his glasses and a red tie that he takes off for nobody. He is kind to every customer and truthful to none. He is afraid of closing time.',
        picture: 'faces/villain-probation/player.webp',
      },
    ],
  },
  {
    key: 'one-light-on',
    title: 'One Light Still On',
    category: 'mystery',
    summary:
      'Four in the morning, snow, and a whole city asleep but for one window. Somebody in it is holding up a sign with your name.',
    plot: 'Every night one window stays lit, and each night it is another one. Wren Adair has kept a map of them for a year. Tonight the window is across from hers, and whoever stands in it knows you.',
    opening:
      'Your phone says 04:04. A number that you do not know has written: *Don’t turn your light on. You’re the only other one awake. Look across.*\n\nAcross the street, behind the one bright window, somebody holds a sheet of paper against the glass.',
    picture: 'scenes/wrong-window-snow.webp',
    cast: [
      {
        key: 'wren',
        name: 'Wren Adair',
        summary: 'Sleeps by day, maps lit windows by night.',
        about:
          'Wren wears the same hoodie all winter and trusts maps more than people. She answers questions with better questions. A year ago her brother’s window stayed lit, and then it did not.',
        picture: 'faces/wrong-window/player.webp',
      },
    ],
  },
  {
    key: 'above-the-pines',
    title: 'The House Above the Pines',
    category: 'horror',
    summary:
      'You have inherited a house with eleven lit windows. You have been through it twice, and counted ten rooms.',
    plot: 'The house above the pines belongs to you now. It is polite. It moves the stairs closer for tired people. It would like very much for somebody to stay, and it has a room that it has not shown yet.',
    opening:
      'The key turns before you have turned it.\n\nInside it is warm, which it should not be: nobody has lived here for nine years. On the table stands a plate of soup. It is the kind you like. There is a second plate.',
    picture: 'scenes/hollin-moor-dusk.webp',
    cast: [],
  },
];

/**
 * One text fills both description and promptDescription. Width and height are fixed values, not
 * measured from the picture, so a new picture should have the same 3:5 shape.
 */
export const sisterCharacterToCharacter = ({
  name,
  summary,
  about,
  picture,
}: SisterCharacter): Omit<Character, '_id'> => ({
  name,
  descriptionSummary: summary,
  description: about,
  promptDescription: about,
  cover: { url: createMediaRef(picture), type: 'image', width: 600, height: 1000 },
  visibility: 'private',
  languageCode: 'en',
  contentRating: 'sfw',
  version: 1,
  tags: [],
  media: [],
});

/**
 * Key and cast are not carried over: the caller adds characterSnapshots and the _id once the
 * characters are in the store. Imports keep “private”, while addSisterSampleWorks replaces it.
 */
export const sisterStorylineToStoryline = ({
  title,
  category,
  summary,
  plot,
  opening,
  picture,
}: SisterStoryline): Omit<Storyline, '_id'> => ({
  title,
  category,
  plotSummary: summary,
  plot,
  promptPlot: plot,
  firstMessages: [opening],
  cover: { url: createMediaRef(picture), type: 'image', width: 1152, height: 2048 },
  visibility: 'private',
  languageCode: 'en',
  contentRating: 'sfw',
  version: 1,
  tags: [],
  media: [],
});
