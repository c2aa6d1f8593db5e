import { Fragment, useId } from 'react';
import {
  convertLottiePropertyToSvg,
  convertLottieShapeToSvgPath,
  type LottieAnimation,
  type LottieLayer,
  type LottiePaint,
  type LottieProperty,
  readLottieGradientStops,
} from './lottieFormat';

interface Props {
  animation: LottieAnimation;
  isPlaying: boolean;
  isLooping: boolean;
}

export function LottieSvg({ animation, isPlaying, isLooping }: Props) {
  const { w, h, layers } = animation;
  const play = { animation, isPlaying, isLooping };
  return (
    <svg aria-hidden viewBox={`0 0 ${w} ${h}`} width="100%" height="100%">
      {[...layers].reverse().map(layer => (
        <Layer key={layer.ind} layer={layer} play={play} />
      ))}
    </svg>
  );
}

function Layer({ layer: { ks, shapes }, play }: { layer: LottieLayer; play: Props }) {
  const anchor = ks.a.k as number[];
  return (
    <Moved type="translate" track={ks.p} play={play}>
      <Moved type="rotate" track={ks.r} play={play}>
        <Moved type="scale" track={ks.s} unit={100} play={play}>
          <Moved type="opacity" track={ks.o} unit={100} play={play}>
            <g transform={`translate(${-anchor[0]!} ${-anchor[1]!})`}>
              {[...shapes].reverse().map((shape, i) => (
                <Shape key={i} parts={shape.it} />
              ))}
            </g>
          </Moved>
        </Moved>
      </Moved>
    </Moved>
  );
}

interface MovedProps {
  type: 'translate' | 'rotate' | 'scale' | 'opacity';
  track: LottieProperty;
  unit?: number;
  play: Props;
  children: React.ReactNode;
}

function Moved({ type, track, unit = 1, play: { animation, isPlaying, isLooping }, children }: MovedProps) {
  const { first, way } = convertLottiePropertyToSvg(track, animation.op, unit);
  const timing = {
    ...way,
    calcMode: 'spline',
    dur: `${animation.op / animation.fr}s`,
    repeatCount: isLooping ? 'indefinite' : 1,
    fill: 'freeze',
  } as const;
  const isOpacity = type === 'opacity';
  return (
    <g {...(isOpacity ? { opacity: first } : { transform: `${type}(${first})` })}>
      {isPlaying &&
        way &&
        (isOpacity ? (
          <animate attributeName="opacity" {...timing} />
        ) : (
          <animateTransform attributeName="transform" type={type} {...timing} />
        ))}
      {children}
    </g>
  );
}

function Shape({ parts }: { parts: LottieLayer['shapes'][number]['it'] }) {
  const id = useId();
  const paint = parts.find((part): part is LottiePaint => part.ty in PAINTS);
  if (!paint) return null;
  const isLine = paint.ty === 'st' || paint.ty === 'gs';
  const colour = paint.g ? `url(#${id})` : `rgb(${(paint.c!.k as number[]).slice(0, 3).map(part => part * 255)})`;
  const look = isLine
    ? { fill: 'none', stroke: colour, strokeWidth: paint.w!.k as number, strokeLinecap: 'round' as const }
    : { fill: colour };
  return (
    <Fragment>
      {paint.g && <Gradient id={id} paint={paint} />}
      <path
        d={convertLottieShapeToSvgPath(parts)}
        strokeLinejoin="round"
        opacity={(paint.o.k as number) / 100}
        {...look}
      />
    </Fragment>
  );
}

function Gradient({ id, paint }: { id: string; paint: LottiePaint }) {
  const [x1, y1] = paint.s!.k as number[];
  const [x2, y2] = paint.e!.k as number[];
  const stops = readLottieGradientStops(paint.g!).map(stop => <stop key={stop.offset} {...stop} />);
  const common = { id, gradientUnits: 'userSpaceOnUse' };
  return paint.t === 2 ? (
    <radialGradient {...common} cx={x1} cy={y1} r={Math.hypot(x2! - x1!, y2! - y1!)}>
      {stops}
    </radialGradient>
  ) : (
    <linearGradient {...common} x1={x1} y1={y1} x2={x2} y2={y2}>
      {stops}
    </linearGradient>
  );
}

const PAINTS = { fl: true, gf: true, st: true, gs: true };
