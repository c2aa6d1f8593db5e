/*
 * Binds the shared grid to the saved or the liked list.
 */
import { SavedLikedGrid } from './SavedLikedGrid';

export const SavedPage = () => <SavedLikedGrid tabType="save" />;
export const LikesPage = () => <SavedLikedGrid tabType="like" />;
