/*
 * Draws the support chat: a header, the conversation and a field to write in. The conversation
 * comes in through props, and what the viewer does goes out through `localMessenger`, whose next
 * state `SupportChatWindow` passes down again. Only the unsent draft is kept here.
 * `SupportChatWindow` loads the module lazily and picks `MessengerWindow` by its name, so a rename
 * has to be made there too.
 */
import {useRef, useState} from 'react';
import {KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';
import {SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context';

import {CrossIcon} from '#/assets/icons/CrossIcon';

import {look} from '../look';
import {ServiceWindow} from '../ServiceWindow';
import {type ChatMessage} from './conversations';
import {localMessenger} from './localSupportChat';
import {getMessengerTexts} from './messengerTexts';

/**
 * A snapshot of the messenger's state, spread in by `SupportChatWindow`. `language` chooses the
 * texts around the messages, not those of the messages themselves.
 */
type Props = {language: string; messages: readonly ChatMessage[]; isAnswering: boolean};

export const MessengerWindow = (props: Props) => (
  <ServiceWindow animationType="slide" onRequestClose={localMessenger.close}>
    <SafeAreaProvider>
      <Messenger {...props} />
    </SafeAreaProvider>
  </ServiceWindow>
);

/**
 * Kept apart from `MessengerWindow` because `useSafeAreaInsets` reads the provider above the
 * component that calls it, and that provider is rendered there. The draft goes when this unmounts.
 */
function Messenger({language, messages, isAnswering}: Props) {
  const texts = getMessengerTexts(language);
  const {top, bottom} = useSafeAreaInsets();
  const [text, setText] = useState('');
  // Empty until the list is mounted, hence the optional call where it is scrolled.
  const list = useRef<ScrollView>(null);

  // The draft is handed over as typed and cleared at once. The new bubble appears when `messages`
  // arrives with it, not from here.
  function send() {
    localMessenger.send(text);
    setText('');
  }
  // Spaces alone leave the button disabled and dimmed.
  const canSend = text.trim() !== '';
  // The insets are added to a fixed 12, so a screen without any keeps that margin. The greeting is
  // drawn ahead of `messages` and is not one of them. Bubbles are keyed by position, which holds
  // while messages are only appended. Each change in the content's height, be it a message or the
  // typing line, scrolls to the end. `blurOnSubmit` is off so that the keyboard stays open between
  // messages.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.window} testID="support_chat">
      <View style={[styles.header, {paddingTop: top + 12}]}>
        <View style={styles.column}>
          <View style={styles.titles}>
            <Text role="heading" style={styles.title}>
              {texts.title}
            </Text>
            <Text style={styles.subtitle}>{texts.subtitle}</Text>
          </View>
          <Pressable
            role="button"
            testID="support_chat_close_btn"
            aria-label={texts.close}
            style={styles.close}
            onPress={localMessenger.close}
          >
            <CrossIcon color={look.text} />
          </Pressable>
        </View>
      </View>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.messages}
        onContentSizeChange={() => list.current?.scrollToEnd({animated: false})}
      >
        <Bubble from="support" text={texts.greeting} />
        {messages.map((message, index) => (
          <Bubble key={index} {...message} />
        ))}
        {isAnswering && (
          <Text aria-live="polite" style={styles.typing}>
            {texts.isTyping}
          </Text>
        )}
      </ScrollView>
      <View style={[styles.footer, {paddingBottom: bottom + 12}]}>
        <View style={styles.column}>
          <TextInput
            blurOnSubmit={false}
            value={text}
            placeholder={texts.placeholder}
            placeholderTextColor={look.quietText}
            aria-label={texts.placeholder}
            testID="support_chat_input"
            style={styles.input}
            onChangeText={setText}
            onSubmitEditing={send}
          />
          <Pressable
            role="button"
            testID="support_chat_send_btn"
            aria-label={texts.send}
            disabled={!canSend}
            style={[styles.send, !canSend && styles.disabled]}
            onPress={send}
          >
            <Text style={styles.sendText}>{texts.send}</Text>
          </Pressable>
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

/**
 * The viewer's own messages take both overrides, for the bubble and for its text; a style given
 * later in the array wins.
 */
const Bubble = ({from, text}: Pick<ChatMessage, 'from' | 'text'>) => (
  <View style={[styles.bubble, from === 'viewer' && styles.ownBubble]}>
    <Text style={[styles.message, from === 'viewer' && styles.ownMessage]}>{text}</Text>
  </View>
);

/**
 * `column` and `messages` share the width limit of 680 and the side padding of 16, which keeps
 * header, bubbles and footer aligned on wide screens. `ownBubble` has to set the bottom left
 * corner back to 18, as `bubble` made it 4; otherwise both lower corners would be tight.
 * `alignSelf` also keeps a bubble as narrow as its text, up to 82% of the list.
 */
const styles = StyleSheet.create({
  window: {flex: 1, backgroundColor: look.ground},
  column: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 680,
    marginHorizontal: 'auto',
    paddingHorizontal: 16,
  },
  header: {paddingBottom: 14, backgroundColor: look.surface},
  titles: {flex: 1},
  title: {color: look.text, fontFamily: look.semiBold, fontSize: 18},
  subtitle: {marginTop: 2, color: look.quietText, fontFamily: look.regular, fontSize: 13},
  close: {alignItems: 'center', justifyContent: 'center', width: 44, height: 44, borderRadius: 22},
  messages: {gap: 10, width: '100%', maxWidth: 680, marginHorizontal: 'auto', padding: 16},
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '82%',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderBottomLeftRadius: 4,
    backgroundColor: look.raised,
  },
  ownBubble: {
    alignSelf: 'flex-end',
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 4,
    backgroundColor: look.accent,
  },
  message: {color: look.text, fontFamily: look.regular, fontSize: 16, lineHeight: 22},
  ownMessage: {color: look.onAccent},
  typing: {color: look.quietText, fontFamily: look.regular, fontSize: 13},
  footer: {paddingTop: 12, borderTopWidth: 1, borderTopColor: look.line},
  input: {
    flex: 1,
    // A browser's field is never narrower by itself.
    minWidth: 0,
    height: 44,
    paddingVertical: 0,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: look.raised,
    color: look.text,
    fontFamily: look.regular,
    fontSize: 16,
  },
  send: {
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: look.accent,
  },
  disabled: {opacity: 0.4},
  sendText: {color: look.onAccent, fontFamily: look.semiBold, fontSize: 15},
});
