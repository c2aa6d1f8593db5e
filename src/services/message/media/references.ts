import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MangaPage, MangaScene, VideoScene, VideoSceneBeat } from '@/types/message';

/** A picture or clip that something new may be made from. */
export interface Reference {
  key: string;
  kind: 'image' | 'video';
  /** Of a picture. */
  url?: string;
  /** Of a clip. */
  mediaId?: string;
  thumbUrl?: string | null;
  label?: string;
  /** Always goes along. */
  isLocked?: boolean;
  /** Goes along unless it is taken out. */
  isOn?: boolean;
}

export type Chosen = ReadonlySet<string>;

export const chosenAtFirst = (references: readonly Reference[]): Chosen =>
  new Set(references.filter(({ isLocked, isOn }) => isLocked || isOn).map(({ key }) => key));

/** The same choice with this one switched; a kind of which there are enough takes no more. */
export function switched(references: readonly Reference[], chosen: Chosen, key: string, max?: Most): Chosen {
  const { kind, isLocked } = references.find(one => one.key === key)!;
  if (isLocked) return chosen;
  if (chosen.has(key)) return new Set([...chosen].filter(one => one !== key));
  const count = references.filter(one => one.kind === kind && chosen.has(one.key)).length;
  return max && count >= max[kind] ? chosen : new Set([...chosen, key]);
}

export type Most = Readonly<Record<Reference['kind'], number>>;

/** What cannot be taken out first, then what goes along, then the rest. */
export function inOrder(references: readonly Reference[], chosen: Chosen) {
  const rank = ({ key, isLocked }: Reference) => (isLocked ? 0 : chosen.has(key) ? 1 : 2);
  return references.toSorted((a, b) => rank(a) - rank(b));
}

/** Only the first of those that are the same. */
function distinct<T>(list: readonly T[], keyOf: (one: T) => unknown): T[] {
  const seen = new Set();
  return list.filter(one => !seen.has(keyOf(one)) && seen.add(keyOf(one)));
}

const ORDINAL_WORDS = 'first second third fourth fifth sixth seventh eighth ninth tenth'.split(' ');
/** The word for the n-th of some pictures, as a prompt may call it. */
export const ordinalOf = (n: number) => ORDINAL_WORDS[n - 1] ?? `${n}th`;

/** The pictures that something was made from, each by its place. */
export const allKept = (images: readonly string[]): Reference[] =>
  images.map((url, i) => ({ key: `${i}`, kind: 'image', url, thumbUrl: url, isOn: true }));

/** The pictures a page may be changed by: it as it is, who is on it, its neighbours, and what it was drawn from. */
export function pageReferences({ pages = [] }: MangaScene, page: MangaPage): Reference[] {
  const others = pages.filter(one => one.pageNumber !== page.pageNumber && one.status === 'completed');
  const candidates: Partial<Reference>[] = [
    { url: page.mediaSnapshot?.url, isLocked: true },
    ...(page.characters ?? []).map(({ url, name }) => ({ url, label: name })),
    ...others.map(({ mediaSnapshot }) => ({ url: mediaSnapshot?.url })),
    ...(page.genInput?.images ?? []).map(url => ({ url })),
  ];
  return distinct(candidates, ({ url }) => url).flatMap(one =>
    one.url ? [{ ...one, key: one.url, kind: 'image' as const, thumbUrl: one.url }] : [],
  );
}

/** What goes along with a change, in the order in which it was shown; the page itself always does. */
export const chosenPictures = (references: readonly Reference[], chosen: Chosen) =>
  inOrder(references, chosen).flatMap(({ key, url, isLocked }) => (chosen.has(key) && !isLocked && url) || []);

/** All clips of a reply's films, by their ids, and everybody who is seen in them. */
function catalogueOf(scenes: readonly VideoScene[]) {
  const clips = new Map<string, { mediaId: string; thumbUrl: string | null; label: string }>();
  const people = new Map<string, { url: string; label: string; id: string }>();
  for (const [k, { beats = [] }] of scenes.entries()) {
    for (const { beatNumber, _mediaId, mediaSnapshot, characters = [] } of beats) {
      const mediaId = _mediaId && String(_mediaId);
      if (mediaId && mediaSnapshot?.url && !clips.has(mediaId)) {
        const beat = `Beat ${beatNumber}`;
        const label = scenes.length > 1 ? `Scene ${k + 1} · ${beat}` : beat;
        clips.set(mediaId, { mediaId, thumbUrl: videoPosterUrl(mediaSnapshot), label });
      }
      for (const { _id, url, name } of characters) {
        if (url && !people.has(url)) people.set(url, { url, label: name || 'Character', id: _id ?? url });
      }
    }
  }
  return { clips, people };
}

/** What a beat was planned with, to be made anew from it. */
export function regenerateReferences(
  scene: VideoScene,
  scenes: readonly VideoScene[],
  beat: VideoSceneBeat,
): Reference[] {
  const { clips, people } = catalogueOf(scenes);
  const { referenceImageUrls = [], referenceVideoIds = [] } = beat.genInput ?? {};
  const videoIds = referenceVideoIds.length ? referenceVideoIds : clipBefore(scene, beat);
  return [
    ...referenceImageUrls.map(
      (url, i): Reference => ({
        key: `regen-img-${i}-${url}`,
        kind: 'image',
        url,
        thumbUrl: url,
        label: people.get(url)?.label ?? `Image ${i + 1}`,
        isOn: true,
      }),
    ),
    ...videoIds.map(
      (id, i): Reference => ({
        key: `regen-vid-${id}`,
        kind: 'video',
        mediaId: String(id),
        thumbUrl: clips.get(String(id))?.thumbUrl,
        label: clips.get(String(id))?.label ?? `Video ${i + 1}`,
        isOn: true,
      }),
    ),
  ];
}

/** The clip that a beat goes on from, once everything before it is there. */
function clipBefore({ beats = [] }: VideoScene, { beatNumber }: VideoSceneBeat) {
  const before = beats.slice(
    0,
    Math.max(
      0,
      beats.findIndex(one => one.beatNumber === beatNumber),
    ),
  );
  const isWhole = before.every(({ status, _mediaId }) => status === 'completed' && _mediaId);
  return isWhole ? before.slice(-1).map(({ _mediaId }) => _mediaId!) : [];
}

/** The clip itself, which is to be changed, and what else of the reply may go along. */
export function editReferences(scenes: readonly VideoScene[], beat: VideoSceneBeat): Reference[] {
  const { clips, people } = catalogueOf(scenes);
  const { referenceImageUrls = [], referenceVideoIds = [] } = beat.genInput ?? {};
  const { _mediaId, mediaSnapshot, beatNumber } = beat;
  const prior = referenceVideoIds.length > 1 ? (i: number) => `Prior video ${i + 1}` : () => 'Prior video';
  const videos: (Partial<Reference> & { key: string; mediaId: string })[] = [
    ...(_mediaId && mediaSnapshot?.url
      ? [
          {
            key: `current-${_mediaId}`,
            mediaId: String(_mediaId),
            thumbUrl: videoPosterUrl(mediaSnapshot),
            label: `Beat ${beatNumber} (current)`,
            isLocked: true,
          },
        ]
      : []),
    ...referenceVideoIds.map((id, i) => ({
      key: `pre-vid-${id}`,
      mediaId: String(id),
      label: prior(i),
      ...clips.get(String(id)),
      isOn: true,
    })),
    ...[...clips.values()].map(clip => ({ key: `pick-vid-${clip.mediaId}`, ...clip })),
  ];
  return [
    ...distinct(videos, ({ mediaId }) => mediaId).map(one => ({ ...one, kind: 'video' as const })),
    ...[...people.values()].map(
      ({ url, label, id }): Reference => ({
        key: `pick-img-${id}`,
        kind: 'image',
        url,
        thumbUrl: url,
        label,
        isOn: referenceImageUrls.includes(url),
      }),
    ),
  ];
}

/** What the server is told of a choice: nothing of a kind that was not on offer. */
export function askedFor(references: readonly Reference[], chosen: Chosen) {
  const of = (kind: Reference['kind'], idOf: (one: Reference) => string | undefined) => {
    const offered = references.filter(one => one.kind === kind);
    return offered.length ? offered.filter(({ key }) => chosen.has(key)).flatMap(one => idOf(one) ?? []) : undefined;
  };
  return { referenceVideoIds: of('video', one => one.mediaId), referenceImageUrls: of('image', one => one.url) };
}
