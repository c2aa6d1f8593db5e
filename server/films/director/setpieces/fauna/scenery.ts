import type { Named } from '../../../../../models/language/grammar/told';
import type { Hour } from '../../../sets/set';
import { alive, besides, castOf, type Reader } from '../reading';

/**
 * What animals are wished for again and again, by whom it is about and what it is about: strangers put that in any order and any
 * grammar, so its words only have to be there.
 */

export interface Scenery {
  pose: string;
  /** Whose picture it is, by what they are, if it isn't anybody's: a cat in clothes is a cat. */
  who?: RegExp;
  /** All of this is told. */
  tells: readonly RegExp[];
  /** … and then it is about something else. */
  unless?: RegExp;
  /** Who else has a part in it, and what with. */
  to?: RegExp;
  what?: RegExp;
  /** All that one sees them do there, and whatever is drawn there by itself. */
  does: RegExp;
  has: RegExp;
  /** Nobody does that alone. */
  isPair?: boolean;
  /** Each of them is drawn there, and alike. */
  areKin?: boolean;
  place: string;
  hour?: Hour;
}

const kindOf = ({ noun }: Named) => noun.replace(/folk$/, '');
/** "Biscuit, he's a sausage dog": that is what one sees. */
const asTold = (all: readonly Named[], one: Named): Named => {
  const what = one.bonds.find(({ how, id }) => how === 'is' && all[id]?.kind === 'animal');
  return what && one.kind === 'animal' ? all[what.id]! : one;
};
const isAny = (words: RegExp) => (one: Named) => words.test(kindOf(one)) || words.test(one.name);

export const asReader =
  ({ pose, who, tells, unless, to, what, does, has, areKin, isPair, place, hour }: Scenery): Reader =>
  reading => {
    const { told, text } = reading;
    if (!tells.every(words => words.test(text)) || unless?.test(text)) return undefined;
    const idsFor = (words: RegExp | undefined) =>
      words
        ? castOf(
            reading,
            told.named.filter(isAny(words)).map(one => asTold(told.named, one).id),
          )
        : [];
    const living = alive(reading);
    const everybody = who ? [] : living;
    const by = who ? idsFor(who) : everybody.slice(0, 1);
    if (!by.length) return undefined;
    const others = (who ? idsFor(to) : everybody).filter(id => !by.includes(id) && living.includes(id));
    if (isPair && by.length + others.length < 2) return undefined;
    const [tool] = idsFor(what).filter(id => !by.includes(id) && !others.includes(id));
    const seen = told.named.filter(
      one => isAny(has)(one) || (what && isAny(what)(one)) || (areKin && isAny(who!)(one)),
    );
    return {
      pose,
      by: by.slice(0, 5),
      to: others.slice(0, 5),
      what: tool,
      drawn: castOf(
        reading,
        seen.map(({ id }) => id),
      ).filter(id => !by.includes(id) && !others.includes(id) && id !== tool),
      shows: seen.map(({ id }) => id),
      events: besides(reading, [], does),
      place,
      hour,
      isFixed: true,
      isAlone: true,
      isWhole: true,
    };
  };

/** Those who have a face. */
export const BEASTS =
  /^(?:cat|kitten|tomcat|dog|puppy|corgi|pug|beagle|dachshund|terrier|poodle|spaniel|labrador|fox|wolf|bear|panda|raccoon|rabbit|bunny|hare|mouse|rat|lion|tiger|koala|pig|goat|cow|monkey|frog|toad|owl|duck|goose|raven|crow|penguin|otter|squirrel|hedgehog|hamster|sloth|turtle|tortoise|dinosaur|tyrannosaurus|crocodile|shark|octopus|horse|pony|donkey|giraffe|hippo|badger|sheep|lamb|pigeon|parrot|chicken|elephant|capybara|seal|deer|swan|seagull|llama|zebra)$/;
