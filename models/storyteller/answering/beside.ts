import type { Page } from '../page';
import { isAkin, tellingWords, wordsOf } from '../reading';
import type { Heard } from '../ways';
import type { Answer } from './reactions';

/** "You lean out." */
export const isMereDeed = (line: string) => /^You [^.“”]+\.$/.test(line);

/** "What is that noise? What is it?" wants to know one thing. */
export const isMoreOfIt = ({ part }: Heard, before: readonly Heard[]) => {
  const asked = before.filter(one => one.part.isQuestion).flatMap(one => [...tellingWords(wordsOf(one.part.text))]);
  return [...tellingWords(wordsOf(part.text))].every(word => asked.some(other => isAkin(word, other)));
};

/** What is said beside something else is heard, too: “Aren’t I?” to "You're not dying today. I climb out". */
export function heardBeside({ reading, who, memory, telling }: Page, { part }: Heard, told: readonly string[]): Answer {
  const isLong = part.text.split(' ').length > 2;
  const isFirst = !told.some(line => line.includes('?” says'));
  const { echo = '' } = reading.slots;
  // Whoever has asked “Are you the landlord?” doesn't ask again.
  const isAnswer = echo !== '' && memory.newest.toLowerCase().includes(`“${echo} `);
  // Whoever has written the story has not written chatter.
  return !telling.lore && !part.isQuestion && echo && isLong && isFirst && !isAnswer && !who.isSilent
    ? { text: '“{Echo}?” says {who}.', isSpoken: true }
    : {};
}
