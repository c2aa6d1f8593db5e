/*
 * Fills gaps in prepared texts to suit a person's gender, replacing verbs first and then pronouns
 * by table lookup.
 */
import { byOneOf } from '../storyteller/reading/inflect';

export type Gender = 'she' | 'he' | 'they';

const forms: Record<Gender, Record<string, string>> = {
  she: { she: 'she', her: 'her', them: 'her', hers: 'hers', self: 'herself' },
  he: { she: 'he', her: 'his', them: 'him', hers: 'his', self: 'himself' },
  they: { she: 'they', her: 'their', them: 'them', hers: 'theirs', self: 'themself' },
};

const irregular: Record<string, [one: string, many: string]> = { be: ['is', 'are'], have: ['has', 'have'] };

export const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Fills the gaps of a text for somebody: {she}, {her}, {them}, {hers}, {self}, and {verb:go} after {she}. */
export const forGender = (text: string, gender: Gender) =>
  text
    .replace(/\{verb:(\w+)\}/g, (_, verb: string) => {
      // "They" takes the plural form: `{verb:be}` gives "are" for they and "is" for she.
      const [one, many] = irregular[verb] ?? [byOneOf(verb), verb];
      return gender === 'they' ? many : one;
    })
    .replace(/\{(\w+)\}/g, (gap, name: string) => {
      // A capital in the gap carries over, so `{She}` gives "He" for he. Unknown gaps stay as they
      // are.
      const word = forms[gender][name.toLowerCase()];
      if (!word) return gap;
      return name === name.toLowerCase() ? word : upperFirst(word);
    });
