import {BottomSheetModalProvider} from '@gorhom/bottom-sheet';
import {createContext, type ReactNode, use, useState} from 'react';

type PresentedSheets = {count: number; change: (difference: 1 | -1) => void};

const PresentedSheetsContext = createContext<PresentedSheets>({count: 0, change: () => {}});

/** Presents the bottom sheets of the tree below it and knows how many are open. */
export function SheetHost({children}: {children: ReactNode}) {
  const [count, setCount] = useState(0);
  const change = (difference: 1 | -1) => setCount(old => old + difference);
  return (
    <PresentedSheetsContext value={{count, change}}>
      <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
    </PresentedSheetsContext>
  );
}

/** Of the nearest host. */
export const usePresentedSheets = () => use(PresentedSheetsContext);
