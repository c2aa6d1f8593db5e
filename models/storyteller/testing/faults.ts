/*
 * Searches a played chat for faults in the text of the replies and returns one line for each
 * finding. It walks through the messages once, remembering what the player typed last and in which
 * reply each longer sentence was last told. Numbered options are kept out of the text that is
 * checked, and several checks apply to English stories only.
 */
import type { Message } from '@/types/message';
import type { Story } from '../../../world/story';
import { textOfMessage } from '../turn';

/**
 * A sentence may return after exactly 30 replies; 29 are too few.
 */
const MIN_REPLIES_BETWEEN_REPEATS = 30;
/**
 * A run of this many words is already reported, while five in a row pass.
 */
const MAX_REPEATED_PLAYER_WORDS = 6;

/**
 * Each pattern reports at most its first match in a reply. The article rule leaves out "a" before
 * "u" and "an" before "h", because "a unit" and "an hour" are right.
 */
const broken: [RegExp, string][] = [
  [/(?<!\{)\{+\w+\}+|undefined|\[object|NaN/, 'a gap that was not filled'],
  [/(?:^|\n\n|[.!?] )\p{Ll}/u, 'a sentence that begins small'],
  [/[\p{L}\d,;]\s*(?:\n\n|$)/u, 'a paragraph without an end'],
  [/\b(the|a|an|to|of|you|your|my|is|in|and|with) \1\b/i, 'a word twice'],
  [
    /\b(?:[Tt]he|[Aa]n?) (?:the|an?|your|my|his|her)\b|\byou (?:give|hand|show|tell) you\b/,
    'words that do not go together',
  ],
  [/\b[Aa] [aeio]\p{Ll}+|\b[Aa]n [^aeiouh\W]\p{Ll}/u, 'the wrong article'],
  [/ {2}| [,.;!?]/, 'a blank too many'],
];

const isOption = (paragraph: string) => /^\d\. /.test(paragraph);
/**
 * The lookbehind keeps the end mark and any closing quote with their sentence. Sentences of seven
 * words or fewer are dropped, so short phrases may recur freely.
 */
const sentencesOf = (text: string) =>
  text
    .split('\n\n')
    .filter(paragraph => !isOption(paragraph))
    .flatMap(paragraph => paragraph.split(/ (?<=[.!?…][”*]* )/))
    .filter(sentence => sentence.split(' ').length > 7);

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('’', "'")
    .match(/[\p{L}\d']+/gu) ?? [];

const toSecondPerson = (text: string) =>
  text
    .replace(/\bi['’]m\b/gi, "you're")
    .replace(/\b(i|me)\b/gi, 'you')
    .replace(/\bmy\b/gi, 'your');

export function findPlaythroughFaults(messages: Message[], story: Story): string[] {
  const { language = 'en' } = story;
  const written = [...story.opening, JSON.stringify(story.storyContent)].join(' ');
  const faults: string[] = [];
  const last = new Map<string, number>();
  let typedText = '';
  let reply = 0;
  for (const message of messages) {
    const text = textOfMessage(message);
    if (message.role === 'user') {
      typedText = text;
      continue;
    }
    const found = (what: string, where: string) => faults.push(`reply ${reply}, to "${typedText}": ${what}: ${where}`);
    const narration = text
      .split('\n\n')
      .filter(paragraph => !isOption(paragraph))
      .join('\n\n');
    if (!narration) found('nothing', text);
    // Reply 0 is the opening, which is exempt from these patterns.
    if (reply && language === 'en')
      for (const [pattern, what] of broken) {
        // The lower bound matters, because a negative start would make `slice` count from the end
        // of the text.
        const at = narration.search(pattern);
        if (at >= 0) found(what, narration.slice(Math.max(0, at - 30), at + 50));
      }
    if (language === 'en' && narration.split('“').length !== narration.split('”').length)
      found('quotes that do not close', narration.slice(0, 80));
    for (const sentence of sentencesOf(text)) {
      const before = last.get(sentence);
      // The author may have written the sentence more than once.
      if (written.split(sentence).length > 2) continue;
      // A sentence told twice within one reply is found too, with a distance of 0. The map is
      // updated afterwards, so the distance runs from the latest telling.
      if (before !== undefined && reply - before < MIN_REPLIES_BETWEEN_REPEATS)
        found(`told ${reply - before} replies before`, sentence);
      last.set(sentence, reply);
    }
    const said = narration.match(/“[^“”]*”/g)?.join(' ') ?? '';
    // The spaces around the speech and around each run make whole words match, so a run ending in
    // "cat" isn't found in "cats".
    const [own, words] = [wordsOf(toSecondPerson(typedText)), ` ${wordsOf(said).join(' ')} `];
    for (let i = 0; i + MAX_REPEATED_PLAYER_WORDS <= own.length; i++) {
      const run = own.slice(i, i + MAX_REPEATED_PLAYER_WORDS).join(' ');
      if (!words.includes(` ${run} `)) continue;
      found('the player’s own words', run);
      break;
    }
    reply++;
  }
  return faults;
}
