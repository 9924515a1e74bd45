import {useRef} from 'react';
import {View} from 'react-native';

import {Button} from '#/ui/controls/Button';
import {DeleteConfirmationModal} from '#/ui/sheets/DeleteConfirmationModal';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {NewToastComponent} from '#/ui/toasts/NewToastComponent';
import {toast} from '#/ui/toasts/toast';
import {type ToastType} from '#/ui/toasts/ToastType';

import {GallerySection} from './GallerySection';

const TYPES: ToastType[] = ['success', 'warning', 'error', 'info'];
const SIZES = {width: 150, height: 44};

export function OverlayGallery() {
  const sheet = useRef<ModalHandle>(null);
  return (
    <>
      <GallerySection title="Toasts">
        <View style={{gap: 12, maxWidth: '100%'}}>
          {TYPES.map((type, index) => (
            <NewToastComponent
              key={type}
              type={type}
              text1={`A message of the type ${type}`}
              text2={
                index % 2 ? 'With a second line that says more about what has happened and what to do' : ''
              }
            />
          ))}
        </View>
      </GallerySection>
      <GallerySection title="Opened by a press">
        {TYPES.map(type => (
          <Button
            key={type}
            text={`Toast: ${type}`}
            sizes={SIZES}
            testID={`gallery_toast_${type}`}
            onPress={() => toast.show({type, text1: 'Added to My List', visibilityTime: 3000})}
          />
        ))}
        <Button
          text="Delete sheet"
          sizes={SIZES}
          testID="gallery_sheet"
          onPress={() => sheet.current?.present()}
        />
      </GallerySection>
      <DeleteConfirmationModal ref={sheet} onDelete={() => toast.show({type: 'success', text1: 'Deleted'})} />
    </>
  );
}
