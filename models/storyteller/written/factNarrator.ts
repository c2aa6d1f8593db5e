/*
 * Puts the author's facts into a reply, either as plain narration or in the voice of the character
 * who responds. One function picks the facts that are still new, and the others turn facts into
 * text while recording them in the reply in progress. The narrator is bound to one story and its
 * codex, whereas the reply is passed in with each call. A separate check compares a player's
 * message with a condition that the author wrote.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SampleCharacter } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import type { ReplyInProgress } from '../replyInProgress';
import type { CompiledStory } from '.';
import { addSpeakerToLine, type ParsedStoryCharacter } from './characters';
import type { CodexReader } from './codexReader';
import { findWordMeaningsAndGroups, type StoryFact } from './facts';

/** `least` is the minimum share of the condition's words that the message must contain. */
export function isAuthorConditionMet(condition: string, typedText: string, least = 0.6): boolean {
  const said = findWordMeaningsAndGroups(typedText);
  // Entries that start with "~" don't count on the condition's side. With four words left and a
  // share of 0.6, three must occur in the message. A condition without words is always met.
  const words = [...findWordMeaningsAndGroups(condition)].filter(word => !word.startsWith('~'));
  return words.filter(word => said.has(word)).length >= words.length * least;
}

/**
 * The returned test covers both the reply being written and the earlier story. For the latter it
 * compares only the last 30 characters, without the final one, so a changed opening still counts
 * as told.
 */
export const createUntoldTextFilter =
  ({ memory, hasWritten }: ReplyInProgress) =>
  (text: string) =>
    // The beginning differs when a character tells it: "Teo tells you that he runs the kiosk".
    !hasWritten(text) && !memory.mentioned(text.slice(text.indexOf(' ') + 1, -1).slice(-30));

export type FactNarrator = ReturnType<typeof createFactNarrator>;

export function createFactNarrator({ people, facts: all }: CompiledStory, codex: CodexReader) {
  const personOf = ({ name }: SampleCharacter) => people.find(({ role }) => role.name === name);

  // Codex entries that belong to the facts are opened as steps of the reply, before the texts are
  // used.
  function narrate(draftReply: ReplyInProgress, facts: readonly StoryFact[]): string {
    for (const { slug } of facts) if (slug) draftReply.steps.push(...codex.open(slug));
    return facts.map(({ text }) => draftReply.use(text)).join(' ');
  }

  function say(draftReply: ReplyInProgress, facts: readonly StoryFact[]): string {
    const text = narrate(draftReply, facts);
    if (draftReply.respondingCharacter.isSilent) return text;
    // A character who was not compiled with the story has only the narration name and no pronoun.
    const {
      short = narrationNameOf(draftReply.respondingCharacter),
      names = [short],
      pronoun,
    } = personOf(draftReply.respondingCharacter) ?? {};
    const namePattern = names.map(escapeRegExp).join('|');
    // "Teo says that the kiosk is closed." becomes a spoken line, "The kiosk is closed." Clauses
    // that begin with a personal pronoun such as "he" don't match, because their wording would be
    // wrong in the speaker's mouth.
    const reportedSpeech = new RegExp(
      `^(?:${namePattern}) (?:says|claims|insists) (?:that )?((?:the|an?|it|there|nobody|everybody) .+)$`,
      'u',
    ).exec(text)?.[1];
    if (reportedSpeech) return addSpeakerToLine(upperFirst(reportedSpeech), short);
    const own = [...names, upperFirst(pronoun ?? short)].find(name => text.startsWith(`${name} `));
    const rest = own && text.slice(own.length + 1);
    // Both "Teo runs the kiosk." and "He runs the kiosk." become "Teo tells you that he runs the
    // kiosk."
    if (pronoun && rest && /^\p{Ll}/u.test(rest)) return `${short} tells you that ${pronoun} ${rest}`;
    // Text that names the character or already contains a quotation stays narration.
    return names.some(name => text.includes(name)) || text.includes('“') ? text : addSpeakerToLine(text, short);
  }

  /** Characters only tell secrets that are about themselves. */
  const isSecretOf = ({ names, pronoun }: ParsedStoryCharacter, fact: StoryFact) =>
    fact.isHidden === true &&
    (new RegExp(
      names
        .map(escapeRegExp)
        .map(name => `^${name}\\b|\\b${name}’s |\\b(?:but|except|told|with|was) ${name}\\b`)
        .join('|'),
    ).test(fact.text) ||
      (fact.text.toLowerCase().startsWith(`${pronoun} `) &&
        names.some(name => all.beside(fact, -1)?.text.includes(name))));

  /** Returns the facts that are new to the player, else the sentences that follow them in the author's text. */
  function newsIn(draftReply: ReplyInProgress, facts: readonly StoryFact[]): StoryFact[] {
    const isNew = createUntoldTextFilter(draftReply);
    const open = facts.filter(({ text }) => isNew(text));
    // The following sentence is considered only when there were facts and all of them have been
    // told. It must begin with a word that ties it to the one before, since it would otherwise
    // start a new subject.
    const next = facts.length && !open.length ? all.beside(facts.at(-1)!, 1) : undefined;
    const goesOn = next && /^(?:He|She|They|It|His|Her|Their|That|This|But|And)\b/.test(next.text);
    return goesOn && isNew(next.text) ? [next] : open;
  }

  return { personOf, narrate, say, isSecretOf, newsIn };
}
