/*
 * Tells one story as pure data: chapters in reading order, each with a place and a run of short
 * scenes. A scene holds either narration in `tells` or speech in `says`, and may name in `shows`
 * who is seen and in what mood. Nothing is computed here, so the order of the arrays is the order
 * of the story, and later scenes lean on earlier ones: the names on the shoes, for example, follow
 * from the signing in the chapter before.
 */
import type { NovelChapter } from './script';

/**
 * `shows` is a figure and a mood with one space between them. The hyphen keeps 'caelan-free' a
 * single figure, which takes the place of 'caelan' in the last chapter, once the crown is broken.
 * Each spoken line has a `shows`, as nothing else says who speaks. What the reader's own character
 * says therefore stands in `tells`, with 'you say' in the text. Speech brings its own curly
 * quotes, and asterisks mark stress, so both belong to the text. Two chapters in a row may share a
 * place, as the first two do with 'hall'.
 */
export const borrowedWintersNovel: NovelChapter[] = [
  {
    place: 'hall',
    scenes: [
      { tells: 'The dress is pinned together at the back. You can feel every pin.' },
      { shows: 'sorrel worry', says: '“Breathe from the top. Curtsey to the left. If anything tears, *faint*.”' },
      {
        tells:
          'The doors are ice, and open like a held breath let go. A hundred courtiers turn to look, all of them a little blue about the lips.',
      },
      {
        shows: 'caelan calm',
        tells:
          'At the far end of the hall he stands up. Nobody told you that he would be *young*. Nobody told you that he would look so very tired of it.',
      },
      { shows: 'caelan smile', says: '“Linnet Reeve. You’re here for the crown. Shall we dance first?”' },
      { shows: 'caelan smirk', says: '“It gets so dull, being robbed in silence.”' },
    ],
  },
  {
    place: 'hall',
    scenes: [
      {
        shows: 'caelan calm',
        tells:
          'He dances like snow: you do not notice it begin. His hand rests a finger’s breadth above your back, and never touches down.',
      },
      { shows: 'caelan smirk', says: '“There are nine guards. The one by the clock is asleep.”' },
      { shows: 'caelan wink', says: '“Your friend has just stolen the clock.”' },
      {
        shows: 'caelan surprise',
        tells:
          'Your own hand, meanwhile, has found its way to the nape of his neck, where the crown begins. There is no join.',
      },
      {
        shows: 'caelan sorrow',
        says: '“It doesn’t come off. I don’t say that to discourage you. I’ve had it on since I was a fool.”',
      },
      {
        shows: 'ysolt smile',
        says: '“You’ll be wanting to sign. It’s only a year of your life. You needn’t even give a *nice* one.”',
      },
      {
        tells:
          'The paper is so cold that it smokes. There are four hundred and eleven names on it. The last has been crossed out, and is still wet.',
      },
      {
        shows: 'sorrel surprise',
        says: '“Clock, spoons, small harp. Where’s the crown? Linnet. *Why are you smiling?*”',
      },
    ],
  },
  {
    place: 'shoes',
    scenes: [
      {
        tells:
          'You find him at four in the morning, in the room with the shoes. He is sitting on the floor in his shirt. He is saying the names.',
      },
      {
        shows: 'caelan sorrow',
        says: '“Anneke Vos. The year she broke her arm. Maud Ferrier. The year it rained. Tilda—”',
      },
      {
        shows: 'caelan calm',
        tells:
          'He has heard you. He does not stop. You sit down across from him, and when he draws breath you say the next one, from the little label on the shoe.',
      },
      {
        shows: 'caelan thinking',
        says: '“Somebody ought to be able to ask for it back. So somebody has to know whose it was.”',
      },
      { tells: 'You take his hand. It is like putting your own into a river in February. You hold on.' },
      {
        shows: 'caelan surprise',
        tells: 'When you let go there is a mark on his palm, four fingers and a thumb. It is *pink*.',
      },
    ],
  },
  {
    place: 'thaw',
    scenes: [
      { tells: 'The thaw bell rings, eleven weeks early. Everybody looks at the king. The king is looking at you.' },
      {
        tells:
          'There is a primrose in the hall. It has come up between two flagstones, and is standing there in its yellow hat like someone at the wrong party.',
      },
      { shows: 'ysolt anger', says: '“*Treason*.”' },
      {
        shows: 'caelan calm',
        says: '“It will come off now. You’ve made it loose. You may take it, and go, and be rich. I’d like it to be you.”',
      },
      {
        shows: 'caelan thinking',
        says: '“Or you may tell me what *you* would do with four hundred winters. I never thought to ask a thief.”',
      },
      { shows: 'sorrel sorrow', says: '“Don’t look at *me*. I only ever said it was *heavy*.”' },
      { tells: '“We’ve got four hundred valleys,” you say. “And they’ve all got *coats*.”' },
    ],
  },
  {
    place: 'mountain',
    scenes: [
      { tells: 'You bring it down on the flagstones, and it goes off like a bell.' },
      {
        tells:
          'It snows that night from the sea to the hills: a little, everywhere, the good kind. Children are got out of bed for it.',
      },
      {
        shows: 'caelan-free surprise',
        tells:
          'On the steps of a palace that is rapidly becoming a lake, a man of twenty-six sneezes, looks at his own hand, and begins to laugh.',
      },
      { shows: 'caelan-free laugh', says: '“Is this a *cold*? Do people just— *have* these?”' },
      {
        shows: 'caelan-free smile',
        tells: 'He is thirty in the spring. He complains of his knees. He has never been so happy about anything.',
      },
    ],
  },
];
