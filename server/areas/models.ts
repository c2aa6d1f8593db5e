import { area } from '../kit/area';

/** The language models on offer, in the order of the catalogue. */
export const models = area(({ get }) => {
  get('llms', { access: 'anyone' }, ({ store }) =>
    store.llms.filter(({ deleted }) => !deleted).sort((a, b) => (a.order ?? 0) - (b.order ?? 0)),
  );
});
