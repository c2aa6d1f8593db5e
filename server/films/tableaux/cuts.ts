import { dark, type Player, type Stage, type Tableau } from './kit';

/** "First they quarrel, then they dance, then he runs after her": a trailer has one picture after the other. */

const MARK = ' | ';
/** What is told of each, with the tableau that shows it. */
export const joined = (parts: readonly { name: string; told: string }[]) =>
  parts.map(({ name, told }) => `${name}: ${told}`).join(MARK);
const partsOf = (told: string) =>
  told.split(MARK).map(part => {
    const end = part.indexOf(': ');
    return { name: part.slice(0, Math.max(0, end)), told: part.slice(end + 2) };
  });

/** The parts of a wish that tells of several things in turn; nothing for one that tells of one. */
export function scenesIn(happening: string) {
  const parts = happening
    .split(/(?:^|[,.;:]| and)\s*(?:first|then|next|after that|afterwards|finally|later|in the end)\b[,:]?\s*|\.\s+/i)
    .map(part => part.trim())
    .filter(Boolean);
  const isTrailer = parts.length > 2 || /^\W*first\b/i.test(happening);
  return isTrailer && parts.length > 1 && parts.length < 5 ? parts : undefined;
}

export const cutsOf = (tableauOf: (name: string) => Tableau | undefined): Tableau => ({
  // Nothing is looked for here: whoever looks for tableaux joins them.
  tells: [/^\b$/],
  shows: '',
  players: told =>
    Object.assign(
      {},
      ...partsOf(told).map((part, i) =>
        Object.fromEntries(
          Object.entries(tableauOf(part.name)?.players?.(part.told) ?? {}).map(([who, player]) => [
            `${i}.${who}`,
            player,
          ]),
        ),
      ),
    ) as Record<string, Player>,
  draw: (time: number, stage: Stage) => {
    const parts = partsOf(stage.told);
    const i = Math.min(parts.length - 1, Math.floor(time * parts.length));
    const { name, told } = parts[i]!;
    const own = time * parts.length - i;
    const drawn = tableauOf(name)?.draw(0.06 + 0.9 * own, {
      ...stage,
      told,
      isLoop: false,
      player: (who, put) => stage.player(`${i}.${who}`, put),
    });
    return (drawn ?? dark(1)) + dark(Math.max(i ? 1 - own * 12 : 0, i < parts.length - 1 ? own * 12 - 11 : 0));
  },
});
