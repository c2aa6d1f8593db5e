const set = (words: string) => new Set(words.split('|'));

/** Film terms that are not part of the scene: "a wide shot of a ship" shows a ship. */
export const FILM_TERMS = set(
  'film|movie|video|clip|loop|animation|shot|shots|close-up|closeup|close up|view|angle|footage|take|look|cover',
);

/** Camera movements, if the sentence has no other subject. */
export const CAMERA_MOVEMENT_VERBS = set('push|pull|pan|tilt|zoom|dolly|track|cut|fade|rack|drift');

/** Verbs that only a camera does: "a boy blows out the candles, then zoom out". */
export const CAMERA_ONLY_VERBS = set('zoom|pan|dolly|tilt|rack');

/** Instructions for the camera operator: "Leave room for the title", "start on his face". */
export const CAMERA_INSTRUCTION_VERBS = set('leave|keep|start|end|focus|use');

/** Example: "Show a hedgehog", "I want to see a castle". */
export const REQUEST_VERBS = set(
  'see|show|want|like|watch|imagine|picture|film|make|create|draw|animate|generate|add|need|please|have|let|give',
);
