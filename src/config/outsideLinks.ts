import { Linking } from 'react-native';
import { IS_VESK, linkOnSite } from './platform';

/**
 * Importing this module changes how external links open: links to the sister edition of this website open the same page
 * here, or nothing if it doesn't exist.
 */
const marked = Linking as typeof Linking & { followsEdition?: boolean };

if (IS_VESK && !marked.followsEdition) {
  const open = Linking.openURL.bind(Linking);
  Linking.openURL = async (url, ...options) => {
    const allowed = linkOnSite(url);
    return allowed === null ? undefined : open(allowed, ...options);
  };
  marked.followsEdition = true;
}
