import { castOf, idOf, named, type Reading } from '../reading';

/** What a picture draws by itself, so that nobody is cast for it; whoever plays a part in it stays. */
export function drawnIn(reading: Reading, words: RegExp, players: readonly number[] = []) {
  const ids = named(reading, words).map(idOf);
  return { shows: ids, drawn: castOf(reading, ids).filter(id => !players.includes(id)) };
}
