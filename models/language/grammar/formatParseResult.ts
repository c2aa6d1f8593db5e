/*
 * Turns parsed events, sights and named entities into lines whose parts are separated by " | ",
 * leaving out parts that are empty. Entities refer to each other by id, so the ids are first
 * replaced by readable names.
 */
import type { EntityRelation, NamedEntity, ParsedEvent, ParsedText } from './parsedText';

/** Writes a parse result as short lines for tests and debugging, such as "open: the door | by boy | in house". */
export function formatParseResult({ named, events, sights }: ParsedText): string[] {
  // An id is a position in `named`, and an unknown one gives "?". The id is added only if several
  // entities share a name, as in "sailor#0" and "sailor#1".
  const called = (id: number) => {
    const one = named[id];
    if (!one) return '?';
    const isAlone = named.filter(({ name }) => name === one.name).length === 1;
    return `${one.called ?? one.name}${isAlone ? '' : `#${id}`}`;
  };
  const all = (ids: readonly number[]) => ids.map(called).join('+');
  // Used for the places of events and the relations of entities, so both read alike: "in barrel".
  const bonds = (found: readonly EntityRelation[]) => found.map(({ how, id }) => `${how} ${called(id)}`);
  const ofNamed = ({ id, kind, name, called: own, qualities, count, sex, of, bonds: own2 }: NamedEntity) =>
    [
      `${id} ${own ? `${own} = ` : ''}${name}`,
      kind,
      count === 1 ? '' : `x${count}`,
      sex ?? '',
      qualities.join(', '),
      of === undefined ? '' : `of ${called(of)}`,
      ...bonds(own2),
    ]
      .filter(Boolean)
      .join(' | ');
  const ofEvent = ({
    verb,
    particle,
    by,
    what,
    to,
    where,
    how,
    says,
    through,
    phase,
    isNot,
    isMeanwhile,
  }: ParsedEvent) =>
    [
      `${isMeanwhile ? '~ ' : '> '}${all(by) || '-'} ${isNot ? 'NOT ' : ''}${phase ? `(${phase}) ` : ''}${[verb, particle].filter(Boolean).join(' ').toUpperCase()} ${all(what)}`.trim(),
      to.length ? `to ${all(to)}` : '',
      ...bonds(where),
      how.join(', '),
      says === undefined ? '' : `"${says}"`,
      through ? `because ${all(through.by)} ${through.verb}` : '',
    ]
      .filter(Boolean)
      .join(' | ');
  // Events keep their order. Their lines begin with ">" or "~", sights with "*" and entities with
  // their id, so callers can tell them apart.
  return [
    ...events.map(ofEvent),
    ...sights.map(({ ids, told: text }) => `* ${text} [${all(ids)}]`),
    ...named.map(ofNamed),
  ];
}
