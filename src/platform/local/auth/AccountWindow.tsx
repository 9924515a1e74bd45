import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import {look} from '../look';
import {ServiceWindow} from '../ServiceWindow';
import {type accountChooser, fullName} from './accountChooser';

type Props = NonNullable<ReturnType<typeof accountChooser.current>>;

export const AccountWindow = ({provider, people, answer}: Props) => (
  <ServiceWindow transparent animationType="fade" onRequestClose={() => answer()}>
    <View style={styles.place}>
      <View testID="account_chooser" style={styles.card}>
        <Text role="heading" style={styles.title}>
          {provider}
        </Text>
        <Text style={styles.note}>Demo accounts</Text>
        <ScrollView style={styles.people}>
          {people.map(person => (
            <Pressable
              key={person.id}
              role="button"
              testID={`account_${person.id}`}
              aria-label={fullName(person)}
              style={styles.person}
              onPress={() => answer(person)}
            >
              <View style={styles.picture}>
                <Text style={styles.initials}>{getInitials(person)}</Text>
              </View>
              <Text style={styles.name}>{fullName(person)}</Text>
            </Pressable>
          ))}
        </ScrollView>
        <Pressable role="button" testID="account_cancel" style={styles.cancel} onPress={() => answer()}>
          <Text style={styles.cancelText}>Cancel</Text>
        </Pressable>
      </View>
    </View>
  </ServiceWindow>
);

const getInitials = ({givenName, familyName}: Props['people'][number]) =>
  givenName.charAt(0) + (familyName ?? '').charAt(0);

const styles = StyleSheet.create({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  card: {
    width: '100%',
    maxWidth: 340,
    maxHeight: '100%',
    paddingTop: 24,
    paddingBottom: 8,
    borderRadius: 24,
    backgroundColor: look.surface,
  },
  title: {color: look.text, fontFamily: look.semiBold, fontSize: 20, textAlign: 'center'},
  note: {marginTop: 4, color: look.quietText, fontFamily: look.regular, fontSize: 14, textAlign: 'center'},
  people: {flexGrow: 0, marginTop: 16},
  person: {flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 60, paddingHorizontal: 24},
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: look.accent,
  },
  initials: {color: look.onAccent, fontFamily: look.semiBold, fontSize: 16},
  name: {flex: 1, color: look.text, fontFamily: look.semiBold, fontSize: 16},
  cancel: {alignItems: 'center', justifyContent: 'center', minHeight: 52, marginTop: 8},
  cancelText: {color: look.link, fontFamily: look.semiBold, fontSize: 16},
});
