/*
 * Wraps a view registered by the native shell and turns its commands and events into the plain
 * handle and callbacks of HostProps. What the shell supports is settled once, as the module loads.
 * Where the view is absent, a plain View holds the children and the handle reports that it cannot
 * be addressed.
 */
import { type ComponentRef, useImperativeHandle, useRef } from 'react';
import {
  findNodeHandle,
  type NativeSyntheticEvent,
  requireNativeComponent,
  UIManager,
  View,
} from 'react-native';
import type { CaptureAnswer, HostProps, LayoutReport } from './hostTypes';

const NAME = 'InlineReplyLayoutHost';

type NativeProps = Omit<HostProps, 'ref' | 'onNativeLayoutReady' | 'onNativeSelectionCaptured'> & {
  onNativeLayoutReady: (event: NativeSyntheticEvent<LayoutReport>) => void;
  onNativeSelectionCaptured: (event: NativeSyntheticEvent<CaptureAnswer>) => void;
};

/** The app's native shell may register the view. Without it suggestions leave plainly. */
export const supportsNativeReplyLayout: boolean = UIManager.hasViewManagerConfig(NAME);
/**
 * The version is looked up only if the view exists. A missing constant or any version but 1 turns
 * the handoff off, while layout reports stay available.
 */
export const supportsNativeSelectionHandoff: boolean =
  supportsNativeReplyLayout && selectionHandoffVersion() === 1;
export const servesPicksOnly: boolean = false;

const NativeView = supportsNativeReplyLayout ? requireNativeComponent<NativeProps>(NAME) : null;

export function InlineReplyLayoutHost({
  ref,
  onNativeLayoutReady,
  onNativeSelectionCaptured,
  ...props
}: HostProps) {
  const view = useRef<ComponentRef<NonNullable<typeof NativeView>>>(null);
  useImperativeHandle(ref, () => {
    const send = (command: string, args: string[]) => {
      // The node is looked up at each call, so the handle can be made once. True says only that
      // the command was dispatched; whether a card was captured comes later through
      // onNativeSelectionCaptured.
      const node = findNodeHandle(view.current);
      if (node !== null) UIManager.dispatchViewManagerCommand(node, command, args);
      return node !== null;
    };
    return {
      captureSelection: (request, sourceId) => send('captureSelection', [request, sourceId]),
      cancelSelection: () => void send('cancelSelection', []),
    };
  }, []);

  // The style still applies here, so the minimum height is kept, but no layout report will come.
  if (!NativeView) return <View style={props.style}>{props.children}</View>;
  return (
    <NativeView
      {...props}
      ref={view}
      onNativeLayoutReady={({ nativeEvent }) => onNativeLayoutReady(nativeEvent)}
      onNativeSelectionCaptured={({ nativeEvent }) => onNativeSelectionCaptured(nativeEvent)}
    />
  );
}

function selectionHandoffVersion(): unknown {
  const config: { Commands?: unknown; Constants?: Record<string, unknown> } | null =
    UIManager.getViewManagerConfig(NAME);
  return config?.Constants?.selectionHandoffVersion;
}
