import {type FocusEvent, StyleSheet} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {useStyles} from '#/ui/styles/useStyles';

import {BorderedList} from './BorderedList';
import {logListItem} from './logListItem';
import {NavRow} from './NavRow';

export function AboutThisAppSection({onFocus}: {onFocus?: (event: FocusEvent) => void}) {
  const styles = useStyles(createStyles);
  function open() {
    logListItem('About App');
    Navigation.navigate({routeName: Modal.ABOUT_THIS_APP});
  }
  return (
    <BorderedList addStyles={styles.box}>
      <NavRow title="aboutThisApp" onPress={open} onFocus={onFocus} />
    </BorderedList>
  );
}

const createStyles = () => StyleSheet.create({box: {marginTop: verticalScale(18)}});
