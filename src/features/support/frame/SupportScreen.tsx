import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {Container} from '#/ui/controls/Container';
import {HeaderWithTitleAndBackButton} from '#/ui/controls/HeaderWithTitleAndBackButton';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  /** Starts the test ids. */
  name: string;
  title: string;
  children: ReactNode;
};

/** A screen whose title stays above what it asks or offers. */
export function SupportScreen({name, title, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Container testID={`${name}_screen`}>
      <HeaderImageGradient shouldCutHeader />
      <HeaderWithTitleAndBackButton
        title={title}
        shouldCutHeader
        backButtonTestID={`${name}_back_btn`}
        addHeaderContainerStyles={styles.header}
      />
      {children}
    </Container>
  );
}

const createStyles = () => StyleSheet.create({header: {marginTop: verticalScale(16)}});
