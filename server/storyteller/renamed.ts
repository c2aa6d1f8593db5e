import type { StoryCharacter } from '@/types/chat';
import { taleOf } from '../world/tales';
import { calledName } from './names';
import type { Turn } from './turn';

type Names = readonly (readonly [from: string, to: string])[];

const isLetter = (char: string | undefined) => char !== undefined && /\p{L}/u.test(char);
const isLatin = (char: string | undefined) => char !== undefined && /\p{Script=Latin}/u.test(char);

/** A name where it stands as words of its own. Languages without blanks between words have no such borders. */
export function withName(text: string, from: string, to: string): string {
  if (!from || !text.includes(from)) return text;
  let result = '';
  let done = 0;
  for (let at = text.indexOf(from); at >= 0; at = text.indexOf(from, at + from.length)) {
    const isPart =
      (isLatin(from[0]) && isLetter(text[at - 1])) || (isLatin(from.at(-1)) && isLetter(text[at + from.length]));
    if (isPart) continue;
    result += text.slice(done, at) + to;
    done = at + from.length;
  }
  return result + text.slice(done);
}

const inText = (text: string, names: Names) => names.reduce((now, [from, to]) => withName(now, from, to), text);

/** In everything that people may read, and in no address. */
function inAll<Value>(value: Value, names: Names): Value {
  if (typeof value === 'string') return (value.includes('://') ? value : inText(value, names)) as Value;
  if (Array.isArray(value)) return value.map(one => inAll(one, names)) as Value;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, inAll(one, names)])) as Value;
}

/**
 * A tale knows its people by the names they began with, and finds what it has told by them. So whoever was renamed keeps
 * their first name in the turn that it works with, and `outside` gives its words the names that the player knows.
 */
export function byFirstNames(turn: Turn): { turn: Turn; outside: <Value>(value: Value) => Value } {
  const { storyline, newcomers = [], player, messages } = turn;
  const people = [...(storyline.characterSnapshots ?? []), ...newcomers] as StoryCharacter[];
  const renamed = people.filter(({ previousNames, name }) => previousNames?.length && name);
  if (!renamed.length && !player.previousNames?.length) return { turn, outside: value => value };

  const cast = taleOf(turn.storylineId)?.cast ?? [];
  const callOf = (name: string) => calledName(cast.find(role => role.name === name) ?? { name });
  const others = people.filter(one => !renamed.includes(one)).map(({ name = '' }) => callOf(name));
  const back: [string, string][] = [];
  const forth: [string, string][] = [];
  for (const { name = '', previousNames = [] } of renamed) {
    const first = previousNames[0]!;
    const call = callOf(first);
    forth.push([first, name], [call, calledName({ name })]);
    if (call.startsWith('the ')) forth.push([`The ${call.slice(4)}`, calledName({ name })]);
    for (const later of new Set([name, ...previousNames.slice(1)])) {
      if (later === first) continue;
      back.push([later, first]);
      // Somebody else may have been called so all along.
      if (!others.includes(calledName({ name: later }))) back.push([calledName({ name: later }), call]);
    }
  }
  for (const former of player.previousNames ?? []) if (former !== player.name) back.push([former, player.name]);

  const firstNamed = <Person extends StoryCharacter>(one: Person): Person =>
    one.previousNames?.length ? { ...one, name: one.previousNames[0] } : one;
  return {
    turn: {
      ...turn,
      storyline: { ...storyline, characterSnapshots: storyline.characterSnapshots?.map(firstNamed) },
      newcomers: newcomers.map(firstNamed),
      changes: turn.changes?.map(change => inAll(change, back)),
      messages: messages.map(message => ({
        ...message,
        choices: message.choices.map(choice =>
          choice.content ? { ...choice, content: inText(choice.content, back) } : choice,
        ),
      })),
    },
    outside: value => inAll(value, forth),
  };
}
