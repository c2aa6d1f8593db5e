import { isNoun } from '../../drawing/reading';
import { isKnownWord } from '../../drawing/reading/naming';
import { people } from '../../drawing/words';
import { isNamed, set, WORDS } from '../clauses';

/** Takes what is said before and after verbs apart into whoever and whatever is named there. */

export interface Phrase {
  /** What leads to it: "into", "next to"; alone, as in "runs away", it has no words. */
  lead: string;
  /** "a", "the", "his", "two". */
  article: string;
  /** What names it, without that: "old fisherman". */
  words: string[];
  /** How many they are: "pack of". */
  looks: string;
  /** The same of somebody's clothes: "in a red coat". */
  worn?: string;
  /** Where on it: "the bow of a ship". */
  spot?: string;
  /** Somebody is called that. */
  isName?: boolean;
  /** Something is done to it. */
  isObject?: boolean;
  /** Whose it is, or what it is a part of: "the lamp of the lighthouse". */
  of?: Phrase;
  from: number;
}

const LEADS = set(`in on at by with without from to into onto through across over under behind between against along
  around near beside inside outside past towards toward for after before during off out up down away back among upon
  about above below beneath atop like as wearing holding carrying until`);
const ARTICLES = set(`a an the this that these those his her its their my your our some any no each every another other
  one two three four five six seven eight nine ten several many few hundreds thousands dozens countless`);
const JOINS = set('and while when then but who which where because so or if that');
export const PRONOUNS =
  /^(?:he|she|her|it|they|him|them|himself|herself|itself|themselves|i|you|we|us|me|who|everybody|everyone|everything|somebody|someone|something|nobody|both|all)$/;
/** These say how, and not what. */
const HOW =
  /^(?:very|really|goodbye|hello|hi|bye|yes|okay|everywhere|story|stories|tales?|jokes?|secrets?|news|suddenly|slowly|just|go|not|also|then|again|there|here|too|still|together|alone|first|once|twice|aside|asleep|awake|barefoot|upside|forever|forward|forwards|backwards|sideways|nearby|apart|messages?|(?!\p{L}*(?:fly|lily|family|belly|jelly|bully)$)\p{L}{3,}ly)$/u;
const AUXILIARY = /^(?:do|does|did|don['’]?t|doesn['’]?t|didn['’]?t)$/;
/** "Types fast", but "a fast car" */
const MANNER = /^(?:fast|hard|loud|far|free|wild|high|low|dead|tight|straight|open|shut)$/;
/** What these are a part of is meant. */
const PLACES = set(`top edge middle centre center front side end bottom back corner foot rest surface bow stern roof tip
  direction depths distance shadow light shore bank banks mouth heart`);
const GROUPS =
  set(`group pack pair crowd herd flock bunch couple gang army swarm horde glass cup bag bags sack sacks piece pile bottle team
  family school band sea kind hundreds thousands dozens lots row line column fleet queue handful trio wall ball bolt beam stream ray cloud burst`);

const GIVING = /^(?:giv|bring|hand|offer|buy|show|send|serv|feed)/;

interface Token {
  word: string;
  /** "The king's" */
  isOwner: boolean;
  isName: boolean;
  from: number;
  to: number;
}

/** All that is named in a text, in its order; `isVerb` says where something is done. */
export function phrasesIn(text: string, isVerb: (at: number) => boolean): Phrase[] {
  const tokens = [...text.matchAll(WORDS)].map(
    ({ 0: word, index }): Token => ({
      word: word.toLowerCase().replace(/['’]s$/, ''),
      // Whoever begins a sentence may only be written large for that.
      isName: /^\p{Lu}\p{Ll}+(?:['’]s)?$/u.test(word) && !isKnownWord(word.toLowerCase().replace(/['’]s$/, '')),
      isOwner: /['’]s$/.test(word) && !/^(?:it|he|she|that|who|there|what)['’]/i.test(word),
      from: index,
      to: index + word.length,
    }),
  );
  const all: (Phrase & { isNew?: boolean })[] = [];
  let lead = '';
  let leadFrom = 0;
  let spot: string | undefined;
  let now: Phrase | undefined;
  /** Nothing stands between this and what was named before. */
  let isNear = false;
  let isGiving = false;
  const end = () => {
    // "A princess locked in a tower" is a princess.
    if (now && now.words.length > 1 && /.{2}(?:ed|ing)$/.test(now.words.at(-1)!) && !isNoun(now.words.at(-1)!))
      now.words.pop();
    // "Until one falls": one of them does.
    if (now?.lead === 'until') now.lead = '';
    // "Back into his ship": into it.
    if (now) now.lead = now.lead.replace(/^(?:back|right|straight) (?=(?:into|onto|through|inside|out of)$)/, '');
    if (now && (now.words.length || /^(?:one|both|all|two|each|another|other)$/.test(now.article)))
      all.push({ ...now, ...(spot && { spot }), isNew: !isNear });
    else if (lead && !now) all.push({ lead, article: '', words: [], looks: '', from: leadFrom });
    if (now?.words.length) {
      isNear = true;
      spot = undefined;
    }
    now = undefined;
    lead = '';
  };
  for (const [i, { word, from, isOwner, isName }] of tokens.entries()) {
    const next = tokens[i + 1]?.word ?? '';
    const isContent =
      /^\p{L}/u.test(next) &&
      !LEADS.has(next) &&
      !(word === 'her' && ARTICLES.has(next)) &&
      !JOINS.has(next) &&
      !isVerb(tokens[i + 1]!.from);
    if (isVerb(from) || !/^[\p{L}\p{N}]/u.test(word) || JOINS.has(word)) {
      end();
      isNear = false;
      if (isVerb(from)) isGiving = GIVING.test(word);
    } else if (/^(?:\p{L}+ing)$/u.test(word) && lead && !now && !isNoun(word) && !(isContent && isNamed(next))) {
      // "Runs away screaming": how, and not where, as in "through burning ruins".
    } else if (word === 'of' && now) {
      const before = now;
      const head = before.words.at(-1) ?? '';
      now = undefined;
      if (GROUPS.has(head)) {
        // "A pack of wolves" are wolves, and many.
        now = { ...before, article: before.article || 'some', words: [], looks: head === 'wall' ? '' : `${head} of` };
        lead = before.lead;
      } else if (PLACES.has(head)) {
        lead = before.lead;
        spot = head;
      } else {
        all.push({ ...before, isNew: !isNear });
        isNear = true;
        lead = 'of';
      }
    } else if (word === 'of') lead = lead === 'out' ? 'out of' : lead;
    else if (word === 'to' && lead === 'beside') continue;
    else if (LEADS.has(word) && !(word === 'back' && now)) {
      // "Run out with bags": out, and with those.
      if (lead && !now && word === 'with') end();
      if (lead && !now) lead = `${lead} ${word}`;
      else {
        end();
        lead = word;
        leadFrom = from;
      }
    } else if (word === 'next' && next !== 'to' && isContent) {
      // "The next house" is another one.
      now = { lead: now?.lead ?? lead, article: 'another', words: [], looks: '', from: now?.from ?? from };
    } else if (word === 'next' || (word === 'front' && lead === 'in')) {
      // "Sits down next to her"
      if (!now && lead !== 'down') lead = '';
      end();
      lead = word === 'front' ? 'before' : 'beside';
      leadFrom = from;
    } else if (ARTICLES.has(word) && !(word === 'her' && !isContent)) {
      if (now?.words.length) end();
      now = {
        lead,
        // "My two cats" are two.
        article: now?.article && !/^(?:the|my|our|your|his|her|their)$/.test(now.article) ? now.article : word,
        words: [],
        looks: now?.looks ?? '',
        from: now?.from ?? from,
      };
    } else if (PRONOUNS.test(word) || word === 'her') {
      if (now?.words.length) end();
      now = { lead, article: now?.article ?? '', words: [word], looks: '', from: now?.from ?? from };
      end();
    } else if (!now && AUXILIARY.test(word)) {
      // "Does not look": no deer.
    } else if (word === 'asleep' && now?.words.length) {
      now.words.unshift('sleeping');
    } else if (!HOW.test(word) && (now || isContent || !MANNER.test(word))) {
      // "Gives his mom flowers": both are named.
      if (isGiving && people.has(now?.words.at(-1) ?? '') && !people.has(word) && isNamed(word)) end();
      now ??= { lead, article: '', words: [], looks: '', from };
      now.words.push(word);
      if (isName) now.isName = true;
      if (isOwner && isContent)
        now = { lead: now.lead, article: 'the', words: [], looks: '', from, of: { ...now, lead: 'of' } };
    }
  }
  end();
  return owned(all);
}

const owned = (all: readonly (Phrase & { isNew?: boolean })[]) =>
  all.reduce<Phrase[]>((list, { isNew, ...phrase }) => {
    const before = list.at(-1);
    if (phrase.lead === 'of' && before && !isNew) before.of = phrase;
    else list.push(phrase);
    return list;
  }, []);
