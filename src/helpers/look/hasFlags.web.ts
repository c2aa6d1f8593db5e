let known: boolean | undefined;

/** Whether the device draws flags. Windows and many a Linux set the two signs of a flag side by side. */
export function hasFlags() {
  known ??= isPairOneSign();
  return known;
}

function isPairOneSign() {
  const pen = document.createElement('canvas').getContext('2d');
  return !pen || pen.measureText('🇺🇸').width < 1.5 * pen.measureText('🇺').width;
}
