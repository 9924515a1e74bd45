import {useTranslation} from 'react-i18next';

import {HeaderWithTitleAndBackButton} from '#/ui/controls/HeaderWithTitleAndBackButton';
import {HeaderImageGradient} from '#/ui/media/HeaderImageGradient';

import {useContentSide} from './useContentSide';

export function SearchHeader() {
  const {t} = useTranslation();
  const paddingHorizontal = useContentSide();
  return (
    <>
      <HeaderImageGradient shouldCutHeader />
      <HeaderWithTitleAndBackButton
        title={t('search')}
        titleProps={{testID: 'search_screen_title'}}
        backButtonTestID="search_back_btn"
        addHeaderContainerStyles={{paddingHorizontal}}
      />
    </>
  );
}
