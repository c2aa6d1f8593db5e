import { group } from '../../../art/lib/svg';

/** What takes are drawn with, together with what composed pictures have. */

export { place } from '../../../art/lib/svg';
export * from '../kit';
export { flame, under } from '../people/actor';

/** Only what lies inside that outline. */
export const cut = (outline: string, drawing: string) => drawing && group({ clip: outline }, drawing);
