import { View } from 'react-native';
import { MessageItem, type MessageItemProps } from '@/screens/chat/rows/MessageItem';
import { messageNativeId } from './nativeIds';
import type { SelectionRow } from './useSelectionRows';

interface HandoffRowProps extends MessageItemProps {
  selectionRows: readonly SelectionRow[];
}

/** A row that the host can find. One that a pick became plays no rise of its own. */
export function HandoffRow({ selectionRows, item, ...props }: HandoffRowProps) {
  const nativeId = messageNativeId(item.id);
  const selection = selectionRows.find((row) => row.nativeId === nativeId);

  return (
    <View nativeID={nativeId} collapsable={false}>
      <PickedOrPlain
        {...props}
        item={item}
        isSelection={selection !== undefined}
        inlineReplyHandoff={selection?.isHandoff}
      />
    </View>
  );
}

/** Apart, so that a row's copy is made once and not with every later pick. */
function PickedOrPlain({
  isSelection,
  item,
  ...props
}: MessageItemProps & { isSelection: boolean }) {
  const drawn = isSelection ? { ...item, shouldAnimate: false } : item;
  return <MessageItem {...props} item={drawn} />;
}
