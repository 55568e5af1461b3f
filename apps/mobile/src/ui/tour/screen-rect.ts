import type { View } from 'react-native';

/** In layout pixels, from the screen's top left corner. */
export type ScreenRect = {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
};

/** What stands on the screen: a view, or a field. */
type OnScreen = Pick<View, 'measureInWindow'>;

/**
 * Where a view lies on the screen. On a phone whose app is drawn under the status bar, views are measured from below
 * that bar; `corner` lies in the screen's top left corner and tells how far that is off.
 */
export async function screenRect(view: OnScreen, corner: OnScreen | null): Promise<ScreenRect> {
  const [rect, origin] = await Promise.all([measured(view), corner ? measured(corner) : NOTHING]);
  return { ...rect, x: rect.x - origin.x, y: rect.y - origin.y };
}

const NOTHING: ScreenRect = { x: 0, y: 0, width: 0, height: 0 };

const measured = (view: OnScreen): Promise<ScreenRect> =>
  new Promise((resolve) => {
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

export const isSameRect = (one: ScreenRect, other: ScreenRect): boolean =>
  one.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;
