import type { FastifyRequest } from 'fastify';
import type { FeedItem } from '@/types/feed';
import { escapeMarkup } from '../../kit/escapeMarkup';
import { table } from '../../kit/table';
import type { Store } from '../collections';
import { findPromotedStorylines } from '../feeds/promoted';
import { search } from '../feeds/search';
import { replaceMediaRefsByUrls } from '../media/mediaUrls';
import { PLAYLIST_SORT_VALUES, sortPublicMusic } from '../music/library';
import { findMusicHomePlaylists } from '../music/publicPlaylists';
import { createPlaceholderRemovalScript } from './removeWhenLoaded';

type Pictures = (string | null | undefined)[];
type Visitor = Parameters<typeof search>[0];

interface Gallery {
  /** Finds the first images of a screen, with the same URLs that the application will request. */
  find: (visitor: Visitor, randomSeed: string) => Pictures | Promise<Pictures>;
  /** CSS positions of these images on a phone. */
  places: string[];
}

const card = 'top:254px;width:calc(50vw - 24px);height:calc(68vw - 35px);border-radius:16px 16px 0 0';
const album = 'top:538px;width:150px;height:150px;border-radius:14px';

const galleries: Readonly<Record<string, Gallery>> = table({
  '/': {
    find: async (visitor: Visitor, randomSeed: string) => {
      const [first] = await findPromotedStorylines(visitor, { nsfw: false, randomSeed });
      const { introVideoThumbnail, cover } = visitor.store.storylines.need(first?._id);
      return [introVideoThumbnail || cover?.url];
    },
    places: ['left:15px;top:333px;width:calc(100vw - 30px);height:calc(56.25vw - 16px);border-radius:16px 16px 0 0'],
  },
  '/explore': {
    find: async (visitor: Visitor, randomSeed: string) => {
      const order = { sortType: 'discovery', sortOrder: 'desc', period: 'today' } as const;
      const found = await search(visitor, {
        type: 'storyline',
        nsfw: false,
        pageSize: 6,
        page: 1,
        randomSeed,
        ...order,
      });
      return (found.data as FeedItem[]).map(({ cover }) => cover?.thumbnailUrl || cover?.url);
    },
    places: [`left:18px;${card}`, `right:18px;${card}`],
  },
  '/music': {
    find: async (visitor: Visitor) => {
      const albums = (await findMusicHomePlaylists(visitor)).filter(({ type }) => type === 'album');
      return sortPublicMusic(albums, PLAYLIST_SORT_VALUES, 'new').map(({ imageUrl }) => imageUrl);
    },
    places: [`left:16px;${album}`, `left:180px;${album}`],
  },
});

const getSeedOfCurrentMinute = () => Math.floor(Date.now() / 60_000).toString(36);

/**
 * HTML with the first images of a main screen at their later positions. Over a slow connection, the application takes
 * seconds to load, and only then requests images. These are removed when the application shows its own.
 */
export async function createLoadingPicturesHtml(store: Store, request: FastifyRequest) {
  const gallery = galleries[request.url];
  if (!gallery) return '';
  const seed = getSeedOfCurrentMinute();
  const urls = await gallery.find({ store, user: null, language: 'en' } as Visitor, seed);
  const pictures = gallery.places.map(
    (place, i) => urls[i] && `<img src="${escapeMarkup(urls[i])}" alt="" style="${place}">`,
  );
  const sight = `<div id="pictures" data-seed="${seed}">${pictures.filter(Boolean).join('')}</div>`;
  return (
    replaceMediaRefsByUrls(request, sight) +
    createPlaceholderRemovalScript('[role=dialog],[role=alert],img[src*="/media/"]', 'pictures')
  );
}
