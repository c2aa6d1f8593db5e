/*
 * Supplies replies that need no fact of the story, as templates in which {who} or {Who} holds the
 * speaker’s place. A question about what the player carries is settled first, from the remembered
 * text. Anything else goes through a table of patterns, and the draft reply picks among the lines
 * of the first one that fits.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { ReplyInProgress } from '../replyInProgress';

export const reactionsToSurprisingSecret = [
  '“Say that again,” says {who}.',
  '“I had no idea,” says {who}, very quietly.',
];

export const reactionsToExposedSecret = [
  '{Who} looks away, and does not deny it.',
  '“I can explain,” says {who}.',
  '{Who} goes red, and says nothing.',
];

export const refusalsToDiscussSecret = ['“I’d rather not talk about that,” says {who}.'];

const generalQuestions: [RegExp, string[]][] = [
  [
    /^(?:can|could|may|shall) (?:i|we)\b|^(?:do|did|can) you (?:hear|see|understand|remember) (?:me|it|that|this|him|her|them)$/,
    ['“Yes,” says {who}.'],
  ],
  [
    /^how (?:are|have) you\b|^are you (?:ok|okay|all right|alright|well|fine|hurt)\b/,
    ['“Well enough,” says {who}.', '“I’ll manage,” says {who}.', '“I’ve been better,” says {who}.'],
  ],
  [/^(?:(?:do you )?(?:hear|see|find) )?anything(?: else)?$/, ['“Nothing,” says {who}.']],
  [/^do you (?:really )?(?:like|love|trust|hate|miss) me\b/, refusalsToDiscussSecret],
  [
    /^(?:(?:do|would) you (?:two |all |both )?)?(?:want|like|care for|care) (?:to|some|one|an?)\b/,
    ['“I’d like that,” says {who}.'],
  ],
  [
    /\b(?:do|would) you (?:want|like|prefer|need|mind)\b|\b(?:should|shall) (?:i|we) (?:do|put|use|cut|make)\b|\bwhat .+ for you\b/,
    ['“I’ll leave that to you,” says {who}.', '“You choose,” says {who}.', '“I don’t mind,” says {who}.'],
  ],
  [
    /^(?:what if|how about|why don't|should|shall) we\b/,
    ['“All right,” says {who}.', '“We could try that,” says {who}.'],
  ],
  [/^you\b/, ['“Yes,” says {who}.']],
  [/^(?:do|have) you (?:still )?(?:got|have|sell|keep)\b/, ['“I’ll have a look,” says {who}.']],
  [
    /^(?:do|are|did|have|were|had) you (?!know\b)/,
    ['“Why do you ask?” says {who}.', '“Sometimes I wonder,” says {who}.'],
  ],
  [/\b(?:would|do|did) you (?:\p{L}+ )?(?:think|feel|say|give|do)\b/u, ['“I’d have to think about that,” says {who}.']],
  // Characters can't say "I don't know" about themselves.
  [/^(?:(?:and|so|but) )?(?:what|why|how|when|where|who)\b.* you\b/, refusalsToDiscussSecret],
];

export function answerWithoutStoryKnowledge(draftReply: ReplyInProgress, questionText: string): string | undefined {
  const [, held = ''] = /^(?:do|have) i (?:still )?(?:have|got) (?:the|my|an?) (.+)$/.exec(questionText) ?? [];
  // “do i still have the key” leaves “key”, which “You take the old key” satisfies. [^.]* keeps
  // verb and thing within one sentence.
  const taking = new RegExp(`\\bYou (?:take|grab|pick up|pocket|get)\\b[^.]* ${escapeRegExp(held)}\\b`);
  if (held) return taking.test(draftReply.memory.all) ? '“You have,” says {who}.' : '“Not yet,” says {who}.';
  const lines = generalQuestions.find(([words]) => words.test(questionText))?.[1];
  // Without a matching pattern this gives undefined, not a line.
  return lines && draftReply.pickUnusedLineOrFirst(lines);
}
