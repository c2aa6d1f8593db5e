import type { Stage } from '../drawing/painting';
import type { Play } from './acting';
import { doingIn, goingIn, isGoing, stanceOf } from './deeds';
import { seenIn } from './moves';
import { outsideOf, paneIn } from './pane';

/** What has to be drawn for a step of a film, and what is played with it. */
export function stagedFrom(text: string) {
  const pane = paneIn(text);
  const { acts, seen } = doingIn(pane ? outsideOf(text) : text);
  const wish = { prompt: seenIn(seen), isGoing: acts.some(isGoing), stance: stanceOf(acts) };
  const going = pane ? undefined : goingIn(text);
  const isSteaming = /\b(?:steam\w*|smok(?:e|ing)|piping hot)\b/i.test(text);
  const playOf = (picture: Uint8Array, stage?: Stage): Play | undefined => {
    if (!stage && !pane) return undefined;
    const empty: Stage = { ground: picture, isOpen: true, actors: [] };
    return { ...(stage ?? empty), acts, going, pane, isSteaming };
  };
  return { wish, playOf };
}
