/**
 * Keys and labels of the self tests, in three lists of rows. The keys are the ones under which
 * results are recorded, so a key renamed here must be renamed in the checks and in the runner too.
 * The order counts as well: the number below covers the rows from secureStore to glbLoader and
 * must change when a row is added or removed among them.
 */
export const LIBRARY_TESTS = [
  ['secureStore', 'expo-secure-store'],
  ['sqlite', 'SQLite'],
  ['fileSystem', 'FileSystem'],
  ['crypto', 'Crypto'],
  ['localAuth', 'expo-local-authentication'],
  ['glScene', 'three on expo-gl'],
  ['glbLoader', 'GLB Loader'],
  ['haptics', 'Haptics'],
  ['netInfo', 'Network state'],
] as const;

/** Number of rows that are shown above the two 3D scenes. */
export const TEST_ROWS_ABOVE_3D_SCENES = 7;

/**
 * The runner goes through these in an order of its own. It leaves out nativeUiButton, which waits
 * for a tap.
 */
export const CAPABILITY_TESTS = [
  ['deviceInfo', 'Device Info'],
  ['clipboard', 'Clipboard'],
  ['asyncStorage', 'AsyncStorage'],
  ['localization', 'Localization'],
  ['sensors', 'Sensors (Accelerometer)'],
  ['sharing', 'Sharing (available)'],
  ['storeReview', 'expo-store-review'],
  ['permissions', 'Permission statuses'],
  ['tracking', 'Tracking (iOS ATT)'],
  ['linking', 'Linking'],
  ['sha256', 'SHA256'],
  ['imageManipulator', 'expo-image-manipulator'],
  ['blob', "Blob (the platform's own)"],
  ['glassEffect', 'Glass effect (availability)'],
  ['ageRange', 'Age range (eligibility)'],
  ['passkey', 'Passkey (supported)'],
  ['nativeUiButton', 'System button (tap in Native Views)'],
  ['fonts', 'Fonts'],
  ['systemUI', 'expo-system-ui'],
  ['deviceInfoLib', 'Second device information (lib)'],
  ['volume', 'react-native-volume-manager'],
  ['authSession', 'Sign-in redirect'],
  ['videoPlayer', 'Video player'],
  ['audioPlayer', 'Audio player'],
  ['videoThumb', 'Video thumbnail'],
  ['sse', 'SSE (stream transport)'],
] as const;

/**
 * A full run covers only camReq, micReq, localNotif, pushToken and viewShot. The others are not
 * started by it.
 */
export const MANUAL_TESTS = [
  ['camReq', 'Camera permission'],
  ['micReq', 'Mic permission'],
  ['imagePicker', 'Image picker'],
  ['documentPicker', 'Document picker'],
  ['shareSheet', 'Share sheet'],
  ['webBrowser', 'Web browser'],
  ['localNotif', 'Local notification'],
  ['pushToken', 'Push token'],
  ['cameraCapture', 'Camera capture'],
  ['viewShot', 'View shot'],
  ['ageRangeRequest', 'Age range (request dialog)'],
  ['passkeyCreate', 'Passkey (create)'],
  ['passkeyGet', 'Passkey (assert)'],
] as const;
