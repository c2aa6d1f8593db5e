import type { Page } from '../page';
import { isAkin, tellingWords, wordsOf } from '../reading';
import type { Heard } from '../ways';
import type { Answer } from './reactions';

/** Recognizes a plain action without speech: "You lean out." */
export const isMereDeed = (line: string) => /^You [^.“”]+\.$/.test(line);

/** "What is that noise? What is it?" is one question. */
export const isMoreOfIt = ({ part }: Heard, before: readonly Heard[]) => {
  const asked = before.filter(one => one.part.isQuestion).flatMap(one => [...tellingWords(wordsOf(one.part.text))]);
  return [...tellingWords(wordsOf(part.text))].every(word => asked.some(other => isAkin(word, other)));
};

/** Adds a short reply to a secondary remark: “Aren’t I?” to "You're not dying today. I climb out". */
export function heardBeside({ reading, who, memory, telling }: Page, { part }: Heard, told: readonly string[]): Answer {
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
