/** For what a keyboard can end, but a system's back button should not. */
export { useAndroidHardwareBack as useEscapeKey } from '../modal/useAndroidHardwareBack';
