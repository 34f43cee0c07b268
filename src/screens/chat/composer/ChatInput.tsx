import type { RefObject } from 'react';
import { type TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { themedStyles } from '@/theme/themedStyles';
import { ActionButton } from './ActionButton';
import { placeholderOf } from './barRules';
import { BAR_HEIGHT, BAR_RADIUS } from './barSizes';
import type { ChatInputProps } from './chatInputProps';
import { MessageField } from './MessageField';
import { Bulb, BulbCoachmark } from './smartReplies/Bulb';
import { MessageSuggestions } from './smartReplies/MessageSuggestions';
import { useChatInput } from './useChatInput';
import { DeleteButton } from './voice/DeleteButton';
import { RecordingHint } from './voice/RecordingHint';
import { RecordingView } from './voice/RecordingView';

type Props = ChatInputProps & { inputRef: RefObject<TextInput | null> };

/** The row in which the user writes or speaks, with the panel of smart replies beneath it. */
export function ChatInput({ inputRef, ...props }: Props) {
  const { disabled, isSmartReplyMode, mustPick, autoReplyEnabled } = props;
  const styles = useStyles();
  const { panel, voice, ...bar } = useChatInput(props, inputRef);
  const { showRecordingUI, isTransitioning, recordingTransition } = voice.motion;
  const hasRecordingView = showRecordingUI || isTransitioning;
  const lookBehindPanel = mustPick ? styles.resting : !isSmartReplyMode && styles.behind;
  const fieldFade = useAnimatedStyle(() => ({
    opacity: Math.max(1 - 2 * recordingTransition.get(), 0),
  }));

  return (
    <>
      <View
        style={[styles.row, panel.isOpen && lookBehindPanel]}
        onTouchStart={bar.onRowTouch}
        onPointerDown={bar.onRowTouch}
      >
        {voice.isHintShown && <RecordingHint />}
        {hasRecordingView && (
          <DeleteButton transition={recordingTransition} onPress={bar.onDeleteRecording} />
        )}
        <View style={styles.middle}>
          <View style={[styles.group, disabled && styles.disabled]}>
            {hasRecordingView && (
              <RecordingView
                recorder={voice.recorder}
                transition={recordingTransition}
                isShown={showRecordingUI}
              />
            )}
            {(!showRecordingUI || isTransitioning) && (
              <Animated.View
                style={[styles.fieldLayer, showRecordingUI && styles.untouchable, fieldFade]}
              >
                <MessageField
                  ref={inputRef}
                  text={props.input}
                  placeholder={placeholderOf(props.placeholderText, disabled)}
                  isGreyed={disabled}
                  isEditable={!disabled && !mustPick}
                  onChange={bar.onEdit}
                  onFocus={bar.onFocus}
                  onSendKey={bar.onSendKey}
                />
                {autoReplyEnabled && <Bulb {...bar.bulb} />}
              </Animated.View>
            )}
          </View>
          {bar.showsCoachmark && !showRecordingUI && <BulbCoachmark />}
        </View>
        <ActionButton
          {...bar.action}
          pressScale={voice.motion.micPressScale}
          nudge={voice.motion.sendNudge}
          onPress={bar.onActionPress}
        />
      </View>
      <MessageSuggestions
        visible={panel.isOpen}
        suggestions={props.messageSuggestions}
        isLoading={
          props.isLoadingSuggestions || (isSmartReplyMode && props.isReplyGenerationBlocked)
        }
        onRetry={props.onFetchSuggestions}
        onSuggestionPress={panel.select}
        onEditPress={panel.edit}
        mode={isSmartReplyMode ? 'smart-reply' : 'default'}
        isFirstSmartReply={props.isFirstSmartReply}
      />
    </>
  );
}

const useStyles = themedStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  behind: { opacity: 0.8 },
  resting: { opacity: 0.5 },
  middle: { flex: 1 },
  group: {
    minHeight: BAR_HEIGHT,
    paddingLeft: spacing.md,
    paddingRight: spacing.sm,
    borderRadius: BAR_RADIUS,
    backgroundColor: colors.chatInputBackground,
    overflow: 'hidden',
  },
  disabled: { opacity: 0.6 },
  fieldLayer: { flexDirection: 'row', alignItems: 'flex-end' },
  untouchable: { pointerEvents: 'none' },
}));
