/*
 * Serves a simulated sign-in window for identity providers and holds the sample people that it
 * offers. The route checks the provider and the opener's origin, then returns a page built from
 * one template. In the browser, choosing a person posts a message in the form of the SDK's own
 * sign-in events, and the replacement script passes it on to the SDK. Any other address must first
 * be confirmed with a code, and the server's proof of that travels inside the message.
 */
import type { FastifyInstance } from 'fastify';
import { LOCAL_ORIGIN_REGEX } from '../../kit/cors';
import { table } from '../../kit/table';

/**
 * The identity SDK loads a Google script to communicate with its sign-in window. This replacement makes the sample
 * window below work offline.
 */
export const SIGN_IN_WINDOW_SCRIPT = `<script>window.gapi={iframes:{Iframe:Object,getContext:()=>({open:(_,ready)=>ready({
restyle:async()=>{},send(){},ping:async done=>done(),
register:(_,answer)=>addEventListener('message',e=>e.origin===location.origin&&e.data?.authEvent&&answer(e.data))})})}}</script>`;

/**
 * The list below takes the address from here but repeats the name, so a new name has to be entered
 * in both places.
 */
export const SAMPLE_CREATOR = { username: 'marrowby', email: 'marrowby@example.com' };

/** A tester, who sees the developer tools in the help section. */
export const SAMPLE_TESTER = { name: 'Tess Arlow', email: 'tess.arlow@example.com' };

/**
 * These people need no code: `readSampleCredential` accepts them without a proof if both ID and
 * address equal an entry here. Keep the addresses in lower case, because the window sends the
 * lower-case form as the ID and a capital letter would break the match. The page puts these texts
 * into its HTML unchanged, so keep quotes and angle brackets out of them.
 */
export const SAMPLE_ACCOUNTS: readonly (readonly [name: string, email: string, note?: string])[] = [
  ['Ada Winter', 'ada.winter@example.com'],
  ['Jonas Okoro', 'jonas.okoro@example.com'],
  ['Mika Sato', 'mika.sato@example.com'],
  ['marrowby', SAMPLE_CREATOR.email, 'wrote some of the stories here'],
  [SAMPLE_TESTER.name, SAMPLE_TESTER.email, 'tests the application'],
];

/**
 * Maps the SDK's provider IDs to the names shown in the window; an ID that isn't listed gets no
 * window.
 */
const names: Record<string, string> = table({
  'google.com': 'Google',
  'apple.com': 'Apple',
  'facebook.com': 'Facebook',
});

/**
 * The path is the one that the Firebase SDK opens when it is connected to an emulator, so it can't
 * be renamed here alone.
 */
export function serveSampleSignInPopup(app: FastifyInstance) {
  app.get<{ Querystring: Record<string, string | undefined> }>('/emulator/auth/handler', async (request, reply) => {
    const { providerId = '', redirectUrl = '', authType = '' } = request.query;
    // Looks at own keys only, so that an inherited name such as `toString` doesn't count as a
    // provider.
    const provider = Object.hasOwn(names, providerId) ? names[providerId] : undefined;
    // The page later posts the chosen person to this origin, so it has to match the local pattern.
    // `canParse` prevents the exception that `new URL` throws for malformed text.
    const opener = URL.canParse(redirectUrl) ? new URL(redirectUrl).origin : '';
    if (!provider || !LOCAL_ORIGIN_REGEX.test(opener))
      return reply.code(400).send('Please open this sign-in window from the application.');
    return reply.type('text/html').send(page(provider, authType));
  });
}

/**
 * Of the request, only the provider's display name gets into the HTML. `authType` merely selects
 * texts, and the script in the browser reads the other parameters from the window's own URL.
 */
function page(provider: string, authType: string) {
  const isLinking = authType === 'linkViaPopup';
  // Sample accounts are shared by all visitors, so they can't be linked to a user's own account.
  const people = isLinking ? [] : SAMPLE_ACCOUNTS;
  // The SDK's type for confirming in a popup is `reauthViaPopup`, which the prefix covers. Other
  // values, or none, lead to the general title.
  const title = isLinking
    ? `Link a ${provider} account`
    : authType.startsWith('reauth')
      ? `Show that it’s still you: choose the ${provider} account that you use here`
      : `Choose a sample ${provider} account`;
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; max-width: 360px; margin: 32px auto; padding: 0 16px; color: #1c1c2e }
  h1 { font-size: 20px } p { color: #55556b }
  button, input { font: inherit; width: 100%; box-sizing: border-box; min-height: 48px; margin: 4px 0; padding: 8px 12px;
    border: 1px solid #8a8aa3; border-radius: 8px; background: #fff; text-align: left; color: inherit }
  button { cursor: pointer } button:hover { background: #f0f0fa } small { display: block; color: #55556b }
</style>
<main>
  <h1>${title}</h1>
  <p>This server runs on your machine and does not ask ${provider}.</p>
  ${people.map(([name, email, note]) => `<button data-name="${name}" data-email="${email}">${name}<small>${[email, note].filter(Boolean).join(', ')}</small></button>`).join('\n  ')}
  <form><label>${isLinking ? 'Your' : 'Another'} address <input type="email" name="email" required autocomplete="off"></label>
    <label hidden>The code that was sent there <input name="code" inputmode="numeric" autocomplete="one-time-code"></label>
    <p role="alert"></p><button>Continue</button></form>
</main>
<script>
  const asked = new URLSearchParams(location.search);
  function choose(email, name, proof) {
    const person = { sub: email.toLowerCase(), email, name, proof };
    const answer = new URLSearchParams({ providerId: asked.get('providerId'), id_token: JSON.stringify(person) });
    const authEvent = { type: asked.get('authType'), eventId: asked.get('eventId'), sessionId: 'local',
      urlResponse: location.origin + location.pathname + '?' + answer, postBody: null, tenantId: null };
    opener.postMessage({ authEvent }, new URL(asked.get('redirectUrl')).origin);
    close();
  }
  for (const button of document.querySelectorAll('[data-email]'))
    button.onclick = () => choose(button.dataset.email, button.dataset.name);
  const form = document.forms[0];
  const says = document.querySelector('[role=alert]');
  const headers = { 'Content-Type': 'application/json', 'X-Device-Id': 'window ' + crypto.getRandomValues(new Uint32Array(4)).join('') };
  async function ask(road, body) {
    const answer = await fetch('/api/auth/' + road, { method: 'POST', headers, body: JSON.stringify(body) });
    const said = await answer.json().catch(() => ({}));
    if (!answer.ok) throw new Error(said.message || 'This did not work. Please try again.');
    return said.data;
  }
  form.onsubmit = async event => {
    event.preventDefault();
    const [email, code] = [form.email.value.trim().toLowerCase(), form.code.value];
    says.textContent = '';
    try {
      if (form.email.readOnly) choose(email, email.split('@')[0], (await ask('sampleProof', { email, code })).proof);
      else {
        await ask('sendEmailVerification', { email });
        form.email.readOnly = form.code.required = true;
        form.code.parentElement.hidden = false;
        form.code.focus();
      }
    } catch ({ message }) {
      says.textContent = message;
    }
  };
</script>
</html>`;
}
