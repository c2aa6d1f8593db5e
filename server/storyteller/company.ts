import type { Role, Scene, Tale } from '../world/story';
import type { Memory } from './memory';
import { calledName, genderOf, isCalled, isNamed, isSpokenOf, namesOf } from './names';
import type { Reading } from './reading';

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
  return here.length ? here : cast.slice(0, 1);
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
  const told = toldOf(reading, here, roles, memory);
  const target = typeof told === 'string' ? undefined : told;
  const isHere = target !== undefined && here.includes(target);
  const called = here.find(role => isCalled(role, reading.text));
  const named = reading.isQuestion && !reading.isAddressed ? undefined : here.find(role => isNamed(role, reading));
  const who = (isHere ? target : undefined) ?? called ?? named ?? speaking(here, memory) ?? here[0]!;
  const isDoneToThem = told === 'you' || (isHere && reading.isToSomebody);
  const person = isDoneToThem || isHere || !told ? undefined : typeof told === 'string' ? told : calledName(told);
  return { who, isDoneToThem, person };
}

/** Somebody of the story, "you" for whoever is spoken to, or what the player calls somebody else. */
function toldOf({ clause }: Reading, here: Role[], roles: Role[], { newest }: Memory): Role | string | undefined {
  const phrase = [clause?.object, clause?.to, clause?.place].find(one => one?.isSomebody);
  if (!phrase) return undefined;
  if (phrase.told === '{who}') return 'you';
  const isGendered = /^(?:him|her)$/.test(phrase.head);
  const known = [...here, ...roles.filter(role => !here.includes(role))];
  if (isGendered) {
    const meant = known.filter(role => genderOf(role) === phrase.head);
    return [...meant].sort((a, b) => newest.lastIndexOf(calledName(b)) - newest.lastIndexOf(calledName(a)))[0];
  }
  if (phrase.head === 'them') return undefined;
  const words = new Set(phrase.told.toLowerCase().split(' '));
  return (
    known.find(role => namesOf(role).some(name => words.has(name))) ??
    known.find(role => role.alias?.split('|').includes(phrase.head)) ??
    phrase.told
  );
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
