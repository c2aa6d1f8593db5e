import type { Character } from '@/types/character';
import type { StorylineSnapshot } from '@/types/storyline';
import type { Role, Tale } from '../world/story';
import { genres } from './genres';
import { calledName, placed } from './names';

const firstSentence = (text = '') =>
  /^[\s\S]*?[.!?…](?=\s|$)/.exec(text.replace(/<[^<>]+>|[*_#>]/g, '').trim())?.[0] ?? '';

/** Somebody to talk to when a story brings no cast. */
const stranger: Role = {
  key: 'stranger',
  name: 'The stranger',
  summary: '',
  about: '',
  does: ['The stranger turns a ring that is no longer there.', 'The stranger listens with their whole face.'],
  knows: {},
};

/** Somebody of whom there is a record, and no more. */
export function roleOf(character: Partial<Character> & { _id: string }): Role {
  const name = character.name ?? 'Somebody';
  const short = calledName({ name });
  const about = firstSentence(character.descriptionSummary || character.description)
    .replaceAll('“', '‘')
    .replaceAll('”', '’');
  return {
    key: character._id,
    name,
    summary: character.descriptionSummary ?? '',
    about: character.description ?? '',
    does: [
      `${short} looks at you a moment longer than the moment needs.`,
      `${short} straightens something that was straight.`,
      `${short} starts a sentence, and keeps it.`,
    ],
    knows: about
      ? {
          'yourself|your story|past': `“What do people say about me?” asks ${short}. “‘${about}’ That’s the short version. I’ve been trying to live up to the long one.”`,
        }
      : {},
  };
}

/**
 * A tale for a storyline that was written by its players and not by this house: its own people, walked through the turns
 * that stories of its kind take.
 */
export function borrowedTale(storyline: StorylineSnapshot): { tale: Tale; roles: Role[] } {
  const cast = storyline.characterSnapshots ?? [];
  const roles = cast.map(roleOf);
  const kind = genres.find(({ categories }) => categories.includes(storyline.category ?? '')) ?? genres[0]!;
  const names: Record<string, string> = {
    a: roles[0] ? calledName(roles[0]) : stranger.name,
    b: roles[1] ? calledName(roles[1]) : 'somebody you half know',
  };
  const told = JSON.stringify(kind.tale, (_key, value) =>
    typeof value === 'string'
      ? value.replace(/\{([ab])\}/g, (_, slot: string, at: number) => placed(names[slot]!, value.slice(0, at)))
      : value,
  );
  return { tale: JSON.parse(told) as Tale, roles: roles.length ? roles : [stranger] };
}
