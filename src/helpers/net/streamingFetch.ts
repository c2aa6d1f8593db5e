// The toolkit's own fetch answers only when the whole body has come.
export { fetch as streamingFetch } from 'expo/fetch';
