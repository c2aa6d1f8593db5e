const set = (words: string) => new Set(words.split('|'));

/** What films are made of, and not what is seen in them: "a wide shot of a ship" shows a ship. */
export const VIDEOED = set(
  'film|movie|video|clip|loop|animation|shot|shots|close-up|closeup|close up|view|angle|footage|take|look|cover',
);

/** What a camera does, where nobody is named who would. */
export const VIDEOING = set('push|pull|pan|tilt|zoom|dolly|track|cut|fade|rack|drift');

/** Nobody else does that: "a boy blows out the candles, then zoom out". */
export const ONLY_VIDEOING = set('zoom|pan|dolly|tilt|rack');

/** "Leave room for the title", "start on his face": whoever films is told so. */
export const DIRECTING = set('leave|keep|start|end|focus|use');

/** "Show a hedgehog", "I want to see a castle" */
export const ASKING = set(
  'see|show|want|like|watch|imagine|picture|film|make|create|draw|animate|generate|add|need|please|have|let|give',
);
