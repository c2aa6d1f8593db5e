import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { pronounIn, withArticle } from '../../language/pronouns';
import { baseFormOf, isLivingBeing, isVerb } from '../reading';
import { toFirstOrSecondPerson } from './grammaticalPerson';

/** Words that authors use for the player, the longest first. */
const names = [
  'the player’s character',
  'the player character',
  'the main character',
  'the protagonist',
  'the player',
  'the reader',
  'the user',
  '{{user}}',
  '<user>',
];
const isNamed = new RegExp(`${names.map(name => name.replace(/[{}]/g, '\\$&')).join('|')}|\\byour?\\b`, 'i');
/** "The player is the captain of the Marigold" means that "the captain" is the player from then on. */
const calling =
  /(?:player|user|protagonist|\{\{user\}\}|\byou) (?:is|are|plays?(?: as)?) (?:the|an?) ((?:\p{Ll}+ ){0,2}?\p{Ll}+)(?= (?:of|on|at|in|who|from|for|with|and|that|aboard)\b|[,.])/iu;

const things =
  /^(?:order|paper|letter|number|flower|power|layer|tower|water|river|shoulder|finger|drawer|corner|computer|matter|other|dinner|hour|answer|chapter|member|danger|summer|winter|offer)s$/;
/** Whether the word is a plural of people: "smugglers", but not "offers". */
const isDoer = (word: string) =>
  /^\p{L}{3,}ers$/u.test(word) && !things.test(word) && !(isVerb(word) && baseFormOf(word) === word.slice(0, -1));

/** Returns a group of people to whom "they" may refer. */
const crowd = (written: string) => {
  const text = written.replace(/\b(?:friends|lovers|partners|strangers|enemies|rivals)\b/g, '');
  const words = text.toLowerCase().match(/(?<!\p{L})\p{L}+s\b|\bpolice\b|\bpeople\b/gu) ?? [];
  return words.some(
    word => /^(?:police|people|guards|twins|villagers)$/.test(word) || isLivingBeing(word.slice(0, -1)) || isDoer(word),
  );
};

/** Returns the player's name in the plot: "The player plays Anna", or Anna, if the opening addresses her as "you". */
export function findPlayerNameInPlot(
  plot: string,
  opening: string,
  people: readonly { name: string }[],
): string | undefined {
  const named =
    /(?:player|user|\{\{user\}\}|\byou) (?:plays?|is|are)(?: as)? (\p{Lu}\p{Ll}+)(?=[.,)]| who\b| and\b)/u.exec(
      plot,
    )?.[1];
  const [, first] =
    isNamed.test(plot) || !/\byou\b/i.test(opening)
      ? []
      : (/^(\p{Lu}\p{Ll}+) (?:is|has|works|lives|wakes|inherits|finds|moves|\p{Ll}+s) /u.exec(plot.trim()) ?? []);
  const found =
    named ?? (/^(?:The|It|There|This|He|She|They|One|Every|Nobody|Everybody)$/.test(first ?? '') ? undefined : first);
  return found && !people.some(({ name }) => name.split(' ').includes(found)) ? found : undefined;
}

/** Changes sentences about the player to the second person. "They" becomes "you" until another group is mentioned. */
/** With `areThey`, a character also has the pronoun "they", so that it is ambiguous. */
export function createPlayerToYouConverter(cast: readonly string[] = [], goesOn = true, own?: string, areThey = false) {
  let isThem = false;
  let before = '';
  const known = own ? [own, ...names] : [...names];
  /** After Anna has been mentioned, "her first customer" is Anna’s. */
  let pronoun: 'he' | 'she' | undefined;
  /** In a new scene the pronoun means the player again. */
  return (written: string, isNew = false): string => {
    if (isNew) isThem = true;
    const text = (isThem ? written.replace(/^(If|When|Once) they\b/, '$1 you') : written)
      // Example: "A young thief (you) breaks into the tower"
      .replace(
        /^(An?|The) ([\p{L} -]{3,40}) \((?:you|the player|\{\{user\}\})\) /iu,
        (_, article: string, who: string) => `{{user}}, ${article.toLowerCase()} ${who}, `,
      )
      // Example: "Private detective {{user}} is hired"
      .replace(/^((?:\p{L}+ ){1,3})(\{\{user\}\}) (?=is |was |has |\p{Ll}+s )/u, (_, job: string, user: string) =>
        /\b(?:ends?|when|if|that|where|as|because|until|and)\b|^(?:Or|It|The|When|If|Then|So|And|But|After|Before|Once|One|Now|At|In|On|For|To|While|Only|Each|Every)\b/.test(
          job,
        )
          ? `${job}${user} `
          : `${user}, ${withArticle(job.trim().toLowerCase())}, `,
      );
    const isOf =
      isNamed.test(text) ||
      known.some(name => new RegExp(`(?<!\\p{L})${escapeRegExp(name)}(?!\\p{L})`, 'iu').test(text));
    // Authors who write "you" for the player use "they" for others, unless there is a group with the player.
    const isByName = known.some(name => text.toLowerCase().includes(name.toLowerCase()));
    const told = isByName ? (toFirstOrSecondPerson('you', text, { names: known, pronoun: 'they' }) ?? text) : text;
    if (own && text.includes(own)) pronoun ??= pronounIn(text.slice(text.indexOf(own))) ?? pronoun;
    const [, called] = calling.exec(text) ?? [];
    if (called && goesOn && !cast.some(name => name.toLowerCase().includes(called))) known.unshift(`the ${called}`);
    if (isOf)
      isThem =
        goesOn &&
        (isByName || isThem || /\byou and\b|\byour (?:crew|team|friends?|group|party|band|gang)\b/i.test(text)) &&
        !crowd(text.split(' ').slice(0, 4).join(' '));
    else if (crowd(text.split(' ').slice(0, 5).join(' '))) isThem = false;
    const isPeople =
      !areThey &&
      (isNamed.test(before) || !/^They(?:’re| are| were) (?:in|on|at|under|made|full|all|from)\b/.test(text));
    const found =
      !isOf && isThem && isPeople && !ofOthers.test(told)
        ? asThem(told, isNamed.test(before) ? cast.find(name => before.includes(name)) : undefined)
        : told;
    before = text;
    const [, first] = /^(She|Her|He|His)\b/.exec(found) ?? [];
    if (own && first && (!pronoun || pronounIn(first) === pronoun)) {
      pronoun = pronounIn(first);
      return toFirstOrSecondPerson('you', found, { names: [], pronoun }, cast) ?? found;
    }
    return found;
  };
}

/** In "The sheriffs didn’t survive their first week" the pronoun refers to the group before it. */
const ofOthers =
  /^(?!They\b|Their\b)[^.]*?\b(?:the|three|two|four|many|some|all|most|these|those) (?:\p{L}+ )*?\p{Ll}{3,}s\b(?! (?:them|you)\b)[^.]*\b(?:they|their|them)\b/iu;

/** "They have to work together" after "you" and Leo means both. */
const asThem = (text: string, other: string | undefined) =>
  // In "The computer has put the crew to sleep to save them" the pronoun means the crew.
  (/\b(?:crew|people|team|family|police|guests|others|children|men|women)\b[^.]*\bthem\b/.test(text)
    ? text.replace(/\bthem\b/g, 'THEM')
    : text
  )
    .replace(/^They\b/, () => (other ? `You and ${other}` : 'You'))
    .replace(/\bthey\b/g, 'you')
    .replace(/\btheir\b/gi, word => (word[0] === 'T' ? 'Your' : 'your'))
    .replace(/(?<!\b(?:both|all|two|one|each|some|most|neither|between) (?:of )?)\bthem\b/g, 'you')
    .replace(/\b(?:themselves|themself)\b/g, 'yourselves')
    .replace(/\bTHEM\b/g, 'them');

const plural = /\b(?!(?:his|its|this|is|was|has|does|always|perhaps|across|towards|yes|less|us)\b)\p{Ll}{3,}(?<!s)s\b/u;

/** In a list of choices, "they" includes the player: "If they smash one, they are rich. If they drive off, …" */
export function includePlayerInChoices<T extends { text: string }>(all: readonly T[]): T[] {
  const conditions = all.flatMap(({ text }, i) => (/^If they \p{Ll}+\b.*,.*\p{L}/u.test(text) ? i : []));
  const isChoice = (i: number) => i >= all.length / 2 && conditions.some(at => Math.abs(at - i) === 1);
  return all.map((one, i) => {
    if (!conditions.includes(i) || !isChoice(i)) return one;
    const [when = '', ...rest] = one.text.split(',');
    const follows = rest.join(',');
    return {
      ...one,
      text: [when, plural.test(when) ? follows : follows.replace(/\bthem\b/g, 'you')]
        .join(',')
        .replace(/\bthey\b/g, 'you')
        .replace(/\btheir\b/g, 'your'),
    };
  });
}
