/** Functions that read video prompts. They run in a worker thread, because they need much time. */
export { addAbsentFigures } from './figures';
export {
  findRequestedCameraAngles,
  findUnshownActions,
  isPromptShownByPicture,
  planVideo,
  planVideoSegments,
} from './plan';
export { describeOfferedPicture, removeUndrawableClauses, splitIntoClauses } from './stills';
export { separateTitleFromPrompt } from './titles';
export { addUsualPlace } from './usualPlace';
