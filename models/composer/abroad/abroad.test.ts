/*
 * Checks both ways of translating a song description into English: one that keeps words it can't
 * translate, and a strict one that leaves out uncertain parts. Each row pairs a description with
 * the exact expected result.
 */
import { translateOnlyReliableWords, translateSongDescription } from '.';

// Several rows depend on word order: "der immer meine Socken klaut" has its verb at the end, which
// must move to "who always steals my socks". Place names such as "Wien" stay untranslated.
test.each([
  [
    'Ein Geburtstagslied für meine Mutter Sabine, sie wird 60, liebt ihren Garten und ihre Enkel',
    'a birthday song for my mum Sabine, she turns 60, loves her garden and her grandchildren',
  ],
  [
    'Lied für meinen Hund Bruno, der immer meine Socken klaut und Angst vor dem Staubsauger hat',
    'song for my dog Bruno, who always steals my socks and is scared of the vacuum cleaner',
  ],
  [
    'trauriges Lied über meinen Opa, der 40 Jahre im Krankenhaus gearbeitet hat',
    'sad song about my Grandpa, who worked 40 years in the hospital',
  ],
  [
    'Liebeslied für meine Freundin Lea, wir haben uns im Zug nach Wien kennengelernt',
    'love song for my girlfriend Lea, we met on the train to Wien',
  ],
  [
    'canción de amor para mi esposa Lucía, nos conocimos bailando salsa en La Habana',
    'a love song for my wife Lucía, we met dancing salsa in La Habana',
  ],
  [
    'Une chanson pour ma mère Claire qui chante toujours dans la cuisine',
    'a chanson for my mum Claire who always sings in the kitchen',
  ],
  ['a song about my cat', 'a song about my cat'],
])('a song description is translated into English: "%s"', (said, english) => {
  expect(translateSongDescription(said)).toBe(english);
});

// An invented verb removes its own statement only: "zumbea" disappears, but "cuida sus tomates"
// after the "y" remains. The Italian row is reduced to its name. In the last row "Mia" resembles a
// foreign word, but "for" and "my" mark the text as English.
test.each([
  [
    'Ein Lied zum 70. Geburtstag von Oma Hilde, sie strickt Socken und schrubbelt die Fnorze',
    'a 70th birthday song for Grandma Hilde, she knits socks',
  ],
  [
    'canción para mi abuelo Ramón, siempre zumbea y cuida sus tomates',
    'song for my grandpa Ramón, looks after his tomatoes',
  ],
  ['una canzone per mia nonna Rosa che cucina sempre', 'a song for Rosa'],
  ['lullaby for my daughter Mia', 'lullaby for my daughter Mia'],
])('a song description is translated without its uncertain parts: "%s"', (said, english) => {
  expect(translateOnlyReliableWords(said)).toBe(english);
});
