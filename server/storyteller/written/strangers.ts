import { literally } from '@/helpers/text/literally';
import type { Bystander, Scene } from '../../world/story';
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

/** Everybody with a name in a plot who does something there. Towns and months do nothing. */
export function strangersIn(texts: readonly string[], cast: readonly string[]): Stranger[] {
  const all = texts.join('\n');
  const own = new Set(cast.flatMap(name => name.split(' ')));
  const found = new Set(
    [...all.matchAll(new RegExp(`(?<=[\\p{Ll},] )((?:(?:${titles}) )?\\p{Lu}\\p{Ll}{2,})(?=[ ,.’])`, 'gu'))].map(
      ([, name = '']) => name,
    ),
  );
  return [...found].flatMap(name => {
    const bare = name.split(' ').at(-1)!;
    // "Ruth is Mrs Oduya": she is there already.
    const isOfCast = cast.some(one =>
      new RegExp(
        `\\b${literally(bare)} is (?:really |actually |also )?(?:\\p{Lu}\\p{L}*\\.? )?${literally(one.split(' ').at(-1)!)}`,
        'u',
      ).test(all),
    );
    if (own.has(bare) || isOfCast || notNames.test(bare)) return [];
    const isKin = new RegExp(
      `\\b(?:[Yy]our|[Hh]is|[Hh]er|[Tt]heir|’s) (?:\\p{Ll}+ )?(${kin}),? ${literally(name)}\\b|${literally(name)}, (?:your) (${kin})\\b`,
      'u',
    ).exec(all);
    const told = texts.filter(
      text => text.startsWith(`${name} `) && isVerb(plainForm(text.slice(name.length + 1).split(/[ ,.]/)[0]!)),
    );
    const isPlace = new RegExp(
      `\\b(?:in|at|to|from|leave|near|of|Hotel|Mount|Lake) ${literally(bare)}\\b(?!’)`,
      'u',
    ).test(all);
    const isTitled = name !== bare || new RegExp(`\\b(?:called|named) ${literally(bare)}\\b`, 'u').test(all);
    if (!isKin && !isTitled && (!told.length || isPlace)) return [];
    return [{ name, kin: /\b[Yy]our\b/.test(isKin?.[0] ?? '') ? (isKin?.[1] ?? isKin?.[2]) : undefined, told }];
  });
}

const notNames =
  /^(?:The|They|There|This|That|She|Her|His|You|Your|When|Then|And|But|For|Nobody|Everybody|Everyone|Somebody|One|Two|Three|Monday|Tuesday|Wednesday|Thursday|Friday|Saturday|Sunday|January|February|March|April|May|June|July|August|September|October|November|December|Christmas|Easter|God|English|French|German|Spanish|Room|Floor|Day|Night|Act|Good|Bad)$/;

/** Whoever does something in a scene is there from then on, and can be spoken to. */
export function withStrangers(scenes: readonly Scene[], strangers: readonly Stranger[]) {
  const here: Bystander[] = [];
  for (const scene of scenes) {
    // Whoever is only told about is somewhere else.
    const seen = scene.text.replace(/“[^“”]*”/g, '');
    for (const { name, kin: called } of strangers) {
      const isActing =
        new RegExp(`(?:^|[.“] ?)${literally(name)} \\p{Ll}`, 'u').test(seen) ||
        new RegExp(`, ${literally(name)},`).test(seen);
      if (!isActing || here.some(one => one.name === name)) continue;
      here.push({ name, alias: called, isAside: true });
    }
    if (here.length)
      scene.others = [
        ...(scene.others ?? []),
        ...here.filter(one => !scene.others?.some(({ name }) => name === one.name)),
      ];
  }
}
