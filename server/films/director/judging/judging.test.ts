import { reviewed } from '..';

describe('What is said of a film before anybody pays for it', () => {
  it.each([
    // Somebody who only stands there, or does something else, is no film of that.
    [
      'a snake sweeping his front step',
      /^I can't film “a snake sweeping his front step” yet\. Let something else happen/,
    ],
    ['a shadow moves behind the curtain', /^I can't film “a shadow moves behind the curtain” yet\./],
    // What can be filmed of it is offered, in its own words.
    [
      'Grandma claps her hands and does a backflip',
      /^I can't film “does a backflip” yet\. I could film “Grandma claps her hands” instead\.$/,
    ],
    ['A knight sleeps in a hammock, he does a backflip', /I could film “A knight sleeps in a hammock” instead\.$/],
    ['qwrtz plmpf', /^I can't film “qwrtz plmpf” yet\. Tell me who/],
    ['stara kobieta karmi ptaki na moście, pada śnieg', /^I can't read this language yet\./],
  ])('refuses “%s”', (wish, refusal) => expect(reviewed(wish).refusal).toMatch(refusal));

  it.each([
    ['A horse galloping along the beach', []],
    ['cozy coffee shop, rain on the window, steam coming from the cup, a book lying open', []],
    // Why somebody does it is in no picture.
    ['A cat gets fired from her office job, carries a small box out', []],
    // What comes last and is smaller is told below.
    ['he runs after her taxi in the rain and knocks on the window and she rolls it down', ['she rolls it down']],
    // Nobody pays for less because of the wind in somebody's hair.
    ['A woman on a jetty, her hair and the reeds moving in the wind', ['the reeds']],
    ['A queen drinks from a cup and puts on her crown, low angle', ['low angle']],
    // A dragon on its hoard lies in no drawer.
    ['A detective opens a drawer and finds a tiny sleeping dragon', ['finds a tiny sleeping dragon']],
  ])('films “%s”', (wish, lacks) => {
    const film = reviewed(wish);
    expect(film.refusal).toBeUndefined();
    expect(film.lacks).toEqual(lacks);
  });

  it('offers nothing that it would refuse', () => {
    const { refusal = '' } = reviewed('A clockmaker waves. He does a backflip.');
    const [, offer] = /could film “(.+)” instead/.exec(refusal) ?? [];
    if (offer) expect(reviewed(offer).refusal).toBeUndefined();
    expect(refusal).toContain('does a backflip');
  });
});
