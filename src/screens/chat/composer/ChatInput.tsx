/*
 * Lays out the input row and the suggestion panel below it, leaving behaviour to useChatInput.
 * That hook returns the panel state, the voice state and the handlers, which are dealt out here to
 * the field, bulb, delete button, recorder view and action button. One shared value,
 * recordingTransition, drives the change between writing and recording, so the parts that take
 * part in it move together.
 */
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { themedStyles } from '@/theme/themedStyles';
import { ActionButton } from './ActionButton';
import { placeholderOf } from './barRules';
import { BAR_HEIGHT, BAR_RADIUS } from './barSizes';
import type { ChatInputProps } from './chatInputProps';
import { isShut } from './composerMode';
import { MessageField } from './MessageField';
import { Bulb, BulbCoachmark } from './smartReplies/Bulb';
import { MessageSuggestions } from './smartReplies/MessageSuggestions';
import { useChatInput } from './useChatInput';
import { DeleteButton } from './voice/DeleteButton';
import { RecordingHint } from './voice/RecordingHint';
import { RecordingView } from './voice/RecordingView';

/** The row in which the user writes or speaks, with the panel of suggested replies beneath it. */
export function ChatInput(props: ChatInputProps) {
  const { inputRef, mode, chatFlags, replies } = props;
  const styles = useStyles();
  const { panel, voice, ...bar } = useChatInput(props);
  const { showRecordingUI, isTransitioning, recordingTransition } = voice.motion;
  // Stays true through the transition in both directions, so the recording view and its delete
  // button can animate out before they unmount.
  const hasRecordingView = showRecordingUI || isTransitioning;
  const isGreyed = isShut(mode);
  // Applies only with the panel open and picks present. In writing mode it is false, which a style
  // array ignores, so the row keeps full opacity; in other modes the row drops to 0.5. An open
  // panel without picks gives 0.8 instead.
  const lookOverPicks = mode.name !== 'writing' && styles.resting;
  // The field fades in the first half of the transition: opacity 1 at 0, 0.5 at 0.25 and 0 from
  // 0.5 on. Without the clamp the value would run down to -1.
  const fieldFade = useAnimatedStyle(() => ({
    opacity: Math.max(1 - 2 * recordingTransition.get(), 0),
  }));

  // While the transition runs, the field and the recording view are both mounted. Once recording
  // is on, the fading field stops taking touches, so a press cannot land in a field that is about
  // to go. Grey and read-only are separate matters: the field can be edited in writing mode alone,
  // whatever isShut says.
  return (
    <>
      <View
        style={[styles.row, panel.isOpen && (replies.picks ? lookOverPicks : styles.behind)]}
        onTouchStart={bar.onRowTouch}
        onPointerDown={bar.onRowTouch}
      >
        {voice.isHintShown && <RecordingHint />}
        {hasRecordingView && (
          <DeleteButton transition={recordingTransition} onPress={bar.onDeleteRecording} />
        )}
        <View style={styles.middle}>
          <View style={[styles.group, isGreyed && styles.disabled]}>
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
                  text={bar.text}
                  placeholder={placeholderOf(chatFlags.placeholderText, isGreyed)}
                  isGreyed={isGreyed}
                  isEditable={mode.name === 'writing'}
                  onChange={bar.onEdit}
                  onFocus={bar.onFocus}
                  onSendKey={bar.onSendKey}
                />
                {chatFlags.autoReplyEnabled && <Bulb {...bar.bulb} />}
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
        suggestions={replies.texts}
        isLoading={replies.isLoading}
        onRetry={replies.onFetch}
        onSuggestionPress={panel.select}
        onEditPress={panel.edit}
        picks={replies.picks}
      />
    </>
  );
}

/**
 * The group clips its children to the rounded shape and has a minimum height rather than a fixed
 * one, so it can grow with the field. Aligning to flex-end keeps the bulb and the buttons at the
 * bottom line when it does.
 */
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
