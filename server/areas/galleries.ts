import type { Gallery } from '@/types/media';
import type { Store } from '../collections';
import { area } from '../kit/area';
import { badRequest } from '../kit/errors';
import { maybe, oneOf, upTo } from '../kit/shape';

const mediaType = maybe(oneOf('image', 'video', 'music'));

/** The folders that people keep their pictures, films and music in. Everybody has one of each kind from the start. */
export const galleries = area(({ get, post }) => {
  get('galleries', { query: { mediaType } }, ({ query, store, user }) =>
    galleriesOf(store, user._id, query.mediaType ?? 'image'),
  );

  post(
    'galleries',
    { body: { name: upTo(100), description: maybe(upTo(100)), mediaType } },
    ({ body: { name, description = '', mediaType = 'image' }, store, user }) => {
      if (!name.trim()) throw badRequest('A folder needs a name.');
      const order = galleriesOf(store, user._id, mediaType).length;
      return store.galleries.add({ _userId: user._id, name: name.trim(), description, mediaType, order });
    },
  );
});

const FIRST = { image: 'My images', video: 'My videos', music: 'My music' };

/** The folders of one kind, the topmost first. */
export function galleriesOf(store: Store, _userId: string, mediaType: NonNullable<Gallery['mediaType']>) {
  const mine = store.galleries.where({ _userId, mediaType });
  if (!mine.length)
    mine.push(store.galleries.add({ _userId, mediaType, name: FIRST[mediaType], isDefault: true, order: 0 }));
  return mine.sort((a, b) => (b.order ?? 0) - (a.order ?? 0));
}
