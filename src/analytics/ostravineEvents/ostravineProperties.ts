import {isPlainObject} from '#/core/isPlainObject';

import {type Properties} from '../eventsClient/CollectorEvent';
import {
  isOstravineAccountKey,
  looksLikeAttribution,
  OSTRAVINE_EXCLUDED_USER_PROPERTY_KEYS,
} from './userPropertyKeys';

export const pickOstravineProperties = (properties: Properties, isWanted: (name: string) => boolean) =>
  Object.fromEntries(Object.entries(properties).filter(([name]) => isWanted(name)));

/** Without missing values and without what the events client never gets. */
export const toOstravineUserProperties = (properties: Properties) =>
  pickOstravineProperties(
    properties,
    name => properties[name] !== undefined && !OSTRAVINE_EXCLUDED_USER_PROPERTY_KEYS.includes(name),
  );

/** Empty for anything but the text of a JSON object. */
export function parseOstravineProperties(text: string | undefined): Properties {
  try {
    const parsed: unknown = JSON.parse(text ?? '');
    return isPlainObject(parsed) ? parsed : {};
  } catch {
    return {};
  }
}

const userPropertiesOf = ({user}: Properties) =>
  isPlainObject(user) && isPlainObject(user.user_properties) ? user.user_properties : {};

/** What a stored client state knows about the install. */
export function ostravineDeviceAttributionFromSdkState(stateText: string | undefined) {
  const properties = userPropertiesOf(parseOstravineProperties(stateText));
  return pickOstravineProperties(properties, name => looksLikeAttribution(name, properties));
}

/** What a stored client state still holds of the excluded keys; nothing when it can't be read. */
export function ostravineExcludedKeysInSdkState(stateText: string | undefined) {
  const state = parseOstravineProperties(stateText);
  if (!Object.keys(state).length) return undefined;
  const properties = userPropertiesOf(state);
  return OSTRAVINE_EXCLUDED_USER_PROPERTY_KEYS.filter(name => (properties[name] ?? null) !== null);
}

export const withoutAccountKeys = (properties: Properties) =>
  pickOstravineProperties(properties, name => !isOstravineAccountKey(name));
