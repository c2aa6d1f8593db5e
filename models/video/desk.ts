/** What has to be thought about for a video, by whoever reads its request. */
export { anglesIn, isShownBy, planFor, stepsFor, undoneIn } from './plan';
export { titleIn } from './titles';
