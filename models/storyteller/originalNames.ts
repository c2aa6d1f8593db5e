/*
 * Lets a story with renamed characters run under their first names. The turn is copied with later
 * names changed back to the original ones, and the returned `outside` changes originals in a reply
 * to the current names. Both directions use lists of name pairs and the same single-pass
 * replacement. Nothing in the given turn is modified.
 */
import type { StoryCharacter } from '../../src/types/snapshots';
import { findSampleStory } from '../../world/sampleStories';
import { narrationNameOf } from './names';
import type { Turn } from './turn';

type Names = readonly (readonly [from: string, to: string])[];

/**
 * A position outside the text gives undefined, which is no letter, so the edges of the text count
 * as word boundaries.
 */
const isLetter = (char: string | undefined) => char !== undefined && /\p{L}/u.test(char);
const isLatin = (char: string | undefined) => char !== undefined && /\p{Script=Latin}/u.test(char);

/**
 * Replaces whole names in a single pass, so that replacements are not replaced again. Languages without spaces have no
 * word boundaries.
 */
function inText(text: string, names: Names): string {
  // "Ann" is refused inside "Anna". An end of the name that isn't Latin is not checked, so a
  // Japanese name is found between other characters.
  const isPart = (from: string, at: number) =>
    (isLatin(from[0]) && isLetter(text[at - 1])) || (isLatin(from.at(-1)) && isLetter(text[at + from.length]));
  // Infinity stands for an empty name or no further match, so Math.min passes over it.
  const next = (from: string, start: number) => {
    let at = from ? text.indexOf(from, start) : -1;
    while (at >= 0 && isPart(from, at)) at = text.indexOf(from, at + from.length);
    return at < 0 ? Number.POSITIVE_INFINITY : at;
  };
  // Holds the next match of each name, at the same index as in `names`.
  const places = names.map(([from]) => next(from, 0));
  let result = '';
  let done = 0;
  while (true) {
    const at = Math.min(...places);
    if (at === Number.POSITIVE_INFINITY) return result + text.slice(done);
    // The longest match wins: "Anna Bell" before "Anna".
    const [from, to] = names
      .filter((_, i) => places[i] === at)
      .reduce((one, other) => (other[0].length > one[0].length ? other : one));
    result += text.slice(done, at) + to;
    done = at + from.length;
    // Matches that began inside the replaced stretch are void, so those names are searched again
    // from its end.
    for (const [i, place] of places.entries()) if (place < done) places[i] = next(names[i]![0], done);
  }
}

/** URLs are not changed. */
function replaceNamesInValue<Value>(value: Value, names: Names): Value {
  // A string with an address in it is left alone as a whole, names outside the address included.
  if (typeof value === 'string') return (value.includes('://') ? value : inText(value, names)) as Value;
  if (Array.isArray(value)) return value.map(one => replaceNamesInValue(one, names)) as Value;
  if (typeof value !== 'object' || value === null) return value;
  // Only the values are changed; keys stay as they are.
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, replaceNamesInValue(one, names)])) as Value;
}

/**
 * The built-in storyteller finds a story's texts by the original names of the characters. So the turn uses those names,
 * and `outside` changes the reply to the names that the player knows.
 */
export function restoreOriginalCharacterNames(turn: Turn): { turn: Turn; outside: <Value>(value: Value) => Value } {
  const { storyline, newcomers = [], player, messages } = turn;
  const people = [...(storyline.characterSnapshots ?? []), ...newcomers] as StoryCharacter[];
  const renamed = people.filter(({ previousNames, name }) => previousNames?.length && name);
  // Without any renaming the same turn is returned, and `outside` hands values back untouched.
  if (!renamed.length && !player.previousNames?.length) return { turn, outside: value => value };

  const cast = findSampleStory(turn.storylineId)?.cast ?? [];
  // The cast entry is looked up because its `called` may differ from what the name alone would
  // give.
  const callOf = (name: string) => narrationNameOf(cast.find(role => role.name === name) ?? { name });
  const others = people.filter(one => !renamed.includes(one)).map(({ name = '' }) => callOf(name));
  const back: [string, string][] = [];
  const forth: [string, string][] = [];
  for (const { name = '', previousNames = [] } of renamed) {
    // The oldest name is the original. With the former names "Anna Bell" and "Berta" and the
    // current name "Clara Moss", "Clara" goes back to "Anna", and "Anna" goes out as "Clara".
    const first = previousNames[0]!;
    const call = callOf(first);
    forth.push([first, name], [call, narrationNameOf({ name })]);
    // Matching is case-sensitive, so "the miller" needs a second pair for the start of a sentence.
    if (call.startsWith('the ')) forth.push([`The ${call.slice(4)}`, narrationNameOf({ name })]);
    for (const later of new Set([name, ...previousNames.slice(1)])) {
      if (later === first) continue;
      back.push([later, first]);
      // The new name may also belong to another character.
      if (!others.includes(narrationNameOf({ name: later }))) back.push([narrationNameOf({ name: later }), call]);
    }
  }
  // The player goes the other way: former names in earlier messages become the current one.
  for (const former of player.previousNames ?? []) if (former !== player.name) back.push([former, player.name]);

  const firstNamed = <Person extends StoryCharacter>(one: Person): Person =>
    one.previousNames?.length ? { ...one, name: one.previousNames[0] } : one;
  return {
    turn: {
      ...turn,
      storyline: { ...storyline, characterSnapshots: storyline.characterSnapshots?.map(firstNamed) },
      newcomers: newcomers.map(firstNamed),
      changes: turn.changes?.map(change => replaceNamesInValue(change, back)),
      others: turn.others?.map(text => inText(text, back)),
      messages: messages.map(message => ({
        ...message,
        choices: message.choices.map(choice =>
          choice.content ? { ...choice, content: inText(choice.content, back) } : choice,
        ),
      })),
    },
    outside: value => replaceNamesInValue(value, forth),
  };
}
