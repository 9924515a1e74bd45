import {type ViewStyle} from 'react-native';

const OUTER_KEYS = new Set<string>([
  'flex',
  'flexBasis',
  'flexGrow',
  'flexShrink',
  'width',
  'height',
  'minWidth',
  'minHeight',
  'maxWidth',
  'maxHeight',
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginVertical',
  'marginHorizontal',
  'marginStart',
  'marginEnd',
  'alignSelf',
  'position',
  'top',
  'right',
  'bottom',
  'left',
  'zIndex',
  'display',
] satisfies (keyof ViewStyle)[]);

const INNER_FILL: ViewStyle = {alignSelf: 'stretch', flex: 1};

/** The place that a pressable takes belongs to its outer box, its look to the inner one that scales. */
export function splitPressableStyle(style: ViewStyle = {}) {
  const entries = Object.entries(style);
  const outer: ViewStyle = Object.fromEntries(entries.filter(([key]) => OUTER_KEYS.has(key)));
  const inner: ViewStyle = Object.fromEntries(entries.filter(([key]) => !OUTER_KEYS.has(key)));
  const hasHeight = (outer.height ?? outer.minHeight ?? outer.maxHeight) !== undefined;
  return {outer, inner: hasHeight ? {...INNER_FILL, ...inner} : inner};
}
