import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { StoryBystander, StoryScene } from '../../../world/story';
import { isVerb } from '../reading';
import { baseFormOfPresentVerb } from './grammaticalPerson';

const kin =
  'sister|brother|mother|father|mum|mom|dad|son|daughter|wife|husband|friend|uncle|aunt|cousin|grandmother|grandfather|boss|neighbour|neighbor|teacher|boyfriend|girlfriend|partner|ex';
const titles =
  'Sergeant|Captain|Doctor|Dr|Inspector|Officer|Detective|Father|Sister|Brother|Nurse|Old|Mr|Mrs|Ms|Miss|King|Queen|Prince|Princess|Lord|Lady|Aunt|Uncle|Professor';

/** A person in the plot who isn't one of the author's characters. */
export interface MinorCharacter {
  name: string;
  /** The player's name for them: "my sister". */
  kin?: string;
  told: string[];
}

/** Maximum number of such people; further ones are only mentioned. */
const MOST = 60;

const named = `(?:(?:${titles}) )?\\p{Lu}\\p{Ll}{2,}`;
const anybody = new RegExp(`(?<=[\\p{L},] )${named}(?=[ ,.’])`, 'gu');
const doing = new RegExp(`^(${named}) ([^ ,.]+)`, 'u');
const related = new RegExp(
  `(?=\\p{Lu})(?:(?<=\\b([Yy]our|[Hh]is|[Hh]er|[Tt]heir|’s) (?:\\p{Ll}+ )?(${kin}),? )(${named})(?!\\p{L})|(${named})(?=, your (${kin})\\b))`,
  'gu',
);
const place = /(?=\p{Lu})(?<=\b(?:in|at|to|from|leave|near|of|Hotel|Mount|Lake) )\p{Lu}\p{Ll}{2,}(?![\p{L}’])/gu;
const introduced = /(?=\p{Lu})(?<=\b(?:called|named|the \p{Ll}{3,},) )\p{Lu}\p{Ll}{2,}(?!\p{L})/gu;
const same = /(?=\p{Lu})(\p{Lu}\p{Ll}{2,}) is (?:really |actually |also )?(?:\p{Lu}\p{L}*\.? )?(\p{Lu}\p{L}*)/gu;

/** Returns all named people who act in the plot. Names of towns and months never act. */
export function findMinorCharacters(texts: readonly string[], cast: readonly string[]): MinorCharacter[] {
  // Searches for all names at once, because a plot can have thousands.
  const all = texts.join('\n');
  const own = new Set(cast.flatMap(name => name.split(' ')));
  const surnames = new Set(cast.map(name => name.split(' ').at(-1)!));
  // "Ruth is Mrs Oduya" means that she is already a character.
  for (const [, name = '', other = ''] of all.matchAll(same)) if (surnames.has(other)) own.add(name);
  const places = new Set(all.match(place));
  const called = new Set(all.match(introduced));
  const kinOf = new Map<string, string | undefined>();
  for (const [, whose = 'your', is, before, after, isAlso] of all.matchAll(related)) {
    const name = before ?? after!;
    if (!kinOf.has(name)) kinOf.set(name, /^your$/i.test(whose) ? (is ?? isAlso) : undefined);
  }
  const deeds = new Map<string, string[]>();
  for (const text of texts) {
    const [, name = '', verb = ''] = doing.exec(text) ?? [];
    if (name && isVerb(baseFormOfPresentVerb(verb))) deeds.set(name, [...(deeds.get(name) ?? []), text]);
  }
  const strangers = [...new Set(all.match(anybody))].flatMap((name): MinorCharacter[] => {
    const bare = name.split(' ').at(-1)!;
    if (own.has(bare) || notNames.test(bare)) return [];
    const told = deeds.get(name) ?? [];
    const isKnown = kinOf.has(name) || name !== bare || called.has(bare);
    return isKnown || (told.length && !places.has(bare)) ? [{ name, kin: kinOf.get(name), told }] : [];
  });
  return strangers.slice(0, MOST);
}

const notNames =
  /^(?:The|They|There|This|That|She|Her|His|You|Your|When|Then|And|But|For|Nobody|Everybody|Everyone|Somebody|One|Two|Three|Monday|Tuesday|Wednesday|Thursday|Friday|Saturday|Sunday|January|February|March|April|May|June|July|August|September|October|November|December|Christmas|Easter|God|English|French|German|Spanish|Room|Floor|Day|Night|Act|Good|Bad)$/;

/** Returns the people who act in these texts, and so can be addressed. */
export const findActingMinorCharacters = (
  texts: readonly string[],
  strangers: readonly MinorCharacter[],
): StoryBystander[] =>
  strangers.flatMap(({ name, kin: called }) =>
    texts.some(text => isActing(name, text.replace(/“[^“”]*”/g, ''))) ? { name, alias: called, isAside: true } : [],
  );

const isActing = (name: string, seen: string) =>
  new RegExp(`(?:^|[.“] ?)${escapeRegExp(name)} \\p{Ll}`, 'u').test(seen) ||
  new RegExp(`, ${escapeRegExp(name)}[,.]`).test(seen);

/** Adds people from the plot to the scenes, from their first appearance on. */
export function addMinorCharacters(scenes: readonly StoryScene[], strangers: readonly MinorCharacter[]) {
  const here: StoryBystander[] = [];
  for (const scene of scenes) {
    // People who are only mentioned in dialogue aren't present.
    const seen = scene.text.replace(/“[^“”]*”/g, '');
    for (const { name, kin: called } of strangers) {
      if (!isActing(name, seen) || here.some(one => one.name === name)) continue;
      here.push({ name, alias: called, isAside: true });
    }
    if (here.length)
      scene.others = [
        ...(scene.others ?? []),
        ...here.filter(one => !scene.others?.some(({ name }) => name === one.name)),
      ];
  }
}
