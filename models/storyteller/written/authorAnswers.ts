import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SampleCharacter } from '../../../world/story';
import { findAnswerTest } from '../answerFit';
import { namesOf, narrationNameOf } from '../names';
import { isLivingBeing, isNoun, meaningfulWordsOf } from '../reading';
import type { AuthorAnswers, ReplyInProgress } from '../replyInProgress';
import { textOfMessage } from '../turn';
import { type CodexReader, TITLE_MENTION_SCORE } from './codexReader';
import { isDeadOrMissing, type Secret } from './compiledCharacter';
import type { CompiledStory } from './compiledStory';
import { findFinalCountdown } from './countdownStats';
import { isPartlyTold } from './currentStory';
import { createFactReplies, isAskingForAdvice } from './factReplies';
import { wordMeaningsOf } from './facts';
import { findGenericRemarkReply, findNoncommittalAnswer, findUnexpectedActionReaction } from './genericReplies';
import { findUntoldNote } from './notes';
import { collectPlayerBehaviour, currentSecretLines } from './secretTelling';
import { findSmallDetail } from './smallDetails';
import { isSameOrRelatedWord, mainWordsOf } from './statementKinds';
import { findShownDescription, isLookingAction, lookingActionPattern } from './visibleThings';
import { addSpeaker, toCharactersOwnWords } from './voice';

/** Questions of players who suspect a secret. */
const prying =
  /\b(?:what have you got|show me what|tell me the truth|not your fault|why (?:are|did|were|won't) you (?:lying|hiding|here|shaking|crying|whispering|say(?:ing)?|tell(?:ing)?|so (?:quiet|nervous|pale|red|scared|sad|worried))|what(?:'s| is| are) (?:wrong with you|the matter)|what(?:'s| is| are) you (?:hiding|not telling)|what did you (?:see|hear|do|find)|what do you know|where were you|truth|hiding|hide|secrets?|l(?:ying|ie|iar)|who (?:did|killed|was)|really|honest)\b/;

/** "It was not your fault" makes characters talk who feel guilty. */
const consoled = /\bnot your fault\b/;

/** Words that occur in too many secrets to identify one. */
const everyday =
  /^(?:home|house|time|night|day|morning|people|water|door|hand|hands|room|year|years|thing|place|life)$/;

const witnessing =
  /\bwho (?:do you (?:think|suspect|reckon)|could have|would (?:do|have done)|did (?:it|this)$)|\b(?:do|did) you (?:suspect|see anything|hear anything|notice anything|know anything|know who)|\bwhat (?:do you know|do you think happened|did you (?:see|notice|hear)$)|\b(?:see|saw|seen|hear|heard|notice|noticed) (?:anything|something) (?:odd|strange|unusual|suspicious)/;

const numbers = 'None One Two Three Four Five Six Seven Eight Nine Ten Eleven Twelve'.split(' ');

/** Actions that can find hidden things. */
const searching = /^(?:look|open|move|touch|listen|break|take|stop|work|put|fill|clean|loosen)$/;
const stowing = /^(?:look|open|move|touch|take|loosen|work|do|clean|fill|steal)$/;
/** Phrases for looking for a character. */
const seeking =
  /\b(?:look(?:ing)? for|search(?:ing)? for|find|go (?:back )?to|walk (?:over )?to|run to|visit|call|fetch|talk to|speak (?:to|with)|meet|see|ask)\b/;

/** A phone call doesn't change the player's place. */
const telephoning = /\bring \p{L}+ (?:up\b|on\b)|\b(?:phone|telephone|dial|text|e-?mail)\b/u;

/** Creates the answers for a user's story from its codex and notes. */
export function createAuthorAnswers(
  shelf: CodexReader,
  {
    people,
    notes,
    events,
    proofs,
    stowed,
    facts,
    strangers,
  }: Pick<CompiledStory, 'people' | 'notes' | 'events' | 'proofs' | 'stowed' | 'facts' | 'strangers'>,
): AuthorAnswers {
  const replies = createFactReplies({ facts, people, strangers }, shelf);
  const others = people.map(({ name }) => name);
  const personOf = (role: SampleCharacter) => people.find(({ name }) => name === role.name);

  /** Facts used for the current part of the message, and for the previous ones. */
  let last: string[] = [];
  const given: { text: string; told: string[] }[] = [];
  const isGiven = (page: ReplyInProgress) => (sentence: string) =>
    given.some(({ text, told }) => told.includes(sentence) && page.hasWritten(text));

  const read = (page: ReplyInProgress, about = page.reading.question ?? page.reading.text): string[] | undefined => {
    // Praise and small talk need no facts, except about things they mention.
    const isIdle = !page.reading.isQuestion && !page.part?.isQuestion && !/^tell me\b/.test(page.reading.text);
    if (!about || isIdle) return undefined;
    // Questions about the person asked aren't answered from entries about other things.
    if (page.reading.isQuestion && /\byou(?:r|rs)?\b/.test(about)) return undefined;
    const { isQuestion } = page.reading;
    const fits = isQuestion ? findAnswerTest(page.part?.text ?? about) : undefined;
    // "Did he have any family?" is about a person, so entries about things don't answer it.
    const isOfThem = /\b(?:he|she|him|her|his|hers)\b/.test(about) && !/\b(?:it|the|that|this)\b/.test(about);
    if (isQuestion && isOfThem) return undefined;
    const thing =
      isQuestion && !/\byou(?:r|rs)?\b/.test(about)
        ? shelf.ofThing(mainWordsOf(withThing(page, about), others).join(' '), isGiven(page), fits)
        : undefined;
    const touched = thing ?? shelf.touchedBy(about, isQuestion, TITLE_MENTION_SCORE);
    const found = touched?.told.length || isIdle ? touched : (shelf.mentions(about, isQuestion) ?? touched);
    // The location of a book doesn't answer "Who keeps the book?"
    if (found && fits && !found.told.some(text => fits(text))) return undefined;
    if (found) page.steps.push(...found.steps);
    last = found?.told ?? [];
    return found?.told.length ? found.told : undefined;
  };

  /** Returns the codex text about the object of an action. */
  const seen = (page: ReplyInProgress, about: string): string | undefined => {
    const { deed = '', verb = '' } = page.reading;
    const [, ...words] = (page.part?.text ?? about).replace(/^i (?:\p{L}+ly )?/u, '').split(' ');
    const sense = /^(?:smell|taste)$/.test(deed) ? ` ${verb}s` : '';
    const things = mainWordsOf(withThing(page, words.join(' ')), others).join(' ');
    const named = mainWordsOf(about, others).join(' ');
    const found =
      shelf.ofThing(`${things || named}${sense}`, isGiven(page)) ??
      (sense ? undefined : shelf.ofThing(named, isGiven(page)));
    if (found) page.steps.push(...found.steps);
    last = found?.told ?? [];
    return found?.told.join(' ');
  };

  /** Returns as much of a secret as the player has earned. */
  const pried = (page: ReplyInProgress, isAny: boolean): string | undefined => {
    const asked = withThing(page, page.reading.question ?? page.reading.text);
    const about = mainWordsOf(asked, others);
    // A request for an action doesn't ask for a secret.
    if (/^(?:can|could|will|would) you\b/.test(asked)) return undefined;
    const isPrying =
      isAny &&
      prying.test(asked) &&
      (page.part?.isQuestion === true ||
        /^(?:please )?(?:tell|show|admit|confess)\b|\b(?:lying|hiding|liar|not your fault)\b/.test(asked));
    // Other questions about the subject have already been answered.
    if (!isPrying && !consoled.test(asked)) return undefined;
    const isOfYou = /\byou(?:r|rs|rself)?\b/.test(asked) || page.called !== undefined;
    /**
     * Public words don't point to a secret: "Who washed the flask?" doesn't accuse the characters who have touched the
     * flask.
     */
    const hits = ({ about: kept }: Secret, isPublic: boolean) =>
      mainWordsOf(kept, others).filter(
        topic =>
          !everyday.test(topic) &&
          about.some(word => isSameOrRelatedWord(topic, word)) &&
          (isPublic || !shelf.isNamedAfter(topic)),
      ).length;
    const dealings = collectPlayerBehaviour(page.turn);
    const keepers = (page.called ? [page.called] : [page.who, ...page.here]).flatMap(role => personOf(role) ?? []);
    for (const person of new Set(keepers)) {
      const isAsked = person.name === page.who.name;
      // "Why did you close the line?" is for the character who did it, even if another one spoke last.
      const isTouched = (secret: Secret) =>
        hits(secret, false) >= (isOfYou && !isAsked ? 2 : 1) ||
        (isOfYou && isAsked && (hits(secret, true) > 0 || about.some(word => person.worries.includes(word))));
      const role = page.here.find(one => one.name === person.name);
      const found =
        role &&
        currentSecretLines(person, dealings, page.isKnown, others).find(
          ({ secret, line }) =>
            !page.isTold(secret.told) &&
            !page.isTold(line) &&
            ((isPrying && (!isOfYou || isAsked)) || isTouched(secret)),
        );
      if (!found) continue;
      page.who = role!;
      const { secret, line } = found;
      // A player who mentions the exact subject probably knows something.
      const telling = mainWordsOf(secret.about, others);
      const isWord = (topic: string) =>
        !isLivingBeing(topic) && !shelf.isNamedAfter(topic) && about.some(word => isSameOrRelatedWord(topic, word));
      const isClaimed = !/^(?:so |and |but )?(?:what|why|how|where|who|when)\b/.test(asked);
      if (isAsked && isClaimed && telling.filter(isWord).length >= telling.length / 2) return secret.told;
      // With enough evidence, the character confesses to a player who asks in private.
      const isProven = proofs.length > 0 && proofs.filter(proof => isPartlyTold(proof, page.memory)).length > 1;
      if (isAsked && (consoled.test(asked) || (isProven && /\btell me the truth\b/.test(asked)))) return secret.told;
      // A general question doesn't mention the subject, so the first hint would not fit.
      const held = [secret.hints.at(-1)!, secret.refusal].find(text => !page.isTold(text));
      return isPrying && held && secret.hints.slice(0, -1).includes(line) ? held : line;
    }
    return undefined;
  };

  /** "How much air do we have?" is answered from the character sheet. */
  const counted = (page: ReplyInProgress): string | undefined => {
    const asked = page.reading.question ?? page.reading.text;
    if (!/\bhow (?:much|many|long|far|heavy|light|high|strong)\b/.test(asked)) return undefined;
    if (page.who.isSilent) page.who = page.here.find(role => !role.isSilent) ?? page.who;
    if (page.who.isSilent) return undefined;
    const { storyline, player } = page.turn;
    // The pronoun refers to a previous message: "Now how heavy is it?"
    const before = /\b(?:it|they)\b/.test(asked)
      ? page.turn.messages
          .flatMap(one => (one.role === 'user' ? textOfMessage(one) : []))
          .slice(-3)
          .join(' ')
      : '';
    const about = [...mainWordsOf(asked, others), ...mainWordsOf(before, others)];
    const clock =
      /\b(?:time|minutes|hours|long) (?:is |are |do we |have we |we )?(?:left|have left|have got|got|until|till)\b|\bhow (?:long|much time) (?:until|till|have we|do we)\b/.test(
        asked,
      )
        ? findFinalCountdown(storyline.statSchema ?? [])?.name
        : undefined;
    const stats = storyline.statSchema ?? [];
    const called = stats.find(({ name, type }) => type === 'number' && asked.includes(name.toLowerCase()));
    const stat = (called && !clock ? [called] : stats).find(({ name, type, description = '' }) => {
      const topics = mainWordsOf(`${name} ${description}`);
      if (clock) return name === clock;
      // Example: "How heavy is the pot now that everybody wants it?"
      const isNamed =
        /\bhow (?:much|heavy|light|high|strong)\b/.test(asked) &&
        about.some(word => isSameOrRelatedWord(word, name.toLowerCase()));
      return (
        type === 'number' &&
        about.length > 0 &&
        (isNamed || about.every(word => topics.some(topic => isSameOrRelatedWord(word, topic))))
      );
    });
    const value = page.states[player._id]?.stats?.find(({ name }) => name === stat?.name)?.base ?? stat?.defaultValue;
    if (!stat || value === undefined) return undefined;
    // Example: "Means: minutes of still water left."
    const meaning = (stat.description ?? '').replace(/^\p{L}+: /u, '').replace(/\.$/, '');
    const isUnit = /^(?:minutes|hours|days|metres|meters|miles|steps)\b/.test(meaning);
    // Example: "How long till the constable. Starts at 120 minutes."
    const [unit] = /^How (?:long|many|much|far)\b/.test(meaning)
      ? (/\b(?:minutes|hours|days|metres|miles)\b/.exec(`${stat.description} ${stat.instruction ?? ''}`) ?? [])
      : [];
    if (unit) return addSpeaker(`${value} ${unit}.`, personOf(page.who)?.short ?? narrationNameOf(page.who));
    const inWords = numbers[Number(value)];
    if (inWords && !isUnit) return addSpeaker(`${inWords}.`, personOf(page.who)?.short ?? narrationNameOf(page.who));
    const isShort = meaning !== '' && meaning.split(' ').length < 6 && !/[.;]/.test(meaning);
    return addSpeaker(
      isUnit ? `${value} ${meaning}.` : `${isShort ? meaning : stat.name}: ${value}.`,
      personOf(page.who)?.short ?? narrationNameOf(page.who),
    );
  };

  /** "Who do you think did it?" and "Did you notice anything?" are answered by each character with what they know. */
  const witnessed = (page: ReplyInProgress): string | undefined => {
    if (!witnessing.test(page.part?.text ?? page.reading.text)) return undefined;
    const role = page.called ?? page.who;
    const line = personOf(role)?.knowing.find(text => !page.isTold(text));
    if (line) page.who = role;
    return line;
  };

  /** After telling a secret, a character also explains the reason. */
  const explained = (page: ReplyInProgress): string | undefined => {
    const asked = page.part?.text ?? page.reading.text;
    const person = personOf(page.called ?? page.who);
    if (!person?.reasons.length || !/\b(?:why|how come|what for|how could you|what happened)\b/.test(asked))
      return undefined;
    if (!person.secrets.some(({ told }) => page.isKnown(told))) return undefined;
    const reason = person.reasons.find(text => !page.isTold(text));
    if (reason && page.called) page.who = page.called;
    return reason;
  };

  /** "What’s in your coat?" is for the character whose description mentions a coat. */
  const ownerOf = ({ reading, who, here, called }: ReplyInProgress): SampleCharacter | undefined => {
    const thing = /\byour (?:\p{L}+ )?(\p{L}{3,})\b/u.exec(reading.text)?.[1];
    if (!thing || called || !reading.isQuestion) return undefined;
    const owners = here.filter(role => {
      const person = personOf(role);
      return person && mainWordsOf([role.about, ...person.secrets.map(({ about }) => about)].join(' ')).includes(thing);
    });
    return owners.length === 1 && owners[0] !== who ? owners[0] : undefined;
  };

  /** Caches answers, because parts of a message are evaluated more than once. */
  const kept = new Map<string, { text?: string; who: SampleCharacter }>();
  const once = (kind: string, page: ReplyInProgress, answer: (page: ReplyInProgress) => string | undefined) => {
    const key = [
      kind,
      page.reading.text,
      page.part?.text,
      page.called?.name,
      kind === 'deed' ? '' : page.who.name,
    ].join('/');
    const known = kept.get(key);
    // The cached answer is invalid if another part has told the same facts meanwhile.
    if (known && !given.some(({ text, told }) => text === known.text && told.some(isGiven(page)))) {
      page.who = known.who;
      return known.text;
    }
    last = [];
    const text = answer(page);
    if (text && last.length) given.push({ text, told: last });
    kept.set(key, { text, who: page.who });
    return text;
  };

  const lore: AuthorAnswers = {
    answers: page => counted(page) ?? replies(page),
    guesses: findNoncommittalAnswer,
    remarks: findGenericRemarkReply,
    reacts: findUnexpectedActionReaction,
    toTalk(page) {
      page.who = ownerOf(page) ?? page.who;
      const known = witnessed(page) ?? explained(page);
      if (known) return known;
      if (consoled.test(page.reading.text))
        return pried(page, true) ?? '{Who} holds on to the nearest thing, and breathes out.';
      const kept = pried(page, true);
      if (kept) return kept;
      if (isAskingForAdvice(page.part?.text ?? page.reading.text)) return undefined;
      // Questions about a character's actions are left to that character.
      const told = /\b(?:did|have|were|had) you\b/.test(page.reading.text) ? undefined : read(page);
      if (!told) return undefined;
      const person = personOf(page.who);
      const isTheirs = (text: string) => person?.meant.names.some(name => text.includes(name));
      const said =
        person &&
        told.map(text => (isTheirs(text) ? toCharactersOwnWords(text, person.meant, person.voice, others) : text));
      if (page.who.isSilent || !person || !said?.every(Boolean)) return told.join(' ');
      return addSpeaker(said.join(' '), person.short);
    },
    toDeed(page) {
      const { clause, noun, slots, deed = '' } = page.reading;
      const owner = /^(?:try|sit|take|steal|open|eat|drink|taste|wear|move|put|touch|rest|break|throw|hold)$/.test(
        deed === 'do' ? (page.reading.verb ?? '') : deed,
      )
        ? page.here.find(role => page.part?.text.includes(`${narrationNameOf(role).toLowerCase()}'s `))
        : undefined;
      // Actions on a character's property get that character's line.
      if (owner && !owner.isSilent) {
        const thing = page.part!.text.split(`${narrationNameOf(owner).toLowerCase()}'s `)[1]!.split(' ')[0]!;
        const own = Object.values(owner.knows).find(text => mainWordsOf(text).includes(thing) && !page.isTold(text));
        const line = own ?? `“That’s mine,” says ${narrationNameOf(owner)}.`;
        if (!page.isTold(line)) return line;
      }
      // Looking at a character describes them.
      const looks =
        page.isDoneToThem && deed === 'look'
          ? Object.values(page.who.knows).find(text => text.startsWith('{Who} lets you look.'))
          : undefined;
      if (looks && !page.isTold(looks.replace('{Who} lets you look. ', '')))
        return looks.replace('{Who} lets you look. ', '');
      const things = [clause?.object, clause?.place, clause?.to].flatMap(one =>
        one && !one.isSomebody ? one.told : [],
      );
      const about = withThing(
        page,
        [...things, noun, slots.thing].filter(Boolean).join(' ') ||
          (/^(?:smell|taste|look|touch|listen)$/.test(deed) ? 'it' : ''),
      );
      // "I hold her hand" must not find a fact about her handwriting.
      const lying = findUntoldNote(stowing.test(deed) ? stowed : [], {
        about: mainWordsOf((page.part?.text ?? about).replace(/^i \p{L}+/u, ''), others).join(' ') || about,
        isTold: text => page.isTold(foundThere(text)),
        isSearched: true,
        least: 0.6,
      });
      // "Ballet" alone must not match "ballet shoe".
      const last = about.split(' ').at(-1) ?? '';
      const next = lying && new RegExp(`\\b${escapeRegExp(last)} (\\p{Ll}+)`, 'u').exec(lying)?.[1];
      if (lying && !(next && isNoun(next))) return foundThere(lying);
      // Documents are shown completely when the player reads them.
      const paper = page.reading.verb === 'read' ? shelf.document(mainWordsOf(about, others)) : undefined;
      if (paper && !page.isTold(paper.text)) {
        page.steps.push(...paper.steps);
        return page.use(`\n\n${paper.text}`);
      }
      // If a sentence quotes a note, reading it shows only the quoted words.
      const words =
        page.reading.verb === 'read'
          ? facts.said(new Set([...wordMeaningsOf(about)].filter(word => !word.startsWith('~'))), fact =>
              page.memory.mentioned(fact.text),
            )
          : undefined;
      if (words) return page.use(`It says: ${/[.!?…]”$/.test(words) ? words : `${words}.`}`);
      const place = page.heard.findIndex(({ part }) => part.text === page.part?.text);
      // If the player goes somewhere to look, the description follows with the look.
      const isOnWay =
        /^(?:go|leave)$/.test(deed) && page.heard.slice(place + 1).some(({ reading }) => isLookingAction(reading));
      // The next scene already describes it.
      const follows = page.telling.tale.acts.flat().find(({ text }) => text === page.follows)?.recap ?? '';
      const isNext = [...meaningfulWordsOf(about)].some(
        word => !isLivingBeing(word) && [...meaningfulWordsOf(follows)].some(one => isSameOrRelatedWord(one, word)),
      );
      const { shown, isKnown: shownBefore = false } =
        isOnWay || isNext ? { isKnown: true } : findShownDescription(page, { people, strangers }, facts);
      if (shown) {
        for (const { slug } of shown) if (slug) page.steps.push(...shelf.open(slug));
        return page.use(shown.map(({ text }) => text).join(' '));
      }
      // "I check the oxygen" shows the value on the character sheet.
      const gauge = /^(?:look|count)$/.test(deed)
        ? (page.turn.storyline.statSchema ?? []).find(
            ({ name, type }) => type === 'number' && page.part?.text.includes(name.toLowerCase()),
          )
        : undefined;
      if (gauge) {
        const now =
          page.states[page.turn.player._id]?.stats?.find(({ name }) => name === gauge.name)?.base ?? gauge.defaultValue;
        return `${gauge.name}: ${now}.`;
      }
      if (deed === 'count') {
        const left = counted(page);
        if (left) return left;
      }
      const isOfPeople =
        /^(?:help|write|count|give|perform|gesture|say|think|body|wear|teach|pretend)$/.test(deed) ||
        (/^(?:hold|embrace|fight|address|tease)$/.test(deed) && page.isDoneToThem);
      // Only actions of looking get a description.
      if (!lookingActionPattern.test(deed) && !lookingActionPattern.test(page.reading.verb ?? '')) return undefined;
      const written = isOfPeople || isOnWay || shownBefore ? undefined : seen(page, about);
      if (written || !about || isEnded(page)) return written;
      const before = page.turn.messages
        .slice(0, -1)
        .flatMap(message => (message.role === 'user' ? textOfMessage(message) : []));
      const isKnown = before.some(text =>
        [...meaningfulWordsOf(text)].some(word => isSameOrRelatedWord(word, noun ?? about)),
      );
      const note = findUntoldNote(notes, {
        about,
        isTold: page.isTold,
        isSearched: isKnown && searching.test(deed),
        least: 0.4,
      });
      if (note) return page.use(note);
      // A repeated look may repeat the description.
      const isSeen = (text: string) => page.memory.repeated(text) && !page.memory.newest.includes(text);
      const again =
        searching.test(deed) &&
        findUntoldNote([...notes.filter(({ isHidden }) => !isHidden), ...events.filter(({ isLasting }) => isLasting)], {
          about,
          isTold: text => !isSeen(text),
          least: 0.6,
        });
      if (again) return `Nothing has changed. ${again}`;
      if (shownBefore) return undefined;
      const thing = clause?.object ?? clause?.place;
      // Small details are only invented if neither the next scene nor the author's texts mention the thing.
      return thing?.isSomebody ||
        page.ahead ||
        [...wordMeaningsOf(thing?.head ?? noun ?? '')].some(word => facts.has(word))
        ? undefined
        : findSmallDetail(
            /^read\b/.test(page.reading.verb ?? '') ? 'read' : deed,
            thing?.head ?? noun ?? '',
            page.isTold,
          );
    },
    // No answer may be invented, because the author decides everything.
    concerns: () => true,
    meets(page, role) {
      const person = personOf(role);
      if (!person || isDeadOrMissing(person)) return undefined;
      if (telephoning.test(page.reading.text))
        return { text: `You ring ${narrationNameOf(role)}. It takes a while, and then there is a voice.`, isAll: true };
      const summary = person.role.summary.replace(/\.$/, '');
      const who = /^(?:the|an?) [^.,]{3,40}$/i.test(summary) ? `, ${summary[0]!.toLowerCase()}${summary.slice(1)}` : '';
      return { text: `You find ${narrationNameOf(role)}${who}.`, isAll: isSought(page, role) };
    },
  };
  return {
    ...lore,
    answers: page => once('answer', page, lore.answers),
    toTalk: page => once('talk', page, lore.toTalk),
    toDeed: page => once('deed', page, lore.toDeed),
  };
}

/** Narrates a find: "The telephone is in the trunk of her car, wrapped in a coat", when the player opens the trunk. */
function foundThere(text: string): string {
  const [, thing = '', more = ''] =
    /^(.+?) (?:is|are|lies?|hangs?|stands?|sits?) (?:hidden )?(?:in|on|under|behind|inside|beneath) [^,.]+((?:, [^.]+)?)\.?$/.exec(
      text,
    ) ?? [];
  const [, other = ''] = /\bthere (?:is|are) ([^.]+)/.exec(text) ?? [];
  const found =
    other || (thing && `${thing.replace(/^(?:The|An?|His|Her|Their)\b/, word => word.toLowerCase())}${more}`);
  return found ? `There it is: ${found}.` : text;
}

/** In "I unscrew the flask. Does it smell of anything?" the pronoun means the flask. */
function withThing({ heard, part }: ReplyInProgress, asked: string): string {
  const place = heard.findIndex(one => one.part.text === part?.text);
  const before = heard.slice(0, Math.max(0, place)).flatMap(({ part: { text } }) => {
    const [, ...words] = text.replace(/^i /, '').split(/[^\p{L}']+/u);
    const things = mainWordsOf(words.join(' ')).filter(
      word => !isLivingBeing(word) && !/ly$/.test(word) && !/^(?:slice|piece|bit|cup)$/.test(word),
    );
    return things.length ? things.join(' ') : [];
  });
  return before.length ? asked.replace(/\b(?:it|them|they|that|this)\b/, () => before.at(-1)!) : asked;
}

/** After the ending, the author's notes are no longer used. */
const isEnded = ({ telling }: ReplyInProgress) => telling.tale.acts.length === 0;

/** "I look for Oskar" is fulfilled by finding him; "Oskar, who is that?" also needs an answer. */
const isSought = ({ reading }: ReplyInProgress, role: SampleCharacter) =>
  !reading.isQuestion &&
  seeking.test(reading.text) &&
  reading.text
    .replace(/^.*?\b(?:for|to|with|find|visit|call|fetch|meet|see|ask)\b/, '')
    .split(/[^\p{L}]+/u)
    .filter(word => word.length > 2 && !/^(?:the|him|her)$/.test(word))
    .every(word => namesOf(role).includes(word) || namesOf(role).includes(word.replace(/'s$/, '')));
