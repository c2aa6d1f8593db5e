/** Words that films of people share, for their `shows`. */

export const ANYBODY =
  'two people couple person somebody someone other man woman boy girl guy lady gentleman teen teenager student schoolgirl schoolboy kid child friend girlfriend boyfriend lover husband wife stranger king queen prince princess';
/** What anybody is seen in, and how. */
export const WORN =
  'hair crown dress gown coat jumper sweater shirt suit jacket uniform raincoat hoodie cardigan hat eye face cheek arm hand head shoulder smile love romance pale handsome beautiful cute wear feel style anime trailer cover loop';
/** Who people are to each other, and what an actor of ours wears besides. */
export const KIN =
  'daughter son sister brother mother mum mom father dad grandma grandpa grandmother grandfather granny uncle aunt cousin teenager scarf cloak cape braid pigtail ponytail plait bun beard boot tunic robe armour armor thunderstorm fantasy dnd';
