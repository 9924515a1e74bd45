import {buildTypeReady, getIsInstrumentationBuild} from '#/core/device/buildType';

import {createStartupGate} from './createStartupGate';
import {loadOstravineBinding} from './loadOstravineBinding';

/** The way of the analytics facade to the product's own events service. */
export const {
  trackOstravineEvent,
  setOstravineUserProperties,
  setOstravineAttributionProperties,
  setOstravineEventsUser,
  followOstravineEventsUser,
  ostravineEvents,
} = createStartupGate({
  buildTypeReady,
  isInstrumentationBuild: getIsInstrumentationBuild,
  loadBinding: loadOstravineBinding,
});
