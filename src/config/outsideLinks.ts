import { Linking } from 'react-native';
import { IS_VESK, linkOnSite } from './platform';

/**
 * Importing this module changes all external links: links to the other edition open this edition's corresponding page,
 * or nothing.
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
