/**
 * Holds the openings of three stories in two tellings, a longer one as comic pages and a shorter
 * one as film beats, and builds the paths of the pictures and clips that go with them. No path is
 * stored in the data: it follows from the slug and the position in the array, so moving a page or
 * beat pairs its text with another file. Every story here has two pages and two beats, which lets
 * one index serve both.
 */
interface DrawnOpening {
  slug: string;
  /**
   * Blank lines separate the panels. The brackets hold a speaker, a mood and a sound in capitals,
   * in that order, and parts can be absent: `[you]` has only a speaker, `[DONG!]` only a sound.
   */
  pages: string[];
  /**
   * Uses the notation of `pages`, with two panels in each beat.
   */
  beats: string[];
}

export const mangaAndVideoOpenings: DrawnOpening[] = [
  {
    slug: 'hollin-moor',
    pages: [
      `[DONG!] The bell has rung twelve, and then, with a small cough, once more.

[Bram Tully, smile] “You’re late. It’s all right, everyone’s late the first night.”

[Bram Tully, worry] “Don’t tell anyone your mother’s maiden name. They’ll try to buy it.”

[you, CREEEAK!] This morning the corridor had not been so long, or quite so pleased.`,
      `[Ottoline Marsh, calm] At the far end a woman in grey is calling the register.

[Ottoline Marsh, surprise, FLIP!] She gets to your name, stops, and turns back a page.

[Ottoline Marsh, thinking] “How curious.”

[Ottoline Marsh, smirk] “You’ve already paid.”`,
    ],
    beats: [
      `[DONG!] The bell has rung twelve, and then once more.

[Bram Tully, smile] “You’re late. It’s all right, everyone’s late the first night.”`,
      `[Ottoline Marsh, calm] A woman in grey is calling the register.

[Ottoline Marsh, smirk] “How curious. You’ve already paid.”`,
    ],
  },
  {
    slug: 'villain-probation',
    pages: [
      `[Lord Malgrath, anger, KRAKOOM!] “I have commanded LEGIONS!”

[Dottie Pell, smile] “That’s nice, my love. Now do me forty baps.”

[Lord Malgrath, worry] It is ten past five in the morning. His horns have gone through two hairnets.

[you] He turns, slowly, and looks at you and your clipboard.`,
      `[Lord Malgrath, anger] “You. Officer. Tell the woman. It is DAY ONE!”

[BLOOP!] On the table, something rises.

[Dottie Pell, wink] “It’s only dough, pet.”

[Lord Malgrath, surprise] “It has called me Master.”`,
    ],
    beats: [
      `[Lord Malgrath, anger] “I have commanded legions!”

[Dottie Pell, smile] “That’s nice, my love. Now do me forty baps.”`,
      `[Lord Malgrath, anger] “Officer. Tell the woman. It is day one.”

[Lord Malgrath, surprise] “And the dough has called me Master.”`,
    ],
  },
  {
    slug: 'wrong-window',
    pages: [
      `[DRIP!] It is raining into the courtyard in the soft, unserious way it does here.

[Theo Lindqvist, thinking] Tonight’s letter is long. He has had to use three sheets.

[Theo Lindqvist, sorrow] “I walked past the bakery, and it still smells of the day we burned the cake.”

[Theo Lindqvist, worry] “I’m not asking for anything. I just thought the cake would want you to know.”`,
      `[Theo Lindqvist, calm, SQUEAK!] He smooths down the tape with his thumb.

[you] You can see the pencil on his nose from here.

[Theo Lindqvist, surprise] Then he does what he has never done before. He looks up.`,
    ],
    beats: [
      `[DRIP!] It is raining into the courtyard, and the light across the way has just come on.

[Theo Lindqvist, sorrow] “I walked past the bakery. It still smells of the day we burned the cake.”`,
      `[Theo Lindqvist, calm] He smooths down the tape with his thumb.

[Theo Lindqvist, surprise] Then he looks up, straight across, through the rain, at you.`,
    ],
  },
];

/**
 * `index` counts from zero and the file names from one: `hollin-moor` with 0 gives
 * `comics/hollin-moor-1.webp` and `films/hollin-moor-beat-1.mp4`. The index is not checked against
 * the arrays.
 */
export const getOpeningMediaFilePaths = (slug: string, index: number) => ({
  page: `comics/${slug}-${index + 1}.webp`,
  clip: `films/${slug}-beat-${index + 1}.mp4`,
  poster: `films/${slug}-beat-${index + 1}.webp`,
});
