/*
 * Mounts a bare `FlatList` of text lines.
 */
import { memo } from 'react';
import { FlatList } from 'react-native';
import { Text } from '@/components/text/Text';

export interface PlainListProps {
  lines: { id: string; text: string }[];
}

export function Stage({ lines }: PlainListProps) {
  return <FlatList testID="list" data={lines} renderItem={({ item }) => <Line line={item} />} />;
}

/**
 * `renderItem` is a new function at each render; `memo` still spares rows whose `line` object is
 * the same.
 */
const Line = memo(function Line({ line }: { line: PlainListProps['lines'][number] }) {
  return <Text style={{ padding: 24 }}>{line.text}</Text>;
});
