/*
 * Works out whom a question concerns and who speaks a line, and rewords lines for another speaker
 * or for a repetition. Everything rests on patterns: lower-case English for the player's text, and
 * curly quotes followed by a verb and a name for narration. Where no pattern fits, the result is
 * mostly undefined, and `{who}` stays in adapted lines as a placeholder.
 */
import { getCharacterNameParts, guessCharacterGender, narrationNameOf } from './names';
import type { ReplyInProgress } from './replyInProgress';

type Role = ReplyInProgress['respondingCharacter'];

export const extractQuestionText = ({ part, parsedPart }: ReplyInProgress): string => {
  const text = part?.text ?? parsedPart.text;
  const reportedQuestion =
    /^(?:i )?ask (?:\S+ ){0,3}?(?=(?:who|whose|what|where|when|why|how|which|if|whether|about)\b)(.+)$/.exec(text)?.[1];
  if (!reportedQuestion)
    return (parsedPart.question ?? text).length < text.length && part?.isQuestion
      ? text
      : (parsedPart.question ?? text);
  // Turns reported speech into a direct question: "ask finn where he hid his coat" gives "where
  // you hid your coat". Only the first pronoun of each kind is replaced, since later ones may mean
  // somebody else.
  return reportedQuestion.replace(/\b(?:he|she|they)\b(?:'s|'re)?/, 'you').replace(/\b(?:his|her|their)\b/, 'your');
};

/** The mentioned character may be the one who is asked. */
export function findMentionedCharacter(
  { presentCharacters, respondingCharacter, memory, about }: ReplyInProgress,
  text: string,
): Role | undefined {
  const words = text.split(/[^\p{L}]+/u);
  const others = presentCharacters.filter(role => role !== respondingCharacter);
  const named = others.find(role => getCharacterNameParts(role).some(name => words.includes(name)));
  if (named) return named;
  // The question may use a noun instead of the name: "Why is the boy wet?"
  const [, noun] = /\b(?:the|that|this) (?:\p{L}+ )?(\p{L}+)\b/u.exec(text) ?? [];
  const described = noun && presentCharacters.find(role => role.alias?.split('|').includes(noun));
  if (described) return described;
  const gender = /\b(?:he|him|his)\b/.test(text) ? 'him' : /\b(?:she|hers?)\b/.test(text) ? 'her' : undefined;
  if (!gender) return undefined;
  // The character already talked about wins if the gender agrees or can't be guessed.
  if (about && [gender, undefined].includes(guessCharacterGender(about))) return about;
  const meant = others.filter(role => guessCharacterGender(role) === gender);
  // The character named last in the newest reply is the likeliest: position 80 beats 12. Those not
  // named get -1 and keep their order among themselves.
  const place = (role: Role) => memory.newestReply.lastIndexOf(narrationNameOf(role));
  return meant.sort((a, b) => place(b) - place(a))[0];
}

/**
 * The name runs to the next punctuation mark, so it may include more words, as in “No,” says Finn
 * and turns away. Hence the comparison by prefix in `findSpeakerOfLine`.
 */
const speaking = /” (?:says|asks|whispers|calls|murmurs|shouts|yells|reads|mutters) ([^.,:;“”]{2,40})/;

/** Returns the speaker of a line: undefined if the line has no speech, null if the speaker isn't present. */
export function findSpeakerOfLine(
  {
    presentCharacters,
    storyContext: { roles, storyContent },
  }: Pick<ReplyInProgress, 'presentCharacters' | 'storyContext'>,
  line: string,
): Role | undefined | null {
  const name = speaking.exec(line)?.[1];
  if (!name) return undefined;
  // "The Duke" is short for the Duke of Ard.
  const isThey = (role: Pick<Role, 'name' | 'called'>) =>
    name.startsWith(narrationNameOf(role)) || narrationNameOf(role).startsWith(`${name} `);
  const speaker = presentCharacters.find(isThey);
  if (speaker) return speaker;
  const scenes = [storyContent, ...storyContent.acts.flat()];
  const others = scenes
    .flatMap(({ others = [] }) => others)
    .concat(storyContent.acts.flat().flatMap(({ guest }) => guest ?? []));
  // Null needs a known character who is absent; a name that fits nobody in the story gives
  // undefined, as if there were no speech.
  return [...roles, ...others].some(isThey) ? null : undefined;
}

const waysToDefer = ['leaves that to {them}.', 'makes room for {them}.', 'lets {them} say it.'];

export const referQuestionToCharacter = (draftReply: ReplyInProgress, to: Role): string => {
  // The replacement is a function so that a `$` in a name isn't read as a pattern.
  const lines = waysToDefer.map(line => line.replace('{them}', () => narrationNameOf(to)));
  return draftReply.pickUnusedLineOrFirst(lines);
};

export const shortenRepeatedLine = (line: string): string | undefined => {
  const [, said, speakerName] =
    /^“([^“”]{2,90})” (?:says|asks) ([^.,:;“”]{2,40}?)(?=[.,]| and | from | to )/.exec(line) ?? [];
  // “Run!” says Finn, backing away. becomes “Run!” says Finn again. Whatever follows the name is
  // dropped.
  if (said) return `“${said}” says ${speakerName} again.`;
  const written = /\*([^*]{3,90})\*,? (?:it|he|she|they) (?:says?|reads?|has|have)\b/.exec(line)?.[1];
  return written && `*${written}*, it says, as it did before.`;
};

/**
 * Words that tie a line to its speaker: the first person, and forms of address that suit only
 * certain characters.
 */
const ofOneself = /\b(?:i|me|my|mine|myself|we|us|our|ours|dear|love|darling|honey|sir|gaffer|brat|clerk|bor|ma’am)\b/i;

/** Lets the character who was asked give another one's answer, unless it contains "I" or "my". */
export function adaptLineToAskedCharacter(line: string, askedCharacter: Role): string | undefined {
  const [, first = '', after = ''] = /^(“[^“”]+”) (?:says|asks) [^.,:;“”]{2,40}([.,] “[^“”]+”|\.)/.exec(line) ?? [];
  // A line that names the asked character is rejected too, because they would speak of themselves
  // by name.
  const names = getCharacterNameParts(askedCharacter);
  const isCommon = (text: string) =>
    !ofOneself.test(text) &&
    !names.some(name =>
      text
        .toLowerCase()
        .split(/[^\p{L}]+/u)
        .includes(name),
    );
  // Lines in a character's personal style can't be said by another one.
  if (!first || /^“\*[^*]* [^*]*\*”$/.test(first) || !isCommon(first)) return undefined;
  // If only the second quote is personal, it is dropped after a full stop. After a comma the
  // sentence would be left unfinished, so the whole line is given up.
  if (isCommon(after)) return `${first} says {who}${after}`;
  return after.startsWith(',') ? undefined : `${first} says {who}.`;
}
