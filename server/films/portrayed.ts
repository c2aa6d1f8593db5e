import type { Artist } from '../drawing/artist';
import type { Shown } from '../drawing/studio';
import { mediaRef } from '../media/addresses';
import type { Files } from '../media/files';
import type { Role, Script } from './scenes/script';
import { isPerson } from './scenes/world';
import { portraitOf } from './storyfolk';

/** Whoever is in a given picture does what the film tells, where they are. */

interface Given {
  firstFrame?: string;
  references?: readonly string[];
  /** All of it is done by somebody who isn't in them. */
  isByNewcomers?: boolean;
}

/** Whether somebody can act where a picture was drawn: on covers that are prints only those whom a wish names. */
export function isStage(shown: Shown | null, words: readonly string[]) {
  if (!shown?.story) return shown !== null;
  return shown.story.cast.some(({ name }) => words.includes(name));
}

/** The same scenes with the people of these pictures; nothing where nobody knows how these look. */
export async function portrayedIn(
  { who }: Pick<Artist, 'who'>,
  scripts: readonly Script[],
  { firstFrame, references = [], isByNewcomers }: Given,
): Promise<Script[] | undefined> {
  const pictures = firstFrame ? [firstFrame] : references;
  const nouns = scripts.flatMap(({ roles }) => roles.map(({ noun }) => noun));
  const shown = (await Promise.all(pictures.map(who))).map(one => (isStage(one, nouns) ? one : null));
  const people = shown.flatMap((one, i) => [
    ...(one?.people ?? []).map(({ she, name }, nth) => ({ she, name, like: { picture: pictures[i]!, nth } })),
    ...(one?.story?.cast ?? []).flatMap(({ name, path }) =>
      nouns.includes(name) ? { she: undefined, name, like: { picture: mediaRef(path), nth: 0 } } : [],
    ),
  ]);
  const scene = shown[0]?.story?.scene;
  if (!shown.some(Boolean) && !(firstFrame && isByNewcomers)) return undefined;
  const told = shown.map(one => one?.told ?? '').join('. ');
  return scripts.map((script): Script => {
    const left = isByNewcomers && firstFrame ? [] : [...people];
    const roles = script.roles.map(role => {
      if (!isPerson(role)) return { ...role, told: describedIn(told, role) ?? role.told };
      if (role.isCrowd || !left.length) return role;
      const called = left.findIndex(({ name }) => name === role.noun);
      // Whoever is named and in none of the pictures is somebody else.
      const others = left.flatMap((one, at) => (script.roles.some(({ noun }) => noun === one.name) ? [] : { one, at }));
      const same = others.find(({ one }) => Boolean(one.she) === Boolean(role.she)) ?? others[0];
      const at = called >= 0 ? called : same?.at;
      if (at === undefined) return role;
      const [{ like, she }] = left.splice(at, 1) as [(typeof left)[0]];
      return { ...role, like, she: she ?? role.she };
    });
    const isThere = firstFrame !== undefined && (isByNewcomers || !script.lands.length);
    return {
      ...script,
      roles,
      ...(isThere && {
        picture: scene ? mediaRef(scene) : firstFrame,
        isPeopled: isByNewcomers,
        setting: shown[0]?.setting || script.setting,
        ground: script.ground === 'air' && !isByNewcomers ? 'flat' : script.ground,
      }),
    };
  });
}

/** People of the sample stories look as they do there. */
export const asKnown = ({ sourceOf }: Pick<Files, 'sourceOf'>, scripts: readonly Script[]): Promise<Script[]> =>
  Promise.all(
    scripts.map(async script => ({
      ...script,
      roles: await Promise.all(
        script.roles.map(async role => {
          const portrait = isPerson(role) && !role.like ? portraitOf(role.noun, role.told) : undefined;
          const picture = portrait && mediaRef(portrait);
          return picture && (await sourceOf(picture)) ? { ...role, like: { picture, nth: 0 } } : role;
        }),
      ),
    })),
  );

const DESCRIBED = /\b(?:an?|the|my|his|her) ((?:[\p{L}-]{1,20} ){0,3}[\p{L}-]{1,20})/giu;

/** A cat that was black when the picture was drawn still is. */
function describedIn(told: string, { noun }: Role) {
  for (const [, words = ''] of told.matchAll(DESCRIBED)) {
    const all = words.toLowerCase().split(' ');
    const at = all.indexOf(noun);
    if (at > 0) return `a ${all.slice(0, at + 1).join(' ')}`;
  }
  return undefined;
}
