import {type MaterialTopTabBarProps} from '@react-navigation/material-top-tabs';

/** The device's pager tells of the page that it moves to when the finger lifts. */
export const useEarlyFocus = (_props: MaterialTopTabBarProps) => {};
