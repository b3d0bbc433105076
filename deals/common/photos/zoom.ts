import { clamp } from '../../../platform/clamp';

type Point = { x: number; y: number };
type Size = { width: number; height: number };
/** How a picture lies in its frame: its size there, and how far its middle is from the frame's. */
export type Zoom = Point & { scale: number };

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const MOST = 3;

/** Grows the picture around a point, which stays where it is. */
export function zoomAt(zoom: Zoom, factor: number, at: Point): Zoom {
  const scale = clamp(zoom.scale * factor, 1, MOST);
  const grown = scale / zoom.scale;
  return { scale, x: at.x - (at.x - zoom.x) * grown, y: at.y - (at.y - zoom.y) * grown };
}

/** The picture where it leaves no more of the frame empty than it must. */
export function kept({ scale, x, y }: Zoom, frame: Size, picture: Size = frame): Zoom {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height) * scale;
  const room = (whole: number, part: number) => Math.max((part * fit - whole) / 2, 0);
  const [across, down] = [room(frame.width, picture.width), room(frame.height, picture.height)];
  return { scale, x: clamp(x, -across, across), y: clamp(y, -down, down) };
}

export type Fingers = Point & { count: number; apart: number };

/** Where the fingers are: their middle, and how far two of them are apart. */
export function fingersOf(touches: readonly { pageX: number; pageY: number }[]): Fingers {
  const [one, two = one] = touches;
  if (!one || !two) return { count: 0, x: 0, y: 0, apart: 0 };
  return {
    count: Math.min(touches.length, 2),
    x: (one.pageX + two.pageX) / 2,
    y: (one.pageY + two.pageY) / 2,
    apart: Math.hypot(one.pageX - two.pageX, one.pageY - two.pageY),
  };
}

/** The picture after the fingers have moved; `middle` is the frame's. A finger more or less begins a new movement. */
export function moved(zoom: Zoom, before: Fingers, now: Fingers, middle: Point): Zoom {
  if (before.count !== now.count) return zoom;
  const dragged = { ...zoom, x: zoom.x + now.x - before.x, y: zoom.y + now.y - before.y };
  const factor = before.apart && now.apart ? now.apart / before.apart : 1;
  return zoomAt(dragged, factor, { x: now.x - middle.x, y: now.y - middle.y });
}
