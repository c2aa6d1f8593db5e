/**
 * Calls `raised` when the music volume goes up, comparing each event with the volume before it;
 * without the native module, it does nothing.
 */
export function onVolumeRaised(raised: () => void) {
  const control = volumeControl();
  if (!control) return () => {};
  let last: number | undefined;
  control
    .getVolume()
    .then(({ volume }) => {
      // An event may arrive before this first reading, and its newer value must not be
      // overwritten.
      last ??= volume;
    })
    .catch(() => {});
  const changes = control.addVolumeListener(({ volume, type = 'music' }) => {
    if (type !== 'music' || typeof volume !== 'number') return;
    const before = last;
    last = volume;
    if (before !== undefined && volume > before) raised();
  });
  return () => changes.remove();
}

/** Loading the native module fails in builds without it, such as Expo Go. */
function volumeControl() {
  try {
    return (require('react-native-volume-manager') as typeof import('react-native-volume-manager')).VolumeManager;
  } catch {
    return null;
  }
}
