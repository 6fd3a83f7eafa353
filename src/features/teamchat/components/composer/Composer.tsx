/*
 * Joins the text field, the attachments, the buttons and the recorder of one composer.
 * `useController` holds the draft for the given chat or thread and says whether an edit is going
 * on, which decides between `save` with `EditActions` and `send` with `WriteActions`. Text, picked
 * files and recordings all go into that controller, and the current values come back from it in
 * the next render.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { type TextInput, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { $actions, ComposerBox } from '@/design/composer/ComposerBox';
import { ComposerInput } from '@/design/composer/ComposerInput';
import { Hideable } from '@/design/shared/Hideable';
import { spacing } from '@/design/theme/spacing';
import { tellNoFiles } from '@/features/composer/actions/tellNoFiles';
import { useIncomingFiles } from '@/features/composer/hooks/useIncomingFiles';
import { AttachmentStrip } from '@/features/media/components/AttachmentStrip';
import { RecordingStrip } from '@/features/media/recorder/RecordingStrip';
import { useAnimatedRecorder } from '@/features/media/recorder/useAnimatedRecorder';
import { shorten } from '@/model/names';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useController } from '../../hooks/useController';
import type { Place } from '../../state/types';
import { EditActions } from './EditActions';
import { type PickFiles, WriteActions } from './WriteActions';

const LONGEST_PLACEHOLDER = 45;

type Props = Place & { placeholder: string; onImage: PickFiles; onCamera: PickFiles };

/** The composer of a chat or a thread, for new messages and for edits. Typing renders only this component. */
export function Composer({ chatId, threadId, placeholder, onImage, onCamera }: Props) {
  const controller = useController({ chatId, threadId });
  const { isEditing, editedId, message, attachments } = controller;
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // During an edit, incoming files go to `tellNoFiles.inEdit` instead of the controller.
  const { area, isOver } = useIncomingFiles(isEditing ? tellNoFiles.inEdit : controller);
  const recorder = useAnimatedRecorder(controller.setAttachments);
  // Spaces alone don't count as text, but one file is enough: two spaces without files are empty,
  // with one file they aren't.
  const isEmpty = message.trim() === '' && attachments.length === 0;

  // Runs again when another message is picked for editing, as the id changes then though
  // `isEditing` stays true. When the edit ends there is no id, and the focus is left alone.
  useEffect(() => {
    if (editedId) field.current?.focus();
  }, [editedId]);

  // The check is needed although the button is disabled for an empty message: the enter key calls
  // `send` directly.
  const send = () => {
    if (isEmpty) return;
    haptic.medium();
    void controller.sendMessage();
  };
  const save = () => {
    if (!isEmpty) void controller.editMessage();
  };
  // The animation has to be prepared before `stopEditing` changes the layout.
  const cancel = () => {
    prepareLayoutAnimation();
    controller.stopEditing();
    dismissKeyboard();
  };

  return (
    <ComposerBox ref={area} isHighlighted={isOver} isAtEdge={threadId !== undefined}>
      <Hideable isShown={!recorder.isRecording}>
        <View style={$input}>
          <ComposerInput
            ref={field}
            value={message}
            onChangeText={controller.setMessage}
            onEnter={isEditing ? save : send}
            placeholder={shorten(placeholder, LONGEST_PLACEHOLDER)}
          />
        </View>
        <AttachmentStrip attachments={attachments} onChange={controller.setAttachments} />
        <View style={$actions}>
          {isEditing ? (
            <EditActions onCancel={cancel} onSave={isEmpty ? undefined : save} />
          ) : (
            <WriteActions
              controller={controller}
              onImage={onImage}
              onCamera={onCamera}
              onRecord={recorder.start}
              onSend={isEmpty ? undefined : send}
            />
          )}
        </View>
      </Hideable>
      {recorder.hasStrip && <RecordingStrip recorder={recorder} />}
    </ComposerBox>
  );
}

const $input: ViewStyle = { paddingTop: spacing.xxs, paddingHorizontal: spacing.md };
