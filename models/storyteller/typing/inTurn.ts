import { taleOf } from '../../../world/tales';
import { namesOf } from '../names';
import { languageOf } from '../reading';
import { type Turn, textOf } from '../turn';
import { rightlyTyped } from '.';
import { wordsIn } from './letters';

/** What the player typed last may go on with what they typed before. */
const LATELY = 4;
/** As much of what the story has told is looked through for its own words. */
const MAX_SIGNS = 12_000;
const MAX_WRITTEN = 60_000;

/** The turn with the player's newest messages as they were meant, in a story and a message in English. */
export function withoutSlips(turn: Turn): Turn {
  const { messages, storyline, storylineId, newcomers = [], player } = turn;
  if (!(storyline.languageCode ?? 'en').startsWith('en')) return turn;
  const isTyped = (i: number) => i >= messages.length - LATELY && messages[i]!.role === 'user';
  if (!messages.some((_, i) => isTyped(i))) return turn;
  const readStory = () => {
    const told = messages
      .filter(({ role }) => role === 'assistant')
      .map(textOf)
      .join('\n')
      .slice(-MAX_SIGNS);
    // The stories of this house are known by heart.
    const written = taleOf(storylineId) ? '' : JSON.stringify(storyline).slice(0, MAX_WRITTEN);
    return new Set(wordsIn(`${told} ${written}`));
  };
  let words: ReadonlySet<string> | undefined;
  const people = [...(storyline.characterSnapshots ?? []), ...newcomers, player];
  const heard = {
    names: new Set(people.flatMap(({ name = '' }) => namesOf({ name }))),
    /** Only for words that no dictionary has. */
    get words() {
      words ??= readStory();
      return words;
    },
  };
  const meant = (typed: string) =>
    languageOf(typed, 'en') === 'en' || !languageOf(typed) ? rightlyTyped(typed, heard) : typed;
  return {
    ...turn,
    messages: messages.map((message, i) =>
      isTyped(i)
        ? {
            ...message,
            choices: message.choices.map(choice =>
              choice.content ? { ...choice, content: meant(choice.content) } : choice,
            ),
          }
        : message,
    ),
  };
}
