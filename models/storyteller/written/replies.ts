import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Role } from '../../../world/story';
import { withArticle } from '../../language/pronouns';
import { sentencesIn } from '../../language/sentences';
import type { Page } from '../page';
import { isAkin, isBeing, isNoun, meaningIn } from '../reading';
import { denying, type Known, type Question, SURELY, saidBy, soughtBy, withVerdict, yesOrNo } from './asked';
import { inBrief } from './brief';
import { nameOf, whatIs } from './called';
import { dealingsOf, keptBy } from './earned';
import { type Fact, Facts, type Found, hasHappened, wordsIn } from './facts';
import type { Person } from './person';
import type { Shelf } from './shelf';
import { isStanding } from './shown';
import { asSentence, withoutStops } from './statements';
import { inOwnWords, spoken } from './voice';

/** As much of a question has to stand in an answer to it. */
const ENOUGH = 0.5;
/** And as much of a remark in what somebody has to say to it. */
const FITTING = 0.6;
/** As much in what somebody keeps, for them to feel caught. */
const TOUCHED = 0.5;

interface Told extends Known {
  facts: Facts;
}

/** Answers what people are asked, from all that an author has written. */
export function createReplies({ facts, people, strangers }: Told, shelf: Shelf) {
  const others = people.map(({ name }) => name);
  const personOf = (role: Role) => people.find(({ name }) => name === role.name);
  const written = facts
    .open()
    .map(({ text }) => text)
    .join(' ');
  const kept = new Map<Person, Facts>();
  const own = new Map<Person, { told: Facts; lines: Facts }>();
  /** What somebody keeps, to be found by whoever asks for it: the block says which of it. */
  const keptOf = (person: Person) => {
    const known =
      kept.get(person) ?? new Facts(person.secrets.map(({ about }, i): Fact => ({ text: about, block: `${i}` })));
    kept.set(person, known);
    return known;
  };

  /** A line that its author has given somebody for just this question. */
  const rehearsed = ({ lines }: Person, asked: string, isTold: (text: string) => boolean) => {
    const words = [...meaningIn(asked).words];
    return lines.find(({ to = '', told }) => {
      const known = [...meaningIn(to).words];
      const shared = words.filter(word => known.some(other => isAkin(word, other))).length;
      return to !== '' && shared > 0 && shared >= Math.max(words.length, known.length) * 0.7 && !isTold(told);
    })?.told;
  };

  const tell = (person: Person | undefined, found: Found, asked: string, isOther = false): string | undefined => {
    if (!person) return found.facts.map(({ text }) => text).join(' ');
    const shorten = (text: string) => inBrief(text, asked);
    // "How did he die?" knows whom it is about.
    const [, who] = /\b(he|she)\b/.exec(asked) ?? [];
    const own = who ? found.facts.findIndex(({ text }, i) => i > 0 && text.toLowerCase().startsWith(`${who} `)) : -1;
    const said =
      saidBy(person, own > 0 ? found.facts.slice(own) : found.facts, others, shorten) ??
      saidBy(person, found.facts.slice(-1), others, shorten);
    return said && withVerdict(said, asked, found, isOther);
  };

  /** "What do you do for a living?" */
  const jobOf = (person: Person): string | undefined => {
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
      spoken(
        `I’m ${/^(?:an?|the) /i.test(job) ? job : withArticle(`${job[0]!.toLowerCase()}${job.slice(1)}`)}.`,
        person.short,
      )
    );
  };

  /** "Why did you do it?" is asked of whoever has said what they did. */
  const reasonOf = (person: Person, isTold: Page['isTold']): string | undefined => {
    const isOut = person.secrets.some(({ told }) => isTold(told));
    const reasons = person.secrets.flatMap(({ about }) => sentencesIn(about)).filter(text => because.test(text));
    return isOut
      ? reasons
          .map(text => saidBy(person, [{ text, block: `${person.name}-` }], others))
          .map(line => line && /\bbecause (.{1,200}?),?” says/.exec(line)?.[1])
          .flatMap(reason => (reason ? spoken(`Because ${reason.replace(/[.,]$/, '')}.`, person.short) : []))
          .find(line => !isTold(line))
      : undefined;
  };

  /** "Who is here?" is answered by who is. */
  const present = ({ here }: Page, first: Person): string => {
    const names = here.flatMap(role =>
      role.isSilent || role.name === first.name ? [] : (personOf(role)?.short ?? []),
    );
    return spoken(names.length ? `${names.join(', ')} and me.` : 'Only me.', first.short);
  };

  /** "What do you think of Odo?" hears what somebody’s own page has of him. */
  const opinionOf = (asked: string, first: Person, isTold: Page['isTold']): string | undefined => {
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
    return about.map(fact => saidBy(first, [fact], others)).find(line => line !== undefined && !isTold(line));
  };

  /** "Who is Tomas?", "Who are you?": what stands first on somebody’s page. */
  const introduced = (page: Page, speakers: readonly Person[]): string | undefined => {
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
    // "Ticket man. Everything is fine."
    const isBare =
      /^\p{Lu}\p{Ll}+(?: \p{Ll}+){0,2}[.,]/u.test(`${bare}.`) &&
      !/^(?:The|An?|His|Her|He|She|They|Your|My|In|At)\b/.test(bare);
    const told = isBare
      ? `${meant.short} is the ${bare[0]!.toLowerCase()}${bare.slice(1)}`
      : /^\p{Lu}\p{L}+[’']s /u.test(bare)
        ? `${meant.short} is ${bare}`
        : asSentence(meant.short, bare);
    if (who === 'you') {
      const own = inOwnWords(told, meant.meant, meant.voice, others);
      return own && spoken(`${withoutStops(meant.name)}. ${own.replace(/(?<![.!?])$/, '.')}`, meant.short);
    }
    const teller = speakers.find(one => one !== meant);
    return (
      teller &&
      spoken(
        told.replace(new RegExp(`${escapeRegExp(teller.short)}[’']s\\b`, 'gu'), () => 'my'),
        teller.short,
      )
    );
  };

  /** "Can I see the letter?" is no small thing to whoever has hidden it. */
  const isWithheld = ({ here, isKnown }: Page, text: string) => {
    const thing = /\b(?:the|your|that|this|her|his) (?:\p{L}+ )?(\p{L}{3,})$/u.exec(text)?.[1];
    return (
      thing !== undefined &&
      here.some(role =>
        personOf(role)?.secrets.some(({ about, told }) => about.includes(` ${thing}`) && !isKnown(told)),
      )
    );
  };

  /** What somebody has told already of what they keep, and a line of theirs that has to do with it. */
  const ownOf = (person: Person) => {
    const known = own.get(person) ?? {
      told: new Facts(
        person.secrets.flatMap(({ about }, i) =>
          sentencesIn(about).map((text): Fact => ({ text, block: `${person.name}-${i}` })),
        ),
      ),
      lines: new Facts(person.lines.map(({ said }, i): Fact => ({ text: said, block: `${i}` }))),
    };
    own.set(person, known);
    return known;
  };

  return (page: Page): string | undefined => {
    const { part, reading } = page;
    const text = part?.text ?? reading.text;
    const isAsked = (part?.isQuestion ?? reading.isQuestion) || /^(?:i )?ask\b|^tell me\b/.test(text);
    if (
      /^(?:i )?(?:say|shout|call|wave|nod) (?:hello|hi|good|goodbye|bye|back)\b|^(?:wait|what|huh|really|ok|so)(?: what)?$|^(?:\p{L}+,? )?how (?:was|is|were) (?:school|work|it|(?:your|the) (?:day|night|trip|journey|week|evening|morning))\b/u.test(
        text,
      )
    )
      return undefined;
    // Leave is given, and no lecture, but for what somebody keeps.
    if (
      /^(?:can|could|may|shall) (?:i|we) (?!ask|know|trust|win|get (?:out|home|away)|find\b)\p{L}+/u.test(text) &&
      !isWithheld(page, text)
    )
      return undefined;
    // What is done is told elsewhere, and so are thanks and greetings.
    if (!isAsked && (reading.deed !== undefined || (reading.talk !== undefined && reading.talk !== 'speech')))
      return undefined;
    // Whoever has no words answers in none.
    if (page.called?.isSilent && page.here.includes(page.called)) return undefined;
    const asked = [page.called ?? page.who, ...(page.called ? [] : page.here), ...page.here].filter(
      (role, i, all) => !role.isSilent && all.indexOf(role) === i,
    );
    const speakers = asked
      .flatMap(role => personOf(role) ?? [])
      .slice(0, page.called && !page.called.isSilent ? 1 : undefined);
    const says = (person: Person, line: string | undefined) => {
      if (line) page.who = page.here.find(({ name }) => name === person.name) ?? page.who;
      return line;
    };
    const [first] = speakers;
    const hour =
      isAsked && /\bwhat (?:time|day) is it\b|\bwhat(?:'s| is) the time\b/.test(text)
        ? hourIn(page.memory.all)
        : undefined;
    if (hour && first) return says(first, spoken(`${hour}.`, first.short));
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
    // "What happened here?" wants to hear how it all began, and "why am I here?" who the player is in it.
    const premise =
      isAsked && aiming.test(text)
        ? facts.ofBlock('plot-').find(({ isHidden, isAhead }) => !isHidden && !isAhead)?.text
        : undefined;
    if (premise && !page.memory.mentioned(premise)) return premise;
    const { recap } = page.telling.tale;
    if (isAsked && recap && beginning.test(text) && (page.heard.length === 1 || !page.memory.mentioned(recap))) {
      if (!page.memory.mentioned(recap)) return recap;
      const [now = ''] = sentencesIn(recap);
      const told = first && !/[“”]|\byou\b/i.test(now) ? spoken(now, first.short) : undefined;
      if (first && told && !page.isTold(told)) return says(first, told);
    }
    const entry = isAsked
      ? /^(?:so |and |but )?(?:what(?:'s| is| are)|tell me about) ((?:the |an? )?[\p{L} '-]+)$/u.exec(text)?.[1]
      : undefined;
    const known = entry ? shelf.about(entry) : undefined;
    if (known && first) {
      page.steps.push(...known.steps);
      return says(first, spoken(known.text, first.short));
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
    // "What is this restaurant called?", "Who is Auguste Pell?"
    const [, thing, other] =
      /\bname of (?:this|the|your|that) (?:\p{L}+ )?(\p{L}+)$|\bwhat(?:'s| is) (?:this|the|your|that) (?:\p{L}+ )?(\p{L}+) called$/u.exec(
        text,
      ) ?? [];
    const called = isAsked && first && (thing ?? other) ? nameOf((thing ?? other)!, written) : undefined;
    if (called) return says(first!, spoken(`${called}.`, first!.short));
    const [, stranger] = /^(?:and |so |but )?who(?:'s| is| was) ((?:the )?\p{L}+(?: \p{L}+){0,2})$/u.exec(text) ?? [];
    const isKnown =
      stranger !== undefined &&
      people.some(({ name }) => stranger.split(' ').some(part => part.length > 2 && name.toLowerCase().includes(part)));
    const what =
      isAsked && first && stranger && !isKnown
        ? (nameOf(stranger.replace(/^the (?:\p{L}+ )?/u, ''), written) ??
          whatIs(stranger, written) ??
          whatIs(stranger, page.memory.all))
        : undefined;
    if (what) return says(first!, spoken(`${what[0]!.toUpperCase()}${what.slice(1)}.`, first!.short));
    const who = isAsked ? introduced(page, speakers) : undefined;
    if (who && !page.isTold(who)) return who;
    const sought = soughtBy(page, { people, strangers }, facts);
    if (!sought.words.size) return undefined;
    const isDenied = !isAsked && denying.test(sought.asked);
    /** What somebody is asked about themselves no news of others answers, and nobody is told what they do themselves. */
    const isTheirs = (fact: Fact) =>
      (!sought.isOfThem ||
        !first ||
        !ofThemselves.test(sought.asked) ||
        isAbout(first, [fact]) ||
        isOfTheirs(fact.text, sought.asked)) &&
      // Who they are nobody tells the player who has not asked.
      (!/^You(?:’re| are| play)\b/.test(fact.text) ||
        /\b(?:who|what|how old) am i\b|\bmy (?:name|job)\b/.test(sought.asked)) &&
      ((isAsked && /\b(?:i|i'\p{L}+|my|me)\b/u.test(sought.asked)) || !/\byou(?:r|rs)?\b/i.test(fact.text));
    const isOpen = (fact: Fact) =>
      (!fact.isHidden || page.memory.mentioned(fact.text)) &&
      hasHappened(fact, page.memory.mentioned) &&
      isTheirs(fact) &&
      // What has happened answers whoever asks about that.
      (!fact.isAhead || happening.test(sought.asked) || isStanding.test(fact.text)) &&
      !page.hasWritten(fact.text) &&
      (!fact.slug || shelf.has(fact.slug)) &&
      (!fact.by || fact.by === first?.name) &&
      !(speakers.length && /[“”]|^You notice\b/.test(fact.text)) &&
      (isAsked || (!page.isTold(fact.text.replace(/\.$/, '')) && !/^(?:But|And|So|Or)\b/.test(fact.text)));
    // "There is no salt in it" wants to hear who forgot it, and not that there is some.
    const best = facts.find({
      ...sought,
      isOpen: fact => isOpen(fact) && (!isDenied || denying.test(fact.text) || lacking.test(fact.text)),
    });
    const found = best && (isAsked ? isAnswer(best, sought) : best.hits > 1) ? best : undefined;
    const share = found?.share ?? 0;
    if (first) {
      const { told, lines } = ownOf(first);
      // "What did you want with the tin?" asks for more of what somebody has told.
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
    // "Did you let the goat in?" has been answered by whoever has said so.
    const things = [...sought.words].filter(word => !sought.names?.has(word) && !word.startsWith('~') && isNoun(word));
    const isOut =
      isAsked &&
      /^(?:so |but |and )?(?:did|have|was it|were) you\b/.test(sought.asked) &&
      first?.secrets.some(
        ({ told, about }) => page.memory.repeated(told) && things.some(word => wordsIn(about).has(word)),
      );
    if (isOut) return says(first!, `“Yes,” says ${first!.short}.`);
    const dealings = dealingsOf(page.turn);
    // Whoever only tells something asks nobody for what they keep.
    const keepers = isAsked || sought.isOfThem ? speakers : [];
    const touched = isAsked || first?.isGuilty ? TOUCHED : ENOUGH;
    for (const person of sought.isOfThem || page.called ? keepers.slice(0, 1) : keepers) {
      const secret = keptOf(person).find({ ...sought, fits: undefined, isWhy: false });
      const one = secret && person.secrets[Number(secret.facts[0]!.block)];
      if (!one || secret.share < touched) continue;
      // One word in passing touches nobody who was not asked.
      if (person !== first && secret.hits < 2) continue;
      // Whoever has just told it only says so.
      if (yesOrNo.test(sought.asked) && (page.hasWritten(one.told) || page.follows === one.told))
        return says(person, `“Yes,” says ${person.short}.`);
      // What somebody else has to do with it says nothing of them.
      const rival = sought.isOfThem && found && !isAbout(person, found.facts) ? 0 : share;
      if (secret.share <= rival || page.memory.repeated(one.told)) continue;
      const held = keptBy(person, dealings, page.isKnown, others)[Number(secret.facts[0]!.block)]?.line;
      // Nobody fends off what was only said.
      if (held && (isAsked || held === one.told || !one.hints.slice(-1).includes(held))) return says(person, held);
    }
    if (!found || share < (isAsked ? ENOUGH : FITTING)) {
      const near = isAsked && !isAdvice(sought.asked) ? facts.near(sought.asked, isOpen) : undefined;
      return near && first && says(first, tell(first, near, sought.asked));
    }
    // "Did you see her last night?" wants to hear of whoever was asked.
    const isOther = sought.isOfThem && yesOrNo.test(sought.asked) && first && !isAbout(first, found.facts);
    if (isOther && share < SURELY) return undefined;
    for (const person of speakers.length ? speakers : [undefined]) {
      const told = tell(person, found, sought.asked, isOther === true);
      if (!told || (page.isTold(told) && share < SURELY)) continue;
      for (const { slug } of found.facts) if (slug) page.steps.push(...shelf.open(slug));
      if (!person) return told;
      return says(person, told);
    }
    return undefined;
  };
}

/** "The regent, brother of the king", "Owner and chef, loud": who somebody is, without what they are like. */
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
      (isBeing(head) || /(?:[^aeiou]er|or|ist|ian|man|woman|chef|clown|captain|regent|owner)$/.test(head))
    );
  };
  return items.find(isWho)?.replace(/^(?:An?|The|His|Her)\b/, word => word.toLowerCase());
}

/** "What do you read?", "Did you have a brother?": it is they who do it, or have it. */
const ofThemselves =
  /\b(?:do|did|are|were|have|had|can|could|would|will|don't|didn't|aren't|haven't) you\b(?! (?:know|see|seen|hear|heard|remember|think|believe|tell|notice|find|found)\b)|\byour\b/;

/** "Why is your house falling apart?" is answered by what is written of the house. */
const isOfTheirs = (text: string, asked: string) => {
  const thing = /\byour (\p{L}{3,})\b/u.exec(asked)?.[1];
  return thing !== undefined && new RegExp(`^(?:The|His|Her|Their|A) ${escapeRegExp(thing)}\\b`, 'i').test(text);
};

const happening = /\b(?:why|how come|happen(?:ed|ing)?|who|whose|where|what (?:was|is) (?:that|this|it)|going on)\b/;

const because = /\b(?:because|since|so that|in order to|due to|out of|for fear|thanks to)\b/;

/** Whether something is an answer, and does not only name what was asked about. */
function isAnswer({ hits, facts }: Found, { asked, isWhy, fits, words, names }: Question): boolean {
  const things = [...words].filter(word => !names?.has(word) && !word.startsWith('~'));
  // Words of the same kind alone are about something else.
  if (!hits && !things.length && ![...words].some(word => names?.has(word))) return false;
  // "It has two keys. Ines has one." says who has a key.
  const isCounted = facts.some(({ text }) =>
    /\b(?:has|have|keeps?|took|takes) (?:one|it|them|both|the other)\b/.test(text),
  );
  if (!hits && things.length && !isCounted && (!fits || /\b(?:who|whose|whom)\b/.test(asked))) return false;
  if (yesOrNo.test(asked) && hits === 1 && things.length > 0) {
    const own = wordsIn(facts.map(({ text }) => text).join(' '));
    // "Did you eat him?" is not answered by who has bitten whom.
    if (!things.some(word => own.has(word) && isNoun(word))) return false;
  }
  // Who has which is no advice.
  if (isAdvice(asked)) return false;
  // "How do we get in?" wants to hear of a way.
  if (ofWays.test(asked)) return facts.some(({ text }) => means.test(text));
  if (!isWhy || !/\bwhy\b|\bhow come\b/.test(asked)) return true;
  // "Why do you wear gloves?" knows that they are worn.
  return facts.some(({ text }, i) => {
    if (i > 0 || !because.test(text)) return i > 0 || facts.length > 1;
    const [claim = '', reason = ''] = text.split(because);
    const count = (part: string) => [...wordsIn(part)].filter(word => things.includes(word)).length;
    return count(reason) <= count(claim);
  });
}

/** "What should I do about him?" */
export const isAdvice = (asked: string) => /\bwhat (?:should|shall|can|could|must|do) (?:i|we) do\b/.test(asked);
const ofWays =
  /^(?:so |and |but )?how (?:do|can|could|shall|should|will|would) (?:i|we|you|he|she|they|one)\b(?! (?:know|feel|like)\b)/;
const means =
  /\b(?:by|with|through|using|have to|has to|must|can|need|needs|opens?|opened|works?|lies|hidden|key|plan|if|when|only)\b/;

/** Everybody has one of these before their name. */
const titled =
  /^(?:the|lord|lady|captain|master|princess|prince|king|queen|duke|duchess|mrs?|miss|doctor|old|little|big|mayor|uncle|aunt)$/;

/** What people say of each other. */
const liked =
  /\b(?:is|are) (?!\d)(?:\p{L}+ )?(?!an?\b|the\b)\p{L}+|\b(?:likes?|trusts?|hates?|fears?|everybody|everyone)\b/u;

const beginning =
  /^(?:so |and |but |wait )?(?:what(?:'s| is| has| just)? ?(?:happened|happening|going on)(?: here| to (?:her|him|you all))?)$/;
const aiming =
  /^(?:so |and |but |wait )?(?:what(?:'s| is) (?:this|the) (?:story|game) about|what(?:'s| is) my (?:job|task|mission|goal|quest|name)(?: here)?|what am i (?:supposed to do|doing|here for)(?: here)?|what do i have to do(?: here)?|why am i here|where am i|(?:who|what) am i)$/;

const lacking = /\b(?:forg[eo]ts?|lost|missing|gone|empty|without)\b/;

const isAbout = ({ name, meant }: Person, all: readonly Fact[]) =>
  all.some(({ text, block }) => block.startsWith(`${name}-`) || meant.names.some(one => text.includes(one)));

/** "It is Sunday morning.": how late it is, as far as the story has said. */
const hourIn = (told: string) =>
  [
    ...told.matchAll(
      /\bIt is ((?:\p{Lu}\p{Ll}+day|(?:half past |quarter (?:past|to) )?[a-z]+ o’clock|noon|midnight)\b[^.]{0,40})\.|(?:^|\n|\. )At (\d{1,2}(?:[.:]\d\d)?(?: ?[ap]\.?m)?|midnight|noon|[a-z]+ o’clock)\b/gu,
    ),
  ]
    .map(([, is, at]) => is ?? at)
    .at(-1)
    ?.replace(/^\p{Ll}/u, letter => letter.toUpperCase());
