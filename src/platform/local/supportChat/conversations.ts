import {clock} from '../../clock/clock';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {parseKept} from '../../keyValueStore/parseKept';
import {type ChatUserAttributes} from '../../supportChat/SupportChat';
import {documentControls} from '../documents/localDocuments';
import {serverNow} from '../functions/functionServer';

export type ChatMessage = {from: 'viewer' | 'support'; text: string; at: number};
type ChatUser = ChatUserAttributes & {messages: ChatMessage[]};

const store = createMemoryBackedStore('local-server.support-chat');

/** The support's side: its users with all that it knows of them and what was written. */
export const conversations = {
  get: (userId: string): ChatUser => parseKept(store.getString(userId)) ?? {messages: []},
  update(userId: string, {customAttributes, ...attributes}: ChatUserAttributes) {
    const user = conversations.get(userId);
    const merged = {
      ...user,
      ...attributes,
      customAttributes: {...user.customAttributes, ...customAttributes},
    };
    store.set(userId, JSON.stringify(merged));
  },
  write(userId: string, from: ChatMessage['from'], text: string) {
    const user = conversations.get(userId);
    user.messages.push({from, text, at: clock.now()});
    store.set(userId, JSON.stringify(user));
  },
  /** What was written without an identity goes on under the name of whoever turns out to have written it. */
  move(from: string, to: string) {
    for (const {from: writer, text} of conversations.get(from).messages)
      conversations.write(to, writer, text);
    conversations.forget(from);
  },
  forget: (userId: string) => void store.remove(userId),
  /** The support marks a viewer who came from the form about the app's quality: it may ask once more. */
  async close(userId: string) {
    const {customAttributes, messages} = conversations.get(userId);
    const user = await documentControls.get(`users/${userId}`);
    if (!customAttributes?.PQ || !messages.some(({from}) => from === 'viewer') || !user) return;
    const pqSupport = {eligibleAt: serverNow(), ...(user.pqSupport as object | undefined)};
    await documentControls.set(`users/${userId}`, {...user, pqSupport});
  },
  reset: () => store.clearAll(),
};
