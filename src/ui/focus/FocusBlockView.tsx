import {requireNativeComponent, UIManager, View, type ViewProps} from 'react-native';

export type FocusBlockViewProps = ViewProps & {
  /** Keeps the keyboard's focus out of the children. */
  blocked: boolean;
  /** Also holds the player's keyboard shortcuts while it blocks. */
  suspendsPlayerKeys?: boolean;
};

const findNativeView = (name: string) =>
  UIManager.hasViewManagerConfig(name)
    ? requireNativeComponent<ViewProps & {blocked: boolean}>(name)
    : undefined;

const PlayerBlockView = findNativeView('RNFocusBlockView');
const SceneBlockView = findNativeView('RNSceneFocusBlockView');

export function FocusBlockView({blocked, suspendsPlayerKeys = true, ...viewProps}: FocusBlockViewProps) {
  const NativeBlockView = suspendsPlayerKeys ? PlayerBlockView : SceneBlockView;
  return NativeBlockView ? <NativeBlockView {...viewProps} blocked={blocked} /> : <View {...viewProps} />;
}
