/*
 * Opens the shared picture studio in its mode for editing pictures.
 */
import { PictureStudio } from './PictureStudio';

export const EditImageScreen = () => <PictureStudio kind="edit" />;
