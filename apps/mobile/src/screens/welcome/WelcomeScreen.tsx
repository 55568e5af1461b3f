import { Cairo_400Regular } from '@expo-google-fonts/cairo/400Regular';
import { Cairo_700Bold } from '@expo-google-fonts/cairo/700Bold';
import { useFonts } from 'expo-font';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { loadGoal, saveGoal } from './goal';

/** Asks for the user's next goal, and shows the one that was saved last. */
export function WelcomeScreen() {
  useFonts({ Cairo_400Regular, Cairo_700Bold });
  const [goal, setGoal] = useState<string>();
  const [draft, setDraft] = useState('');
  const [problem, setProblem] = useState<Error>();

  useEffect(() => {
    loadGoal().then(setGoal, setProblem);
  }, []);

  const save = () => {
    const text = draft.trim();
    saveGoal(text).then(() => {
      setGoal(text);
      setDraft('');
      setProblem(undefined);
    }, setProblem);
  };

  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <Text style={[styles.text, styles.name]}>فيلمو</Text>
      <Text style={[styles.text, styles.muted]}>مدربك في التمرين والأكل</Text>
      <View style={styles.card}>
        <Text style={[styles.text, styles.muted]}>هدفك الجاي</Text>
        <Text style={[styles.text, styles.goal]}>{goal ?? 'لسه ما اخترتش هدف'}</Text>
      </View>
      <TextInput
        accessibilityLabel="اكتب هدف جديد"
        placeholder="اكتب هدف جديد"
        placeholderTextColor={colors.muted}
        style={[styles.text, styles.field]}
        value={draft}
        onChangeText={setDraft}
      />
      <Pressable accessibilityRole="button" disabled={!draft.trim()} style={styles.button} onPress={save}>
        <Text style={styles.buttonText}>احفظ الهدف</Text>
      </Pressable>
      {problem && <Text style={[styles.text, styles.problem]}>{problem.message}</Text>}
    </View>
  );
}

const colors = {
  bg: '#111713',
  surface: '#1C241E',
  surface2: '#28322A',
  ink: '#F7F3EA',
  muted: '#B5BEB4',
  primary: '#FF896B',
  onPrimary: '#27180F',
};

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, padding: 24, paddingTop: 96, backgroundColor: colors.bg },
  text: {
    color: colors.ink,
    fontFamily: 'Cairo_400Regular',
    fontSize: 16,
    textAlign: 'right',
    writingDirection: 'rtl',
  },
  name: { fontFamily: 'Cairo_700Bold', fontSize: 40, lineHeight: 64 },
  muted: { color: colors.muted },
  card: { gap: 4, marginTop: 24, padding: 20, borderRadius: 20, backgroundColor: colors.surface },
  goal: { fontFamily: 'Cairo_700Bold', fontSize: 24 },
  field: { padding: 16, borderRadius: 16, backgroundColor: colors.surface2 },
  button: { alignItems: 'center', padding: 16, borderRadius: 16, backgroundColor: colors.primary },
  buttonText: { color: colors.onPrimary, fontFamily: 'Cairo_700Bold', fontSize: 18 },
  problem: { color: colors.primary },
});
