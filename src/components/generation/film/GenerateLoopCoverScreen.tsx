/*
 * Opens the film studio for loops, whether for covers or not.
 */
import { FilmStudio } from './FilmStudio';

export const GenerateLoopCoverScreen = () => <FilmStudio kind="loop" />;
