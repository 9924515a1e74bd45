import {ChoiceSheet, type ChoiceSheetProps} from './ChoiceSheet';
import {OptionListSheetHeader} from './OptionListSheetHeader';

type Props = ChoiceSheetProps<string> & {
  title: string;
  options: readonly {key: string; title: string}[];
  testIDPrefix: string;
};

/** Any list of options, such as languages. */
export const OptionListSheet = (props: Props) => <ChoiceSheet {...props} Header={OptionListSheetHeader} />;
