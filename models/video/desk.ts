/** The CPU-heavy parsing of video prompts, as one module for the worker thread. */
export { anglesIn, isShownBy, planFor, stepsFor, undoneIn } from './plan';
export { titleIn } from './titles';
