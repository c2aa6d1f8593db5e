const set = (words: string) => new Set(words.split('|'));

/** Film terms, which are not part of the scene: "a wide shot of a ship" shows only a ship. */
export const FILM_TERMS = set(
  'film|movie|video|clip|loop|animation|shot|shots|close-up|closeup|close up|view|angle|footage|take|look|cover',
);

/** Verbs that describe a movement of the camera if the sentence has no other subject. */
export const CAMERA_MOVEMENT_VERBS = set('push|pull|pan|tilt|zoom|dolly|track|cut|fade|rack|drift');

/** Verbs that always describe the camera, as in "a boy blows out the candles, then zoom out". */
export const CAMERA_ONLY_VERBS = set('zoom|pan|dolly|tilt|rack');

export const CAMERA_INSTRUCTION_VERBS = set('leave|keep|start|end|focus|use');

export const REQUEST_VERBS = set(
  'see|show|want|like|watch|imagine|picture|film|make|create|draw|animate|generate|add|need|please|have|let|give',
);
