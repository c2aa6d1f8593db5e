import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import { isVerb } from '../reading';
import { baseFormOfPresentVerb, toFirstOrSecondPerson } from './grammaticalPerson';

/** An option of the player, with its outcome according to the author. */
export interface PlotOption {
  /** The text of the option: "Light the lamp." */
  do: string;
  /** Other phrases that select it. */
  on?: string;
  outcome: string[];
  isGood?: boolean;
  /** Ends the story at any point. */
  isAlways?: boolean;
  /** All options are equally good; none is the right one. */
  isEven?: boolean;
  /** Needs evidence to succeed. */
  isProven?: boolean;
  /** A condition of the story. The player can't simply choose this option. */
  state?: string;
  /** The option is never offered. */
  isSecret?: boolean;
  /** Possible, but without an effect on the ending. */
  isVain?: boolean;
}
const clean = (text: string) =>
  text
    .trim()
    .replace(/^(?:to|either|whether to|should) /i, '')
    .replace(/(?<![.,;])[.,;]+$/, '')
    .trim();

const doubled = /([bdgmnprt])\1$/;
const silent =
  /(?:[^aeiou][aeiou][bcdgklmnprstvz]|[aeiou]{2}[sv]|rc|nc|rg|ng|dg|ls|ns|rs|rv|lv|[^aeiou]l|[aeiou]ns|sc)$/;
const asIs =
  /(?:open|listen|answer|enter|offer|wander|visit|remember|deliver|cover|gather|keep|sleep|eat|read|hear|speak|look|cook|wait|fight|break|steal|shout|pay|play|stay|say|go|do|see|tell|kill|call|send|bring|sing|help|turn|burn|return|join|talk|walk|ask|stand|find|hold|let|run|sit|get|cut|warn|attack|kiss|confess|push|search|follow|know|throw|show|grow|draw|climb|jump|hand|hang|wish|catch|watch|teach|lock|trick|betray|repair|surrender|trust|forgiv|protect|accept|reject|destroy)$/;

/** "sending" becomes "send", "leaving" becomes "leave". */
export function ingFormToBaseForm(word: string): string {
  if (!/ing$/i.test(word) || /^(?:bring|sing|ring|swing|fling|cling|sting|spring|string|wring)$/i.test(word))
    return word;
  const stem = word.slice(0, -3);
  if (asIs.test(stem) && !/forgiv$/.test(stem)) return stem;
  if (doubled.test(stem)) return stem.slice(0, -1);
  return silent.test(stem) || /(?:v|iv|at|us|os|ak|ik|ok|id|od|ir|iz|ac)$/.test(stem) ? `${stem}e` : stem;
}

const wayOf = (text: string): PlotOption => ({
  do: `${upperFirst(
    clean(text)
      .replace(/^\p{L}+ing\b/u, ingFormToBaseForm)
      .replace(/ and (\p{L}+ing) /gu, (_, verb: string) => ` and ${ingFormToBaseForm(verb)} `),
  )}.`,
  outcome: [],
});

/** Splits "drag her to the boat, take her place, or let her go" into its options. */
const halves = (text: string, words: 'or' | 'and|or'): string[] | undefined => {
  const joints = words.split('|').map(escapeRegExp).join('|');
  const all = text
    .replace(/\.$/, '')
    .split(new RegExp(`, (?:(?:${joints}) )?(?:to )?| (?:${joints}) (?=\\p{Ll}+ )`, 'iu'));
  const isVerbal = (part: string) =>
    /^(?!(?:the|an?|his|her|their|your|my|its|one|some|no|two|in|on|at|with|for)\b)\p{L}+/iu.test(part);
  if (all.length > 2 && all.length < 7 && all.every(isVerbal) && new RegExp(`, (?:${joints}) `, 'i').test(text))
    return all;
  const [, one, other] =
    new RegExp(`^(.+), (?:${joints}) (?:to |else )?(.+)$`, 'is').exec(text) ??
    new RegExp(`^(.+?) (?:${joints}) (?:to )?(.+)$`, 'is').exec(text) ??
    [];
  return one && other ? [one, other] : undefined;
};

/** Replaces the pronoun in "Open the letter, or throw it away". */
function withThing([first = '', ...others]: string[]): string[] {
  const [, thing = ''] =
    /^(?:to |you )?\p{L}+ ((?:the|an?|your|his|her|their) (?:\p{L}+ )?\p{L}+?)(?= (?:and|to|in|into|on|at|from|with|for|out|away|back)\b|[.,]|$)/u.exec(
      first,
    ) ?? [];
  return [
    first,
    ...others.map(other =>
      thing
        ? other.replace(/\bit\b(?= (?:in|into|on|away|out|back|to|at|behind|over)\b|[.,]?$)/, () =>
            thing.replace(/^an? /, 'the '),
          )
        : other,
    ),
  ];
}

/** Replaces the pronoun in "The fence has a hole. You can escape through it". */
export function replaceOptionPronoun(way: PlotOption, lead: string): PlotOption {
  const [, thing = ''] = /\b(?:an?|the|your|his|her) ((?:\p{L}+ )?\p{L}+)[.!]$/u.exec(lead) ?? [];
  return thing ? { ...way, do: way.do.replace(/\bit\b(?=[ .])/, () => `the ${thing}`) } : way;
}

/** Finds a decision and its options, with the text before it. */
export function decisionIn(text: string): { before: string; ways: PlotOption[] } | undefined {
  const [whole, before = '', kind = '', rest = ''] =
    /^(.*?)(?:,? ?(?:and |but |then |so )?\byou (?:finally |then |now )?(?:have to|must|need to|get to|has to|will have to|can|may|could)? ?(?:choose|decide|pick)(?:s)?):? (between|whether|if|to|either)? ?(.+)$/is.exec(
      text,
    ) ?? [];
  if (whole) {
    const pair = halves(rest.replace(/^you (?:should |want to |will )?/, ''), kind === 'between' ? 'and|or' : 'or');
    if (pair)
      return {
        before: clean(before),
        ways: withThing(pair).map(way => wayOf(way.replace(/^you (?:should |want to )?/, ''))),
      };
    if (/whether|if/.test(kind)) {
      const way = wayOf(rest.replace(/^you (?:should |want to |will )?/, ''));
      return { before: clean(before), ways: [way, oppositeOptionOf(way)] };
    }
  }
  // Example: "Either you trust the computer, or you fly home."
  const [, opening = '', either = '', other = ''] =
    /^(.*?)\b[Ee]ither you (.+?),? or (?:else )?you (.+)$/s.exec(text) ?? [];
  if (other) return { before: clean(opening), ways: withThing([either, other]).map(wayOf) };
  const [, asking = '', asked = ''] =
    /^(.*?\basks? you) (?:if|whether) (?:you|they|he|she|it|we) (?:should |can |may )?(.+ or .+)$/is.exec(text) ?? [];
  const answers = asked ? halves(asked, 'or') : undefined;
  if (answers) {
    // Example: "play the new song or the old one"
    const verb = answers[0]!.split(' ')[0]!;
    const other = /^(?:the|an?|your|his|her|their|my) /.test(answers[1]!) ? `${verb} ${answers[1]}` : answers[1]!;
    return { before: `${asking} something`, ways: [wayOf(answers[0]!), wayOf(other)] };
  }
  const [, first = '', options] =
    /^(.*?)\b[Yy]ou (?:can|may|could) (?:now |then |either )*(.+ or .+)$/s.exec(text) ?? [];
  const pair = options ? halves(options, 'or') : undefined;
  return pair && { before: clean(first.replace(/,? (?:and|but|then|where)? ?$/, '')), ways: pair.map(wayOf) };
}

/** Returns the opposite option, if the author names only one. */
export const oppositeOptionOf = (way: PlotOption): PlotOption => ({
  do: `Do not ${way.do[0]!.toLowerCase()}${way.do.slice(1)}`,
  outcome: [],
  isGood: false,
});

const subject = String.raw`(?:(?:you|he|she|they|it|there|nobody|everyone|everybody|everything|nothing|we)(?: and \p{L}+)? (?!(?:you|he|she|they|it|the|an?|and|or|to|in|on|at|with|from|into|out|up|down|for|by|back|away|off|over|through|across|under|home|until|before|after|again|all|alone|too)\b)\p{Ll}+|\p{Lu}[\p{L}’]+(?: and \p{L}+)? (?:\p{Ll}+s|will|can|are|never|finally)\b|(?:the|a|an|his|her|their|your) (?!(?:she|he|they|you|it|who|and|the|an?)\b)(?:\p{L}+ )?(?!(?:she|he|they|you|it)\b)\p{L}+ (?:\p{Ll}+s|will|are|can|have)\b)`;

/** Splits "If you free her she burns down the palace" into condition and consequence. */
export function splitCondition(text: string): { when: string; follows: string } | undefined {
  const [, comma, after] =
    /^(?:If|When|Once|As soon as|Whenever|Should) you ([^,]+), (?:then )?(.+)$/su.exec(text) ?? [];
  const [, bare, rest] = new RegExp(`^(?:If|When|Once) you (\\S.*?)(?: then)? (${subject}.*)$`, 'su').exec(text) ?? [];
  // Without a comma, the consequence begins at the next subject: "If you row out to it you find the boat, empty".
  const isSooner =
    bare &&
    !/\b(?:how|what|why|who|where|that|whether)$/.test(bare) &&
    (!comma ||
      (bare.length < comma.length && /^(?:you|he|she|they|it|everybody|everyone|nobody|there|the)\b/.test(rest!)));
  const [when, follows] = isSooner ? [bare, rest] : [comma, after];
  // "When you were six" is about the past, not a condition.
  if (/^(?:were|was|had|used)\b/.test(when ?? '')) return undefined;
  if (when && follows) return { when: clean(when), follows: upperFirst(follows) };
  const [, result, last] = /^(.{3,}?),? if you ((?:(?! you ).)+)$/s.exec(text) ?? [];
  return result && last
    ? { when: clean(last), follows: `${upperFirst(result.replace(/\b(you) can only /i, '$1 '))}.` }
    : undefined;
}

/**
 * Creates an option for an ending that the author only describes: "Death goes back to work" becomes letting it happen.
 */
export function createOptionForEnding(outcome: string): string {
  const first = clean(outcome.split(/,|;|\.| and (?=\p{L}+ (?:has|have|is|are|\p{Ll}+s)\b)| because | but /u)[0]!);
  const own = /^You (?:(?:can|will|finally|manage to|get to) )?(\p{Ll}+ .+|\p{Ll}{3,})$/u.exec(first)?.[1];
  if (own) return wayOf(own).do;
  const [, who = '', verb = '', rest = ''] =
    /^((?:The |Your |His |Her )?\p{L}+(?: \p{Lu}\p{L}+)?) (\p{Ll}{2,}s)\b(.*)$/u.exec(first) ?? [];
  const name = /^(?:The|Your|His|Her)\b/.test(who) ? who[0]!.toLowerCase() + who.slice(1) : who;
  return who && !/^(?:was|is|has|does)$/.test(verb)
    ? `Let ${name} ${baseFormOfPresentVerb(verb)}${rest.replace(/ and \p{Ll}+s\b.*/u, '')}.`
    : `${first}.`;
}

export const createOptionFromCondition = (when: string): PlotOption => wayOf(when);

const seeing =
  / and (?=(?:see|find|learn|discover|know|remember|understand|realise|realize|feel|hear|get|become|are|die|live)\b)/u;

/** Finds the endings in "The story ends when you eat the honey and see her summer, or when you leave without it". */
export function findEndingOptions(text: string): PlotOption[] {
  const [, when = ''] =
    /^(?:the (?:story|game|adventure)|it|this|everything)(?: all)? (?:ends|is over|stops|finishes) (?:when(?:ever)?|once|if|as soon as|after|with) (.+)$/isu.exec(
      text.replace(/\.$/, ''),
    ) ?? [];
  return (
    when
      .split(/,? or (?:(?:when|once|if|after) (?=\p{L}+ )|(?=(?:you|they) \p{L}+ ))/u)
      .filter(Boolean)
      // Example: "if you open the parcel or throw it in the river"
      .flatMap(part => {
        const pair = /^(?:you|they) /i.test(part) ? halves(part.replace(/^\S+ /, ''), 'or') : undefined;
        return pair?.every(one => isVerb(one.split(' ')[0]!)) ? pair.map(one => `you ${one}`) : part;
      })
      .map(part => {
        const [, own] = /^(?:you|they) (?:finally |have |manage to )?(.+)$/isu.exec(part) ?? [];
        if (!own) return { do: createOptionForEnding(upperFirst(part)), outcome: [], isAlways: true };
        const [does = own, sees] = own.split(seeing);
        return { ...wayOf(does), outcome: sees ? [`You ${sees}.`] : [], isAlways: true };
      })
  );
}

const over =
  /(?:^|,? (?:and|then|so) (?:then )?)(?:the (?:story|game|adventure)|it|that|this)(?:’s| is)? (?:all )?(?:ends|over|the end|done|finished)\b[^,.]*\.?$/iu;
/** Removes "and the story ends"; undefined if the text describes no ending. */
export const removeEndingPhrase = (text: string): string | undefined =>
  over.test(text) ? text.replace(over, '') : undefined;

const counting =
  /^(?:an?|the|his|her|their|its|your|no|one|two|three|four|five|some|any|many|all|every|and|or|to|of|with)$/;

/** "Whoever has no answer stops wanting it" becomes "If you have no answer, you stop wanting it." */
export function addressPlayerAsYou(text: string): string {
  const [, rest = ''] = /^Whoever (.+)$/su.exec(text) ?? [];
  const words = rest.split(' ');
  const at = words.findIndex((word, i) => {
    const bare = word.replace(/[,.]$/, '');
    const isDone =
      /^(?:has|is|does|goes)$/.test(bare) || (/^\p{Ll}{2,}s$/u.test(bare) && isVerb(baseFormOfPresentVerb(bare)));
    return i > 0 && isDone && !counting.test(words[i - 1]!.replace(/,$/, ''));
  });
  if (at < 0) return text;
  const asYou = (part: string) => toFirstOrSecondPerson('you', `Xyz ${part}`, { names: ['Xyz'] }) ?? part;
  const when = asYou(words.slice(0, at).join(' ').replace(/,$/, '')).replace(/^You\b/, 'you');
  return `If ${when}, ${asYou(words.slice(at).join(' ')).replace(/^You\b/, 'you')}`;
}

/** Options in which the player has to name the culprit. */
export const guessCulpritPattern = /^(?:accuse|blame|name|guess|arrest|identify|expose)\b/i;
