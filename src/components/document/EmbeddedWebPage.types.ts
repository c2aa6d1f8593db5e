/**
 * Gives the native and browser versions of the embedded page the same props.
 */
export interface EmbeddedWebPageProps {
  address: string;
}
