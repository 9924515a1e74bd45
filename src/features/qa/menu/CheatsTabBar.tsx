import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {CustomText} from '#/ui/text/CustomText';

type Props<Name extends string> = {
  names: readonly Name[];
  selected: Name;
  onSelect: (name: Name) => void;
};

export function CheatsTabBar<Name extends string>({names, selected, onSelect}: Props<Name>) {
  const {theme} = useColorTheme();
  return (
    <View role="tablist" style={styles.bar}>
      {names.map(name => (
        <PressableScale
          key={name}
          testID={`cheats_tab_${name.toLowerCase()}`}
          accessibilityRole="tab"
          accessibilityLabel={name}
          accessibilityState={{selected: name === selected}}
          focusRingOffset={-2}
          style={[styles.tab, name === selected && {backgroundColor: theme.btnAccent}]}
          onPress={() => onSelect(name)}
        >
          <CustomText
            text={name}
            type={EText.TextBold}
            color={theme.textPrimary}
            numberOfLines={1}
            adjustsFontSizeToFit
            addStyles={styles.label}
          />
        </PressableScale>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row'},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44, borderRadius: 12},
  label: {textAlign: 'center', textTransform: 'uppercase'},
});
