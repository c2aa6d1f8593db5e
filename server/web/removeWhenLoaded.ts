const TIMEOUT_MS = 30_000;

/** `signs` are CSS selectors, separated by commas, of elements that appear when the application has loaded. */
export const createPlaceholderRemovalScript = (signs: string, id: string) => `<script>{
const shown = document.getElementById('${id}');
const end = () => { watch.disconnect(); shown.remove(); };
const watch = new MutationObserver(() => document.querySelector('#root :is(${signs})') && end());
watch.observe(document.getElementById('root'), { childList: true, subtree: true });
setTimeout(end, ${TIMEOUT_MS});
}</script>`;
