import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { table } from '../../../kit/table';
import { isLivingBeing } from '../reading';
import type { CompiledCharacter } from './compiledCharacter';
import type { Statement } from './statements';

const others = /\b(?:mother|father|sister|brother|wife|husband|daughter|son|mum|dad), \p{Lu}\p{Ll}+,/u;

const noName =
  /^(?:The|This|That|There|They|She|He|It|His|Her|Everybody|Everyone|Nobody|Somebody|One|Day|Then|Who|What|If|When|You|Your)$/;

/** Replaces pronouns of minor characters: "Viktor was her husband. He was also a thief." */
export function replaceMinorCharacterPronouns(
  statements: readonly Statement[],
  people: readonly CompiledCharacter[],
): Statement[] {
  let last: { name: string; block: number } | undefined;
  return statements.map(one => {
    const [, name = ''] =
      /^(\p{Lu}\p{Ll}+)(?: \p{Lu}\p{Ll}+)? (?:is|was|has|had|\p{Ll}+(?:s|ed))\b/u.exec(one.text) ?? [];
    const before = last?.block === one.block ? last : undefined;
    const isStranger =
      name !== '' && !noName.test(name) && !people.some(({ meant }) => meant.names.some(known => known.includes(name)));
    last = isStranger ? { name, block: one.block } : name && !noName.test(name) ? undefined : before;
    const also = /^(?:But |And |So )?(?:He|She) (?=(?:was|is|had|has) also\b)/i;
    return before && also.test(one.text) ? { ...one, text: one.text.replace(also, () => `${before.name} `) } : one;
  });
}

const object = table<Partial<Record<string, RegExp>>>({
  he: /\bhim\b/,
  she: /\bher\b(?! \p{Ll})|\bher\b(?= (?:to|the|a|in|at|with|from|go)\b)/u,
});

/** Whether the text introduces another person, such as "the old captain", to whom the next pronoun may refer. */
const hasStranger = (text: string) =>
  [...text.matchAll(/\b(?:the|an?) (?:\p{Ll}+ )?(\p{Ll}{3,})\b/giu)].some(([, noun = '']) => isLivingBeing(noun));

/** Replaces pronouns by names, so that each sentence can be understood alone. */
export function replacePronounsByNames(statements: Statement[], people: readonly CompiledCharacter[]): Statement[] {
  let last: CompiledCharacter | undefined;
  return statements.map(one => {
    // In "Hesper’s apprentice, a boy named Wick" the subject is Wick.
    const own = people.filter(({ meant }) =>
      meant.names.some(name => one.text.replaceAll(`${name}’s `, '').includes(name)),
    );
    const [, pronoun = ''] = /^(He|She|It)(?= \p{Ll}|’s (?:an?|the|not|been|in|on) )/u.exec(one.text) ?? [];
    // Example: "Kim recognised him right away"
    const other = last && own.length === 1 && last !== own[0] && last.meant.pronoun === 'he' ? last : undefined;
    // Example: "He gets lost, and you and Greta look for him"
    if (other && /^(?:Then )?[Hh]e\b/.test(one.text) && own[0]!.meant.pronoun !== 'he') {
      last = undefined;
      return { ...one, text: one.text.replace(/\b[Hh]e\b/, () => other.short) };
    }
    // Example: "You decide what to do about Falk. If you report him, …"
    const [only, another] = people.filter(({ meant }) => meant.pronoun === (/\bher\b/.test(one.text) ? 'she' : 'he'));
    const whom = last ?? (another ? undefined : only);
    const theirs =
      whom?.meant.pronoun &&
      !own.length &&
      /^(?:If you|(?:Or )?you can)\b/i.test(one.text) &&
      object[whom.meant.pronoun];
    const text = other
      ? one.text.replace(/\bhim\b/, () => other.short)
      : theirs
        ? one.text.replace(theirs, () => whom!.short)
        : one.text;
    if (theirs && text !== one.text) return { ...one, text };
    // In "Her son Tomas" the pronoun means the character mentioned last.
    const [, whose = ''] = /^(His|Her) (?:\p{Ll}+ )+\p{Lu}/u.exec(one.text) ?? [];
    if (last && whose && last.meant.pronoun === (whose === 'His' ? 'he' : 'she') && !own.includes(last))
      return { ...one, text: one.text.replace(whose, () => `${last!.short}’s`) };
    const isLast = last && !own.length && pronoun && last.meant.pronoun === pronoun.toLowerCase();
    // Example: "In the first week he wants to go fishing"
    const [, later = ''] =
      /^(?:Then|In|On|At|After|One|During|Every|Now|Suddenly)\b[^,.]{0,30}?,? (he|she)\b/u.exec(one.text) ?? [];
    if (last && !own.length && later && last.meant.pronoun === later)
      return { ...one, text: one.text.replace(new RegExp(`\\b${escapeRegExp(later)}\\b`), () => last!.short) };
    const before = last;
    // In "When Marian was thirteen, her mother left. She rang." the pronoun is unclear.
    const isOther = own.length === 1 && others.test(one.text);
    if (own.length) last = own.length === 1 && !isOther ? own[0] : undefined;
    // Example: "In it sits the old captain. He has been hiding there."
    else if (!pronoun && hasStranger(one.text)) last = undefined;
    return isLast
      ? {
          ...one,
          text: text.replace(pronoun, () => before!.short).replace(/^([^ ’]+)’s (?=(?:an?|the|not|in|on) )/, '$1 is '),
        }
      : { ...one, text };
  });
}
