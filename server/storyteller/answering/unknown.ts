/*
 * Picks the stock replies for a question that nobody in the story can answer. The wording of the
 * question is tried against a few patterns first, and what askIn makes of it decides the rest. The
 * result is the whole list for that kind, with {who} still unfilled.
 */
import { askIn } from '../wondering';

/** What people say who don't know, so that it fits what they were asked. */
const answers = {
  who: [
    '“I couldn’t tell you who,” says {who}.',
    '“Who?” says {who}, and thinks about it. “No. I’d only be guessing.”',
    '“I’d like to know that myself,” says {who}. “I’ve had my suspicions.”',
  ],
  where: [
    '“If I knew where,” says {who}, “I’d have said.”',
    '“Where?” says {who}, and looks round, as if it might be here. “I couldn’t tell you.”',
    '“I’ve never been sure where,” says {who}.',
  ],
  when: [
    '“I couldn’t tell you when,” says {who}.',
    '“When?” says {who}. “I’ve not been counting. I ought to have.”',
    '“Nobody has told me when,” says {who}.',
  ],
  why: [
    '“I’ve never found out why,” says {who}.',
    '“There’ll be a reason,” says {who}. “I haven’t met it.”',
    '“Why?” says {who}, and is quiet for a bit. “I used to think that I knew.”',
  ],
  how: [
    '“I wouldn’t know how,” says {who}.',
    '“How?” says {who}. “Don’t ask me to show you.”',
    '“However it’s done,” says {who}, “nobody has explained it to me.”',
  ],
  howMuch: [
    '“I couldn’t put a number on it,” says {who}.',
    '“I lost count,” says {who}. “I may never have had it.”',
    '“You’d want somebody with a pencil for that,” says {who}.',
  ],
  what: [
    '“I couldn’t tell you what,” says {who}.',
    '“That’s one of the things that I don’t know,” says {who}. “There are several.”',
    '“I’ve wondered about that,” says {who}. “I’ve not got any further.”',
  ],
  yours: [
    '“Nobody has ever asked me that,” says {who}. “I’d have to think.”',
    '“I’ve never made up my mind about that,” says {who}.',
    '“You’ll laugh,” says {who}, and does not say it.',
  ],
  which: [
    '“It’s never the first one that one tries,” says {who}.',
    '“Whichever looks least like it,” says {who}. “I’d start there.”',
    '“I’ve always gone by the feel,” says {who}.',
  ],
  about: ['“There’s not much that I could tell you about that,” says {who}.', '“I’d only get it wrong,” says {who}.'],
} satisfies Record<string, readonly string[]>;

/**
 * The order matters, as the first match wins: “how old is your boat” gets howMuch, “which is your
 * boat” gets yours, and “i ask oru which door” gets which. The patterns are case-sensitive, so
 * text has to be in lower case already. No ask found, “whether” and “said” have no list of their
 * own and share what. Any other kind is used directly as a key, so a new one in askIn needs a list
 * here.
 */
export function unknownTo(text: string): readonly string[] {
  if (/\bhow (?:many|much|long|far|old|often|big|high|deep|heavy)\b/.test(text)) return answers.howMuch;
  const ask = askIn(text);
  if (/^(?:what|which)\b.*\byour?\b/.test(text)) return answers.yours;
  if (/^(?:i )?(?:ask (?:\S+ )?)?which\b/.test(text)) return answers.which;
  return ask === undefined || ask === 'whether' || ask === 'said' ? answers.what : answers[ask];
}
