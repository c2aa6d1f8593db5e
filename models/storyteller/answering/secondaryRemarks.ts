import type { InterpretedPart } from '../chosenOption';
import { isRelatedWord, meaningfulWordsOf, subjectWordsOf } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import type { MessagePartAnswer } from './reactions';

/** Recognizes a plain action without speech: "You lean out." */
export const isPlainActionSentence = (line: string) => /^You [^.“”]+\.$/.test(line);

/** "What is that noise? What is it?" is one question. */
export const isRepeatedQuestion = ({ part }: InterpretedPart, before: readonly InterpretedPart[]) => {
  const asked = before
    .filter(one => one.part.isQuestion)
    .flatMap(one => [...subjectWordsOf(meaningfulWordsOf(one.part.text))]);
  return [...subjectWordsOf(meaningfulWordsOf(part.text))].every(word =>
    asked.some(other => isRelatedWord(word, other)),
  );
};

/** Adds a short reply to a secondary remark: “Aren’t I?” to "You're not dying today. I climb out". */
export function replyToSecondaryRemark(
  { reading, who, memory, telling }: ReplyInProgress,
  { part }: InterpretedPart,
  told: readonly string[],
): MessagePartAnswer {
  const isLong = part.text.split(' ').length > 2;
  const isFirst = !told.some(line => line.includes('?” says'));
  const { echo = '' } = reading.slots;
  // A character who has just asked “Are you the landlord?” must not ask it again.
  const isAnswer = echo !== '' && memory.newest.toLowerCase().includes(`“${echo} `);
  // Stories with their own lore get no generic small talk.
  return !telling.lore && !part.isQuestion && echo && isLong && isFirst && !isAnswer && !who.isSilent
    ? { text: '“{Echo}?” says {who}.', isSpoken: true }
    : {};
}
