/** What takes are drawn with, together with what composed pictures have. */

export { place } from '../../../assets/src/lib/svg';
export * from '../kit';
export { flame, under } from '../people/actor';
