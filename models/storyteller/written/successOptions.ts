import type { StoryOption } from '../../../world/story';
import { upperFirst } from '../../language/pronouns';
import { baseFormOf, isVerb, thirdPersonSingularOf } from '../reading';
import { splitCondition } from './plotOptions';
import { lowercaseFirstLetter } from './statements';

const isDeed = (text: string) => isVerb(baseFormOf(text.split(' ')[0]!.toLowerCase()));

interface Written {
  text: string;
  /** The title of the entry, to which "it" refers. */
  about?: string;
}

/** Returns the action and its result, from a sentence that explains how something works. */
function resultIn({ text, about = 'it' }: Written): [string, string] | undefined {
  const thing = /^[\p{L} ’-]+$/u.test(about) ? lowercaseFirstLetter(about) : 'it';
  const named = (deed: string) => deed.replace(/\b(?:it|them)\b/, () => thing);
  // Example: "You have to kick it on the left side to make it start."
  const [, deed = '', does = ''] =
    /^(?:You|One|Somebody) (?:have to|has to|must|need to|needs to) (.+?) (?:to make (?:it|them) |so that (?:it|they) |before (?:it|they) )(\p{Ll}+[^.]*)\.$/u.exec(
      text,
    ) ?? [];
  if (deed && isDeed(deed))
    return [
      named(deed),
      `It ${thirdPersonSingularOf(baseFormOf(does.split(' ')[0]!))}${does.slice(does.split(' ')[0]!.length)}.`,
    ];
  // Example: "With a piece of wire and a battery it could work again for a minute."
  const [, tools = '', what = '', verb = '', more = ''] =
    /^With ([^,]+?),? (it|they|(?:the|an?|his|her) \p{L}+) (?:could|can|would|might|will) (?:be )?(\p{Ll}+)([^.]*)\.$/u.exec(
      text,
    ) ?? [];
  if (verb) {
    const it = /^(?:it|they)$/.test(what) ? thing : what;
    return /(?:ed|en)$/.test(verb)
      ? [`${baseFormOf(verb)} ${it} with ${tools}`, `It is ${verb}${more}.`]
      : [`repair ${it} with ${tools}`, `It ${thirdPersonSingularOf(baseFormOf(verb))}${more}.`];
  }
  // Example: "The door is opened with the king’s ring."
  const [, object = '', done = '', tool = ''] =
    /^((?:The|An?|His|Her) [^.,]{2,40}?) (?:is|are|can be|can only be) (opened|closed|started|stopped|broken|lit|killed|cured|healed|unlocked|switched (?:on|off)) (?:only )?(?:with|by) ([^.,]+)\.$/u.exec(
      text,
    ) ?? [];
  if (object)
    return [
      `${baseFormOf(done)} ${lowercaseFirstLetter(object)} with ${tool}`,
      `It is ${done === 'lit' ? 'alight' : done.replace(/^opened$/, 'open')}.`,
    ];
  const found = /^(?:If|When|Once|As soon as) you\b/.test(text) ? splitCondition(text) : undefined;
  return found && isDeed(found.when) && !/^(?:don’t|do not|are|have|can|want)\b/.test(found.when)
    ? [named(found.when), upperFirst(found.follows)]
    : undefined;
}

/** Creates options for actions that the author describes as successful. */
export const createSuccessOptions = (all: readonly Written[]): StoryOption[] =>
  all.flatMap((one): StoryOption[] => {
    const [deed, result] = resultIn(one) ?? [];
    return deed && result
      ? [{ do: `${upperFirst(deed)}.`, so: `You ${lowercaseFirstLetter(deed)}. ${result}`, isWhole: true }]
      : [];
  });
