/*
 * Builds a fixed list of animated pictures for comments, each with the text by which it can be
 * found. One helper turns a short row of id, title, keywords and an optional size into a full
 * record, and derives the three media references from the id. The id is therefore also a file
 * name: changing it means renaming both the animation and its still.
 */
import type { CommentGif } from '@/types/comment';
import { createMediaRef } from '../kit/mediaRef';

/**
 * Adds the search text to the comment type, so an entry can be used wherever a CommentGif is
 * expected.
 */
interface Gif extends CommentGif {
  /** Words by which this picture is found. */
  words: string;
}

/**
 * The title is part of the search text, and everything is in lower case, so a query has to be
 * lowered too before it is compared. 'nope' gets the words 'nope no disagree never shake'. The
 * address and the preview share one file, while the poster is a separate '-still' file. The size
 * default replaces the whole pair: a row without one is 240 by 220, and a row cannot give the
 * width alone.
 */
const gif = (id: string, title: string, words: string, [width, height] = [240, 220]): Gif => ({
  id,
  title,
  words: `${title} ${words}`.toLowerCase(),
  url: createMediaRef(`gifs/${id}.webp`),
  previewUrl: createMediaRef(`gifs/${id}.webp`),
  posterUrl: createMediaRef(`gifs/${id}-still.webp`),
  width,
  height,
});

export const gifs: Gif[] = [
  gif('laughing', 'Ha ha ha', 'laugh funny lol joke', [240, 200]),
  gif('crying', 'I’m fine', 'cry sad tears sob not okay', [240, 240]),
  gif('shock', 'What', 'shock surprise omg wow scream', [200, 260]),
  gif('love', 'My heart', 'love hearts aww sweet crush', [220, 260]),
  gif('popcorn', 'Go on', 'popcorn watch drama tell', [240, 240]),
  gif('goose', 'Honk', 'goose bird angry chaos', [240, 240]),
  gif('yes', 'Yes', 'agree right correct jump happy'),
  gif('nope', 'Nope', 'no disagree never shake'),
  gif('twenty', 'Natural 20', 'nat dice roll win lucky d20'),
  gif('one', 'Oh no', 'nat 1 natural one dice roll fail unlucky d20'),
  gif('party', 'We did it', 'party confetti win celebrate', [260, 260]),
  gif('dance', 'My song', 'dance music groove happy'),
  gif('sleepy', 'One more page', 'sleep tired read book late night', [260, 220]),
  gif('lightning', 'Plot twist', 'lightning twist thunder surprise', [260, 220]),
  gif('angry', 'How dare he', 'angry rage mad villain', [260, 220]),
  gif('tea', 'Tell me more', 'tea gossip listen', [260, 220]),
  gif('leaving', 'I saw nothing', 'turn away leave spoiler', [280, 190]),
  gif('running', 'Bye', 'run away escape fast', [280, 180]),
  gif('peek', 'Psst', 'peek hide secret hello', [240, 200]),
  gif('applause', 'Bravo', 'applause clap roses stage well done'),
  gif('think', 'Wait', 'think hmm idea wonder', [240, 240]),
  gif('rain', 'So sad', 'rain sad cry alone', [220, 260]),
  gif('sneak', 'Nobody knows', 'sneak stealth thief quiet', [280, 180]),
  gif('cake', 'For you', 'cake birthday gift thank', [240, 240]),
  gif('moon', 'Alone again', 'moon night lonely melancholy', [220, 260]),
  gif('candle', 'Good night', 'candle sleep dark bye', [220, 260]),
];
