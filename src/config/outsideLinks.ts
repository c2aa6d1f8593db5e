import { Linking } from 'react-native';
import { IS_VESK, linkOnSite } from './platform';

/**
 * Loading this module puts the edition's rule in front of every link that leaves the application, wherever it is opened:
 * a link into the sister edition leads to this edition's own page, or nowhere.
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
