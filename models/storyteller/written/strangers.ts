import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Bystander, Scene } from '../../../world/story';
import { isVerb } from '../reading';
import { plainForm } from './persons';

const kin =
  'sister|brother|mother|father|mum|mom|dad|son|daughter|wife|husband|friend|uncle|aunt|cousin|grandmother|grandfather|boss|neighbour|neighbor|teacher|boyfriend|girlfriend|partner|ex';
const titles =
  'Sergeant|Captain|Doctor|Dr|Inspector|Officer|Detective|Father|Sister|Brother|Nurse|Old|Mr|Mrs|Ms|Miss|King|Queen|Prince|Princess|Lord|Lady|Aunt|Uncle|Professor';

/** Somebody whom a plot tells of and whom its author has not written. */
export interface Stranger {
  name: string;
  /** What the player would call them: "my sister". */
  kin?: string;
  /** What the plot says of them. */
  told: string[];
}

/** So many of them take part: whoever is only named after them is told of, and does not join. */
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

/** Everybody with a name in a plot who does something there. Towns and months do nothing. */
export function strangersIn(texts: readonly string[], cast: readonly string[]): Stranger[] {
  // All names are looked for at once: a plot may have thousands.
  const all = texts.join('\n');
  const own = new Set(cast.flatMap(name => name.split(' ')));
  const surnames = new Set(cast.map(name => name.split(' ').at(-1)!));
  // "Ruth is Mrs Oduya": she is there already.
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
    if (name && isVerb(plainForm(verb))) deeds.set(name, [...(deeds.get(name) ?? []), text]);
  }
  const strangers = [...new Set(all.match(anybody))].flatMap((name): Stranger[] => {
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

/** Whoever does something in a scene is there from then on, and can be spoken to. */
export const strangersSeen = (texts: readonly string[], strangers: readonly Stranger[]): Bystander[] =>
  strangers.flatMap(({ name, kin: called }) =>
    texts.some(text => isActing(name, text.replace(/“[^“”]*”/g, ''))) ? { name, alias: called, isAside: true } : [],
  );

const isActing = (name: string, seen: string) =>
  new RegExp(`(?:^|[.“] ?)${escapeRegExp(name)} \\p{Ll}`, 'u').test(seen) ||
  new RegExp(`, ${escapeRegExp(name)}[,.]`).test(seen);

/** The same in the scenes of a story, one after another. */
export function withStrangers(scenes: readonly Scene[], strangers: readonly Stranger[]) {
  const here: Bystander[] = [];
  for (const scene of scenes) {
    // Whoever is only told about is somewhere else.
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
