/*
 * Paints a decorative night landscape as one SVG that fills its parent. Shapes are painted in the
 * order they are written, so sky, stars and moon come first and the nearer hills cover the feet of
 * what stands behind them. It is hidden from screen readers because it carries no information.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

/**
 * Each star is x, y and radius in viewBox units. The x value also serves as the React key, so no
 * two stars may share it.
 */
const STARS = [
  [300, 22, 1.2],
  [400, 40, 1.4],
  [450, 14, 1.2],
  [520, 52, 1.6],
  [562, 18, 1.4],
  [600, 34, 2],
  [648, 56, 1.5],
  [690, 22, 1.5],
  [960, 46, 2],
  [984, 104, 1.5],
] as const;

/**
 * Slice scales the picture until it covers the box, and xMaxYMax keeps the bottom right corner in
 * view. In a box of 400 by 300 the scale is 300 / 290, the picture becomes about 1047 wide, and
 * some 647 are cut off at the left.
 */
export const NightSceneBackground = () => (
  <Svg
    aria-hidden
    width="100%"
    height="100%"
    viewBox="0 0 1012 290"
    preserveAspectRatio="xMaxYMax slice"
    style={StyleSheet.absoluteFill}
  >
    <Defs>
      <LinearGradient id="night" x1="0" y1="0" x2="1" y2="0.4">
        <Stop offset="0" stopColor="#1A0F4A" />
        <Stop offset="0.55" stopColor="#3A1FA0" />
        <Stop offset="1" stopColor="#8A4FD8" />
      </LinearGradient>
      <RadialGradient id="moonlight">
        <Stop offset="0" stopColor="#FFD9C2" stopOpacity="0.55" />
        <Stop offset="1" stopColor="#FFB7C8" stopOpacity="0" />
      </RadialGradient>
    </Defs>
    <Rect width="1012" height="290" fill="url(#night)" />
    {STARS.map(([x, y, r]) => (
      <Circle key={x} cx={x} cy={y} r={r} fill="#FFF" />
    ))}
    <Circle cx="752" cy="104" r="190" fill="url(#moonlight)" />
    <Circle cx="752" cy="104" r="62" fill="#FFE6D2" />
    <Path d="M470 290C540 214 610 196 676 214S800 240 1012 150V290Z" fill="#5A2FB8" />
    <G>
      <Path d="M860 214V102h36v112zM810 218V138h30v80zM916 214V128h28v86z" fill="#F3B3CF" />
      <Path d="M838 220v-58h80v58z" fill="#E594BC" />
      <Path d="M852 104L878 46l26 58zM803 140L825 92l22 48zM909 130L930 84l21 46z" fill="#B23A9B" />
      <Path
        d="M872 122h12v18h-12zM819 158h11v16h-11zM924 146h11v16h-11zM869 214v-26a9 9 0 0 1 18 0v26z"
        fill="#FFDF86"
      />
    </G>
    <Path d="M500 290C610 236 700 232 770 218S900 204 1012 214V290Z" fill="#3A1C8C" />
    <Path
      d="M868 212C872 232 800 232 770 246S716 274 724 290H782C776 268 800 256 836 246S892 230 888 209Z"
      fill="#F3B3CF"
    />
    <Path d="M400 290C540 258 640 260 750 274S930 262 1012 248V290Z" fill="#1D0E55" />
    <Path
      d="M742 272C660 252 610 268 560 250S470 214 430 236"
      fill="none"
      stroke="#FFE6D2"
      strokeWidth="3"
      strokeLinecap="round"
      strokeDasharray="1 9"
    />
  </Svg>
);
