/*
 * Checks which installation method a browser gets, and what is reported after the prompt was
 * shown.
 */
import { chooseInstallMethod, type InstallPrompt, showInstallPrompt } from './installPrompt';

const prompt: InstallPrompt = { prompt: async () => {}, userChoice: Promise.resolve({ outcome: 'accepted' }) };
/**
 * Has touch points on purpose: touch alone must not make a browser count as iOS.
 */
const linux = { userAgent: 'Mozilla/5.0 (X11; Linux x86_64)', platform: 'Linux', maxTouchPoints: 5 };
/**
 * The iPad case differs from this one only in its touch points.
 */
const mac = { userAgent: 'Mozilla/5.0 (Macintosh)', platform: 'MacIntel', maxTouchPoints: 0 };

// The last row has both a prompt and touch points, yet an installed application gets no method.
test.each([
  ['a browser without an install prompt', false, null, linux, null],
  ['a browser with an install prompt', false, prompt, linux, 'prompt'],
  ['an iPhone', false, null, { ...linux, userAgent: 'Mozilla/5.0 (iPhone)' }, 'ios'],
  ['an iPad that calls itself a Macintosh', false, null, { ...mac, maxTouchPoints: 5 }, 'ios'],
  ['a Macintosh', false, null, mac, null],
  ['the installed application', true, prompt, { ...mac, maxTouchPoints: 5 }, null],
])('chooses the installation method for %s', (_name, installed, offer, browser, mode) =>
  expect(chooseInstallMethod(installed, offer, browser)).toBe(mode),
);

test('returns whether the user accepted the install prompt, and false when it fails', async () => {
  // Showing the prompt succeeds here; only the user's choice is rejected, which must become false
  // instead of an error.
  const broken = { ...prompt, userChoice: Promise.reject(new Error('gone')) };
  expect([await showInstallPrompt(prompt), await showInstallPrompt(broken)]).toEqual([true, false]);
});
