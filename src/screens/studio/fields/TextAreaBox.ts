import type { ComponentType } from 'react';
import { requireNativeComponent, UIManager, View, type ViewProps } from 'react-native';

const NAME = 'StudioTextInputLayoutHost';

/** The app's native shell may register a view that settles a growing input's layout. */
export const TextAreaBox: ComponentType<ViewProps> = UIManager.hasViewManagerConfig(NAME)
  ? requireNativeComponent<ViewProps>(NAME)
  : View;
