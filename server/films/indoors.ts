/** "A cabin in the woods, rain outside, a cat on the rug": whoever speaks of an outside, or of what stands in rooms, is inside. */

const HUT =
  /^(\W{0,3})(?:(?:in|inside) )?(?:an? |the |my |our )?(?:[\p{L}-]{2,12} ){0,2}?(?:cabin|cottage|hut|lodge|chalet)(?: (?:in|on) (?:the|a) (?:woods|forest|mountains|snow|countryside|hill))?(?: (?:at|by) night)?[,.:] /iu;
const ROOMY =
  /\b(?:outside|rug|sofa|couch|fireplace|armchair|blankets?|kettle|fire (?:is )?(?:going|on|lit|crackl\w{1,4}|burning))\b/i;
/** Every hut has one. */
const FIRE =
  /,? ?\b(?:an? |the )?(?:warm )?fire (?:is )?(?:going|on|lit|crackl\w{1,4}|burning)(?: in the fireplace)?(?=$|[,.;]| and\b)/gi;
const ASLEEP = /(?<=^|[,.;] |\band )(?:(?:an?|the|my) )?([\p{L}-]{3,12}) (?:is )?asleep\b/giu;

export const indoors = (told: string) =>
  HUT.test(told) && ROOMY.test(told)
    ? told.replace(HUT, '$1in the hutroom, ').replace(FIRE, '').replace(ASLEEP, 'a $1 sleeps')
    : told;
