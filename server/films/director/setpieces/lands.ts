import { groundIn, isDrawn, isStirring } from '../../takes/setpieces/lands/reading';
import type { Take } from '../../takes/take';
import type { Reader } from './reading';

/** Each of these has a picture of its own. */
const ELSEWHERE =
  /\b(?:tornado|volcano(?!.*\b(?:sea|ocean|island|water)\b)|avalanche|tsunami|window(?:sill)?s? with)\b/i;

/** What has become of a town is drawn where towns have streets. */
const BUILT = /^(?:city|village|harbour)$/;
const CHANGED =
  /\b(?:overgrown|abandoned|ruin\w*|destroyed|wrecked|bombed|\w*apocaly\w*|ancient|victorian|western|empty street|deserted)\b/i;

/** "Fog rolls over a lake at dawn": nobody is there, and all of it is one picture. */
export const land: Reader = reading => {
  const { told, text, company } = reading;
  const plain = text.toLowerCase();
  const ground = groundIn(plain);
  if (!ground || ELSEWHERE.test(text) || (BUILT.test(ground) && CHANGED.test(text))) return undefined;
  const namesOf = (id: number) => [told.named[id]!.noun.toLowerCase(), told.named[id]!.name.toLowerCase()];
  const all = told.named.map(({ id }) => id);
  if (!all.every(id => namesOf(id).some(noun => isDrawn(ground, noun, plain)))) return undefined;
  const stirs = reading.events.every(({ verb, by }) =>
    by.every(id => namesOf(id).some(noun => isStirring(noun, verb))),
  );
  if (!stirs) return undefined;
  return {
    pose: 'land',
    by: [],
    events: reading.events,
    shows: all,
    drawn: all.flatMap(id => company.members[id]?.ids ?? []),
  };
};

const WALL = /^(?:tsunami|avalanche|sandstorm|sand storm|dust storm|duststorm|wave|flood|wall)s?$/;
const GROUND =
  /^(?:city|tinycity|town|village|street|house|building|skyline|skyscraper|mountain|valley|desert|coast|beach|metropolis|new york|tokyo|manhattan|snow|sand|dust|water|sea|ocean|wall|farm|hill|ski resort|forest|tree|slope)s?$/;
/** "A tsunami hits a city", "a sandstorm swallows a town", "avalanche". */
export const engulf: Reader = reading => {
  const { told, text, company } = reading;
  const wall = told.named.find(one => WALL.test(one.noun) || WALL.test(one.name));
  const isHuge =
    !!wall && (!/^wave/.test(wall.noun) || /\b(?:huge|giant|gigantic|enormous|massive|monster|tidal)\b/i.test(text));
  if (
    !wall ||
    !isHuge ||
    !/\b(?:tsunami|avalanche|sand ?storm|dust ?storm|wave|flood|wall of (?:water|sand|snow|dust))/i.test(text)
  )
    return undefined;
  if (!told.named.every(one => one === wall || GROUND.test(one.noun) || GROUND.test(one.name) || one.kind === 'idea'))
    return undefined;
  const isTown = told.named.some(one =>
    /^(?:city|tinycity|town|village|street|house|building|skyline|skyscraper|metropolis|new york|tokyo|manhattan)s?$/.test(
      one.noun,
    ),
  );
  if (/^wave|^flood/.test(wall.noun) && !isTown) return undefined;
  const all = told.named.map(({ id }) => id);
  return {
    pose: 'engulf',
    by: [],
    events: reading.events,
    shows: all,
    drawn: all.flatMap(id => company.members[id]?.ids ?? []),
  };
};

const HIGH = /^(?:from (?:high )?above|overhead|bird['’]?s[- ]eye view)$/;
/** A city and a river are seen from above where somebody wants that. */
export const isFromAbove = (asked: string, takes: readonly Take[]) =>
  HIGH.test(asked) &&
  takes.some(
    ({ beat }) => beat?.pose === 'land' && /^(?:city|river)$/.test(groundIn((beat.told ?? '').toLowerCase()) ?? ''),
  );
