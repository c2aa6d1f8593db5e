import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import type { CodexEntryState } from '../codex';
import { isNoun, isRelatedWord, meaningfulWordsOf } from '../reading';
import { FunctionExecutor } from '../remote/functionExecutor';
import type { ReplyStep } from '../replyInProgress';
import { type Turn, textOfMessage } from '../turn';
import { addMissingSubject } from './characterSections';
import { wordMeaningsOf } from './facts';
import { isInPastTense, isStorytellerInstruction, mainWordsOf } from './statementKinds';
import { hasVerb, splitAuthorText } from './statements';

/** Number of sentences of an entry that are told at once. */
const TOLD_AT_ONCE = 2;
/** Sentences that need the previous one to be understood. */
const hanging =
  /^(?:(?:Some|Most|All|None|One|Many) of (?:it|them)\b|(?:Below|Above|Under|Beside|Behind|After|Before|On|In) (?:it|them|that)\b|Then\b|They\b)/;
/** In words: a thing mentioned later than this is not the sentence's subject. */
const LATE = 5;
const placing =
  /^(?:behind|through|under|over|into|onto|from|around|round|along|across|above|below|beside|near|inside|outside|towards|between|against|past|with|without|upon|down|up)$/;
const vague =
  /ly$|^(?:anything|something|nothing|everything|besides|proper|careful|good|closer?|long|bit|little|quick|slow|own|first|last|next|new|old|big|small|nice|here|there|now|away|thing|things|loud|aloud|whole|everybody|everyone|crew)$/;
/** Sentences that continue the previous one. */
const goingOn =
  /^(?:It(?:’s)?|They(?:’re)?|He|She|There(?:’s)?|This|That(?:’s)?|Inside|Underneath|Below|Above|Beside)\b/;
/** Minimum share of the searched words that a sentence must contain. */
const LEAST_OF_THINGS = 0.6;
/** In words: the subject of a sentence is mentioned before this position. */
const EARLY = 4;

/** Instructions on when to read an entry, which don't describe its subject. */
const occasion =
  /\b(?:read|use|check|open)?\s*(?:this )?(?:when|whenever|if) (?:the )?(?:player|user|\{\{user\}\}|party|story|somebody|someone|anybody|anyone|they|you)\b(?: \p{L}+s?(?: about| to| or|,)?)?/giu;

/** "Every August, in the tent" is a note, not a sentence. */
const isWhole = (text: string) =>
  !/^[^.:]{3,32}: (?:the|an?) [^.]{3,30}\.$/i.test(text) &&
  (hasVerb(text.replace(/[.,;:!?]/g, '')) ||
    /\p{L}’(?:s|re|ve|d) /u.test(text) ||
    // Example: "One tug: all well."
    /^[\p{L} ]{2,24}: \p{Ll}/u.test(text) ||
    isInPastTense(text.replace(/\bleft\b/g, '')));

const JOINT = '\u0001';

/**
 * Returns the sentences of an entry without instructions for the storyteller: "If a player grabs it, good for them: it
 * smells of hedge."
 */
export const sentencesOfEntry = (content: string, title: string): string[] =>
  // Keeps quoted notes together: "*Telephone, hall. M. says the cat.*"
  splitAuthorText(
    content.replace(/\*[^*\n]{3,420}\*/g, quoted => quoted.replace(/(?<=[.!?…][)”"’']?) (?=\S)/g, JOINT)),
    false,
  ).flatMap(found => {
    const text = found.text.replaceAll(JOINT, ' ');
    const [, then = ''] =
      /^(?:If|When) (?:an? |the |any )?(?:players?|\{\{user\}\}|somebody|someone)\b[^,]*, (.+)$/iu.exec(text) ?? [];
    const told = then ? (then.split(/: (?=\p{L})/u).at(-1) ?? then) : text;
    if (/^If not\b|\bplayers?\b/i.test(told) || isStorytellerInstruction(told)) return [];
    const whole = upperFirst(told).replace(/\b(has|have|had|is|was|are|were) also (?=\p{Ll})/gu, '$1 ');
    // Adds the title as the subject: "Gerald" to "Ate all the plum cake."
    const owner = /^(\p{Lu}\p{Ll}+)[’']s /u.exec(title)?.[1];
    if (owner) return whole.replace(/^(?:He|She)\b/, () => owner);
    if (/^\p{Lu}\p{Ll}+$/u.test(title) && !whole.startsWith(title))
      return addMissingSubject(whole, title).replace(/^(?:He|She) (?=\p{Ll})/u, () => `${title} `);
    // Replaces "it" by the title, which the player hasn't read: "It lies in the workshop".
    const isOne = /^(?:The |An? )?[\p{L} ’-]+$/u.test(title) && !/[^s]s$/.test(title);
    return isOne
      ? whole.replace(/^It (?=(?:lies|is|was|has|will|can|leaks|stands|hangs|belongs|gets) )/, () => `${title} `)
      : whole;
  });

const asking = /\b(?:asks?|explores?|wants?|mentions?|talks?|visits?|goes|read|story|people|player)\b/gi;
/** Returns the main noun of a title: "house" for "The house on Tannery Road". */
const headOf = (title: string) => mainWordsOf(title.split(/ (?:on|of|in|at|from|for|and|to|with) /)[0]!).at(-1);

const topicsIn = ({ title, description }: CodexEntryState) => ({
  title: mainWordsOf(title),
  about: mainWordsOf(description.replace(occasion, ' ').replace(asking, ' ')),
});

/** Score of an entry that is mentioned by its title. */
export const TITLE_MENTION_SCORE = 3;

/** Returns the condition for reading a locked entry: "Read only when {{user}} holds the letter." */
function conditionOf({ title, description, unlockable, spoiler }: CodexEntryState): string | undefined {
  const [, only, when] =
    /\b(?:read|use|check|open|show)?\s*(?:this |it )?(only )?(?:when|whenever|if|after|once) (.+?)\.?$/iu.exec(
      description,
    ) ?? [];
  // A letter that a character hands over later can't be read before.
  const isKept = written.test(title) && /\b(?:shows?|gives?|hands?|finds?|steals?)\b/.test(when ?? '');
  return when && (only || unlockable || spoiler || isKept) ? when : undefined;
}

/** Letters and other documents can only be read, not told. */
export const isDocumentEntry = ({ title }: CodexEntryState) => written.test(title);

export const isLocked = (page: CodexEntryState) => conditionOf(page) !== undefined;

const MET = 0.6;
/** Whether the player has just done or asked what the condition demands. */
const isMet = (when: string, said: string) => {
  const words = wordMeaningsOf(said);
  return when.split(/,? or (?=\p{L}+s\b|when\b|if\b|somebody\b|they\b)/u).some(part => {
    const asked = [
      ...wordMeaningsOf(
        part.replace(/\{\{user\}\}|\b(?:the )?(?:player|somebody|someone|really|starts?|begins?)\b/gi, ''),
      ),
    ];
    return asked.length > 0 && asked.filter(word => words.has(word)).length >= asked.length * MET;
  });
};

/** Scores how well the text matches an entry, by its title or by the author's description. */
function touches(page: CodexEntryState, said: string, words: ReadonlySet<string>): number {
  const when = conditionOf(page);
  if (when) return isMet(when, said) ? TITLE_MENTION_SCORE : 0;
  if (isNamedIn(page, said)) return TITLE_MENTION_SCORE;
  const has = (topic: string) => [...words].some(word => isRelatedWord(word, topic));
  const { title: named, about } = topicsIn(page);
  const share = named.filter(has).length / Math.max(1, named.length);
  // The main noun of a title is enough, and so is either part of a name.
  const isHead = /^(?:\p{Lu}\p{Ll}+ ?){2,}$/u.test(page.title) || (named.length > 0 && has(named.at(-1)!));
  // "The tea towel" doesn't match the entry "Peppermint tea".
  const telling = mainWordsOf(said);
  const covered = telling.filter(word => about.some(topic => isRelatedWord(word, topic))).length;
  return share >= 0.5 && isHead ? 1 + share : about.some(has) && covered >= telling.length / 2 ? 1 : 0;
}

interface Sentence {
  one: CodexEntryState;
  text: string;
  /** The words of the entry's title, its main noun, and the sentence's index. */
  title: string[];
  head?: string;
  place: number;
  /** All sentences of the entry. */
  sentences: string[];
  topics: string[];
  /** Subjects of the neighbouring sentences. */
  beside: string[];
}

const describing =
  /^(?:the|his|her|its|their|my|your|and|old|new|big|small|little|last|first|good|narrow|wide|hot|cold|locked|square|open|whole|brown|blue|green|red|white|black|yellow|grey|pink|own|same|other|every|each|this|that|\p{L}+(?:ed|ing|ful|ous|ish|ic|al))$/u;

/**
 * Whether the word is only a part of another term: "the pantry door" is not every door, and "the colour of strong tea"
 * is no tea.
 */
function isOfOther(word: string, text: string, about: readonly string[]): boolean {
  const [, owner = ''] = new RegExp(`(?<=\\b[Tt]he )(\\p{Ll}{3,}) ${escapeRegExp(word)}`, 'u').exec(text) ?? [];
  const titled = escapeRegExp(upperFirst(word));
  return (
    (owner !== '' && !describing.test(owner) && !about.some(one => isRelatedWord(one, owner))) ||
    new RegExp(`\\b${titled} \\p{Lu}`, 'u').test(text) ||
    new RegExp(`\\b(?:like|colour of|as \\p{L}+ as)\\b[^,.]{0,24}\\b${escapeRegExp(word)}`, 'u').test(text)
  );
}

/** The codex of a user's story during one reply. Reading an entry creates a visible function call. */
export class CodexReader {
  private readonly game: FunctionExecutor;
  private readonly pages: readonly CodexEntryState[];
  private readonly before: string;
  private readonly read = new Set<string>();
  /** Sentences that this reply has already told. */
  private readonly told = new Set<string>();

  constructor(
    private readonly turn: Turn,
    /** Names of places. */
    private readonly named: readonly string[] = [],
  ) {
    this.game = new FunctionExecutor(turn);
    this.pages = (turn.codex ?? []).filter(({ writable }) => !writable);
    this.before = turn.messages.map(textOfMessage).join('\n');
  }

  /** Whether an entry has this subject, so that all characters know of it. */
  isNamedAfter = (topic: string) =>
    this.pages.some(({ title, hidden }) => !hidden && isRelatedWord(headOf(title) ?? '', topic));

  /** Finds the sentence that confirms a question: "Is it true that nobody has ever had a ten?" */
  confirms(asked: string): string | undefined {
    const said = asked.replace(
      /^(?:so |and |but )?(?:is it (?:true|right) (?:that )?|(?:is|are|was|were|has|have|had|does|do|did|will|can) )/,
      '',
    );
    if (said === asked || /\byou(?:r|rs)?\b/.test(asked)) return undefined;
    const words = [...meaningfulWordsOf(said)].filter(
      word => !/^(?:the|an?|it|to|of|in|on|at|there|is|are|was|were|be|really|any)$/.test(word),
    );
    if (words.length < 2) return undefined;
    return this.pages
      .flatMap(one => (one.hidden ? [] : sentencesOfEntry(one.content, one.title)))
      .find(text => {
        const told = [...meaningfulWordsOf(text)];
        return (
          told.length < words.length * 3 &&
          !/n’t\b|\bnot\b/.test(text) &&
          words.every(word => told.some(other => isRelatedWord(other, word)))
        );
      });
  }

  /** Returns the sentences of an entry that have not been told yet; none for a hidden entry. */
  private rest({ content, hidden, title }: CodexEntryState): string[] {
    if (hidden) return [];
    return sentencesOfEntry(
      content.replaceAll('{{user}}', () => this.turn.player.name),
      title,
    ).filter(text => isWhole(text) && !this.isKnown(text));
  }

  private isKnown = (text: string) =>
    this.told.has(text) || this.before.includes(text.replace(/[.]$/, '').slice(0, 50));

  /** Repeats a sentence if the player asks for it again. */
  private again({ content, hidden, title }: CodexEntryState, asked: string): string[] {
    const about = mainWordsOf(asked);
    const hits = (text: string) =>
      mainWordsOf(text).filter(topic => about.some(word => isRelatedWord(word, topic))).length;
    const [best] = (hidden ? [] : sentencesOfEntry(content, title)).sort((a, b) => hits(b) - hits(a));
    return best && hits(best) && !this.told.has(best) ? [best] : [];
  }

  /** Whether the entry is a document that the player can't read yet. */
  private isSealed = (one: CodexEntryState) =>
    (one.spoiler || isLocked(one)) && isDocumentEntry(one) && this.isOpen(one);

  private isOpen = (one: CodexEntryState) => !one.isRead && !this.read.has(one.slug);

  /** Reads an entry, and returns as many of its sentences as a reply can hold. */
  private tell(one: CodexEntryState, asked = '', isAsked = false): { steps: ReplyStep[]; told: string[] } {
    const rest = this.rest(one);
    const about = mainWordsOf(asked);
    const hits = (text: string) =>
      mainWordsOf(text).filter(topic => about.some(word => isRelatedWord(word, topic))).length;
    const max = Math.max(0, ...rest.map(hits));
    // The sentence that fits the question comes first, then the next ones.
    const best = max > 1 ? rest.findIndex(text => hits(text) === max) : 0;
    const from = best > 0 && hanging.test(rest[best]!) ? best - 1 : best;
    const next = rest.slice(from, from + TOLD_AT_ONCE);
    const told = next.length || !isAsked ? next : this.again(one, asked);
    for (const text of told) this.told.add(text);
    return { steps: this.opened(one), told };
  }

  /** Returns the function call for reading an entry, unless it has been read. */
  private opened(one: CodexEntryState): ReplyStep[] {
    if (!this.isOpen(one) || !this.turn.functions.includes('read_codex')) return [];
    this.read.add(one.slug);
    const id = `call-${this.turn.messages.length}-${this.turn.attempt}-read-${this.read.size}`;
    const { call, fields } = this.game.play(id, 'read_codex', JSON.stringify({ slugs: [one.slug] }));
    return [{ call }, ...(fields ? [{ fields }] : [])];
  }

  /** Returns the text of a document that the player is holding. */
  document(about: readonly string[]): { steps: ReplyStep[]; text: string } | undefined {
    const page = this.pages.find(
      one =>
        !one.hidden &&
        isDocumentEntry(one) &&
        (one.isRead || !isLocked(one) || this.before.toLowerCase().includes(one.title.toLowerCase())) &&
        mainWordsOf(one.title).some(topic => about.some(word => isRelatedWord(word, topic))),
    );
    return page && { steps: this.opened(page), text: page.content.slice(0, LONGEST_DOCUMENT).trim() };
  }

  /** Returns the beginning of an entry, for questions about exactly its subject. */
  about(asked: string): { steps: ReplyStep[]; text: string } | undefined {
    const plain = (text: string) =>
      text
        .toLowerCase()
        .replaceAll('’', "'")
        .replace(/^(?:the|an?) /, '');
    const page = this.pages.find(
      one => !one.hidden && !isLocked(one) && !isDocumentEntry(one) && plain(one.title) === plain(asked),
    );
    const text = page?.content
      .match(/(?<=^|[.!?][”"’]?)[^.!?]{1,400}[.!?]+(?:[”"’]|$)?/g)
      ?.slice(0, TOLD_AT_ONCE)
      .join('')
      .trim();
    return page && text && !this.isKnown(text) ? { steps: this.opened(page), text } : undefined;
  }

  /** Whether the entry exists and is public. */
  has = (slug: string) => this.pages.some(one => one.slug === slug && !one.hidden);

  /** Marks an entry as read when one of its facts is told. */
  open(slug: string): ReplyStep[] {
    const page = this.pages.find(one => one.slug === slug);
    return page ? this.opened(page) : [];
  }

  /** Returns what the codex says about a remark or question. */
  touchedBy(written: string, isAsked = false, least = 1): { steps: ReplyStep[]; told: string[] } | undefined {
    const said = ` ${written.replaceAll('’', "'").toLowerCase()} `;
    const words = meaningfulWordsOf(said);
    const [found] = this.pages
      .map(one => ({ one, worth: touches(one, said, words) }))
      .filter(
        ({ one, worth }) =>
          worth >= least &&
          !(isAsked && this.isSealed(one)) &&
          !(one.readOnce && one.isRead) &&
          (isAsked || this.isOpen(one) || this.rest(one).length > 0),
      )
      .sort((a, b) => b.worth - a.worth);
    return found && this.tell(found.one, written, isAsked);
  }

  private known?: Sentence[];

  /** Returns all sentences of the codex with their subjects. */
  private sentences(): Sentence[] {
    this.known ??= this.pages.flatMap(one => {
      if (one.hidden || this.isSealed(one)) return [];
      const title = mainWordsOf(one.title);
      const sentences = sentencesOfEntry(
        one.content.replaceAll('{{user}}', () => this.turn.player.name),
        one.title,
      );
      // The description can serve as a definition: the Great Gate is "the iron slab over the channel".
      const [, about = ''] = /^((?:The|An?) [^.]{8,60})\./.exec(one.description) ?? [];
      if (/^\d[^.]{8,90}\.$/.test(one.description)) sentences.push(one.description);
      else if (about) sentences.push(`${one.title} is ${about.replace(/^\p{Lu}/u, letter => letter.toLowerCase())}.`);
      const topics = sentences.map(text => mainWordsOf(text));
      const head = headOf(one.title);
      return sentences.map((text, place) => ({
        one,
        text,
        title,
        head,
        place,
        sentences,
        topics: topics[place]!,
        beside: [...(topics[place - 1] ?? []), ...(topics[place + 1] ?? [])],
      }));
    });
    return this.known;
  }

  /**
   * Returns what the codex says about a thing or place. Frequent words count little, and an unknown word means that
   * another thing is meant: "the tea towel" is no tea.
   */
  ofThing(
    written: string,
    isGiven: (text: string) => boolean,
    fits?: (text: string) => boolean,
  ): { steps: ReplyStep[]; told: string[] } | undefined {
    const about = mainWordsOf(written).filter(word => !placing.test(word));
    const isKnown = (text: string) => this.isKnown(text) || isGiven(text);
    const all = this.sentences();
    if (!about.length || !all.length) return undefined;
    const weights = about.map(word => {
      const count = all.filter(({ topics }) => topics.some(topic => isRelatedWord(topic, word))).length;
      // Vague words such as "careful" or "besides" can't be missing from a match.
      return Math.log(2 + all.length / (1 + count)) * (count || isNoun(word) || !vague.test(word) ? 1 : 0.2);
    });
    const sum = weights.reduce((a, b) => a + b, 0);
    const isDirect = ({ topics, head }: Sentence) =>
      about.some(
        word => (head !== undefined && isRelatedWord(head, word)) || topics.some(topic => isRelatedWord(topic, word)),
      );
    // "One pocket of old air under the ceiling" matches a question for exactly that.
    const hitsOf = ({ topics }: Sentence) =>
      about.filter(word => topics.some(topic => isRelatedWord(topic, word))).length;
    const worthOf = ({ topics, title, head, beside, text }: Sentence) =>
      about.reduce((worth, word, i) => {
        const at = topics.findIndex(topic => isRelatedWord(topic, word));
        const isTitle = title.some(topic => isRelatedWord(topic, word));
        const isHead = head !== undefined && isRelatedWord(head, word);
        const share = Math.max(
          at < 0 ? 0 : isOfOther(word, text, about) || (about.length < 2 && at > LATE) ? 0.5 : 1 - Math.min(at, 9) / 40,
          isHead ? 0.93 : isTitle ? 0.75 : 0,
          beside.some(topic => isRelatedWord(topic, word)) ? 0.6 : 0,
        );
        return worth + weights[i]! * (share + (at >= 0 && isTitle ? 0.1 : 0));
      }, 0) / sum;
    const [best] = all
      .filter(
        one =>
          !(one.place === 0 && hanging.test(one.text)) &&
          isDirect(one) &&
          (isWhole(one.text) || hitsOf(one) > 1 || fits !== undefined) &&
          !isKnown(one.text) &&
          (fits?.(one.text) ?? true),
      )
      .map(found => ({ ...found, worth: worthOf(found) }))
      .filter(({ worth }) => worth >= LEAST_OF_THINGS)
      .sort((a, b) => b.worth - a.worth || a.place - b.place);
    if (!best) return undefined;
    const { one, sentences, place } = best;
    const from = place > 0 && hanging.test(best.text) && !isKnown(sentences[place - 1]!) ? place - 1 : place;
    const next = sentences[place + 1];
    // The next sentence is added if it continues this one: "He has buried something. It’s a glove."
    const isMore = next !== undefined && goingOn.test(next) && !isKnown(next);
    const told = sentences.slice(from, place + (isMore ? 2 : 1));
    return { steps: this.opened(one), told };
  }

  /** Searches all entries for a thing that has no entry of its own, such as "the pantry door". */
  mentions(written: string, isAsked = false): { steps: ReplyStep[]; told: string[] } | undefined {
    const about = mainWordsOf(written).filter(word => !/^happen/.test(word));
    if (!about.length) return undefined;
    const [best] = this.pages
      .filter(({ hidden, unlockable, spoiler }) => !hidden && !unlockable && !spoiler)
      .flatMap(one =>
        this.rest(one).map(text => {
          const topics = mainWordsOf(text);
          const places = about.map(word => topics.findIndex(topic => isRelatedWord(word, topic)));
          return {
            one,
            text,
            hits: places.filter(at => at >= 0).length,
            first: Math.min(...places.filter(at => at >= 0)),
          };
        }),
      )
      // The thing has to be the subject of the sentence.
      .filter(
        ({ text, hits, first }) =>
          !hanging.test(text) &&
          hits > 0 &&
          hits >= about.length / 2 &&
          first < (isAsked && hits < about.length ? 1 : EARLY),
      )
      .sort((a, b) => b.hits - a.hits || a.first - b.first);
    if (!best) return undefined;
    this.told.add(best.text);
    return { steps: this.opened(best.one), told: [best.text] };
  }

  /** Restores the author's spelling of names: "the Book Room". */
  private spelled(text: string): string {
    const names = new Set(
      this.pages.flatMap(
        ({ title, content }) => `${title}. ${content}`.match(/(?<=\b[Tt]he )\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)+/gu) ?? [],
      ),
    );
    for (const name of this.named) names.add(name.replace(/^The /, ''));
    return [...names].reduce((all, name) => all.replaceAll(`the ${name.toLowerCase()}`, () => `the ${name}`), text);
  }

  /** Adds codex entries to a reply when the story reaches their subject. */
  follow(told: readonly ReplyStep[]): ReplyStep[] {
    // No entries are added after the ending.
    let hasRead = told.some(step => 'call' in step && step.call.name === 'end_story');
    const steps = told.map(step => ('say' in step ? { say: this.spelled(step.say) } : step));
    return steps.flatMap((step): ReplyStep[] => {
      if (!('say' in step) || hasRead || /\n\d\. /.test(step.say)) return [step];
      const said = ` ${step.say.replaceAll('’', "'").toLowerCase()} `;
      const one = this.pages.find(
        page => this.isOpen(page) && !page.hidden && !conditionOf(page) && isNamedIn(page, said),
      );
      if (!one) return [step];
      hasRead = true;
      const { steps: calls, told } = this.tell(one);
      // Locked entries and spoilers are told only on request.
      const more =
        !one.spoiler &&
        !one.unlockable &&
        // The player has to arrive at the subject; a mention is not enough.
        new RegExp(`\\bYou (?:come|go|walk|climb) [^.]*${escapeRegExp(one.title.replace(/^The /, ''))}`, 'iu').test(
          step.say,
        ) &&
        told[0] &&
        !hanging.test(told[0]) &&
        !goingOn.test(told[0]) &&
        !/^(?:\S+ ){1,3}(?:they|it|he|she)\b/.test(told[0]) &&
        step.say.length < LONGEST_BEFORE
          ? told.join(' ')
          : '';
      return [...calls, { say: more ? `${step.say}\n\n${more}` : step.say }];
    });
  }
}

const LONGEST_BEFORE = 260;
const LONGEST_DOCUMENT = 900;
const written =
  /\b(?:letter|note|diary|journal|page|composition|essay|list|telegram|postcard|card|newspaper|article|poem|message|will|contract|report|log|inscription|sign|scroll|e-?mail|recipe)\b/i;
const isNamedIn = ({ title }: CodexEntryState, said: string) =>
  title.length > 3 &&
  new RegExp(
    `(?<!\\p{L})${escapeRegExp(
      title
        .toLowerCase()
        .replaceAll('’', "'")
        .replace(/^the |(?<=\b(?:mr|mrs|ms|dr|st))\./g, ''),
    )}(?!\\p{L})`,
    'u',
  ).test(said);
