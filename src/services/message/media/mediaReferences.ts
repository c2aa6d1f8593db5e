/*
 * Builds the lists of pictures and clips that new or changed media can be based on, and turns the
 * user's selection into request data. The list functions mark entries as locked or initially on,
 * and the first selection is derived from those marks as a set of keys. Toggling never changes
 * that set in place: it returns either the same set or a new one. Sorting and the two output
 * functions then read the list together with the set, so both must come from the same references.
 */
import { i18n } from '@/config/i18n';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MangaPage, MangaScene, VideoScene, VideoSceneBeat } from '@/types/message';

export interface MediaReference {
  key: string;
  kind: 'image' | 'video';
  /**
   * Set for images. It is the value that goes into the request for them.
   */
  url?: string;
  /**
   * Set for videos, where it takes the place of a URL in the request.
   */
  mediaId?: string;
  thumbUrl?: string | null;
  label?: string;
  /** True if the user can't remove this reference. */
  isLocked?: boolean;
  /** True if this reference is selected at the start. */
  isOn?: boolean;
}

export type SelectedReferenceKeys = ReadonlySet<string>;

/**
 * Locked references get into the set too, so later checks of the set alone already cover them.
 */
export const getInitiallySelectedReferences = (references: readonly MediaReference[]): SelectedReferenceKeys =>
  new Set(references.filter(({ isLocked, isOn }) => isLocked || isOn).map(({ key }) => key));

export function toggleMediaReference(
  references: readonly MediaReference[],
  chosen: SelectedReferenceKeys,
  key: string,
  max?: MaxReferencesByKind,
): SelectedReferenceKeys {
  // The key must belong to the list. An unknown key makes this destructuring throw.
  const { kind, isLocked } = references.find(one => one.key === key)!;
  if (isLocked) return chosen;
  // Deselecting is handled before the limit, so it still works when the maximum is reached.
  if (chosen.has(key)) return new Set([...chosen].filter(one => one !== key));
  // The limit applies per kind, and a selected locked reference takes up one of the places.
  const count = references.filter(one => one.kind === kind && chosen.has(one.key)).length;
  // With a maximum of 3 images and 3 already selected, the same set object comes back, so a caller
  // comparing by identity sees no change. Without a maximum, the key is just added.
  return max && count >= max[kind] ? chosen : new Set([...chosen, key]);
}

export type MaxReferencesByKind = Readonly<Record<MediaReference['kind'], number>>;

export function sortMediaReferences(references: readonly MediaReference[], chosen: SelectedReferenceKeys) {
  // Locked is 0, selected 1 and the rest 2. The sort is stable and works on a copy, so references
  // of equal rank keep their list order: A (off), B (on), C (locked), D (on) becomes C, B, D, A.
  const rank = ({ key, isLocked }: MediaReference) => (isLocked ? 0 : chosen.has(key) ? 1 : 2);
  return references.toSorted((a, b) => rank(a) - rank(b));
}

/**
 * The first entry with a given key wins, so callers put the entry whose flags and label must
 * survive first. The filter relies on add returning the set, which is truthy. Entries whose key is
 * undefined count as equal to each other.
 */
function distinct<T>(list: readonly T[], keyOf: (one: T) => unknown): T[] {
  const seen = new Set();
  return list.filter(one => !seen.has(keyOf(one)) && seen.add(keyOf(one)));
}

const ORDINAL_WORDS = 'first second third fourth fifth sixth seventh eighth ninth tenth'.split(' ');
/**
 * Counting starts at 1: 1 gives "first", 10 gives "tenth", and 11 is past the end of the list and
 * gives "11th".
 */
export const formatEnglishOrdinal = (n: number) => ORDINAL_WORDS[n - 1] ?? `${n}th`;

/**
 * The key is the position and not the URL, so an image that occurs twice can be selected
 * separately.
 */
export const createReferencesFromOriginalImages = (images: readonly string[]): MediaReference[] =>
  images.map((url, i) => ({ key: `${i}`, kind: 'image', url, thumbUrl: url, isOn: true }));

/**
 * The order of the candidates matters: if the page's own picture also occurs among the other
 * sources, the locked entry comes first and is the one that is kept.
 */
export function listMangaPageReferences({ pages = [] }: MangaScene, page: MangaPage): MediaReference[] {
  const others = pages.filter(one => one.pageNumber !== page.pageNumber && one.status === 'completed');
  const candidates: Partial<MediaReference>[] = [
    { url: page.mediaSnapshot?.url, isLocked: true },
    ...(page.characters ?? []).map(({ url, name }) => ({ url, label: name })),
    ...others.map(({ mediaSnapshot }) => ({ url: mediaSnapshot?.url })),
    ...(page.genInput?.images ?? []).map(url => ({ url })),
  ];
  // The URL can serve as the key because duplicates are gone by now. Candidates without a URL are
  // dropped, so a page that has no picture yet gets no locked entry.
  return distinct(candidates, ({ url }) => url).flatMap(one =>
    one.url ? [{ ...one, key: one.url, kind: 'image' as const, thumbUrl: one.url }] : [],
  );
}

/** The edited page is not in the list, because the server always uses it. */
export const listSelectedReferencePictureUrls = (
  references: readonly MediaReference[],
  chosen: SelectedReferenceKeys,
) =>
  sortMediaReferences(references, chosen).flatMap(
    ({ key, url, isLocked }) => (chosen.has(key) && !isLocked && url) || [],
  );

/**
 * Indexes the clips by media id and the characters by picture URL, for looking up labels and
 * thumbnails and for offering them in the edit list. Maps keep insertion order, so values come out
 * in scene and beat order.
 */
function collectVideosAndCharacters(scenes: readonly VideoScene[]) {
  const clips = new Map<string, { mediaId: string; thumbUrl: string | null; label: string }>();
  const people = new Map<string, { url: string; label: string; id: string }>();
  for (const [k, { beats = [] }] of scenes.entries()) {
    for (const { beatNumber, _mediaId, mediaSnapshot, characters = [] } of beats) {
      // Ids become strings here and at the lookups, because a Map would not match an id object or
      // a number with its text.
      const mediaId = _mediaId && String(_mediaId);
      // A beat without a finished media URL gives no clip, and the first beat with a given id
      // decides its label.
      if (mediaId && mediaSnapshot?.url && !clips.has(mediaId)) {
        const beat = `${i18n.t('videoGeneration.beat')} ${beatNumber}`;
        // The scene number is only shown if there are several scenes: beat 3 of the second scene
        // gets "2 · " in front of its label.
        const label = scenes.length > 1 ? `${k + 1} · ${beat}` : beat;
        clips.set(mediaId, { mediaId, thumbUrl: videoPosterUrl(mediaSnapshot), label });
      }
      for (const { _id, url, name } of characters) {
        // The URL stands in for a missing id, so the keys made from it later still differ between
        // characters.
        if (url && !people.has(url)) people.set(url, { url, label: name || i18n.t('title.character'), id: _id ?? url });
      }
    }
  }
  return { clips, people };
}

/**
 * Lists what the beat was generated from, with everything selected at first. References that the
 * scenes don't contain still appear, under a numbered label such as image 2 or video 1.
 */
export function listReferencesForRegeneration(
  scene: VideoScene,
  scenes: readonly VideoScene[],
  beat: VideoSceneBeat,
): MediaReference[] {
  const { clips, people } = collectVideosAndCharacters(scenes);
  const { referenceImageUrls = [], referenceVideoIds = [] } = beat.genInput ?? {};
  // Without recorded videos, the clip just before this beat is used, if there is one.
  const videoIds = referenceVideoIds.length ? referenceVideoIds : findPreviousVideo(scene, beat);
  return [
    ...referenceImageUrls.map(
      (url, i): MediaReference => ({
        key: `regen-img-${i}-${url}`,
        kind: 'image',
        url,
        thumbUrl: url,
        label: people.get(url)?.label ?? `${i18n.t('title.image')} ${i + 1}`,
        isOn: true,
      }),
    ),
    ...videoIds.map(
      (id, i): MediaReference => ({
        key: `regen-vid-${id}`,
        kind: 'video',
        mediaId: String(id),
        thumbUrl: clips.get(String(id))?.thumbUrl,
        label: clips.get(String(id))?.label ?? `${i18n.t('title.video')} ${i + 1}`,
        isOn: true,
      }),
    ),
  ];
}

/**
 * Returns one id or none. For the third beat, the first two must both be completed and have media,
 * and then the id of the second is returned. If the first one isn't completed, the result is empty
 * even if the second is.
 */
function findPreviousVideo({ beats = [] }: VideoScene, { beatNumber }: VideoSceneBeat) {
  // An unknown beat gives -1, which is raised to 0. A plain slice to -1 would instead take nearly
  // the whole scene.
  const before = beats.slice(
    0,
    Math.max(
      0,
      beats.findIndex(one => one.beatNumber === beatNumber),
    ),
  );
  const isWhole = before.every(({ status, _mediaId }) => status === 'completed' && _mediaId);
  // For the first beat the list is empty, which passes the check above, and slice(-1) then gives
  // an empty result.
  return isWhole ? before.slice(-1).map(({ _mediaId }) => _mediaId!) : [];
}

export function listReferencesForVideoEdit(scenes: readonly VideoScene[], beat: VideoSceneBeat): MediaReference[] {
  const { clips, people } = collectVideosAndCharacters(scenes);
  const { referenceImageUrls = [], referenceVideoIds = [] } = beat.genInput ?? {};
  const { _mediaId, mediaSnapshot, beatNumber } = beat;
  // Sorted by priority for the removal of duplicates below: the current clip stays locked even if
  // it is also a reference or in the catalogue, and a former reference stays switched on. The
  // catalogue's label replaces the numbered one if the clip is found there; spreading undefined
  // changes nothing.
  const videos: (Partial<MediaReference> & { key: string; mediaId: string })[] = [
    ...(_mediaId && mediaSnapshot?.url
      ? [
          {
            key: `current-${_mediaId}`,
            mediaId: String(_mediaId),
            thumbUrl: videoPosterUrl(mediaSnapshot),
            label: `${i18n.t('videoGeneration.beat')} ${beatNumber} (${i18n.t('chatSettings.playMode.current')})`,
            isLocked: true,
          },
        ]
      : []),
    ...referenceVideoIds.map((id, i) => ({
      key: `pre-vid-${id}`,
      mediaId: String(id),
      label: `${i18n.t('title.video')} ${i + 1}`,
      ...clips.get(String(id)),
      isOn: true,
    })),
    ...[...clips.values()].map(clip => ({ key: `pick-vid-${clip.mediaId}`, ...clip })),
  ];
  // Videos are compared by media id, since the same clip has a different key in each of the three
  // sources.
  return [
    ...distinct(videos, ({ mediaId }) => mediaId).map(one => ({ ...one, kind: 'video' as const })),
    ...[...people.values()].map(
      ({ url, label, id }): MediaReference => ({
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

export function createSelectedReferencesRequestBody(
  references: readonly MediaReference[],
  chosen: SelectedReferenceKeys,
) {
  // Keeps two cases apart: undefined means that no reference of this kind was offered, while an
  // empty array means that some were offered and none was selected.
  const of = (kind: MediaReference['kind'], idOf: (one: MediaReference) => string | undefined) => {
    const offered = references.filter(one => one.kind === kind);
    return offered.length ? offered.filter(({ key }) => chosen.has(key)).flatMap(one => idOf(one) ?? []) : undefined;
  };
  // Unlike the picture list for manga pages, this doesn't skip locked references: the clip being
  // edited is sent as long as its key is in the set.
  return { referenceVideoIds: of('video', one => one.mediaId), referenceImageUrls: of('image', one => one.url) };
}
