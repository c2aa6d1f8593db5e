/*
 * Opens the shared picture studio in its mode for generating pictures.
 */
import { PictureStudio } from './PictureStudio';

export const GenerateImageScreen = () => <PictureStudio kind="generate" />;
