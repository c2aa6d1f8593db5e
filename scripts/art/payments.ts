/*
 * Draws payment badges as lettering on SVG shapes: pale 96 by 60 cards for the listed brands and
 * round coins for two more. Each name is laid out first, and its returned width then decides the
 * scale and the centring. The exports hold drawing functions, so a badge is rendered when a caller
 * asks for it.
 */
import { mix } from '../../art/lib/colour';
import { drawLettering } from '../../art/lib/letters';
import { box, circle } from '../../art/lib/path';
import { gradientFillBetween, path, place, wrapInSvg } from '../../art/lib/svg';

const brands: { [file: string]: [name: string, from: string, to: string] } = {
  visa: ['VISA', '#1A3FA8', '#2B62D9'],
  mastercard: ['MASTERCARD', '#D9342B', '#F2972B'],
  fpx: ['FPX', '#1F5FA8', '#2BA0C9'],
  duitnow: ['DUITNOW', '#E0306B', '#F0598A'],
  tng: ['TNG', '#1554C0', '#2F86F0'],
  grabpay: ['GRABPAY', '#0B9A4A', '#28C46A'],
  shopeepay: ['SHOPEEPAY', '#E5482B', '#F57A4A'],
  boost: ['BOOST', '#E02B2B', '#F56A5A'],
  mae: ['MAE', '#C99A00', '#F2C230'],
  alipayplus: ['ALIPAY+', '#1268E8', '#39A0FF'],
  alipay: ['ALIPAY', '#1268E8', '#39A0FF'],
  wechatpay: ['WECHAT PAY', '#129A4C', '#2FC96F'],
};

function card(name: string, from: string, to: string): string {
  const { drawing, width } = drawLettering(name, gradientFillBetween([from, to], 0, 0, 200, 34), {
    weight: name.length > 6 ? 6.4 : 6,
    gap: 9,
  });
  // Long names shrink to 76 units, leaving 10 on each side, while short ones stop growing at 0.62.
  // Lettering 200 wide gets 0.38 and starts at x = 10; lettering 100 wide gets 0.62 and starts at
  // x = 17.
  const scale = Math.min(0.62, 76 / width);
  return wrapInSvg(
    96,
    60,
    path(box(1, 1, 94, 58, 10), {
      fill: gradientFillBetween(['#FFFFFF', '#EFE8FA'], 0, 0, 20, 60),
      stroke: mix(from, '#FFFFFF', 0.7),
      strokeWidth: 1.4,
    }),
    place(drawing, { x: (96 - width * scale) / 2, y: 30 - 17 * scale, scale }),
  );
}

export const paymentCardPictures = Object.entries(brands).map(([file, brand]) => ({
  file,
  draw: () => card(...brand),
}));

const coin = (name: string, from: string, to: string) => () => {
  const { drawing, width } = drawLettering(name, '#FFFFFF', { weight: 7 });
  // Unlike on the cards there is no upper limit, so a name spans 62 units whatever its length, and
  // a narrower one comes out taller.
  const scale = 62 / width;
  return wrapInSvg(
    96,
    96,
    path(box(0, 0, 96, 96), { fill: '#1B1134' }),
    path(circle(48, 48, 46), { fill: gradientFillBetween([from, to], 12, 6, 84, 90) }),
    path(circle(48, 48, 41), { fill: 'none', stroke: '#FFFFFF', strokeWidth: 1.6, opacity: 0.45 }),
    place(drawing, { x: (96 - width * scale) / 2, y: 48 - 17 * scale, scale }),
  );
};

export const wise = coin('WISE', '#7BD65A', '#2E8B3F');
export const xrp = coin('XRP', '#5A6B8C', '#1B2438');
