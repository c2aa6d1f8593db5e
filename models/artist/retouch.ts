/*
 * Turns words into picture settings and carries them out with sharp. Two readers fill the same
 * kind of object: one takes a text as an order to change a picture, the other as a description of
 * one, and keeps just what names a look, not what belongs to the scene. The settings are applied
 * in a fixed order: turn, crop, colours, style, weather and frame, each on the result of the one
 * before.
 */
import sharp from 'sharp';
import { LightCanvas, toLinearColour } from '../../art/lib/light';
import { paintAirParticles } from '../../art/places/scenery';
import type { WeatherName } from '../../art/places/scenes/sceneSky';
import { applyArtMedium } from './artMedium';
import { translateToEnglish } from './translateToEnglish';
import { colourByWord } from './words';

/**
 * The order decides, because the first name that matches wins: "anime" and "retro poster" also
 * match comic, and "ink drawing" also matches sketch. The patterns expect text in lower case.
 */
const STYLES = {
  anime: /\b(?:anime|(?:japanese )?animation style)\b/,
  crayon:
    /\b(?:crayons?|(?:child|kid|toddler)(?:['’]?s|ren['’]?s)? drawings?(?! (?:an?|the|his|her|with|on|some)\b)|drawn by a (?:child|kid)|finger ?paint\w*|wax(?! seal| candle| figure| tablet))\b/,
  papercut:
    /\b(?:paper[- ]?cut(?:s|ting|-?out)?s?|cut[- ]?paper|paper (?:art|craft|collage|layers?)|origami|collage)\b/,
  clay: /\b(?:clay(?:mation)?|plasticine|play-?doh|stop[- ]motion|felt(?:ed)?)\b/,
  ink: /\b(?:(?<!\b(?:feather|quill|pen|letter|paper)s?,? (?:and )?(?:some |an? )?)ink(?! ?(?:pot|well|bottle|stain|blot|spots?\b|(?:all )?(?:over|on)\b|spill|drip|splash|everywhere))(?: drawing| sketch| wash)?|pen (?:and|&) ink|wood ?cut|lino ?cut|etching|engraving|tattoo (?:design|style|art)|line ?art|fine lines|colou?ring page|thin (?:black )?lines)\b/,
  watercolour: /\b(?:water ?colou?rs?|aquarelle?|gouache)\b/,
  sketch: /\b(?:sketch|pencil|drawing|charcoal|drawn)\b/,
  painting:
    /\b(?:oil(?: ?paint\w*| on canvas| style| portrait| colou?rs?)|in oils?|painting|painted|painterly|brush ?strokes?|impressionis\w+|impasto|acrylics?|canvas|van gogh|monet)\b/,
  pixels: /\b(?:pixel(?:ated|s|late)?|8[- ]?bit|16[- ]?bit|mosaic)\b/,
  poster:
    /\b(?:wood ?block|(?:vintage|retro|travel|art deco|propaganda|19\d0s?|movie|old)(?:[\w' -]{0,20}) poster|screen ?print\w*|posteri[sz]ed?)\b/,
  comic: /\b(?<!\bread\w{0,3} (?:an?|the|his|her|some) )(?:comics?|cartoon|anime|manga|pop art|graphic novel|poster)\b/,
  soft: /\b(?:blur(?:red|ry)?|soft(?:er|en)?|dreamy|out of focus)\b/,
} as const;

export interface PictureRetouching {
  /**
   * Light, contrast and colour are factors: 1 or a missing value changes nothing.
   */
  light?: number;
  contrast?: number;
  colour?: number;
  /** Shift of all colours: above 0 is warmer, below 0 colder. */
  warmth?: number;
  /**
   * Must have the form #RRGGBB, because its digits are read in pairs by their position.
   */
  tint?: string;
  look?: 'grey' | 'sepia' | 'inverted';
  hour?: 'night' | 'dusk' | 'dawn' | 'day';
  weather?: WeatherName;
  crop?: 'square' | 'closer' | 'wide' | 'tall';
  frame?: string;
  isInstant?: boolean;
  /**
   * 'photo' has no pattern in STYLES, so parseRetouchingRequest doesn't yield it; parseArtStyle
   * does.
   */
  style?: keyof typeof STYLES | 'photo';
  isSwirling?: boolean;
  isSharper?: boolean;
  turn?: 'mirror' | 'over' | 'left' | 'right';
}

/**
 * The first match wins, so "autumn rain" gives rain and not leaves.
 */
const WEATHERS: [RegExp, WeatherName][] = [
  [/\b(?:rain\w*|drizzle)\b/, 'rain'],
  [/\b(?:snow\w*|wint(?:er|ry)|blizzard)\b/, 'snow'],
  [/\b(?:fog\w*|mist\w*|haz[ey])\b/, 'fog'],
  [/\b(?:petals|blossoms)\b/, 'petals'],
  [/\b(?:falling leaves|autumn leaves|autumn\w*)\b/, 'leaves'],
  [/\b(?:embers|sparks)\b/, 'embers'],
  [/\b(?:fireflies|sparkl\w+|glitter)\b/, 'fireflies'],
];

export function parseRetouchingRequest(text: string): PictureRetouching {
  const said = translateToEnglish(text).toLowerCase();
  const has = (words: RegExp) => words.test(said);
  // Scales the steps below: "much brighter" gives light 1 + 0.32 * 1.7 = 1.544, "slightly darker"
  // 1 - 0.3 * 0.6 = 0.82. For darker the factor is capped at 1.6, so "much darker" ends at 0.52.
  const much = has(/\b(?:much|very|a lot|far|really)\b/)
    ? 1.7
    : has(/\b(?:a little|slightly|a bit|somewhat)\b/)
      ? 0.6
      : 1;
  const request: PictureRetouching = {};
  if (has(/\b(?:brighter|brighten|lighter|lighten|more light|too dark|less dark|more exposure|bright)\b/))
    request.light = 1 + 0.32 * much;
  else if (has(/\b(?:darker|darken|dimmer|dim|too bright|less bright|less light|less exposure|moody)\b/))
    request.light = 1 - 0.3 * Math.min(much, 1.6);
  if (
    has(
      /\b(?:more contrast|contrasty|punchier|dramatic|stronger contrast|increase (?:the )?contrast|higher contrast)\b/,
    )
  )
    request.contrast = 1 + 0.28 * much;
  else if (has(/\b(?:less contrast|flatter|faded|matte|reduce (?:the )?contrast|lower contrast)\b/))
    request.contrast = 1 - 0.24 * much;
  if (
    has(
      /\b(?:more colou?rful|colou?rful|more vivid|vivid|vibrant|saturated|more saturation|more colou?r|stronger colou?rs)\b/,
    )
  )
    request.colour = 1 + 0.5 * much;
  else if (has(/\b(?:less colou?r\w*|desaturated?|muted|less saturated|less saturation|pale colou?rs)\b/))
    request.colour = 1 - 0.5 * Math.min(much, 1.7);
  if (has(/\b(?:warmer|warm|golden hour|cosy|cozy)\b/)) request.warmth = 0.14 * much;
  else if (has(/\b(?:colder|cooler|cool|cold)\b/)) request.warmth = -0.14 * much;
  if (has(/\bblack (?:and|&) white\b|\bmonochrome\b|\bgr[ae]yscale\b|\bb&w\b|\bno colou?r\b/)) request.look = 'grey';
  else if (has(/\b(?:sepia|vintage|old photo\w*|retro|antique)\b/)) request.look = 'sepia';
  else if (has(/\b(?:invert\w*|negative)\b/)) request.look = 'inverted';
  if (has(/\b(?:night|midnight|moonlight|moonlit)\b/)) request.hour = 'night';
  else if (has(/\b(?:sunset|dusk|evening)\b/)) request.hour = 'dusk';
  else if (has(/\b(?:sunrise|dawn|morning)\b/)) request.hour = 'dawn';
  else if (has(/\b(?:daylight|daytime|sunny)\b/)) request.hour = 'day';
  request.weather = WEATHERS.find(([words]) => has(words))?.[1];
  if (has(/\b(?:square|1:1)\b/)) request.crop = 'square';
  else if (has(/\b(?:16:9|landscape format|widescreen|panorama)\b/)) request.crop = 'wide';
  else if (has(/\b(?:9:16|portrait format|upright format)\b/)) request.crop = 'tall';
  else if (has(/\b(?:crop\w*|zoom(?: ?in)?|closer|close-?up|tighter)\b/)) request.crop = 'closer';
  // The first word that names a colour. It can become a tint only if no frame is asked for, so
  // "red frame" colours the frame and leaves the picture alone.
  const tone = [...said.matchAll(/\p{L}+/gu)].map(([word]) => colourByWord.get(word)).find(Boolean);
  if (has(/\bpolaroid\b/)) [request.frame, request.isInstant] = ['#FBFAF6', true];
  else if (has(/\b(?:frame|framed|border|passepartout)\b/)) {
    // Takes the word right before "frame" or "border". If there is none, or it isn't in
    // colourByWord, the frame becomes nearly white.
    const [, colour = ''] = /(?<!\p{L})(\p{L}+)\s+(?:frame|border)/u.exec(said) ?? [];
    request.frame = colourByWord.get(colour) ?? '#F8F6F0';
  } else if (tone && !request.look && has(/\b(?:tint\w*|tone|filter|colou?rs?|light|hue|glow|more|everything|all)\b/))
    request.tint = tone;
  request.style = (Object.keys(STYLES) as (keyof typeof STYLES)[]).find(name => has(STYLES[name]));
  if (request.style === 'painting' && has(/\bvan gogh|swirl\w*\b/)) request.isSwirling = true;
  if (has(/\b(?:sharpen|sharper|crisp\w*|clearer|more detail\w*|enhance)\b/)) request.isSharper = true;
  if (has(/\b(?:mirror(?:ed)?|flip(?:ped)?|flop)\b/)) request.turn = 'mirror';
  // There is room for one turn only, so a match here replaces the mirroring set above.
  if (has(/\bupside[- ]down\b/)) request.turn = 'over';
  else if (has(/\b(?:rotate|turn)\b.*\bleft\b/)) request.turn = 'left';
  else if (has(/\b(?:rotate|turn)\b/) && has(/\b(?:right|90|clockwise|sideways)\b/)) request.turn = 'right';
  // Weather and style are assigned even when nothing matched. Their undefined values must go,
  // because isRetouchingRequest counts the keys.
  return Object.fromEntries(Object.entries(request).filter(([, value]) => value !== undefined));
}

/**
 * Matches a text that opens with the photo, a named kind of photo anywhere, or "photo" that closes
 * a phrase after a comma. One that is part of the scene, as in "a man holding a photo", doesn't
 * count.
 */
const PHOTO =
  /^(?:an? |old |vintage |black (?:and|&) white |b&w )*photo(?:graph)?s?\b|\b(?:photo-?realis\w+|hyper-?realis\w+|realistic|cinematic|film still|dslr|35 ?mm|(?:real|colou?r|black (?:and|&) white|b&w|studio|analog(?:ue)?|press|street|wildlife|macro) photo\w*)\b|, ?photo(?:graph(?:y|ic)?)?(?= *(?:$|[,.]))/i;

/** Words such as "night" or "snow" are ignored here, because they describe the picture's content. */
export function parseArtStyle(text = ''): PictureRetouching {
  const { look, style, frame, isInstant, isSwirling } = parseRetouchingRequest(text);
  const isPale = /\bpastels?\b/i.test(text);
  // "Oil painting" names a medium, "painting" alone doesn't.
  const isMeant =
    (style && !['sketch', 'painting', 'comic', 'soft'].includes(style)) ||
    (style === 'sketch' &&
      /pencil (?:drawing|sketch|art|style|illustration|portrait)|\bin pencil|(?:^|,) ?(?:colou?red )?pencil *(?:,|$)|charcoal|sketch|chalk|line drawing|hand[- ]drawn|doodle/i.test(
        text,
      )) ||
    (style === 'painting' &&
      /\boil (?:paint\w*|on canvas|portrait|style|sketch|colou?rs?)\b|(?<!covered )\b(?:in|with) oils?\b|, ?oils?\b|acrylic|impasto|impressionis|van gogh|monet/i.test(
        text,
      )) ||
    (style === 'comic' && /comic|manga|graphic novel|pop art/i.test(text));
  // Spreading false adds no key. A style that is meant goes before photo; a word that isn't, such
  // as "pencil" in "a boy with a pencil", is dropped and leaves the photo test to decide.
  return {
    ...(isPale && { light: 1.45, contrast: 0.5, colour: 1.4 }),
    ...(look === 'inverted' && { look }),
    ...(isMeant ? { style, isSwirling } : PHOTO.test(translateToEnglish(text)) && { style: 'photo' as const }),
    ...(isInstant && { frame, isInstant }),
    ...(/(?<!\bmirror (?:in|with) (?:an? |its )?)\b(?:gold\w*|silver|wooden|ornate|picture) frame\b/i.test(text) && {
      frame,
    }),
  };
}

export const isRetouchingRequest = (text: string) => Object.keys(parseRetouchingRequest(text)).length > 0;

/**
 * Factors for red, green and blue, and one for saturation. Night keeps 0.42 of red but 0.82 of
 * blue, which makes the picture bluish as well as dark.
 */
const HOURS = {
  night: { by: [0.42, 0.5, 0.82], colour: 0.8 },
  dusk: { by: [1.12, 0.82, 0.66], colour: 1.15 },
  dawn: { by: [1.1, 0.95, 0.94], colour: 0.95 },
  day: { by: [1.14, 1.12, 1.02], colour: 1.08 },
} as const;

/**
 * Returns a pipeline that isn't encoded yet, so the output format is left to the caller. The
 * result has the given size, except that a quarter turn swaps the sides and a crop to a ratio
 * shortens one of them.
 */
export async function applyPictureRetouching(
  file: Buffer,
  request: PictureRetouching,
  size: { width: number; height: number },
): Promise<sharp.Sharp> {
  const upright = await sharp(file).rotate().flatten({ background: '#FFFFFF' }).toColourspace('srgb').png().toBuffer();
  const { width: w = 1, height: h = 1 } = await sharp(upright).metadata();
  let [width, height] = [size.width, size.height];
  let picture = sharp(upright);
  if (request.turn === 'left' || request.turn === 'right') {
    // sharp runs the operations of one pipeline in its own order, not in that of the calls.
    // Writing a PNG and opening it anew makes one step finish before the next, here and further
    // down.
    picture = sharp(
      await picture
        .rotate(request.turn === 'left' ? 270 : 90)
        .png()
        .toBuffer(),
    );
    [width, height] = [height, width];
  } else if (request.turn)
    picture = sharp(await (request.turn === 'mirror' ? picture.flop() : picture.rotate(180)).png().toBuffer());
  if (request.crop === 'closer') {
    const [cw, ch] = [Math.max(1, Math.round(w * 0.68)), Math.max(1, Math.round(h * 0.68))];
    picture = sharp(
      await picture
        .extract({ left: Math.round((w - cw) / 2), top: Math.round((h - ch) * 0.4), width: cw, height: ch })
        .png()
        .toBuffer(),
    );
  } else if (request.crop) {
    // Only one side is shortened and none grows: 1200 by 900 becomes 900 by 900 as square and 1200
    // by 675 as wide.
    const ratio = { square: 1, wide: 16 / 9, tall: 9 / 16 }[request.crop];
    if (width / height > ratio) width = Math.round(height * ratio);
    else height = Math.round(width / ratio);
  }
  // The picture fills the size and the surplus is cut off. With a crop, sharp looks for the most
  // striking region to keep; otherwise the middle stays.
  picture = picture.resize(width, height, {
    fit: 'cover',
    position: 'attention' in sharp.strategy && request.crop ? sharp.strategy.attention : 'centre',
  });

  const by = [1, 1, 1].map((one, i) => {
    // Moves red and blue in opposite directions: a warmth of 0.14 gives red 1.14, green 1.014 and
    // blue 0.846.
    const warm = (request.warmth ?? 0) * [1, 0.1, -1.1][i]!;
    // Each channel of a tint ends up between 0.55 and 1.25: #FF0000 multiplies red by 1.25 and the
    // other two by 0.55.
    const tone = request.tint ? Number.parseInt(request.tint.slice(1 + i * 2, 3 + i * 2), 16) / 255 : 1;
    return (
      one *
      (1 + warm) *
      (request.light ?? 1) *
      (request.tint ? 0.55 + 0.7 * tone : 1) *
      (request.hour ? HOURS[request.hour].by[i]! : 1)
    );
  });
  const contrast = request.contrast ?? 1;
  // The offset holds the middle grey in place while contrast spreads the rest: at 1.28, 128 stays
  // 128 and 200 becomes 256 - 35.84, about 220.
  if (by.some(one => one !== 1) || contrast !== 1)
    picture = picture.linear(
      by.map(one => one * contrast),
      by.map(() => 128 * (1 - contrast)),
    );
  const saturation = (request.colour ?? 1) * (request.hour ? HOURS[request.hour].colour : 1);
  // The colours are written out first, so that saturation works on the shifted values.
  if (saturation !== 1) picture = sharp(await picture.png().toBuffer()).modulate({ saturation });
  if (request.look === 'grey') picture = sharp(await picture.greyscale().toColourspace('srgb').png().toBuffer());
  // Each row mixes one output channel from red, green and blue. A grey of 100 becomes 135, 121 and
  // 93, so greys turn brown and bright ones are cut off at 255.
  if (request.look === 'sepia')
    picture = sharp(await picture.png().toBuffer()).recomb([
      [0.39, 0.77, 0.19],
      [0.35, 0.69, 0.17],
      [0.27, 0.53, 0.13],
    ]);
  if (request.look === 'inverted') picture = picture.negate({ alpha: false });
  if (request.isSharper) picture = picture.sharpen({ sigma: 1.4 });
  // Softness is a mere blur and doesn't go through applyArtMedium. It grows with the width, so
  // that it looks alike at different sizes: 800 pixels give a sigma of 5.
  if (request.style === 'soft') picture = sharp(await picture.png().toBuffer()).blur(Math.max(1.5, width / 160));
  else if (request.style)
    picture = await applyArtMedium(await picture.png().toBuffer(), request.style, {
      width,
      height,
      isSwirling: request.isSwirling,
    });
  // Weather comes after the style so that the medium doesn't repaint its particles, and the frame
  // comes last so that nothing falls on it.
  if (request.weather) picture = await weathered(picture, request.weather, width, height);
  if (request.frame) picture = await framed(picture, request.frame, width, height, request.isInstant);
  return picture;
}

/**
 * Fog needs no tone, since weathered returns its veil before it looks one up.
 */
const TONES = {
  snow: '#FFFFFF',
  rain: '#DCEAFF',
  embers: '#FFA048',
  petals: '#FFC0D4',
  leaves: '#E0662E',
  fireflies: '#F4FF9A',
  dust: '#FFF0C8',
};

async function weathered(picture: sharp.Sharp, weather: WeatherName, width: number, height: number) {
  const plain = await picture.png().toBuffer();
  if (weather === 'fog') {
    const veil = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="a" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#E8EEF4" stop-opacity="0.35"/><stop offset="0.55" stop-color="#E8EEF4" stop-opacity="0.72"/><stop offset="1" stop-color="#E8EEF4" stop-opacity="0.5"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#a)"/></svg>`;
    return sharp(plain).composite([{ input: Buffer.from(veil) }]);
  }
  // Limits the particle canvas to about 430,000 pixels: 2000 by 1500 is painted at 757 by 568 and
  // enlarged afterwards. Smaller pictures keep their size, and neither side goes below 16.
  const part = Math.min(1, Math.sqrt(430_000 / (width * height)));
  const canvas = new LightCanvas(Math.max(16, Math.round(width * part)), Math.max(16, Math.round(height * part)));
  // The ground must be black, because black leaves the picture unchanged when blended with screen.
  // Grain and vignette are switched off below for the same reason: only the particles should show.
  canvas.paint(null, toLinearColour('#000000'));
  paintAirParticles(canvas, weather, TONES[weather], { count: weather === 'snow' ? 420 : 160, seed: 5 });
  const drift = await (await canvas.develop({ grain: 0, vignette: 0, contrast: 1 }))
    .resize(width, height, { fit: 'fill' })
    .png()
    .toBuffer();
  const grey =
    weather === 'rain' || weather === 'snow'
      ? sharp(plain).modulate({ saturation: 0.78, brightness: weather === 'rain' ? 0.82 : 1 })
      : sharp(plain);
  return sharp(await grey.png().toBuffer()).composite([{ input: drift, blend: 'screen' }]);
}

/**
 * The border is taken from the picture's own area, so the outer size stays as given. For 1000 by
 * 800 the side is 44; an instant picture gets 132 below, which leaves 912 by 624 inside.
 */
async function framed(picture: sharp.Sharp, colour: string, width: number, height: number, isInstant = false) {
  const side = Math.round(Math.min(width, height) * 0.055);
  const low = isInstant ? side * 3 : side;
  const inner = await sharp(await picture.png().toBuffer())
    .resize(Math.max(1, width - side * 2), Math.max(1, height - side - low), { fit: 'cover' })
    .png()
    .toBuffer();
  return sharp(inner).extend({ top: side, bottom: low, left: side, right: side, background: colour });
}
