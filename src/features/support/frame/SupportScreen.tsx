import {type ReactNode} from 'react';

import {Container} from '#/ui/controls/Container';
import {HeaderWithTitleAndBackButton} from '#/ui/controls/HeaderWithTitleAndBackButton';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';

type Props = {
  /** Starts the test ids. */
  name: string;
  title: string;
  children: ReactNode;
};

/** A screen whose title stays above what it asks or offers. */
export function SupportScreen({name, title, children}: Props) {
  return (
    <Container paddingTop={0} testID={`${name}_screen`}>
      <HeaderImageGradient shouldCutHeader />
      <HeaderWithTitleAndBackButton title={title} shouldCutHeader backButtonTestID={`${name}_back_btn`} />
      {children}
    </Container>
  );
}
