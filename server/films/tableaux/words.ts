/** Words that films of people share, for their `shows`, and what is told of the weather. */

export const ANYBODY =
  'two people couple person somebody someone other man woman boy girl guy lady gentleman teen teenager student schoolgirl schoolboy kid child friend girlfriend boyfriend lover husband wife stranger king queen prince princess';
/** What anybody is seen in, and how. */
export const WORN =
  'hair crown dress gown coat jumper sweater shirt suit jacket uniform raincoat hoodie cardigan hat eye face cheek arm hand head shoulder smile love romance pale handsome beautiful cute wear feel style anime trailer cover loop';
/** Who people are to each other, and what an actor of ours wears besides. */
export const KIN =
  'daughter son sister brother mother mum mom father dad grandma grandpa grandmother grandfather granny uncle aunt cousin teenager scarf cloak cape braid pigtail ponytail plait bun beard boot tunic robe armour armor thunderstorm fantasy dnd';

/** Whoever is just a man or a woman in a picture, whatever they are to somebody. */
export const ADULTS =
  'person people somebody someone man woman guy lady gentleman girl boy dude bloke chap fella lad lass friend girlfriend boyfriend lover husband wife fiance fiancee partner crush ex enemy rival roommate colleague coworker neighbour neighbor stranger traveler traveller visitor passenger customer guest brother sister sibling twin mother father mum mom dad daddy mummy mommy parent son daughter uncle aunt cousin teenager teen student schoolgirl schoolboy classmate hero heroine protagonist self adult human other oc character pal buddy mate youngster';
export const CHILDREN =
  'kid child children boy girl toddler son daughter brother sister schoolgirl schoolboy youngster';

export const WET = /\b(?:rain(?!bow)\w*|storm\w*|pour\w*|drizzl\w*|wet|soak(?:ed|ing)|drenched|monsoon|puddles?)\b/;
