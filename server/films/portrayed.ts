import type { Artist } from '../drawing/artist';
import type { Script } from './scenes/script';
import { isPerson } from './scenes/world';

/** Whoever is in a given picture does what the film tells, where they are. */

interface Given {
  firstFrame?: string;
  references?: readonly string[];
}

/** The same scenes with the people of these pictures; nothing where none of them was drawn here. */
export async function portrayedIn(
  { who }: Pick<Artist, 'who'>,
  scripts: readonly Script[],
  { firstFrame, references = [] }: Given,
): Promise<Script[] | undefined> {
  const pictures = firstFrame ? [firstFrame] : references;
  const shown = await Promise.all(pictures.map(who));
  const people = shown.flatMap((one, i) =>
    (one?.people ?? []).map(({ she }, nth) => ({ she, like: { picture: pictures[i]!, nth } })),
  );
  if (!people.length) return undefined;
  return scripts.map((script): Script => {
    const left = [...people];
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
      ...(isThere && { picture: firstFrame, setting: shown[0]?.setting || script.setting }),
    };
  });
}
