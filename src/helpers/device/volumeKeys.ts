/** Calls back when the user turns the sound of the device up; answers how to stop. */
export function watchVolumeRaised(raised: () => void) {
  const control = volumeControl();
  if (!control) return () => {};
  let last: number | undefined;
  control
    .getVolume()
    .then(({ volume }) => {
      last ??= volume;
    })
    .catch(() => {});
  const changes = control.addVolumeListener(({ volume, type = 'music' }) => {
    // Ringing and alarms have volumes of their own.
    if (type !== 'music' || typeof volume !== 'number') return;
    const before = last;
    last = volume;
    if (before !== undefined && volume > before) raised();
  });
  return () => changes.remove();
}

/** Loading it fails in an application that was built without it, such as the toolkit's own for trying things out. */
function volumeControl() {
  try {
    return (require('react-native-volume-manager') as typeof import('react-native-volume-manager')).VolumeManager;
  } catch {
    return null;
  }
}
