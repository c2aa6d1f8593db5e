/** What rooms are drawn with. */

export { deepened, light as lighter, mix as mixed, shade } from '../../../../art/lib/colour';
export { beam, clipTo, group, lamp, linear, place, stop } from '../../../../art/lib/svg';
export { disc, fill, line, many, rect, sway, times } from '../../kit';
