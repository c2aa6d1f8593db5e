import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SampleCharacter } from '../../../world/story';
import { withArticle } from '../../language/pronouns';
import { splitSentencesKeepingMarkup } from '../../language/sentences';
import { findPhraseMeaning, isLivingBeing, isNoun, isRelatedWord } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import type { CodexReader } from './codexReader';
import type { CompiledCharacter } from './compiledCharacter';
import { type Fact, FactIndex, type FactSearchResult, isFactKnownByNow, wordMeaningsOf } from './facts';
import { describeMinorCharacter, findNameOfThing } from './namedThings';
import {
  addYesOrNo,
  type FactQuestion,
  type NamedCharacters,
  negationPattern,
  parseFactQuestion,
  SURE_ANSWER_MIN_SHARE,
  toCharacterSpeech,
  yesNoQuestionPattern,
} from './questionSearch';
import { collectPlayerBehaviour, currentSecretLines } from './secretTelling';
import { shortenToAnswer } from './shortenAnswer';
import { labelToSentence, removeTitlePeriods } from './statements';
import { lastingThingPattern } from './visibleThings';
import { addSpeaker, toCharactersOwnWords } from './voice';

/** Minimum share of a question that its answer must contain. */
const ENOUGH = 0.5;
/** Minimum share of a remark that a reply to it must contain. */
const FITTING = 0.6;
/** Minimum share of a question that must match a secret for the character to feel caught. */
const TOUCHED = 0.5;

interface Told extends NamedCharacters {
  facts: FactIndex;
}

/** Answers questions from everything that the author has written. */
export function createFactReplies({ facts, people, strangers }: Told, shelf: CodexReader) {
  const others = people.map(({ name }) => name);
  const personOf = (role: SampleCharacter) => people.find(({ name }) => name === role.name);
  const written = facts
    .open()
    .map(({ text }) => text)
    .join(' ');
  const kept = new Map<CompiledCharacter, FactIndex>();
  const own = new Map<CompiledCharacter, { told: FactIndex; lines: FactIndex }>();
  /** Returns a searchable index of a character's secrets; the block is the secret's index. */
  const keptOf = (person: CompiledCharacter) => {
    const known =
      kept.get(person) ?? new FactIndex(person.secrets.map(({ about }, i): Fact => ({ text: about, block: `${i}` })));
    kept.set(person, known);
    return known;
  };

  /** Returns a line that the author has written for this question. */
  const rehearsed = ({ lines }: CompiledCharacter, asked: string, isTold: (text: string) => boolean) => {
    const words = [...findPhraseMeaning(asked).words];
    return lines.find(({ to = '', told }) => {
      const known = [...findPhraseMeaning(to).words];
      const shared = words.filter(word => known.some(other => isRelatedWord(word, other))).length;
      return to !== '' && shared > 0 && shared >= Math.max(words.length, known.length) * 0.7 && !isTold(told);
    })?.told;
  };

  const tell = (
    person: CompiledCharacter | undefined,
    found: FactSearchResult,
    asked: string,
    isOther = false,
  ): string | undefined => {
    if (!person) return found.facts.map(({ text }) => text).join(' ');
    const shorten = (text: string) => shortenToAnswer(text, asked);
    // "How did he die?" prefers the sentence that begins with the pronoun.
    const [, who] = /\b(he|she)\b/.exec(asked) ?? [];
    const own = who ? found.facts.findIndex(({ text }, i) => i > 0 && text.toLowerCase().startsWith(`${who} `)) : -1;
    const said =
      toCharacterSpeech(person, own > 0 ? found.facts.slice(own) : found.facts, others, shorten) ??
      toCharacterSpeech(person, found.facts.slice(-1), others, shorten);
    return said && addYesOrNo(said, asked, found, isOther);
  };

  /** Example: "What do you do for a living?" */
  const jobOf = (person: CompiledCharacter): string | undefined => {
    const told = facts
      .ofBlock(`${person.name}-`)
      .flatMap(
        ({ text }) =>
          /\b(?:is|was|works as|used to be) (?:[^.]{0,80}?, )?((?:an?|the) (?:\p{L}+ ){0,2}?\p{L}+)(?=[,.]| (?:at|in|of|from|for|and|with)\b)/u.exec(
            text,
          )?.[1] ?? [],
      )
      .find(one => !/^an? (?:bit|little|lot|very|good|great)\b/.test(one));
    const job = told ?? jobIn(person.role.summary);
    return (
      job &&
      addSpeaker(
        `I’m ${/^(?:an?|the) /i.test(job) ? job : withArticle(`${job[0]!.toLowerCase()}${job.slice(1)}`)}.`,
        person.short,
      )
    );
  };

  /** "Why did you do it?" is answered only after the character has confessed. */
  const reasonOf = (person: CompiledCharacter, isTold: ReplyInProgress['isTold']): string | undefined => {
    const isOut = person.secrets.some(({ told }) => isTold(told));
    const reasons = person.secrets
      .flatMap(({ about }) => splitSentencesKeepingMarkup(about))
      .filter(text => because.test(text));
    return isOut
      ? reasons
          .map(text => toCharacterSpeech(person, [{ text, block: `${person.name}-` }], others))
          .map(line => line && /\bbecause (.{1,200}?),?” says/.exec(line)?.[1])
          .flatMap(reason => (reason ? addSpeaker(`Because ${reason.replace(/[.,]$/, '')}.`, person.short) : []))
          .find(line => !isTold(line))
      : undefined;
  };

  /** Answers "Who is here?" */
  const present = ({ here }: ReplyInProgress, first: CompiledCharacter): string => {
    const names = here.flatMap(role =>
      role.isSilent || role.name === first.name ? [] : (personOf(role)?.short ?? []),
    );
    return addSpeaker(names.length ? `${names.join(', ')} and me.` : 'Only me.', first.short);
  };

  /** Answers "What do you think of Odo?" from the character's own description. */
  const opinionOf = (
    asked: string,
    first: CompiledCharacter,
    isTold: ReplyInProgress['isTold'],
  ): string | undefined => {
    const who =
      /\bwhat(?:'s| is) (.{1,80}) like$|\b(?:think|make) of (.{1,80})$|\b(?:do|don't) you (?:like|trust|love|hate|know) (.{1,80})$|^how (?:is|are) (.+)$/.exec(
        asked,
      );
    const named = (who?.slice(1).find(Boolean) ?? '').split(' ');
    const meant = people.find(
      one =>
        one !== first &&
        [...one.name.toLowerCase().split(' '), one.role.alias ?? ''].some(
          part => part.length > 2 && !titled.test(part) && named.includes(part),
        ),
    );
    if (!meant) return undefined;
    const about = facts
      .ofBlock(`${first.name}-`)
      .filter(({ text }) => meant.meant.names.some(name => text.includes(name)))
      .concat(facts.ofBlock(`${meant.name}-`).filter(({ text }) => liked.test(text)));
    return about
      .map(fact => toCharacterSpeech(first, [fact], others))
      .find(line => line !== undefined && !isTold(line));
  };

  /** Answers "Who is Tomas?" and "Who are you?" with the beginning of that character's description. */
  const introduced = (page: ReplyInProgress, speakers: readonly CompiledCharacter[]): string | undefined => {
    const [, who = ''] =
      /^(?:and |so |but )?who(?:'s| is| are| was) (you|(?:the )?\p{L}+(?: \p{L}+)?)(?:,? (?:anyway|then|exactly|really|again))?$/u.exec(
        page.part?.text ?? '',
      ) ?? [];
    const meant =
      who === 'you'
        ? speakers[0]
        : people.find(({ name }) =>
            name
              .toLowerCase()
              .split(' ')
              .some(part => part.length > 2 && who.split(' ').includes(part)),
          );
    const first = meant && facts.ofBlock(`${meant.name}-`)[0]?.text.replace(/^.+? is /, '');
    const bare = meant && (jobIn(meant.role.summary) ?? jobIn(first ?? ''));
    if (!meant || !bare) return undefined;
    // Example: "Ticket man. Everything is fine."
    const isBare =
      /^\p{Lu}\p{Ll}+(?: \p{Ll}+){0,2}[.,]/u.test(`${bare}.`) &&
      !/^(?:The|An?|His|Her|He|She|They|Your|My|In|At)\b/.test(bare);
    const told = isBare
      ? `${meant.short} is the ${bare[0]!.toLowerCase()}${bare.slice(1)}`
      : /^\p{Lu}\p{L}+[’']s /u.test(bare)
        ? `${meant.short} is ${bare}`
        : labelToSentence(meant.short, bare);
    if (who === 'you') {
      const own = toCharactersOwnWords(told, meant.meant, meant.voice, others);
      return own && addSpeaker(`${removeTitlePeriods(meant.name)}. ${own.replace(/(?<![.!?])$/, '.')}`, meant.short);
    }
    const teller = speakers.find(one => one !== meant);
    return (
      teller &&
      addSpeaker(
        told.replace(new RegExp(`${escapeRegExp(teller.short)}[’']s\\b`, 'gu'), () => 'my'),
        teller.short,
      )
    );
  };

  /** Whether a character has hidden the thing in a request such as "Can I see the letter?" */
  const isWithheld = ({ here, isKnown }: ReplyInProgress, text: string) => {
    const thing = /\b(?:the|your|that|this|her|his) (?:\p{L}+ )?(\p{L}{3,})$/u.exec(text)?.[1];
    return (
      thing !== undefined &&
      here.some(role =>
        personOf(role)?.secrets.some(({ about, told }) => about.includes(` ${thing}`) && !isKnown(told)),
      )
    );
  };

  /** Returns the secrets that a character has already told, and their lines about the subject. */
  const ownOf = (person: CompiledCharacter) => {
    const known = own.get(person) ?? {
      told: new FactIndex(
        person.secrets.flatMap(({ about }, i) =>
          splitSentencesKeepingMarkup(about).map((text): Fact => ({ text, block: `${person.name}-${i}` })),
        ),
      ),
      lines: new FactIndex(person.lines.map(({ said }, i): Fact => ({ text: said, block: `${i}` }))),
    };
    own.set(person, known);
    return known;
  };

  return (page: ReplyInProgress): string | undefined => {
    const { part, reading } = page;
    const text = part?.text ?? reading.text;
    const isAsked = (part?.isQuestion ?? reading.isQuestion) || /^(?:i )?ask\b|^tell me\b/.test(text);
    if (
      /^(?:i )?(?:say|shout|call|wave|nod) (?:hello|hi|good|goodbye|bye|back)\b|^(?:wait|what|huh|really|ok|so)(?: what)?$|^(?:\p{L}+,? )?how (?:was|is|were) (?:school|work|it|(?:your|the) (?:day|night|trip|journey|week|evening|morning))\b/u.test(
        text,
      )
    )
      return undefined;
    // Permission is granted without an explanation, unless a secret is concerned.
    if (
      /^(?:can|could|may|shall) (?:i|we) (?!ask|know|trust|win|get (?:out|home|away)|find\b)\p{L}+/u.test(text) &&
      !isWithheld(page, text)
    )
      return undefined;
    // Actions, thanks and greetings are answered elsewhere.
    if (!isAsked && (reading.deed !== undefined || (reading.talk !== undefined && reading.talk !== 'speech')))
      return undefined;
    // Characters who can't speak don't answer.
    if (page.called?.isSilent && page.here.includes(page.called)) return undefined;
    const asked = [page.called ?? page.who, ...(page.called ? [] : page.here), ...page.here].filter(
      (role, i, all) => !role.isSilent && all.indexOf(role) === i,
    );
    const speakers = asked
      .flatMap(role => personOf(role) ?? [])
      .slice(0, page.called && !page.called.isSilent ? 1 : undefined);
    const says = (person: CompiledCharacter, line: string | undefined) => {
      if (line) page.who = page.here.find(({ name }) => name === person.name) ?? page.who;
      return line;
    };
    const [first] = speakers;
    const hour =
      isAsked && /\bwhat (?:time|day) is it\b|\bwhat(?:'s| is) the time\b/.test(text)
        ? hourIn(page.memory.all)
        : undefined;
    if (hour && first) return says(first, addSpeaker(`${hour}.`, first.short));
    if (isAsked && /\bwhat time is it\b/.test(text)) return undefined;
    if (
      first &&
      isAsked &&
      /^(?:and |so )?who(?:'s| is| are| else is)? (?:all )?(?:here|there|around|with us|in the room|the others|(?:in|on) (?:the|my|our|your) (?:crew|team|ship|group))\b/.test(
        text,
      )
    )
      return says(first, present(page, first));
    const reason =
      first && isAsked && /^(?:but |and )?why did you (?:do|take|steal|kill|hide|lie|write|leave|keep)\b/.test(text)
        ? reasonOf(first, page.isKnown)
        : undefined;
    if (reason) return says(first!, reason);
    const opinion = isAsked && first ? opinionOf(text, first, page.isTold) : undefined;
    if (opinion) return says(first!, opinion);
    // "What happened here?" is answered with the beginning of the plot, "why am I here?" with the player's role.
    const premise =
      isAsked && aiming.test(text)
        ? facts.ofBlock('plot-').find(({ isHidden, isAhead }) => !isHidden && !isAhead)?.text
        : undefined;
    if (premise && !page.memory.mentioned(premise)) return premise;
    const { recap } = page.telling.tale;
    if (isAsked && recap && beginning.test(text) && (page.heard.length === 1 || !page.memory.mentioned(recap))) {
      if (!page.memory.mentioned(recap)) return recap;
      const [now = ''] = splitSentencesKeepingMarkup(recap);
      const told = first && !/[“”]|\byou\b/i.test(now) ? addSpeaker(now, first.short) : undefined;
      if (first && told && !page.isTold(told)) return says(first, told);
    }
    const entry = isAsked
      ? /^(?:so |and |but )?(?:what(?:'s| is| are)|tell me about) ((?:the |an? )?[\p{L} '-]+)$/u.exec(text)?.[1]
      : undefined;
    const known = entry ? shelf.about(entry) : undefined;
    if (known && first) {
      page.steps.push(...known.steps);
      return says(first, addSpeaker(known.text, first.short));
    }
    if (/\b(?:jokes?|puns?)\b/.test(text) && isAsked) return undefined;
    const job =
      isAsked &&
      first &&
      /\bfor (?:a living|work)\b|\byour (?:job|work|profession)\b|^what do you do$|\bwhat do you work\b/.test(text)
        ? jobOf(first)
        : undefined;
    if (job) return says(first!, job);
    const line = first && rehearsed(first, text, page.isTold);
    if (line) return says(first, line);
    // Examples: "What is this restaurant called?", "Who is Auguste Pell?"
    const [, thing, other] =
      /\bname of (?:this|the|your|that) (?:\p{L}+ )?(\p{L}+)$|\bwhat(?:'s| is) (?:this|the|your|that) (?:\p{L}+ )?(\p{L}+) called$/u.exec(
        text,
      ) ?? [];
    const called = isAsked && first && (thing ?? other) ? findNameOfThing((thing ?? other)!, written) : undefined;
    if (called) return says(first!, addSpeaker(`${called}.`, first!.short));
    const [, stranger] = /^(?:and |so |but )?who(?:'s| is| was) ((?:the )?\p{L}+(?: \p{L}+){0,2})$/u.exec(text) ?? [];
    const isKnown =
      stranger !== undefined &&
      people.some(({ name }) => stranger.split(' ').some(part => part.length > 2 && name.toLowerCase().includes(part)));
    const what =
      isAsked && first && stranger && !isKnown
        ? (findNameOfThing(stranger.replace(/^the (?:\p{L}+ )?/u, ''), written) ??
          describeMinorCharacter(stranger, written) ??
          describeMinorCharacter(stranger, page.memory.all))
        : undefined;
    if (what) return says(first!, addSpeaker(`${what[0]!.toUpperCase()}${what.slice(1)}.`, first!.short));
    const who = isAsked ? introduced(page, speakers) : undefined;
    if (who && !page.isTold(who)) return who;
    const sought = parseFactQuestion(page, { people, strangers }, facts);
    if (!sought.words.size) return undefined;
    const isDenied = !isAsked && negationPattern.test(sought.asked);
    /** Questions about the person asked need facts about that person. */
    const isTheirs = (fact: Fact) =>
      (!sought.isOfThem ||
        !first ||
        !ofThemselves.test(sought.asked) ||
        isAbout(first, [fact]) ||
        isOfTheirs(fact.text, sought.asked)) &&
      // Characters don't tell players who they are unless asked.
      (!/^You(?:’re| are| play)\b/.test(fact.text) ||
        /\b(?:who|what|how old) am i\b|\bmy (?:name|job)\b/.test(sought.asked)) &&
      ((isAsked && /\b(?:i|i'\p{L}+|my|me)\b/u.test(sought.asked)) || !/\byou(?:r|rs)?\b/i.test(fact.text));
    const isOpen = (fact: Fact) =>
      (!fact.isHidden || page.memory.mentioned(fact.text)) &&
      isFactKnownByNow(fact, page.memory.mentioned) &&
      isTheirs(fact) &&
      // Future events can only answer questions about what happens.
      (!fact.isAhead || happening.test(sought.asked) || lastingThingPattern.test(fact.text)) &&
      !page.hasWritten(fact.text) &&
      (!fact.slug || shelf.has(fact.slug)) &&
      (!fact.by || fact.by === first?.name) &&
      !(speakers.length && /[“”]|^You notice\b/.test(fact.text)) &&
      (isAsked || (!page.isTold(fact.text.replace(/\.$/, '')) && !/^(?:But|And|So|Or)\b/.test(fact.text)));
    // A negative remark such as "There is no salt in it" needs a fact with a negation too.
    const best = facts.find({
      ...sought,
      isOpen: fact => isOpen(fact) && (!isDenied || negationPattern.test(fact.text) || lacking.test(fact.text)),
    });
    const found = best && (isAsked ? isAnswer(best, sought) : best.hits > 1) ? best : undefined;
    const share = found?.share ?? 0;
    if (first) {
      const { told, lines } = ownOf(first);
      // "What did you want with the tin?" asks for details of a secret that has been told.
      const before = isAsked
        ? told.find({
            ...sought,
            isWhy: false,
            isOpen: ({ block }) => page.memory.repeated(first.secrets[Number(block.split('-').at(-1))]!.told),
          })
        : undefined;
      const rest = before && before.share >= Math.max(ENOUGH, share) ? tell(first, before, sought.asked) : undefined;
      if (rest) return says(first, rest);
      const saying = lines.find({ ...sought, fits: undefined, isWhy: false });
      const own = saying && first.lines[Number(saying.facts[0]!.block)]?.told;
      if (own && saying.share >= Math.max(FITTING, share) && !page.isTold(own)) return says(first, own);
    }
    // After a confession, "Did you let the goat in?" has already been answered.
    const things = [...sought.words].filter(word => !sought.names?.has(word) && !word.startsWith('~') && isNoun(word));
    const isOut =
      isAsked &&
      /^(?:so |but |and )?(?:did|have|was it|were) you\b/.test(sought.asked) &&
      first?.secrets.some(
        ({ told, about }) => page.memory.repeated(told) && things.some(word => wordMeaningsOf(about).has(word)),
      );
    if (isOut) return says(first!, `“Yes,” says ${first!.short}.`);
    const dealings = collectPlayerBehaviour(page.turn);
    // A statement doesn't ask for a secret.
    const keepers = isAsked || sought.isOfThem ? speakers : [];
    const touched = isAsked || first?.isGuilty ? TOUCHED : ENOUGH;
    for (const person of sought.isOfThem || page.called ? keepers.slice(0, 1) : keepers) {
      const secret = keptOf(person).find({ ...sought, fits: undefined, isWhy: false });
      const one = secret && person.secrets[Number(secret.facts[0]!.block)];
      if (!one || secret.share < touched) continue;
      // Characters who weren't asked react only to more than one matching word.
      if (person !== first && secret.hits < 2) continue;
      // If this reply has already told the secret, a simple "Yes" is enough.
      if (yesNoQuestionPattern.test(sought.asked) && (page.hasWritten(one.told) || page.follows === one.told))
        return says(person, `“Yes,” says ${person.short}.`);
      // A fact about another character doesn't answer a question about this one.
      const rival = sought.isOfThem && found && !isAbout(person, found.facts) ? 0 : share;
      if (secret.share <= rival || page.memory.repeated(one.told)) continue;
      const held = currentSecretLines(person, dealings, page.isKnown, others)[Number(secret.facts[0]!.block)]?.line;
      // Statements are not rejected with a refusal.
      if (held && (isAsked || held === one.told || !one.hints.slice(-1).includes(held))) return says(person, held);
    }
    if (!found || share < (isAsked ? ENOUGH : FITTING)) {
      const near = isAsked && !isAskingForAdvice(sought.asked) ? facts.near(sought.asked, isOpen) : undefined;
      return near && first && says(first, tell(first, near, sought.asked));
    }
    // "Did you see her last night?" needs a fact about the person asked.
    const isOther = sought.isOfThem && yesNoQuestionPattern.test(sought.asked) && first && !isAbout(first, found.facts);
    if (isOther && share < SURE_ANSWER_MIN_SHARE) return undefined;
    for (const person of speakers.length ? speakers : [undefined]) {
      const told = tell(person, found, sought.asked, isOther === true);
      if (!told || (page.isTold(told) && share < SURE_ANSWER_MIN_SHARE)) continue;
      for (const { slug } of found.facts) if (slug) page.steps.push(...shelf.open(slug));
      if (!person) return told;
      return says(person, told);
    }
    return undefined;
  };
}

/**
 * Returns the job in a summary such as "The regent, brother of the king" or "Owner and chef, loud", without character
 * traits.
 */
function jobIn(summary: string): string | undefined {
  const items = summary
    .replace(/\s+/g, ' ')
    .replace(/(?<!\b(?:Mr|Mrs|Ms|Dr))\. [\s\S]*/, '')
    .split(/, | with /)
    .map(item => item.replace(/[.]$/, ''));
  const isWho = (item: string) => {
    const words = item.toLowerCase().split(' ');
    const head = item
      .toLowerCase()
      .split(/ (?:of|in|at|from|for|on|who|to) /)[0]!
      .split(' ')
      .at(-1)!;
    return (
      !/^\d/.test(item) &&
      words.length < 9 &&
      (isLivingBeing(head) || /(?:[^aeiou]er|or|ist|ian|man|woman|chef|clown|captain|regent|owner)$/.test(head))
    );
  };
  return items.find(isWho)?.replace(/^(?:An?|The|His|Her)\b/, word => word.toLowerCase());
}

/** Questions about actions or possessions of the person asked: "What do you read?", "Did you have a brother?" */
const ofThemselves =
  /\b(?:do|did|are|were|have|had|can|could|would|will|don't|didn't|aren't|haven't) you\b(?! (?:know|see|seen|hear|heard|remember|think|believe|tell|notice|find|found)\b)|\byour\b/;

/** "Why is your house falling apart?" is answered with facts about the house. */
const isOfTheirs = (text: string, asked: string) => {
  const thing = /\byour (\p{L}{3,})\b/u.exec(asked)?.[1];
  return thing !== undefined && new RegExp(`^(?:The|His|Her|Their|A) ${escapeRegExp(thing)}\\b`, 'i').test(text);
};

const happening = /\b(?:why|how come|happen(?:ed|ing)?|who|whose|where|what (?:was|is) (?:that|this|it)|going on)\b/;

const because = /\b(?:because|since|so that|in order to|due to|out of|for fear|thanks to)\b/;

/** Whether the facts answer the question, instead of only mentioning its subject. */
function isAnswer({ hits, facts }: FactSearchResult, { asked, isWhy, fits, words, names }: FactQuestion): boolean {
  const things = [...words].filter(word => !names?.has(word) && !word.startsWith('~'));
  // Related words alone are not enough.
  if (!hits && !things.length && ![...words].some(word => names?.has(word))) return false;
  // "It has two keys. Ines has one." answers who has a key.
  const isCounted = facts.some(({ text }) =>
    /\b(?:has|have|keeps?|took|takes) (?:one|it|them|both|the other)\b/.test(text),
  );
  if (!hits && things.length && !isCounted && (!fits || /\b(?:who|whose|whom)\b/.test(asked))) return false;
  if (yesNoQuestionPattern.test(asked) && hits === 1 && things.length > 0) {
    const own = wordMeaningsOf(facts.map(({ text }) => text).join(' '));
    // "Did you eat him?" needs more than the same verb.
    if (!things.some(word => own.has(word) && isNoun(word))) return false;
  }
  // Facts are no advice.
  if (isAskingForAdvice(asked)) return false;
  // "How do we get in?" needs a fact about a way or a tool.
  if (ofWays.test(asked)) return facts.some(({ text }) => means.test(text));
  if (!isWhy || !/\bwhy\b|\bhow come\b/.test(asked)) return true;
  // The reason for "Why do you wear gloves?" must add something to the question.
  return facts.some(({ text }, i) => {
    if (i > 0 || !because.test(text)) return i > 0 || facts.length > 1;
    const [claim = '', reason = ''] = text.split(because);
    const count = (part: string) => [...wordMeaningsOf(part)].filter(word => things.includes(word)).length;
    return count(reason) <= count(claim);
  });
}

/** Example: "What should I do about him?" */
export const isAskingForAdvice = (asked: string) =>
  /\bwhat (?:should|shall|can|could|must|do) (?:i|we) do\b/.test(asked);
const ofWays =
  /^(?:so |and |but )?how (?:do|can|could|shall|should|will|would) (?:i|we|you|he|she|they|one)\b(?! (?:know|feel|like)\b)/;
const means =
  /\b(?:by|with|through|using|have to|has to|must|can|need|needs|opens?|opened|works?|lies|hidden|key|plan|if|when|only)\b/;

/** Titles, which don't identify a character. */
const titled =
  /^(?:the|lord|lady|captain|master|princess|prince|king|queen|duke|duchess|mrs?|miss|doctor|old|little|big|mayor|uncle|aunt)$/;

/** Sentences in which characters judge each other. */
const liked =
  /\b(?:is|are) (?!\d)(?:\p{L}+ )?(?!an?\b|the\b)\p{L}+|\b(?:likes?|trusts?|hates?|fears?|everybody|everyone)\b/u;

const beginning =
  /^(?:so |and |but |wait )?(?:what(?:'s| is| has| just)? ?(?:happened|happening|going on)(?: here| to (?:her|him|you all))?)$/;
const aiming =
  /^(?:so |and |but |wait )?(?:what(?:'s| is) (?:this|the) (?:story|game) about|what(?:'s| is) my (?:job|task|mission|goal|quest|name)(?: here)?|what am i (?:supposed to do|doing|here for)(?: here)?|what do i have to do(?: here)?|why am i here|where am i|(?:who|what) am i)$/;

const lacking = /\b(?:forg[eo]ts?|lost|missing|gone|empty|without)\b/;

const isAbout = ({ name, meant }: CompiledCharacter, all: readonly Fact[]) =>
  all.some(({ text, block }) => block.startsWith(`${name}-`) || meant.names.some(one => text.includes(one)));

/** Returns the time that the story has mentioned last: "It is Sunday morning." */
const hourIn = (told: string) =>
  [
    ...told.matchAll(
      /\bIt is ((?:\p{Lu}\p{Ll}+day|(?:half past |quarter (?:past|to) )?[a-z]+ o’clock|noon|midnight)\b[^.]{0,40})\.|(?:^|\n|\. )At (\d{1,2}(?:[.:]\d\d)?(?: ?[ap]\.?m)?|midnight|noon|[a-z]+ o’clock)\b/gu,
    ),
  ]
    .map(([, is, at]) => is ?? at)
    .at(-1)
    ?.replace(/^\p{Ll}/u, letter => letter.toUpperCase());
