/*
 * Corrects typing errors in the player's latest messages before the storyteller reads them. The
 * names of the characters and the words of the story serve as extra vocabulary, so that they
 * aren't taken for errors. The given turn is never modified: the function returns it as it is if
 * there is nothing to correct, and otherwise a copy.
 */
import { findSampleStory } from '../../../world/sampleStories';
import { getCharacterNameParts } from '../names';
import { detectMessageLanguage } from '../reading';
import { type Turn, textOfMessage } from '../turn';
import { correctTypingErrors } from '.';
import { lowercaseWordsOf } from './letters';

/**
 * Counts messages of both sides, so in a regular exchange two of them are the player's.
 */
const MESSAGES_TO_CORRECT = 4;
const MAX_SEARCHED_TEXT_LENGTH = 12_000;
const MAX_WRITTEN = 60_000;

export function correctRecentMessages(turn: Turn): Turn {
  const { messages, storyline, storylineId, newcomers = [], player } = turn;
  // A storyline without a language code counts as English, and codes such as "en-GB" pass too.
  if (!(storyline.languageCode ?? 'en').startsWith('en')) return turn;
  const isTyped = (i: number) => i >= messages.length - MESSAGES_TO_CORRECT && messages[i]!.role === 'user';
  if (!messages.some((_, i) => isTyped(i))) return turn;
  const readStory = () => {
    const recentStoryText = messages
      .filter(({ role }) => role === 'assistant')
      .map(textOfMessage)
      .join('\n')
      .slice(-MAX_SEARCHED_TEXT_LENGTH);
    // Words of the built-in stories are already in the lexicon.
    const written = findSampleStory(storylineId) ? '' : JSON.stringify(storyline).slice(0, MAX_WRITTEN);
    return new Set(lowercaseWordsOf(`${recentStoryText} ${written}`));
  };
  let words: ReadonlySet<string> | undefined;
  const people = [...(storyline.characterSnapshots ?? []), ...newcomers, player];
  // Hand this object on as it is: spreading it would call the getter and read the whole story even
  // if no word needs it.
  const storyVocabulary = {
    names: new Set(people.flatMap(({ name = '' }) => getCharacterNameParts({ name }))),
    /** Computed only when a word is in no dictionary. */
    get words() {
      words ??= readStory();
      return words;
    },
  };
  // A text in which no language is detected, as may happen with a few words, is corrected as well.
  // One recognised as another language stays as typed.
  const meant = (typedText: string) =>
    detectMessageLanguage(typedText, 'en') === 'en' || !detectMessageLanguage(typedText)
      ? correctTypingErrors(typedText, storyVocabulary)
      : typedText;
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
