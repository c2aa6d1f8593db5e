/*
 * Works out which media of a story are on offer and counts them by kind. castMemberMedia finds the
 * pictures of each cast member, whichever form they are stored in. The counting function adds
 * these to the story's own media and derives isActive from the totals. hasIllustrations uses the
 * same lookup for a simple yes or no.
 */
import type { MediaEntry } from '@/types/media';
import type { Storyline } from '@/types/storyline';

type CastMember = NonNullable<Storyline['characterSnapshots']>[number];

/**
 * The snapshot's own media win, even as an empty list. An empty _mediaIds also means no pictures,
 * and a list of objects is used directly. With plain IDs or no list at all, the pictures come from
 * the entry in characters with the same _id.
 */
export function castMemberMedia(member: CastMember, { characters = [] }: Pick<Storyline, 'characters'>): MediaEntry[] {
  if (Array.isArray(member.media)) return member.media;
  const listed = member._mediaIds as unknown[] | undefined;
  if (listed && (!listed.length || typeof listed[0] === 'object')) return listed as MediaEntry[];
  return characters.find(({ _id }) => _id === member._id)?.media ?? [];
}

const isOf = (type: 'background' | 'illustration') => (entry: MediaEntry) => entry.compositionType === type;
const isFigure = ({ compositionType }: MediaEntry) =>
  !compositionType || !['background', 'illustration', 'appearance'].includes(compositionType);
/**
 * Only an explicit false excludes a picture; a missing flag keeps it.
 */
const isOffered = ({ selectByAI }: MediaEntry) => selectByAI !== false;

export function countMediaOfferedToStoryteller(storyline: Partial<Storyline>) {
  const { characterSnapshots = [], characters = [], media = [], musicPlaylists, musicTrackNotes = [] } = storyline;
  const own = media.filter(isOffered);
  const cast = characterSnapshots.map(member => {
    const offered = castMemberMedia(member, storyline).filter(isOffered);
    return {
      _id: member._id,
      name: member.name || characters.find(({ _id }) => _id === member._id)?.name || '?',
      figures: offered.filter(isFigure).length,
      backgrounds: offered.filter(isOf('background')).length,
      illustrations: offered.filter(isOf('illustration')).length,
    };
  });
  const [albumId] = storyline._musicPlaylistIds ?? [];
  // Only the first playlist ID is looked up; an album that is not found gives 0 tracks.
  const tracks = musicPlaylists?.find(({ _id }) => _id === albumId)?.trackCount ?? 0;
  const notes = albumId ? musicTrackNotes.length : 0;
  const backgrounds = own.filter(isOf('background')).length;
  const illustrations = own.filter(isOf('illustration')).length;
  const sum = (of: 'figures' | 'backgrounds' | 'illustrations') => cast.reduce((all, member) => all + member[of], 0);
  // Figures come from the cast alone, while backgrounds and illustrations include the story's own.
  // One story background and one of a cast member make 2, which is enough for isActive.
  const all = {
    figures: sum('figures'),
    backgrounds: backgrounds + sum('backgrounds'),
    illustrations: illustrations + sum('illustrations'),
  };
  return {
    cast,
    backgrounds,
    illustrations,
    tracks,
    notes,
    all,
    isActive: all.figures >= 2 || all.backgrounds >= 2 || all.illustrations >= 1 || notes >= 1,
  };
}

/**
 * Exclusion by selectByAI is not applied here, so an excluded illustration still gives true.
 */
export const hasIllustrations = (storyline: Partial<Storyline>) =>
  [
    ...(storyline.media ?? []),
    ...(storyline.characterSnapshots ?? []).flatMap(member => castMemberMedia(member, storyline)),
  ].some(isOf('illustration'));
