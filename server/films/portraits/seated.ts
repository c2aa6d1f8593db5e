import type { SitterName } from '../../../art/covers/posters';
import type { Moved } from '../../../art/covers/posters/moved';
import { type Described, seatedBefore } from '../../../art/covers/posters/portrait';
import type { Layer } from '../lens';
import { type Filmed, takeFilmed } from '../takes/filming';

/** Somebody as in a portrait, in a place of a film. */
export interface Seated {
  who: SitterName | Described;
  /** How they are in each frame. */
  moments: readonly Moved[];
  /** Where they are, without anybody. */
  where: Filmed;
}

/** Films them before that place: each frame is asked for by its time from 0 to 1. */
export function seatedFilmed({ who, moments, where }: Seated, width: number, height: number, picture?: Layer) {
  const place = takeFilmed(where, width, height, picture);
  return async (time: number, seconds: number) => {
    const moved = moments[Math.min(moments.length - 1, Math.round(time * moments.length))]!;
    const ground = await place(time, seconds);
    const now = seatedBefore(ground, who, width, height, moved);
    if (!moved.was) return now;
    const { part, ...was } = moved.was;
    const before = seatedBefore(ground, who, width, height, { ...moved, ...was });
    for (let i = 0; i < now.length; i++) now[i] = before[i]! + (now[i]! - before[i]!) * part;
    return now;
  };
}
