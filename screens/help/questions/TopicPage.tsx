/*
 * Renders the questions of one topic as a scrolling list whose answers fold out. It keeps no open
 * state of its own: `openQuestion` comes in, a press goes out through `onToggle`, and the owner
 * answers with new props. `TopicQuestion` wraps that call in a double-tap guard and a layout
 * animation.
 */
import { use } from 'react';
import { LayoutAnimation, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { colores, column, usePreventDoubleTap, useReducedMotion } from '@/app/ui';
import { Icon, IconTypes, Text } from '@/design-system';

export interface Question {
  pregunta: string;
  respuesta: string;
}

interface TopicPageProps {
  name: string;
  questions: Question[];
  /** Can belong to another topic, because only one answer is open at a time. */
  openQuestion?: Question;
  /**
   * Receives the pressed question whether it is open or closed; the owner decides what the press
   * means.
   */
  onToggle: (question: Question) => void;
}

/**
 * Finds the open question by object identity, so the owner has to pass back the object it
 * received. An equal copy would stay closed.
 */
export function TopicPage({ name, questions, openQuestion, onToggle }: TopicPageProps) {
  // Outside a provider the context is null and the inset counts as 0, whereas `useSafeAreaInsets`
  // would throw. An inset of 34 gives a bottom padding of 64.
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <ScrollView role="tabpanel" aria-label={name} contentContainerStyle={[styles.page, { paddingBottom: 30 + bottom }]}>
      {questions.map((question, index) => (
        <TopicQuestion
          key={index}
          {...question}
          isOpen={question === openQuestion}
          onPress={() => onToggle(question)}
        />
      ))}
    </ScrollView>
  );
}

function TopicQuestion({ pregunta, respuesta, isOpen, onPress }: Question & { isOpen: boolean; onPress: () => void }) {
  const isReduced = useReducedMotion();
  const once = usePreventDoubleTap();

  const toggle = () => {
    // Has to run before `onPress`, because `configureNext` animates the next layout change, and
    // the owner's state update causes that change.
    if (!isReduced) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onPress();
  };

  return (
    <View style={styles.question}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => once(toggle)} style={styles.band}>
        <Text bold={isOpen} style={styles.text}>
          {pregunta}
        </Text>
        <Icon
          name={isOpen ? 'ChevronUp' : 'Chevronright'}
          type={IconTypes.regular}
          width={21}
          height={21}
          fill={azulArvelia1}
        />
      </Pressable>
      {isOpen && (
        <View style={styles.band}>
          <Text style={styles.answer}>{respuesta}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Declared below the components that use it, which works because their bodies run only after the
 * module has loaded.
 */
const { azulArvelia1 } = colores.coloresPrimarios;
/**
 * `flex: 1` makes the text take the width that the chevron leaves, so long questions wrap.
 */
const text = { flex: 1, fontSize: 14, lineHeight: 20 };

const styles = StyleSheet.create({
  page: { ...column, gap: 15, padding: 20 },
  question: { gap: 15 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    borderRadius: 5,
    backgroundColor: '#f7f7f7',
  },
  text: { ...text, color: azulArvelia1 },
  answer: { ...text, color: colores.negro.negro70 },
});
