import { isAnimal } from '../../storyteller/reading/nouns';
import type { Texts } from '../plan';
import type { Change } from '../reading/change';
import type { Places, Reason } from './places';
import { placeOf } from './removing';
import { eachSentence, sentencesOf } from './sentences';
import { WHOLE } from './speaker';
import { swapped } from './swapping';

/** Applies a change to another person whom the texts mention. */
export function ofOther(
  { who, how }: Extract<Change, { kind: 'other' }>,
  { wherever, adding }: Pick<Places, 'wherever' | 'adding'>,
): Texts | Reason {
  const [, animal = ''] = /^an? (\p{L}+)$/u.exec(how) ?? [];
  const renewed =
    isAnimal(animal) &&
    wherever(text => {
      const kind = text.split(/[^\p{L}]+/u).find(word => isAnimal(word));
      return kind && text.includes(who) ? swapped(text, kind, how) : undefined;
    });
  if (renewed) return renewed;
  const years = /^(?:is )?(\d{1,3})$/.exec(how)?.[1];
  const older =
    years &&
    wherever(text => {
      const now = eachSentence(text, told => {
        const at = told.text.indexOf(who);
        return at < 0
          ? told.text
          : told.text.slice(0, at) + told.text.slice(at).replace(/(?<=, | is | of |\()\d{1,3}(?!\d)/, () => years);
      });
      return now === text ? undefined : now;
    });
  if (older) return older;
  const pair = /^an? (wo)?man$/i.exec(how);
  const swap =
    pair &&
    wherever(text => {
      const sentence = sentencesOf(text).find(
        told => told.text.includes(who) && placeOf(pair[1] ? 'man' : 'woman', told.text),
      );
      if (!sentence) return undefined;
      return eachSentence(text, told =>
        told.text === sentence.text ? swapped(told.text, pair[1] ? 'man' : 'woman', how) : told.text,
      );
    });
  return (
    swap ||
    adding(
      WHOLE +
        `${who} ${how}`.replace(
          /^(\S+) (?!is |was |has |had |\p{Ll}+s |never |always |\p{Ll}+ed\b|left|can|will)/u,
          '$1 is ',
        ),
      'habits',
    )
  );
}
