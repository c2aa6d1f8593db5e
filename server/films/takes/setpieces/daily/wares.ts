/** What is in the window of a shop, who sells it, and how its front is painted. */
interface Shop {
  /**
   * Names may repeat to fill the window, so they don't serve as unique keys. The lists differ in
   * length, six or eight, and a reader of them should go by the length.
   */
  goods: readonly string[];
  keeper: string;
  tone: string;
}
/**
 * Order matters, because the first pattern that matches wins: "chocolate cake" gives the bakery,
 * as cake is tested before chocolate. The patterns ignore nothing about case, so "Bakery" with a
 * capital falls through to the last entry. That one matches any ordinary character and has to stay
 * at the end, or it would hide what follows it.
 */
const SHOPS: readonly (readonly [RegExp, Shop])[] = [
  [
    /\b(?:baker(?:y|s)?|patisserie|bread|cakes?)\b/,
    {
      goods: ['loaf', 'cake', 'croissant', 'pretzel', 'cupcake', 'baguette', 'pie', 'donut'],
      keeper: 'a baker in a white hat',
      tone: '#C8503C',
    },
  ],
  [
    /\b(?:toys?|toyshop)\b/,
    {
      goods: ['teddybear', 'robot', 'doll', 'kite', 'ball', 'drum', 'gift', 'rocket'],
      keeper: 'an old man in a green apron',
      tone: '#2E7AC8',
    },
  ],
  [
    /\b(?:sweets?|candy|chocolate|ice cream|gelato)\b/,
    {
      goods: ['lollipop', 'candy', 'icecream', 'cupcake', 'donut', 'cake', 'lollipop', 'candy'],
      keeper: 'a woman in a pink apron',
      tone: '#D8568E',
    },
  ],
  [
    /\b(?:butcher|sausages?|meat)\b/,
    {
      goods: ['steak', 'hotdog', 'flat-meat-on-bone', 'steak', 'hotdog', 'flat-meat-on-bone'],
      keeper: 'a butcher in a white apron',
      tone: '#A83A3A',
    },
  ],
  [
    /\b(?:books?|bookshop|bookstore)\b/,
    { goods: ['tome', 'book', 'tome', 'globe', 'book', 'tome'], keeper: 'an old man with glasses', tone: '#2E6E5A' },
  ],
  [
    /\b(?:flowers?|florist)\b/,
    {
      goods: ['rose', 'tulip', 'sunflower', 'bouquet', 'tulip', 'rose'],
      keeper: 'a woman in a green apron',
      tone: '#4E8E4A',
    },
  ],
  [
    /\b(?:jewel\w*|rings?)\b/,
    { goods: ['ring', 'necklace', 'gem', 'crown', 'ring', 'pearl'], keeper: 'a man in a suit', tone: '#3A3A6E' },
  ],
  [
    /\b(?:pets?|animals?)\b/,
    {
      goods: ['rabbit', 'parrot', 'tomcat', 'goldfish', 'hamster', 'turtle'],
      keeper: 'a woman in a blue apron',
      tone: '#2E8E9E',
    },
  ],
  [
    /\b(?:cloth\w*|dress\w*|fashion|boutique|hats?|shoes?|bridal)\b/,
    {
      goods: ['gown', 'tophat', 'handbag', 'shoe', 'gown', 'umbrella'],
      keeper: 'a woman in a black dress',
      tone: '#7A4A9E',
    },
  ],
  [
    /./,
    {
      goods: ['pizza', 'burger', 'cake', 'wine', 'loaf', 'cheese', 'pie', 'teapot'],
      keeper: 'a cook in a white hat',
      tone: '#2E6E5A',
    },
  ],
];
/**
 * Expects lower-case text with at least one character. The catch-all entry then makes the non-null
 * assertion hold; an empty string matches no entry, and reading the pair would throw.
 */
export const shopIn = (told: string) => SHOPS.find(([word]) => word.test(told))![1];
