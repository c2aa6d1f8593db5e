import { table } from '../../../kit/table';
import { capitalizeLine } from './lines';
import {
  DETERMINER_PATTERN,
  findVerbFormAt,
  findVerbIndex,
  isIngVerb,
  isPluralPhrase,
  PREPOSITION_PATTERN,
  PRONOUN_PATTERN,
  splitActions,
} from './phrases';
import { resolveSongSubject } from './songSubject';
import { findVerbForm, pastTenseOfIngVerb } from './verbs';

export interface SubjectAndAction {
  who: string;
  /** The sentence without its subject, beginning with the verb. */
  does: string;
}

export interface ParsedPrompt {
  clauses: SubjectAndAction[];
  /** Nouns that are mentioned without a verb, such as "my friend Carlos" or "rain in a café". */
  named: string[];
  /** Title in the user's own words, such as "The year the turkey caught fire". */
  called?: string;
}

/** Maximum number of words in a part of the prompt, and maximum number of parts. */
const [MAX_WORDS, MAX_PARTS] = [60, 24];

const SHORT_FORM = /^(I|we|you|they|he|she|it|there)'(m|re|s|ve|d|ll)$/i;
const LONG_FORMS: Readonly<Record<string, string>> = table({
  m: 'am',
  re: 'are',
  ve: 'have',
  d: 'would',
  ll: 'will',
  s: 'is',
});
const lower = (text: string) => (/^I\b/.test(text) ? text : text.charAt(0).toLowerCase() + text.slice(1));
const chooseIsOrAre = (name: string) => (isPluralPhrase(name) ? 'are' : 'is');

const STATES: Readonly<Record<string, string>> = table({
  loving: 'love',
  hating: 'hate',
  wanting: 'want',
  needing: 'need',
  knowing: 'know',
  having: 'have',
  missing: 'miss',
  liking: 'like',
});

/** Reads an action without a subject, such as "losing my keys"; its subject is the singer. */
function ownDeed(text: string): SubjectAndAction {
  const [, not = '', doing = text] = /^((?:not|never) )?(.*)$/i.exec(text) ?? [];
  const [first = '', ...rest] = doing.split(' ');
  const after = rest.join(' ').replace(/\byour\b/g, 'my');
  const able = /^(?:being )?(unable|able) to (.*)$/i.exec(doing);
  if (able) return { who: 'I', does: `${not || /^un/i.test(able[1]!) ? "can't" : 'can'} ${able[2]}` };
  const past = pastTenseOfIngVerb(doing);
  const does = (...words: string[]) => ({ who: 'I', does: words.filter(Boolean).join(' ') });
  if (past && !not) return does(past, after);
  const verb = first.toLowerCase();
  if (STATES[verb]) return does(not && "don't", STATES[verb]!, after);
  return does('am', not.trim().toLowerCase(), verb === 'being' ? '' : verb, after);
}

const MEANINGLESS_FRAGMENTS =
  /^(?:(?:am|is|are|was|were) (?:one|it|so|that|there|him|her|too|them)|(?:wants?|has|have|needs?|tries) to(?: be)?|\S+)$/;

const makeSingable = (does: string) =>
  does.replace(
    /^(?:turns?|turned|is turning|are turning|becomes?) (\d{1,3})\b(?: (?:today|tomorrow|this \w+|next \w+|soon))?/,
    'is $1 today',
  );

/** If a part of the prompt has no subject, the subject of the previous part is used. */
class Reader {
  readonly told: ParsedPrompt = { clauses: [], named: [] };
  private who = '';

  private say(who: string, does: string) {
    this.who = who;
    for (const one of splitActions(does))
      if (!MEANINGLESS_FRAGMENTS.test(one)) this.told.clauses.push({ who, does: makeSingable(one) });
  }

  read(part: string, isFirst = true) {
    const text = part.replace(
      /^(?:(?:and|but|then|also|plus|because|since|that|how|so|where|when|now|anyway|well|oh) )+(?=\S)/i,
      '',
    );
    const words = text.split(' ').filter(Boolean);
    if (!words.length) return;
    const [, whose, how, thing] = BROKEN.exec(text) ?? [];
    if (thing) return this.say(`${whose} ${thing}`, `is ${how}`);
    const [, loved, years] = AFTER.exec(text) ?? [];
    // "My wife after 20 years" means that they are still together, but "he left me after two years" doesn't.
    if (loved && !/ (?:me|us)$/.test(loved)) {
      this.told.named.push(loved);
      return this.say('we', `have been together for ${years}`);
    }
    const own = SUNG_WITH_I_HAVE.exec(text)?.[0];
    if (own) return this.say('I', `have ${text}`);
    if (this.moment(text) || this.several(words) || this.years(text) || this.spoken(words) || this.own(text, words))
      return;
    if (this.goesOn(text, words) || this.sentence(words)) return;
    // A noun can continue a list, as in "the rain and bad coffee" after "We survived the exams".
    const last = this.told.clauses.at(-1);
    // Two adjectives, such as "grand and cold", describe the music and are not sung.
    if (!isFirst && last && /^\p{Ll}+[^s\P{L}] and \p{Ll}+[^s\P{L}]$/u.test(text)) return;
    if (!isFirst && last && / and /.test(text) && !/^(?:the|an?) |^\p{Lu}\S+ and \p{Lu}\S+$/u.test(text))
      last.does += `, ${text}`;
    else {
      this.told.named.push(text);
      // A person becomes the subject of the next part, as in "My brother Tom, finally allowed to drive".
      if (!this.who && /^(?:my|our|the) |^\p{Lu}\S+(?: \p{Lu}\S+){0,3}$/u.test(text)) this.who = text;
    }
  }

  /** Reads events such as "The year the turkey caught fire". */
  private moment(text: string) {
    if (!MOMENT.test(text)) return false;
    const [first = '', ...more] = text.split(/ and (?=(?:I|we|he|she|they|it) )/);
    this.told.called ??= capitalizeLine(first);
    this.told.clauses.push({ who: 'it', does: `was ${lower(first)}` });
    for (const one of more) this.read(one);
    return true;
  }

  /** Splits two statements at "and", as in "it rained and we ordered pizza". */
  private several(words: readonly string[]) {
    const at = words.findIndex((word, i) => {
      if (i < 1 || i > words.length - 3 || !/^(?:and|because)$/.test(word)) return false;
      if (i > 1 && /^(?:I|we|he|she|they|it)$/.test(words[i + 1]!)) return true;
      // The second statement can begin with a noun, as in "The bus comes twice a week and the pub burned down".
      if (
        i > 2 &&
        /^(?:the|my|our|his|her|nobody|everybody)$/.test(words[i + 1]!) &&
        words.slice(0, i).some(one => findVerbForm(one) && findVerbForm(one) !== 'many') &&
        [i + 3, i + 4].some(k => /^(?:is|was|has)$/.test(words[k] ?? '') || findVerbForm(words[k] ?? '') === 'past')
      )
        return true;
      const next = /^(?:not|never)$/.test(words[i + 1]!) ? i + 2 : i + 1;
      return (
        i < 4 &&
        isIngVerb(words, next) &&
        !isIngVerb(words) &&
        !words.slice(0, i).some(one => findVerbForm(one) === 'past')
      );
    });
    if (at < 0) return false;
    this.read(words.slice(0, at).join(' '));
    this.read(words.slice(at + 1).join(' '));
    return true;
  }

  /** Reads periods such as "25 years married". */
  private years(text: string) {
    const [, count, how = '', rest] =
      /^(?:for )?(\d+|\p{L}+) years (married|together|sober|clean|of marriage|as a couple)\b(.*)$/iu.exec(text) ?? [];
    const spent = /^(?:\d+|\p{L}+) years (?:at|on|in|behind|as|with|under|by) .+$/u.exec(text)?.[0];
    if (this.who && spent) {
      this.say(this.who, `spent ${spent}`);
      return true;
    }
    const age = /^(\d{1,3})(?: today| now| years old)$/.exec(text)?.[1];
    const role = /^(?:new|proud|happy|future|brand-new|first-time) \p{Ll}+$/u.exec(text)?.[0];
    if (this.who && (age || role)) {
      this.say(this.who, age ? `is ${age} today` : `is a ${role}`);
      return true;
    }
    const alone = /^(?:\d+|\p{L}+) years$/u.exec(text)?.[0];
    if (alone) {
      const isOurs = this.told.named.some(one => /\b(?:wife|husband|girlfriend|boyfriend|partner)\b/i.test(one));
      this.say(isOurs ? 'we' : 'they', `have been together for ${alone}`);
      return true;
    }
    if (!count) return false;
    this.say('we', `have been ${/marri/i.test(how) ? 'married' : lower(how)} for ${count} years${rest}`);
    return true;
  }

  /** Reads statements that begin with a pronoun, such as "I'm late" or "someone waiting for a friend". */
  private spoken(words: readonly string[]) {
    const [first = '', next] = words;
    const rest = words.slice(1).join(' ');
    const [, pronoun, short = ''] = SHORT_FORM.exec(first) ?? [];
    const isDone = short === 's' && /^(?:been|got|had|gone|lost)$/.test(next ?? '');
    if (pronoun) this.say(lower(pronoun), `${isDone ? 'has' : LONG_FORMS[short.toLowerCase()]} ${rest}`);
    else if (PRONOUN_PATTERN.test(first) && next)
      this.say(lower(first), `${isIngVerb(words, 1) ? `${chooseIsOrAre(first)} ` : ''}${rest}`);
    else return false;
    return true;
  }

  /** Reads actions of the singer, such as "losing my keys and then finding them". */
  private own(text: string, words: readonly string[]) {
    if (!isIngVerb(words, /^(?:not|never|always|finally|still)$/i.test(words[0]!) ? 1 : 0)) return false;
    // "Losing my mother to cancer" is about the mother, not about the singer.
    const [, whom, cause] = LOST.exec(text.split(' and ')[0]!) ?? [];
    if (whom) {
      this.told.named.push(whom);
      this.say(cause ?? whom, cause ? `took ${whom}` : 'left us');
      const next = text.split(' and ').slice(1).join(' and ');
      if (next) this.read(next);
      return true;
    }
    const deeds = text.split(/ and (?:then )?(?=(?:not |never )?\p{L}+ing\b)/u);
    this.who = 'I';
    this.told.called ??= capitalizeLine(deeds[0]!);
    const who = /\b(?:together|each other)\b/.test(text) ? 'we' : 'I';
    this.told.clauses.push(
      ...deeds
        .map(action => ({ ...ownDeed(action), who }))
        .map(({ does }) => ({ who, does: who === 'we' ? does.replace(/^am\b/, 'are') : does })),
    );
    return true;
  }

  /** Reads a part that has the same subject as the previous one, such as "played cards and cheated". */
  private goesOn(text: string, words: readonly string[]) {
    const form = findVerbFormAt(words);
    const state = words.slice(findVerbIndex(words));
    if (
      this.who &&
      /^(?:allowed|forced|born|raised|known|obsessed|addicted|engaged|married|retired|stuck|lost|afraid|scared|proud|tired)$/.test(
        state[0]!,
      ) &&
      /^(?:to|in|by|with|for|from|as|of|on)$/.test(state[1] ?? '')
    ) {
      this.say(this.who, `${chooseIsOrAre(this.who)} ${text}`);
      return true;
    }
    if (this.who && /^(?:very|really|so|extremely) \p{Ll}+$/u.test(text)) {
      this.say(this.who, `${chooseIsOrAre(this.who)} ${text}`);
      return true;
    }
    const isMany = /^(?:I|we|you|they)$/.test(this.who) || isPluralPhrase(this.who);
    if (
      !this.who ||
      !form ||
      (form === 'many' && !isMany) ||
      words.length < 2 ||
      /^(?:most|last|first|next|thanks?|please|love (?:of|for|song|to))\b/i.test(text)
    )
      return false;
    // The subject can't be "we" if the verb is singular, as in "We have been together for years, still makes me laugh".
    const isOther = form === 'one' && /^(?:I|we)$/.test(this.who);
    this.say((isOther && this.told.named.at(-1)) || this.who, text);
    return true;
  }

  /** Splits a sentence at its first verb, as in "my dog waits", "my dog who waits" or "a dog waiting". */
  private sentence(words: readonly string[]) {
    const from = (i: number) => words.slice(i).join(' ');
    const first = (is: (word: string, i: number) => unknown) => words.findIndex((word, i) => i > 0 && is(word, i));
    const isFree = (i: number) =>
      !DETERMINER_PATTERN.test(words[i - 1]!) &&
      !/^(?:first|last|next|only|best|new|old|little|favou?rite)$/i.test(words[i - 1]!) &&
      !PREPOSITION_PATTERN.test(words[i - 1]!) &&
      !/'s$/.test(words[i - 1]!);
    const because = first(
      (word, i) =>
        /^(?:because|since|when|after|before|while)$/i.test(word) && PRONOUN_PATTERN.test(words[i + 1] ?? ''),
    );
    const relative = first((word, i) => /^(?:who|whose|which|that)$/i.test(word) && words[i + 1]);
    const doing = first(
      (_, i) => i < words.length - 1 && isIngVerb(words, i) && isFree(i) && !/^(?:and|or)$/.test(words[i - 1]!),
    );
    const verb = first((word, i) => {
      if (i < (DETERMINER_PATTERN.test(words[0]!) ? 2 : 1) || !isFree(i)) return false;
      // In "The woman he has to arrest", the woman is not the subject of the verb.
      if (words.slice(1, i).some(one => /^(?:I|we|he|she|they|you|it|nobody|everybody|everyone|where)$/.test(one)))
        return false;
      if (/^(?:called|named)$/.test(word) && /^\p{Lu}/u.test(words[i + 1] ?? '')) return false;
      const form = findVerbForm(words[findVerbIndex(words, i)] ?? '');
      const isMany = () => isPluralPhrase(words.slice(0, i).join(' '));
      // In "seagulls and fish rolls", "rolls" is not a verb.
      if (form === 'one' && isMany() && !/^(?:is|was|has)$/.test(word)) return false;
      return form === 'many' ? isMany() || /^(?:can|can't|won't|will|would|could|couldn't|must)$/.test(word) : form;
    });
    const [at] = [because, relative, doing, verb].filter(i => i > 0).sort((a, b) => a - b);
    if (!at) return false;
    const name = words.slice(0, at).join(' ');
    if (at === because) {
      this.told.named.push(name);
      this.read(from(at + 1));
    } else if (at === relative) return this.relative(name, words.slice(at));
    else if (at === doing) {
      // In "Pancakes and my kids jumping on the bed", only the kids jump.
      const [, things, who] =
        /^(?!my |our )(.+) and ((?:(?:my|our) |everybody|everyone|(?:(?:old|young|little|two|three) )?(?:men|women|kids|boys|girls|people|children|dogs|cats)\b).*)$/.exec(
          name,
        ) ?? [];
      if (things) this.told.named.push(things);
      const past = pastTenseOfIngVerb(from(at));
      const doer = who ?? name;
      this.say(doer, past ? `${past} ${from(at + 1)}` : `${chooseIsOrAre(doer)} ${from(at)}`);
    } else this.say(name, from(at));
    return true;
  }

  private relative(name: string, [word = '', ...rest]: readonly string[]) {
    const said = rest.join(' ');
    if (/^whose$/i.test(word)) {
      // The subject can be a word such as "nobody", as in "a girl whose name nobody knows".
      if (/^(?:nobody|everybody|everyone|I|we|they)$/.test(rest[1] ?? '') && rest[2]) {
        this.told.named.push(name);
        this.say(rest[1]!, `${rest.slice(2).join(' ')} their ${rest[0]}`);
        return true;
      }
      // In "my friend whose husband left her", the song is about the friend.
      const isKin =
        /^(?:husband|wife|partner|boyfriend|girlfriend|mother|father|mum|mom|dad|brother|sister|son|daughter)\b/.test(
          said,
        );
      if (isKin) this.told.named.push(name);
      this.read(isKin ? `${resolveSongSubject(name, said).he === 'he' ? 'his' : 'her'} ${said}` : `${name}'s ${said}`);
      return true;
    }
    const [, subject, helping, verb, more = ''] = DONE_TO.exec(said) ?? [];
    if (subject && !/(?:^| )(?:to|in|on|at|with|for|about|of|from)$/.test(`${verb}${more}`)) {
      // A relative clause becomes a sentence: "the boat that we had to sell" is sung as "we had to sell the boat".
      this.told.named.push(name);
      this.say(subject, `${helping}${verb} ${name}${more}`);
      return true;
    }
    if (PRONOUN_PATTERN.test(rest[0]!) || DETERMINER_PATTERN.test(rest[0]!)) return false;
    // A description after a comma belongs to the noun before it, as in "My first car, a green Fiat that only started
    // when you sang to it".
    const last = this.told.named.at(-1);
    if (last && /^an? /i.test(name) && /^(?:my|our) /i.test(last) && !this.told.clauses.length) {
      this.say(last, `${findVerbForm(rest.find(one => findVerbForm(one)) ?? '') === 'past' ? 'was' : 'is'} ${name}`);
      this.say(last, said);
      return true;
    }
    const other = / and ((?:the|an?|my|our|his|her|their) (?:\S+ ){1,3}(?:who|that) .*)$/i.exec(said);
    this.say(name, other ? said.slice(0, other.index) : said);
    if (other) this.read(other[1]!);
    return true;
  }
}

/** Matches clauses whose object is the noun before them, such as "that we had to sell". */
const DONE_TO =
  /^(I|we|nobody|everybody|everyone) ((?:(?:had to|have to|used to|wanted to|could|couldn't|can't|never|always|once|still|just|finally|had|have) )*)(sell|sold|lose|lost|leave|left|buy|bought|build|built|find|found|love|loved|miss|keep|kept|burned|broke|break|made|make|painted|paint|saved|save|stole|inherited|restored|fixed|drive|drove|watered|waters|wanted|wants|remembered|forgot|liked|likes|noticed|wanted)((?: .*)?)$/;

const LOST =
  /^losing ((?:my|our) (?:\S+ )?(?:mother|father|mum|mom|dad|wife|husband|brother|sister|son|daughter|friend|dog|cat|grand\w+))(?: to (.+))?$/i;

/**
 * Matches nouns whose adjective is the actual statement: "my broken coffee machine" means that the machine is broken.
 */
const BROKEN = /^(my|our|the(?= late)) (broken|stolen|missing|cracked|empty|late) (\p{Ll}[\p{L}' -]{2,30}(?: \d+)?)$/u;
const AFTER = /^((?:my|our) (?:(?! (?:that|who|which) ).){3,40}) after ((?:\d+|\p{L}+) years)$/u;

const SUNG_WITH_I_HAVE =
  /^an? (?:\S+ )?(?:crush|addiction|hangover|headache|date with|problem with|secret|broken heart)\b/i;

const MOMENT =
  /^the (?:night|day|time|morning|evening|summer|winter|year|moment|week) (?=(?:I|my|we|our|you|he|she|they|the)\b)/i;

export function parseClauses(parts: readonly string[]): ParsedPrompt {
  const reader = new Reader();
  parts.slice(0, MAX_PARTS).forEach((part, i) => {
    const text = part.replace(/\b(that|who)'s\b/g, '$1 is');
    reader.read(text.split(' ').slice(0, MAX_WORDS).join(' '), i === 0);
  });
  reader.told.clauses.splice(MAX_PARTS);
  return reader.told;
}
