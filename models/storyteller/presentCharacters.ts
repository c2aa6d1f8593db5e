import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SampleCharacter, StoryContent, StoryScene } from '../../world/story';
import { isFirstName } from '../language/firstNames';
import { hypernymsOfNoun } from '../language/hypernyms';
import { upperFirst } from '../language/pronouns';
import { getCharacterNameParts, guessCharacterGender, isCharacterInPassage, narrationNameOf } from './names';
import { isAnimal, isLivingBeing, meaningfulWordsOf, type ParsedMessage, selectSubjectWords } from './reading';
import type { StoryMemory } from './storyMemory';

/** The newest scene comes first in `scenes`. */
export function findPresentCharacters(
  {
    storyContent,
    roles,
    addedCharacters,
  }: { storyContent: StoryContent; roles: SampleCharacter[]; addedCharacters: SampleCharacter[] },
  scenes: StoryScene[],
  memory: StoryMemory,
): SampleCharacter[] {
  const cast = roles
    .filter(({ isSilent, isWordless }) => !isSilent || isWordless)
    .sort((a, b) => Number(a.isWordless ?? false) - Number(b.isWordless ?? false));
  const left = scenes.findIndex(scene => scene.with);
  // The scene in which a character leaves also mentions them, so only later scenes count.
  const since =
    left < 0
      ? memory.all
      : scenes
          .slice(0, left)
          .map(({ text }) => text)
          .join('\n');
  const along = scenes[left]?.with ?? storyContent.with ?? [];
  // A character who has just spoken is present, unless the newest reply told the scene in which they left.
  const spoke =
    left >= 0 && memory.hasTold(scenes[0]!.text) && !memory.since([scenes[0]!.text]) ? '' : memory.newestReply;
  const hasSpoken = (role: SampleCharacter) =>
    new RegExp(`” says ${escapeRegExp(narrationNameOf(role))}\\b`).test(spoke);
  // Mentions in dialogue and in choices don't make a character present.
  const seen = since.replace(/“[^“”]*”|^\d\. .*$/gm, ' ');
  const presentCharacters = cast.filter(
    role =>
      addedCharacters.includes(role) ||
      along.includes(role.key) ||
      ((isCharacterInPassage(role, seen) || hasSpoken(role)) &&
        !isEnteringInNextScene(role, storyContent, scenes[0], memory)),
  );
  // Minor characters of earlier scenes stay only if the current scene mentions them.
  const guests = scenes.flatMap(({ guest }, i) =>
    guest && (i === 0 || scenes[0]!.text.includes(narrationNameOf(guest))) ? [guest] : [],
  );
  for (const guest of guests.reverse()) presentCharacters.unshift({ key: 'guest', summary: '', about: '', ...guest });
  const others = (scenes[0] ?? storyContent).others ?? [];
  const known = presentCharacters.length ? presentCharacters : cast.slice(0, 1);
  return [...known, ...others.map(createMinorCharacter)].map(role => withOwnName(role, memory));
}

function isEnteringInNextScene(
  role: SampleCharacter,
  { acts }: StoryContent,
  scene: StoryScene | undefined,
  memory: StoryMemory,
): boolean {
  if (!scene || isCharacterInPassage(role, scene.text)) return false;
  const next = acts.find(act => act.some(({ text }) => !memory.hasTold(text))) ?? [];
  const comes = new RegExp(
    `(?:^|[\\n.] ?)${escapeRegExp(narrationNameOf(role))} (?:comes (?:in|up|back)|is back|has come (?:in|back)|is waiting|walks in|arrives|turns up)\\b`,
  );
  return next.some(({ text }) => !memory.hasTold(text) && comes.test(text));
}

/** A character who says their name is called by it from then on: “Arthur,” says the old man. */
function withOwnName(role: SampleCharacter, { all }: StoryMemory): SampleCharacter {
  const narrationName = narrationNameOf(role);
  if (!narrationName.startsWith('the ')) return role;
  const said = [
    ...all.matchAll(
      /“(?:I’m |It’s |Call me )?\*?(\p{Lu}\p{Ll}{2,20})\*?[,.!][^“”]{0,80}” says (the \p{Ll}[\p{Ll} ]{2,24})(?=[.,;])/gu,
    ),
  ].find(([, name = '', by]) => by === narrationName && isFirstName(name.toLowerCase()));
  const name = said?.[1]?.toLowerCase();
  return name ? { ...role, alias: [role.alias, name].filter(Boolean).join('|') } : role;
}

export const recentMinorCharacters = (scenes: StoryScene[]): SampleCharacter[] =>
  scenes
    .slice(1, 3)
    .flatMap(({ guest, others = [] }) => [...(guest ? [guest] : []), ...others])
    .map(createMinorCharacter);

const isAnimalName = (name: string) => isAnimal(name.toLowerCase().split(' ').at(-1)!);

/** Creates a minor character. Animals react, but don't speak. */
export const createMinorCharacter = (
  other: Pick<SampleCharacter, 'name'> & Partial<SampleCharacter>,
): SampleCharacter => ({
  key: 'other',
  summary: '',
  about: '',
  does: [],
  knows: {},
  ...(isAnimalName(other.name) && { isSilent: true }),
  ...other,
});

interface AddressedCharacters {
  respondingCharacter: SampleCharacter;
  /** Whether the player's action is done to this character. */
  isDoneToThem: boolean;
  /** The character addressed by name: Ilse in "Ilse, give him your hand". */
  addressedCharacter?: SampleCharacter;
  absent?: SampleCharacter;
}

/** A box, the sea or a dog is "it"; people never are. */
const isThing = (role: SampleCharacter): boolean => {
  const noun = role.name.toLowerCase().split(' ').at(-1)!;
  return (
    /^The /.test(role.name) &&
    !guessCharacterGender(role) &&
    (isAnimal(noun) || !isLivingBeing(noun)) &&
    !/(?:man|ess|ist|one)$/.test(noun)
  );
};

const unknownThing = createMinorCharacter({ name: 'It', called: 'it', isSilent: true });

const everybody = /^(?:everyone|everybody|guys|girls|boys|gentlemen|ladies|you lot|you two|both of you|all of you)$/;
const gentlemen = /^(?:sir|sire|mister|mate|buddy)$/;
const ladies = /^(?:madam|maam|miss|lady)$/;

const isOfCrowd = (role: SampleCharacter, reference: string) => {
  const gender = /^(?:girls|ladies)$/.test(reference)
    ? 'her'
    : /^(?:boys|gentlemen)$/.test(reference)
      ? 'him'
      : undefined;
  return gender === undefined || guessCharacterGender(role) === gender;
};

interface AddressContext {
  to?: string;
  presentCharacters: SampleCharacter[];
  /** Characters of the last scenes who are still near. */
  nearbyCharacters?: SampleCharacter[];
  roles: SampleCharacter[];
  memory: StoryMemory;
  /** The character that the previous parts of the message were addressed to, or about. */
  before?: SampleCharacter;
  listener?: SampleCharacter;
}

/** A character who is only mentioned isn't addressed: "You're Finn's mother" can't be said to Finn. */
const isToldOf = (role: SampleCharacter, text: string) =>
  /\byou(?:'\p{L}+)?\b/u.test(text) &&
  getCharacterNameParts(role).some(name => text.split(/[^\p{L}]+/u).includes(name));

/** Players can tell a character who they are: "You're Finn" is addressed to Finn. */
const isTakenFor = (role: SampleCharacter, text: string) =>
  getCharacterNameParts(role).some(name =>
    new RegExp(`\\byou(?:'re| are) (?:\\p{L}+ )?${escapeRegExp(name)}(?! ?\\p{L}|'s)`, 'u').test(text),
  );

const characterInApology =
  /^(?:i'm )?(?:so |very )?(?:sorry (?:about|for)|don't mind|ignore|never mind|don't listen to) (him|her)\b/;

/** A question about a character's identity is answered by another character: "Who is that old man?" */
const identityQuestion =
  /^(?:(?:and|so|but|wait),? )*who(?:'s| is| was) (?:that |the )?((?!you\b)\p{L}.*?)(?: then)?[?. ]*$/u;

export function findAddressedAndAffectedCharacters(
  { clause, askedOf, text, isToSomebody, isQuestion }: ParsedMessage,
  { to, presentCharacters, nearbyCharacters = [], roles, memory, before, listener }: AddressContext,
): AddressedCharacters {
  const known = [...presentCharacters, ...nearbyCharacters, ...roles.filter(role => !presentCharacters.includes(role))];
  /** In "I stroke the dragon and ask him" the pronoun means the dragon. */
  const isBefore = (pronoun: string) =>
    before !== undefined &&
    (before.key === 'other' && before.isSilent
      ? /^(?:him|her)$/.test(pronoun)
      : guessCharacterGender(before) === pronoun);
  const find = (reference: string | undefined) =>
    reference === undefined || everybody.test(reference)
      ? undefined
      : reference === 'them' && askedOf === 'them'
        ? presentCharacters.find(({ key, isSilent }) => key !== 'other' && !isSilent)
        : reference === 'it'
          ? (findLastMentionedCharacter(presentCharacters.filter(isThing), memory.all) ?? unknownThing)
          : isBefore(reference)
            ? before
            : (findCharacterCalled(reference, known, memory) ?? findMinorCharacter(reference, memory));
  const phrase = [clause?.owner, clause?.object, clause?.to, clause?.place].find(one => one?.isSomebody)?.narratedText;
  const isYou = phrase === '{who}';
  // A question that mentions "him" or "her" is for another character: "Did you marry her?"
  const isOfOthers =
    isQuestion &&
    (identityQuestion.test(text) ||
      (/^(?:did|do|have|are|were|will|would) you\b/.test(text) && /^(?:him|her|them)$/.test(phrase ?? '')));
  const target = phrase === undefined || isYou || isOfOthers ? undefined : find(phrase);
  const addressedCharacter = find(to) ?? find(askedOf);
  const pardoned = characterInApology.exec(text)?.[1] ?? (isQuestion ? identityQuestion.exec(text)?.[1] : undefined);
  const away = pardoned ? findCharacterCalled(pardoned, presentCharacters, memory) : undefined;
  const others = presentCharacters.filter(
    role => role !== away && !role.isAside && (to !== undefined || !isToldOf(role, text)),
  );
  // A question to "you" about "her" isn't addressed to the only woman present: "Are you going to smite her?"
  const spoken = isQuestion && !before ? /\byou\b.* (him|her)\b(?! \p{L})/u.exec(text)?.[1] : undefined;
  const [only, another] = spoken ? presentCharacters.filter(role => guessCharacterGender(role) === spoken) : [];
  const crowd = to && everybody.test(to) ? others.filter(role => role.key !== 'other' && isOfCrowd(role, to)) : [];
  const withWords = (crowd.length ? crowd : others)
    .filter(role => role !== only || another !== undefined)
    .filter(role => !isQuestion || !role.isSilent);
  const company = withWords.length ? withWords : others.length ? others : presentCharacters;
  const speaker =
    presentCharacters.find(role => isTakenFor(role, text)) ??
    [before, listener].find(
      role => role && (company.includes(role) || (!presentCharacters.includes(role) && !(isQuestion && role.isSilent))),
    ) ??
    (nameQuestion.test(text) ? findUnnamedCharacter(company, memory) : undefined) ??
    findCharacterBesideThing(text, company, memory) ??
    findOwnerOfThing(text, company) ??
    findDefaultListener(company, presentCharacters, memory) ??
    company[0]!;
  // A character who is named in a question answers it, not the one it is about: "Do you see her too, Finn?"
  const respondingCharacter =
    (isQuestion && !isYou && addressedCharacter && presentCharacters.includes(addressedCharacter)
      ? addressedCharacter
      : undefined) ??
    (isToSomebody || phrase ? target : undefined) ??
    addressedCharacter ??
    speaker;
  // A character who is unconscious or dead is neither the listener nor reported as absent.
  if (respondingCharacter.isSilent && !respondingCharacter.isWordless && roles.includes(respondingCharacter))
    return { respondingCharacter: speaker, isDoneToThem: false };
  const isHere = !roles.includes(respondingCharacter) || presentCharacters.includes(respondingCharacter);
  // "Tell the king" has no listener if the story has no king. "Will you tell the king?" has one.
  const missing = isQuestion ? undefined : askedOf?.split(' ').at(-1);
  if (!addressedCharacter && !target && missing && /^(?:the|my) /.test(askedOf!) && isPerson(missing))
    return {
      respondingCharacter: speaker,
      isDoneToThem: false,
      absent: createMinorCharacter({ name: `The ${missing}` }),
    };
  const isNamed =
    !/^(?:him|her|them)$/.test(phrase ?? '') ||
    (addressedCharacter !== undefined && addressedCharacter === respondingCharacter);
  return {
    addressedCharacter:
      addressedCharacter && presentCharacters.includes(addressedCharacter) ? addressedCharacter : undefined,
    respondingCharacter: isHere ? respondingCharacter : speaker,
    isDoneToThem: isHere && (isYou || (target !== undefined && target === respondingCharacter)),
    absent: isHere || !isNamed ? undefined : respondingCharacter,
  };
}

function findCharacterCalled(
  reference: string,
  known: SampleCharacter[],
  { newestReply }: StoryMemory,
): SampleCharacter | undefined {
  if (reference === 'them') return undefined;
  if (/^(?:little one|kid|sweetie)$/.test(reference))
    return known.find(({ name }) => /\b(?:girl|boy|child|little|small)\b/i.test(name));
  const gender =
    reference === 'him' || gentlemen.test(reference)
      ? 'him'
      : reference === 'her' || ladies.test(reference)
        ? 'her'
        : '';
  if (gender) {
    const meant = known.filter(role => guessCharacterGender(role) === gender);
    const byCall = known.find(role => role.alias?.split('|').includes(reference));
    return (
      byCall ??
      findLastSpeaker(meant, newestReply) ??
      findLastMentionedCharacter(meant, newestReply) ??
      (reference === gender ? meant[0] : undefined)
    );
  }
  const plain = reference
    .toLowerCase()
    .replace(/\b(?:guy|bloke|fella|fellow|chap|dude|gentleman)$/, 'man')
    .replace(/\blady$/, 'woman');
  const words = new Set([...reference.toLowerCase().split(' '), ...plain.split(' ')]);
  const isTitleWithInitial = /^(?:mr|mrs|miss|dr) \p{L}$/u.test(plain);
  return (
    (isTitleWithInitial ? known.find(role => narrationNameOf(role).toLowerCase().startsWith(plain)) : undefined) ??
    known.find(role => getCharacterNameParts(role).some(name => words.has(name))) ??
    known.find(role => role.alias?.split('|').some(alias => plain.endsWith(alias)))
  );
}

export const isPerson = (noun: string) => isLivingBeing(noun) || hypernymsOfNoun(noun).includes('person');

const RECENT_TEXT_LENGTH = 2500;

function findMinorCharacter(typedText: string, { all }: StoryMemory): SampleCharacter | undefined {
  const reference = typedText.replace(/ (?:with|in|at|from|on|by) [\s\S]*/, '');
  // "Your mother" is elsewhere, and "somebody" and "dear" are no particular characters.
  if (/^your\b|^(?:(?:some|any|every)(?:body|one)|dear|love|mate|darling|honey)$/.test(reference)) return undefined;
  const noun = reference.toLowerCase().split(' ').at(-1)!;
  const lately = all.slice(-RECENT_TEXT_LENGTH).toLowerCase();
  const several = /^(?:(?:one|some|two|any|each|both|all) of )?(?:(?:the|these|those) )?(.*(?:men|women|[^s]s))$/.exec(
    reference.toLowerCase(),
  )?.[1];
  if (several && isPerson(noun.replace(/men$/, 'man').replace(/s$/, '')) && lately.includes(noun))
    return createMinorCharacter({ name: `The ${noun}`, called: `one of the ${several.replaceAll("'", '’')}` });
  if (/^(?:audience|crowd|congregation)$/.test(noun) && lately.includes(noun))
    return createMinorCharacter({ name: `The ${noun}`, called: `somebody in the ${noun}` });
  const names = [
    ...(/^(?:guy|bloke|man|fellow|chap|dude)$/.test(noun) ? ['man', 'men', 'guy', noun] : [noun, `${noun}s`]),
    ...(noun === 'woman' ? ['women'] : []),
  ];
  if (!isPerson(noun) || !lately.split(/[^\p{L}]+/u).some(word => names.includes(word))) return undefined;
  return createMinorCharacter({ name: `The ${noun}` });
}

/**
 * Finds the owner of a thing that the player mentions: "Why is your blazer inside out?" is for the character whose
 * description mentions a blazer.
 */
function findOwnerOfThing(text: string, presentCharacters: SampleCharacter[]): SampleCharacter | undefined {
  if (!/\byour\b/.test(text)) return undefined;
  const descriptions = presentCharacters.map(role => ({
    role,
    words: meaningfulWordsOf(`${role.about} ${role.summary}`),
  }));
  const nouns = [...selectSubjectWords(meaningfulWordsOf(text))].filter(word => word.length > 3);
  const owners = descriptions.filter(({ words }) => nouns.some(noun => words.has(noun)));
  return owners.length === 1 ? owners[0]!.role : undefined;
}

const nameQuestion = /\b(?:what(?:'s| is) your name|what (?:do|should|can|shall) i call you|what are you called)\b/;

const findUnnamedCharacter = (company: SampleCharacter[], memory: StoryMemory): SampleCharacter | undefined =>
  findLastMentionedCharacter(
    company.filter(
      role =>
        isCharacterInPassage(role, memory.newestReply) &&
        (narrationNameOf(role).startsWith('the ') || !memory.all.includes(narrationNameOf(role))),
    ),
    memory.newestReply,
  );

/**
 * Finds the only character who was last mentioned together with a thing: "Get down off that wall" is for the character
 * on the wall.
 */
function findCharacterBesideThing(
  text: string,
  presentCharacters: SampleCharacter[],
  { newestReply }: StoryMemory,
): SampleCharacter | undefined {
  const noun = /^(?:get|come|climb|jump|put|let|stop|step|move|leave|drop) .*\b(?:that|those) (\p{L}{3,})\b/u.exec(
    text,
  )?.[1];
  const lastMention = noun && newestReply.split('\n').findLast(paragraph => paragraph.toLowerCase().includes(noun));
  const [only, ...others] = lastMention
    ? presentCharacters.filter(
        role =>
          isCharacterInPassage(role, lastMention) ||
          role.alias?.split('|').some(alias => lastMention.toLowerCase().includes(alias)),
      )
    : [];
  return others.length ? undefined : only;
}

const speechVerbs = '(?:says?|asks?|whispers?|calls?|murmurs?|shouts?|yells?|cries|mutters?|repeats?)';

function findDefaultListener(
  company: SampleCharacter[],
  presentCharacters: SampleCharacter[],
  { newestReply, all }: StoryMemory,
): SampleCharacter | undefined {
  const before = all.slice(0, all.lastIndexOf(newestReply));
  const isNew = (role: SampleCharacter) =>
    isCharacterInPassage(role, newestReply) && !isCharacterInPassage(role, before);
  const newcomer = before ? company.find(isNew) : undefined;
  const speaker = findUnnamedSpeaker(company, newestReply) ?? findLastSpeaker(company, newestReply);
  const isLast = newcomer && newestReply.lastIndexOf(narrationNameOf(newcomer)) > newestReply.lastIndexOf('“');
  return (
    findDeferringCharacter(company, newestReply) ??
    findLastMinorSpeaker(presentCharacters, newestReply) ??
    (isLast ? newcomer : undefined) ??
    speaker ??
    newcomer ??
    findLastMentionedCharacter(company, newestReply)
  );
}

/** After "Finn leaves that to Ilse" Ilse answers, but the player still talks to Finn. */
function findDeferringCharacter(company: SampleCharacter[], text: string): SampleCharacter | undefined {
  const found = [
    ...text.matchAll(/(?:^|\n)([^\n.“]{2,30}) (?:leaves that to|makes room for|lets) [^\n.“]{2,40}\. (?=“[^\n]*)/g),
  ].at(-1);
  if (
    !found ||
    text
      .slice(found.index + 1)
      .split('\n')
      .slice(1)
      .some(paragraph => paragraph.includes('“'))
  )
    return undefined;
  return company.find(role => narrationNameOf(role).toLowerCase() === found[1]!.toLowerCase());
}

const findCharacterByNoun = (presentCharacters: SampleCharacter[], noun: string) =>
  presentCharacters.find(role => narrationNameOf(role).endsWith(noun) || role.alias?.split('|').includes(noun));

function findLastMinorSpeaker(presentCharacters: SampleCharacter[], text: string): SampleCharacter | undefined {
  const said = [
    ...text.matchAll(
      new RegExp(
        `” ${speechVerbs} (the (?:\\p{Lu}?\\p{L}+ ){0,2}?\\p{L}+)(?!, whoever)(?=[.,:;]| (?:in|of|with|from|to|and|at|on)\\b)`,
        'gu',
      ),
    ),
  ].at(-1);
  const name = said && text.indexOf('“', said.index + 1) < 0 ? said[1] : undefined;
  // The pronoun may refer to a minor character: "The captain has a seal. “Open everything,” he says."
  const paragraph = text.split('\n').findLast(line => line.includes('“')) ?? '';
  const [, newcomer] = /^(?:The|A) (\p{Ll}+) (?:has|is|stands|looks|comes|puts|leans)\b/u.exec(paragraph) ?? [];
  const isTheirs = newcomer && isLivingBeing(newcomer) && /” (?:he|she) (?:says|asks)\b/.test(paragraph);
  if (!name)
    return isTheirs
      ? (findCharacterByNoun(presentCharacters, newcomer) ??
          createMinorCharacter({ name: `The ${newcomer}`, isSilent: undefined }))
      : undefined;
  const isKnown = presentCharacters.some(
    role => name.includes(narrationNameOf(role)) || role.alias?.split('|').some(alias => name.endsWith(alias)),
  );
  return isKnown ? undefined : createMinorCharacter({ name: `The ${name.slice(4)}`, isSilent: undefined });
}

const findLastMention = (role: SampleCharacter, text: string) => {
  const name = narrationNameOf(role);
  return Math.max(text.lastIndexOf(name), text.lastIndexOf(upperFirst(name)));
};

/** In a dialogue of two, a line without a name belongs to the character who didn't speak just before. */
function findUnnamedSpeaker(company: SampleCharacter[], text: string): SampleCharacter | undefined {
  const speakers = text
    .split('\n')
    .filter(line => line.includes('“'))
    .map(line => findLastSpeaker(company, line));
  if (!speakers.length || speakers.at(-1)) return undefined;
  const [last, ...before] = speakers.slice(0, -1).reverse();
  return last && before.find(role => role && role !== last);
}

export function findLastMentionedCharacter(
  presentCharacters: SampleCharacter[],
  text: string,
): SampleCharacter | undefined {
  const places = presentCharacters
    .map(role => ({ role, place: findLastMention(role, text) }))
    .filter(({ place }) => place >= 0);
  return places.sort((a, b) => b.place - a.place)[0]?.role;
}

function findLastSpeaker(presentCharacters: SampleCharacter[], text: string): SampleCharacter | undefined {
  const said = [
    ...text.matchAll(new RegExp(`” (?:(he|she) ${speechVerbs}\\b|${speechVerbs} ([^.,:;“]{2,40}))`, 'g')),
  ].reverse();
  for (const { 1: pronoun, 2: named = '', index } of said) {
    if (!pronoun) {
      const name = named.replace(/ (?:on|in|at|by|from|with|behind|beside|to) .*/, '');
      const speaker = presentCharacters.find(
        role =>
          name.includes(narrationNameOf(role)) ||
          role.alias?.split('|').some(alias => name.toLowerCase().endsWith(` ${alias}`)),
      );
      if (speaker) return speaker;
      continue;
    }
    const gender = pronoun === 'he' ? 'him' : 'her';
    const meant = presentCharacters.filter(role => guessCharacterGender(role) === gender);
    const speaker =
      findLastMentionedCharacter(meant, text.slice(0, index)) ?? (meant.length === 1 ? meant[0] : undefined);
    if (speaker) return speaker;
  }
  return undefined;
}
