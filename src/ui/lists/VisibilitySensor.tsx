import {type ReactNode, useEffect, useEffectEvent, useRef} from 'react';
import {View, type ViewProps} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {deviceWindow} from '#/platform/window/deviceWindow';

export type VisibilitySensorProps = ViewProps & {
  onChange: (isVisible: boolean) => void;
  /** How far beyond the window's edges the child still counts as visible. */
  threshold?: {top?: number; right?: number; bottom?: number; left?: number};
  /** Milliseconds between two looks. */
  delay?: number;
  children?: ReactNode;
};

/** Tells when its child comes into view and when it leaves it. */
export function VisibilitySensor({
  onChange,
  threshold = {},
  delay = 250,
  ...viewProps
}: VisibilitySensorProps) {
  const view = useRef<View>(null);
  const wasVisible = useRef(false);
  const {top = 0, right = 0, bottom = 0, left = 0} = threshold;

  const look = useEffectEvent(() =>
    view.current?.measureInWindow((x, y, width, height) => {
      const visible = deviceWindow.window();
      const isVisible =
        x + width > -left && x < visible.width + right && y + height > -top && y < visible.height + bottom;
      if (isVisible === wasVisible.current) return;
      wasVisible.current = isVisible;
      onChange(isVisible);
    }),
  );
  useEffect(() => clock.every(delay, () => look()), [delay]);

  return <View {...viewProps} ref={view} collapsable={false} />;
}
