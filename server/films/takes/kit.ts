/** What takes are drawn with, together with what composed pictures have. */
export { flame, under } from '../tableaux/actor';
export * from '../tableaux/kit';
