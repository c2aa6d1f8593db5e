/**
 * Holds the default instructions for choosing pictures, music and illustrations, one text under
 * each key. Each is a template string, so its line breaks and dashes are part of the value, and
 * indenting the lines would change the text.
 */
export const defaultMediaPickerRules = {
  pictures: `Choose the pictures that show the end of the passage.
- Foreground: of the person who speaks or acts last. Take the expression that fits what they feel, not what they say.
- Background: the place where the passage ends. Keep the one before unless somebody has gone somewhere else.
- Choose nothing rather than something that contradicts the text.`,

  music: `Choose a track when the mood of the scene has changed, by the notes that the author has written for each.
- Let a track play on as long as the scene does.
- Stop the music where silence tells more.`,

  illustrations: `Show an illustration at the moment that it depicts, and at no other.
- Read its description: people, place and deed all have to be there.
- At most one for each passage.`,
};
