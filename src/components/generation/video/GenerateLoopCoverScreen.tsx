/*
 * Shows the shared video studio with its kind fixed to `loop`.
 */
import { VideoStudio } from './VideoStudio';

export const GenerateLoopCoverScreen = () => <VideoStudio kind="loop" />;
