import {v4 as uuid} from 'uuid';

import {demoAccounts} from '#demo/accounts';

import {appLinkControls} from '../attribution/appLink';
import {blockStore} from '../blockStore/blockStore';
import {createKeyValueStore} from '../keyValueStore/keyValueStore';
import {attributionControls} from './attribution/localAttributionBridge';
import {accounts} from './auth/accounts';
import {forgetLocalSession} from './auth/localAuthService';
import {documentControls} from './documents/localDocuments';
import {registerSecret} from './functions/accountFunctions';
import {campaignControls} from './functions/attributionFunctions';
import {legalDocControls} from './functions/legalDocFunctions';
import {remoteConfigControls} from './remoteConfig/localRemoteConfig';
import {supportChatControls} from './supportChat/localSupportChat';

const RESTORE_SLOT = 'com.tornivelas.restore.v1';
/** What the app itself keeps on the device. All of it goes with the app. */
const appStores = ['mmkv.default', 'moves', 'guests', 'persist_health', 'ostravine_events', 'download-tasks'];

/** Clears all but what outlives the app's removal: the servers' side and the device's block store. */
function removeApp() {
  for (const id of appStores) createKeyValueStore({id}).clearAll();
  forgetLocalSession();
  attributionControls.forgetInstall();
  remoteConfigControls.forgetInstall();
  void documentControls.reinstall();
}

/** The next start brings this demo viewer back, as after a reinstall. Only anonymous accounts come back so. */
function bringBack(viewer: keyof typeof demoAccounts) {
  const {uid} = demoAccounts[viewer];
  const account = accounts.get(uid) ?? accounts.create({uid});
  const secret = uuid();
  // Their e-mail is free for a new account.
  accounts.save({...account, isAnonymous: true, providers: {}, email: null, passwordDigest: undefined});
  registerSecret(uid, secret);
  void blockStore?.store(RESTORE_SLOT, JSON.stringify({uid, secret}));
}

/** Each leaves the device as a start may find it, at once: nothing of the app may run in between. */
const scenarios = {
  reinstalled: () => undefined,
  /** An installation on which nobody has been. */
  new: () => void blockStore?.delete(RESTORE_SLOT),
  /** 41 series watched, 16 saved, 3 liked. */
  regular: () => bringBack('regular'),
  /** One series watched. */
  beginner: () => bringBack('beginner'),
  /** The servers forget as well: accounts and documents are those of the demo. */
  reset() {
    void blockStore?.delete(RESTORE_SLOT);
    accounts.reset();
    campaignControls.reset();
    appLinkControls.defer(undefined);
    remoteConfigControls.reset();
    legalDocControls.reset();
    supportChatControls.reset();
    void documentControls.reset();
  },
};

export function applyScenario(name: string) {
  if (!Object.hasOwn(scenarios, name))
    throw new Error(`No scenario "${name}"; there are: ${Object.keys(scenarios).join(', ')}`);
  removeApp();
  scenarios[name as keyof typeof scenarios]();
}
