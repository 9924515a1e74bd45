import {processColor} from 'react-native';

type Point = {x: number; y: number};
export type Box = {width: number; height: number};
export type GradientProps = {
  colors: readonly string[];
  /** Stop positions as fractions of the gradient; evenly spread where they are missing. */
  locations?: readonly (number | undefined)[];
  /** In units of the box: (0.5, 0) is the middle of the top edge. */
  start?: Point;
  end?: Point;
  /** Use `angle` and `angleCenter` in place of `start` and `end`. */
  useAngle?: boolean;
  /** Degrees; 0 points up, 90 to the right. */
  angle?: number;
  angleCenter?: Point;
};
type GradientStop = {color: string; position: number};
type ParsedColor = {r: number; g: number; b: number; a: number};

const TOLERANCE = 0.000001;
const DEFAULT_START: Point = {x: 0.5, y: 0};
const DEFAULT_END: Point = {x: 0.5, y: 1};
const DEFAULT_ANGLE = 45;
const CENTER: Point = {x: 0.5, y: 0.5};
const UNIT_BOX: Box = {width: 1, height: 1};

/** A CSS linear-gradient that shows what the two-point gradient of the props shows in this box. */
export function getLinearGradientBackground(props: GradientProps, box: Box = UNIT_BOX) {
  const stops = spreadStops(props.colors, props.locations);
  const last = stops.at(-1);
  if (!last) return undefined;
  if (props.useAngle && isCentered(props.angleCenter)) return toCss(props.angle ?? DEFAULT_ANGLE, stops);

  const {from, to} = props.useAngle ? pointsOfAngle(props, box) : pointsOfProps(props, box);
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const length = Math.hypot(dx, dy);
  if (length < TOLERANCE)
    return toCss(180, [
      {color: last.color, position: 0},
      {color: last.color, position: 1},
    ]);

  const angle = cssAngle(dx, dy);
  const radians = (angle * Math.PI) / 180;
  const cssLength = Math.abs(box.width * Math.sin(radians)) + Math.abs(box.height * Math.cos(radians));
  const center = ((box.width / 2 - from.x) * dx + (box.height / 2 - from.y) * dy) / length ** 2;
  return toCss(
    angle,
    cutToBox(
      stops.map(stop => ({
        color: stop.color,
        position: 0.5 + ((stop.position - center) * length) / cssLength,
      })),
    ),
  );
}

/** Whether the CSS gradient has to be worked out anew when the box changes its shape. */
export function isGradientSizeDependent({useAngle, angleCenter, start, end}: GradientProps) {
  if (useAngle) return !isCentered(angleCenter);
  const {x: startX, y: startY} = start ?? DEFAULT_START;
  const {x: endX, y: endY} = end ?? DEFAULT_END;
  return startX !== endX && startY !== endY;
}

/** The colour at a position between the stops, mixed with premultiplied alpha as CSS does. */
export function colorAt(
  stops: readonly GradientStop[],
  colors: readonly ParsedColor[],
  position: number,
  isStrict: boolean,
): ParsedColor {
  const index = stops.findIndex(stop => (isStrict ? stop.position > position : stop.position >= position));
  const next = colors[index];
  if (!next) return colors.at(-1)!;
  const previous = colors[index - 1];
  if (!previous) return next;

  const from = stops[index - 1]!.position;
  const span = stops[index]!.position - from;
  const fraction = span > 0 ? (position - from) / span : 1;
  const mix = (start: number, end: number) => start + (end - start) * fraction;
  const a = mix(previous.a, next.a);
  const channel = (start: number, end: number) =>
    a === 0 ? mix(start, end) : mix(start * previous.a, end * next.a) / a;
  return {
    r: channel(previous.r, next.r),
    g: channel(previous.g, next.g),
    b: channel(previous.b, next.b),
    a,
  };
}

function spreadStops(colors: readonly string[], locations: GradientProps['locations'] = []): GradientStop[] {
  const [only] = colors;
  if (only !== undefined && colors.length === 1) {
    return [
      {color: only, position: 0},
      {color: only, position: 1},
    ];
  }
  let previous = 0;
  return colors.map((color, index) => {
    const wanted = locations[index] ?? index / (colors.length - 1);
    previous = Math.min(1, Math.max(previous, wanted));
    return {color, position: previous};
  });
}

function pointsOfProps({start = DEFAULT_START, end = DEFAULT_END}: GradientProps, {width, height}: Box) {
  return {
    from: {x: start.x * width, y: start.y * height},
    to: {x: end.x * width, y: end.y * height},
  };
}

function pointsOfAngle({angle = DEFAULT_ANGLE, angleCenter = CENTER}: GradientProps, {width, height}: Box) {
  const offset = startOffset(angle, width / 2, height / 2);
  const center = {x: angleCenter.x * width, y: angleCenter.y * height};
  return {
    from: {x: center.x + offset.x, y: center.y - offset.y},
    to: {x: center.x - offset.x, y: center.y + offset.y},
  };
}

/**
 * Where the gradient starts, seen from its centre, with y pointing up: the foot of the perpendicular from
 * the corner behind the direction.
 */
function startOffset(angle: number, halfWidth: number, halfHeight: number): Point {
  const turned = (((90 - angle) % 360) + 360) % 360;
  if (turned === 0) return {x: -halfWidth, y: 0};
  if (turned === 90) return {x: 0, y: -halfHeight};
  if (turned === 180) return {x: halfWidth, y: 0};
  if (turned === 270) return {x: 0, y: halfHeight};
  const slope = Math.tan((turned * Math.PI) / 180);
  const normal = -1 / slope;
  const cornerY = turned < 180 ? -halfHeight : halfHeight;
  const cornerX = turned > 90 && turned < 270 ? halfWidth : -halfWidth;
  const x = (cornerY - normal * cornerX) / (slope - normal);
  return {x, y: slope * x};
}

function cssAngle(dx: number, dy: number) {
  if (Math.abs(dx) < TOLERANCE) return dy > 0 ? 180 : 0;
  if (Math.abs(dy) < TOLERANCE) return dx > 0 ? 90 : 270;
  const degrees = (Math.atan2(dx, -dy) * 180) / Math.PI;
  return degrees < 0 ? degrees + 360 : degrees;
}

/** Stops outside the box give way to the colours that the gradient has at the box's edges. */
function cutToBox(stops: GradientStop[]): GradientStop[] {
  const colors = stops.map(stop => parseColor(stop.color)).filter(color => color !== undefined);
  const isInside = stops.every(({position}) => position > -TOLERANCE && position < 1 + TOLERANCE);
  if (isInside || colors.length < stops.length) {
    return stops.map(({color, position}) => ({color, position: Math.min(1, Math.max(0, position))}));
  }
  return [
    {color: toRgba(colorAt(stops, colors, 0, true)), position: 0},
    ...stops.filter(({position}) => position > TOLERANCE && position < 1 - TOLERANCE),
    {color: toRgba(colorAt(stops, colors, 1, false)), position: 1},
  ];
}

function parseColor(text: string): ParsedColor | undefined {
  const parsed = processColor(text);
  if (typeof parsed !== 'number') return undefined;
  const argb = parsed >>> 0;
  return {r: (argb >>> 16) & 255, g: (argb >>> 8) & 255, b: argb & 255, a: (argb >>> 24) / 255};
}

const toRgba = ({r, g, b, a}: ParsedColor) =>
  `rgba(${Math.round(r)}, ${Math.round(g)}, ${Math.round(b)}, ${toText(a)})`;

function toCss(angle: number, stops: readonly GradientStop[]) {
  const list = stops.map(({color, position}) => `${color} ${toText(position * 100)}%`);
  return `linear-gradient(${toText(angle)}deg, ${list.join(', ')})`;
}

/** At most four decimals, no trailing zeros, no negative zero. */
const toText = (value: number) => String(Number(value.toFixed(4)) + 0);

const isCentered = (center: Point = CENTER) => center.x === CENTER.x && center.y === CENTER.y;
