/*
 * Draws a column of texts in a wheel with a band across the middle, and reports the text on which
 * a user's turn ends. WheelScroll does the scrolling and calls back on start, movement and rest,
 * while highlighted holds the row drawn as selected. The ref isTurning separates the user's turns
 * from moves made by the owner: from the start of a turn until its rest, changes of selectedIndex
 * are not followed.
 */
import { memo, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { WheelScroll } from './WheelScroll';
import type { WheelScrollHandle } from './wheelRows';

export interface WheelPickerHandle {
  /** Turns the wheel without reporting it. */
  scrollToIndex(index: number): void;
  /** The row in the middle while the user turns the wheel; null at rest. */
  turningIndex(): number | null;
}

interface WheelPickerProps {
  ref?: Ref<WheelPickerHandle>;
  /**
   * The texts also serve as React keys, so no two may be equal.
   */
  dataSource: readonly string[];
  selectedIndex?: number;
  /** Reports the row on which a turn ends. */
  onValueChange?: (value: string, index: number) => void;
  itemHeight?: number;
  /**
   * Five rows by default, so an itemHeight of 30 gives 150.
   */
  wrapperHeight?: number;
  /** For screen readers. */
  label?: string;
  autoFocus?: boolean;
  highlightColor?: string;
  highlightBorderWidth?: number;
  highlightBorderRadius?: number;
  /**
   * A colour set here does not show, since the row's own grey comes later in the style list;
   * selectedItemTextStyle comes last and can change it.
   */
  itemTextStyle?: StyleProp<TextStyle>;
  selectedItemTextStyle?: StyleProp<TextStyle>;
}

/** A wheel of texts that always rests on one of them. */
export function WheelPicker({
  ref,
  dataSource,
  selectedIndex = 0,
  onValueChange,
  itemHeight = 30,
  wrapperHeight = itemHeight * 5,
  label,
  autoFocus,
  highlightColor = '#333',
  highlightBorderWidth = StyleSheet.hairlineWidth,
  highlightBorderRadius = 0,
  itemTextStyle,
  selectedItemTextStyle,
}: WheelPickerProps) {
  const [highlighted, setHighlighted] = useState(selectedIndex);
  // A ref, because the callbacks and the layout effect must see a change at once, without a new
  // render.
  const isTurning = useRef(false);
  const scrollRef = useRef<WheelScrollHandle>(null);

  // Without a dependency list the handle is made anew after each render, so turningIndex reads the
  // current highlighted row.
  useImperativeHandle(ref, () => ({
    scrollToIndex: (index) => {
      setHighlighted(index);
      scrollRef.current?.scrollToRow(index, true);
    },
    turningIndex: () => (isTurning.current ? highlighted : null),
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: rows of another height stand elsewhere
  useLayoutEffect(() => {
    // Following the owner now would pull the wheel away from the finger; the turn reports its own
    // row when it ends.
    if (isTurning.current) return;
    setHighlighted(selectedIndex);
    scrollRef.current?.scrollToRow(selectedIndex, false);
  }, [selectedIndex, itemHeight]);

  const rest = (index: number) => {
    // The owner's moves end too, and are no choice of the user.
    if (!isTurning.current) return;
    // Cleared before the report, so that a selectedIndex which the owner sets in response is
    // followed.
    isTurning.current = false;
    setHighlighted(index);
    const value = dataSource[index];
    // An index without a text, as with an empty dataSource, ends the turn without a report.
    if (value !== undefined) onValueChange?.(value, index);
  };

  // With heights of 150 and 30 the band starts at 60, the same distance that WheelScroll pads
  // above row 0, so the resting row lies inside it.
  return (
    <View style={[styles.window, { height: wrapperHeight }]}>
      <WheelScroll
        ref={scrollRef}
        label={label}
        valueText={dataSource[highlighted]}
        autoFocus={autoFocus}
        height={wrapperHeight}
        rowHeight={itemHeight}
        rowCount={dataSource.length}
        row={highlighted}
        onTurnStart={() => {
          isTurning.current = true;
        }}
        onMove={(index) => {
          // A move by the owner has already highlighted its goal; the rows passed on the way there
          // are not lit up.
          if (isTurning.current) setHighlighted(index);
        }}
        onRest={rest}
      >
        {dataSource.map((text, index) => (
          <WheelRow
            key={text}
            text={text}
            height={itemHeight}
            textStyle={itemTextStyle}
            selectedTextStyle={index === highlighted ? selectedItemTextStyle : undefined}
          />
        ))}
      </WheelScroll>
      <View
        style={[
          styles.band,
          {
            top: (wrapperHeight - itemHeight) / 2,
            height: itemHeight,
            borderColor: highlightColor,
            borderTopWidth: highlightBorderWidth,
            borderBottomWidth: highlightBorderWidth,
            borderRadius: highlightBorderRadius,
          },
        ]}
      />
    </View>
  );
}

interface WheelRowProps {
  text: string;
  height: number;
  /**
   * Compared by identity, so a style made anew on each render would redraw all the rows.
   */
  textStyle: StyleProp<TextStyle>;
  selectedTextStyle: StyleProp<TextStyle>;
}

/** Drawn again only when it enters or leaves the middle. */
const WheelRow = memo(function WheelRow({
  text,
  height,
  textStyle,
  selectedTextStyle,
}: WheelRowProps) {
  return (
    <View style={[styles.row, { height }]}>
      <Text style={[textStyle, styles.text, selectedTextStyle]}>{text}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { alignItems: 'center', justifyContent: 'center' },
  text: { color: '#999' },
  band: { position: 'absolute', alignSelf: 'center', width: '50%', pointerEvents: 'none' },
});
