// React Native's own `fetch` can't stream: it waits for the whole body.
export { fetch as streamingFetch } from 'expo/fetch';
