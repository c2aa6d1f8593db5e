/** What only comes into the picture because the camera shows it in the end. */

const SHOWN =
  /\b(?:camera|drone|shot|view|zoom(?:s|ing)?|pan(?:s|ning)?|pull(?:s|ing)?|tilt(?:s|ing)?|rises|rising)\b[^.;]{0,60}? (?:shows?|showing|reveals?|revealing|(?:until|and) (?:we|you) sees?|(?:back|out|away|up|off) in) ((?:the|an?|two|three|many|hundreds of|thousands of) [\p{L}\p{N}' -]{2,40}?)(?=$|[,.;!]| (?:and|as|while|in|on|behind|below|around|with|where) )/iu;

const ABOVE =
  /\b(?:camera|drone|shot|view|tilt(?:s|ing)?)\b[^.;]{0,40}? (?:up )?(?:to|towards|into) the (?:full |night |starry )?(moon|stars)\b/i;

/** The same wish with that standing behind everybody. */
export const withRevealed = (prompt: string, text: string) => {
  // "Tilts up to the moon": there is one.
  const [, above] = ABOVE.exec(prompt) ?? [];
  if (above && !text.toLowerCase().includes(above.toLowerCase()))
    return `${text.trim().replace(/[.,;!]$/, '')} under the ${above}`;
  const [, what = ''] = SHOWN.exec(prompt) ?? [];
  const noun = what.split(' ').at(-1)!.toLowerCase();
  return !noun || text.toLowerCase().includes(noun)
    ? text
    : `${text.trim().replace(/[.,;!]$/, '')}, ${what} behind them`;
};
