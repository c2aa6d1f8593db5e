/*
 * Loads a fixed list of bundled pictures through expo-asset. The returned promise rejects if one
 * of them cannot be loaded, so the caller has to handle that.
 */
import { Asset } from 'expo-asset';

const PICTURES: number[] = [
  require('@assets/HomeGradient.png'),
  require('@assets/HomeWhite.png'),
  require('@assets/ExploreGradient.png'),
  require('@assets/ExploreWhite.png'),
  require('@assets/CreationGradient.png'),
  require('@assets/CreationWhite.png'),
  require('@assets/ChatGradient.png'),
  require('@assets/ChatWhite.png'),
  require('@assets/ProfileGradient.png'),
  require('@assets/ProfileWhite.png'),
  require('@assets/vesk/CaldewynLogoIcon.png'),
];

export const preloadStartupPictures = () => Asset.loadAsync(PICTURES);
