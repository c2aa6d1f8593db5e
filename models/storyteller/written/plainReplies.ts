import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { ReplyInProgress } from '../replyInProgress';

/** Replies to remarks about subjects that the author hasn't written about. */
export const listening = [
  '{Who} nods.',
  '{Who} looks at you for a moment.',
  '{Who} thinks about that.',
  '{Who} listens.',
];

/** Replies to questions about a secret. */
export const reluctant = [
  '“I’d rather not talk about that,” says {who}.',
  '“Not now,” says {who}.',
  '“Ask me something else,” says {who}.',
];

export const unknown = [
  '“I don’t know,” says {who}.',
  '“I couldn’t tell you,” says {who}.',
  '“I wish I knew,” says {who}.',
  '“I’ve no idea,” says {who}.',
];

/** Tells that an action is done which can't be repeated in whole. */
export const donePlainly = ['You do it.', 'That is soon done.', 'It takes a moment, and then it is done.'];

/** Questions that need no knowledge of the story. */
const plain: [RegExp, string[]][] = [
  [
    /^(?:can|could|may|shall) (?:i|we)\b|^(?:do|did|can) you (?:hear|see|understand|remember) (?:me|it|that|this|him|her|them)$/,
    ['“Yes,” says {who}.'],
  ],
  [
    /^how (?:are|have) you\b|^are you (?:ok|okay|all right|alright|well|fine|hurt)\b/,
    ['“Well enough,” says {who}.', '“I’ll manage,” says {who}.', '“I’ve been better,” says {who}.'],
  ],
  [/^(?:(?:do you )?(?:hear|see|find) )?anything(?: else)?$/, ['“Nothing,” says {who}.']],
  [/^do you (?:really )?(?:like|love|trust|hate|miss) me\b/, reluctant],
  [/^(?:do|would) you (?:two |all |both )?(?:want|like) to\b/, ['“I’d like that,” says {who}.']],
  [
    /\b(?:do|would) you (?:want|like|prefer|need|mind)\b|\b(?:should|shall) (?:i|we) (?:do|put|use|cut|make)\b|\bwhat .+ for you\b/,
    ['“I’ll leave that to you,” says {who}.', '“You choose,” says {who}.', '“I don’t mind,” says {who}.'],
  ],
];

/** Answers a question about what the player has done or holds, or one that needs no knowledge of the story. */
export function answerPlainly(page: ReplyInProgress, asked: string): string | undefined {
  const [, held = ''] = /^(?:do|have) i (?:still )?(?:have|got) (?:the|my|an?) (.+)$/.exec(asked) ?? [];
  const taking = new RegExp(`\\bYou (?:take|grab|pick up|pocket|get)\\b[^.]* ${escapeRegExp(held)}\\b`);
  if (held) return taking.test(page.memory.all) ? '“You have,” says {who}.' : '“Not yet,” says {who}.';
  // After a roll the last reply tells whether it worked.
  if (/^did (?:it|that|this|we|i) (?:work|succeed|make it)\b/.test(asked) && /\broll \d/.test(page.memory.newest))
    return /\bIt (?:works|is a)\b/.test(page.memory.newest) ? '“Yes,” says {who}.' : '“No,” says {who}.';
  const lines = plain.find(([words]) => words.test(asked))?.[1];
  return lines && (page.fresh(lines) ?? lines[0]);
}
