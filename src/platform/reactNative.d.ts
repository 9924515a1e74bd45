// React Native's own kinds of native views, and what it sends to each.
declare module 'react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry' {
  export function get(view: string): {validAttributes: Record<string, unknown>};
}
declare module 'react-native/Libraries/Text/TextNativeComponent' {
  export const NativeText: string;
}
