import {appStateControls} from '../../appState/appState';
import {type CancelTimer, clock} from '../../clock/clock';
import {networkControls} from '../../network/network';
import {LOCAL_SERVICES_KEY} from '../../settings/settings';
import {createSignal} from '../../signal';
import {type SupportChat} from '../../supportChat/SupportChat';
import {signChatUser} from '../functions/supportFunctions';
import {type ChatMessage, conversations} from './conversations';
import {getMessengerTexts} from './messengerTexts';

/** The open window; nothing while it is closed. */
type Messenger = {userId: string; language: string; messages: readonly ChatMessage[]; isAnswering: boolean};

const ANSWER_DELAY = 1200;

/** Nothing is known of them. */
const SOMEBODY = 'somebody';

let isStarted = false;
let user: string | undefined;
let failures = 0;
let messenger: Messenger | undefined;
let cancelAnswer: CancelTimer | undefined;
const changed = createSignal();

function requireService() {
  if (failures > 0) {
    failures -= 1;
    throw new Error('The support chat does not answer');
  }
  if (!isStarted) throw new Error('The support chat was not started');
}

function requireUser() {
  requireService();
  if (!user) throw new Error('Nobody is logged in to the support chat');
  return user;
}

function requireNetwork() {
  requireService();
  if (!networkControls.isOnline) throw new Error('Network request failed');
}

function show(next: Messenger | undefined) {
  messenger = next;
  changed.emit();
}

export const localSupportChat: SupportChat = {
  platform: 'web',
  async initialize(apiKey, appId) {
    if (apiKey !== LOCAL_SERVICES_KEY || appId !== LOCAL_SERVICES_KEY) throw new Error('Wrong key');
    isStarted = true;
    requireService();
  },
  setInAppMessageVisibility: async () => requireService(),
  async loginUserWithUserAttributes({userHash, ...identity}) {
    requireNetwork();
    if (userHash !== signChatUser(identity.userId)) throw new Error('Wrong user hash');
    if (user === SOMEBODY) conversations.move(SOMEBODY, identity.userId);
    user = identity.userId;
    conversations.update(user, identity);
  },
  async loginUnidentifiedUser() {
    requireNetwork();
    conversations.forget(SOMEBODY);
    user = SOMEBODY;
  },
  async updateUser(attributes) {
    conversations.update(requireUser(), attributes);
  },
  async present() {
    const userId = requireUser();
    const {languageOverride: language = 'en', messages} = conversations.get(userId);
    show({userId, language, messages, isAnswering: false});
    appStateControls.set('background');
  },
  async logout() {
    requireService();
    localMessenger.close();
    user = undefined;
  },
};

/** The window's side. */
export const localMessenger = {
  current: () => messenger,
  subscribe: changed.subscribe,
  send(text: string) {
    if (!messenger || !text.trim()) return;
    const {userId, language} = messenger;
    conversations.write(userId, 'viewer', text.trim());
    show({...messenger, messages: conversations.get(userId).messages, isAnswering: true});
    cancelAnswer?.();
    cancelAnswer = clock.after(ANSWER_DELAY, () => {
      const {messages} = conversations.get(userId);
      const {answers} = getMessengerTexts(language);
      const answered = messages.filter(({from}) => from === 'support').length;
      conversations.write(userId, 'support', answers[Math.min(answered, answers.length - 1)]!);
      if (messenger?.userId === userId)
        show({...messenger, messages: conversations.get(userId).messages, isAnswering: false});
    });
  },
  close() {
    if (!messenger) return;
    void conversations.close(messenger.userId);
    show(undefined);
    appStateControls.set('active');
    appStateControls.reset();
  },
};

export const supportChatControls = {
  /** What the support knows of a viewer, and what was written. */
  user: conversations.get,
  loggedInUser: () => user,
  isOpen: () => messenger !== undefined,
  send: localMessenger.send,
  close: localMessenger.close,
  /** Lets the next calls fail. */
  fail(times = 1) {
    failures = times;
  },
  reset: conversations.reset,
};
