/** Functions that read video prompts. They run in a worker thread, because they need much time. */
export { anglesIn, isShownBy, planFor, stepsFor, undoneIn } from './plan';
export { titleIn } from './titles';
