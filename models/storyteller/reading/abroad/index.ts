/*
 * Reads messages typed in German, Spanish or Japanese by means of one set of patterns for each
 * language. A message is first split into clauses, and each clause can then be parsed for its
 * action, its narration and whether it proposes or requests something. Classification is separate:
 * it tests the whole message against another list of patterns. An unsupported language gives one
 * unsplit part, a result without an action, or undefined, depending on the function.
 */
import { table } from '../../../../kit/table';
import type { CommonActionKind, PlayerMessageKind } from '../../../../world/story';
import type { MessagePart } from '../messagePart';
import { withUnicodeWordBoundaries } from './remarkPatterns';
import * as de from './remarkPatternsDe';
import * as es from './remarkPatternsEs';
import * as ja from './remarkPatternsJa';
import type { SentencePatterns } from './sentencePatterns';
import { germanSentencePatterns as tellDe } from './sentencePatternsDe';
import { spanishSentencePatterns as tellEs } from './sentencePatternsEs';
import { japaneseSentencePatterns as tellJa } from './sentencePatternsJa';

const tongues: Record<string, SentencePatterns> = table({ de: tellDe, es: tellEs, ja: tellJa });

/**
 * Cuts at clause borders first and then at "and", but the latter only in sentences about the
 * player's own actions. "Ich gehe und singe" becomes "Ich gehe" and "ich singe".
 */
export function splitNonEnglishMessage(
  typedText: string,
  language: string,
  characterNames: readonly string[],
): MessagePart[] {
  const tongue = tongues[language];
  const text = typedText.replace(/[„“”"«»「」]/g, ' ').trim();
  if (!tongue) return text ? [{ ...emptyPart, text, isQuestion: /\?\s*$/.test(text) }] : [];
  // Kept across clauses, so that a part without a name goes to the character named last.
  let to: string | undefined;
  const parts = text.split(tongue.clauses).flatMap((sentence, i) => {
    // Skipped pieces still use up an index, so the sentence numbers of the parts can have gaps.
    if (!/[\p{L}\d]/u.test(sentence ?? '')) return [];
    const [first = '', ...others] = tongue.own.test(sentence) ? sentence.split(tongue.joined) : [sentence];
    // German needs its subject repeated, or the later clauses would no longer count as the
    // player's own. Spanish verbs show the person by their ending.
    const subject = /^(?:\p{L}+,? )*?ich\b/iu.test(first) ? 'ich ' : '';
    return [first, ...others.map(other => subject + other)].flatMap((clause, at): MessagePart[] => {
      const plain = clause.trim();
      const addressedName = characterNames.find(
        name =>
          plain.toLowerCase().startsWith(name.toLowerCase()) || plain.toLowerCase().endsWith(` ${name.toLowerCase()}`),
      );
      to = addressedName ?? to;
      // A bare call such as "Hey Emil" (8 characters, the name has 4) makes no part of its own,
      // but has already set the addressee for what follows.
      if (addressedName && plain.length <= addressedName.length + 4) return [];
      return [
        {
          ...emptyPart,
          text: plain,
          to,
          isQuestion: tongue.asks.test(plain),
          isRefused: !tongue.asks.test(plain) && tongue.refuses.test(plain),
          sentence: i,
          isFirst: at === 0,
        },
      ];
    });
  });
  return parts.slice(0, MAX_PARTS);
}

const MAX_PARTS = 6;
const emptyPart: MessagePart = {
  text: '',
  isQuoted: false,
  isQuestion: false,
  isRefused: false,
  isSupposed: false,
  sentence: 0,
  isFirst: true,
};

interface ToldAbroad {
  /** The action as narrated to the player. */
  narratedAction?: string;
  reactionKind?: CommonActionKind;
  proposes: boolean;
  bids: boolean;
}

export function parseNonEnglishMessagePart(
  text: string,
  language: string,
  findNameSpelling: (word: string) => string | undefined,
): ToldAbroad {
  const tongue = tongues[language];
  if (!tongue) return { proposes: false, bids: false };
  // The deeds are written in lower case without the "i" flag. The first match wins, so their order
  // matters.
  const [reactionKind] = tongue.deeds.find(([, verbs]) => verbs.test(text.toLowerCase())) ?? [];
  const proposes = tongue.proposes.test(text);
  // "Darf ich" doesn't begin with the subject, so proposals have to be let in separately. For
  // other clauses a matching verb is ignored, because somebody else may be acting.
  const isOwn = tongue.own.test(text) || proposes;
  return {
    reactionKind: isOwn ? reactionKind : undefined,
    narratedAction: isOwn ? tongue.narrate(text, findNameSpelling) : undefined,
    proposes,
    bids: tongue.bids.test(text),
  };
}

/**
 * Converted once on loading. The conversion drops the flags of the patterns, which is why the
 * message is put in lower case before each test.
 */
const patternsByLanguage = new Map(
  Object.entries({ de, es, ja }).map(([code, language]) => [
    code,
    language.remarkPatterns.map(([messageKind, words]) => [messageKind, withUnicodeWordBoundaries(words)] as const),
  ]),
);

/** Returns undefined for English and unsupported languages. */
export function classifyNonEnglishMessage(language: string, typedText: string): PlayerMessageKind | undefined {
  const known = patternsByLanguage.get(language);
  return known && (known.find(([, words]) => words.test(typedText.toLowerCase()))?.[0] ?? 'speech');
}
