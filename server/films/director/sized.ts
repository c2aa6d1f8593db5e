/** "A spider the size of a car", "a cat as big as a house": that says how large they are, and no car is there. */

const HUGE =
  /^(?:car|house|bus|truck|lorry|van|building|elephant|mountain|skyscraper|castle|whale|ship|horse|cow|tree|train|plane|dinosaur|bear|hill|church|barn|tower|city|planet|island|lion|boat|tank)$/i;
const TINY =
  /^(?:thumb|thimble|ant|mouse|finger|fingernail|coin|pea|bean|fly|bee|matchbox|teaspoon|cup|teacup|apple|button|match|nut|walnut|pencil|beetle|bug|penny)$/i;
const AS =
  '(?:the size of|as (?:big|large|tall|huge|small|tiny|little) as|(?:bigger|larger|taller|smaller) than) (?:an? |the |my |our |his |her |your )?(?:whole )?';
const SIZE = new RegExp(
  `(?<!\\p{L})(an?|the|one|my|our|his|her|two|three|some) ((?:[\\p{L}-]{2,14} ){0,2}?[\\p{L}-]{2,14}),? (?:(?:that|which|who) (?:is|are) )?(?:(?:about|almost|nearly) )?${AS}(\\p{L}{2,14})(?!\\p{L})`,
  'giu',
);

export const sized = (wish: string): string =>
  wish.replace(SIZE, (whole: string, article: string, who: string, what: string) => {
    const size = HUGE.test(what) ? 'giant' : TINY.test(what) ? 'tiny' : undefined;
    return size ? `${/^an?$/i.test(article) ? 'a' : article} ${size} ${who}` : whole;
  });

/** "Dragon egg hatching!": whoever types as little as that means that it does. */
const DOING =
  /^(?!(?:an?|the|my|two|three) )((?:[\p{L}-]{2,14} ){1,3})((?:hatch|melt|burn|explod|sink|danc|sleep|fly|runn|swimm|sneez|yawn|cry|laugh|sing|jump|fall|collaps|erupt|bloom|land|grow|snor|skat|surf|howl|roar)ing)\s*[!.]*$/iu;
/** "A robot learns to dance": then it dances. */
const LEARNS = /(?<=\p{L} )(?:learns?|is learning|are learning|learning) (?:how )?to (?=\p{L})/giu;
export const happening = (wish: string): string =>
  wish
    .replace(LEARNS, 'starts to ')
    .replace(
      DOING,
      (_, who: string, does: string) => `${who}${/^(?:two|three) |s $/i.test(who) ? 'are' : 'is'} ${does}`,
    );
