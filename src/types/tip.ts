/** A gift of the catalogue; its price is in paid-credit base units. */
export interface Tip {
  _id: string;
  name: string;
  price: number;
  imageUrl?: string;
}

/** What a gift is for. */
export interface TipContext {
  type: 'storyline' | 'character';
  id: string;
  data: { title?: string };
}
