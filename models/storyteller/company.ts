import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Role, Scene, Tale } from '../../world/story';
import { kindsOf } from '../language/ancestry';
import { isFirstName } from '../language/firstNames';
import { upperFirst } from '../language/pronouns';
import type { Memory } from './memory';
import { calledName, genderOf, isSpokenOf, namesOf } from './names';
import { isAnimal, isBeing, type Reading, tellingWords, wordsOf } from './reading';

/** Whoever has come into the story so far, and has not stayed behind; the newest scene comes first. */
export function companyOf(
  { tale, roles, joined }: { tale: Tale; roles: Role[]; joined: Role[] },
  scenes: Scene[],
  memory: Memory,
): Role[] {
  const cast = roles
    .filter(({ isSilent, isWordless }) => !isSilent || isWordless)
    .sort((a, b) => Number(a.isWordless ?? false) - Number(b.isWordless ?? false));
  const left = scenes.findIndex(scene => scene.with);
  // Whoever leaves in a scene is named there too: only those count who are told of later.
  const since =
    left < 0
      ? memory.all
      : scenes
          .slice(0, left)
          .map(({ text }) => text)
          .join('\n');
  const along = scenes[left]?.with ?? tale.with ?? [];
  // Whoever has just spoken is there, unless the scene that had them leave has only now been told.
  const spoke = left >= 0 && memory.told(scenes[0]!.text) && !memory.since([scenes[0]!.text]) ? '' : memory.newest;
  const hasSpoken = (role: Role) => new RegExp(`” says ${escapeRegExp(calledName(role))}\\b`).test(spoke);
  // Whoever is only talked about hasn't come.
  const seen = since.replace(/“[^“”]*”/g, ' ');
  const here = cast.filter(
    role =>
      joined.includes(role) ||
      along.includes(role.key) ||
      ((isSpokenOf(role, seen) || hasSpoken(role)) && !isStillToCome(role, tale, scenes[0], memory)),
  );
  // Whoever was met in an earlier scene may be told of again.
  const guests = scenes.flatMap(({ guest }, i) =>
    guest && (i === 0 || scenes[0]!.text.includes(calledName(guest))) ? [guest] : [],
  );
  for (const guest of guests.reverse()) here.unshift({ key: 'guest', summary: '', about: '', ...guest });
  const others = (scenes[0] ?? tale).others ?? [];
  const known = here.length ? here : cast.slice(0, 1);
  return [...known, ...others.map(bystander)].map(role => withOwnName(role, memory));
}

/** Whoever comes in with the next scene was somewhere else until then, unless this one has them. */
function isStillToCome(role: Role, { acts }: Tale, scene: Scene | undefined, memory: Memory): boolean {
  if (!scene || isSpokenOf(role, scene.text)) return false;
  const next = acts.find(act => act.some(({ text }) => !memory.told(text))) ?? [];
  const comes = new RegExp(
    `(?:^|[\\n.] ?)${escapeRegExp(calledName(role))} (?:comes (?:in|up|back)|is back|has come (?:in|back)|is waiting|walks in|arrives|turns up)\\b`,
  );
  return next.some(({ text }) => !memory.told(text) && comes.test(text));
}

/** “Arthur,” says the old man, and is Arthur from then on. */
function withOwnName(role: Role, { all }: Memory): Role {
  const called = calledName(role);
  if (!called.startsWith('the ')) return role;
  const said = [
    ...all.matchAll(
      /“(?:I’m |It’s |Call me )?\*?(\p{Lu}\p{Ll}{2,20})\*?[,.!][^“”]{0,80}” says (the \p{Ll}[\p{Ll} ]{2,24})(?=[.,;])/gu,
    ),
  ].find(([, name = '', by]) => by === called && isFirstName(name.toLowerCase()));
  const name = said?.[1]?.toLowerCase();
  return name ? { ...role, alias: [role.alias, name].filter(Boolean).join('|') } : role;
}

/** People without a part whom the last scenes told of: they are about, and answer when they are called. */
export const latelySeen = (scenes: Scene[]): Role[] =>
  scenes
    .slice(1, 3)
    .flatMap(({ guest, others = [] }) => [...(guest ? [guest] : []), ...others])
    .map(bystander);

const isDumb = (name: string) => isAnimal(name.toLowerCase().split(' ').at(-1)!);

/** Somebody without a part; animals answer, but not in words. */
const bystander = (other: Pick<Role, 'name'> & Partial<Role>): Role => ({
  key: 'other',
  summary: '',
  about: '',
  does: [],
  knows: {},
  ...(isDumb(other.name) && { isSilent: true }),
  ...other,
});

interface Meant {
  /** Whoever answers. */
  who: Role;
  /** Whether something is done to whoever answers. */
  isDoneToThem: boolean;
  /** Whoever is called by name: "Ilse, give him your hand" asks Ilse. */
  called?: Role;
  /** Whoever is called or meant, and isn't there. */
  absent?: Role;
}

/** The box, the sea and the dog are "it"; people never are. */
const isThing = (role: Role): boolean => {
  const noun = role.name.toLowerCase().split(' ').at(-1)!;
  return (
    /^The /.test(role.name) &&
    !genderOf(role) &&
    (isAnimal(noun) || !isBeing(noun)) &&
    !/(?:man|ess|ist|one)$/.test(noun)
  );
};

/** Whatever else the player speaks to. */
const something = bystander({ name: 'It', called: 'it', isSilent: true });

const everybody = /^(?:everyone|everybody|guys|girls|boys|gentlemen|ladies|you lot|you two|both of you|all of you)$/;
const gentlemen = /^(?:sir|mister|mate|buddy)$/;
const ladies = /^(?:madam|maam|miss|lady)$/;

const isOfCrowd = (role: Role, called: string) => {
  const gender = /^(?:girls|ladies)$/.test(called) ? 'her' : /^(?:boys|gentlemen)$/.test(called) ? 'him' : undefined;
  return gender === undefined || genderOf(role) === gender;
};

interface Company {
  to?: string;
  here: Role[];
  /** Whoever is still about. */
  lately?: Role[];
  roles: Role[];
  memory: Memory;
  /** Whoever the message has spoken to, or of, until now. */
  before?: Role;
  /** Whoever the message as a whole is said to. */
  listener?: Role;
}

/** "You're Finn's mother" is said to anybody but Finn. */
const isToldOf = (role: Role, text: string) =>
  /\byou(?:'\p{L}+)?\b/u.test(text) && namesOf(role).some(name => text.split(/[^\p{L}]+/u).includes(name));

/** "You're Finn" is said to him. */
const isTakenFor = (role: Role, text: string) =>
  namesOf(role).some(name =>
    new RegExp(`\\byou(?:'re| are) (?:\\p{L}+ )?${escapeRegExp(name)}(?! ?\\p{L}|'s)`, 'u').test(text),
  );

/** "Sorry about him" is said to somebody else. */
const excused =
  /^(?:i'm )?(?:so |very )?(?:sorry (?:about|for)|don't mind|ignore|never mind|don't listen to) (him|her)\b/;

/** Who the player turns to, and who something is done to. */
export function meantBy(
  { clause, askedOf, text, isToSomebody, isQuestion }: Reading,
  { to, here, lately = [], roles, memory, before, listener }: Company,
): Meant {
  const known = [...here, ...lately, ...roles.filter(role => !here.includes(role))];
  /** "I stroke the dragon and ask him": he is whoever the message has just spoken of. */
  const isBefore = (called: string) =>
    before !== undefined &&
    // "I pat the dog and give him a biscuit"
    (before.key === 'other' && before.isSilent ? /^(?:him|her)$/.test(called) : genderOf(before) === called);
  const find = (called: string | undefined) =>
    called === undefined || everybody.test(called)
      ? undefined
      : called === 'them' && askedOf === 'them'
        ? here.find(({ key, isSilent }) => key !== 'other' && !isSilent)
        : called === 'it'
          ? (lastNamed(here.filter(isThing), memory.all) ?? something)
          : isBefore(called)
            ? before
            : (calledSo(called, known, memory) ?? toldOf(called, memory));
  const phrase = [clause?.owner, clause?.object, clause?.to, clause?.place].find(one => one?.isSomebody)?.told;
  const isYou = phrase === '{who}';
  // "Did you marry her?" isn't asked of her.
  const isOfOthers =
    isQuestion && /^(?:did|do|have|are|were|will|would) you\b/.test(text) && /^(?:him|her|them)$/.test(phrase ?? '');
  const target = phrase === undefined || isYou || isOfOthers ? undefined : find(phrase);
  const called = find(to) ?? find(askedOf);
  const pardoned = excused.exec(text)?.[1];
  const away = pardoned ? calledSo(pardoned, here, memory) : undefined;
  const others = here.filter(role => role !== away && !role.isAside && (to !== undefined || !isToldOf(role, text)));
  // "Are you going to smite her?" is asked of somebody else than her.
  const spoken = isQuestion && !before ? /\byou\b.* (him|her)\b(?! \p{L})/u.exec(text)?.[1] : undefined;
  const [only, another] = spoken ? here.filter(role => genderOf(role) === spoken) : [];
  // "Girls, what time is it?" is asked of them, and not of the man who stands about.
  const crowd = to && everybody.test(to) ? others.filter(role => role.key !== 'other' && isOfCrowd(role, to)) : [];
  const withWords = (crowd.length ? crowd : others)
    .filter(role => role !== only || another !== undefined)
    .filter(role => !isQuestion || !role.isSilent);
  const company = withWords.length ? withWords : others.length ? others : here;
  const speaker =
    here.find(role => isTakenFor(role, text)) ??
    [before, listener].find(
      role => role && (company.includes(role) || (!here.includes(role) && !(isQuestion && role.isSilent))),
    ) ??
    (naming.test(text) ? strangestIn(company, memory) : undefined) ??
    besideIn(text, company, memory) ??
    ownerIn(text, company) ??
    speaking(company, here, memory) ??
    company[0]!;
  // "Do you see her too, Finn?" is answered by Finn.
  const who =
    (isQuestion && !isYou && called && here.includes(called) ? called : undefined) ??
    (isToSomebody || phrase ? target : undefined) ??
    called ??
    speaker;
  // Whoever lies there and says nothing is neither spoken to nor missed.
  if (who.isSilent && !who.isWordless && roles.includes(who)) return { who: speaker, isDoneToThem: false };
  const isHere = !roles.includes(who) || here.includes(who);
  // "Tell the king" tells nobody where there is none.
  const missing = askedOf?.split(' ').at(-1);
  if (!called && !target && missing && /^(?:the|my) /.test(askedOf!) && isPerson(missing))
    return { who: speaker, isDoneToThem: false, absent: bystander({ name: `The ${missing}` }) };
  const isNamed = !/^(?:him|her|them)$/.test(phrase ?? '') || (called !== undefined && called === who);
  return {
    called: called && here.includes(called) ? called : undefined,
    who: isHere ? who : speaker,
    isDoneToThem: isHere && (isYou || (target !== undefined && target === who)),
    absent: isHere || !isNamed ? undefined : who,
  };
}

/** Whoever of the story is "him", "Rook", "the baron", "old man" or "sir". */
function calledSo(called: string, known: Role[], { newest }: Memory): Role | undefined {
  if (called === 'them') return undefined;
  if (/^(?:little one|kid|sweetie)$/.test(called))
    return known.find(({ name }) => /\b(?:girl|boy|child|little|small)\b/i.test(name));
  const gender =
    called === 'him' || gentlemen.test(called) ? 'him' : called === 'her' || ladies.test(called) ? 'her' : '';
  if (gender) {
    const meant = known.filter(role => genderOf(role) === gender);
    const byCall = known.find(role => role.alias?.split('|').includes(called));
    // Whoever has just spoken is on everybody's mind before whoever has only moved.
    return byCall ?? speakerOf(meant, newest) ?? lastNamed(meant, newest) ?? (called === gender ? meant[0] : undefined);
  }
  const plain = called
    .toLowerCase()
    .replace(/\b(?:guy|bloke|fella|fellow|chap|dude|gentleman)$/, 'man')
    .replace(/\blady$/, 'woman');
  const words = new Set([...called.toLowerCase().split(' '), ...plain.split(' ')]);
  // "Mrs B"
  const short = /^(?:mr|mrs|miss|dr) \p{L}$/u.test(plain);
  return (
    (short ? known.find(role => calledName(role).toLowerCase().startsWith(plain)) : undefined) ??
    known.find(role => namesOf(role).some(name => words.has(name))) ??
    known.find(role => role.alias?.split('|').some(alias => plain.endsWith(alias)))
  );
}

/** Any butcher, by the dictionary. */
const isPerson = (noun: string) => isBeing(noun) || kindsOf(noun).includes('person');

/** As many letters of the story are still before one's eyes. */
const LATELY = 2500;

/** People without a part stand about in most scenes, and may be spoken to like others: "the conductor". */
function toldOf(typed: string, { all }: Memory): Role | undefined {
  const called = typed.replace(/ (?:with|in|at|from|on|by) [\s\S]*/, '');
  // The player's own mother is elsewhere, and "somebody" is nobody in particular.
  if (/^your\b|^(?:some|any|every)(?:body|one)$/.test(called)) return undefined;
  const noun = called.toLowerCase().split(' ').at(-1)!;
  const lately = all.slice(-LATELY).toLowerCase();
  // Of several who are told something one answers.
  const several = /^(?:(?:one|some|two|any|each|both|all) of )?(?:(?:the|these|those) )?(.*(?:men|women|[^s]s))$/.exec(
    called.toLowerCase(),
  )?.[1];
  if (several && isPerson(noun.replace(/men$/, 'man').replace(/s$/, '')) && lately.includes(noun))
    return bystander({ name: `The ${noun}`, called: `one of the ${several.replaceAll("'", '’')}` });
  if (/^(?:audience|crowd|congregation)$/.test(noun) && lately.includes(noun))
    return bystander({ name: `The ${noun}`, called: `somebody in the ${noun}` });
  // "That guy" is the man whom the story told of.
  const names = [
    ...(/^(?:guy|bloke|man|fellow|chap|dude)$/.test(noun) ? ['man', 'men', 'guy', noun] : [noun, `${noun}s`]),
    ...(noun === 'woman' ? ['women'] : []),
  ];
  if (!isPerson(noun) || !lately.split(/[^\p{L}]+/u).some(word => names.includes(word))) return undefined;
  return bystander({ name: `The ${noun}` });
}

/** "Why is your blazer inside out?" is asked of whoever has one, by what is said about them. */
function ownerIn(text: string, here: Role[]): Role | undefined {
  if (!/\byour\b/.test(text)) return undefined;
  const told = here.map(role => ({ role, words: wordsOf(`${role.about} ${role.summary}`) }));
  const nouns = [...tellingWords(wordsOf(text))].filter(word => word.length > 3);
  const owners = told.filter(({ words }) => nouns.some(noun => words.has(noun)));
  return owners.length === 1 ? owners[0]!.role : undefined;
}

const naming = /\b(?:what(?:'s| is) your name|what (?:do|should|can|shall) i call you|what are you called)\b/;

/** Nobody is asked for a name that has been told, as long as there is somebody without one. */
const strangestIn = (company: Role[], memory: Memory): Role | undefined =>
  lastNamed(
    company.filter(
      role =>
        isSpokenOf(role, memory.newest) &&
        (calledName(role).startsWith('the ') || !memory.all.includes(calledName(role))),
    ),
    memory.newest,
  );

/** "Get down off that wall" is said to whoever hangs there. */
function besideIn(text: string, here: Role[], { newest }: Memory): Role | undefined {
  const noun = /^(?:get|come|climb|jump|put|let|stop|step|move|leave|drop) .*\b(?:that|those) (\p{L}{3,})\b/u.exec(
    text,
  )?.[1];
  const told = noun && newest.split('\n').findLast(paragraph => paragraph.toLowerCase().includes(noun));
  const [only, ...others] = told
    ? here.filter(
        role => isSpokenOf(role, told) || role.alias?.split('|').some(alias => told.toLowerCase().includes(alias)),
      )
    : [];
  return others.length ? undefined : only;
}

const saying = '(?:says?|asks?|whispers?|calls?|murmurs?|shouts?|yells?|cries|mutters?|repeats?)';

/** Whoever spoke last is who the player turns to; else whoever has only just come in, or was told of last. */
function speaking(company: Role[], here: Role[], { newest, all }: Memory): Role | undefined {
  const before = all.slice(0, all.lastIndexOf(newest));
  const isNew = (role: Role) => isSpokenOf(role, newest) && !isSpokenOf(role, before);
  const newcomer = before ? company.find(isNew) : undefined;
  const speaker = unnamedSpeaker(company, newest) ?? speakerOf(company, newest);
  // Whoever is only spoken of on the way hasn't the last word.
  const isLast = newcomer && newest.lastIndexOf(calledName(newcomer)) > newest.lastIndexOf('“');
  return (
    deferringIn(company, newest) ??
    strangerIn(here, newest) ??
    (isLast ? newcomer : undefined) ??
    speaker ??
    newcomer ??
    lastNamed(company, newest)
  );
}

/** "Finn leaves that to Ilse", who answers for him: it is still Finn that the player talks with. */
function deferringIn(company: Role[], text: string): Role | undefined {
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
  return company.find(role => calledName(role).toLowerCase() === found[1]!.toLowerCase());
}

const knownAs = (here: Role[], noun: string) =>
  here.find(role => calledName(role).endsWith(noun) || role.alias?.split('|').includes(noun));

/** Somebody without a part who had the last word: "the Young Master". */
function strangerIn(here: Role[], text: string): Role | undefined {
  const said = [
    ...text.matchAll(
      new RegExp(
        `” ${saying} (the (?:\\p{Lu}?\\p{L}+ ){0,2}?\\p{L}+)(?!, whoever)(?=[.,:;]| (?:in|of|with|from|to|and|at|on)\\b)`,
        'gu',
      ),
    ),
  ].at(-1);
  const name = said && text.indexOf('“', said.index + 1) < 0 ? said[1] : undefined;
  // "The captain has a seal. “Open everything,” he says."
  const paragraph = text.split('\n').findLast(line => line.includes('“')) ?? '';
  const [, newcomer] = /^(?:The|A) (\p{Ll}+) (?:has|is|stands|looks|comes|puts|leans)\b/u.exec(paragraph) ?? [];
  const isTheirs = newcomer && isBeing(newcomer) && /” (?:he|she) (?:says|asks)\b/.test(paragraph);
  if (!name)
    return isTheirs
      ? (knownAs(here, newcomer) ?? bystander({ name: `The ${newcomer}`, isSilent: undefined }))
      : undefined;
  const isKnown = here.some(
    role => name.includes(calledName(role)) || role.alias?.split('|').some(alias => name.endsWith(alias)),
  );
  return isKnown ? undefined : bystander({ name: `The ${name.slice(4)}`, isSilent: undefined });
}

/** Where a text last speaks of somebody; "the boy" may begin a sentence. */
const placeOf = (role: Role, text: string) => {
  const name = calledName(role);
  return Math.max(text.lastIndexOf(name), text.lastIndexOf(upperFirst(name)));
};

/** Of two who talk, whoever says a line that has no name to it is the one who didn't speak just before. */
function unnamedSpeaker(company: Role[], text: string): Role | undefined {
  const speakers = text
    .split('\n')
    .filter(line => line.includes('“'))
    .map(line => speakerOf(company, line));
  if (!speakers.length || speakers.at(-1)) return undefined;
  const [last, ...before] = speakers.slice(0, -1).reverse();
  return last && before.find(role => role && role !== last);
}

function lastNamed(here: Role[], text: string): Role | undefined {
  const places = here.map(role => ({ role, place: placeOf(role, text) })).filter(({ place }) => place >= 0);
  return places.sort((a, b) => b.place - a.place)[0]?.role;
}

/** Whoever says the last thing that is said: by name, or as "he" or "she". */
function speakerOf(here: Role[], text: string): Role | undefined {
  const said = [...text.matchAll(new RegExp(`” (?:(he|she) ${saying}\\b|${saying} ([^.,:;“]{2,40}))`, 'g'))].reverse();
  for (const { 1: pronoun, 2: name = '', index } of said) {
    if (!pronoun) {
      const speaker = here.find(
        role =>
          name.includes(calledName(role)) ||
          role.alias?.split('|').some(alias => name.toLowerCase().endsWith(` ${alias}`)),
      );
      if (speaker) return speaker;
      continue;
    }
    const gender = pronoun === 'he' ? 'him' : 'her';
    const meant = here.filter(role => genderOf(role) === gender);
    const speaker = lastNamed(meant, text.slice(0, index)) ?? (meant.length === 1 ? meant[0] : undefined);
    if (speaker) return speaker;
  }
  return undefined;
}
