import { literally } from '@/helpers/text/literally';
import type { Role, Scene, Tale } from '../world/story';
import type { Memory } from './memory';
import { calledName, genderOf, isCalled, isNamed, isSpokenOf, namesOf } from './names';
import { type Reading, tellingWords, wordsOf } from './reading';

/** Whoever has come into the story so far, and has not stayed behind; the newest scene comes first. */
export function companyOf(tale: Tale, roles: Role[], scenes: Scene[], memory: Memory): Role[] {
  const cast = roles.filter(({ isSilent }) => !isSilent);
  const left = scenes.findIndex(scene => scene.with);
  const since =
    left < 0
      ? memory.all
      : scenes
          .slice(0, left + 1)
          .map(({ text }) => text)
          .join('\n');
  const along = scenes[left]?.with ?? tale.with ?? [];
  const here = cast.filter(role => along.includes(role.key) || isSpokenOf(role, since));
  const guest = scenes[0]?.guest;
  if (guest) here.unshift({ key: 'guest', summary: '', about: '', ...guest });
  const others = (scenes[0] ?? tale).others ?? [];
  const known = here.length ? here : cast.slice(0, 1);
  return [...known, ...others.map(other => ({ key: 'other', summary: '', about: '', does: [], knows: {}, ...other }))];
}

export interface Meant {
  /** Whoever answers. */
  who: Role;
  /** Whether something is done to whoever answers. */
  isDoneToThem: boolean;
  /** Whoever it is done to, where they do not answer: "the baron". */
  person?: string;
}

/** Who the player turns to, and who something is done to. */
export function meantBy(reading: Reading, here: Role[], roles: Role[], memory: Memory): Meant {
  const { clause, askedOf, text } = reading;
  const known = [...here, ...roles.filter(role => !here.includes(role))];
  const find = (called: string) => calledSo(called, known, memory);
  const phrase = [clause?.object, clause?.to, clause?.place].find(one => one?.isSomebody)?.told;
  const target = phrase === undefined ? undefined : find(phrase);
  const isHere = target !== undefined && here.includes(target);
  const asked = askedOf === undefined ? undefined : find(askedOf);
  const named = reading.isQuestion && !reading.isAddressed ? undefined : here.find(role => isNamed(role, reading));
  const who =
    (isHere ? target : undefined) ??
    here.find(role => isCalled(role, text) || isCalledLast(role, text)) ??
    (asked && here.includes(asked) ? asked : undefined) ??
    named ??
    ownerIn(text, here) ??
    speaking(here, memory) ??
    here[0]!;
  const isYou = phrase === '{who}';
  const isThem = phrase === undefined || /^(?:him|her|them)$/.test(phrase);
  return {
    who,
    isDoneToThem: isYou || (isHere && reading.isToSomebody),
    person: isYou || isHere ? undefined : target ? calledName(target) : isThem ? undefined : phrase,
  };
}

/** "Did you see that Rook" */
const isCalledLast = (role: Role, text: string): boolean =>
  /\byour?\b/.test(text) &&
  [...namesOf(role), ...(role.alias?.split('|') ?? [])].some(name =>
    new RegExp(
      `(?<!\\b(?:is|are|was|like|love|hate|trust|know|see|about|with|to|from|of|for|at|the|and|or|than))[, ]+${literally(name)}[?.! ]*$`,
    ).test(text),
  );

/** Whoever of the story is "him", "Rook", "the baron" or "old man". */
function calledSo(called: string, known: Role[], { newest }: Memory): Role | undefined {
  if (called === 'them') return undefined;
  if (called === 'him' || called === 'her') {
    const meant = known.filter(role => genderOf(role) === called);
    return lastNamed(meant, newest) ?? meant[0];
  }
  const words = new Set(called.toLowerCase().split(' '));
  return (
    known.find(role => namesOf(role).some(name => words.has(name))) ??
    known.find(role => role.alias?.split('|').some(alias => called.toLowerCase().endsWith(alias)))
  );
}

/** "Why is your blazer inside out?" is asked of whoever has one, by what is said about them. */
function ownerIn(text: string, here: Role[]): Role | undefined {
  if (!/\byour?\b/.test(text)) return undefined;
  const told = here.map(role => ({ role, words: wordsOf(`${role.about} ${role.summary}`) }));
  const nouns = [...tellingWords(wordsOf(text))].filter(word => word.length > 3);
  const owners = told.filter(({ words }) => nouns.some(noun => words.has(noun)));
  return owners.length === 1 ? owners[0]!.role : undefined;
}

const saying = '(?:says?|asks?|whispers?|calls?|murmurs?|shouts?|yells?|cries|mutters?|repeats?)';

/** Whoever spoke last is who the player turns to; else whoever has only just come in, or was told of last. */
function speaking(here: Role[], { newest, all }: Memory): Role | undefined {
  const before = all.slice(0, all.lastIndexOf(newest));
  const isNew = (role: Role) => isSpokenOf(role, newest) && !isSpokenOf(role, before);
  const newcomer = before ? here.find(isNew) : undefined;
  return newcomer ?? speakerOf(here, newest) ?? lastNamed(here, newest);
}

function lastNamed(here: Role[], text: string): Role | undefined {
  const places = here
    .map(role => ({ role, place: text.lastIndexOf(calledName(role)) }))
    .filter(({ place }) => place >= 0);
  return places.sort((a, b) => b.place - a.place)[0]?.role;
}

/** Whoever says the last thing that is said: by name, or as "he" or "she". */
function speakerOf(here: Role[], text: string): Role | undefined {
  const said = [...text.matchAll(new RegExp(`” (?:(he|she) ${saying}\\b|${saying} ([^.,:;“]{2,40}))`, 'g'))].reverse();
  for (const { 1: pronoun, 2: name = '', index } of said) {
    if (!pronoun) {
      const speaker = here.find(role => name.includes(calledName(role)));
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
