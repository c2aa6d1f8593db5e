import type { Artist } from '../drawing/artist';
import type { Script } from './scenes/script';
import { isPerson } from './scenes/world';

/** Whoever is in a given picture does what the film tells, where they are. */

interface Given {
  firstFrame?: string;
  references?: readonly string[];
  /** All of it is done by somebody who isn't in them. */
  isByNewcomers?: boolean;
}

/** The same scenes with the people of these pictures; nothing where nobody knows how these look. */
export async function portrayedIn(
  { who }: Pick<Artist, 'who'>,
  scripts: readonly Script[],
  { firstFrame, references = [], isByNewcomers }: Given,
): Promise<Script[] | undefined> {
  const pictures = firstFrame ? [firstFrame] : references;
  const shown = await Promise.all(pictures.map(who));
  const people = shown.flatMap((one, i) =>
    (one?.people ?? []).map(({ she }, nth) => ({ she, like: { picture: pictures[i]!, nth } })),
  );
  if (!shown.some(Boolean) && !(firstFrame && isByNewcomers)) return undefined;
  return scripts.map((script): Script => {
    const left = isByNewcomers && firstFrame ? [] : [...people];
    const roles = script.roles.map(role => {
      if (!isPerson(role) || role.isCrowd || !left.length) return role;
      const same = left.findIndex(({ she }) => Boolean(she) === Boolean(role.she));
      const [{ like, she }] = left.splice(Math.max(0, same), 1) as [(typeof left)[0]];
      return { ...role, like, she };
    });
    const isThere = firstFrame !== undefined && !script.lands.length;
    return {
      ...script,
      roles,
      ...(isThere && {
        picture: firstFrame,
        setting: shown[0]?.setting || script.setting,
        ground: script.ground === 'air' ? 'flat' : script.ground,
      }),
    };
  });
}
