/*
 * Applies a change told about someone other than the persona. Four ways are tried in order:
 * swapping an animal, updating an age, swapping man and woman, and finally adding a new sentence.
 * Each callback returns undefined when its text does not fit, which lets the next way have its
 * turn.
 */
import { isAnimal } from '../../storyteller/reading/nouns';
import type { PersonaTextChanges } from '../plan';
import type { PersonaChange } from '../reading/change';
import type { NoChangeReason, PersonaEditContext } from './editContext';
import { OWN_SUBJECT_MARK } from './grammaticalPerson';
import { findWordRange } from './removing';
import { rewriteSentences, splitPositionedSentences } from './sentences';
import { replaceThing } from './swapping';

export function changeOtherPerson(
  { who, how }: Extract<PersonaChange, { kind: 'other' }>,
  { wherever, adding }: Pick<PersonaEditContext, 'wherever' | 'adding'>,
): PersonaTextChanges | NoChangeReason {
  const [, animal = ''] = /^an? (\p{L}+)$/u.exec(how) ?? [];
  const renewed =
    isAnimal(animal) &&
    wherever(text => {
      const kind = text.split(/[^\p{L}]+/u).find(word => isAnimal(word));
      return kind && text.includes(who) ? replaceThing(text, kind, how) : undefined;
    });
  if (renewed) return renewed;
  const years = /^(?:is )?(\d{1,3})$/.exec(how)?.[1];
  const older =
    years &&
    wherever(text => {
      const now = rewriteSentences(text, sentence => {
        // Only a number after the person's name is replaced, so "Maja, 30, calls" becomes "Maja,
        // 31, calls". A four-digit year such as "of 1987" does not match.
        const at = sentence.text.indexOf(who);
        return at < 0
          ? sentence.text
          : sentence.text.slice(0, at) +
              sentence.text.slice(at).replace(/(?<=, | is | of |\()\d{1,3}(?!\d)/, () => years);
      });
      return now === text ? undefined : now;
    });
  if (older) return older;
  // The group is set for "a woman", and then the text is searched for "man"; for "a man" it is
  // searched for "woman".
  const pair = /^an? (wo)?man$/i.exec(how);
  const swap =
    pair &&
    wherever(text => {
      const sentence = splitPositionedSentences(text).find(
        told => told.text.includes(who) && findWordRange(pair[1] ? 'man' : 'woman', told.text),
      );
      if (!sentence) return undefined;
      return rewriteSentences(text, told =>
        told.text === sentence.text ? replaceThing(told.text, pair[1] ? 'man' : 'woman', how) : told.text,
      );
    });
  // As a last resort a sentence is built. "Erik" and "tall" give "Erik is tall", while "lives in
  // Oslo" already starts with a verb form and gets no "is".
  return (
    swap ||
    adding(
      OWN_SUBJECT_MARK +
        `${who} ${how}`.replace(
          /^(\S+) (?!is |was |has |had |\p{Ll}+s |never |always |\p{Ll}+ed\b|left|can|will)/u,
          '$1 is ',
        ),
      'habits',
    )
  );
}
