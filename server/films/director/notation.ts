/*
 * Turns a take into one line of text, calling itself for each act of a take that has several.
 */
import type { Take } from '../takes/take';

/** A take in a line: "deck, night: girl open chest". */
export function noted({ setting, cast, beat, acts }: Take): string {
  // The outer line has the setting already, so each act loses everything up to its first colon.
  if (acts)
    return `${setting} [${cast.map(({ noun }) => noun).join(', ')}]: ${acts.map(({ take }) => noted(take).replace(/^[^:]*: /, '')).join('; ')}`;
  // Ids are indexes into the cast; two girls give one "girl", an unknown id "?".
  const named = (ids: readonly number[] = []) => [...new Set(ids.map(id => cast[id]?.noun ?? '?'))].join('+');
  // Without a beat everybody lands here: "view [girl, chest]".
  const rest = cast.filter((_, id) => !beat || ![...beat.by, ...(beat.to ?? []), beat.what].includes(id));
  const done = beat
    ? [
        named(beat.by),
        beat.deed,
        beat.pose && `(${beat.pose})`,
        beat.feel && `(${beat.feel})`,
        beat.what === undefined ? '' : named([beat.what]),
        beat.to?.length ? `→ ${named(beat.to)}` : '',
        beat.tool && `with ${beat.tool}`,
      ]
        .filter(Boolean)
        .join(' ')
    : 'view';
  return `${setting}: ${done}${rest.length ? ` [${rest.map(({ noun }) => noun).join(', ')}]` : ''}`;
}
