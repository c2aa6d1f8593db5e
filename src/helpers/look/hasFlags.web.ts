let known: boolean | undefined;

/** Windows and some Linux systems show two letters instead. */
export function hasFlagEmoji() {
  known ??= isPairOneSign();
  return known;
}

function isPairOneSign() {
  const pen = document.createElement('canvas').getContext('2d');
  return !pen || pen.measureText('🇺🇸').width < 1.5 * pen.measureText('🇺').width;
}
