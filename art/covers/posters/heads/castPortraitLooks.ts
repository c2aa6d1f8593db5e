/*
 * Holds portrait looks for certain faces, keyed by face name. Both levels are partial, so a face
 * may have no entry, and an entry gives just the fields it sets.
 */
import type { FaceName } from '../../../heads/faces';
import type { FaceLook } from '../../../heads/visage/look';

export const castPortraitLooks: Partial<Record<FaceName, Partial<FaceLook>>> = {
  'borrowed-winters/caelan': { hair: 'long', shape: 'fair' },
  'interpreter/adaeze': { shape: 'oval', build: { long: 1.14 } },
  'amayadori/asagiri': { shape: 'diamond' },
  'school-of-losing/tavit': { shape: 'heart' },
  'quiet-between/juno': { shape: 'small' },
  'saffron-clerk/nasrin': { shape: 'diamond' },
  'thorn-ambassador/ashkir': { shape: 'gaunt' },
  'wrong-window/theo': { build: { long: 1.2, skull: 1.02 } },
};
