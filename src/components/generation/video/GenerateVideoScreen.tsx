/*
 * Shows the shared video studio with its kind fixed to `custom`.
 */
import { VideoStudio } from './VideoStudio';

export const GenerateVideoScreen = () => <VideoStudio kind="custom" />;
