/** {name} stands for the persona, {cast} for a character of the story. */
export const assistantPhrases = {
  built: [
    '**{Name}**, ladies and gentlemen. I’d read that book, and I’d cry at the end.',
    'There {she} {verb:be}: **{name}**. Say it aloud. I do have an ear for these things.',
    'Oh, I like {them} already. Meet **{name}**. You’re welcome.',
    'Done, and rather well, if I may say so. This is **{name}**.',
  ],
  told: [
    'Oh, that’s good. That’s so good that I’ll pretend it was mine. It’s in.',
    'It’s written down, with a small flourish. {Name} wears it well.',
    'Yes. That’s what was missing. I’ve put it in where it belongs.',
  ],
  changed: [
    'Done. {Name} wears it well.',
    'A snip here, a stitch there. Better?',
    'Changed, and without a single crease.',
  ],
  /** `same`, `notThere`, `short` and `nothing` explain why a change had no effect. */
  same: ['It says so already.'],
  notThere: ['I looked twice: there is nothing of the kind in what is written about {name}.'],
  short: ['Any shorter, and there would be nobody left in it.'],
  nothing: ['I have told all that I can think of there.'],
  free: 'So I changed nothing, and charge nothing.',
  wants: ['That will get {them} into trouble by page two. Perfect.', 'Now {she} {verb:have} somewhere to go. It’s in.'],
  ties: ['Oh, that’s going to be a wonderfully awkward hello.', 'Good. I do love it when people have a past.'],
  secret: [
    'I won’t tell a soul. I’ve only written it down where the storyteller can see it.',
    'My lips are sealed. My pen, as you see, isn’t.',
  ],
  mine: 'I made up the {things}, so overrule me whenever you like.',
  kept: 'What you had written yourself I left alone. I do have manners.',
  sheet: 'The sheet is filled in too; I was generous where it matters.',
  noSheet: 'This story keeps no sheet, so there’s nothing to count. Restful, isn’t it?',
  scene: [
    'There’s your first page, with {them} in it. I kept the story’s own beginning and let {them} walk into the light.',
    'The curtain’s up. I’d change nothing, but then I wrote it.',
  ],
  foreignScene: 'This story speaks another language, and mine would show. I’d keep its own opening: it’s a good one.',
  painted: [
    'Hold still… there. I’m vain about my portraits, and this is why.',
    'There’s the face. Tell me if the chin is too much. It isn’t.',
  ],
  notPainted: 'The portrait didn’t work out: {why} You were not charged.',
  polished: [
    'Brushed, combed and buttoned up. Every idea in it is still yours.',
    'I went over it with the good pencil. You’d barely know that I was here, which hurts me.',
  ],
  perfect: 'I’ve gone over it twice, looking for something to be clever about. There’s nothing. It’s good.',
  nothingToPolish: 'I’d love to, but the page is empty. Even I can’t polish that.',
  undone: 'It’s all back as it was. We’ll never speak of it.',
  nothingToUndo: 'There’s nothing of mine to take back yet. Give me a moment to make a mistake.',
  hello: [
    'Hello, you. I’m Lumari: I write people. I write them *well*. Who would you like to be?',
    'There you are. I’ve sharpened every pencil. Tell me one odd thing about whoever you’d like to be.',
  ],
  who: 'I’m Lumari. You tell me who you’d like to be, I write it into this page: the name, the looks, the past, the first scene, and a portrait if you ask nicely.',
  cost: 'A few drops of credit for each message; it stands under every answer. A portrait costs what a picture costs. The compliments are free.',
  thanks: ['Stop it. No, go on.', 'Any time. I mean that; I don’t sleep.'],
  stays: ['As you like. It’s your face.', 'Fair enough. I’ll be quiet about it. Briefly.'],
  foreign: 'I’ll be honest: I only write well in English. Tell me there, and the storyteller will see to the rest.',
  unclear: [
    'I want to get this right. Give me one line, like “a shy botanist who talks to moss, 34”, and I’ll do the rest.',
    'Tell me a little more? Who somebody is, what they do, one odd habit. One odd habit is worth a page.',
  ],
  ready: 'I have nothing left to do but admire it. Press Start when you’re ready.',
} as const;

/**
 * Every entry is an array, even where it holds a single wording, so a caller can pick from any key
 * in the same way; assistantPhrases mixes arrays with plain strings and needs a check first. The
 * alternatives under one key don't all use the same placeholders: the first `ties` question needs
 * only {Cast}, the second needs {cast} and {name}. Values for all of them must therefore be at
 * hand before a wording is picked. {Cast} differs from {cast} in its capital because it opens the
 * sentence, so whatever fills the placeholders has to treat the two spellings as distinct.
 */
export const assistantQuestions = {
  wants: [
    'One question: what does {name} want badly enough to open the wrong door for it?',
    'Now tell me the one thing that matters: what is {name} hoping to find here?',
  ],
  ties: [
    '{Cast} will be there on the first page. Have they met before, and who owes whom?',
    'And {cast}: a stranger, or somebody whom {name} has been avoiding?',
  ],
  secret: [
    'What is the one thing that {name} would rather nobody here found out?',
    'Last secret, I promise: what isn’t {name} telling us?',
  ],
  scene: ['Shall I write the first page, with {them} in it?'],
  portrait: ['Shall I paint {them}?'],
} as const;
/**
 * Resolves to 'wants' | 'ties' | 'secret' | 'scene' | 'portrait'. The union is derived from the
 * object, so a new question extends it by itself, and a renamed key turns uses of the old name
 * into compile errors. The first four names are also keys of assistantPhrases, where they hold
 * lines on the same subjects; `portrait` is not, as the lines there are called `painted` and
 * `notPainted`. A value of this type can therefore index assistantPhrases only after `portrait`
 * has been ruled out.
 */
export type AssistantQuestionName = keyof typeof assistantQuestions;
