/*
 * Opens the film studio for the 'custom' kind of film.
 */
import { FilmStudio } from './FilmStudio';

export const GenerateVideoScreen = () => <FilmStudio kind="custom" />;
